import { createServer, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { runInThisContext } from 'node:vm';

import { functionAreas } from '@/backend/functions';
import { FunctionError, type AnyFunctionArea } from '@/backend/functions/types';
import { OWNER_CHANGED, type Turn } from '@/services/account/accountScope';
import {
  ApiError,
  callFunction,
  createApiClient,
  getCloudFunctionsBaseUrl,
  isHttpErrorFallback,
} from '@/services/api';

const ownerChanged = () => {
  throw new Error('OWNER_CHANGED');
};

/** Passes the first `times` checks and fails from then on. */
const currentFor = (times: number) => {
  let checks = 0;
  return () => {
    if (++checks > times) ownerChanged();
  };
};

const failure = (promise: Promise<unknown>) =>
  promise.then(
    () => 'no failure',
    (error) => error,
  );

const area: AnyFunctionArea = {
  callable: {
    echo: (data) => data,
    slow: () => new Promise((resolve) => setTimeout(resolve, 200, 'late')),
    refuse: () => {
      throw new FunctionError('failed-precondition', 'TOO_POOR', { code: 'POINTS', price: 6 });
    },
    refuseWithoutCode: () => {
      throw new FunctionError('not-found', 'NOBODY');
    },
  },
  http: {
    echo: ({ method, body }) => ({ status: 200, body: { method, body } }),
    query: ({ query }) => ({ status: 200, body: query }),
  },
};
beforeAll(() => functionAreas.push(area));
afterAll(() => functionAreas.splice(functionAreas.indexOf(area), 1));

/** Any address may be asked, and answers whatever it will. */
type Anything = Record<string, any>;

describe('callable functions', () => {
  const account: Turn = { isCurrent: () => true };
  /** By names that no area declares. */
  const call = callFunction as unknown as (
    turn: Turn,
    name: string,
    request?: object | null,
    options?: { timeout: number },
  ) => Promise<unknown>;

  test('answer with their data, and get a record when nothing is sent', async () => {
    expect(await call(account, 'echo', { a: 1 })).toEqual({ a: 1 });
    expect(await call(account, 'echo')).toEqual({});
  });

  test.each([
    ['refuse', { message: 'TOO_POOR', status: 'functions/failed-precondition', code: 'POINTS', price: 6 }],
    ['refuseWithoutCode', { message: 'NOBODY', status: 'functions/not-found', code: 'CLOUD_FUNCTION_ERROR' }],
  ])('%s: the refusal of the back end is told in its words', async (name, expected) => {
    const error = await failure(call(account, name));
    expect(error).toBeInstanceOf(ApiError);
    expect(error).toMatchObject({
      ...expected,
      isNetworkError: false,
      isClientError: false,
      isServerError: false,
    });
  });

  test('a call that takes too long fails at its limit', async () => {
    expect(await failure(call(account, 'slow', null, { timeout: 20 }))).toMatchObject({
      message: 'Cloud Function timeout: slow',
      status: 408,
      code: 'TIMEOUT',
    });
    expect(await call(account, 'slow')).toBe('late');
  });

  test.each(['echo', 'refuse'])('what %s says does not reach another account', async (name) => {
    const changed = {
      isCurrent: jest
        .fn(() => true)
        .mockReturnValueOnce(true)
        .mockReturnValue(false),
    };
    expect(await failure(call(changed, name))).toEqual(new Error(OWNER_CHANGED));
  });
});

describe('HTTP functions', () => {
  let server: Server;
  let base: string;
  const requests: { url?: string; authorization?: string; type?: string }[] = [];

  const answers: Record<string, (response: ServerResponse) => void> = {
    '/text': (response) => response.setHeader('Content-Type', 'text/plain').end('hello'),
    '/json': (response) =>
      response.setHeader('Content-Type', 'application/json; charset=utf-8').end('{"a":1}'),
    '/broken-json': (response) => response.setHeader('Content-Type', 'application/json').end('{'),
    '/refused': (response) => response.writeHead(400).end('{"error":"No image","error_code":"IMAGE"}'),
    '/refused-plainly': (response) => response.writeHead(500).end('Out of order'),
    '/refused-silently': (response) => response.writeHead(503, 'Busy').end(),
    '/refused-oddly': (response) => response.writeHead(404, 'Gone').end('7'),
    '/dropped': (response) => response.destroy(),
    '/slow': () => {},
  };

  // The phone's fetch needs a phone; Node has the same outside of the test's own realm.
  const phoneFetch = fetch;
  beforeAll(() => {
    globalThis.fetch = runInThisContext('fetch');
  });
  afterAll(() => {
    globalThis.fetch = phoneFetch;
  });

  beforeAll(async () => {
    server = createServer((request, response) => {
      const { authorization, 'content-type': type } = request.headers;
      requests.push({ url: request.url, authorization, type });
      answers[request.url!]!(response);
    });
    await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
    base = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
  });
  afterAll(() => {
    server.closeAllConnections();
    server.close();
  });
  beforeEach(() => requests.splice(0));

  test('are found by name under the address of the back end', async () => {
    const client = createApiClient<Anything>(getCloudFunctionsBaseUrl());
    expect(await client.post('/echo', { a: 1 })).toEqual({ method: 'POST', body: { a: 1 } });
    expect(await client.delete('echo')).toEqual({ method: 'DELETE', body: null });
  });

  test('what is asked for without a body stands in the address', async () => {
    const client = createApiClient<Anything>(getCloudFunctionsBaseUrl());
    const asked = { name: 'a&b=c', all: false, none: undefined };
    expect(await client.get('query', asked)).toEqual({ name: 'a&b=c', all: 'false' });
  });

  test('an answer is read by its type', async () => {
    const client = createApiClient<Anything>(base);
    expect(await client.get('/text')).toBe('hello');
    expect(await client.get('json')).toEqual({ a: 1 });
    expect(requests.map(({ url }) => url)).toEqual(['/text', '/json']);
  });

  test.each([
    ['refused', { message: 'No image', status: 400, code: 'IMAGE', isClientError: true }, false],
    [
      'refused-plainly',
      { message: 'Out of order', status: 500, code: undefined, isServerError: true },
      false,
    ],
    ['refused-silently', { message: 'Request failed: 503 Busy', status: 503, isServerError: true }, true],
    ['refused-oddly', { message: 'Request failed: 404 Gone', status: 404 }, true],
    ['broken-json', { status: 0, code: 'NETWORK_ERROR', isNetworkError: true }, false],
    ['dropped', { status: 0, code: 'NETWORK_ERROR', isNetworkError: true }, false],
  ])('%s', async (path, expected, isFallback) => {
    const error = await failure(createApiClient<Anything>(base).get(path));
    expect(error).toBeInstanceOf(ApiError);
    expect(error).toMatchObject(expected);
    expect(isHttpErrorFallback(error)).toBe(isFallback);
  });

  test('the identity token goes to the own back end and to no other host', async () => {
    const getToken = async () => 'secret';
    await createApiClient<Anything>(base, { getToken }).post('json', {});
    await createApiClient<Anything>('https://elsewhere.example', { getToken }).get(`${base}json`);
    await createApiClient<Anything>(base, { getToken: async () => null }).get('json');
    await createApiClient<Anything>(base, { getToken }).get('json', null, {
      headers: { Authorization: 'own' },
    });
    expect(requests.map(({ authorization }) => authorization)).toEqual([
      'Bearer secret',
      undefined,
      undefined,
      'own',
    ]);
    expect(requests[0]!.type).toBe('application/json');
  });

  test('a cancelled request fails with the cancellation itself', async () => {
    const controller = new AbortController();
    const running = failure(createApiClient<Anything>(base).get('slow', null, { signal: controller.signal }));
    controller.abort();
    expect(await running).toMatchObject({ name: 'AbortError' });
  });

  test('a request does not go out, or does not come back, once the account has changed', async () => {
    const ask = (assertCurrent: () => void) =>
      failure(createApiClient<Anything>(base, { assertCurrent, getToken: async () => 'secret' }).get('json'));
    expect(await ask(ownerChanged)).toEqual(new Error('OWNER_CHANGED'));
    expect(await ask(currentFor(1))).toEqual(new Error('OWNER_CHANGED'));
    const arrived = () => requests.filter(({ url }) => url === '/json').length;
    expect(arrived()).toBe(0);
    expect(await ask(currentFor(2))).toMatchObject({ message: 'OWNER_CHANGED', status: 0 });
    expect(arrived()).toBe(1);
  });
});
