import { useEffect } from 'react';

import { getProcessAdRewardUseCase } from '@/domain/points/processAdReward';
import { tellFailure } from '@/hooks/shared/tellFailure';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import i18n from '@/i18n';
import { hasAds, loadRewardedAd } from '@/platform/ads';
import { showSuccess } from '@/platform/toast';
import type { AccountScope } from '@/services/account/accountScope';
import { selectMayBeMinor } from '@/state/policyUser';
import { queryClient } from '@/state/queryClient';
import { selectAppLaunchInfo } from '@/state/selectors';
import { setServiceStatus } from '@/state/slices/appSlice';
import { store, useAppDispatch, useAppSelector } from '@/state/store';

const AD = ['rewardedAd'];
const RETRY_MS = 30_000;
/** Older ads can't be relied on to show. */
const FRESH_FOR = 60 * 60 * 1000;

/** An ad that is ready to be shown, or on its way. */
function useAd({ enabled, retryAfter }: { enabled?: boolean; retryAfter?: number }) {
  // Nobody who may be a minor is followed by advertising.
  const isPersonalised = !useAppSelector(selectMayBeMinor);
  return useAccountQuery([...AD, isPersonalised], () => loadRewardedAd({ isPersonalised }), {
    enabled,
    staleTime: FRESH_FOR,
    retry: false,
    refetchInterval: ({ state }) => (state.status === 'error' && retryAfter) || false,
  });
}

/** Has an ad ready before somebody looks for one. New users are introduced first, as they may be asked for consent. */
export function useAdsActivation(): void {
  const dispatch = useAppDispatch();
  const enabled = useAppSelector(selectAppLaunchInfo)?.hasCompletedOnboarding === true;
  const { status } = useAd({ enabled });
  useEffect(() => {
    if (status === 'pending') return;
    dispatch(setServiceStatus({ service: 'admob', status: status === 'success' ? 'done' : 'error' }));
  }, [dispatch, status]);
}

/** For the screen that offers ads: one that failed to come is asked for again while it is open. */
export function useRewardedAd() {
  const { data: ad } = useAd({ retryAfter: RETRY_MS });

  /** Whether an ad was seen to its reward. Its points are granted then, or the user is told why not. */
  async function watchAd(account: AccountScope): Promise<boolean> {
    if (!ad) throw new Error('points.alerts.adNotReady');
    try {
      if (!(await ad.show())) return false;
    } finally {
      // It serves once.
      void queryClient.resetQueries({ queryKey: AD });
    }
    try {
      const { consecutiveLoginDays } = store.getState().auth;
      const reward = await getProcessAdRewardUseCase().execute(account, consecutiveLoginDays);
      showSuccess(
        i18n.t(hasAds ? 'points.alerts.adCompletionTitle' : 'points.extra.received'),
        i18n.t('points.alerts.adCompletion', reward),
      );
    } catch (error) {
      tellFailure(error, 'common.error.points.addFailed');
    }
    return true;
  }

  return { isAdLoaded: !!ad, watchAd };
}
