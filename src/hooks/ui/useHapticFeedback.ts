import { useMemo } from 'react';

import * as haptics from '@/platform/haptics';
import { useAppSelector } from '@/state/store';

/** Feedback functions that follow the user's haptics setting. */
export function useHapticFeedback() {
  const hapticsEnabled = useAppSelector((state) => state.settings.hapticsEnabled ?? true);
  return useMemo(
    () => ({
      hapticsEnabled,
      lightTap: () => haptics.lightTap(hapticsEnabled),
      mediumTap: () => haptics.mediumTap(hapticsEnabled),
      heavyTap: () => haptics.heavyTap(hapticsEnabled),
      successFeedback: () => haptics.successFeedback(hapticsEnabled),
      warningFeedback: () => haptics.warningFeedback(hapticsEnabled),
      errorFeedback: () => haptics.errorFeedback(hapticsEnabled),
      selectionFeedback: () => haptics.selectionFeedback(hapticsEnabled),
    }),
    [hapticsEnabled],
  );
}
