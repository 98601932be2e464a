import { usePathname } from 'expo-router';
import { lazy, Suspense } from 'react';

import { useConsentPrompt } from '@/hooks/launch/useConsentPrompt';
import { useLaunchPrompt } from '@/hooks/launch/useLaunchPrompt';
import { useNotificationPrompt } from '@/hooks/launch/useNotificationPrompt';
import { useLowPointsMonitor } from '@/hooks/points/useLowPointsMonitor';
import { loadPart } from '@/platform/loadPart';
import { getAnnouncementToShow } from '@/services/launch/announcements';
import { shouldShowReviewModal } from '@/services/launch/review';
import { removeModal, selectShownModal } from '@/state/slices/modalQueueSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';

const Prompt = lazy(async () => ({ default: (await loadPart(() => import('./prompts'))).Prompt }));

async function findAnnouncement(launchCount: number) {
  const announcement = await getAnnouncementToShow(launchCount);
  return announcement && { announcement };
}

const findSurvey = async (launchCount: number) => ((await shouldShowReviewModal(launchCount)) ? {} : null);

/** Shows what comes up by itself, one at a time. */
export function LaunchPrompts() {
  useConsentPrompt();
  useNotificationPrompt();
  // The remote configuration brings it, and may come late.
  const isNewsKnown = useAppSelector(({ app }) => app.initialization.progress.remoteConfig !== 'pending');
  useLaunchPrompt('announcement', isNewsKnown ? findAnnouncement : null);
  useLaunchPrompt('satisfaction_survey', findSurvey);
  useLowPointsMonitor();

  const dispatch = useAppDispatch();
  const isHome = usePathname() === '/';
  const modal = useAppSelector((state) => selectShownModal(state, isHome));
  return modal ? (
    <Suspense fallback={null}>
      <Prompt key={modal.type} modal={modal} onClose={() => dispatch(removeModal(modal.type))} />
    </Suspense>
  ) : null;
}
