import { createServer, request } from 'node:http';
import type { AddressInfo } from 'node:net';

import { until } from '../helpers/backEnd';
import { serveApp, startLanguageModel } from '../helpers/languageModel';

type Model = Awaited<ReturnType<typeof startLanguageModel>>;
let model: Model;
beforeAll(async () => {
  model = await startLanguageModel({ AI_KEY: 'secret-key' });
});
afterAll(() => model.stop());

interface Sent {
  method?: string;
  headers?: Record<string, string>;
  body?: string;
  to?: string;
}

/** Not `fetch`, which sets the headers of a browser itself. */
const send = ({ method = 'GET', headers = {}, body, to = model.address }: Sent = {}) =>
  new Promise<{ status: number; body: string }>((done, failed) => {
    const sent = request(new URL('/ai', to), { method, headers }, async (answer) => {
      let text = '';
      for await (const part of answer) text += part;
      done({ status: answer.statusCode!, body: text });
    });
    sent.on('error', failed).end(body);
  });

const messages = [{ role: 'user', content: 'Hi' }];
const question = JSON.stringify({ messages, json: true, listeners: { chat: { model: 'tiny-talker' } } });

test('passes a question on with the key, which the app never sees', async () => {
  model.answers = ['{"a": 1}'];
  const answer = await send({ method: 'POST', body: question });
  expect(JSON.parse(answer.body)).toEqual({ text: '{"a": 1}' });
  expect(model.asked.at(-1)).toMatchObject({ model: 'tiny-talker', key: 'Bearer secret-key' });
  const about = await send();
  expect(about.body).toContain('tiny-talker');
  expect(about.body).not.toContain('secret-key');
});

test('asks again in plain words where a server knows no wish for JSON', async () => {
  model.answers = [400, '{}'];
  expect((await send({ method: 'POST', body: question })).status).toBe(200);
  expect(model.asked.slice(-2).map((asked) => !!asked.response_format)).toEqual([true, false]);
});

test.each<[string, Sent, number]>([
  ['a page of another address', { headers: { Origin: 'http://evil.example' } }, 403],
  ['a page on another port of this computer', { headers: { Origin: 'http://127.0.0.1:1' } }, 403],
  ['a name that was led here', { headers: { Host: 'evil.example' } }, 403],
  ['what is no question', { method: 'POST', body: 'model=other' }, 400],
  ['what is too large', { method: 'POST', body: 'x'.repeat(1_100_000) }, 413],
  ['other methods', { method: 'DELETE' }, 405],
])('refuses %s', async (_who, sent, status) => {
  const before = model.asked.length;
  expect((await send(sent)).status).toBe(status);
  expect(model.asked).toHaveLength(before);
});

test('a model that fails is a failure, and one that nobody waits for any more is stopped', async () => {
  model.answers = [500];
  expect((await send({ method: 'POST', body: question })).status).toBe(502);
  const asked = request(new URL('/ai', model.address), { method: 'POST' }).on('error', () => {});
  const stopped = new Promise((done) => {
    model.answers = [
      (response) => {
        response.on('close', done);
        asked.destroy();
      },
    ];
  });
  asked.end(question);
  await stopped;
});

/** The server of `npm start`, as far as it passes questions on. */
const DEVELOPMENT = `
  const { enhanceMiddleware } = require('./metro.config.js').server;
  const server = require('node:http').createServer(enhanceMiddleware(() => {}));
  server.on('request', (asked) => {
    console.error('begun');
    asked.on('close', () => setImmediate(() => console.error('over')));
  });
  server.listen(0, '127.0.0.1', () => console.log('http://127.0.0.1:' + server.address().port + '\\n\\n'));
`;

test('an upload that breaks off does not end the server', async () => {
  const app = await serveApp({ AI_URL: 'http://127.0.0.1:9', AI_MODEL: 'any' }, ['-e', DEVELOPMENT]);
  try {
    const upload = request(new URL('/ai', app.address), {
      method: 'POST',
      headers: { 'Content-Length': question.length },
    }).on('error', () => {});
    let told = '';
    app.process.stderr!.on('data', (text) => (told += text));
    upload.write(question.slice(0, 10));
    await until(() => told.includes('begun'));
    upload.destroy();
    await until(() => told.includes('over') || app.process.exitCode !== null);
    expect((await send({ to: app.address })).status).toBe(200);
  } finally {
    app.process.kill();
  }
});

test('a named server that starts after the app is found with its model', async () => {
  const server = createServer((_asked, answer) =>
    answer.end(JSON.stringify({ data: [{ id: 'late-riser' }] })),
  );
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  const { port } = server.address() as AddressInfo;
  await new Promise((done) => server.close(done));
  const app = await serveApp({ AI_URL: `http://127.0.0.1:${port}/v1` });
  try {
    expect(app.said).not.toContain('late-riser');
    await new Promise<void>((done) => server.listen(port, '127.0.0.1', done));
    expect((await send({ to: app.address })).body).toContain('late-riser');
  } finally {
    app.process.kill();
    server.close();
  }
});

test.each(['api.example.com/v1', 'http://'])(
  '%s is no address: that is the fault, and nobody else speaks',
  async (address) => {
    const app = await serveApp({ AI_URL: address, AI_MODEL: 'any' });
    try {
      expect(app.said).toContain('AI_URL has to begin with "https://"');
      expect(JSON.parse((await send({ to: app.address })).body)).toMatchObject({ isThere: true });
      const body = JSON.stringify({ messages, listeners: {} });
      expect((await send({ to: app.address, method: 'POST', body })).status).toBe(502);
    } finally {
      app.process.kill();
    }
  },
);

test('says when there is none', async () => {
  const app = await serveApp({ AI_URL: 'off' });
  try {
    expect(app.said).toContain('No language model');
    expect(JSON.parse((await send({ to: app.address })).body)).toMatchObject({ isThere: false });
    expect((await send({ to: app.address, method: 'POST', body: question })).status).toBe(503);
  } finally {
    app.process.kill();
  }
});
