import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useBottomInset } from '@/hooks/ui/useBottomInset';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { getFeedCardWidth, SPACING, useTheme } from '@/theme';

/** Beside the cards. */
const MARGIN = 32;
/** Between two cards. */
export const DECK_GAP = 8;

export const useDeckCardWidth = (): number => getFeedCardWidth(useFrameSize().width, MARGIN);

/** The room that the deck's cards have, above the tab bar. */
export function DeckFrame({ children }: { children: ReactNode }) {
  const paddingBottom = useBottomInset(12);
  const backgroundColor = useTheme().colors.ui.background.default;
  return <View style={[styles.frame, { paddingBottom, backgroundColor }]}>{children}</View>;
}

const styles = StyleSheet.create({ frame: { flex: 1, paddingTop: SPACING.xs } });
