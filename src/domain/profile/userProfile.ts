import type { UserProfile } from '@/rules/account/user';
import { isDeclaredMinor } from '@/rules/safety/contentPolicy';
import { countedAge } from '@/rules/safety/policyUser';
import type { AccountScope } from '@/services/account/accountScope';
import { readProfile, saveProfile } from '@/services/account/profile';
import { setProfile } from '@/state/slices/authSlice';
import { store } from '@/state/store';

/** Reads the profile anew, for all who show it or go by it. */
export async function refreshProfile(account: AccountScope): Promise<UserProfile> {
  const profile = await readProfile(account);
  store.dispatch(setProfile(profile));
  return profile;
}

/** Saves the answers that were changed, and lays them over the others. */
export async function changeProfile(account: AccountScope, answers: Partial<UserProfile>): Promise<void> {
  const saved = await saveProfile(account, answers);
  const known = store.getState().auth.profile;
  const age = countedAge(known);
  // What was never read stays unknown.
  const profile = { ...known, ...saved, ...(isDeclaredMinor(age) && { minorAnswer: age }) } as UserProfile;
  store.dispatch(setProfile(profile));
}
