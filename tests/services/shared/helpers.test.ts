import { AppState, type AppStateStatus } from 'react-native';

import { cleanDataForFirebase } from '@/rules/shared/cleanData';
import { appendUniqueBy, emptyArray, filterStable, mergeUniqueBy } from '@/rules/shared/lists';
import { subscribeAppState } from '@/services/shared/appState';

test('only fields without a value are dropped', () => {
  expect(cleanDataForFirebase({ a: 1, b: undefined, c: null, d: '', e: { f: undefined } })).toStrictEqual({
    a: 1,
    c: null,
    d: '',
    e: { f: undefined },
  });
});

test('lists are joined by the first item of each key, and unchanged ones stay the same object', () => {
  const letter = (item: string) => item[0];
  const list = ['P1', 'Q1'];
  expect(mergeUniqueBy(letter, list, ['P2', 'R1'])).toEqual(['P1', 'Q1', 'R1']);
  expect(appendUniqueBy(list, ['P2', 'R1', 'R2'], letter)).toEqual(['P1', 'Q1', 'R1']);
  expect(appendUniqueBy(list, ['P2'], letter)).toBe(list);
  expect(filterStable(list, () => true)).toBe(list);
  for (const empty of [
    mergeUniqueBy(letter, [], []),
    appendUniqueBy([], [], letter),
    filterStable(list, () => false),
  ]) {
    expect(empty).toBe(emptyArray());
  }
});

describe('the state of the app', () => {
  const listeners: { tell: (state: AppStateStatus) => void; remove: jest.Mock }[] = [];
  beforeEach(() => {
    listeners.splice(0);
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, tell) => {
      listeners.push({ tell, remove: jest.fn() });
      return listeners.at(-1)!;
    });
  });
  afterEach(() => jest.restoreAllMocks());

  test('is heard through one platform listener, for as long as anybody wants to know', () => {
    const heard: string[] = [];
    const first = subscribeAppState((state) => heard.push(`first ${state}`));
    const second = subscribeAppState((state) => heard.push(`second ${state}`));
    first.remove();
    first.remove();
    expect(listeners).toHaveLength(1);
    listeners[0]!.tell('active');
    second.remove();
    expect(listeners[0]!.remove).toHaveBeenCalledTimes(1);

    const third = subscribeAppState((state) => heard.push(`third ${state}`));
    listeners[0]!.tell('inactive');
    listeners[1]!.tell('background');
    expect(heard).toEqual(['second active', 'third background']);
    third.remove();
  });

  test('reaches everybody although one fails, and nobody who has just left', () => {
    const heard: string[] = [];
    const all = [
      subscribeAppState(() => {
        heard.push('fails');
        all[2]!.remove();
        throw new Error('broken');
      }),
      subscribeAppState(() => heard.push('hears')),
      subscribeAppState(() => heard.push('has left')),
    ];
    listeners[0]!.tell('active');
    expect(heard).toEqual(['fails', 'hears']);
    all.forEach((subscription) => subscription.remove());
  });

  test('a listener that the platform refuses leaves nothing behind', () => {
    jest.mocked(AppState.addEventListener).mockImplementationOnce(() => {
      throw new Error('no');
    });
    const refused = jest.fn();
    expect(() => subscribeAppState(refused)).toThrow('no');
    const next = subscribeAppState(() => {});
    listeners[0]!.tell('active');
    expect(refused).not.toHaveBeenCalled();
    next.remove();
  });
});
