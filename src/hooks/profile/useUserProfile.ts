import { changeProfile, refreshProfile } from '@/domain/profile/userProfile';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useAction } from '@/hooks/shared/useAction';
import { useDraft } from '@/hooks/shared/useDraft';
import type { TextKey } from '@/i18n';
import { BLANK_PROFILE, type UserProfile } from '@/rules/account/user';
import { useAppSelector } from '@/state/store';

interface Options {
  /** Off where the profile that the start has read is new enough. */
  autoLoad?: boolean;
  /** What the user is told when it is saved. */
  succeeded?: readonly [title: TextKey, text: TextKey];
  onSaveSuccess?: () => void;
  /** See `useDraft`. */
  keptAs?: string;
}

/** The signed-in user's profile, to be changed and saved. A save that fails is told. */
export function useUserProfile({ autoLoad = true, succeeded, onSaveSuccess, keptAs }: Options = {}) {
  useAccountQuery(autoLoad ? ['userProfile'] : null, refreshProfile);
  const known = useAppSelector((state) => state.auth.profile);
  const profile = useDraft<UserProfile>({ ...BLANK_PROFILE, ...known }, { keptAs });
  const [saveProfile, isSaving] = useAction(
    (account) => profile.save(({ changes }) => changeProfile(account, changes)),
    { succeeded, failed: 'onboarding.profile.saveError', done: onSaveSuccess },
  );
  return { profile, saveProfile, isSaving };
}
