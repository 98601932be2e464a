import { defineConfig } from '@playwright/test';

import { findChromium, findFirefox } from './scripts/setup.mjs';

// `npm test` builds the app into a folder of its own and says which; by hand: npx expo export --platform web
const { WEB_BUILD = 'dist', WEB_PORT = '4173', WEB_DEVELOPMENT, WEB_ADDRESS, WEB_BROWSER } = process.env;
const address = WEB_ADDRESS ?? `http://localhost:${WEB_PORT}`;
const env = {
  // What characters say doesn't depend on who happens to run a language model.
  AI_URL: 'off',
  SERVES_TESTS: '1',
};

const chromium = {
  launchOptions: {
    executablePath: findChromium(),
    args: [
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
      '--disable-quic',
      // The app must not need anybody but itself, wherever the tests run.
      '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost',
    ],
  },
};

const firefox = {
  browserName: 'firefox',
  channel: 'moz-firefox',
  launchOptions: {
    executablePath: findFirefox(),
    firefoxUserPrefs: { 'dom.w3c_touch_events.enabled': 1 },
  },
} as const;

const release = {
  // A busy machine is no failure.
  timeout: 240_000,
  expect: { timeout: 60_000 },
  webServer: { command: `node scripts/serve.mjs ${WEB_BUILD} ${WEB_PORT}`, url: address, env },
};

/** The app as `npm start` serves it: in other pieces, each built when the browser first asks for it. */
const development = {
  grep: /@development/,
  timeout: 8 * 60_000,
  expect: { timeout: 3 * 60_000 },
  webServer: {
    command: `node scripts/start.mjs --port ${WEB_PORT}`,
    wait: { stdout: /KOVANI runs at (?<web_address>\S+)/ },
    timeout: 5 * 60_000,
    // With CI set, it doesn't follow what somebody goes on writing during the test.
    env: { ...env, CI: '1' },
  },
};

export default defineConfig({
  testDir: 'tests/browser',
  outputDir: `test-results/${WEB_PORT}`,
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  reporter: 'line',
  use: {
    baseURL: address,
    viewport: { width: 390, height: 844 },
    locale: 'en-US',
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
    ...(WEB_BROWSER === 'firefox' ? firefox : chromium),
  },
  ...(WEB_DEVELOPMENT ? development : release),
});
