import { act, waitFor } from '@testing-library/react-native';
import type { NotificationResponse } from 'expo-notifications';
import { AppState } from 'react-native';

import { server } from '@/backend/engine/server';
import { points } from '@/backend/functions/points';
import { FunctionError } from '@/backend/functions/types';
import { useNotificationNavigation } from '@/hooks/shell/useNotificationNavigation';
import { deviceStorage } from '@/platform/deviceStorage';
import { hideToast, toastState } from '@/platform/toast';

import { showPreparation, signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { settle } from '../../helpers/backEnd';

const mockRouter = { push: jest.fn(), navigate: jest.fn(), canDismiss: () => false };
jest.mock('expo-router', () => ({ useRouter: () => mockRouter }));

/** The phone keeps the last tap until somebody clears it. */
const mockPhone = {
  last: null as NotificationResponse | null,
  tell: (_response: NotificationResponse) => {},
};
jest.mock('expo-notifications', () => ({
  DEFAULT_ACTION_IDENTIFIER: 'default',
  setNotificationHandler: () => {},
  setBadgeCountAsync: async () => {},
  getLastNotificationResponse: () => mockPhone.last,
  clearLastNotificationResponse: () => {
    mockPhone.last = null;
  },
  addNotificationResponseReceivedListener(listener: typeof mockPhone.tell) {
    mockPhone.tell = listener;
    return { remove: () => (mockPhone.tell = () => {}) };
  },
}));

let uid = '';
let taps = 0;
let app: { unmount: () => void };

function tap(data: object, identifier = `tap-${++taps}`, actionIdentifier = 'default') {
  const notification = { date: 0, request: { identifier, content: { data } } };
  mockPhone.last = { actionIdentifier, notification } as unknown as NotificationResponse;
  mockPhone.tell(mockPhone.last);
}
/** Clearing a tap is the last that is done about it. */
const untilFollowed = () => waitFor(() => expect(mockPhone.last).toBeNull());
async function follow(...tapped: Parameters<typeof tap>) {
  tap(...tapped);
  await untilFollowed();
}

const open = () => renderHookInApp(useNotificationNavigation);

function comeBack() {
  const [, listener] = jest.mocked(AppState.addEventListener).mock.calls.at(-1)!;
  listener('active');
}

beforeEach(async () => {
  uid = (await signInAnew()).userId;
  mockPhone.last = null;
  jest.clearAllMocks();
  app = open();
});
afterEach(() => {
  app.unmount();
  hideToast();
});

const HOME = '/(tabs)/(home)';
const to = (screen: string, more = {}) => ({ type: 'screen_navigation', screen, ...more });
const chat = (params: object) => ({ pathname: '/chat/[id]', params });

test.each([
  [{ type: 'NEW_CHAT_MESSAGE', chatId: 'c1', speakerId: 's1' }, chat({ id: 'c1' })],
  [
    { type: 'manual_notification', chatId: 'c1', speakerStyleId: '3' },
    chat({ id: 'c1', speakerStyleId: '3' }),
  ],
  [to('ChatScreen', { chatId: 'c1' }), chat({ id: 'c1' })],
  [to('PointDetailScreen'), '/points'],
  [to('MainTabNavigator', { tabScreen: 'talks' }), '/(tabs)/talks'],
  [to('MainTabNavigator', { tabScreen: 'settings' }), HOME],
  [to('ChatScreen'), HOME],
  [{ type: 'SYSTEM_ANNOUNCEMENT', chatId: 'c1' }, HOME],
  [{}, HOME],
])('a tap on a notification with %j opens %j', async (data, target) => {
  await follow(data);
  const { push, navigate } = mockRouter;
  expect([...push.mock.calls, ...navigate.mock.calls]).toEqual([[target]]);
});

test('a tap counts once, only for the user it is meant for, and only when it opened the notification', async () => {
  await follow({ type: 'NEW_CHAT_MESSAGE', chatId: 'c1' }, 'same');
  await follow({ type: 'NEW_CHAT_MESSAGE', chatId: 'c1' }, 'same');
  expect(mockRouter.push).toHaveBeenCalledTimes(1);
  await follow({ type: 'NEW_CHAT_MESSAGE', chatId: 'c2', userId: 'somebody else' });
  await follow({ type: 'NEW_CHAT_MESSAGE', chatId: 'c3' }, 'dismissed', 'dismiss');
  expect(mockRouter.push).toHaveBeenCalledTimes(1);
});

test('a tap that started the app waits for the account', async () => {
  app.unmount();
  showPreparation('pending');
  app = open();
  tap({ type: 'NEW_CHAT_MESSAGE', chatId: 'c1' });
  await act(settle);
  expect(mockRouter.push).not.toHaveBeenCalled();
  act(() => showPreparation('ready'));
  await waitFor(() => expect(mockRouter.push).toHaveBeenCalledTimes(1));
});

describe('the reward of a notification', () => {
  const claimed = () => toastState.current()?.text1;
  const reward = { type: 'point_reward', notificationId: 'n1', amount: '50' };
  const offer = () =>
    server.change(({ documents }) => documents.set(`users/${uid}/pointRewards/n1`, { amount: 50 }));
  const claim = points.callable!.onCallClaimPointReward!;
  const claims = jest.fn(claim);
  beforeEach(() => {
    claims.mockImplementation(claim);
    points.callable!.onCallClaimPointReward = claims;
  });

  test('is credited and shown, and opens no screen', async () => {
    offer();
    await follow(reward);
    expect(claimed()).toBe('You received 50 credits!');
    await follow(reward);
    expect(claimed()).toBe('These credits have already been claimed');
    await follow({ ...reward, notificationId: 'unknown' });
    expect(claimed()).toBe('Notification not found');
    expect([...mockRouter.push.mock.calls, ...mockRouter.navigate.mock.calls]).toEqual([]);
  });

  test('whose answer was lost on the way is told as credited', async () => {
    offer();
    claims.mockImplementationOnce(async (...asked) => {
      await claim(...asked);
      throw new FunctionError('unavailable', 'offline');
    });
    await follow(reward);
    expect(claimed()).toBe('You received 50 credits!');
  });

  test.each([0, -5, 'many', Infinity])('of %p is none', async (amount) => {
    await follow({ ...reward, amount });
    expect(claims).not.toHaveBeenCalled();
  });

  test('is tried twice each time that the app comes back, three times in all', async () => {
    claims.mockImplementation(() => {
      throw new FunctionError('unavailable', 'offline');
    });
    const untilTold = async () => {
      await waitFor(() => expect(claimed()).toBe('Failed to claim credits'));
      hideToast();
    };
    tap(reward);
    await untilTold();
    expect(claims).toHaveBeenCalledTimes(2);
    comeBack();
    await untilTold();
    expect(claims).toHaveBeenCalledTimes(4);
    expect(mockPhone.last).not.toBeNull();
    comeBack();
    await untilFollowed();
    expect(claims).toHaveBeenCalledTimes(6);
  });
});

test('of the notifications that the device kept for the user the newest is followed, and all are forgotten', async () => {
  const kept = (userId: string, chatId: string) => ({
    id: chatId,
    timestamp: 1,
    userId,
    data: { type: 'NEW_CHAT_MESSAGE', chatId },
  });
  const others = kept('somebody else', 'c3');
  await deviceStorage.setItem(
    'pendingNotifications',
    JSON.stringify([kept(uid, 'c1'), kept(uid, 'c2'), others]),
  );
  comeBack();
  await waitFor(async () =>
    expect(JSON.parse((await deviceStorage.getItem('pendingNotifications'))!)).toEqual([others]),
  );
  expect(mockRouter.push.mock.calls).toEqual([[chat({ id: 'c2' })]]);
});
