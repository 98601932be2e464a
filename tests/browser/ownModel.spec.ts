import { spawn, type ChildProcess } from 'node:child_process';

import { openModelHub } from '../helpers/modelHub';
import { agreeToModel, expect, test } from './helpers/test';

// What the first one fetches serves the second.
test.describe.configure({ mode: 'serial' });

let hub: Awaited<ReturnType<typeof openModelHub>>;
let server: ChildProcess;
test.beforeAll(async () => {
  hub = await openModelHub();
});
test.afterEach(() => void server.kill('SIGKILL'));
test.afterAll(() => hub.stop());

/** Starts what serves the app, and gives the address that it names. */
function serve(command: string, args: string[], settings: Record<string, string | undefined> = {}) {
  const env = { ...process.env, ...hub.settings, ...settings };
  server = spawn(command, args, { env, stdio: ['ignore', 'pipe', 'inherit'] });
  let said = '';
  return new Promise<string>((found) => {
    server.stdout!.on('data', (text) => {
      said += text;
      const port = /http:\/\/(?:localhost|127\.0\.0\.1):(\d+)/.exec(said)?.[1];
      if (port) found(`http://localhost:${port}`);
    });
  });
}

/** Where the model answers, once it does. */
async function findModel(app: string): Promise<string> {
  let address: string | undefined;
  const look = async () => {
    const { speaks } = await fetch(`${app}/ai`).then((answer) => answer.json());
    return (address = /through Tiny talker at (http:\S+)/.exec(speaks)?.[1]);
  };
  await expect.poll(look).toBeTruthy();
  return address!;
}

const isThere = (address: string) =>
  fetch(`${address}/v1/models`).then(
    () => true,
    () => false,
  );

test('a model is fetched while the app is used, joins the talk, and ends with the app', async ({ page }) => {
  const arriving = new Promise<() => void>((resolve) => {
    hub.give = (response, rest) => resolve(() => response.end(rest));
  });
  const app = await serve(process.execPath, ['scripts/serve.mjs', process.env.WEB_BUILD ?? 'dist', '0']);
  const answers: number[] = [];
  page.on('response', (response) => {
    if (response.request().method() === 'POST' && response.url() === `${app}/ai`)
      answers.push(response.status());
  });
  const dialog = page.getByRole('dialog').filter({ hasText: 'About AI Features' });
  const replies = page.getByRole('button', { name: 'Message Actions' });
  async function talk(text: string) {
    const before = await replies.count();
    await page.getByRole('textbox', { name: 'Type a message...' }).fill(text);
    await page.getByRole('button', { name: 'Send message' }).click();
    await expect(replies).not.toHaveCount(before);
    await expect(page.getByLabel('Typing')).toHaveCount(0);
  }
  await page.goto(`${app}/chat/session_official_en-1`);
  await expect(dialog).toContainText('painter');
  await agreeToModel(page);
  await talk('Good morning!');
  expect(answers).toEqual([]);

  (await arriving)();
  await expect(dialog).toContainText('Tiny talker (on this computer)');
  await agreeToModel(page);
  await talk('How are you?');
  expect(answers).toContain(200);

  const model = await findModel(app);
  server.kill('SIGKILL');
  await expect.poll(() => isThere(model)).toBe(false);
});

test('from then on npm start runs it, which reads only what is new, and takes it along when killed', async () => {
  const app = await serve('npm', ['start', '--', '--port', '4800'], { AI_FETCH: undefined, BROWSER: 'none' });
  const model = await findModel(app);
  const said: { role: string; content: string }[] = [{ role: 'system', content: 'Be kind. '.repeat(100) }];
  /** How many tokens it has read for the answer. */
  async function ask(content: string): Promise<number> {
    said.push({ role: 'user', content });
    const body = JSON.stringify({ messages: said, max_tokens: 20 });
    const answer = await fetch(`${model}/v1/chat/completions`, { method: 'POST', body });
    const { choices, usage } = await answer.json();
    said.push(choices[0].message);
    return usage.prompt_tokens;
  }
  expect(await ask('Hello')).toBeGreaterThan(900);
  expect(await ask('How are you?')).toBeLessThan(100);

  server.kill('SIGKILL');
  await expect.poll(() => isThere(model)).toBe(false);
});
