import { normalizeAnswer } from '@/rules/account/declinedAnswers';

import type { PolicyUser } from './contentPolicy';

interface AgeAnswers {
  age?: unknown;
  /**
   * The answer by which the user was once a minor. The back end alone writes it, and it stays whatever the profile says
   * later.
   */
  minorAnswer?: unknown;
}

/** The answer that counts for how old the user is. */
export const countedAge = (user: AgeAnswers | null | undefined): string =>
  normalizeAnswer(user?.minorAnswer ?? user?.age);

/** What the stored record of the user, `users/{uid}`, says of them; there may be none yet. */
export function readPolicyUser(user: Record<string, unknown> | null | undefined): PolicyUser {
  const preferences = (user?.preferences ?? {}) as Record<string, unknown>;
  return {
    profileAge: countedAge(user),
    safeFilterEnabled: preferences.safeFilterEnabled !== false,
    ageConfirmed: preferences.ageConfirmed === true,
  };
}
