import { finished, openDatabase } from './browserDatabase';
import { areaNow } from './recordMoves';
import type { DiskRecord, RecordRange } from './recordStore';

/** `at` counts the writes of all tabs, so that each tab finds what it hasn't seen. */
interface Row extends DiskRecord {
  at: number;
}

/** Removed records leave one row for each write that removed some: the list of their places, or that all are gone. */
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

/** Tells the other tabs to look. */
const bell = new BroadcastChannel('kovani-records');

/** The last write that this tab knows of. */
let seen: number | undefined;

/** Goes on with what other tabs have written since this one last looked, and gives the number of the last write. */
function catchUp(rows: IDBObjectStore, goOn: (news: DiskRecord[], last: number) => void): void {
  const { transaction } = rows;
  const goOnFrom = (last: number, news: DiskRecord[]) => {
    seen = last;
    goOn(news, last);
  };
  if (seen === undefined) {
    rows.index('at').openKeyCursor(null, 'prev').onsuccess = ({ target }) =>
      goOnFrom(Number((target as IDBRequest<IDBCursor | null>).result?.key ?? 0), []);
    return;
  }
  const before = seen;
  rows.index('at').getAll(IDBKeyRange.lowerBound(seen, true)).onsuccess = ({ target }) => {
    const found = (target as IDBRequest<Row[]>).result;
    if (found.some(({ area, value }) => area === GONE && value === EVERYTHING)) {
      // What this tab holds is no more. It does nothing else until it is loaded anew.
      transaction.oncomplete = null;
      location.reload();
    } else goOnFrom(found.at(-1)?.at ?? before, found.flatMap(recordsOf));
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
    if (gone.length) rows.put({ area: GONE, key: `${at}`, value: JSON.stringify(gone), at });
  });
  await finished(transaction);
  if (at === seen) return;
  seen = at;
  bell.postMessage(null);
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

export function onWrittenElsewhere(look: () => void): void {
  bell.onmessage = look;
  // A tab that slept has heard no bell.
  document.addEventListener('visibilitychange', () => document.hidden || look());
}
