/** The `type` in the data of a push notification. */
export const NotificationType = {
  NEW_CHAT_MESSAGE: 'NEW_CHAT_MESSAGE',
  CHAT_NOTIFICATION: 'CHAT_NOTIFICATION',
  MANUAL_NOTIFICATION: 'MANUAL_NOTIFICATION',
  SYSTEM_ANNOUNCEMENT: 'SYSTEM_ANNOUNCEMENT',
  POINT_REWARD: 'point_reward',
  SCREEN_NAVIGATION: 'screen_navigation',
} as const;

export type NotificationType = (typeof NotificationType)[keyof typeof NotificationType];
