import { getAuth } from '@/platform/firebase/auth';
import { doc, getFirestore, setDoc, type DocumentData } from '@/platform/firebase/firestore';
import { normalizeProfileData } from '@/rules/account/declinedAnswers';
import type { UserProfile } from '@/rules/account/user';
import { stripUndefinedDeep } from '@/rules/shared/cleanData';
import { logger } from '@/services/shared/logger';

import { isOwnerChanged, whileCurrent, type AccountScope } from './accountOwner';
import { captureOwner } from './currentOwner';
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

/** The signed-in user's profile. A given user id or scope must be that user's. */
export class ProfileRepository {
  private static instance?: ProfileRepository;

  static getInstance(): ProfileRepository {
    return (this.instance ??= new ProfileRepository());
  }

  async getUserProfile(uid?: string, scope?: AccountScope): Promise<UserProfile> {
    const owner = captureProfileOwner(uid, scope);
    const data = await orFail(owner, 'Failed to load profile', () =>
      UserDocumentCache.getInstance().get(owner.userId),
    );
    return normalizeProfileData(readProfileFields(data));
  }

  /** Keeps the answers as they were given, also the declined ones. */
  async saveUserProfile(profile: UserProfile, uid?: string, scope?: AccountScope): Promise<UserProfile> {
    const owner = captureProfileOwner(uid, scope);
    const saved = stripUndefinedDeep(profile);
    await orFail(owner, 'Failed to save profile', async () => {
      try {
        await setDoc(doc(getFirestore(), 'users', owner.userId), saved, { merge: true });
      } finally {
        UserDocumentCache.getInstance().invalidate(owner.userId);
      }
    });
    return normalizeProfileData(saved);
  }
}

function captureProfileOwner(uid = getAuth().currentUser?.uid, scope?: AccountScope): AccountScope {
  try {
    return captureOwner(uid ?? '', scope);
  } catch {
    throw new Error('User not authenticated');
  }
}

async function orFail<T>(owner: AccountScope, message: string, work: () => Promise<T>): Promise<T> {
  try {
    return await whileCurrent(owner.isCurrent, work);
  } catch (error) {
    if (isOwnerChanged(error)) throw error;
    logger.error('PROFILE_ACCESS_FAILED', error);
    throw new Error(message, { cause: error });
  }
}
