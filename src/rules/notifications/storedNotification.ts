/** What a push notification carries for the app. */
export interface NotificationPayload {
  type?: string;
  /** The addressee. */
  userId?: string;
  chatId?: string;
  speakerId?: string;
  speakerStyleId?: string;
  screen?: string;
  tabScreen?: string;
  /** The reward to claim. */
  notificationId?: string;
  amount?: number | string;
}

export interface StoredNotification {
  id: string;
  timestamp: number;
  userId: string;
  data: NotificationPayload;
  read?: boolean;
}
