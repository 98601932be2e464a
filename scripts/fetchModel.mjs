// Fetches the language model of this computer's own: what runs it from npm, the weights from their maker.
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { createReadStream, createWriteStream, existsSync, readFileSync, statSync } from 'node:fs';
import { copyFile, mkdir, rename, rm, statfs, writeFile } from 'node:fs/promises';
import { totalmem } from 'node:os';
import { dirname, join } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { setTimeout as pause } from 'node:timers/promises';

import { inGb, planModel } from './model.mjs';
import { onWindows, root } from './setup.mjs';

// With whoever has started this.
process.on('disconnect', () => process.exit());

const sizeOf = (file) => (existsSync(file) ? statSync(file).size : 0);

/** For what runs the model, and for the computer itself. */
const SPARE = 1.2e9;

async function checkRoom({ size, memory, weights, part }) {
  // Of a container the second one tells.
  const present = Math.min(totalmem(), process.constrainedMemory() || Infinity);
  if (present < memory) throw new Error(`it needs ${inGb(memory)} of memory, and here are ${inGb(present)}`);
  const { bavail, bsize } = await statfs(dirname(weights));
  const missing = size - sizeOf(part) + SPARE - bavail * bsize;
  if (missing > 0) throw new Error(`the disk lacks ${inGb(missing)}`);
}

/** What npm is to install, without the builds for other computers and cards: they are ten times as large. */
function readPackages() {
  const all = JSON.parse(readFileSync(join(root, 'scripts/engine/package-lock.json'), 'utf8'));
  const system = { darwin: 'mac', win32: 'win' }[process.platform] ?? process.platform;
  const isForOthers = (name) =>
    /@node-llama-cpp\//.test(name) && !new RegExp(`/${system}-${process.arch}(-metal|-vulkan)?$`).test(name);
  const pick = (packages) =>
    Object.fromEntries(Object.entries(packages).filter(([name]) => !isForOthers(name)));
  const engine = all.packages['node_modules/node-llama-cpp'];
  engine.optionalDependencies = pick(engine.optionalDependencies);
  return JSON.stringify({ ...all, packages: pick(all.packages) });
}

async function fetchEngine(folder) {
  await mkdir(folder, { recursive: true });
  await copyFile(join(root, 'scripts/engine/package.json'), join(folder, 'package.json'));
  await writeFile(join(folder, 'package-lock.json'), readPackages());
  // The packages' own scripts would fetch and build more.
  const options = ['--ignore-scripts', '--no-audit', '--no-fund', '--no-update-notifier', '--loglevel=error'];
  const npm = spawn('npm', ['ci', ...options], {
    cwd: folder,
    shell: onWindows,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  const code = await new Promise((done) => npm.once('error', done).once('exit', done));
  if (code !== 0) throw new Error('npm says why above');
  if (existsSync(join(folder, 'node_modules/@node-llama-cpp'))) return;
  await rm(folder, { recursive: true });
  throw new Error('nothing runs it on this system');
}

/** Says from time to time how far it is, in lines of their own: the app's server writes to the same terminal. */
async function* report(pieces, { name, size }, done) {
  let said = Math.floor((done / size) * 20);
  for await (const piece of pieces) {
    done += piece.length;
    const step = Math.floor((done / size) * 20);
    if (step > said && step < 20) console.log(`${name}: ${step * 5} % of ${inGb(size)}`);
    said = step;
    yield piece;
  }
}

async function goOn({ part, ...model }) {
  const done = sizeOf(part);
  const answer = await fetch(model.url, { headers: { Range: `bytes=${done}-` } });
  if (!answer.ok) throw new Error(`${new URL(model.url).host} answered ${answer.status}`);
  const start = answer.status === 206 ? done : 0;
  // Each byte has its place: two that fetch at once do no harm.
  const file = createWriteStream(part, { flags: done ? 'r+' : 'w', start });
  await pipeline(answer.body, (pieces) => report(pieces, model, start), file);
}

/** How often nothing may come before it is given up, once something has come. */
const PATIENCE = 6;

async function fetchAll(model) {
  let patience = 0;
  for (;;) {
    const before = sizeOf(model.part);
    try {
      return await goOn(model);
    } catch (error) {
      if (sizeOf(model.part) > before) patience = PATIENCE;
      // That is how a broken connection is told.
      if (!(error instanceof TypeError) || !patience) throw error;
      await pause(1000 * 2 ** (PATIENCE - patience));
      patience--;
    }
  }
}

async function fetchWeights(model) {
  const { size, sum, part, weights } = model;
  if (sizeOf(part) < size) await fetchAll(model);
  const hash = createHash('sha256');
  await pipeline(createReadStream(part), hash);
  if (hash.digest('hex') !== sum) {
    await rm(part);
    throw new Error('it came damaged');
  }
  await rename(part, weights);
}

const plan = planModel();
const { name, size, url, hasEngine, hasWeights } = plan;
try {
  await mkdir(dirname(plan.weights), { recursive: true });
  if (!hasWeights) await checkRoom(plan);
  if (!hasEngine) await fetchEngine(plan.engine);
  if (!hasWeights) {
    console.log(`Fetching ${name} (${inGb(size)}) from ${new URL(url).host}. The app can be used meanwhile.`);
    await fetchWeights(plan);
  }
  console.log(`${name} is here. Once you have agreed to it in the app, the characters speak through it.`);
} catch (error) {
  const reason = error.cause?.message || error.message;
  console.warn(`${name} could not be fetched: ${reason}. \`npm start -- --model\` tries again.`);
}
process.exit();
