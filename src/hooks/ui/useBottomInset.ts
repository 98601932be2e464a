import { createContext, use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SPACING, TAB_BAR_HEIGHT } from '@/theme';

/** Whether the tab bar lies over the lower end of the screens in here. */
export const TabBarContext = createContext(false);

/** Bottom padding of any screen's scrolling content, so that its end can be scrolled clear of what lies over it. */
export function useBottomInset(extra: number = SPACING.md): number {
  return useSafeAreaInsets().bottom + (use(TabBarContext) ? TAB_BAR_HEIGHT : 0) + extra;
}
