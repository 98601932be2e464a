import type * as Sdk from 'firebase/functions';

import { DISK_FULL, isStorageFailure } from '@/platform/storageFailure';

import { FunctionError } from '../functions/types';
import { getApp, serviceError, type EmbeddedApp } from './app';
import { carry } from './carry';
import { findFunction, readyFor } from './server';
import { serverFor } from './serverFor';

const DEFAULT_TIMEOUT = 70_000;

// One device has one place for every region's functions.
export const getFunctions: typeof Sdk.getFunctions = (app = getApp(), region = 'us-central1') => ({
  app,
  region,
  customDomain: null,
});

export const httpsCallable = <Request, Response>(
  { app }: Sdk.Functions,
  name: string,
  { timeout = DEFAULT_TIMEOUT }: Sdk.HttpsCallableOptions = {},
) => {
  return async (data?: Request | null): Promise<Sdk.HttpsCallableResult<Response>> => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const limit = new Promise<never>((_resolve, reject) => {
      const error = serviceError('functions/deadline-exceeded', 'deadline-exceeded');
      timer = setTimeout(reject, timeout, error);
    });
    try {
      return { data: (await Promise.race([call(app as EmbeddedApp, name, carry(data)), limit])) as Response };
    } finally {
      clearTimeout(timer);
    }
  };
};

async function call(app: EmbeddedApp, name: string, data: unknown): Promise<unknown> {
  // Whoever signs in while the call waits has not made it.
  const signedIn = app.caller;
  await readyFor(app);
  const caller = signedIn ?? app.caller;
  const callable = findFunction('callable', name);
  if (!callable) throw serviceError('functions/not-found', `There is no function '${name}'`);
  try {
    const record = typeof data === 'object' && data && !Array.isArray(data) ? data : {};
    const result = await callable(record as Record<string, unknown>, { caller, server: serverFor(caller) });
    if (result !== undefined) return carry(result);
  } catch (error) {
    if (error instanceof FunctionError) {
      throw serviceError(`functions/${error.code}`, error.message, error.details && carry(error.details));
    }
    // The app learns no more of a fault than it would from a hosted function, which never runs out of room.
    console.error(`${name} failed`, error);
    throw serviceError('functions/internal', isStorageFailure(error) ? DISK_FULL : 'internal');
  }
  throw serviceError('functions/internal', 'Response is missing data field.');
}
