import { browserStore } from './browserDatabase';
import type { DiskRecord } from './recordStore';

type Place = [area: string, key: string];

const run = browserStore('kovani', 'records');
const tabs = new BroadcastChannel('kovani-records');

export async function readArea(area: string): Promise<Map<string, string>> {
  const range = IDBKeyRange.bound([area], [area, []]);
  const [keys, values] = await run<[IDBValidKey[], string[]]>('readonly', (store) => [
    store.getAllKeys(range),
    store.getAll(range),
  ]);
  return new Map(keys.map((place, index) => [(place as Place)[1], values[index]!]));
}

export async function writeRecords(records: DiskRecord[]): Promise<void> {
  await run('readwrite', (store) =>
    records.map(({ area, key, value }) =>
      value === null ? store.delete([area, key]) : store.put(value, [area, key]),
    ),
  );
  tabs.postMessage(records.map(({ area, key }): Place => [area, key]));
}

export async function emptyDisk(): Promise<void> {
  const [places] = await run<[Place[]]>('readwrite', (store) => [store.getAllKeys(), store.clear()]);
  tabs.postMessage(places);
}

/** Tells when another tab has written, with a way to read how these records stand now. */
export function onWrittenElsewhere(listener: (read: () => Promise<DiskRecord[]>) => void): void {
  tabs.onmessage = ({ data: places }: MessageEvent<Place[]>) =>
    listener(async () => {
      const values = await run<(string | undefined)[]>('readonly', (store) =>
        places.map((place) => store.get(place)),
      );
      return places.map(([area, key], index) => ({ area, key, value: values[index] ?? null }));
    });
}
