import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { useAccountDataAccess } from '@/hooks/account/useAccountDataAccess';
import { useCommittedAccountScope } from '@/hooks/account/useCommittedAccountScope';
import type { SerializedUser } from '@/rules/account/user';
import {
  invalidateAccountPreparation,
  setAccountPreparationStatus,
} from '@/state/slices/accountPreparationSlice';
import { setInitializationPhase, setInitializing, setLaunchInfo } from '@/state/slices/appSlice';
import { clearUser, setUser } from '@/state/slices/authSlice';
import { store } from '@/state/store';

const { dispatch, getState } = store;
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

function prepared(userId = 'u1') {
  const { revision } = getState().accountPreparation;
  dispatch(setAccountPreparationStatus({ userId, revision, status: 'ready' }));
}

beforeEach(() => {
  dispatch(clearUser());
  dispatch(setUser({ uid: 'u1' } as SerializedUser));
  dispatch(setInitializing(false));
  dispatch(setInitializationPhase('complete'));
  dispatch(setLaunchInfo({ isFirstLaunch: false, launchCount: 2, hasCompletedOnboarding: true }));
});

test('data may be read once this account is prepared, until its preparation begins anew', () => {
  const { result } = renderHook(() => useAccountDataAccess('u1'), { wrapper });
  expect(result.current.canAccess).toBe(false);
  act(() => prepared());
  expect(result.current.canAccess).toBe(true);
  const { isCurrentAccount } = result.current;
  expect(isCurrentAccount()).toBe(true);
  act(() => {
    dispatch(invalidateAccountPreparation());
    prepared();
  });
  expect(isCurrentAccount()).toBe(false);
  expect(result.current.isCurrentAccount()).toBe(true);
});

test('a blocked reader or another user may read nothing', () => {
  prepared();
  expect(renderHook(() => useAccountDataAccess('u1', true), { wrapper }).result.current.canAccess).toBe(
    false,
  );
  expect(renderHook(() => useAccountDataAccess('u2'), { wrapper }).result.current.canAccess).toBe(false);
});

test('a capture ends with the user, the flag and the component, and does not come back', () => {
  const { result, rerender, unmount } = renderHook(
    ({ userId, enabled }: { userId: string | null; enabled: boolean }) =>
      useCommittedAccountScope(userId, enabled),
    { initialProps: { userId: 'u1' as string | null, enabled: true } },
  );
  const first = result.current.capture();
  expect(first()).toBe(true);
  rerender({ userId: 'u2', enabled: true });
  rerender({ userId: 'u1', enabled: true });
  expect(first()).toBe(false);
  const second = result.current.capture();
  expect(second()).toBe(true);
  rerender({ userId: 'u1', enabled: false });
  expect([second(), result.current.capture()()]).toEqual([false, false]);
  rerender({ userId: 'u1', enabled: true });
  const third = result.current.capture();
  unmount();
  expect(third()).toBe(false);
});
