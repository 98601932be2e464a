import { isDeclaredMinor, type PolicyUser } from '@/rules/safety/contentPolicy';
import { currentAccount, isOwnerChanged } from '@/services/account/accountScope';
import { SafeFilterRepository } from '@/services/safety/safeFilterRepository';
import { logger } from '@/services/shared/logger';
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
    const isOff = user?.preferences?.safeFilterEnabled === false && !isDeclaredMinor(String(user.age));
    return { isEnabled: !isOff, timestamp: Date.now() };
  },
  ownerChanged,
  failed: 'SAFE_FILTER_READ_FAILED',
});

const updateSafeFilterStatus = createOwnedRequest('safeFilter', 'updateStatus', {
  async work(account, isEnabled: boolean) {
    await repository.write(account, isEnabled);
    return { isEnabled, timestamp: Date.now() };
  },
  ownerChanged,
  failed: writeFailed,
});

/** It takes the account's own word on its age, and a profile that says nothing else. */
export const mayDisableSafeFilter = ({ profileAge, ageConfirmed }: PolicyUser): boolean =>
  ageConfirmed === true && typeof profileAge === 'string' && !isDeclaredMinor(profileAge);

export const selectIsDeclaredMinor = (state: RootState) =>
  isDeclaredMinor(selectPolicyUser(state).profileAge ?? '');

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

/** On this device. */
export const loadAgeConfirmation = () => async (dispatch: AppDispatch, getState: GetState) => {
  const { ageRevision } = getState().safeFilter;
  try {
    const account = captureAccount(getState);
    const isConfirmed = await repository.isAgeConfirmed(account);
    // The user may have confirmed it meanwhile.
    const isLatest = getState().safeFilter.ageRevision === ageRevision;
    if (isLatest && account.isCurrent()) dispatch(setAgeVerified(isConfirmed));
  } catch (error) {
    if (!isOwnerChanged(error)) logger.warn('SAFE_FILTER_AGE_READ_FAILED', error);
  }
};

export const confirmAge = () => async (dispatch: AppDispatch, getState: GetState) => {
  try {
    const account = captureAccount(getState);
    await repository.confirmAge(account);
    if (account.isCurrent()) dispatch(setAgeVerified(true));
  } catch (error) {
    if (!isOwnerChanged(error)) throw new Error('SAFE_FILTER_AGE_WRITE_FAILED', { cause: error });
  }
};
