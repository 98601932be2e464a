import { createSelector } from '@reduxjs/toolkit';

import { mayConfirmAge, type PolicyUser } from '@/rules/safety/contentPolicy';

import type { RootState } from './rootReducer';

/** What the content policy asks of the signed-in user. */
export const selectPolicyUser = createSelector(
  [
    (state: RootState) => state.auth.profile?.age,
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
