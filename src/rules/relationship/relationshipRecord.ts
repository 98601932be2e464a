/** How close the user and one character are; `intimacy` is the sum of the five axes. */
export interface RelationshipRecord {
  intimacy: number;
  axisValues: number[];
  /** ISO time of the last counted interaction. */
  lastInteracted: string;
  interactionCount: number;
  conversationLength: number;
  /** 0 (stranger) to 5 (soulmate). */
  level: number;
  streakDays: number;
  lastStreakCheck: string;
  lastConversationDate: string;
  dailyMessageCount: number;
  lastMessageDate: string;
  lastSpecialTopicDate: string | null;
}
