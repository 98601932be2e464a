import { deviceStorage } from '@/platform/deviceStorage';
import { doc, getDoc, getFirestore } from '@/platform/firebase/firestore';
import { parseDailyLoginBonusState, type DailyLoginBonusState } from '@/rules/points/dailyLoginBonus';
import { isRecord } from '@/rules/shared/values';
import { trackFirebaseCall } from '@/services/api/callAudit';
import { logger } from '@/services/shared/logger';

interface CachedState {
  version: 1;
  ownerId: string;
  state: DailyLoginBonusState;
}

/** Read directly: a cached user document would show a claimed bonus as open. */
export async function readDailyLoginBonusState(userId: string): Promise<DailyLoginBonusState | undefined> {
  try {
    const snapshot = await trackFirebaseCall(
      { database: 'firestore', operation: 'getDoc', caller: 'readDailyLoginBonusState' },
      () => getDoc(doc(getFirestore(), 'users', userId)),
      (found) => (found.exists() ? 1 : 0),
    );
    return parseDailyLoginBonusState(snapshot.data()?.dailyLoginBonusState);
  } catch (error) {
    logger.error('DAILY_BONUS_SERVER_STATE_READ_FAILED', error);
    return undefined;
  }
}

const cacheKey = (userId: string) => `dailyLoginBonusState:v1:${encodeURIComponent(userId)}`;

/** The device's copy, for when the document can't be read. */
export async function getCachedLoginBonusState(userId: string): Promise<DailyLoginBonusState | undefined> {
  try {
    const cached: unknown = JSON.parse((await deviceStorage.getItem(cacheKey(userId))) ?? 'null');
    if (isRecord(cached) && cached.version === 1 && cached.ownerId === userId) {
      return parseDailyLoginBonusState(cached.state);
    }
  } catch (error) {
    logger.error('DAILY_BONUS_CACHE_READ_FAILED', error);
  }
  return undefined;
}

export async function cacheLoginBonusState(userId: string, state: DailyLoginBonusState): Promise<void> {
  const cached: CachedState = { version: 1, ownerId: userId, state };
  try {
    await deviceStorage.setItem(cacheKey(userId), JSON.stringify(cached));
  } catch (error) {
    logger.error('DAILY_BONUS_CACHE_WRITE_FAILED', error);
  }
}
