import { useEffect } from 'react';

import { getMarkRuntimeReadinessUseCase, type Landing } from '@/domain/analytics/markRuntimeReadiness';

/** Tells that the first screen has its data. */
export function useInitialLandingInteractive(landing: Landing, isReady: boolean): void {
  useEffect(() => {
    if (isReady) getMarkRuntimeReadinessUseCase().landingReady(landing);
  }, [landing, isReady]);
}
