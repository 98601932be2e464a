import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { ready } from '@/backend/engine/server';
import { getClaimDailyLoginBonusUseCase } from '@/domain/points';
import { useClaimablePointsBadge, useUnreadBadge } from '@/hooks/shell/useTabBadges';
import { incrementDailyUsage } from '@/services/points/usageCounters';
import { invalidateAccountPreparation } from '@/state/slices/accountPreparationSlice';
import { updateReadStatus } from '@/state/slices/readStatusSlice';
import { store } from '@/state/store';

import { moveApp } from './app';
import { signInReady } from './readyAccount';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

let uid = '';
beforeAll(ready);
beforeEach(async () => {
  uid = await signInReady();
});

test('unread messages are counted up to 99, and only while they are known to be the user’s', () => {
  const { result } = renderHook(useUnreadBadge, { wrapper });
  const show = (totalUnreadCount: number) => {
    act(() => void store.dispatch(updateReadStatus({ totalUnreadCount, unreadCounts: {} })));
    return result.current;
  };
  expect([0, 7, 99, 100].map(show)).toEqual([undefined, '7', '99', '99+']);
  act(() => void store.dispatch(invalidateAccountPreparation()));
  expect(show(7)).toBeUndefined();
});

test('points to claim are shown until they are claimed, as seen when the app comes back', async () => {
  const { result } = renderHook(useClaimablePointsBadge, { wrapper });
  await waitFor(() => expect(result.current).toBe(true));
  await act(() => getClaimDailyLoginBonusUseCase().claim(uid));
  await moveApp('background', 'active');
  expect(result.current).toBe(true);
  await incrementDailyUsage('daily_gacha');
  await incrementDailyUsage('daily_gacha');
  expect(result.current).toBe(true);
  await moveApp('background', 'active');
  await waitFor(() => expect(result.current).toBe(false));
});
