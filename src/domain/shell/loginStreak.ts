import { addAxisValues, distributeAxisBonus, sumAxisValues } from '@/constants/intimacyAxes';
import { getCurrentJstDateString } from '@/constants/japanTime';
import { calculateIntimacyLevel } from '@/rules/relationship/intimacy';
import { whileCurrent, type AccountScope } from '@/services/account/accountOwner';
import { UserDocumentCache } from '@/services/account/userDocumentCache';
import { createCloudFunctionsClient } from '@/services/api';
import {
  batchUpsertRelationships,
  fetchAllRelationships,
  type Relationships,
} from '@/services/relationship/relationshipService';
import { logger } from '@/services/shared/logger';
import { updateConsecutiveLogin } from '@/state/slices/authSlice';
import { relationshipActions } from '@/state/slices/relationshipSlice';
import { store } from '@/state/store';

interface Streak {
  consecutiveLoginDays: number;
  /** The Japan date, YYYY-MM-DD. */
  lastLoginDate: string;
}

interface StreakUpdate extends Streak {
  success: boolean;
  /** Today had not been counted before. */
  updated: boolean;
}

const COMFORT = 3;
/** By days in a row; more days bring no more. */
const STREAK_BONUS = [2, 3, 5, 7, 10, 12, 14, 16, 18, 20];

/** Every character grows closer to a user who comes back, and more so with every day in a row. */
export function applyLoginBonus(relationships: Relationships, streakDays: number): Relationships {
  const streakBonus = STREAK_BONUS[Math.min(streakDays, STREAK_BONUS.length) - 1] ?? 0;
  const gain = addAxisValues(distributeAxisBonus(1, COMFORT), distributeAxisBonus(streakBonus, 'all'));
  const closer = Object.entries(relationships).map(([targetId, record]) => {
    const axisValues = addAxisValues(record.axisValues, gain);
    const intimacy = sumAxisValues(axisValues);
    const interactionCount = record.interactionCount + 1;
    const level = calculateIntimacyLevel(intimacy);
    return [targetId, { ...record, axisValues, intimacy, interactionCount, level }] as const;
  });
  return Object.fromEntries(closer);
}

async function readStreak(userId: string): Promise<Streak | null> {
  try {
    const user = await UserDocumentCache.getInstance().get(userId);
    const { consecutiveLoginDays: days, lastLoginDate: date } = user ?? {};
    return {
      consecutiveLoginDays: typeof days === 'number' ? days : 0,
      lastLoginDate: typeof date === 'string' ? date : '',
    };
  } catch (error) {
    logger.warn('LOGIN_STREAK_READ_FAILED', error);
    return null;
  }
}

async function countToday(): Promise<StreakUpdate> {
  const update = await createCloudFunctionsClient().call<StreakUpdate | null>('onCallUpdateStreak');
  const isValid =
    update?.success === true &&
    typeof update.updated === 'boolean' &&
    Number.isSafeInteger(update.consecutiveLoginDays) &&
    update.consecutiveLoginDays >= 0 &&
    /^\d{4}-\d\d-\d\d$/.test(update.lastLoginDate);
  if (!isValid) throw new Error('LOGIN_STREAK_ANSWER_INVALID');
  return update;
}

/** Has the back end count the day, once, and brings the user closer to the characters for it. */
export class InitializeStreakUseCase {
  async execute(scope: AccountScope): Promise<void> {
    const { userId, isCurrent } = scope;
    const show = ({ consecutiveLoginDays, lastLoginDate }: Streak) =>
      store.dispatch(updateConsecutiveLogin({ consecutiveLoginDays, lastLoginDate }));

    const known = await whileCurrent(isCurrent, () => readStreak(userId));
    if (known) show(known);
    if (known?.lastLoginDate === getCurrentJstDateString()) return;

    const update = await whileCurrent(isCurrent, countToday);
    UserDocumentCache.getInstance().invalidate(userId);
    show(update);
    if (update.updated && update.consecutiveLoginDays) {
      await this.addBonus(update.consecutiveLoginDays, scope);
    }
  }

  private async addBonus(streakDays: number, scope: AccountScope): Promise<void> {
    const relationships = applyLoginBonus(await fetchAllRelationships(scope), streakDays);
    if (!Object.keys(relationships).length) return;
    await batchUpsertRelationships(relationships, scope);
    store.dispatch(relationshipActions.applyLoginBonus(relationships));
  }
}
