import { getBlockedUsers } from '@/services/home/blockRepository';
import { createOwnedRequest } from '@/state/ownedRequest';

export const fetchBlockedUsers = createOwnedRequest('block', 'fetchBlockedUsers', {
  work: ({ userId }) => getBlockedUsers(userId),
  ownerChanged: 'BLOCK_OWNER_CHANGED',
  failed: 'BLOCK_READ_FAILED',
});
