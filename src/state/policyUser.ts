import { createSelector } from '@reduxjs/toolkit';

import { mayConfirmAge, type PolicyUser } from '@/rules/safety/contentPolicy';

import type { RootState } from './rootReducer';

/** What the content policy asks of the signed-in user. */
export const selectPolicyUser = createSelector(
  [
    // An answer that was never read is unknown, and not none.
    ({ auth: { profile } }: RootState) => profile?.minorAnswer ?? profile?.age,
    (state: RootState) => state.safeFilter.isEnabled,
    (state: RootState) => state.safeFilter.isAgeVerified,
  ],
  (profileAge, safeFilterEnabled, ageConfirmed): PolicyUser => ({
    profileAge,
    safeFilterEnabled,
    ageConfirmed,
  }),
);

/** By their profile, or because nobody has read it yet. */
export const selectMayBeMinor = (state: RootState): boolean => !mayConfirmAge(selectPolicyUser(state));
