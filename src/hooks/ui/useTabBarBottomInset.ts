import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TAB_BAR_HEIGHT } from '@/theme';

/** Bottom padding of a tab's scrolling content, so that its end can be scrolled clear of the tab bar. */
export function useTabBarBottomInset(extra = 16): number {
  return useSafeAreaInsets().bottom + TAB_BAR_HEIGHT + extra;
}
