import type { AnyFunctionArea, Server } from '../functions/types';
import { documentStore } from './documents/store';
import { childOf, isBranch, toPlain } from './tree/node';
import { treeStore, type NodeWrite } from './tree/store';
import type { TreeWrite } from './types';

type Names = readonly string[];

const isAny = (name: string) => name.startsWith('{');
const fits = (names: Names, path: Names) =>
  path.every((key, depth) => depth >= names.length || isAny(names[depth]!) || names[depth] === key);

/** Has the functions hear of the changes that they watch, once these are on the device. */
export function startTriggers(loadAreas: () => AnyFunctionArea[], server: Server): void {
  type Trigger<Write> = (write: Write, server: Server) => unknown;
  // The write is done, and nobody waits for what follows from it.
  const follow = (work: () => unknown) => void Promise.resolve().then(work).catch(console.error);
  const tell = <Write>(kind: 'onDocument' | 'onNode', find: (names: Names) => Write[]) =>
    follow(() => {
      for (const [pattern, trigger] of loadAreas().flatMap((area) => Object.entries(area[kind] ?? {}))) {
        for (const write of find(pattern.split('/')))
          follow(() => (trigger as Trigger<Write>)(write, server));
      }
    });

  documentStore.onKept((writes) =>
    tell('onDocument', (names) =>
      writes.filter(({ path }) => {
        const place = path.split('/');
        return place.length === names.length && fits(names, place);
      }),
    ),
  );
  treeStore.onKept((writes) =>
    tell('onNode', (names) => writes.flatMap((write) => watchedPart(names, write))),
  );
}

/** What a write changes at the places that a pattern names: it may lie there, below, or above several of them. */
function watchedPart(names: Names, { path, before, after }: NodeWrite): TreeWrite[] {
  if (before === after || !fits(names, path)) return [];
  if (path.length >= names.length) {
    return [{ path: path.join('/'), before: toPlain(before), value: toPlain(after) }];
  }
  const next = names[path.length]!;
  const keys = isAny(next)
    ? new Set([before, after].flatMap((node) => (isBranch(node) ? node.keys : [])))
    : [next];
  return [...keys].flatMap((key) =>
    watchedPart(names, { path: [...path, key], before: childOf(before, key), after: childOf(after, key) }),
  );
}
