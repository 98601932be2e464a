import { StyleSheet } from 'react-native';

import { BORDER_RADIUS, SPACING } from '@/theme';

const TAIL = 6;

/** The bubbles of both sides. */
export const bubbleStyles = StyleSheet.create({
  bubble: {
    maxWidth: '84%',
    gap: SPACING.xs,
    paddingHorizontal: SPACING.md - SPACING.xxs,
    paddingVertical: SPACING.sm,
    borderRadius: BORDER_RADIUS.xl,
    // It does nothing when it is clicked, and its text can be selected.
    cursor: 'auto',
  },
  theirs: { alignSelf: 'flex-start', borderBottomStartRadius: TAIL },
  own: { alignSelf: 'flex-end', borderBottomEndRadius: TAIL },
});

export const LONG_PRESS_MS = 350;
