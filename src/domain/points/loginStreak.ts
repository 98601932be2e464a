import { getCurrentJstDateString } from '@/constants/japanTime';
import type { StreakUpdate } from '@/rules/points/functions';
import { applyInteraction } from '@/rules/relationship/gains';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { UserDocumentCache } from '@/services/account/userDocumentCache';
import { callFunction } from '@/services/api';
import { changeAllRelationships } from '@/services/relationship/relationshipService';
import { logger } from '@/services/shared/logger';
import { updateConsecutiveLogin } from '@/state/slices/authSlice';
import { relationshipActions } from '@/state/slices/relationshipSlice';
import { store } from '@/state/store';

interface Streak {
  consecutiveLoginDays: number;
  /** The Japan date, YYYY-MM-DD. */
  lastLoginDate: string;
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

async function countToday(account: AccountScope): Promise<StreakUpdate> {
  const update = await callFunction(account, 'onCallUpdateStreak');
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
  async execute(account: AccountScope): Promise<void> {
    const { userId } = account;
    const show = ({ consecutiveLoginDays, lastLoginDate }: Streak) =>
      store.dispatch(updateConsecutiveLogin({ consecutiveLoginDays, lastLoginDate }));

    const known = await whileCurrent(account, () => readStreak(userId));
    if (known) show(known);
    if (known?.lastLoginDate === getCurrentJstDateString()) return;

    const update = await countToday(account);
    UserDocumentCache.getInstance().invalidate(userId);
    show(update);
    if (update.updated && update.consecutiveLoginDays) {
      await this.addBonus(account, update.consecutiveLoginDays);
    }
  }

  private async addBonus(account: AccountScope, streakDays: number): Promise<void> {
    const relationships = await changeAllRelationships(account, (record) =>
      applyInteraction(record, 'daily_login', { streakDays }),
    );
    store.dispatch(relationshipActions.applyLoginBonus(relationships));
  }
}

let initializeStreak: InitializeStreakUseCase | undefined;
export const getInitializeStreakUseCase = () => (initializeStreak ??= new InitializeStreakUseCase());
