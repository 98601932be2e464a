import { mayConfirmAge, type PolicyUser } from '@/rules/safety/contentPolicy';
import { currentAccount, isOwnerChanged } from '@/services/account/accountScope';
import { SafeFilterRepository } from '@/services/safety/safeFilterRepository';
import { captureAccount, createOwnedRequest } from '@/state/ownedRequest';
import { selectPolicyUser } from '@/state/policyUser';
import { setAgeVerified } from '@/state/slices/safeFilterSlice';
import type { AppDispatch, RootState } from '@/state/store';

type GetState = () => RootState;

const repository = new SafeFilterRepository();
const ownerChanged = 'SAFE_FILTER_OWNER_CHANGED';
const writeFailed = 'SAFE_FILTER_WRITE_FAILED';

const fetchSafeFilterStatus = createOwnedRequest('safeFilter', 'fetchStatus', {
  async work(account) {
    const user = await repository.read(account);
    const isOff = user.safeFilterEnabled === false && mayConfirmAge(user);
    return { isEnabled: !isOff, isAgeVerified: user.ageConfirmed, timestamp: Date.now() };
  },
  ownerChanged,
  failed: 'SAFE_FILTER_READ_FAILED',
});

const updateSafeFilterStatus = createOwnedRequest('safeFilter', 'updateStatus', {
  async work(account, isEnabled: boolean) {
    await repository.write(account, { safeFilterEnabled: isEnabled });
    return { isEnabled, timestamp: Date.now() };
  },
  ownerChanged,
  failed: writeFailed,
});

/** It takes the account's own word on its age, and a profile that says nothing else. */
export const mayDisableSafeFilter = (user: PolicyUser): boolean =>
  user.ageConfirmed === true && mayConfirmAge(user);

/** Whether the profile has been read, and holds no adult's answer but another one. */
export function selectIsDeclaredMinor(state: RootState): boolean {
  const user = selectPolicyUser(state);
  return typeof user.profileAge === 'string' && !mayConfirmAge(user);
}

/** Learns what is stored. Whoever has turned out to be a minor gets the filter back instead. */
export const loadSafeFilter = () => async (dispatch: AppDispatch, getState: GetState) => {
  if (selectIsDeclaredMinor(getState())) await dispatch(updateSafeFilterStatus(true));
  else await dispatch(fetchSafeFilterStatus());
};

/** The change is shown at once; when it fails, what is stored is shown again. */
export const changeSafeFilter = (isEnabled: boolean) => async (dispatch: AppDispatch, getState: GetState) => {
  if (!isEnabled && !mayDisableSafeFilter(selectPolicyUser(getState()))) {
    throw new Error('SAFE_FILTER_AGE_REQUIRED');
  }
  const account = currentAccount();
  /** Another account, or a newer request, which decides what is shown. */
  const isOutdone = () => !account?.isCurrent() || getState().safeFilter.requestId !== null;
  const { payload } = await dispatch(updateSafeFilterStatus(isEnabled));
  if (payload !== writeFailed || isOutdone()) return;
  await dispatch(loadSafeFilter());
  if (!isOutdone()) throw new Error(writeFailed);
};

/**
 * Takes the user's word that they are an adult, or takes it back. Without it the filter is on. The back end refuses
 * the word of a declared minor.
 */
export const confirmAge =
  (isAdult = true) =>
  async (dispatch: AppDispatch, getState: GetState) => {
    try {
      const account = captureAccount(getState);
      await repository.write(account, {
        ageConfirmed: isAdult,
        ...(!isAdult && { safeFilterEnabled: true }),
      });
      if (!account.isCurrent()) return;
      dispatch(setAgeVerified(isAdult));
      if (!isAdult) await dispatch(loadSafeFilter());
    } catch (error) {
      if (!isOwnerChanged(error)) throw new Error('SAFE_FILTER_AGE_WRITE_FAILED', { cause: error });
    }
  };
