import {
  clearAllNotifications,
  initializeNotifications,
  markNotificationAsRead,
  requestNotificationPermission,
  syncNotifications,
} from '@/domain/notifications/requests';
import { getSetAppBadgeCountUseCase } from '@/domain/notifications/setAppBadgeCount';
import { deviceStorage } from '@/platform/deviceStorage';
import type { AccountScope } from '@/services/account/accountScope';
import { consumePendingNotifications } from '@/services/notifications/pendingNotifications';
import { clearUser } from '@/state/slices/authSlice';
import type { NotificationState } from '@/state/slices/notificationSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { phone, resetPhone } from './phone';

jest.mock('@/platform/notifications', () => require('./phone').notifications);

const { dispatch } = store;
const state = (): NotificationState => store.getState().notification;
let account: AccountScope;
let uid: string;

beforeEach(async () => {
  resetPhone();
  await deviceStorage.clear();
  account = await signInAnew();
  uid = account.userId;
});
afterEach(() => jest.restoreAllMocks());

describe('the question for the permission', () => {
  const launch = async (count: number) => {
    await deviceStorage.setItem('app_launch_count', String(count));
    await dispatch(initializeNotifications()).unwrap();
    return state().shouldShowModal;
  };

  test('comes at the first launch and after every fifth, five times in all', async () => {
    const launches = Array.from({ length: 30 }, (_, index) => index + 1);
    const asked: number[] = [];
    for (const count of launches) if (await launch(count)) asked.push(count);
    expect(asked).toEqual([1, 6, 11, 16, 21]);
    expect(state().requestCount).toBe(5);
  });

  test('waits for a version of the app that can be notified', async () => {
    phone.canNotify = false;
    expect(await launch(1)).toBe(false);
    phone.canNotify = true;
    expect(await launch(2)).toBe(true);
  });

  test('comes once in a launch, and never after a yes', async () => {
    expect([await launch(0), await launch(1), await launch(1)]).toEqual([false, true, false]);
    await dispatch(requestNotificationPermission()).unwrap();
    expect(await launch(9)).toBe(false);
    expect(state()).toMatchObject({ isEnabled: true, requestCount: 2 });
  });

  test.each(['many', '-3', '1.5'])('takes a damaged count such as %s for none', async (count) => {
    await deviceStorage.setItem('notification_request_count', count);
    expect(await launch(1)).toBe(true);
    expect(state().requestCount).toBe(1);
  });

  test('is not answered by a newer question, nor by another account', async () => {
    phone.meanwhile = async () => {
      phone.meanwhile = async () => {};
      phone.answer = false;
      await dispatch(requestNotificationPermission()).unwrap();
      phone.answer = true;
    };
    const outdone = await dispatch(requestNotificationPermission());
    expect(outdone.payload).toBe('NOTIFICATION_OWNER_CHANGED');
    expect(state()).toMatchObject({ isEnabled: false, registrationStatus: 'skipped', error: null });

    phone.meanwhile = async () => void (await signInAnew());
    await dispatch(requestNotificationPermission());
    expect(state()).toMatchObject({ isEnabled: false, registrationStatus: null, error: null });
  });

  test('does not begin for another user or for nobody', async () => {
    const before = state();
    await dispatch(initializeNotifications({ ...account, userId: 'another' }));
    await dispatch(initializeNotifications({ ...account, isCurrent: () => false }));
    expect(state()).toBe(before);
    dispatch(clearUser());
    await dispatch(initializeNotifications());
    expect(state()).toMatchObject({ permissionRequestId: null, shouldShowModal: false });
  });
});

describe('the notifications that the device keeps', () => {
  const keep = (list: unknown) => deviceStorage.setItem('pendingNotifications', JSON.stringify(list));
  const kept = async () => JSON.parse((await deviceStorage.getItem('pendingNotifications'))!);
  const entry = (id: string, userId: string) => ({ id, timestamp: 1, userId, data: {} });

  test('are shown, marked and cleared for their own user alone', async () => {
    const others = entry('a', 'another');
    await keep([others, entry('a', uid), entry('b', uid)]);
    await dispatch(syncNotifications()).unwrap();
    expect(state().pendingNotifications.map(({ id }) => id)).toEqual(['a', 'b']);

    await dispatch(markNotificationAsRead('a'));
    expect(state().pendingNotifications).toEqual([{ ...entry('a', uid), read: true }, entry('b', uid)]);

    await dispatch(clearAllNotifications()).unwrap();
    expect(state().pendingNotifications).toEqual([]);
    expect(await kept()).toEqual([others]);
  });

  test('leave the list when they are dealt with, unless they have changed or the user has', async () => {
    const [first, second] = [entry('a', uid), entry('b', uid)];
    await keep([first, { ...second, read: true }]);
    await consumePendingNotifications({ ...account, isCurrent: () => false }, [first]);
    expect(await kept()).toHaveLength(2);
    await consumePendingNotifications(account, [first, second]);
    expect(await kept()).toEqual([{ ...second, read: true }]);
  });

  test('count as none when the list is damaged', async () => {
    await keep({ not: 'a list' });
    await dispatch(syncNotifications()).unwrap();
    expect(state().pendingNotifications).toEqual([]);
    expect((await dispatch(clearAllNotifications())).payload).toBe('NOTIFICATION_OPERATION_FAILED');
  });
});

describe("the number on the app's icon", () => {
  const badge = getSetAppBadgeCountUseCase();

  test.each([
    [3.7, 3],
    [-2, 0],
    [Infinity, 0],
    [NaN, 0],
  ])('for %p it is %i', async (count, shown) => {
    await badge.execute(count);
    expect(phone.badge).toHaveBeenCalledWith(shown);
  });

  test('ends at the last one asked for', async () => {
    phone.badge.mockClear().mockRejectedValueOnce(new Error('busy'));
    const outcomes = await Promise.allSettled([badge.execute(5), badge.execute(7)]);
    expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'fulfilled']);
    expect(phone.badge.mock.calls).toEqual([[5], [7]]);
  });
});
