import { NotificationType } from '@/constants/notifications';

import type { NotificationPayload } from './storedNotification';

const CHAT_TYPES: unknown[] = [
  NotificationType.NEW_CHAT_MESSAGE,
  NotificationType.CHAT_NOTIFICATION,
  NotificationType.MANUAL_NOTIFICATION,
  'chat_notification',
  'manual_notification',
];

const HOME = '/(tabs)/(home)';
const TABS = ['create', 'talks', 'voice-clone', 'mypage'] as const;

/** The screen to which a notification leads: home, when it names no other. */
export function notificationTarget(data: NotificationPayload) {
  const { type, chatId, speakerStyleId, tabScreen } = data;
  const screen = type === NotificationType.SCREEN_NAVIGATION ? data.screen : undefined;
  if (chatId && (screen === 'ChatScreen' || CHAT_TYPES.includes(type))) {
    const params = speakerStyleId ? { id: chatId, speakerStyleId } : { id: chatId };
    return { pathname: '/chat/[id]', params } as const;
  }
  if (screen === 'PointDetailScreen') return '/points';
  const tab = screen === 'MainTabNavigator' && TABS.find((name) => name === tabScreen);
  return tab ? (`/(tabs)/${tab}` as const) : HOME;
}
