import { usePathname } from 'expo-router';
import { lazy, Suspense } from 'react';

import { useConsentPrompt } from '@/hooks/launch/useConsentPrompt';
import { useLaunchPrompt, type LaunchPrompt } from '@/hooks/launch/useLaunchPrompt';
import { useNotificationPrompt } from '@/hooks/launch/useNotificationPrompt';
import { useLowPointsMonitor } from '@/hooks/points/useLowPointsMonitor';
import { ScreenSeenContext } from '@/hooks/ui/screenSeen';
import { useLeaving } from '@/hooks/ui/useLeaving';
import { loadPart } from '@/platform/loadPart';
import { getAnnouncementToShow } from '@/services/launch/announcements';
import { shouldShowReviewModal } from '@/services/launch/review';
import { removeModal, selectShownModal } from '@/state/slices/modalQueueSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';

const Prompt = lazy(async () => ({ default: (await loadPart(() => import('./prompts'))).Prompt }));

/** One thing alone: what else is due comes with the next launch. */
async function findPrompt(launchCount: number): Promise<LaunchPrompt | null> {
  const announcement = await getAnnouncementToShow(launchCount);
  if (announcement) return { type: 'announcement', data: { announcement } };
  return (await shouldShowReviewModal(launchCount)) ? { type: 'satisfaction_survey', data: {} } : null;
}

/** Shows what comes up by itself: first the consent, then one thing at a time. */
export function LaunchPrompts() {
  const isAgreed = useConsentPrompt();
  const asksForNotifications = useNotificationPrompt();
  // The remote configuration brings the news, and may come late.
  const isKnown = useAppSelector(
    ({ app: { initialization } }) =>
      initialization.progress.remoteConfig !== 'pending' && !!initialization.progress.notifications,
  );
  useLaunchPrompt(isAgreed && isKnown && !asksForNotifications ? findPrompt : null);
  useLowPointsMonitor();

  const dispatch = useAppDispatch();
  const isHome = usePathname() === '/';
  const modal = useAppSelector((state) => selectShownModal(state, isHome && isAgreed));
  const { shown, isOpen, turn } = useLeaving(modal);
  return shown ? (
    <ScreenSeenContext value={isOpen}>
      <Suspense fallback={null}>
        <Prompt key={turn} modal={shown} onClose={() => dispatch(removeModal(shown.type))} />
      </Suspense>
    </ScreenSeenContext>
  ) : null;
}
