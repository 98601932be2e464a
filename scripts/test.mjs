// npm test                    every check
// npm test -- unit types      some of them
// npm test -- unit points     one of them, with words for its test runner
// npm test -- browser --firefox    the tests in the browser in Firefox, some of them with words as above
// npm test -- unit texts --write   takes what these tests find as what they compare with from now on
import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { basename, join } from 'node:path';

import { run } from './run.mjs';
import { freePort, installChromium, installFirefox, installPackages, root } from './setup.mjs';

const WRITE = '--write';
const FIREFOX = '--firefox';
/** Another checkout has another one, as it may begin the same check at the same moment. */
const ownPort = 20_000 + Buffer.from(root).reduce((sum, byte) => (sum * 31 + byte) % 10_000, 0);

/** The longest come first. */
const checks = {
  browser: async (words) => {
    // The gallery of the shared controls is there only for its tests.
    const build = await buildApp('web', 'embedded', {
      EXPO_PUBLIC_GALLERY: '1',
      EXPO_PUBLIC_GUIDE_APP: 'https://guide.example/{language}',
      EXPO_PUBLIC_LEGAL_SITE: 'legal.example',
      EXPO_PUBLIC_SUPPORT_HUB: 'https://support.example',
    });
    await runBrowserTests(
      words.filter((word) => word !== FIREFOX),
      await freePort(ownPort),
      { WEB_BUILD: build, WEB_BROWSER: words.includes(FIREFOX) ? 'firefox' : undefined },
    );
  },
  unit: async (words) => {
    const report = join(folder, 'jest.json');
    const options = ['--json', `--outputFile=${report}`, ...words.filter((word) => word !== WRITE)];
    const env = { WRITE_FOUND: words.includes(WRITE) ? '1' : undefined };
    await runTests(run('jest', options, env), report, (result) => [
      result.numPassedTests,
      // A file that could not even be loaded has no tests to count, and is a failure all the same.
      result.numFailedTests + result.numRuntimeErrorTestSuites,
      result.numPendingTests + result.numTodoTests,
    ]);
  },
  android: () => tryOnPhone('android'),
  ios: () => tryOnPhone('ios'),
  firebase: () => buildApp('web', 'firebase'),
  projects: () => run('node', ['tests/phone/projects.mjs']),
  types: async () => {
    // Writes the types of the app's addresses.
    await run('expo', ['customize', 'tsconfig.json']);
    await run('tsc', ['--noEmit']);
  },
  lint: async () => {
    // It needs a package, which the first run installs.
    await (await import('./layers.mjs')).checkLintSettings();
    await run('oxlint', []);
  },
  development: async (words) =>
    runBrowserTests(words, await freePort(ownPort + 100), { WEB_DEVELOPMENT: '1' }),
};

const backEnds = {
  embedded: /\/src\/backend\//,
  firebase: /\/node_modules\/(@firebase|firebase|@react-native-firebase)\//,
};

/** A browser's first screen doesn't wait for the libraries of gestures and animations, nor for another screen. */
const loadedLater =
  /\/node_modules\/(react-native-(reanimated|gesture-handler|worklets)|@gorhom)\/|\/src\/components\/chat\//;

/** Builds the app as it is released, and sees to it that it holds this back end and not the other. */
async function buildApp(platform, backEnd, settings) {
  const build = join(folder, `${platform}-${backEnd}`);
  // A phone's build is compiled in a step of its own. More workers would take a third more time of the processor.
  const form = platform === 'web' ? [] : ['--no-bytecode', '--no-minify', '--max-workers=2'];
  await run('expo', ['export', '--platform', platform, '--source-maps', '--output-dir', build, ...form], {
    EXPO_PUBLIC_BACKEND: backEnd === 'firebase' ? backEnd : undefined,
    ...settings,
  });
  const maps = readdirSync(build, { recursive: true }).filter((file) => file.endsWith('.map'));
  const modulesOf = (file) => JSON.parse(readFileSync(join(build, file), 'utf8')).sources;
  const modules = maps.flatMap(modulesOf);
  for (const [name, pattern] of Object.entries(backEnds)) {
    const held = modules.filter((module) => pattern.test(module));
    if (name === backEnd && !held.length) throw new Error(`The build lacks the ${name} back end.`);
    if (name !== backEnd && held.length) {
      throw new Error(`The build for ${backEnd} holds modules of ${name}:\n${held.join('\n')}`);
    }
  }
  if (platform === 'web') {
    const page = readFileSync(join(build, 'index.html'), 'utf8');
    const early = maps.filter((file) => page.includes(basename(file, '.map'))).flatMap(modulesOf);
    const held = early.filter((module) => loadedLater.test(module));
    if (!early.length || held.length) {
      throw new Error(`The first script should do without these modules:\n${held.join('\n')}`);
    }
    const twice = modules.filter((module, index) => modules.indexOf(module) !== index);
    if (twice.length) throw new Error(`Several scripts hold these modules:\n${twice.join('\n')}`);
  }
  return build;
}

const HERMES = { linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' };

/** Builds the app for phones, and goes through it as on one. */
async function tryOnPhone(system) {
  const build = await buildApp(system, 'embedded');
  const bundle = join(
    build,
    readdirSync(build, { recursive: true }).find((file) => /index-\w+\.js$/.test(file)),
  );
  const compiler = join(root, 'node_modules/hermes-compiler/hermesc', HERMES[process.platform]);
  await run(compiler, ['-w', '-O0', '-emit-binary', '-out', join(build, 'app.hbc'), bundle]);
  await run('node', ['tests/phone/tour.mjs', system, bundle]);
}

const total = { passed: 0, failed: 0, skipped: 0 };

/** Adds up what the test runner's report says, also when tests have failed. */
async function runTests(running, report, countsOf) {
  const failure = await running.then(
    () => undefined,
    (error) => error,
  );
  if (existsSync(report)) {
    const [passed, failed, skipped] = countsOf(JSON.parse(readFileSync(report, 'utf8')));
    total.passed += passed;
    total.failed += failed;
    total.skipped += skipped;
  }
  if (failure) throw failure;
  if (!existsSync(report)) throw new Error('The test runner left no report.');
}

function runBrowserTests(words, port, settings) {
  const report = join(folder, `playwright-${port}.json`);
  const env = { WEB_PORT: `${port}`, PLAYWRIGHT_JSON_OUTPUT_FILE: report, ...settings };
  return runTests(
    run('playwright', ['test', '--reporter=list,json', ...words], env),
    report,
    ({ stats, errors }) => [stats.expected + stats.flaky, stats.unexpected + errors.length, stats.skipped],
  );
}

const asked = process.argv.slice(2);
const chosen = Object.keys(checks).filter((name) => asked.includes(name));
const words = asked.filter((word) => !(word in checks));
if (words.length && chosen.length !== 1) {
  console.error(
    `The checks are ${Object.keys(checks).join(', ')}. Other words go to the test runner of a single one.`,
  );
  process.exit(1);
}
const waiting = chosen.length ? chosen : Object.keys(checks);

installPackages();
if (words.includes(FIREFOX)) installFirefox();
else if (waiting.includes('browser') || waiting.includes('development')) installChromium();

const folder = mkdtempSync(join(tmpdir(), 'kovani-'));
process.on('exit', () => rmSync(folder, { recursive: true, force: true }));

console.log(`Checking ${waiting.join(', ')} …`);
const failed = [];

async function runNext() {
  const name = waiting.shift();
  if (!name) return;
  const began = Date.now();
  const failure = await checks[name](words).then(
    () => undefined,
    (error) => error,
  );
  const time = `${Math.round((Date.now() - began) / 1000)} s`;
  console.log(failure ? `\n✗ ${name} (${time})\n\n${failure.message}\n` : `✓ ${name} (${time})`);
  if (failure) failed.push(name);
  await runNext();
}

await Promise.all(Array.from({ length: Math.ceil(availableParallelism() / 2) }, runNext));

if (failed.length) console.log(`\nFailed: ${failed.join(', ')}`);
console.log(
  `${total.passed} passed, ${total.failed} failed${total.skipped ? `, ${total.skipped} skipped` : ''}`,
);
process.exitCode = failed.length ? 1 : 0;
