import {
  AccountInitializationOwnerRepository,
  isOwnerChanged,
  OWNER_CHANGED,
  whileCurrent,
  type Check,
} from '@/services/account/accountOwner';

const owner = new AccountInitializationOwnerRepository();

export const currentUserId = (): string => owner.currentUser()?.uid ?? '';

/** Whether this account stays the signed-in one. */
export const captureAccount = (userId: string): Check => owner.captureSession(userId, () => true).isCurrent;

/** The outcome reaches only the account that made the claim. `code` tells the caller that there is nothing to show. */
export async function claimFor<T>(
  userId: string,
  claim: () => Promise<T>,
  code: string = OWNER_CHANGED,
): Promise<T> {
  try {
    return await whileCurrent(captureAccount(userId), claim);
  } catch (error) {
    throw isOwnerChanged(error) ? new Error(code) : error;
  }
}
