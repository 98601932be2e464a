import { resolveConsistentAxisValues, ZERO_AXIS_VALUES } from '@/constants/intimacyAxes';

import { calculateIntimacyLevel } from './intimacy';

/** `users/{uid}/relationships/{targetId}`: how close the user and one character are. */
export interface RelationshipRecord {
  /** The sum of the five axes. */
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
  /** The device's own date, like the one below. */
  lastMessageDate: string;
  lastSpecialTopicDate: string | null;
}

/** By chat session, or by speaker where a chat has none. */
export type Relationships = Record<string, RelationshipRecord>;

const DEFAULT_RELATIONSHIP_DATA: Readonly<RelationshipRecord> = {
  intimacy: 0,
  axisValues: [...ZERO_AXIS_VALUES],
  lastInteracted: '',
  interactionCount: 0,
  conversationLength: 0,
  level: 0,
  streakDays: 0,
  lastStreakCheck: '',
  lastConversationDate: '',
  dailyMessageCount: 0,
  lastMessageDate: '',
  lastSpecialTopicDate: null,
};

/** The level always follows from the points, and so do axes that don't add up to them. */
export function readRelationship(
  stored: Partial<Record<keyof RelationshipRecord, any>> | null | undefined,
): RelationshipRecord {
  const intimacy = stored?.intimacy || 0;
  return {
    ...DEFAULT_RELATIONSHIP_DATA,
    ...stored,
    intimacy,
    axisValues: resolveConsistentAxisValues(stored?.axisValues, intimacy),
    level: calculateIntimacyLevel(intimacy),
  };
}

/** Whose relationship it is: every chat session has its own. */
export interface RelationshipTarget {
  sessionId?: string | null;
  speakerId?: string | null;
}

export const findTargetId = ({ sessionId, speakerId }: RelationshipTarget): string | null =>
  sessionId || speakerId || null;
