import type { NotificationResponse } from 'expo-notifications';

/** What the user did with a notification. */
export interface NotificationTap {
  id: string;
  /** Opened the notification itself, rather than dismissing it or taking one of its actions. */
  opened: boolean;
  action: string;
  /** Comes from outside. */
  data: unknown;
}

/** Not at the start of the app, which doesn't need it. */
const library = () => require('expo-notifications') as typeof import('expo-notifications');

function tapOf({ actionIdentifier, notification }: NotificationResponse): NotificationTap {
  const { identifier, content } = notification.request;
  return {
    id: identifier,
    opened: actionIdentifier === library().DEFAULT_ACTION_IDENTIFIER,
    action: actionIdentifier,
    data: content.data,
  };
}

/** Tells of taps while the app runs, and has notifications shown that arrive meanwhile. */
export function onNotificationTap(listener: (tap: NotificationTap) => void): () => void {
  const notifications = library();
  notifications.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: false,
    }),
  });
  const subscription = notifications.addNotificationResponseReceivedListener((response) =>
    listener(tapOf(response)),
  );
  return () => subscription.remove();
}

/** The last tap that nobody has cleared; the phone also keeps the one that started the app. */
export function lastNotificationTap(): NotificationTap | null {
  const response = library().getLastNotificationResponse();
  return response ? tapOf(response) : null;
}

/** A newer tap stays. */
export function clearNotificationTap({ id, action }: NotificationTap): void {
  const last = lastNotificationTap();
  if (last?.id === id && last.action === action) library().clearLastNotificationResponse();
}
