import { emptyDisk, onWrittenElsewhere, readArea, writeRecords } from './recordDisk';

export interface DiskRecord {
  area: string;
  key: string;
  value: string | null;
}

/** One record to keep (text) or to forget (null). The value is read at the moment of writing. */
export type RecordChange = Readonly<DiskRecord>;

const waiting = new Map<string, RecordChange>();
let lastWrite: Promise<unknown> = Promise.resolve();
let nextWrite: Promise<void> | undefined;
let loading: Promise<unknown> = Promise.resolve();

const placeOf = ({ area, key }: RecordChange) => `${area}/${key}`;

/** Every record of an area, by key, as `read` makes it out. One that was damaged costs only itself. */
export async function loadRecords<T = string>(
  area: string,
  read: (text: string) => T = (text) => text as T,
): Promise<Map<string, T>> {
  const texts = lastWrite.then(() => readArea(area));
  loading = Promise.allSettled([loading, texts]).then(() => undefined);
  const records = new Map<string, T>();
  for (const [key, text] of await texts) {
    try {
      records.set(key, read(text));
    } catch {
      console.warn('RECORD_UNREADABLE', area);
    }
  }
  return records;
}

/**
 * Keeps the changes on the device, all of them or none. Those that come while a write is under way go
 * together in the next one.
 */
export function saveRecords(changes: RecordChange[]): Promise<void> {
  for (const change of changes) waiting.set(placeOf(change), change);
  if (!nextWrite) {
    nextWrite = lastWrite.then(writeWaiting);
    lastWrite = nextWrite.catch(() => undefined);
  }
  return nextWrite;
}

async function writeWaiting(): Promise<void> {
  nextWrite = undefined;
  if (!waiting.size) return;
  const changes = new Map(waiting);
  waiting.clear();
  try {
    await writeRecords([...changes.values()].map(({ area, key, value }) => ({ area, key, value })));
  } catch (error) {
    // The next write tries these again, but for what has changed since.
    for (const [place, change] of changes) {
      if (!waiting.has(place)) waiting.set(place, change);
    }
    throw error;
  }
}

export async function clearRecords(): Promise<void> {
  waiting.clear();
  await lastWrite;
  await emptyDisk();
}

/** Does the work, which changes what is held in memory, and keeps what it gives. On a phone it is always our turn. */
export async function inTurn(work: () => RecordChange[]): Promise<void> {
  await saveRecords(work());
}

export const writing = (): Promise<void> | undefined => undefined;

type Follower = (records: Map<string, string | null>) => void;
const followers = new Map<string, Follower>();

/** Whoever holds an area in memory takes over what another tab of the browser has changed in it. */
export function followRecords(area: string, follower: Follower): void {
  followers.set(area, follower);
}

// Read between two writes, and when older loads are through: so every tab ends with what is on the device.
onWrittenElsewhere((read) => {
  lastWrite = Promise.all([lastWrite, loading])
    .then(read)
    .then(takeOver)
    .catch(() => console.warn('RECORDS_NOT_FOLLOWED'));
});

function takeOver(records: DiskRecord[]): void {
  const areas = new Map<string, Map<string, string | null>>();
  for (const record of records) {
    // What is about to be written here is newer.
    if (waiting.has(placeOf(record))) continue;
    const area = areas.get(record.area) ?? new Map<string, string | null>();
    areas.set(record.area, area.set(record.key, record.value));
  }
  areas.forEach((changed, area) => followers.get(area)?.(changed));
}
