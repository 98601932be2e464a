import {
  getDatabase,
  limitToLast,
  onValue,
  orderByChild,
  push,
  query,
  ref,
  type DataSnapshot,
  type Query,
  type Unsubscribe,
} from '@/platform/firebase/database';
import type { DailyLoginBonusState } from '@/rules/points/dailyLoginBonus';
import { UserDocumentCache } from '@/services/account/userDocumentCache';
import { createCloudFunctionsClient } from '@/services/api';
import { auditFirebaseSnapshot, trackFirebaseSubscription } from '@/services/api/callAudit';

/** A gain or, below 0, an expense. */
export interface PointHistoryEntry {
  id: string;
  amount: number;
  reason: string;
  timestamp: number;
}

export interface NewBalance {
  newPoints: number;
}

export interface VipDailyBonus extends NewBalance {
  amount: number;
  claimedDate: string;
}

export interface DailyLoginBonusClaim extends NewBalance {
  success: boolean;
  cycleState: DailyLoginBonusState;
  amount: number;
  day: number;
}

const HISTORY_LENGTH = 100;

/** The points ledger's one way to the back end, which keeps every balance. */
export class PointRepository {
  private readonly functions = createCloudFunctionsClient();
  /** How often the back end has reported a balance. */
  reports = 0;

  async hasReceivedInitialPoints(userId: string): Promise<boolean> {
    return (await UserDocumentCache.getInstance().getField(userId, 'hasReceivedInitialPoints')) === true;
  }

  /** Tells the balance now and after every change, or that the user has none. */
  subscribeToBalance(
    userId: string,
    onBalance: (balance: number) => void,
    onError: (error: Error) => void,
    onMissing: () => void,
  ): Unsubscribe {
    const report = (snapshot: DataSnapshot) => {
      const balance: unknown = snapshot.val();
      if (!Number.isFinite(balance)) return onMissing();
      this.reports += 1;
      onBalance(balance as number);
    };
    return listen(
      'PointRepository.subscribeToBalance',
      ref(getDatabase(), `users/${userId}/points`),
      report,
      onError,
    );
  }

  /** The newest entries, latest first. */
  subscribeToPointHistory(
    userId: string,
    onEntries: (entries: PointHistoryEntry[]) => void,
    onError?: (error: Error) => void,
  ): Unsubscribe {
    const report = (snapshot: DataSnapshot) => {
      const entries: PointHistoryEntry[] = [];
      snapshot.forEach((entry) => {
        entries.push({ ...entry.val(), id: entry.key });
      });
      onEntries(entries.sort((a, b) => b.timestamp - a.timestamp));
    };
    const newest = query(historyOf(userId), orderByChild('timestamp'), limitToLast(HISTORY_LENGTH));
    return listen('PointRepository.subscribeToPointHistory', newest, report, onError);
  }

  async addPointHistoryEntry(userId: string, amount: number, reason: string): Promise<void> {
    await push(historyOf(userId), { amount, reason, timestamp: Date.now() });
  }

  claimInitialPoints(deviceId: string): Promise<unknown> {
    return this.functions.call('onCallClaimInitialPoints', { deviceId });
  }

  spendOnServer(amount: number): Promise<NewBalance> {
    return this.functions.call('onCallSpendPoints', { amount });
  }

  addOnServer(amount: number, reason: string): Promise<NewBalance> {
    return this.functions.call('onCallAddPoints', { amount, reason });
  }

  claimNotificationReward(notificationId: string, amount: number): Promise<{ success: boolean }> {
    return this.functions.call('onCallClaimPointReward', { notificationId, amount });
  }

  claimVipDailyBonus(): Promise<VipDailyBonus> {
    return this.functions.call('onCallClaimVipDailyBonus');
  }

  claimDailyLoginBonus(): Promise<DailyLoginBonusClaim> {
    return this.functions.call('onCallClaimDailyLoginBonus');
  }
}

const historyOf = (userId: string) => ref(getDatabase(), `users/${userId}/pointHistory`);

function listen(
  caller: string,
  place: Query,
  onData: (snapshot: DataSnapshot) => void,
  onError?: (error: Error) => void,
): Unsubscribe {
  const meta = { database: 'rtdb', operation: 'onValue', caller } as const;
  return trackFirebaseSubscription(meta, () => onValue(place, auditFirebaseSnapshot(meta, onData), onError));
}
