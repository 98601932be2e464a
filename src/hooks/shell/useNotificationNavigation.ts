import { useRouter } from 'expo-router';
import { useEffect } from 'react';

import {
  followStoredNotifications,
  handleNotificationTap,
  type NotificationActions,
} from '@/domain/notifications/notificationTap';
import { useAccount } from '@/hooks/account/useAccount';
import i18n, { type TextKey } from '@/i18n';
import { lastNotificationTap, onNotificationTap, type NotificationTap } from '@/platform/notificationTaps';
import { showError, showSuccess } from '@/platform/toast';
import { notificationTarget } from '@/rules/notifications/notificationTarget';
import { until, type AccountScope } from '@/services/account/accountScope';
import { ApiError, callFunction } from '@/services/api';
import { subscribeAppState } from '@/services/shared/appState';
import { logger } from '@/services/shared/logger';

/** Failures that no later try can mend. */
const FINAL_FAILURES: Record<string, TextKey> = {
  'already-exists': 'common.error.points.alreadyClaimed',
  'not-found': 'common.error.points.notificationNotFound',
};

const CLAIMED = FINAL_FAILURES['already-exists'];

const finalFailure = (error: unknown) =>
  error instanceof ApiError ? FINAL_FAILURES[String(error.status).replace('functions/', '')] : undefined;

async function claimReward(account: AccountScope, notificationId: string, amount: number): Promise<boolean> {
  const claim = () => callFunction(account, 'onCallClaimPointReward', { notificationId, amount });
  try {
    const { success } = await claim().catch((error) => {
      if (finalFailure(error) || !account.isCurrent()) throw error;
      return claim().catch((again) => {
        // The first try came through, and only its answer was lost.
        if (finalFailure(again) === CLAIMED) return { success: true };
        throw again;
      });
    });
    if (!success) throw new Error('NOTIFICATION_REWARD_REFUSED');
    if (account.isCurrent()) showSuccess(i18n.t('notifications.pointReward.claimed', { amount }));
    return true;
  } catch (error) {
    const text = finalFailure(error);
    if (account.isCurrent()) showError(i18n.t(text ?? 'notifications.pointReward.error'));
    return text !== undefined;
  }
}

/** Does what a tapped notification asks for, once the data of the signed-in account may be read. */
export function useNotificationNavigation(): void {
  const router = useRouter();
  const account = useAccount();

  useEffect(() => {
    if (!account) return;
    const shown = new AbortController();
    const reader = until(shown.signal, account);
    const actions: NotificationActions = {
      claimReward: (...reward) => claimReward(account, ...reward),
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
      handleNotificationTap(reader, tap, actions).catch((error) =>
        logger.error('NOTIFICATION_TAP_FAILED', error),
      );
    async function catchUp() {
      const tap = lastNotificationTap();
      if (tap) await follow(tap);
      await followStoredNotifications(reader, actions);
    }

    const stopListening = onNotificationTap((tap) => void follow(tap));
    const appState = subscribeAppState((state) => (state === 'active' ? catchUp() : undefined));
    void catchUp();
    return () => {
      shown.abort();
      stopListening();
      appState.remove();
    };
  }, [account, router]);
}
