// The language model that `npm start -- --model` fetches. From then on whoever serves the app runs it, as a process that
// ends with its own.
import { fork } from 'node:child_process';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { homedir, totalmem } from 'node:os';
import { basename, join } from 'node:path';

import { root } from './setup.mjs';

const GB = 1e9;
export const inGb = (size) => `${(size / GB).toFixed(1)} GB`;

/** Their maker's own files, free for any use (Apache 2.0), and at home in all languages of the app. */
const SMALL = {
  name: 'Gemma 4 E2B',
  url: 'https://huggingface.co/google/gemma-4-E2B-it-qat-q4_0-gguf/resolve/675cff42a74c774d6cb76f76d8eacb49b48c9b93/gemma-4-E2B_q4_0-it.gguf',
  size: 3_349_516_256,
  sum: 'fa401b55b07ee70a54c6dae3903c783a6e65064312529ea57175cb5f8dec6634',
  memory: 7 * GB,
};
const LARGE = {
  name: 'Gemma 4 E4B',
  url: 'https://huggingface.co/google/gemma-4-E4B-it-qat-q4_0-gguf/resolve/4b4a2c1d584be7264f87aac328a1bc739ce81b6c/gemma-4-E4B_q4_0-it.gguf',
  size: 5_154_941_280,
  sum: '676c35070db6dbe52f93e9c864ee0fba4eddea94b9c875d9cb10daff453fbaee',
  memory: 15 * GB,
};

/** Which one, and where it lies: outside the project, whose copies share it. */
export function planModel() {
  // Tests have one of their own. On other processors than Apple's the large one takes too long.
  const isFast = process.platform === 'darwin' && process.arch === 'arm64' && totalmem() > LARGE.memory;
  const model = process.env.AI_WEIGHTS ? JSON.parse(process.env.AI_WEIGHTS) : isFast ? LARGE : SMALL;
  const folder = process.env.AI_FOLDER || join(homedir(), '.cache/kovani');
  const needs = JSON.parse(readFileSync(join(root, 'scripts/engine/package.json'), 'utf8')).dependencies;
  const engine = join(folder, `engine-${needs['node-llama-cpp']}`);
  const weights = join(folder, basename(model.url));
  return {
    ...model,
    engine,
    weights,
    part: `${weights}.part`,
    // npm writes this file last.
    hasEngine: existsSync(join(engine, 'node_modules/.package-lock.json')),
    hasWeights: existsSync(weights),
  };
}

/** Who wants no model, or runs checks, gets none. */
const isOff = () => process.env.AI_URL === 'off' || !!process.env.CI;

let isFetching = false;
let hasFetched = false;

function fetchOnce() {
  if (hasFetched) return;
  hasFetched = true;
  isFetching = true;
  fork(join(root, 'scripts/fetchModel.mjs')).once('exit', () => (isFetching = false));
}

/** The port at which it answers; none when it has ended twice. */
let running;

function run({ name, engine, weights }, isAgain = false) {
  return new Promise((found) => {
    const server = fork(join(root, 'scripts/modelServer.mjs'), [engine, weights, name]);
    server.once('message', found);
    server.once('exit', () => {
      if (isAgain)
        console.warn(`${name} has ended again. The built-in companion speaks until the next start.`);
      running = isAgain ? Promise.resolve() : run({ name, engine, weights }, true);
      found(running);
    });
  });
}

/** Null until it has been fetched. */
export async function findOwnModel() {
  if (isOff()) return null;
  const plan = planModel();
  if (!running) {
    const isThere = plan.hasEngine && plan.hasWeights;
    // With a newer engine the weights stay.
    if (!isThere && (process.env.AI_FETCH || plan.hasWeights)) fetchOnce();
    if (!isThere || isFetching) return null;
    running = run(plan);
  }
  const port = await running;
  const headers = { 'Content-Type': 'application/json' };
  return port ? { url: `http://127.0.0.1:${port}/v1`, headers, model: plan.name } : null;
}

/** Whether it is on its way. */
export const isOwnModelExpected = () => isFetching;

/** What leads from the built-in companion to a model. */
export function describeWayToModel() {
  if (isOff()) return 'see "Characters that think" in README.md';
  const { name, size, part } = planModel();
  if (isFetching) return `until ${name} is here`;
  const missing = size - (existsSync(part) ? statSync(part).size : 0);
  return `\`npm start -- --model\` fetches one, ${inGb(missing)}`;
}
