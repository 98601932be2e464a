import { act, waitFor } from '@testing-library/react-native';

import { useReadStatus, useReadStatusSubscription } from '@/hooks/home/useReadStatus';
import * as phone from '@/platform/notifications';
import type { AccountScope } from '@/services/account/accountScope';
import { markAllAsRead, markChatAsRead } from '@/services/home/readStatus';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { putInTree, storedInTree } from '../../helpers/backEnd';

let account: AccountScope;
let place: string;
const badge = jest.spyOn(phone, 'setBadge').mockResolvedValue();

beforeEach(async () => {
  account = await signInAnew();
  place = `users/${account.userId}/readStatus`;
});

const open = () =>
  renderHookInApp(() => {
    useReadStatusSubscription();
    return useReadStatus();
  });

test('unread messages are known and on the app’s icon, until they are read or another user comes', async () => {
  await putInTree(place, {
    session_a: { unreadCount: 2 },
    zundamon: { unreadCount: 3 },
    session_b: { unreadCount: 0 },
    session_c: { unreadCount: -1 },
    session_d: { lastReadTimestamp: 5 },
    session_e: { unreadCount: 'many' },
  });
  const { result } = await open();
  const unreadCounts = { session_a: 2, zundamon: 3 };
  await waitFor(() => expect(result.current).toMatchObject({ totalUnreadCount: 5, unreadCounts }));
  expect(badge).toHaveBeenLastCalledWith(5);

  await act(() => markChatAsRead(account, 'session_a'));
  await waitFor(() => expect(result.current).toMatchObject({ totalUnreadCount: 3 }));
  await act(async () => void (await signInAnew()));
  await waitFor(() => expect(result.current).toMatchObject({ totalUnreadCount: 0, unreadCounts: {} }));
  await waitFor(() => expect(badge).toHaveBeenLastCalledWith(0));
});

test('all is marked as read at once, and what was read before stays as it is', async () => {
  await putInTree(place, { a: { unreadCount: 2, note: 1 }, b: { unreadCount: 0, lastReadTimestamp: 5 } });
  await markAllAsRead(account);
  const read = { unreadCount: 0, lastReadTimestamp: expect.any(Number) };
  expect(storedInTree(place)).toEqual({
    a: { ...read, note: 1 },
    b: { unreadCount: 0, lastReadTimestamp: 5 },
  });
});

test('only a chat can be marked, and one without an entry gets it', async () => {
  await markChatAsRead(account, 'new');
  expect(storedInTree(`${place}/new/unreadCount`)).toBe(0);
  for (const id of ['', 'a/b', '..'])
    await expect(markChatAsRead(account, id)).rejects.toThrow('CHAT_ID_INVALID');
});
