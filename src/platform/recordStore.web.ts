import { openDatabase } from './browserDatabase';
import type { DiskRecord, RecordChange } from './recordStore';

/** `at` counts the writes of all tabs, so each tab finds what it hasn't seen. A removed record stays, without a value. */
interface Row extends DiskRecord {
  at: number;
}

const open = openDatabase('kovani', 2, (database, { transaction }) => {
  const rows = database.createObjectStore('rows', { keyPath: ['area', 'key'] });
  rows.createIndex('at', 'at');
  if (!database.objectStoreNames.contains('records')) return;
  transaction!.objectStore('records').openCursor().onsuccess = ({ target }) => {
    const cursor = (target as IDBRequest<IDBCursorWithValue | null>).result;
    if (!cursor) return database.deleteObjectStore('records');
    const [area, key] = cursor.key as string[];
    rows.put({ area, key, value: cursor.value, at: 0 });
    cursor.continue();
  };
});

/** Tells the other tabs to look. */
const bell = new BroadcastChannel('kovani-records');
let seen: number | undefined;

interface Turn {
  work: () => RecordChange[];
  done: () => void;
  fail: (error: unknown) => void;
}
let waiting: Turn[] = [];
let running: Promise<void> | undefined;

/** Does the work on what is truly the newest, whichever tab wrote it, and keeps what it changes: all of it or none. */
export function inTurn(work: Turn['work']): Promise<void> {
  return new Promise((done, fail) => {
    waiting.push({ work, done, fail });
    look();
  });
}

/** Takes over what is new, and the turns of those who wait. */
function look(): void {
  running ??= takeTurns().finally(() => {
    running = undefined;
    if (waiting.length) look();
  });
}

/** What this tab has begun to write, if anything. */
export const writing = () => running;

async function takeTurns(): Promise<void> {
  // Whoever asks in the same step goes along.
  await null;
  do {
    const turns = waiting;
    waiting = [];
    await take(turns);
  } while (waiting.length);
}

async function take(turns: Turn[]): Promise<void> {
  try {
    const failures = await transact(turns);
    turns.forEach((turn) => (failures.has(turn) ? turn.fail(failures.get(turn)) : turn.done()));
  } catch (error) {
    // One that the disk refuses costs the others nothing.
    if (turns.length > 1) for (const turn of turns) await take([turn]);
    else turns[0]?.fail(error);
  }
}

async function transact(turns: Turn[]): Promise<Map<Turn, unknown>> {
  const transaction = await open((database) =>
    database.transaction('rows', turns.length ? 'readwrite' : 'readonly'),
  );
  const rows = transaction.objectStore('rows');
  const failures = new Map<Turn, unknown>();
  const before = (seen ??= await latest(rows));
  const replaced: DiskRecord[] = [];
  const news = rows.index('at').getAll(IDBKeyRange.lowerBound(seen, true)) as IDBRequest<Row[]>;
  news.onsuccess = () => {
    takeOver(news.result);
    seen = news.result.at(-1)?.at ?? before;
    for (const turn of turns) {
      try {
        for (const { area, key, value } of turn.work()) {
          const old = rows.get([area, key]);
          old.onsuccess = () => replaced.unshift(old.result ?? { area, key, value: null });
          rows.put({ area, key, value, at: ++seen });
        }
      } catch (error) {
        failures.set(turn, error);
      }
    }
  };
  return new Promise((resolve, reject) => {
    transaction.oncomplete = () => {
      if (seen !== before && turns.length) bell.postMessage(null);
      resolve(failures);
    };
    transaction.onabort = () => {
      takeOver(replaced);
      seen = before;
      reject(transaction.error);
    };
  });
}

const latest = (rows: IDBObjectStore) =>
  new Promise<number>((resolve) => {
    const last = rows.index('at').openKeyCursor(null, 'prev');
    last.onsuccess = () => resolve(Number(last.result?.key ?? 0));
  });

bell.onmessage = look;
// A tab that slept has heard no bell.
document.addEventListener('visibilitychange', () => document.hidden || look());

export const saveRecords = (changes: RecordChange[]) => inTurn(() => changes);

/** Every record of an area, by key, as `read` makes it out. One that was damaged costs only itself. */
export async function loadRecords<T = string>(
  area: string,
  read: (text: string) => T = (text) => text as T,
): Promise<Map<string, T>> {
  const transaction = await open((database) => database.transaction('rows'));
  const rows = transaction.objectStore('rows');
  seen ??= await latest(rows);
  const found = await new Promise<Row[]>((resolve, reject) => {
    const all = rows.getAll(IDBKeyRange.bound([area], [area, []]));
    all.onsuccess = () => resolve(all.result);
    transaction.onabort = () => reject(transaction.error);
  });
  const records = new Map<string, T>();
  for (const { key, value } of found) {
    try {
      if (value !== null) records.set(key, read(value));
    } catch {
      console.warn('RECORD_UNREADABLE', area);
    }
  }
  return records;
}

export async function clearRecords(): Promise<void> {
  const transaction = await open((database) => database.transaction('rows', 'readwrite'));
  transaction.objectStore('rows').clear();
  await new Promise((resolve) => (transaction.oncomplete = resolve));
}

type Follower = (records: Map<string, string | null>) => void;
const followers = new Map<string, Follower>();

/** Whoever holds an area in memory takes over what another tab of the browser has changed in it. */
export function followRecords(area: string, follower: Follower): void {
  followers.set(area, follower);
}

function takeOver(records: DiskRecord[]): void {
  const areas = Map.groupBy(records, ({ area }) => area);
  areas.forEach((changed, area) =>
    followers.get(area)?.(new Map(changed.map(({ key, value }) => [key, value]))),
  );
}
