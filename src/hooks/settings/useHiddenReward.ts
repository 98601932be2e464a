import { useRef } from 'react';

import { isUsedUp } from '@/domain/points/usedUp';
import { usePointSystem } from '@/hooks/points/usePointSystem';
import { useAction } from '@/hooks/shared/useAction';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useTranslation } from '@/i18n';
import { showSuccess } from '@/platform/toast';

const REWARD = 500;
const MS_BETWEEN_TAPS = 3000;

/** Who taps twice on the version and then changes the haptics is rewarded, once a day. */
export function useHiddenReward() {
  const { t } = useTranslation();
  const { lightTap, successFeedback } = useHapticFeedback();
  const { addPoints } = usePointSystem();
  const found = useRef({ isArmed: false, lastTap: -Infinity });

  const [claim] = useAction(
    async () => {
      try {
        await addPoints(REWARD);
      } catch (error) {
        if (isUsedUp(error)) return;
        throw error;
      }
      void successFeedback();
      showSuccess(
        t('settings.alerts.secretFeature.title'),
        t('settings.alerts.secretFeature.message', { points: REWARD }),
      );
    },
    { failed: 'settings.alerts.error.pointsAddFailed' },
  );

  return {
    tapVersion() {
      const now = performance.now();
      const isSecond = now - found.current.lastTap < MS_BETWEEN_TAPS;
      if (isSecond) void lightTap();
      found.current = { isArmed: found.current.isArmed || isSecond, lastTap: isSecond ? -Infinity : now };
    },
    claimIfArmed() {
      if (found.current.isArmed) void claim();
      found.current.isArmed = false;
    },
  };
}
