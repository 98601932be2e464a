import { defineConfig } from '@playwright/test';

import { findChromium } from './scripts/setup.mjs';

// `npm test` builds the app into a folder of its own and says which; by hand: npx expo export --platform web
const { WEB_BUILD = 'dist', WEB_PORT = '4173' } = process.env;
const address = `http://localhost:${WEB_PORT}`;

export default defineConfig({
  testDir: 'tests/browser',
  outputDir: `test-results/${WEB_PORT}`,
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  // A busy machine is no failure.
  timeout: 60_000,
  expect: { timeout: 15_000 },
  reporter: 'line',
  use: {
    baseURL: address,
    viewport: { width: 390, height: 844 },
    locale: 'en-US',
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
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
  },
  webServer: {
    command: `node scripts/serve.mjs ${WEB_BUILD} ${WEB_PORT}`,
    url: address,
    // What characters say doesn't depend on who happens to run a language model.
    env: { AI_URL: 'off' },
  },
});
