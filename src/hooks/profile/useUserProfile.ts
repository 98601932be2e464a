import { useState } from 'react';

import { changeProfile, refreshProfile } from '@/domain/profile/userProfile';
import { useAccount } from '@/hooks/account/useAccount';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useAction } from '@/hooks/shared/useAction';
import type { UserProfile } from '@/rules/account/user';
import type { AccountScope } from '@/services/account/accountScope';
import { useAppSelector } from '@/state/store';

interface Options {
  /** Off where the profile that the start has read is new enough. */
  autoLoad?: boolean;
  onSaveSuccess?: () => void;
}

interface Edits {
  account: AccountScope | null;
  answers: Partial<UserProfile>;
}

const BLANK: UserProfile = { name: '', gender: '', age: '', job: '', hobbies: '', description: '' };

/** The signed-in user's profile with what they have changed and not saved yet. A save that fails is told. */
export function useUserProfile({ autoLoad = true, onSaveSuccess }: Options = {}) {
  const account = useAccount();
  const known = useAppSelector((state) => state.auth.profile);
  useAccountQuery(autoLoad ? ['userProfile'] : null, refreshProfile);

  const [edits, setEdits] = useState<Edits>({ account, answers: {} });
  /** Of another account none counts. */
  const answersIn = (last: Edits) => (last.account === account ? last.answers : {});
  const changed = answersIn(edits);

  const [saveProfile, isSaving] = useAction(
    async (owner) => {
      await changeProfile(owner, changed);
      return changed;
    },
    {
      failed: 'onboarding.profile.saveError',
      done(saved) {
        setEdits((last) => ({ account, answers: withoutSaved(answersIn(last), saved) }));
        onSaveSuccess?.();
      },
    },
  );

  return {
    profileData: { ...BLANK, ...known, ...changed },
    updateField: (field: keyof UserProfile, value: string) =>
      setEdits((last) => ({ account, answers: { ...answersIn(last), [field]: value } })),
    saveProfile,
    isSaving,
  };
}

/** What was typed during the save stays. */
function withoutSaved(answers: Partial<UserProfile>, saved: Partial<UserProfile>): Partial<UserProfile> {
  const fields = Object.keys(answers) as (keyof UserProfile)[];
  return Object.fromEntries(
    fields.filter((field) => answers[field] !== saved[field]).map((field) => [field, answers[field]]),
  );
}
