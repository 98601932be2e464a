import { useRouter } from 'expo-router';
import { useEffect } from 'react';

import { getCaptureNotificationOwnerUseCase } from '@/domain/notifications';
import { getClaimPointRewardNotificationUseCase } from '@/domain/points';
import {
  followStoredNotifications,
  handleNotificationTap,
  type NotificationActions,
} from '@/domain/shell/notificationTap';
import { useAccountDataAccess } from '@/hooks/account/useAccountDataAccess';
import i18n from '@/i18n';
import { lastNotificationTap, onNotificationTap, type NotificationTap } from '@/platform/notificationTaps';
import { showError, showSuccess } from '@/platform/toast';
import { notificationTarget } from '@/rules/notifications/notificationTarget';
import type { AccountScope } from '@/services/account/accountOwner';
import { ApiError } from '@/services/api';
import { subscribeAppState } from '@/services/shared/appState';
import { logger } from '@/services/shared/logger';
import { selectAuthUser } from '@/state/selectors';
import { useAppSelector } from '@/state/store';

/** Failures that no later try can mend. */
const FINAL_FAILURES: Record<string, string> = {
  'already-exists': 'common.error.points.alreadyClaimed',
  'not-found': 'common.error.points.notificationNotFound',
};

const finalFailure = (error: unknown) =>
  error instanceof ApiError ? FINAL_FAILURES[String(error.status).replace('functions/', '')] : undefined;

async function claimReward(
  { userId, isCurrent }: AccountScope,
  notificationId: string,
  amount: number,
): Promise<boolean> {
  const claim = () => getClaimPointRewardNotificationUseCase().execute(userId, notificationId, amount);
  try {
    const { success } = await claim().catch((error) => {
      if (finalFailure(error) || !isCurrent()) throw error;
      return claim();
    });
    if (!success) throw new Error('NOTIFICATION_REWARD_REFUSED');
    if (isCurrent()) showSuccess(i18n.t('notifications.pointReward.claimed', { amount }));
    return true;
  } catch (error) {
    const text = finalFailure(error);
    if (isCurrent()) showError(i18n.t(text ?? 'notifications.pointReward.error'));
    return text !== undefined;
  }
}

/** Does what a tapped notification asks for, once the data of the signed-in account may be read. */
export function useNotificationNavigation(): void {
  const router = useRouter();
  const userId = useAppSelector(selectAuthUser)?.uid;
  const { canAccess, isCurrentAccount } = useAccountDataAccess(userId);

  useEffect(() => {
    if (!userId || !canAccess) return;
    let alive = true;
    const isCurrent = getCaptureNotificationOwnerUseCase().execute(userId, () => alive && isCurrentAccount());
    const scope = { userId, isCurrent };
    const actions: NotificationActions = {
      ...scope,
      claimReward: (...reward) => claimReward(scope, ...reward),
      open(data) {
        const target = notificationTarget(data);
        if (typeof target === 'object' || target === '/points') {
          router.push(target);
          return;
        }
        // The tabs may lie under other screens, and there are to be no second ones.
        if (router.canDismiss()) router.dismissAll();
        router.navigate(target);
      },
    };

    const follow = (tap: NotificationTap) =>
      handleNotificationTap(tap, actions).catch((error) => logger.error('NOTIFICATION_TAP_FAILED', error));
    async function catchUp() {
      const tap = lastNotificationTap();
      if (tap) await follow(tap);
      await followStoredNotifications(actions);
    }

    const stopListening = onNotificationTap((tap) => void follow(tap));
    const appState = subscribeAppState((state) => (state === 'active' ? catchUp() : undefined));
    void catchUp();
    return () => {
      alive = false;
      stopListening();
      appState.remove();
    };
  }, [userId, canAccess, isCurrentAccount, router]);
}
