import { emptyDisk, onWrittenElsewhere, readRecords, tidyDisk, writeRecords } from './recordDisk';

export interface DiskRecord {
  area: string;
  key: string;
  value: string | null;
  /** It only follows from the others: on a full disk these can be removed without it. */
  mayWait?: boolean;
}

/** One record to keep (text) or to forget (null), and what it replaces, so that memory can go back. */
export interface RecordChange extends Readonly<DiskRecord> {
  readonly before?: string | null;
}

/** An area's records: all of them, those whose keys lie between two others, or a single one. */
export interface RecordRange {
  area: string;
  after?: string;
  before?: string;
  key?: string;
}

/** All keys that begin with "path/": "0" is the character after the slash. */
export const under = (path: string) => ({ after: `${path}/`, before: `${path}0` });

interface Turn {
  work: () => RecordChange[];
  changes: RecordChange[];
  failure?: { error: unknown };
  effects: (() => void)[];
  done: () => void;
  fail: (error: unknown) => void;
}

/** Those whose changes are in memory and not on the disk yet, in their order. */
const turns: Turn[] = [];
let running: Turn | undefined;
let writing: Promise<void> | undefined;
/** So many of them are tried one by one, since the disk has refused them together. */
let alone = 0;

/** The disk does one thing after the other. */
let lastStep: Promise<unknown> = Promise.resolve();
function inLine<T>(step: () => Promise<T>): Promise<T> {
  const result = lastStep.then(step);
  lastStep = result.catch(() => undefined);
  return result;
}

/**
 * Does the work, which changes what is held in memory, and keeps what it gives: all of it or none. It holds at once,
 * and the promise tells when it is on the disk. When another tab has written first, or the disk refuses, memory goes
 * back and the work is done anew: so it waits for nothing and has no other effect.
 */
export function inTurn(work: Turn['work']): Promise<void> {
  return new Promise((done, fail) => {
    const turn: Turn = { work, changes: [], effects: [], done, fail };
    turns.push(turn);
    changeMemory(() => run(turn));
    write();
  });
}

let changing = 0;
const tellings = new Set<() => void>();

function changeMemory(change: () => void): void {
  changing++;
  try {
    change();
  } finally {
    changing--;
  }
  tellAll();
}

/** Whoever shows what is in memory hears of a change when all that belongs to it has changed. */
export function tellAfterwards(tell: () => void): void {
  tellings.add(tell);
  tellAll();
}

function tellAll(): void {
  if (changing) return;
  for (const tell of tellings) {
    tellings.delete(tell);
    tell();
  }
}

/** What follows from the turn that is running, once it is on the disk. */
export function whenKept(effect: () => void): void {
  running?.effects.push(effect);
}

function run(turn: Turn): void {
  const outer = running;
  running = turn;
  Object.assign(turn, { changes: [], effects: [], failure: undefined });
  try {
    turn.changes = turn.work();
  } catch (error) {
    turn.failure = { error };
  } finally {
    running = outer;
  }
}

function write(): void {
  writing ??= inLine(writeTurns).finally(() => {
    writing = undefined;
    if (turns.length) write();
  });
}

async function writeTurns(): Promise<void> {
  const batch = turns.slice(0, alone ? 1 : undefined);
  const changed = () => newest(batch.flatMap(({ changes }) => changes));
  try {
    await writeRecords(changed(), (news) => {
      startAnew(news);
      return changed();
    });
  } catch (error) {
    if (batch.length > 1) alone = batch.length;
    else refuse(error);
    return;
  }
  turns.splice(0, batch.length);
  alone = Math.max(0, alone - batch.length);
  for (const { failure, effects, done, fail } of batch) {
    if (failure) fail(failure.error);
    else {
      // A fault in one of them is nobody else's.
      for (const effect of effects) void Promise.resolve().then(effect);
      done();
    }
  }
}

/** One write that the disk refuses costs the others nothing. */
function refuse(error: unknown): void {
  const undone = takenBack();
  const { failure, fail } = turns.shift()!;
  alone = Math.max(0, alone - 1);
  doAnew(undone);
  fail(failure ? failure.error : error);
}

/** Other tabs have written before us. */
function startAnew(news: DiskRecord[]): void {
  if (news.length) doAnew([...takenBack(), ...news]);
}

function doAnew(records: DiskRecord[]): void {
  changeMemory(() => {
    takeOver(records);
    [...turns].forEach(run);
  });
}

const takenBack = (): DiskRecord[] =>
  turns
    .flatMap(({ changes }) => changes)
    .reverse()
    .map(({ area, key, before = null }) => ({ area, key, value: before }));

function newest(changes: RecordChange[]): DiskRecord[] {
  const places = new Map(changes.map((change) => [`${change.area}/${change.key}`, change]));
  return [...places.values()].map(({ area, key, value, mayWait }) => ({ area, key, value, mayWait }));
}

export const saveRecords = (changes: RecordChange[]): Promise<void> => inTurn(() => changes);

type Read<T> = (text: string, key: string) => T;
const asText = (text: string): any => text;

/**
 * The records of an area, or of all the ranges that are wanted when the disk comes to it, as `read` makes them out.
 * One that was damaged costs only itself.
 */
export async function loadRecords<T = string>(
  from: string | (() => RecordRange[]),
  read: Read<T> = asText,
): Promise<Map<string, T>> {
  const ranges = typeof from === 'string' ? () => [{ area: from }] : from;
  const found = await inLine(() => readRecords(ranges(), startAnew));
  return readEach(found, read) as Map<string, T>;
}

function readEach<T>(records: DiskRecord[], read: Read<T>): Map<string, T | null> {
  const values = new Map<string, T | null>();
  for (const { area, key, value } of records) {
    try {
      values.set(key, value === null ? null : read(value, key));
    } catch {
      console.warn('RECORD_UNREADABLE', area);
    }
  }
  return values;
}

export function clearRecords(): Promise<void> {
  return inLine(emptyDisk);
}

/** Drops what the disk still knows of records that were removed longer ago than that. */
export function tidyRecords(age: number): Promise<void> {
  return inLine(() => tidyDisk(age));
}

const followers = new Map<string, (records: DiskRecord[]) => void>();

/** Whoever holds an area in memory takes over what another tab has changed in it, and what the disk has refused. */
export function followRecords<T = string>(
  area: string,
  follower: (records: Map<string, T | null>) => void,
  read: Read<T> = asText,
): void {
  followers.set(area, (records) => follower(readEach(records, read)));
}

function takeOver(records: DiskRecord[]): void {
  const areas = new Map<string, DiskRecord[]>();
  for (const record of records) {
    const changed = areas.get(record.area);
    if (changed) changed.push(record);
    else areas.set(record.area, [record]);
  }
  areas.forEach((changed, area) => followers.get(area)?.(changed));
}

onWrittenElsewhere(() => void inLine(() => readRecords([], startAnew)).catch(() => undefined));
