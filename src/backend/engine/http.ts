import { DISK_FULL, isStorageFailure } from '@/platform/storageFailure';

import { FunctionError, type FormFile, type HttpAnswer, type HttpRequest } from '../functions/types';
import { verifyToken } from './accounts';
import { FUNCTIONS_ADDRESS } from './app';
import { textOf } from './carry';
import { receiveUpload, toBytes } from './files';
import { findFunction, ready } from './server';
import { serverFor } from './serverFor';

const STATUS: Partial<Record<FunctionError['code'], number>> = {
  'invalid-argument': 400,
  'failed-precondition': 400,
  'out-of-range': 400,
  unauthenticated: 401,
  'permission-denied': 403,
  'not-found': 404,
  'already-exists': 409,
  aborted: 409,
  'resource-exhausted': 429,
  unimplemented: 501,
  unavailable: 503,
  'deadline-exceeded': 504,
};

export const functionsBaseUrl = () => FUNCTIONS_ADDRESS;

/** Answers requests under the embedded address; every other address is asked over the network. */
export const functionsFetch: typeof fetch = async (input, init = {}) => {
  const address = String(input);
  if (!address.startsWith(`${FUNCTIONS_ADDRESS}/`)) return fetch(input, init);
  const { signal } = init;
  // The signals of phones have no reason.
  const reason = () => signal?.reason ?? new DOMException('The request was aborted', 'AbortError');
  if (signal?.aborted) throw reason();
  const aborted = new Promise<never>((_resolve, reject) => {
    signal?.addEventListener('abort', () => reject(reason()), { once: true });
  });
  const { status, body } = await Promise.race([aborted, answer(new URL(address), init)]);
  const headers = { 'Content-Type': 'application/json' };
  return new Response(status === 204 ? null : textOf(body), { status, headers });
};

async function answer(url: URL, init: RequestInit): Promise<HttpAnswer> {
  const [, name = '', key = ''] = url.pathname.split('/');
  const { method = 'GET', body } = init;
  const headers = new Headers(init.headers);
  const token = /^Bearer (.+)$/.exec(headers.get('Authorization') ?? '')?.[1];
  const caller = token ? verifyToken(token) : null;
  if (token && !caller) return refuse(401, 'The identity token is unknown or too old');

  if (name === 'uploads' && method === 'PUT') {
    const publicUrl = await receiveUpload(key, headers.get('Content-Type'), await toBytes(body as Blob));
    // Where the file is its own address, nobody could know that before.
    return publicUrl ? { status: 200, body: { publicUrl } } : refuse(403, 'The address takes no such upload');
  }

  await ready();
  const run = findFunction('http', name);
  if (!run) return refuse(404, `There is no function '${name}'`);
  try {
    const request = { method, body: await parse(body), query: Object.fromEntries(url.searchParams) };
    const result = await run(request, { caller, server: serverFor(caller) });
    return result;
  } catch (error) {
    if (error instanceof FunctionError) {
      const { code } = (error.details ?? {}) as { code?: unknown };
      return { status: STATUS[error.code] ?? 500, body: { error: error.message, code } };
    }
    console.error(`${name} failed`, error);
    return refuse(500, isStorageFailure(error) ? DISK_FULL : 'Internal error');
  }
}

const refuse = (status: number, error: string): HttpAnswer => ({ status, body: { error } });

async function parse(body: RequestInit['body']): Promise<HttpRequest['body']> {
  if (!body) return null;
  if (body instanceof FormData) {
    const fields = [...body.entries()].map(async ([name, value]) => [name, await readField(value)] as const);
    return Object.fromEntries(await Promise.all(fields));
  }
  if (body instanceof URLSearchParams) return Object.fromEntries(body);
  try {
    return JSON.parse(body as string);
  } catch {
    throw new FunctionError('invalid-argument', 'The body is not JSON');
  }
}

async function readField(value: FormDataEntryValue): Promise<string | FormFile> {
  if (typeof value === 'string') return value;
  return { name: value.name, type: value.type, bytes: await toBytes(value) };
}
