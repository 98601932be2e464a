import { once } from '@/platform/once';
import {
  followRecords,
  inTurn,
  loadRecords,
  tellAfterwards,
  type RecordChange,
} from '@/platform/recordStore';

import { prepareDevice } from './start';

interface TableOptions<Row> {
  /** What a record must be, so that one that was damaged costs only itself. */
  isRow?: (row: Partial<Row>) => boolean;
  /** Hears when rows have changed that this app has not changed itself, or not for good. */
  onTakenOver?: () => void;
}

/** Records of one kind: all of them in memory, and each one kept on the device. */
export class Table<Row extends object> {
  private rows = new Map<string, Row>();
  private readonly read: (text: string) => Row;

  /** Everything else may be asked only afterwards. */
  readonly ready = once(async () => {
    await prepareDevice();
    this.rows = await loadRecords(this.area, this.read);
  });

  constructor(
    private readonly area: string,
    { isRow = () => true, onTakenOver }: TableOptions<Row> = {},
  ) {
    this.read = (text) => {
      const row: Row | null = JSON.parse(text);
      if (typeof row === 'object' && row && isRow(row)) return row;
      throw new Error('The record is damaged');
    };
    const follow = (records: Map<string, Row | null>) => {
      records.forEach((row, key) => this.hold(key, row));
      if (onTakenOver) tellAfterwards(onTakenOver);
    };
    followRecords(area, follow, this.read);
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

  /** Changes a row within a turn, which has to keep what this gives. Null takes the row away. */
  put(key: string, row: Row | null): RecordChange {
    const before = this.rows.get(key);
    this.hold(key, row);
    return {
      area: this.area,
      key,
      value: row && JSON.stringify(row),
      before: before ? JSON.stringify(before) : null,
    };
  }

  /** The same as a turn of its own. */
  set(key: string, row: Row | null): Promise<void> {
    return inTurn(() => [this.put(key, row)]);
  }

  private hold(key: string, row: Row | null): void {
    if (row) this.rows.set(key, row);
    else this.rows.delete(key);
  }
}
