import { doc, getFirestore } from '@/platform/firebase/firestore';
import { normalizeProfileData } from '@/rules/account/declinedAnswers';
import { readProfileFields } from '@/rules/account/profileFields';
import type { UserProfile } from '@/rules/account/user';
import { mayConfirmAge } from '@/rules/safety/contentPolicy';
import { readPolicyUser } from '@/rules/safety/policyUser';
import { stripUndefinedDeep } from '@/rules/shared/cleanData';
import { audited } from '@/services/api/audited';
import { logger } from '@/services/shared/logger';
import { withTimeout } from '@/services/shared/withTimeout';

import { isOwnerChanged, whileCurrent, type AccountScope } from './accountScope';
import { UserDocumentCache } from './userDocumentCache';

export async function readProfile(account: AccountScope): Promise<UserProfile> {
  const data = await orFail(account, 'Failed to load profile', () =>
    UserDocumentCache.getInstance().get(account.userId),
  );
  return normalizeProfileData(readProfileFields(data));
}

/**
 * Keeps the given answers as they are, also the declined ones, and tells them as they will be read. Whoever can't be
 * an adult by them gets the safe filter with the same write, and has to confirm the age anew should they change.
 */
export async function saveProfile<T extends Partial<UserProfile>>(
  account: AccountScope,
  answers: T,
): Promise<T> {
  const saved = stripUndefinedDeep(answers);
  const isMinor = 'age' in saved && !mayConfirmAge(readPolicyUser(saved));
  const changes = {
    ...saved,
    ...(isMinor && { preferences: { safeFilterEnabled: true, ageConfirmed: false } }),
  };
  await orFail(account, 'Failed to save profile', async () => {
    const user = doc(getFirestore(), 'users', account.userId);
    try {
      // Without a connection there may be neither an answer nor an error.
      await withTimeout(audited('saveProfile').setDoc(user, changes, { merge: true }));
    } finally {
      UserDocumentCache.getInstance().invalidate(account.userId);
    }
  });
  return normalizeProfileData(saved);
}

async function orFail<T>(account: AccountScope, message: string, work: () => Promise<T>): Promise<T> {
  try {
    return await whileCurrent(account, work);
  } catch (error) {
    if (isOwnerChanged(error)) throw error;
    logger.error('PROFILE_ACCESS_FAILED', error);
    throw new Error(message, { cause: error });
  }
}
