import { isDeclaredMinor, type PolicyUser } from '@/rules/safety/contentPolicy';
import { isOwnerChanged } from '@/services/account/accountOwner';
import { SafeFilterRepository } from '@/services/safety/safeFilterRepository';
import { logger } from '@/services/shared/logger';
import { captureSliceOwner, createOwnedRequest } from '@/state/ownedRequest';
import { selectPolicyUser } from '@/state/policyUser';
import { setAgeVerified } from '@/state/slices/safeFilterSlice';
import type { AppDispatch, RootState } from '@/state/store';

type GetState = () => RootState;

const repository = new SafeFilterRepository();
const ownerChanged = 'SAFE_FILTER_OWNER_CHANGED';
const writeFailed = 'SAFE_FILTER_WRITE_FAILED';

const fetchSafeFilterStatus = createOwnedRequest('safeFilter', 'fetchStatus', {
  async work(owner) {
    const user = await repository.read(owner);
    const isOff = user?.preferences?.safeFilterEnabled === false && !isDeclaredMinor(String(user.age));
    return { isEnabled: !isOff, timestamp: Date.now() };
  },
  ownerChanged,
  failed: 'SAFE_FILTER_READ_FAILED',
});

const updateSafeFilterStatus = createOwnedRequest('safeFilter', 'updateStatus', {
  async work(owner, isEnabled: boolean) {
    await repository.write(owner, isEnabled);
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
  const { generation } = getState().safeFilter;
  /** Another account, or a newer request, which decides what is shown. */
  const isOutdone = () => {
    const state = getState().safeFilter;
    return state.generation !== generation || state.requestId !== null;
  };
  const { payload } = await dispatch(updateSafeFilterStatus(isEnabled));
  if (payload !== writeFailed || isOutdone()) return;
  await dispatch(loadSafeFilter());
  if (!isOutdone()) throw new Error(writeFailed);
};

/** On this device. */
export const loadAgeConfirmation = () => async (dispatch: AppDispatch, getState: GetState) => {
  const { ageRevision } = getState().safeFilter;
  try {
    const owner = captureSliceOwner(getState, 'safeFilter');
    const isConfirmed = await repository.isAgeConfirmed(owner);
    // The user may have confirmed it meanwhile.
    const isLatest = getState().safeFilter.ageRevision === ageRevision;
    if (isLatest && owner.isCurrent()) dispatch(setAgeVerified(isConfirmed));
  } catch (error) {
    if (!isOwnerChanged(error)) logger.warn('SAFE_FILTER_AGE_READ_FAILED', error);
  }
};

export const confirmAge = () => async (dispatch: AppDispatch, getState: GetState) => {
  try {
    const owner = captureSliceOwner(getState, 'safeFilter');
    await repository.confirmAge(owner);
    if (owner.isCurrent()) dispatch(setAgeVerified(true));
  } catch (error) {
    if (!isOwnerChanged(error)) throw new Error('SAFE_FILTER_AGE_WRITE_FAILED', { cause: error });
  }
};
