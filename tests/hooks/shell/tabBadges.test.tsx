import { act, waitFor } from '@testing-library/react-native';

import { getClaimDailyLoginBonusUseCase } from '@/domain/points/claimDailyLoginBonus';
import { useClaimablePointsBadge, useUnreadBadge } from '@/hooks/shell/useTabBadges';
import type { AccountScope } from '@/services/account/accountScope';
import { incrementDailyUsage } from '@/services/points/usageCounters';
import { invalidateAccountPreparation } from '@/state/slices/accountPreparationSlice';
import { updateReadStatus } from '@/state/slices/readStatusSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { moveApp } from '../../helpers/openApp';

let account: AccountScope;
beforeEach(async () => {
  account = await signInAnew();
});

test('unread messages are counted up to 99, and only while they are known to be the user’s', () => {
  const { result } = renderHookInApp(useUnreadBadge);
  const show = (totalUnreadCount: number) => {
    act(() => void store.dispatch(updateReadStatus({ totalUnreadCount, unreadCounts: {} })));
    return result.current;
  };
  expect([0, 7, 99, 100].map(show)).toEqual([undefined, '7', '99', '99+']);
  act(() => void store.dispatch(invalidateAccountPreparation()));
  expect(show(7)).toBeUndefined();
});

test('points to claim are shown until they are claimed, as seen when the app comes back', async () => {
  const { result } = renderHookInApp(useClaimablePointsBadge);
  await waitFor(() => expect(result.current).toBe(true));
  await act(() => getClaimDailyLoginBonusUseCase().execute(account));
  await moveApp('background', 'active');
  expect(result.current).toBe(true);
  await incrementDailyUsage('daily_gacha');
  await incrementDailyUsage('daily_gacha');
  expect(result.current).toBe(true);
  await moveApp('background', 'active');
  await waitFor(() => expect(result.current).toBe(false));
});
