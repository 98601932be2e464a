import { changeProfile } from '@/domain/profile/userProfile';
import { BLANK_PROFILE } from '@/rules/account/user';
import { isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import { keptDraft } from '@/services/shared/draft';
import { logger } from '@/services/shared/logger';

/** The name under which the device keeps what is answered in the introduction. */
export const INTRODUCTION_DRAFT = 'introduction';

/**
 * Whoever closes the app has left the question for their age too: what they had answered counts. Gives that answer, also
 * where it can't be saved yet.
 */
export async function countLeftAge(account: AccountScope): Promise<string> {
  const draft = keptDraft(account, INTRODUCTION_DRAFT, BLANK_PROFILE);
  await draft.ready;
  const { age } = draft.read();
  try {
    if (age) await changeProfile(account, { age });
  } catch (error) {
    if (isOwnerChanged(error)) throw error;
    logger.warn('AGE_NOT_SAVED', error);
  }
  return age;
}
