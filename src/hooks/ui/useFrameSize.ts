import { useWindowDimensions } from 'react-native';

import { PHONE_MAX_WIDTH } from '@/theme';

/** The room that the app has: the window, but never wider than a phone. Screens ask this, not the window. */
export function useFrameSize(): { width: number; height: number } {
  const { width, height } = useWindowDimensions();
  return { width: Math.min(width, PHONE_MAX_WIDTH), height };
}
