import { look, server } from '@/backend/engine/server';
import type { Fields } from '@/backend/engine/types';
import { functionAreas } from '@/backend/functions';
import { FunctionError } from '@/backend/functions/types';

/** What the back end holds, whoever may see it. */
export const stored = (path: string) => look(({ documents }) => documents.get(path)) as any;
export const storedInTree = (path: string) => look(({ tree }) => tree.get(path)) as any;
/** The same where chats are, whose messages are read from the device first. */
export const storedChats = (path: string) => server.read(({ tree }) => tree.get(path)) as Promise<any>;

/** What was there before, or what the back end does by itself. */
export const put = (path: string, data: Fields) =>
  server.change(({ documents }) => documents.merge(path, data));
export const putInTree = (path: string, value: unknown) => server.change(({ tree }) => tree.set(path, value));

export const removeAll = (collection: string) =>
  server.change(({ documents }) =>
    documents.list(collection).forEach((document) => documents.delete(document.path)),
  );

/** Lets the back end's own functions follow. */
export const settle = () => new Promise(setImmediate);

const { setTimeout: later } = globalThis;
/** However long it takes, also where the test has stopped the clock. */
export async function until(isSo: () => unknown): Promise<void> {
  while (!(await isSo())) await new Promise((look) => later(look));
}

type AnyFunction = (...call: any[]) => any;
const areas = [...functionAreas];
afterEach(() => {
  functionAreas.splice(0, Infinity, ...areas);
});

/** Until the test is over, this happens to a call on its way to the back end. */
export function onTheWayTo(name: string, happens: (...call: unknown[]) => unknown): void {
  const answer = functionAreas
    .map((area) => (area.callable as Record<string, AnyFunction> | undefined)?.[name])
    .find(Boolean)!;
  const obstacle: AnyFunction = async (...call) => {
    await happens(...call);
    return answer(...call);
  };
  functionAreas.unshift({ callable: { [name]: obstacle } });
}

export const beOffline = () => {
  throw new FunctionError('unavailable', 'offline');
};
