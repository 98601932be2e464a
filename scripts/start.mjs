// npm start              the app in the browser
// npm start -- --fresh   with an emptied embedded back end
// npm start -- --model   with a language model, which is fetched where there is none; other options go to `expo start`
import { fork } from 'node:child_process';
import { join } from 'node:path';
import { parseArgs } from 'node:util';

import { endWithNpm, endWithTests, environment, freePort, installPackages, root, start } from './setup.mjs';

endWithTests();
endWithNpm();
installPackages();

const options = process.argv.slice(2).filter((option) => !['--fresh', '--model'].includes(option));
// The Expo Go app can't show an app with native libraries, so its code to scan would mislead.
const env = { ...environment, EXPO_NO_QR_CODE: '1' };
// The embedded back end empties itself when it meets a value that it hasn't seen yet.
if (process.argv.includes('--fresh')) env.EXPO_PUBLIC_BACKEND_RESET = `${Date.now()}`;
if (process.argv.includes('--model')) env.AI_FETCH = '1';

const { values } = parseArgs({
  strict: false,
  options: { port: { type: 'string', short: 'p', default: '8081' } },
});
const port = await freePort(Number(values.port));
if (port !== Number(values.port)) {
  console.log(`Port ${values.port} is taken (does KOVANI run in another window?); using ${port}.`);
}
const address = `http://localhost:${port}`;
// It ends with this process, however that ends: see metro.config.js.
const server = fork(join(root, 'node_modules/expo/bin/cli'), ['start', ...options, '--port', `${port}`], {
  cwd: root,
  env,
});
server.on('exit', (code) => process.exit(code ?? 0));
process.on('exit', () => server.kill());

// The app is built before the browser opens, so that it opens on the app and not on an empty page.
const page = await untilServed();
const script = /<script src="([^"]+)"/.exec(page)?.[1]?.replaceAll('&amp;', '&');
if (script) await fetch(new URL(script, address)).then((answer) => answer.arrayBuffer());
const { speaks } = await fetch(new URL('/ai', address)).then((answer) => answer.json());
console.log(`\nKOVANI runs at ${address}\n${speaks}\n`);
openBrowser();

async function untilServed() {
  for (;;) {
    try {
      return await (await fetch(address)).text();
    } catch {
      await new Promise((done) => setTimeout(done, 200));
    }
  }
}

function openBrowser() {
  if (process.env.CI || process.env.BROWSER === 'none') return;
  const opener = { darwin: 'open', win32: 'start' }[process.platform] ?? 'xdg-open';
  // Without a desktop there is nothing to open; the address stands above.
  start(opener, [address], { stdio: 'ignore' }).on('error', () => {});
}
