import type { BlockedUser } from '@/rules/home/blockedUser';
import * as repository from '@/services/home/blockRepository';
import { createOwnedRequest } from '@/state/ownedRequest';

const ownerChanged = 'BLOCK_OWNER_CHANGED';

export const fetchBlockedUsers = createOwnedRequest('block', 'fetchBlockedUsers', {
  work: (account) => repository.getBlockedUsers(account),
  ownerChanged,
  failed: 'BLOCK_READ_FAILED',
});

export const blockUser = createOwnedRequest('block', 'blockUser', {
  async work(account, user: Omit<BlockedUser, 'blockedAt'>): Promise<BlockedUser> {
    if (user.blockedUserId === account.userId) throw new Error('BLOCK_SELF');
    await repository.blockUser(account, user);
    return { ...user, blockedAt: Date.now() };
  },
  ownerChanged,
  failed: 'BLOCK_FAILED',
});

export const unblockUser = createOwnedRequest('block', 'unblockUser', {
  async work(account, blockedUserId: string) {
    await repository.unblockUser(account, blockedUserId);
    return blockedUserId;
  },
  ownerChanged,
  failed: 'UNBLOCK_FAILED',
});
