import {
  getDatabase,
  limitToLast,
  orderByChild,
  query,
  ref,
  type DataSnapshot,
  type Unsubscribe,
} from '@/platform/firebase/database';
import type {
  DailyLoginBonusClaim,
  NewBalance,
  Payment,
  PointFunctions,
  VipDailyBonus,
} from '@/rules/points/functions';
import type { AccountScope } from '@/services/account/accountScope';
import { UserDocumentCache } from '@/services/account/userDocumentCache';
import { createCloudFunctionsClient } from '@/services/api';
import { audited } from '@/services/api/audited';

/** A gain or, below 0, an expense. */
export interface PointHistoryEntry {
  id: string;
  amount: number;
  reason: string;
  timestamp: number;
}

const HISTORY_LENGTH = 100;

/** The points ledger's one way to the back end, which keeps every balance. */
export class PointRepository {
  private readonly functions = createCloudFunctionsClient<PointFunctions>();
  /** How often the back end has reported a balance. */
  reports = 0;

  async hasReceivedInitialPoints({ userId }: AccountScope): Promise<boolean> {
    return (await UserDocumentCache.getInstance().getField(userId, 'hasReceivedInitialPoints')) === true;
  }

  /** Tells the balance now and after every change, or that the user has none. */
  subscribeToBalance(
    { userId }: AccountScope,
    onBalance: (balance: number) => void,
    onError: (error: Error) => void,
    onMissing: () => void,
  ): Unsubscribe {
    const report = (snapshot: DataSnapshot) => {
      const points: unknown = snapshot.val();
      if (!Number.isFinite(points)) return onMissing();
      this.reports += 1;
      onBalance(points as number);
    };
    const balance = ref(getDatabase(), `users/${userId}/points`);
    return audited('PointRepository.subscribeToBalance').onValue(balance, report, onError);
  }

  /** The newest entries, latest first. */
  subscribeToPointHistory(
    account: AccountScope,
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
    const newest = query(historyOf(account), orderByChild('timestamp'), limitToLast(HISTORY_LENGTH));
    return audited('PointRepository.subscribeToPointHistory').onValue(newest, report, onError);
  }

  async addPointHistoryEntry(account: AccountScope, amount: number, reason: string): Promise<void> {
    const entry = { amount, reason, timestamp: Date.now() };
    await audited('PointRepository.addPointHistoryEntry').push(historyOf(account), entry);
  }

  claimInitialPoints(deviceId: string): Promise<unknown> {
    return this.functions.call('onCallClaimInitialPoints', { deviceId });
  }

  spendOnServer(amount: number, paymentId?: string): Promise<Payment> {
    return this.functions.call('onCallSpendPoints', { amount, ...(paymentId && { paymentId }) });
  }

  addOnServer(amount: number, reason: string, paymentId?: string): Promise<NewBalance> {
    return this.functions.call('onCallAddPoints', { amount, reason, ...(paymentId && { paymentId }) });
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

let repository: PointRepository | undefined;
export const getPointRepository = () => (repository ??= new PointRepository());

const historyOf = ({ userId }: AccountScope) => ref(getDatabase(), `users/${userId}/pointHistory`);
