import { getManageNotificationPermissionUseCase } from '@/domain/notifications/manageNotificationPermission';
import { getRefreshPointsAfterAuthChangeUseCase } from '@/domain/points/initializePoints';
import { storageFailureOf } from '@/platform/storageFailure';
import {
  assertCurrent,
  isOwnerChanged,
  whileCurrent,
  type AccountScope,
} from '@/services/account/accountScope';
import { AuthMigrationFailure } from '@/services/account/transfer/failure';
import { logger } from '@/services/shared/logger';
import { withTimeout } from '@/services/shared/withTimeout';
import {
  setAccountPreparationStatus,
  type AccountPreparationFailure,
} from '@/state/slices/accountPreparationSlice';
import { setServiceStatus, type ServiceStatus } from '@/state/slices/appSlice';
import { setProfile } from '@/state/slices/authSlice';
import { store } from '@/state/store';

import { getInitializeAlgoliaInsightsUseCase, getSetupAnalyticsPropertiesUseCase } from './accountAnalytics';
import { getEnsureUserDocumentUseCase } from './ensureUserDocument';
import { getLoadUserProfileUseCase } from './loadUserProfile';

const OPTIONAL_STEP_TIMEOUT_MS = 8000;
const ACCOUNT_DOCUMENT_TIMEOUT_MS = 20_000;

const { dispatch, getState } = store;

/** Makes an account usable, and tells the store how far it is. */
export class PrepareAccountUseCase {
  /** No failed step rejects it. */
  async execute(account: AccountScope): Promise<void> {
    const { userId } = account;
    const { revision } = getState().accountPreparation;
    /** A newer preparation of the same account takes over from this one. */
    const run: AccountScope = {
      ...account,
      isCurrent: () => getState().accountPreparation.revision === revision && account.isCurrent(),
    };
    const settle = (status: 'ready' | 'error', failure?: AccountPreparationFailure) =>
      dispatch(setAccountPreparationStatus({ userId, revision, status, failure }));

    try {
      await prepare(account, run, settle);
    } catch (error) {
      if (!isOwnerChanged(error)) logger.error('ACCOUNT_PREPARATION_UNRESOLVED', error);
    }
    // Nobody else would end the wait of an account that is still the current one.
    if (run.isCurrent() && getState().accountPreparation.status === 'pending') settle('error');
  }
}

async function prepare(
  account: AccountScope,
  run: AccountScope,
  settle: (status: 'ready' | 'error', failure?: AccountPreparationFailure) => void,
): Promise<void> {
  const points = getRefreshPointsAfterAuthChangeUseCase();
  const tellPoints = (status: ServiceStatus) => dispatch(setServiceStatus({ service: 'points', status }));
  assertCurrent(run);
  // Before any wait, so that a decision which the user makes meanwhile stands.
  const registerDevice = getManageNotificationPermissionUseCase().setup(account);

  await succeeds(run, 'ACCOUNT_ANALYTICS_SETUP_FAILED', () =>
    withTimeout(getSetupAnalyticsPropertiesUseCase().execute(account), OPTIONAL_STEP_TIMEOUT_MS),
  );
  await succeeds(run, 'ACCOUNT_INSIGHTS_SETUP_FAILED', () =>
    withTimeout(getInitializeAlgoliaInsightsUseCase().execute(account), OPTIONAL_STEP_TIMEOUT_MS),
  );

  try {
    await whileCurrent(run, () =>
      withTimeout(
        getEnsureUserDocumentUseCase().execute(account),
        ACCOUNT_DOCUMENT_TIMEOUT_MS,
        'ensureUserDocument',
      ),
    );
  } catch (error) {
    assertCurrent(run);
    logger.error('ACCOUNT_DOCUMENT_SETUP_FAILED', error);
    settle('error', failureOf(error));
    return;
  }
  settle('ready');

  tellPoints('pending');
  const isStarted = await succeeds(run, 'ACCOUNT_POINTS_SETUP_FAILED', () => points.execute(account));
  if (!isStarted) tellPoints('error');

  await succeeds(run, 'ACCOUNT_PROFILE_LOAD_FAILED', async () => {
    dispatch(setProfile(await whileCurrent(run, () => getLoadUserProfileUseCase().execute(account))));
  });
  // Nobody waits for the push service.
  void succeeds(account, 'NOTIFICATION_REREGISTRATION_FAILED', registerDevice).catch(() => {});

  if (!isStarted) return;
  const hasBalance = await whileCurrent(run, () => points.waitForAuthoritativeBalance(account));
  tellPoints(hasBalance ? 'done' : 'error');
}

function failureOf(error: unknown): AccountPreparationFailure | undefined {
  return storageFailureOf(error) ?? (error instanceof AuthMigrationFailure ? 'migration' : undefined);
}

/** Takes a step that the account can do without. Throws only when the account has changed. */
async function succeeds(run: AccountScope, failure: string, step: () => Promise<unknown>): Promise<boolean> {
  try {
    await whileCurrent(run, step);
    return true;
  } catch (error) {
    assertCurrent(run);
    logger.warn(failure, error);
    return false;
  }
}

let prepareAccount: PrepareAccountUseCase | undefined;
export const getPrepareAccountUseCase = () => (prepareAccount ??= new PrepareAccountUseCase());
