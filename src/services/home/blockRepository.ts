import { collection, doc, getFirestore, serverTimestamp } from '@/platform/firebase/firestore';
import type { BlockedUser } from '@/rules/home/blockedUser';
import { TaskQueue } from '@/rules/shared/taskQueue';
import { timestampToMillis } from '@/rules/shared/timestamps';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';

const at = (operation: string) => audited(`services/repositories/BlockRepository:${operation}`);
const blockedUsers = ({ userId }: AccountScope) =>
  collection(getFirestore(), 'users', userId, 'blockedUsers');

const queue = new TaskQueue();
/** In turn: a list that was read before somebody was blocked must not be known after it. */
const inTurn = <T>(account: AccountScope, work: () => Promise<T>) =>
  queue.run(account.userId, () => whileCurrent(account, work));

/** Whom the user has blocked, the latest first. */
export const getBlockedUsers = (account: AccountScope): Promise<BlockedUser[]> =>
  inTurn(account, async () => {
    // Without a connection the device's own copy may be empty, and everybody would be shown again.
    const { docs } = await at('getBlockedUsers').getDocsFromServer(blockedUsers(account));
    return docs
      .map((found) => ({
        blockedUserId: found.id,
        blockedNickname: found.data().blockedNickname || '',
        blockedAt: timestampToMillis(found.data().blockedAt, 0),
      }))
      .sort((a, b) => b.blockedAt - a.blockedAt);
  });

export const blockUser = (
  account: AccountScope,
  { blockedUserId, blockedNickname }: Omit<BlockedUser, 'blockedAt'>,
): Promise<void> =>
  inTurn(account, () =>
    at('blockUser').setDoc(doc(blockedUsers(account), blockedUserId), {
      blockedUserId,
      blockedNickname,
      blockedAt: serverTimestamp(),
    }),
  );

export const unblockUser = (account: AccountScope, blockedUserId: string): Promise<void> =>
  inTurn(account, () => at('unblockUser').deleteDoc(doc(blockedUsers(account), blockedUserId)));
