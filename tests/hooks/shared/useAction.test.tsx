import { act } from '@testing-library/react-native';

import { useAction } from '@/hooks/shared/useAction';
import { hideToast, toastState } from '@/platform/toast';
import type { AccountScope } from '@/services/account/accountScope';
import { queryClient } from '@/state/queryClient';

import { showPreparation, signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';

/** An action whose outcome the test decides. */
function setUp() {
  const begun: { account: AccountScope; name: string; end: (error?: Error) => void }[] = [];
  const work = (account: AccountScope, name: string) =>
    new Promise<string>((resolve, reject) => {
      begun.push({ account, name, end: (error) => (error ? reject(error) : resolve(name)) });
    });
  const done = jest.fn();
  const view = renderHookInApp(() =>
    useAction(work, { refresh: [['character', 'c1']], failed: 'gift.error.send_failed', done }),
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
