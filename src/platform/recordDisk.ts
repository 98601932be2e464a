import AsyncStorage from '@react-native-async-storage/async-storage';

import type { DiskRecord } from './recordStore';

const address = (area: string, key: string) => `records/${area}/${key}`;

/** The device stores many texts in one step, but removes none in the same. An empty text stands for gone. */
const GONE = '';

export async function readArea(area: string): Promise<Map<string, string>> {
  const prefix = address(area, '');
  const keys = (await AsyncStorage.getAllKeys()).filter((key) => key.startsWith(prefix));
  const rows = await AsyncStorage.multiGet(keys);
  return new Map(rows.flatMap(([key, value]) => (value ? [[key.slice(prefix.length), value]] : [])));
}

export async function writeRecords(records: DiskRecord[]): Promise<void> {
  await AsyncStorage.multiSet(records.map(({ area, key, value }) => [address(area, key), value ?? GONE]));
  const gone = records.filter(({ value }) => value === null);
  if (gone.length) await AsyncStorage.multiRemove(gone.map(({ area, key }) => address(area, key)));
}

export async function emptyDisk(): Promise<void> {
  const keys = await AsyncStorage.getAllKeys();
  await AsyncStorage.multiRemove(keys.filter((key) => key.startsWith('records/')));
}

/** On a phone the app runs once. */
export function onWrittenElsewhere(_listener: (read: () => Promise<DiskRecord[]>) => void): void {}
