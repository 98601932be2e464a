import { whenIdle } from '@/platform/idle';
import { afterFirstPage, prepareParts } from '@/platform/loadPart';
import { once } from '@/platform/once';
import { inTurn, loadRecords, saveRecords, type RecordChange } from '@/platform/recordStore';
import { isStorageFailure } from '@/platform/storageFailure';

import { loadSigns } from '../access/ageRule';
import { isWorkedOut } from '../access/documents';
import type { AnyFunctionArea, Server } from '../functions/types';
import { seeds } from '../seed';
import { FUNCTIONS_ADDRESS, type EmbeddedApp } from './app';
import { documentStore, placeOf } from './documents/store';
import { deleteFile, deleteFiles, fileAddress, openUpload, readStored, saveFile } from './files';
import { loading } from './notLoaded';
import { prepareDevice } from './start';
import { tidyUp } from './tidying';
import { treeStore } from './tree/store';
import { startTriggers } from './triggers';
import type { Change } from './types';

/** A busy device gets its first data all the same. */
const LONGEST_PAUSE_MS = 200;
/** The screens that somebody may open next come before it. */
const AHEAD_AFTER_MS = 5000;
/** By then whoever opens the app has found what they came for. */
const TIDYING_AFTER_MS = 30_000;

let isOpen = false;
export const openDatabases = once(async () => {
  await prepareDevice();
  await Promise.all([documentStore.ready(), treeStore.ready()]);
  // Somebody new is looking at their first page, for which the words of the age rule would be too much at once.
  if (!documentStore.list('users').length) await afterFirstPage();
  await loadSigns();
  isOpen = true;
  if (documentStore.list('jobs').length) followJobs();
});

let isFilled = false;
/** Both databases are open and have their first data. */
export const ready = once(async () => {
  await openDatabases();
  const done = await loadRecords('seeds');
  const fill = async ([area, { version, load }]: [string, (typeof seeds)[string]]) => {
    const known = done.get(area);
    if (known === version) return;
    // The tabs are being drawn: they come first.
    await new Promise<void>((rested) => whenIdle(rested, LONGEST_PAUSE_MS));
    try {
      await load().seed(server);
      await saveRecords([{ area: 'seeds', key: area, value: version }]);
    } catch (error) {
      // A device without room for the new data goes on with the old.
      if (!known || !isStorageFailure(error)) throw error;
    }
  };
  await Promise.all(Object.entries(seeds).map(fill));
  isFilled = true;
  prepareParts(() => loadAreas().flatMap(({ ahead }) => ahead ?? []), AHEAD_AFTER_MS);
  setTimeout(() => whenIdle(() => tidyUp().catch(console.warn)), TIDYING_AFTER_MS);
});

/** Takes up work that is left or new, from whichever tab, when the screen has come to rest. */
const followJobs = () =>
  whenIdle(async () => {
    await ready();
    (require('./jobs') as typeof import('./jobs')).followJobs();
  });
documentStore.onWritten((writes) => {
  if (writes.some(({ path }) => path.startsWith('jobs/'))) followJobs();
});

/** The first data is everybody's: an account's own records don't wait for it. */
const areOwn = (paths: string[]) => paths.length > 0 && paths.every((path) => path.startsWith('users/'));

export const isReadyFor = ({ restoring }: EmbeddedApp, ...paths: string[]): boolean =>
  !restoring && (isFilled || (isOpen && areOwn(paths)));

/** Awaited before the app reads or writes at these paths, or anywhere: besides, it is known who asks. */
export async function readyFor({ restoring }: EmbeddedApp, ...paths: string[]): Promise<void> {
  await Promise.all([areOwn(paths) ? openDatabases() : ready(), restoring?.()]);
}

/** Nothing of the functions is loaded before one is needed. */
const loadAreas = () =>
  (require('@/backend/functions') as typeof import('@/backend/functions')).functionAreas;

export function findFunction<Kind extends 'callable' | 'http' | 'jobs'>(kind: Kind, name: string) {
  type Table = Record<string, NonNullable<AnyFunctionArea[Kind]>[string]>;
  const tables = loadAreas().map((area) => (area[kind] ?? {}) as Table);
  return tables.find((table) => Object.hasOwn(table, name))?.[name];
}

/** Sees to it that a document that is kept nowhere is there, and fresh, when the app reads it. */
export function workOut(path: string): void {
  if (!isWorkedOut(path)) return;
  const { collection, id } = placeOf(path);
  const documents = documentStore.draft();
  const change = { documents, tree: treeStore.draft() };
  loadAreas().forEach(({ workedOut }) => workedOut?.[collection]?.(change, id, server.now()));
  documents.commit();
}

/** `others` is kept in the same step as what `work` changes. */
export async function change<T>(
  work: (change: Change) => T,
  others: () => RecordChange[] = () => [],
): Promise<T> {
  let result!: T;
  await loading(() =>
    inTurn(() => {
      const documents = documentStore.draft();
      const tree = treeStore.draft();
      result = work({ documents, tree });
      return [...documents.commit(), ...tree.commit(), ...others()];
    }),
  );
  return result;
}

/** Looks at what is in memory, at once. */
export const look = <T>(work: (change: Change) => T): T =>
  work({ documents: documentStore.draft(), tree: treeStore.draft() });

export const server: Server = {
  now: () => Date.now(),
  read: (work) => loading(() => look(work)),

  change: (work) => change(work),

  async saveFile(path, bytes, contentType) {
    return fileAddress((await saveFile(path, bytes, { contentType })).name);
  },

  readFile: readStored,
  deleteFile,
  deleteFiles,

  async openUpload(path, contentType) {
    const { key, address } = await openUpload(path, contentType);
    return { uploadUrl: `${FUNCTIONS_ADDRESS}/uploads/${key}`, publicUrl: address };
  },
};

startTriggers(loadAreas, server);
