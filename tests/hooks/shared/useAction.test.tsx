import { act } from '@testing-library/react-native';
import { notificationAsync } from 'expo-haptics';

import { useAction } from '@/hooks/shared/useAction';
import type { TextKey } from '@/i18n';
import { dialogQueue } from '@/platform/dialog';
import { hideToast, toastState } from '@/platform/toast';
import { InsufficientPoints } from '@/rules/points/insufficientPoints';
import type { AccountScope } from '@/services/account/accountScope';
import { queryClient } from '@/state/queryClient';

import { showPreparation, signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';

jest.mock('expo-haptics', () => ({
  ...jest.requireActual('expo-haptics'),
  notificationAsync: jest.fn(async () => {}),
}));

/** An action whose outcome the test decides. */
function setUp(options: { name?: string[]; succeeded?: TextKey } = {}) {
  const begun: { account: AccountScope; name: string; end: (error?: Error) => void }[] = [];
  const work = (account: AccountScope, name: string) =>
    new Promise<string>((resolve, reject) => {
      begun.push({ account, name, end: (error) => (error ? reject(error) : resolve(name)) });
    });
  const done = jest.fn();
  const view = renderHookInApp(() =>
    useAction(work, { refresh: [['character', 'c1']], failed: 'gift.error.send_failed', done, ...options }),
  );
  const tap = (name: string) => {
    let ended = Promise.resolve();
    act(() => {
      ended = view.result.current[0](name);
    });
    return ended;
  };
  return { begun, done, view, tap, isBusy: () => view.result.current[1] };
}

const told = () => toastState.current()?.text1;

let userId: string;
beforeEach(async () => {
  ({ userId } = await signInAnew());
  queryClient.setQueryData(['character', 'c1', userId, 1], 'Ann');
  hideToast();
});
afterEach(() => {
  hideToast();
  queryClient.clear();
});

const isStale = () => queryClient.getQueryState(['character', 'c1', userId, 1])?.isInvalidated;

test('runs once however often it is tapped, and has read again what it changed', async () => {
  const { begun, done, view, tap, isBusy } = setUp();
  let ended: Promise<unknown> = Promise.resolve();
  act(() => {
    const [rename] = view.result.current;
    ended = Promise.all([rename('Bea'), rename('Cleo')]);
  });
  void tap('Dora');
  expect(begun.map(({ name }) => name)).toEqual(['Bea']);
  expect(begun[0]!.account.userId).toBe(userId);
  expect([isBusy(), isStale()]).toEqual([true, false]);
  begun[0]!.end();
  await act(() => ended);
  expect([isBusy(), isStale()]).toEqual([false, true]);
  expect(done.mock.calls).toEqual([['Bea']]);
  void tap('Eve');
  expect(begun).toHaveLength(2);
});

test.each([
  ['in its own words', new Error('points.insufficient.title'), 'Insufficient Credits'],
  ['in those of the action', new Error('functions/internal'), 'Failed to send gift'],
])('a failure is told %s', async (_case, error, text) => {
  const { begun, done, tap, isBusy } = setUp();
  const ended = tap('Bea');
  begun[0]!.end(error);
  await act(() => ended);
  expect([told(), isBusy(), done.mock.calls.length]).toEqual([text, false, 0]);
});

test('the work outlives its screen, which hears no more of it', async () => {
  const { begun, done, view, tap } = setUp();
  const ended = tap('Bea');
  view.unmount();
  expect(begun[0]!.account.isCurrent()).toBe(true);
  begun[0]!.end();
  await ended;
  expect(isStale()).toBe(true);
  expect(done).not.toHaveBeenCalled();
});

test('after a change of account it ends without a word, and holds nobody up', async () => {
  const { begun, done, tap, isBusy } = setUp();
  const ended = tap('Bea');
  await act(async () => void (await signInAnew()));
  expect(isBusy()).toBe(false);
  void tap('Cleo');
  expect(begun).toHaveLength(2);
  begun[0]!.end(new Error('late'));
  await act(() => ended);
  expect([told(), isBusy(), done.mock.calls.length]).toEqual([undefined, true, 0]);
});

test('without an account that may be changed it says so', async () => {
  const { begun, tap } = setUp();
  act(() => showPreparation('pending'));
  await act(() => tap('Bea'));
  expect([told(), begun.length]).toEqual(['Failed to send gift', 0]);
});

describe('a named action', () => {
  const name = ['avatar', 'c1'];

  test('is one for all who name it, who all get its result', async () => {
    const [screen, sheet, other] = [setUp({ name }), setUp({ name }), setUp({ name: ['avatar', 'c2'] })];
    const ended = screen.tap('Bea');
    void sheet.tap('Cleo');
    expect([screen, sheet, other].map(({ isBusy }) => isBusy())).toEqual([true, true, false]);
    expect(sheet.begun).toEqual([]);
    screen.begun[0]!.end();
    await act(() => ended);
    expect([screen.isBusy(), sheet.isBusy()]).toEqual([false, false]);
    expect([screen, sheet, other].map(({ done }) => done.mock.calls)).toEqual([[['Bea']], [['Bea']], []]);
  });

  test('is found under way by the screen that is opened again, and ends there', async () => {
    const first = setUp({ name });
    const ended = first.tap('Bea');
    first.view.unmount();
    const again = setUp({ name });
    expect(again.isBusy()).toBe(true);
    void again.tap('Cleo');
    expect(again.begun).toEqual([]);
    first.begun[0]!.end();
    await act(() => ended);
    expect([again.isBusy(), again.done.mock.calls, first.done.mock.calls]).toEqual([false, [['Bea']], []]);
  });

  test('hands what came while nobody was there to the next one, once, and to no other account', async () => {
    const endUnseen = async () => {
      const first = setUp({ name });
      const ended = first.tap('Bea');
      first.view.unmount();
      first.begun[0]!.end();
      await act(() => ended);
    };
    await endUnseen();
    const next = setUp({ name });
    expect(next.done.mock.calls).toEqual([['Bea']]);
    next.view.unmount();
    expect(setUp({ name }).done).not.toHaveBeenCalled();

    await endUnseen();
    await act(async () => void (await signInAnew()));
    expect(setUp({ name }).done).not.toHaveBeenCalled();
  });

  test('tells its failure although nobody is there', async () => {
    const { begun, view, tap } = setUp({ name });
    const ended = tap('Bea');
    view.unmount();
    begun[0]!.end(new Error('functions/internal'));
    await act(() => ended);
    expect(told()).toBe('Failed to send gift');
  });
});

test.each([
  ['success', undefined, 'success', 'Settings saved'],
  ['a failure', new Error('offline'), 'error', 'Failed to send gift'],
])('%s is told, and felt', async (_case, error, feeling, text) => {
  const felt = jest.mocked(notificationAsync).mockClear();
  const { begun, tap } = setUp({ succeeded: 'settings.saveSuccess' });
  const ended = tap('Bea');
  begun[0]!.end(error);
  await act(() => ended);
  expect([told(), felt.mock.calls]).toEqual([text, [[feeling]]]);
});

test('what the points do not cover leads to where there are more, in one dialog', async () => {
  const { begun, tap } = setUp();
  for (const price of [120, 300]) {
    const ended = tap('Bea');
    begun.at(-1)!.end(new InsufficientPoints(price));
    await act(() => ended);
  }
  expect([told(), dialogQueue.current()?.noPoints]).toEqual([undefined, { price: 120 }]);
  dialogQueue.settle(dialogQueue.current()!);
  expect(dialogQueue.current()).toBeUndefined();
});
