import {
  addAxisValues,
  distributeAxisBonus,
  sumAxisValues,
  ZERO_AXIS_VALUES,
  type AxisTarget,
} from '@/constants/intimacyAxes';
import { getLocalDateString } from '@/rules/shared/localDates';

import { calculateIntimacyLevel } from './intimacy';
import type { RelationshipRecord } from './relationshipRecord';

export type IntimacyInteractionType =
  'message' | 'daily_login' | 'streak_bonus' | 'ai_question_answered' | 'special_topic' | 'level_up' | 'gift';

export interface InteractionDetails {
  /** Days in a row on which the user came. */
  streakDays?: number;
  /** What a gift brings, and where. */
  intimacyBonus?: number;
  axisTarget?: AxisTarget;
}

const MESSAGES_THAT_COUNT = 20;
/** By days in a row; more days bring no more. */
const STREAK_BONUS = [2, 3, 5, 7, 10, 12, 14, 16, 18, 20];

const TARGETS: Record<Exclude<IntimacyInteractionType, 'gift'>, AxisTarget> = {
  message: 0,
  daily_login: 3,
  streak_bonus: 'all',
  ai_question_answered: 4,
  special_topic: 2,
  level_up: 'all',
};

const messagesOfDay = ({ lastMessageDate, dailyMessageCount }: RelationshipRecord, today: string) =>
  (lastMessageDate === today ? dailyMessageCount : 0) + 1;

function calculateIntimacyIncrease(
  type: IntimacyInteractionType,
  record: RelationshipRecord,
  { streakDays, intimacyBonus }: InteractionDetails = {},
  now = Date.now(),
): number {
  const today = getLocalDateString(now);
  switch (type) {
    case 'message':
      return messagesOfDay(record, today) <= MESSAGES_THAT_COUNT ? 1 : 0;
    case 'daily_login':
      return 1;
    case 'streak_bonus':
      return STREAK_BONUS[Math.min(streakDays || 1, STREAK_BONUS.length) - 1]!;
    case 'ai_question_answered':
      return 3;
    case 'special_topic':
      return record.lastSpecialTopicDate === today ? 0 : 5;
    case 'level_up':
      return 20;
    case 'gift':
      return intimacyBonus || 0;
  }
}

function calculateIntimacyAxisDeltas(
  type: IntimacyInteractionType,
  record: RelationshipRecord,
  details: InteractionDetails = {},
  now = Date.now(),
): number[] {
  const points = calculateIntimacyIncrease(type, record, details, now);
  const target = type === 'gift' ? (details.axisTarget ?? 'all') : TARGETS[type];
  return points > 0 ? distributeAxisBonus(points, target) : [...ZERO_AXIS_VALUES];
}

/**
 * The record after something has brought the two closer. For whoever comes back every day in a row the daily login
 * counts more; it is no talk, so it leaves the time of the last one.
 */
export function applyInteraction(
  record: RelationshipRecord,
  type: IntimacyInteractionType,
  details: InteractionDetails = {},
  now = Date.now(),
): RelationshipRecord {
  const today = getLocalDateString(now);
  const deltasOf = (each: IntimacyInteractionType) => calculateIntimacyAxisDeltas(each, record, details, now);
  let axisValues = addAxisValues(record.axisValues, deltasOf(type));
  if (type === 'daily_login') axisValues = addAxisValues(axisValues, deltasOf('streak_bonus'));
  const intimacy = sumAxisValues(axisValues);
  return {
    ...record,
    axisValues,
    intimacy,
    level: calculateIntimacyLevel(intimacy),
    interactionCount: record.interactionCount + 1,
    ...(type !== 'daily_login' && { lastInteracted: new Date(now).toISOString() }),
    ...(type === 'message' && {
      dailyMessageCount: messagesOfDay(record, today),
      lastMessageDate: today,
    }),
    ...(type === 'special_topic' && { lastSpecialTopicDate: today }),
  };
}
