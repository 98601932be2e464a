import { execFileSync } from 'node:child_process';

import { getApp, setCaller } from '@/backend/engine/app';
import * as database from '@/platform/firebase/database';

import { numbersFrom } from '../numbersFrom';
import { perform } from './series';

const HOME = 'users/ann/chatSessions/list';

function makeOperations(seed: number, count: number) {
  const below = numbersFrom(seed);
  const pick = <T>(list: readonly T[]): T => list[below(list.length)]!;
  const key = () => pick(['0', '1', '2', '3', '10', '01', '-1', 'a', 'b', 'B', 'é', 't', 't', '12345678901']);
  const plain = () => pick([null, false, true, 0, -2, 5, 5.5, 10, '', '10', 'a', 'b', 'あ']);
  const value = (depth = 0): unknown => {
    if (depth > 2 || below(3) === 0) return plain();
    if (below(4) === 0) return Array.from({ length: below(4) }, () => value(depth + 1));
    return Object.fromEntries(Array.from({ length: below(5) }, () => [key(), value(depth + 1)]));
  };
  const path = () => [HOME, ...Array.from({ length: below(4) }, key)].join('/');
  const bound = (names: string[]) => [pick(names), pick([plain, key])(), ...(below(4) ? [] : [key()])];
  // No limit of 1: there the genuine SDK, without a server, keeps a child that has fallen behind others.
  const parts = () => {
    const orders = [
      [],
      [['orderByKey']],
      [['orderByValue']],
      [['orderByChild', 't']],
      [['orderByChild', 't/a']],
    ];
    const order = pick([...orders, [['orderByChild', 't']]]);
    return [
      ...order,
      ...(!order.length || below(3) ? [] : [bound(['startAt', 'startAfter', 'equalTo'])]),
      ...(!order.length || below(3) ? [] : [bound(['endAt', 'endBefore'])]),
      ...(below(2) ? [] : [[pick(['limitToFirst', 'limitToLast']), pick([0, 2, 3, 4])]]),
    ];
  };
  const kinds = [
    () => ({ do: 'set', path: path(), value: value() }),
    () => ({ do: 'set', path: `${HOME}/${key()}/t`, value: plain() }),
    () => ({ do: 'set', path: `${HOME}/n${below(3)}`, value: { '.sv': { increment: below(5) } } }),
    () => ({
      do: 'update',
      path: path(),
      value: Object.fromEntries([
        [key(), value()],
        [`${key()}/${key()}`, value()],
      ]),
    }),
    () => ({ do: 'read', path: below(2) ? HOME : path(), parts: parts() }),
    () => ({ do: 'listen', path: below(2) ? HOME : path(), parts: parts() }),
    () => ({ do: 'setUnfit', path: path(), index: below(100) }),
  ];
  const transactions = ['x', 'y', 'z'].map((name, by) => ({
    do: 'transaction',
    path: `${HOME}/${name}`,
    by,
  }));
  return [
    { do: 'set', path: HOME, value: value() },
    ...Array.from({ length: count }, () => pick(kinds)()),
    ...transactions,
  ];
}

test.each([1, 2, 3])(
  'answers as the genuine SDK, series %i',
  async (seed) => {
    setCaller(getApp() as never, { uid: 'ann', provider: 'anonymous', email: null, authTime: 0 });
    await database.remove(database.ref(database.getDatabase(), HOME));
    const operations = makeOperations(seed, 200);
    const answer = execFileSync('node', [require.resolve('./series')], {
      input: JSON.stringify(operations),
      maxBuffer: 1e9,
    });
    const expected = JSON.parse(answer.toString());
    expect(Object.keys(expected).length).toBeGreaterThan(50);
    expect(perform(database, database.getDatabase(), operations)).toEqual(expected);
  },
  30_000,
);
