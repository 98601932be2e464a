import { isOlder } from './age';
import { finished, openDatabase } from './browserDatabase';
import { areaNow } from './recordMoves';
import type { DiskRecord, RecordRange } from './recordStore';
import { isStorageFailure } from './storageFailure';

/** `at` counts the writes of all tabs, so that each tab finds what it hasn't seen. */
interface Row extends DiskRecord {
  at: number;
  /** When something was removed. */
  time?: number;
}

/**
 * Removed records leave one row for each write that removed some: the list of their places, or that nobody can say any
 * more what was removed until then.
 */
const GONE = 'gone';
const EVERYTHING = 'everything';

/** A page of the second version would change documents and leave their outlines as they are. */
const open = openDatabase('kovani', 3, (database, { transaction }) => {
  if (database.objectStoreNames.contains('rows')) return;
  const rows = database.createObjectStore('rows', { keyPath: ['area', 'key'] });
  rows.createIndex('at', 'at');
  if (!database.objectStoreNames.contains('records')) return;
  transaction!.objectStore('records').openCursor().onsuccess = ({ target }) => {
    const cursor = (target as IDBRequest<IDBCursorWithValue | null>).result;
    if (!cursor) return database.deleteObjectStore('records');
    const [area, key] = cursor.key as [string, string];
    rows.put({ area: areaNow(area, key), key, value: cursor.value, at: 0 });
    cursor.continue();
  };
});

/** What a full disk has no room to tell: what was changed with a removal, and the last write that is left there. */
interface Removal {
  records: DiskRecord[];
  last: number;
}

/** Tells the other tabs to look. */
const bell = new BroadcastChannel('kovani-records');

/** The last write that this tab knows of. */
let seen: number | undefined;
/** Other tabs have told of these. */
let removals: Removal[] = [];

const findLast = (rows: IDBObjectStore, hear: (last: number) => void) => {
  rows.index('at').openKeyCursor(null, 'prev').onsuccess = ({ target }) =>
    hear(Number((target as IDBRequest<IDBCursor | null>).result?.key ?? 0));
};

/** Goes on with what other tabs have written since this one last looked, and gives the number of the last write. */
function catchUp(rows: IDBObjectStore, goOn: (news: DiskRecord[], last: number) => void): void {
  const { transaction } = rows;
  const removed = removals;
  removals = [];
  const goOnFrom = (last: number, news: DiskRecord[]) => {
    seen = last;
    goOn(news, last);
  };
  if (seen === undefined) return findLast(rows, (last) => goOnFrom(last, []));
  const before = Math.min(seen, ...removed.map(({ last }) => last));
  rows.index('at').getAll(IDBKeyRange.lowerBound(before, true)).onsuccess = ({ target }) => {
    const found = (target as IDBRequest<Row[]>).result;
    if (found.some(({ area, value }) => area === GONE && value === EVERYTHING)) {
      // What this tab holds is no more. It does nothing else until it is loaded anew.
      transaction.oncomplete = null;
      location.reload();
    } else {
      const news = [...removed.flatMap(({ records }) => records), ...found.flatMap(recordsOf)];
      goOnFrom(found.at(-1)?.at ?? before, news);
    }
  };
}

function recordsOf({ area, key, value }: Row): DiskRecord[] {
  if (area !== GONE) return [{ area, key, value }];
  const places = JSON.parse(value!) as [area: string, key: string][];
  return places.map(([goneArea, goneKey]) => ({ area: goneArea, key: goneKey, value: null }));
}

// In a browser's order a number comes before every text, and a list after it.
const keysIn = ({ area, after, before, key }: RecordRange) =>
  key === undefined
    ? IDBKeyRange.bound([area, after ?? 0], [area, before ?? []], true, true)
    : IDBKeyRange.only([area, key]);

/** Reads these ranges in one step, in which other tabs' writes are heard too. */
export async function readRecords(
  ranges: RecordRange[],
  hear: (news: DiskRecord[]) => void,
): Promise<DiskRecord[]> {
  const transaction = await open((database) => database.transaction('rows'));
  const rows = transaction.objectStore('rows');
  let found: IDBRequest<Row[]>[] = [];
  catchUp(rows, (news) => {
    hear(news);
    found = ranges.map((range) => rows.getAll(keysIn(range)));
  });
  await finished(transaction);
  return found.flatMap(({ result }) => result);
}

/**
 * Keeps all of the records or none. When other tabs have written meanwhile, `redo` hears of it and says what is to be
 * kept instead; nobody else writes until that is done.
 */
export async function writeRecords(
  records: DiskRecord[],
  redo: (news: DiskRecord[]) => DiskRecord[],
): Promise<void> {
  let wanted = records;
  const redoWanted = (news: DiskRecord[]) => (wanted = redo(news));
  try {
    await write(wanted, redoWanted);
  } catch (error) {
    if (!isStorageFailure(error) || !(await removeFirst(wanted, redoWanted))) throw error;
    // That may have made room for the rest.
    await write(wanted, redoWanted).catch(() => undefined);
  }
}

async function write(records: DiskRecord[], redo: (news: DiskRecord[]) => DiskRecord[]): Promise<void> {
  const transaction = await open((database) => database.transaction('rows', 'readwrite'));
  const rows = transaction.objectStore('rows');
  let at = 0;
  catchUp(rows, (news, last) => {
    const kept = news.length ? redo(news) : records;
    at = last + Math.min(1, kept.length);
    const gone: [string, string][] = [];
    for (const { area, key, value } of kept) {
      if (value !== null) rows.put({ area, key, value, at });
      else {
        rows.delete([area, key]);
        gone.push([area, key]);
      }
    }
    if (gone.length) {
      rows.put({ area: GONE, key: `${at}`, value: JSON.stringify(gone), at, time: Date.now() });
    }
  });
  await finished(transaction);
  if (at === seen) return;
  seen = at;
  bell.postMessage(null);
}

/**
 * On a full disk: removes what is to be removed, unless there is more to it than that. The last write may be among what
 * goes.
 */
async function removeFirst(
  records: DiskRecord[],
  redo: (news: DiskRecord[]) => DiskRecord[],
): Promise<boolean> {
  const transaction = await open((database) => database.transaction('rows', 'readwrite'));
  const rows = transaction.objectStore('rows');
  let removal: Removal | undefined;
  catchUp(rows, (news) => {
    const wanted = news.length ? redo(news) : records;
    const gone = wanted.filter(({ value }) => value === null);
    if (!gone.length || wanted.some(({ value, mayWait }) => value !== null && !mayWait)) return;
    gone.forEach(({ area, key }) => rows.delete([area, key]));
    findLast(rows, (last) => (removal = { records: wanted, last }));
  });
  await finished(transaction);
  if (!removal) return false;
  seen = removal.last;
  bell.postMessage(removal);
  return true;
}

export async function emptyDisk(): Promise<void> {
  const transaction = await open((database) => database.transaction('rows', 'readwrite'));
  const rows = transaction.objectStore('rows');
  let at = 0;
  catchUp(rows, (_news, last) => {
    at = last + 1;
    rows.clear();
    rows.put({ area: GONE, key: `${at}`, value: EVERYTHING, at });
  });
  await finished(transaction);
  seen = at;
  bell.postMessage(null);
}

/** Drops the lists of what was removed longer ago. A tab that has slept since then begins anew. */
export async function tidyDisk(age: number): Promise<void> {
  const transaction = await open((database) => database.transaction('rows', 'readwrite'));
  const rows = transaction.objectStore('rows');
  rows.getAll(keysIn({ area: GONE })).onsuccess = ({ target }) => {
    const all = (target as IDBRequest<Row[]>).result;
    // What this tab has not heard of yet would have it begin anew, too.
    const old = all.filter(({ at, time = 0 }) => at <= (seen ?? 0) && isOlder(time, age));
    if (old.every(({ value }) => value === EVERYTHING)) return;
    old.forEach(({ area, key }) => rows.delete([area, key]));
    const at = Math.max(...old.map((row) => row.at));
    rows.put({ area: GONE, key: `${at}`, value: EVERYTHING, at });
  };
  await finished(transaction);
}

export function onWrittenElsewhere(look: () => void): void {
  bell.onmessage = ({ data }: MessageEvent<Removal | null>) => {
    if (data) removals.push(data);
    look();
  };
  // A tab that slept has heard no bell.
  document.addEventListener('visibilitychange', () => document.hidden || look());
}
