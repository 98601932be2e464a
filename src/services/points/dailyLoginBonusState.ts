import { deviceStorage } from '@/platform/deviceStorage';
import { doc, getDoc, getFirestore } from '@/platform/firebase/firestore';
import { trackFirebaseCall } from '@/services/api/callAudit';
import { logger } from '@/services/shared/logger';
import { isRecord } from '@/services/shared/values';

/** The user's cycle of login bonuses. The back end writes it; all dates are days in Japan, YYYY-MM-DD. */
export interface DailyLoginBonusState {
  cycleStartDate: string;
  /** From 1, ascending, each once. */
  claimedDays: number[];
  lastClaimedDate?: string;
}

interface CachedState {
  version: 1;
  ownerId: string;
  state: DailyLoginBonusState;
}

function isDate(value: unknown): value is string {
  if (typeof value !== 'string' || !/^\d{4}-\d{2}-\d{2}$/.test(value)) return false;
  const time = Date.parse(value);
  // Some engines read the 30th of February as a day in March.
  return !Number.isNaN(time) && new Date(time).toISOString().startsWith(value);
}

const isCycleDay = (value: unknown): value is number =>
  Number.isInteger(value) && (value as number) >= 1 && (value as number) <= 12;

export function parseDailyLoginBonusState(value: unknown): DailyLoginBonusState | undefined {
  if (!isRecord(value)) return undefined;
  const { cycleStartDate, claimedDays } = value;
  const lastClaimedDate = value.lastClaimedDate ?? undefined;
  if (!isDate(cycleStartDate) || !Array.isArray(claimedDays) || !claimedDays.every(isCycleDay))
    return undefined;
  if (lastClaimedDate !== undefined && !isDate(lastClaimedDate)) return undefined;
  return {
    cycleStartDate,
    claimedDays: [...new Set(claimedDays)].sort((a, b) => a - b),
    ...(lastClaimedDate && { lastClaimedDate }),
  };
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
