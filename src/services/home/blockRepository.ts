import { collection, getFirestore } from '@/platform/firebase/firestore';
import type { BlockedUser } from '@/rules/home/blockedUser';
import { timestampToMillis } from '@/rules/shared/timestamps';
import { audited } from '@/services/api/audited';

/** Whom the user has blocked, the latest first. */
export async function getBlockedUsers(userId: string): Promise<BlockedUser[]> {
  const blocked = collection(getFirestore(), 'users', userId, 'blockedUsers');
  const { docs } = await audited('getBlockedUsers').getDocs(blocked);
  return docs
    .map((found) => ({
      blockedUserId: found.id,
      blockedNickname: found.data().blockedNickname || '',
      blockedAt: timestampToMillis(found.data().blockedAt, 0),
    }))
    .sort((a, b) => b.blockedAt - a.blockedAt);
}
