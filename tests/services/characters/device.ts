import { ready, server } from '@/backend/engine/server';
import type { Fields } from '@/backend/engine/types';
import { getAuth, signInAnonymously, signOut } from '@/platform/firebase/auth';

export async function signInAnew(): Promise<string> {
  await ready();
  await signOut(getAuth());
  return (await signInAnonymously(getAuth())).user.uid;
}

/** What the back end holds, whoever may see it. */
export const stored = (path: string) => server.read(({ documents }) => documents.get(path)) as any;
export const storedInTree = (path: string) => server.read(({ tree }) => tree.get(path)) as any;

/** What was there before this version of the app, or what the back end does. */
export const put = (path: string, data: Fields) =>
  server.change(({ documents }) => documents.merge(path, data));
export const putInTree = (path: string, value: unknown) => server.change(({ tree }) => tree.set(path, value));

export const removeAll = (collection: string) =>
  server.change(({ documents }) =>
    documents.list(collection).forEach((document) => documents.delete(document.path)),
  );

/** Lets the back end's own functions follow. */
export const settle = () => new Promise(setImmediate);
