import { act } from '@testing-library/react-native';

import { useUnreadBadge } from '@/hooks/shell/useTabBadges';
import { invalidateAccountPreparation } from '@/state/slices/accountPreparationSlice';
import { updateReadStatus } from '@/state/slices/readStatusSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';

beforeEach(async () => {
  await signInAnew();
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
