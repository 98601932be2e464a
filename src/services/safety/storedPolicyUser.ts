import type { PolicyUser } from '@/rules/safety/contentPolicy';
import { readPolicyUser } from '@/rules/safety/policyUser';
import { UserDocumentCache } from '@/services/account/userDocumentCache';

const UNKNOWN: PolicyUser = { profileAge: null, safeFilterEnabled: null, ageConfirmed: undefined };

/** What the policy asks of the user, as stored. Whoever can't be read is no adult, and no declared minor either. */
export const readStoredPolicyUser = (userId: string): Promise<PolicyUser> =>
  UserDocumentCache.getInstance()
    .get(userId)
    .then(readPolicyUser, () => UNKNOWN);
