import { getCaptureAccountInitializationOwnerUseCase } from '@/domain/account';
import { fetchChatSettings } from '@/domain/chat/chatSettings';
import { fetchBlockedUsers } from '@/domain/home/blockedUsers';
import { initializeNotifications, syncNotifications } from '@/domain/notifications/requests';
import { appVersion } from '@/platform/buildSettings';
import { posthog } from '@/platform/productAnalytics';
import type { AccountScope } from '@/services/account/accountOwner';
import { UserEngagementService } from '@/services/analytics/userEngagement';
import { logger } from '@/services/shared/logger';
import { recordPendingConsent } from '@/services/shell/pendingConsent';
import { setServiceStatus, type ServiceStatus } from '@/state/slices/appSlice';
import { store } from '@/state/store';

import { InitializeStreakUseCase } from './loginStreak';

const { dispatch, getState } = store;

async function tellProductAnalytics(userId: string): Promise<void> {
  const { app, points } = getState();
  const { isFirstLaunch = false, launchCount = 1 } = app.launchInfo ?? {};
  await posthog.identify(userId, {
    points_balance: points.initialized && points.currentUserId === userId ? points.points : undefined,
    is_first_launch: isFirstLaunch,
    launch_count: launchCount,
  });
  await posthog.register({ app_version: appVersion ?? 'unknown', is_first_launch: isFirstLaunch });
}

async function countVisit(scope: AccountScope): Promise<void> {
  const engagement = UserEngagementService.getInstance();
  await engagement.incrementSessionCount(scope);
  await engagement.updateActiveDays(scope);
}

/** What every user who signs in is owed while the app is open, and no screen waits for. */
export class InitializeAccountSessionUseCase {
  private readonly streak = new InitializeStreakUseCase();

  /** No failed step rejects it, or keeps another. */
  async execute(userId: string): Promise<void> {
    const scope = getCaptureAccountInitializationOwnerUseCase().session(userId, () => true);
    const steps: Record<string, () => Promise<unknown>> = {
      posthog: () => tellProductAnalytics(userId),
      consent: () => recordPendingConsent(scope),
      engagement: () => countVisit(scope),
      blockedUsers: () => dispatch(fetchBlockedUsers()).unwrap(),
      notifications: () => dispatch(initializeNotifications(scope)).unwrap(),
      pendingNotifications: () => dispatch(syncNotifications(scope)).unwrap(),
      chatSettings: () => dispatch(fetchChatSettings(scope)).unwrap(),
      streak: () => this.streak.execute(scope),
    };
    const take = async ([service, step]: [string, () => Promise<unknown>]) => {
      let status: ServiceStatus = 'done';
      try {
        await step();
      } catch (error) {
        logger.warn('ACCOUNT_SESSION_STEP_FAILED', service, error);
        status = 'error';
      }
      if (scope.isCurrent()) dispatch(setServiceStatus({ service, status }));
    };
    await Promise.all(Object.entries(steps).map(take));
  }
}

const initializeAccountSession = new InitializeAccountSessionUseCase();
export const getInitializeAccountSessionUseCase = () => initializeAccountSession;
