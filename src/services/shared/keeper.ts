import { deviceStorage } from '@/platform/deviceStorage';
import { once } from '@/platform/once';
import { followRecords, loadRecords, saveRecords, under } from '@/platform/recordStore';
import type { AccountScope } from '@/services/account/accountScope';

import { logger } from './logger';

/* What the device remembers for an account until the back end has it. */

type Owner = Pick<AccountScope, 'userId'>;

const AREA = 'kept';

const keyOf = (parts: readonly string[]) => parts.map(encodeURIComponent).join('/');

/** Older versions kept it where a browser writes to the disk only seconds later: "kovani:gift:v1:user:id". */
const OLDER = /^kovani:(chat-turn|gift|owed-refund):v1:([^:]*):(.*)$/;

const moveAll = once(async () => {
  const older = (await deviceStorage.getAllKeys()).filter((name) => OLDER.test(name));
  if (!older.length) return;
  const changes = (await deviceStorage.multiGet(older)).map(([name, value]) => {
    const [, kind, user, place] = OLDER.exec(name)!;
    return { area: AREA, key: [user, kind, ...place!.split(':')].join('/'), value };
  });
  await saveRecords(changes);
  await deviceStorage.multiRemove(older);
});
/** On a full disk they stay where they are until there is room. */
const moveIn = () => moveAll().catch((error) => logger.warn('KEPT_ENTRIES_NOT_MOVED', error));

/** Gives them by their keys; a damaged one is left out. */
async function read(place: readonly string[]): Promise<Map<string, unknown>> {
  await moveIn();
  return loadRecords<unknown>(
    () => [{ area: AREA, ...under(keyOf(place)) }],
    (text) => JSON.parse(text),
  );
}

async function write(keys: Iterable<string>, value: string | null): Promise<void> {
  await moveIn();
  await saveRecords([...keys].map((key) => ({ area: AREA, key, value })));
  tell();
}

const followers = new Set<() => void>();
const tell = () => followers.forEach((look) => look());
const followOtherTabs = once(async () => followRecords(AREA, tell));

const forgetUnder = async (place: readonly string[]) => write((await read(place)).keys(), null);

/** For an account that is deleted. */
export const forgetAllKept = ({ userId }: Owner): Promise<void> => forgetUnder([userId]);

/** An entry, and the place under which it was kept. */
type Placed<Entry> = readonly [place: readonly string[], entry: Entry];

/** Each entry stands for itself, as two tabs may keep some. It is on the disk when the promise is fulfilled. */
export interface Keeper<Entry> {
  /** Those under this place, or all. */
  list: (owner: Owner, ...place: string[]) => Promise<Entry[]>;
  keep: (owner: Owner, place: readonly string[], entry: Entry) => Promise<void>;
  forget: (owner: Owner, ...place: string[]) => Promise<void>;
  forgetAll: (owner: Owner, ...place: string[]) => Promise<void>;
  /** Tells all of an owner, and again when one comes or goes, in other tabs too. Gives back how to stop. */
  follow: (owner: Owner, tell: (all: Placed<Entry>[]) => void, fail: (error: Error) => void) => () => void;
}

/** Entries of one kind have a name of their own; `isWhole` tells them from what a fault has left. */
export function createKeeper<Entry>(kind: string, isWhole: (value: unknown) => boolean): Keeper<Entry> {
  const placeOf = ({ userId }: Owner, place: readonly string[]) => [userId, kind, ...place];
  return {
    list: async (owner, ...place) =>
      [...(await read(placeOf(owner, place))).values()].filter(isWhole) as Entry[],
    keep: (owner, place, entry) => write([keyOf(placeOf(owner, place))], JSON.stringify(entry)),
    forget: (owner, ...place) => write([keyOf(placeOf(owner, place))], null),
    forgetAll: (owner, ...place) => forgetUnder(placeOf(owner, place)),
    follow(owner, hear, fail) {
      const start = placeOf(owner, []);
      const find = async () =>
        [...(await read(start))]
          .filter(([, entry]) => isWhole(entry))
          .map(([key, entry]): Placed<Entry> => [
            key.split('/').slice(start.length).map(decodeURIComponent),
            entry as Entry,
          ]);
      const look = () => void find().then(hear, fail);
      void followOtherTabs();
      followers.add(look);
      look();
      return () => void followers.delete(look);
    },
  };
}
