import { spawn } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { get } from 'node:http';
import { join } from 'node:path';

import { dependencies } from '../../scripts/engine/package.json';
import { serveApp } from '../helpers/languageModel';
import { openModelHub } from '../helpers/modelHub';

let hub: Awaited<ReturnType<typeof openModelHub>>;
let starts: string;
beforeEach(async () => {
  hub = await openModelHub();
  starts = join(hub.folder, 'starts');
  // What runs the model is there already, and dies of it.
  const packages = join(hub.folder, `engine-${dependencies['node-llama-cpp']}/node_modules`);
  const engine = join(packages, 'node-llama-cpp/dist');
  mkdirSync(engine, { recursive: true });
  writeFileSync(join(packages, '.package-lock.json'), '{}');
  const code = `require('node:fs').appendFileSync(${JSON.stringify(starts)}, '.'); process.kill(process.pid, 'SIGKILL');`;
  writeFileSync(join(engine, 'index.js'), code);
});
afterEach(() => hub.stop());

function startFetching(changes: object = {}) {
  const weights = { ...JSON.parse(hub.settings.AI_WEIGHTS!), ...changes };
  const env = { ...process.env, ...hub.settings, AI_WEIGHTS: JSON.stringify(weights) };
  const fetching = spawn(process.execPath, ['scripts/fetchModel.mjs'], { env });
  let said = '';
  fetching.stdout.on('data', (text) => (said += text));
  fetching.stderr.on('data', (text) => (said += text));
  return { fetching, ended: new Promise<string>((done) => fetching.on('close', () => done(said))) };
}

const file = () => join(hub.folder, 'tiny.gguf');
const HALF = 400_000;

test('goes on where the connection has broken, and where it was ended itself', async () => {
  const part = `${file()}.part`;
  const hasCome = async (size: number) => {
    while (!existsSync(part) || statSync(part).size < size) await new Promise((done) => setTimeout(done, 20));
  };
  const { give } = hub;
  hub.give = (response, rest) => response.write(rest.subarray(0, HALF));
  const first = startFetching();
  await hasCome(HALF);
  first.fetching.kill();
  await first.ended;

  hub.give = async (response, rest) => {
    hub.give = give;
    response.write(rest.subarray(0, 1000));
    await hasCome(HALF + 1000);
    response.destroy();
  };
  expect(await startFetching().ended).toContain('Tiny talker is here');
  expect(hub.asked).toEqual([0, HALF, HALF + 1000]);
  expect(readFileSync(file()).equals(hub.weights)).toBe(true);
});

test.each<[string, object, string]>([
  ['too little room on the disk', { size: 1e15 }, 'the disk lacks'],
  ['too little memory', { memory: 1e15 }, 'needs 1000000.0 GB of memory'],
  ['nobody there', { url: 'http://127.0.0.1:2/tiny.gguf' }, 'ECONNREFUSED'],
  ['another file than was meant', { sum: 'another' }, 'it came damaged'],
])('%s: says so, and leaves nothing that would be run', async (_why, changes, reason) => {
  const said = await startFetching(changes).ended;
  expect(said).toMatch(reason);
  expect(said).toContain('`npm start -- --model` tries again');
  expect([existsSync(file()), existsSync(`${file()}.part`)]).toEqual([false, false]);
});

test('a model that dies is started again, once; then the built-in companion speaks', async () => {
  writeFileSync(file(), hub.weights);
  const app = await serveApp(hub.settings);
  try {
    expect(app.said).toContain('The characters speak through Tiny talker');
    const isThere = async () => {
      const answer = await new Promise<string>((done) => {
        get(new URL('/ai', app.address), async (response) => done(String((await response.toArray())[0])));
      });
      return JSON.parse(answer).isThere;
    };
    while (await isThere()) await new Promise((done) => setTimeout(done, 50));
    expect(readFileSync(starts, 'utf8')).toBe('..');
  } finally {
    app.process.kill();
  }
});
