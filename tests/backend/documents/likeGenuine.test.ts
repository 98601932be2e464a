import { execFileSync } from 'node:child_process';

import { getApp, setCaller } from '@/backend/engine/app';
import * as firestore from '@/platform/firebase/firestore';

import { numbersFrom } from '../numbersFrom';
import { perform } from './series';

const HOME = 'users/ann/customCharacters';

const special = (name: string, ...given: unknown[]) => ({ $: name, with: given });
const time = (seconds: number, nanoseconds = 0) => special('Timestamp', seconds, nanoseconds);
const set = (data: unknown, options?: object) => ({
  do: 'write',
  write: ['set', `${HOME}/one`, data, ...(options ? [options] : [])],
});
const update = (...given: unknown[]) => ({ do: 'write', write: ['update', `${HOME}/one`, ...given] });
const query = (...parts: unknown[][]) => ({ do: 'query', collection: HOME, parts });
const get = (path = `${HOME}/one`) => ({ do: 'get', path });

const START = { a: { x: 1, y: [1, 2] }, b: 'text', n: 5 };

/** Cases that a random series seldom meets. */
const chosen = [
  ...[
    set({ a: special('undefined') }),
    set({ a: [{ b: special('undefined') }] }),
    set({ a: [[1]] }),
    set({ a: special('function') }),
    set({ a: [special('serverTimestamp')] }),
    set({ a: special('arrayUnion', special('serverTimestamp')) }),
    set({ a: special('deleteField') }),
    set({ a: { __b__: 1 } }),
    set({ '': 1 }),
    set([1]),
    set({ a: 1 }, { mergeFields: ['b'] }),
    update({ a: { b: special('deleteField') } }),
    update({ 'a..b': 1 }),
    update({ 'a/b': 1 }),
    update('a'),
    get('users'),
    get('users//x'),
    query(['where', 'a', '==', special('undefined')]),
    query(['where', 'a', 'in', []]),
    query(['where', special('documentId'), '==', 'a/b']),
    query(['limit', 0]),
    query(['orderBy', 'a'], ['startAt', 1, 2]),
  ],
  ...[
    set({ a: special('increment', 2), 'b.c': 1 }, { merge: true }),
    set({ a: { x: {}, z: special('deleteField') } }, { merge: true }),
    set({ a: { x: 2 }, b: 3, n: special('undefined', 1) }, { mergeFields: ['a.x'] }),
    set({ a: { x: 2 }, b: 3 }, { mergeFields: ['a', special('FieldPath', 'b')] }),
    update({ 'b.c.d': 1, a: { z: 1 } }),
    update('a.x', special('arrayUnion', 1, 1, special('number', '-0')), special('FieldPath', 'p.q'), true),
    update('a.y', special('arrayRemove', 1), 'none.at.all', special('deleteField')),
    update({}),
    { do: 'write', write: ['delete', `${HOME}/one`] },
  ].flatMap((operation) => [set(START), operation, get()]),
  { do: 'write', write: ['delete', `${HOME}/one`] },
];

function randomSeries(seed: number, rounds: number): object[] {
  const below = numbersFrom(seed);
  const pick = <T>(list: readonly T[]): T => list[below(list.length)]!;
  const some = <T>(count: number, make: () => T): T[] => Array.from({ length: count }, make);

  const simple = () =>
    pick([
      ...[null, true, false, -1, 0, 1, 2, 2.5, 10],
      ...['NaN', '-0', '-Infinity'].map((text) => special('number', text)),
      ...['', 'a', 'b', 'B', 'ab', 'é', '日本', '\uff5e', '😀'],
      ...[time(1), time(1, 5678), time(2), time(-5)],
    ]);
  const nested = () =>
    pick([
      [],
      [1],
      [1, 2],
      ['a', 1],
      ['b', null],
      [{ x: 1 }],
      {},
      { x: 1 },
      { x: 1, y: 'a' },
      { y: { z: 1 } },
    ]);
  const value = () => (below(4) ? simple() : nested());
  const list = () => some(1 + below(3), simple);
  const field = () => pick(['a', 'b', 'm.x', 'm.y', 'tags']);
  const path = () => `${HOME}/d${below(25)}`;
  const computed = () =>
    pick([
      special('increment', 1 + below(3)),
      special('arrayUnion', ...list()),
      special('arrayRemove', ...list()),
      special('deleteField'),
    ]);

  const whole = () => [
    'set',
    path(),
    { a: value(), b: value(), tags: list(), ...(below(2) ? { m: { x: value(), y: value() } } : {}) },
  ];
  const writes = [
    whole,
    whole,
    () => ['delete', path()],
    () => [
      'set',
      path(),
      { a: computed(), m: pick([{ x: value() }, { y: computed() }, {}]) },
      { merge: true },
    ],
    () => ['update', path(), { [field()]: value(), at: special('serverTimestamp') }],
    () => ['update', path(), field(), computed(), 'n.x.y', value()],
  ];

  const question = () => {
    const filters = some(below(3), () =>
      pick([
        () => ['where', field(), '==', value()],
        () => ['where', field(), pick(['<', '<=', '>', '>=']), value()],
        () => ['where', field(), 'array-contains', simple()],
      ])(),
    );
    const others = pick<() => unknown[][]>([
      () => [],
      () => [['where', field(), '!=', value()]],
      () => [['where', field(), 'not-in', list()]],
      () => [
        ['where', field(), 'in', list()],
        ['where', field(), 'array-contains-any', list()],
      ],
      () => [['where', special('documentId'), pick(['>', '<=']), `d${below(25)}`]],
    ])();
    const orders = some<unknown[]>(below(3), () => ['orderBy', field(), pick(['asc', 'desc'])]);
    if (!below(5)) orders.push(['orderBy', special('documentId'), pick(['asc', 'desc'])]);
    const bounds = orders.length
      ? [
          ...(below(3) ? [] : [[pick(['startAt', 'startAfter']), value()]]),
          ...(below(3) ? [] : [[pick(['endAt', 'endBefore']), value()]]),
        ]
      : [];
    const limits = below(2) ? [] : [[orders.length ? pick(['limit', 'limitToLast']) : 'limit', 1 + below(6)]];
    return { collection: HOME, parts: [...filters, ...others, ...orders, ...bounds, ...limits] };
  };
  const following = () => ({
    do: 'query',
    collection: HOME,
    parts: [
      ['orderBy', 'a', pick(['asc', 'desc'])],
      ['limit', 4],
    ],
    cursor: [pick(['startAt', 'startAfter', 'endAt', 'endBefore']), path()],
  });

  return [
    ...some(15, () => ({ do: 'listen', ...question() })),
    ...some(rounds, () => [
      { do: 'write', write: pick(writes)() },
      ...(below(5) ? [] : [{ do: 'batch', writes: some(3, whole) }]),
      get(path()),
      following(),
      ...some(6, () => ({ do: 'query', ...question() })),
    ]).flat(),
  ];
}

test.each([
  ['chosen', chosen],
  ['random', randomSeries(1, 60)],
])(
  'answers as the genuine SDK: %s operations',
  async (_name, operations) => {
    const input = JSON.stringify(operations);
    const genuine = JSON.parse(
      execFileSync('node', [require.resolve('./series')], { input, maxBuffer: 1e9 }).toString(),
    );
    setCaller(getApp() as never, { uid: 'ann', provider: 'anonymous', email: null, authTime: 0 });
    const own = await perform(firestore, firestore.getFirestore(), operations, (write: Promise<void>) =>
      // An update of a missing document fails here, while the SDK waits for a server to say so.
      write.catch(() => {}),
    );
    const described = ({ answers }: { answers: unknown[] }) =>
      answers.map((answer, index) => ({ operation: operations[index], answer }));
    expect(described(own)).toEqual(described(genuine));
    expect(own.heard).toEqual(genuine.heard);
  },
  60_000,
);
