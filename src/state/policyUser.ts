import { createSelector } from '@reduxjs/toolkit';

import type { PolicyUser } from '@/rules/safety/contentPolicy';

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
