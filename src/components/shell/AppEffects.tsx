import { usePathname } from 'expo-router';
import { useEffect } from 'react';

import { useAppEffects } from '@/hooks/shell/useAppEffects';
import { posthog } from '@/platform/productAnalytics';
import { keepVersion } from '@/platform/updates';

import { usePreparedScreens } from './routes';

/** Begins after the first screen, and goes on under every other. */
export function AppEffects(): null {
  useAppEffects();
  usePreparedScreens();
  useEffect(keepVersion, []);

  const path = usePathname();
  useEffect(() => {
    if (path) void posthog.screen(path);
  }, [path]);

  return null;
}
