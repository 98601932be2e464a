import { act, waitFor } from '@testing-library/react-native';

import { useAccountPages, useAccountQuery } from '@/hooks/shared/useAccountQuery';
import type { AccountScope } from '@/services/account/accountScope';
import { queryClient, refreshQueries } from '@/state/queryClient';
import { invalidateAccountPreparation } from '@/state/slices/accountPreparationSlice';
import { store } from '@/state/store';

import { showPreparation, signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';

let userId: string;
beforeEach(async () => {
  ({ userId } = await signInAnew());
});
afterEach(() => queryClient.clear());

test('reads for the account, anew when something under its beginning has changed', async () => {
  let name = 'Ann';
  const read = async (account: AccountScope) => `${name} of ${account.userId}`;
  const { result } = renderHookInApp(() => useAccountQuery(['character', 'c1'], read));
  await waitFor(() => expect(result.current.data).toBe(`Ann of ${userId}`));

  name = 'Bea';
  refreshQueries([['character', 'c2']]);
  refreshQueries([['character']]);
  await waitFor(() => expect(result.current.data).toBe(`Bea of ${userId}`));
});

test('waits for the account, and shows nothing of the last one', async () => {
  const read = jest.fn(async (account: AccountScope) => account.userId);
  showPreparation('pending');
  const { result } = renderHookInApp(() => useAccountQuery(['mine'], read));
  expect(result.current).toMatchObject({ data: undefined, isPending: true });
  expect(read).not.toHaveBeenCalled();
  act(() => showPreparation('ready'));
  await waitFor(() => expect(result.current.data).toBe(userId));

  act(() => void store.dispatch(invalidateAccountPreparation()));
  expect(result.current.data).toBeUndefined();
  let next = '';
  await act(async () => {
    next = (await signInAnew()).userId;
  });
  expect(next).not.toBe(userId);
  await waitFor(() => expect(result.current.data).toBe(next));
});

test('a reading ends with the screen', async () => {
  const seen: AccountScope[] = [];
  const read = (account: AccountScope) => {
    seen.push(account);
    return new Promise<string>(() => {});
  };
  const { unmount } = renderHookInApp(() => useAccountQuery(['slow'], read));
  await waitFor(() => expect(seen).toHaveLength(1));
  expect(seen[0]!.isCurrent()).toBe(true);
  unmount();
  expect([seen[0]!.isCurrent(), seen[0]!.signal.aborted]).toEqual([false, true]);
});

test('a list grows page by page until the last', async () => {
  const all = ['a', 'b', 'c', 'd', 'e'];
  const readPage = async (_account: AccountScope, after = 0) => ({
    items: all.slice(after, after + 2),
    next: after + 2 < all.length ? after + 2 : null,
  });
  const { result } = renderHookInApp(() => useAccountPages(['letters'], readPage));
  await waitFor(() => expect(result.current.data).toEqual(['a', 'b']));
  for (const length of [4, 5]) {
    expect(result.current.hasNextPage).toBe(true);
    await act(async () => void (await result.current.fetchNextPage()));
    await waitFor(() => expect(result.current.data).toEqual(all.slice(0, length)));
  }
  expect(result.current.hasNextPage).toBe(false);
});
