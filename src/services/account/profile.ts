import { doc, getFirestore, type DocumentData } from '@/platform/firebase/firestore';
import { normalizeProfileData } from '@/rules/account/declinedAnswers';
import type { UserProfile } from '@/rules/account/user';
import { stripUndefinedDeep } from '@/rules/shared/cleanData';
import { audited } from '@/services/api/audited';
import { logger } from '@/services/shared/logger';

import { isOwnerChanged, whileCurrent, type AccountScope } from './accountScope';
import { UserDocumentCache } from './userDocumentCache';

const text = (value: unknown) => (typeof value === 'string' ? value : '');

export const readProfileFields = (data: DocumentData | null): UserProfile => ({
  name: text(data?.name),
  gender: text(data?.gender),
  age: text(data?.age),
  job: text(data?.job),
  hobbies: text(data?.hobbies),
  description: text(data?.description),
});

export async function readProfile(account: AccountScope): Promise<UserProfile> {
  const data = await orFail(account, 'Failed to load profile', () =>
    UserDocumentCache.getInstance().get(account.userId),
  );
  return normalizeProfileData(readProfileFields(data));
}

/** Keeps the answers as they were given, also the declined ones. */
export async function saveProfile(account: AccountScope, profile: UserProfile): Promise<UserProfile> {
  const saved = stripUndefinedDeep(profile);
  await orFail(account, 'Failed to save profile', async () => {
    try {
      await audited('saveProfile').setDoc(doc(getFirestore(), 'users', account.userId), saved, {
        merge: true,
      });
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
