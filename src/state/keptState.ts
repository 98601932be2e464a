import { deviceStorage, onStoredElsewhere } from '@/platform/deviceStorage';
import { isRecord } from '@/rules/shared/values';

/** Slices with their fields. */
type State = Record<string, Record<string, unknown>>;

/**
 * Each field lies by itself ("settings/fontType"), and so does each thing of a list that has ids ("vocabulary/entries/…",
 * with their order under the empty id). So a tab of a browser writes only what it has changed, and of what two of them
 * add in the same moment both is kept.
 */
type Pieces = Map<string, string>;

const PLACE = 'persist:root';

const placeOf = (name: string) => `${PLACE}/${name}`;
const nameOf = (place: string) => place.slice(PLACE.length + 1);
const sliceOf = (name: string) => name.split('/')[0]!;

/** What lies on the device, as far as this tab knows. */
let known: Pieces = new Map();
/** Older versions of the app kept everything in one text. */
let hasOldText = false;

const hasIds = (value: unknown): value is { id: string }[] =>
  Array.isArray(value) &&
  value.length > 0 &&
  value.every((thing) => isRecord(thing) && typeof thing.id === 'string' && thing.id);

const texts = new WeakMap<object, string>();

/** What the state holds never changes, so its text is made once. */
function textOf(value: unknown): string {
  if (typeof value !== 'object' || !value) return JSON.stringify(value);
  const text = texts.get(value) ?? JSON.stringify(value);
  texts.set(value, text);
  return text;
}

function split(state: State): Pieces {
  const pieces: Pieces = new Map();
  for (const [slice, fields] of Object.entries(state)) {
    for (const [field, value] of Object.entries(fields)) {
      const name = `${slice}/${field}`;
      if (hasIds(value)) {
        pieces.set(`${name}/`, JSON.stringify(value.map(({ id }) => id)));
        value.forEach((thing) => pieces.set(`${name}/${thing.id}`, textOf(thing)));
      } else if (value !== undefined) pieces.set(name, textOf(value));
    }
  }
  return pieces;
}

function join(pieces: Pieces): State {
  const state: State = {};
  const lists = new Map<string, Map<string, unknown>>();
  for (const [name, text] of pieces) {
    const [slice, field, ...rest] = name.split('/') as [string, string, ...string[]];
    const value = parse(text);
    if (value === undefined) continue;
    state[slice] ??= {};
    if (!rest.length) state[slice][field] ??= value;
    else {
      const list = lists.get(`${slice}/${field}`) ?? new Map();
      lists.set(`${slice}/${field}`, list.set(rest.join('/'), value));
    }
  }
  for (const [name, list] of lists) {
    const [slice, field] = name.split('/') as [string, string];
    const order = list.get('');
    list.delete('');
    const places = new Map(Array.isArray(order) ? order.map((id, place) => [id, place]) : []);
    // What another tab has just added comes first.
    const indexOf = ([id]: [string, unknown]) => places.get(id) ?? -1;
    state[slice]![field] = [...list].sort((a, b) => indexOf(a) - indexOf(b)).map(([, thing]) => thing);
  }
  return state;
}

/** One piece that was damaged costs only itself. */
function parse(text: string | null): unknown {
  try {
    return JSON.parse(text ?? 'null');
  } catch {
    return undefined;
  }
}

function readOldText(text: string): Pieces {
  const slices = parse(text);
  const read = Object.entries(isRecord(slices) ? slices : {}).map(([slice, one]) => [
    slice,
    parse(String(one)),
  ]);
  return split(Object.fromEntries(read.filter(([, fields]) => isRecord(fields))));
}

/** Undefined on a device that keeps nothing yet. */
export async function readState(): Promise<State | undefined> {
  const [keys, oldText] = await Promise.all([deviceStorage.getAllKeys(), deviceStorage.getItem(PLACE)]);
  const names = keys.filter((name) => placeOf(nameOf(name)) === name);
  known = new Map();
  for (const [name, text] of await deviceStorage.multiGet(names)) {
    if (text !== null) known.set(nameOf(name), text);
  }
  hasOldText = oldText !== null;
  const pieces = new Map([...(oldText ? readOldText(oldText) : []), ...known]);
  return pieces.size ? join(pieces) : undefined;
}

export async function keepState(state: State): Promise<void> {
  const pieces = split(state);
  const changed = [...pieces].filter(([name, text]) => known.get(name) !== text);
  const gone = [...known.keys()].filter((name) => !pieces.has(name));
  known = pieces;
  try {
    // Both are asked for at once: a later call can't come between them.
    await Promise.all([
      deviceStorage.multiRemove(gone.map(placeOf)),
      // Phones refuse an empty list.
      changed.length && deviceStorage.multiSet(changed.map(([name, text]) => [placeOf(name), text])),
    ]);
    if (!hasOldText) return;
    await deviceStorage.removeItem(PLACE);
    hasOldText = false;
  } catch (error) {
    // Nobody knows what lies there now: all of it is written, or removed, with the next change.
    for (const name of [...gone, ...changed.map(([place]) => place)]) known.set(name, '');
    throw error;
  }
}

interface Follower {
  /** Whether the slice is the same in all tabs. */
  isShared: (slice: string) => boolean;
  /** Keeps what this tab has changed itself, which comes first. */
  keepOwn: () => Promise<unknown>;
  /** Gets the slices in which another tab has changed something, and gives the state that comes of it. */
  takeOver: (slices: State) => State;
}

/** Has the tabs of a browser hear of each other's changes. */
export function followState({ isShared, keepOwn, takeOver }: Follower): void {
  const heard = new Set<string>();
  async function look() {
    await keepOwn();
    const names = [...heard];
    heard.clear();
    for (const [place, text] of await deviceStorage.multiGet(names.map(placeOf))) {
      if (text === null) known.delete(nameOf(place));
      else known.set(nameOf(place), text);
    }
    const changed = new Set(names.map(sliceOf));
    const now = split(takeOver(join(new Map([...known].filter(([name]) => changed.has(sliceOf(name)))))));
    // Another version of the app may write the same a little differently, which is no change of this tab.
    for (const name of names) if (now.has(name)) known.set(name, now.get(name)!);
  }
  onStoredElsewhere((place) => {
    const name = nameOf(place);
    if (placeOf(name) !== place || !isShared(sliceOf(name))) return;
    // One change has several pieces.
    if (!heard.size) setTimeout(look);
    heard.add(name);
  });
}
