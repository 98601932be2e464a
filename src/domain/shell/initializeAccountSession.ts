import { fetchChatSettings } from '@/domain/chat/chatSettings';
import { fetchBlockedUsers } from '@/domain/home/blockedUsers';
import { initializeNotifications, syncNotifications } from '@/domain/notifications/requests';
import { refundOwed } from '@/domain/points/advancePayment';
import { getInitializeStreakUseCase } from '@/domain/points/loginStreak';
import { appVersion } from '@/platform/buildSettings';
import { posthog } from '@/platform/productAnalytics';
import type { AccountScope } from '@/services/account/accountScope';
import { recordPendingConsent } from '@/services/account/pendingConsent';
import { UserEngagementService } from '@/services/analytics/userEngagement';
import { logger } from '@/services/shared/logger';
import { setServiceStatus, type ServiceStatus } from '@/state/slices/appSlice';
import { store } from '@/state/store';

const { dispatch, getState } = store;

async function tellProductAnalytics({ userId }: AccountScope): Promise<void> {
  const { app, points } = getState();
  const { isFirstLaunch = false, launchCount = 1 } = app.launchInfo ?? {};
  await posthog.identify(userId, {
    points_balance: points.initialized && points.currentUserId === userId ? points.points : undefined,
    is_first_launch: isFirstLaunch,
    launch_count: launchCount,
  });
  await posthog.register({ app_version: appVersion ?? 'unknown', is_first_launch: isFirstLaunch });
}

async function countVisit(account: AccountScope): Promise<void> {
  const engagement = UserEngagementService.getInstance();
  await engagement.incrementSessionCount(account);
  await engagement.updateActiveDays(account);
}

/** In which order they begin matters to none of them. */
const steps: Record<string, (account: AccountScope) => Promise<unknown>> = {
  posthog: tellProductAnalytics,
  consent: recordPendingConsent,
  engagement: countVisit,
  blockedUsers: (account) => dispatch(fetchBlockedUsers(account)).unwrap(),
  notifications: (account) => dispatch(initializeNotifications(account)).unwrap(),
  pendingNotifications: (account) => dispatch(syncNotifications(account)).unwrap(),
  chatSettings: (account) => dispatch(fetchChatSettings(account)).unwrap(),
  streak: (account) => getInitializeStreakUseCase().execute(account),
  refunds: refundOwed,
};

/** What every user who signs in is owed while the app is open, and no screen waits for. */
export class InitializeAccountSessionUseCase {
  /** No failed step rejects it, or keeps another. */
  async execute(account: AccountScope): Promise<void> {
    const take = async ([service, step]: [string, (typeof steps)[string]]) => {
      let status: ServiceStatus = 'done';
      try {
        await step(account);
      } catch (error) {
        logger.warn('ACCOUNT_SESSION_STEP_FAILED', service, error);
        status = 'error';
      }
      if (account.isCurrent()) dispatch(setServiceStatus({ service, status }));
    };
    await Promise.all(Object.entries(steps).map(take));
  }
}

let initializeSession: InitializeAccountSessionUseCase | undefined;
export const getInitializeAccountSessionUseCase = () =>
  (initializeSession ??= new InitializeAccountSessionUseCase());
