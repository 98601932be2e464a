export interface ReadStatusCounts {
  totalUnreadCount: number;
  /** By chat; chats without unread messages are left out. */
  unreadCounts: Record<string, number>;
}
