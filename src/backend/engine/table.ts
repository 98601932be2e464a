import { once } from '@/platform/once';
import { followRecords, loadRecords, saveRecords } from '@/platform/recordStore';

import { prepareDevice } from './start';

/** Records of one kind: all of them in memory, and each one kept on the device. */
export class Table<Row extends object> {
  private rows = new Map<string, Row>();

  /** Everything else may be asked only afterwards. */
  readonly ready = once(async () => {
    await prepareDevice();
    this.rows = await loadRecords(this.area, (text): Row => JSON.parse(text));
  });

  /** `onTakenOver` hears when another tab of the browser has changed rows. */
  constructor(
    private readonly area: string,
    onTakenOver?: () => void,
  ) {
    followRecords(area, (records) => {
      records.forEach((text, key) => this.put(key, text === null ? null : JSON.parse(text)));
      onTakenOver?.();
    });
  }

  get(key: string): Row | undefined {
    return this.rows.get(key);
  }

  keys(): string[] {
    return [...this.rows.keys()];
  }

  values(): Row[] {
    return [...this.rows.values()];
  }

  /** Holds at once; the promise tells when it is on the device. Null takes the row away. */
  set(key: string, row: Row | null): Promise<void> {
    this.put(key, row);
    return saveRecords([{ area: this.area, key, value: row && JSON.stringify(row) }]);
  }

  private put(key: string, row: Row | null): void {
    if (row) this.rows.set(key, row);
    else this.rows.delete(key);
  }
}
