import { normalizeAnswer } from '@/rules/account/declinedAnswers';

import type { PolicyUser } from './contentPolicy';

/** What the stored record of the user, `users/{uid}`, says of them; there may be none yet. */
export function readPolicyUser(user: Record<string, unknown> | null | undefined): PolicyUser {
  const preferences = (user?.preferences ?? {}) as Record<string, unknown>;
  return {
    profileAge: normalizeAnswer(user?.age),
    safeFilterEnabled: preferences.safeFilterEnabled !== false,
    ageConfirmed: preferences.ageConfirmed === true,
  };
}
