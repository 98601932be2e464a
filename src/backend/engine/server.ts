import { once } from '@/platform/once';
import { inTurn, loadRecords, saveRecords, writing } from '@/platform/recordStore';

import type { FunctionArea, Server } from '../functions/types';
import { seeds } from '../seed';
import { FUNCTIONS_ADDRESS, type EmbeddedApp } from './app';
import { documentStore } from './documents/store';
import { deleteFile, fileAddress, openUpload, saveFile } from './files';
import { prepareDevice } from './start';
import { treeStore } from './tree/store';
import type { Change } from './types';

let isOpen = false;
export const openDatabases = once(async () => {
  await prepareDevice();
  await Promise.all([documentStore.ready(), treeStore.ready()]);
  isOpen = true;
});

let isFilled = false;
/** Both databases are open and have their first data. */
export const ready = once(async () => {
  await openDatabases();
  const done = await loadRecords('seeds');
  for (const [area, { version, load }] of Object.entries(seeds)) {
    const from = Number(done.get(area) ?? 0);
    if (from >= version) continue;
    await load().seed(server, from);
    await saveRecords([{ area: 'seeds', key: area, value: String(version) }]);
  }
  isFilled = true;
});

/** The first data is everybody's: an account's own records don't wait for it. */
const areOwn = (paths: string[]) => paths.length > 0 && paths.every((path) => path.startsWith('users/'));

export const isReadyFor = ({ restoring }: EmbeddedApp, ...paths: string[]): boolean =>
  !restoring && !writing() && (isFilled || (isOpen && areOwn(paths)));

/** Awaited before the app reads or writes at these paths, or anywhere: besides, it is known who asks. */
export async function readyFor({ restoring }: EmbeddedApp, ...paths: string[]): Promise<void> {
  await Promise.all([areOwn(paths) ? openDatabases() : ready(), restoring?.()]);
  // A tab reads what it has written.
  await writing();
}

/** Nothing of the functions is loaded before one is needed. */
const loadAreas = () => (require('../functions') as typeof import('../functions')).functionAreas;

export function findFunction<Kind extends 'callable' | 'http'>(kind: Kind, name: string) {
  type Table = Record<string, NonNullable<FunctionArea[Kind]>[string]>;
  const tables = loadAreas().map((area) => (area[kind] ?? {}) as Table);
  return tables.find((table) => Object.hasOwn(table, name))?.[name];
}

export const server: Server = {
  now: () => Date.now(),

  read: (work) => work({ documents: documentStore.draft(), tree: treeStore.draft() }),

  async change<T>(work: (change: Change) => T) {
    let result!: T;
    await inTurn(() => {
      const documents = documentStore.draft();
      const tree = treeStore.draft();
      result = work({ documents, tree });
      return [...documents.commit(), ...tree.commit()];
    });
    return result;
  },

  async saveFile(path, bytes, contentType) {
    return fileAddress((await saveFile(path, bytes, { contentType })).name);
  },

  deleteFile,

  async openUpload(path, contentType) {
    const { key, address } = await openUpload(path, contentType);
    return { uploadUrl: `${FUNCTIONS_ADDRESS}/uploads/${key}`, publicUrl: address };
  },
};

documentStore.onWritten((writes, isOwn) => isOwn && runTriggers('onDocument', writes));
// Not inside the change that is being told.
treeStore.onWritten((writes) => void Promise.resolve().then(() => runTriggers('onNode', writes)));

type Trigger<Write> = (write: Write, server: Server) => void;

function runTriggers<Write extends { path: string }>(kind: 'onDocument' | 'onNode', writes: Write[]): void {
  const triggers = loadAreas().flatMap((area) =>
    Object.entries((area[kind] ?? {}) as unknown as Record<string, Trigger<Write>>),
  );
  for (const [pattern, trigger] of triggers) {
    const names = pattern.split('/');
    for (const write of writes) {
      const parts = write.path.split('/');
      const fits = kind === 'onNode' ? parts.length >= names.length : parts.length === names.length;
      if (!fits || !names.every((name, index) => name.startsWith('{') || name === parts[index])) continue;
      try {
        trigger(write, server);
      } catch (error) {
        // The write is done, and nobody waits for what follows from it.
        console.error(error);
      }
    }
  }
}
