import type { ManageNotificationPermissionUseCase } from '@/domain/notifications/manageNotificationPermission';
import type { InitializePointsUseCase } from '@/domain/points/initializePoints';
import type { PointsObserver } from '@/domain/points/pointsSubscription';
import type { User } from '@/platform/firebase/auth';
import type { UserProfile } from '@/rules/account/user';
import {
  assertCurrent,
  isOwnerChanged,
  whileCurrent,
  type AccountScope,
  type Check,
} from '@/services/account/accountOwner';
import { AuthMigrationFailure } from '@/services/account/transfer/failure';
import { logger } from '@/services/shared/logger';
import { withTimeout } from '@/services/shared/withTimeout';

import type { InitializeAlgoliaInsightsUseCase, SetupAnalyticsPropertiesUseCase } from './accountAnalytics';
import type { EnsureUserDocumentUseCase } from './ensureUserDocument';
import type { LoadUserProfileUseCase } from './loadUserProfile';

const OPTIONAL_STEP_TIMEOUT_MS = 8000;
const ACCOUNT_DOCUMENT_TIMEOUT_MS = 20_000;

/** "superseded": another account, or another preparation, has taken over. */
export type AccountPreparationResult = 'ready' | 'points-unavailable' | 'failed' | 'superseded';

/** Hears of each step once at most, and of nothing after the account has changed. */
export interface AccountPreparationObserver {
  /** The account's data may be read from now on. */
  documentReady: () => void;
  /** "migration": the account could not be carried over. */
  documentFailed: (failure?: 'migration') => void;
  pointsPending: () => void;
  /** Whether the back end's balance has arrived. */
  pointsSettled: (hasBalance: boolean) => void;
  profileLoaded: (profile: UserProfile) => void;
  pointsCallbacks: PointsObserver;
}

interface Steps {
  analytics: SetupAnalyticsPropertiesUseCase;
  insights: InitializeAlgoliaInsightsUseCase;
  ensureDocument: EnsureUserDocumentUseCase;
  points: InitializePointsUseCase;
  profile: LoadUserProfileUseCase;
  notifications: ManageNotificationPermissionUseCase;
}

interface Preparation {
  user: User;
  scope: AccountScope;
  observer: AccountPreparationObserver;
}

/** Makes an account usable after every change of the signed-in user. */
export class PrepareAccountUseCase {
  constructor(private readonly steps: Steps) {}

  /** No failed step rejects it. */
  async execute(preparation: Preparation): Promise<AccountPreparationResult> {
    try {
      return await this.run(preparation);
    } catch (error) {
      if (isOwnerChanged(error)) return 'superseded';
      throw error;
    }
  }

  private async run({ user, scope, observer }: Preparation): Promise<AccountPreparationResult> {
    const { isCurrent } = scope;
    const { analytics, insights, ensureDocument, points, profile, notifications } = this.steps;
    assertCurrent(isCurrent);
    // Before any wait, so that a decision which the user makes meanwhile stands.
    const notificationScope = notifications.capture(user.uid, isCurrent);

    await succeeds(isCurrent, 'ACCOUNT_ANALYTICS_SETUP_FAILED', () =>
      withTimeout(analytics.execute(user, scope), OPTIONAL_STEP_TIMEOUT_MS),
    );
    await succeeds(isCurrent, 'ACCOUNT_INSIGHTS_SETUP_FAILED', () =>
      withTimeout(insights.execute(user.uid, scope), OPTIONAL_STEP_TIMEOUT_MS),
    );

    try {
      await whileCurrent(isCurrent, () =>
        withTimeout(ensureDocument.execute(user, scope), ACCOUNT_DOCUMENT_TIMEOUT_MS, 'ensureUserDocument'),
      );
    } catch (error) {
      assertCurrent(isCurrent);
      logger.error('ACCOUNT_DOCUMENT_SETUP_FAILED', error);
      observer.documentFailed(error instanceof AuthMigrationFailure ? 'migration' : undefined);
      return 'failed';
    }
    observer.documentReady();

    assertCurrent(isCurrent);
    observer.pointsPending();
    const isStarted = await succeeds(isCurrent, 'ACCOUNT_POINTS_SETUP_FAILED', () =>
      points.execute(observer.pointsCallbacks, user.uid, scope),
    );
    if (!isStarted) observer.pointsSettled(false);

    await succeeds(isCurrent, 'ACCOUNT_PROFILE_LOAD_FAILED', async () => {
      observer.profileLoaded(await whileCurrent(isCurrent, () => profile.execute(user.uid, scope)));
    });
    // Nobody waits for the push service.
    void succeeds(notificationScope.isCurrent, 'NOTIFICATION_REREGISTRATION_FAILED', () =>
      notifications.setupNotifications(notificationScope),
    ).catch(() => {});

    if (!isStarted) return 'points-unavailable';
    const hasBalance = await whileCurrent(isCurrent, () => points.waitForAuthoritativeBalance(scope));
    observer.pointsSettled(hasBalance);
    return hasBalance ? 'ready' : 'points-unavailable';
  }
}

/** Takes a step that the account can do without. Throws only when the account has changed. */
async function succeeds(isCurrent: Check, failure: string, step: () => Promise<unknown>): Promise<boolean> {
  try {
    await whileCurrent(isCurrent, step);
    return true;
  } catch (error) {
    assertCurrent(isCurrent);
    logger.warn(failure, error);
    return false;
  }
}
