import { useEffect, useEffectEvent } from 'react';

import { fetchUpdate, restart, useUpdates } from '@/platform/updates';

/** Fetches a newer version of the app's scripts once there is one, and restarts the app into it. */
export function useOverTheAirUpdates(): void {
  const { isUpdateAvailable, isUpdatePending, isDownloading } = useUpdates();

  const fetchIfNeeded = useEffectEvent(() => {
    if (isDownloading || isUpdatePending) return;
    fetchUpdate().catch((error) => console.error('An update could not be fetched:', error));
  });

  // Not again when a download fails, which without a connection would never end. The next start tries again.
  useEffect(() => {
    if (isUpdateAvailable) fetchIfNeeded();
  }, [isUpdateAvailable]);

  useEffect(() => {
    if (!isUpdatePending) return;
    restart().catch((error) => console.error('The app could not restart into its update:', error));
  }, [isUpdatePending]);
}
