import { File, Paths } from 'expo-file-system';
import type { FirebaseApp } from 'firebase/app';

import { server } from '@/backend/engine/server';
import { functionAreas } from '@/backend/functions';
import { FunctionError, requireCaller, type AnyFunctionArea } from '@/backend/functions/types';
import { getApp } from '@/platform/firebase/app';
import { getAuth, signInAnonymously, signOut } from '@/platform/firebase/auth';
import { Timestamp } from '@/platform/firebase/firestore';
import { getFunctions, httpsCallable } from '@/platform/firebase/functions';
import { functionsBaseUrl, functionsFetch } from '@/platform/firebase/http';
import { formFile } from '@/platform/formFile';
import { timestampToMillis } from '@/rules/shared/timestamps';

const sent = { text: 'a', list: [1, null], when: new Date(0), nothing: undefined };
let held: unknown;

const area: AnyFunctionArea = {
  callable: {
    echo: (data) => (held = data),
    whoAmI: (_data, call) => requireCaller(call).uid,
    none: () => null,
    forgotten: () => undefined,
    broken: () => {
      throw new Error('secret of the server');
    },
    full: () => {
      throw new DOMException('No room for users/ann', 'QuotaExceededError');
    },
    refuse: async () => {
      throw new FunctionError('failed-precondition', 'TOO_POOR', { code: 'POINTS', missing: 3 });
    },
    slow: () => new Promise(() => {}),
  },
  http: {
    echo: ({ method, body, query }, { caller }) => ({
      status: 201,
      body: { method, body, query, uid: caller?.uid },
    }),
    mine: (_request, call) => ({ status: 200, body: requireCaller(call).uid }),
    refuse: () => {
      throw new FunctionError('resource-exhausted', 'TOO_MANY', { code: 'LIMIT' });
    },
    slow: () => new Promise(() => {}),
  },
};

const call = async (name: string, data?: object | null, options?: { timeout: number }, app?: FirebaseApp) =>
  (await httpsCallable(getFunctions(app, 'asia-northeast1'), name, options)(data)).data;

const request = (path: string, init?: RequestInit) => functionsFetch(`${functionsBaseUrl()}/${path}`, init);

beforeAll(() => functionAreas.push(area));
afterAll(() => functionAreas.splice(functionAreas.indexOf(area), 1));
beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await signOut(getAuth());
});
const { FormData: BrowserForm } = globalThis;
afterEach(() => {
  globalThis.FormData = BrowserForm;
  jest.restoreAllMocks();
});

describe('callable functions', () => {
  test('carry data as text, so that neither side holds what the other changes', async () => {
    const result = await call('echo', sent);
    expect(result).toEqual({ text: 'a', list: [1, null], when: '1970-01-01T00:00:00.000Z' });
    expect(held).toEqual(result);
    expect(held).not.toBe(result);
    expect(held).not.toBe(sent);
  });

  test('tell times so that the app can read them', async () => {
    area.callable!.times = () => [Timestamp.fromMillis(1234), { at: Timestamp.fromMillis(-1) }];
    const [first, { at }] = (await call('times')) as [unknown, { at: unknown }];
    expect([first, at].map((time) => timestampToMillis(time))).toEqual([1234, -1]);
  });

  test('know the caller from the signed-in user alone', async () => {
    await expect(call('whoAmI', { uid: 'somebody', caller: { uid: 'somebody' } })).rejects.toMatchObject({
      code: 'functions/unauthenticated',
    });
    const { user } = await signInAnonymously(getAuth());
    expect(await call('whoAmI', { uid: 'somebody' })).toBe(user.uid);
    expect(await call('whoAmI', null, undefined, getApp())).toBe(user.uid);
  });

  test('may answer with nothing, but must answer', async () => {
    expect(await call('none')).toBeNull();
    await expect(call('forgotten')).rejects.toMatchObject({ code: 'functions/internal' });
  });

  test.each([
    [
      'refuse',
      { code: 'functions/failed-precondition', message: 'TOO_POOR', details: { code: 'POINTS', missing: 3 } },
    ],
    ['broken', { code: 'functions/internal', message: 'internal', details: undefined }],
    // Its user can do something about it.
    ['full', { code: 'functions/internal', message: 'the disk is full', details: undefined }],
    ['unknown', { code: 'functions/not-found' }],
    ['toString', { code: 'functions/not-found' }],
  ])('%s fails as a hosted one does', async (name, failure) => {
    await expect(call(name)).rejects.toMatchObject(failure);
  });

  test('give up at the time limit', async () => {
    await expect(call('slow', {}, { timeout: 20 })).rejects.toMatchObject({
      code: 'functions/deadline-exceeded',
    });
  });
});

describe('HTTP functions', () => {
  test('take a JSON body and a query and answer with a response', async () => {
    const body = JSON.stringify({ a: [1] });
    const response = await request('echo?page=2', { method: 'POST', body });
    expect(response.status).toBe(201);
    expect(response.headers.get('content-type')).toContain('application/json');
    expect(await response.json()).toEqual({ method: 'POST', body: { a: [1] }, query: { page: '2' } });
  });

  const phoneForm = () =>
    jest
      .requireActual('expo/src/winter/FormData')
      .installFormDataPatch(require('react-native/Libraries/Network/FormData').default);

  function recording() {
    const sound = new File(Paths.cache, 'a.wav');
    sound.create({ intermediates: true, overwrite: true });
    sound.write(new TextEncoder().encode('sound'));
    return formFile({ address: sound.uri, name: 'a.wav', type: 'audio/wav' });
  }

  test("leave a phone with a recording's bytes, also for a hosted back end", async () => {
    const form = new (phoneForm())();
    form.append('file', await recording());
    const { convertFormDataAsync } = jest.requireActual('expo/src/winter/fetch/convertFormData');
    const { body } = await convertFormDataAsync(form);
    expect(new TextDecoder().decode(body)).toMatch(/audio\/wav\s+sound\s/);
  });

  test.each(['a browser', 'a phone'])('take a form of %s with its files as bytes', async (device) => {
    let file: unknown = new Blob(['sound'], { type: 'audio/wav' });
    if (device === 'a phone') {
      globalThis.FormData = phoneForm();
      file = await recording();
    }
    const form = new FormData();
    form.append('name', 'voice');
    form.append('file', file as Blob, 'a.wav');
    area.http!.upload = ({ body }) => ({ status: 200, body });
    const received = await (await request('upload', { method: 'POST', body: form })).json();
    const bytes = { ...new TextEncoder().encode('sound') };
    expect(received).toEqual({ name: 'voice', file: { name: 'a.wav', type: 'audio/wav', bytes } });
  });

  test('read a stored file by its path or its address, and learn whose it is', async () => {
    const bytes = new Uint8Array([1, 2]);
    const path = 'chatImages/ann/session/1.png';
    const address = await server.saveFile(path, bytes, 'image/png');
    const file = { path, contentType: 'image/png', bytes };
    expect([await server.readFile(path), await server.readFile(address)]).toEqual([file, file]);
    const others = [`${address}x`, address.slice(0, -5), 'https://elsewhere.example/1.png', ''];
    expect(await Promise.all(others.map(server.readFile))).toEqual(others.map(() => undefined));
  });

  test('know the caller from the token', async () => {
    const { user } = await signInAnonymously(getAuth());
    const ask = (token?: string) =>
      request('mine', { headers: token ? { Authorization: `Bearer ${token}` } : {} });
    const token = await user.getIdToken();

    expect(await (await ask(token)).json()).toBe(user.uid);
    expect((await ask()).status).toBe(401);
    expect((await ask(user.uid)).status).toBe(401);
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_001);
    expect((await ask(token)).status).toBe(401);
  });

  test.each([
    ['refuse', {}, 429, { error: 'TOO_MANY', code: 'LIMIT' }],
    ['echo', { method: 'POST', body: '{' }, 400, { error: 'The body is not JSON' }],
    ['unknown', {}, 404, { error: "There is no function 'unknown'" }],
  ])('%s %j answers %i', async (path, init, status, body) => {
    const response = await request(path, init);
    expect(response.status).toBe(status);
    expect(await response.json()).toEqual(body);
  });

  test('can be aborted, before and while they run', async () => {
    const controller = new AbortController();
    const running = request('slow', { signal: controller.signal });
    controller.abort();
    await expect(running).rejects.toMatchObject({ name: 'AbortError' });
    await expect(request('echo', { signal: controller.signal })).rejects.toMatchObject({
      name: 'AbortError',
    });
  });
});
