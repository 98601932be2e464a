import {
  getDatabase,
  limitToLast,
  orderByChild,
  query,
  ref,
  type DataSnapshot,
  type Unsubscribe,
} from '@/platform/firebase/database';
import type { AccountScope } from '@/services/account/accountScope';
import { UserDocumentCache } from '@/services/account/userDocumentCache';
import { audited } from '@/services/api/audited';

/** A gain or, below 0, an expense. */
export interface PointHistoryEntry {
  id: string;
  amount: number;
  reason: string;
  timestamp: number;
}

const HISTORY_LENGTH = 100;

/** What the back end's points ledger tells of balances and their history. */
export class PointRepository {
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
}

let repository: PointRepository | undefined;
export const getPointRepository = () => (repository ??= new PointRepository());

const historyOf = ({ userId }: AccountScope) => ref(getDatabase(), `users/${userId}/pointHistory`);
