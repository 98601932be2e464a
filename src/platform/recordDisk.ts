import AsyncStorage from '@react-native-async-storage/async-storage';
import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';

import { once } from './once';
import { areaNow } from './recordMoves';
import type { DiskRecord, RecordRange } from './recordStore';

const open = once(async () => {
  const database = await openDatabaseAsync('kovani.db');
  await database.execAsync(`
    PRAGMA journal_mode = WAL;
    CREATE TABLE IF NOT EXISTS records (area TEXT, key TEXT, value TEXT, PRIMARY KEY (area, key));
  `);
  await moveIn(database);
  return database;
});

type Hear = (news: DiskRecord[]) => void;

// In the database's order bytes come after every text.
const BETWEEN = `SELECT * FROM records WHERE area = ? AND key > ifnull(?, '') AND key < ifnull(?, x'')`;
const ONE = 'SELECT * FROM records WHERE area = ? AND key = ?';

/** Reads these ranges. On a phone the app runs once, and there is no news of others' writes. */
export async function readRecords(ranges: RecordRange[], _hear?: Hear): Promise<DiskRecord[]> {
  const database = await open();
  const found = ranges.map(({ area, after = null, before = null, key }) =>
    key === undefined
      ? database.getAllAsync<DiskRecord>(BETWEEN, [area, after, before])
      : database.getAllAsync<DiskRecord>(ONE, [area, key]),
  );
  return (await Promise.all(found)).flat();
}

/** Keeps all of them or none. */
export async function writeRecords(
  records: DiskRecord[],
  _redo?: (news: DiskRecord[]) => DiskRecord[],
): Promise<void> {
  if (!records.length) return;
  const database = await open();
  await database.withTransactionAsync(() => put(database, records));
}

const KEEP = 'INSERT OR REPLACE INTO records SELECT value ->> 0, value ->> 1, value ->> 2 FROM json_each(?)';
const FORGET = 'DELETE FROM records WHERE (area, key) IN (SELECT value ->> 0, value ->> 1 FROM json_each(?))';

async function put(database: SQLiteDatabase, records: DiskRecord[]): Promise<void> {
  const rows = records.map(({ area, key, value }) => [area, key, value]);
  const kept = rows.filter(([, , value]) => value !== null);
  const gone = rows.filter(([, , value]) => value === null);
  // On a full disk, what goes makes room for what comes.
  if (gone.length) await database.runAsync(FORGET, [JSON.stringify(gone)]);
  if (kept.length) await database.runAsync(KEEP, [JSON.stringify(kept)]);
}

export async function emptyDisk(): Promise<void> {
  await (await open()).runAsync('DELETE FROM records');
}

/** What was removed leaves nothing here. */
export async function tidyDisk(_age: number): Promise<void> {}

export function onWrittenElsewhere(_listener: () => void): void {}

const OLD_PREFIX = 'records/';
/** Android gives no more than 2 MB at a time. */
const AT_ONCE = 50;

/** Takes over what older versions of the app have stored elsewhere: first all of it is here, then it goes there. */
async function moveIn(database: SQLiteDatabase): Promise<void> {
  const [state] = await database.getAllAsync<{ user_version: number }>('PRAGMA user_version');
  const moved = state?.user_version ?? 0;
  // A browser's own word for it.
  if (moved > 2) throw Object.assign(new Error('A newer app has written here'), { name: 'VersionError' });
  if (moved === 2) return;
  const keys = (await AsyncStorage.getAllKeys()).filter((key) => key.startsWith(OLD_PREFIX));
  if (moved === 0) {
    await database.withTransactionAsync(async () => {
      for (let from = 0; from < keys.length; from += AT_ONCE) {
        await put(database, await readOld(keys.slice(from, from + AT_ONCE)));
      }
      await database.execAsync('PRAGMA user_version = 1');
    });
  }
  await AsyncStorage.multiRemove(keys);
  await database.execAsync('PRAGMA user_version = 2');
}

async function readOld(keys: string[]): Promise<DiskRecord[]> {
  try {
    return (await AsyncStorage.multiGet(keys)).flatMap(([name, value]) => {
      const [, area = '', ...rest] = name.split('/');
      const key = rest.join('/');
      // An empty text stood for a record that was gone.
      return value ? [{ area: areaNow(area, key), key, value }] : [];
    });
  } catch {
    // A row that is too long can't be read, and neither can those that are asked for together with it.
    if (keys.length > 1) return (await Promise.all(keys.map((key) => readOld([key])))).flat();
    console.warn('RECORD_UNREADABLE', keys[0]!.split('/')[1]);
    return [];
  }
}
