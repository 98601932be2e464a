import { spawn, type ChildProcess } from 'node:child_process';
import { mkdtempSync, writeFileSync } from 'node:fs';
import { createServer, request, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

import { agreeToListeners, findListeners } from '@/backend/ai';

interface Asked {
  model: string;
  messages: { role: string; content: string }[];
  response_format?: object;
  /** What a form holds, as it was sent. */
  form?: string;
  key?: string;
}

type Answer = string | number | ((response: ServerResponse) => void);

/**
 * A server with the common chat-completions interface, and the app's own before it, as `npm start` has it. It gives
 * its answers one after the other: a text, or a number for that status; the last one stays.
 */
export async function startLanguageModel(settings: Record<string, string> = {}) {
  const asked: Asked[] = [];
  const model = { asked, answers: ['Hello!'] as Answer[], address: '', stop: () => {} };
  const answer = async (request: IncomingMessage, response: ServerResponse) => {
    let body = '';
    for await (const part of request) body += part;
    response.setHeader('Content-Type', 'application/json');
    if (request.url === '/v1/models') {
      response.end(JSON.stringify({ data: [{ id: 'some-embedder' }, { id: 'tiny-talker' }] }));
      return;
    }
    const isForm = request.headers['content-type']?.startsWith('multipart/');
    asked.push({
      ...(isForm ? { form: body } : JSON.parse(body || '{}')),
      key: request.headers.authorization,
    });
    const next = model.answers.length > 1 ? model.answers.shift()! : model.answers[0]!;
    if (typeof next === 'function') next(response);
    else if (typeof next === 'number') response.writeHead(next).end('{}');
    else response.end(JSON.stringify({ choices: [{ message: { role: 'assistant', content: next } }] }));
  };
  const server = createServer((request, response) => void answer(request, response));
  server.keepAliveTimeout = 0;
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}/v1`;

  const app = await serveApp({ AI_URL: url, ...settings });
  model.address = app.address;
  model.stop = () => {
    app.process.kill();
    server.closeAllConnections();
    server.close();
  };
  return model;
}

/**
 * Lets the back end of this test find the model as it does in a browser, whose user has agreed to it. The tests' own
 * `fetch` is a phone's.
 */
export function openAt(address: string): void {
  const fetch = (
    to: string,
    { method, headers, body }: { method?: string; headers?: {}; body?: string } = {},
  ) =>
    new Promise((done, failed) => {
      // A busy test may come back to a connection just as the server closes it.
      const sent = request(to, { method, headers, agent: false }, async (answer) => {
        const parts: Buffer[] = [];
        for await (const part of answer) parts.push(part);
        const bytes = Buffer.concat(parts);
        const status = answer.statusCode!;
        const type = { 'content-type': answer.headers['content-type'] ?? '' };
        done({
          ok: status === 200,
          status,
          headers: new Headers(type),
          json: async () => JSON.parse(String(bytes)),
          arrayBuffer: async () => Uint8Array.from(bytes).buffer,
        });
      });
      sent.on('error', failed).end(body);
    });
  Object.assign(globalThis, { location: { origin: address.replace(/\/$/, '') }, fetch });
  findListeners().then(agreeToListeners, () => undefined);
}

/** An app of one page, on the server of production builds or on that which Node is told to start. */
export async function serveApp(
  settings: Record<string, string | undefined>,
  server?: string[],
): Promise<{ address: string; process: ChildProcess; said: string }> {
  const folder = mkdtempSync(join(tmpdir(), 'kovani-app-'));
  writeFileSync(join(folder, 'index.html'), '<title>KOVANI</title>');
  const script = resolve(__dirname, '../../scripts/serve.mjs');
  const env = { ...process.env, EXPO_NO_DOTENV: '1', ...settings };
  const app = spawn(process.execPath, server ?? [script, folder, '0'], { env });
  let said = '';
  for await (const text of app.stdout) {
    said += text;
    const address = /http:\S+/.exec(said)?.[0];
    // The second line says who speaks.
    if (address && said.split('\n').length > 2) return { address, process: app, said };
  }
  throw new Error('The server has ended.');
}
