import { deviceStorage } from '@/platform/deviceStorage';
import { doc, getFirestore } from '@/platform/firebase/firestore';
import { parseDailyLoginBonusState, type DailyLoginBonusState } from '@/rules/points/dailyLoginBonus';
import { isRecord } from '@/rules/shared/values';
import type { AccountScope } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';
import { logger } from '@/services/shared/logger';

interface CachedState {
  version: 1;
  ownerId: string;
  state: DailyLoginBonusState;
}

/** Read directly: a cached user document would show a claimed bonus as open. */
async function readDailyLoginBonusState({ userId }: AccountScope): Promise<DailyLoginBonusState | undefined> {
  try {
    const snapshot = await audited('readDailyLoginBonusState').getDoc(doc(getFirestore(), 'users', userId));
    return parseDailyLoginBonusState(snapshot.data()?.dailyLoginBonusState);
  } catch (error) {
    logger.error('DAILY_BONUS_SERVER_STATE_READ_FAILED', error);
    return undefined;
  }
}

const cacheKey = ({ userId }: AccountScope) => `dailyLoginBonusState:v1:${encodeURIComponent(userId)}`;

/** The device's copy, for when the document can't be read. */
async function getCachedLoginBonusState(account: AccountScope): Promise<DailyLoginBonusState | undefined> {
  try {
    const cached: unknown = JSON.parse((await deviceStorage.getItem(cacheKey(account))) ?? 'null');
    if (isRecord(cached) && cached.version === 1 && cached.ownerId === account.userId) {
      return parseDailyLoginBonusState(cached.state);
    }
  } catch (error) {
    logger.error('DAILY_BONUS_CACHE_READ_FAILED', error);
  }
  return undefined;
}

export async function cacheLoginBonusState(
  account: AccountScope,
  state: DailyLoginBonusState,
): Promise<void> {
  const cached: CachedState = { version: 1, ownerId: account.userId, state };
  try {
    await deviceStorage.setItem(cacheKey(account), JSON.stringify(cached));
  } catch (error) {
    logger.error('DAILY_BONUS_CACHE_WRITE_FAILED', error);
  }
}

/** The cycle as the back end has it, or as the device last knew it; undefined before the first claim. */
export async function getLoginBonusCycle(account: AccountScope): Promise<DailyLoginBonusState | undefined> {
  const state = await readDailyLoginBonusState(account);
  if (!state) return getCachedLoginBonusState(account);
  await cacheLoginBonusState(account, state);
  return state;
}
