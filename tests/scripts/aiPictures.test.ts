import { createServer, request, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

import { startLanguageModel } from '../helpers/languageModel';
import { png } from '../helpers/pictures';

type Model = Awaited<ReturnType<typeof startLanguageModel>>;
let model: Model;
beforeAll(async () => {
  model = await startLanguageModel({
    AI_KEY: 'secret-key',
    AI_IMAGE_MODEL: 'painter',
    AI_VISION_MODEL: 'seer',
    AI_VOICE_MODEL: 'reader',
  });
});
afterAll(() => model.stop());
beforeEach(() => void (model.asked.length = 0));

const listeners = {
  chat: { model: 'tiny-talker' },
  speech: { model: 'reader' },
  pictures: { model: 'painter, seer' },
};
const send = (path: string, question?: object) =>
  new Promise<{ status: number; bytes: Buffer }>((done, failed) => {
    const method = question ? 'POST' : 'GET';
    const sent = request(new URL(path, model.address), { method }, async (answer) => {
      const parts: Buffer[] = [];
      for await (const part of answer) parts.push(part);
      done({ status: answer.statusCode!, bytes: Buffer.concat(parts) });
    });
    sent.on('error', failed).end(question && JSON.stringify({ listeners, ...question }));
  });

const picture = Buffer.from(png(1024));
const gives = (data: object) => (response: { end: (text: string) => void }) =>
  response.end(JSON.stringify({ data: [data] }));
const inText = gives({ b64_json: picture.toString('base64') });
const wishes = () =>
  (model.asked as { size?: string; response_format?: unknown }[]).map(({ size, response_format: format }) => [
    size,
    format,
  ]);

test('the consent names who gets descriptions and photos', async () => {
  const known = JSON.parse(String((await send('/ai')).bytes));
  expect(known).toMatchObject({ listeners, hasPainter: true, hasEyes: true });
});

test('a picture comes as it is', async () => {
  model.answers = [inText];
  expect(await send('/ai/picture', { prompt: 'a cat' })).toEqual({ status: 200, bytes: picture });
  expect(model.asked[0]).toMatchObject({ model: 'painter', prompt: 'a cat', key: 'Bearer secret-key' });
});

test('wishes that a server refuses are left out, and the address that it gives is fetched', async () => {
  model.answers = [
    400,
    400,
    (response) => gives({ url: `http://127.0.0.1:${response.socket!.localPort}/made.png` })(response),
    (response) => response.end(picture),
  ];
  expect(await send('/ai/picture', { prompt: 'a cat', shape: '9:16' })).toEqual({
    status: 200,
    bytes: picture,
  });
  expect(wishes().slice(0, 3)).toEqual([
    ['1024x1792', 'b64_json'],
    ['1024x1792', undefined],
    ['1024x1536', undefined],
  ]);
});

test('a photo goes along, and a server that can start from none says so', async () => {
  const question = { prompt: 'a knight', photo: picture.toString('base64') };
  model.answers = [inText];
  expect((await send('/ai/picture', question)).bytes).toEqual(picture);
  expect(model.asked[0]!.form).toMatch(/name="image"; filename="photo.png"/);
  model.answers = [404];
  expect((await send('/ai/picture', question)).status).toBe(501);
});

test.each([
  ['fails', 500],
  ['refuses the words', 400],
  ['gives nothing', gives({})],
] as const)('a server that %s is a failure', async (_how, answer) => {
  model.answers = [answer];
  expect((await send('/ai/picture', { prompt: 'a cat' })).status).toBe(502);
});

test('what the rules of a service forbid is asked for once', async () => {
  const refusal = JSON.stringify({ error: { code: 'content_policy_violation' } });
  model.answers = [(response) => response.writeHead(400).end(refusal)];
  expect((await send('/ai/picture', { prompt: 'a cat' })).status).toBe(502);
  expect(model.asked).toHaveLength(1);
});

describe('a hostile server', () => {
  const asked = jest.fn((_asked, answer: ServerResponse) => answer.end(picture));
  const neighbour = createServer(asked);
  beforeAll(() => new Promise<void>((done) => neighbour.listen(0, '127.0.0.1', done)));
  afterAll(() => neighbour.close());
  const placeOf = (host: string) => `http://${host}:${(neighbour.address() as AddressInfo).port}/`;

  test.each<[string, () => typeof model.answers]>([
    ['by its number', () => [gives({ url: placeOf('127.0.0.1') })]],
    ['by its name', () => [gives({ url: placeOf('localhost') })]],
    [
      'by a detour',
      () => [
        (response) => gives({ url: `http://127.0.0.1:${response.socket!.localPort}/` })(response),
        (response) => response.writeHead(302, { Location: placeOf('[::ffff:127.0.0.1]') }).end(),
      ],
    ],
  ])('has nothing fetched from who else is on this network, %s', async (_how, answers) => {
    model.answers = answers();
    expect((await send('/ai/picture', { prompt: 'a cat' })).status).toBe(502);
    expect(asked).not.toHaveBeenCalled();
  });

  test('is left when its answer has no end', async () => {
    const part = Buffer.alloc(1024 * 1024, ' ');
    const left = new Promise((done) => {
      model.answers = [
        (response) => {
          const goOn = () => {
            while (!response.destroyed && response.write(part));
          };
          response.on('drain', goOn).on('close', done);
          goOn();
        },
      ];
    });
    expect((await send('/ai/picture', { prompt: 'a cat' })).status).toBe(502);
    await left;
  });
});

test('a model that sees is shown the picture', async () => {
  model.answers = ['{"isAdult": true}'];
  const { bytes } = await send('/ai/sight', {
    picture: picture.toString('base64'),
    question: 'Who is it?',
  });
  expect(JSON.parse(String(bytes))).toEqual({ text: '{"isAdult": true}' });
  expect(JSON.stringify(model.asked[0])).toContain(`data:image/png;base64,${picture.toString('base64')}`);
});

test.each([
  ['/ai', { messages: [{ role: 'user', content: 'Hi' }] }],
  ['/ai/speech', { text: 'Hi' }],
  ['/ai/picture', { prompt: 'a cat' }],
  ['/ai/sight', { picture: picture.toString('base64'), question: 'Who is it?' }],
])('%s passes nothing on to whom the user has not agreed', async (path, question) => {
  for (const others of [undefined, {}, { ...listeners, pictures: { model: 'painter' } }]) {
    expect((await send(path, { ...question, listeners: others })).status).toBe(409);
  }
  expect(model.asked).toEqual([]);
});
