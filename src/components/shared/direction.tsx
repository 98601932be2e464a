import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

import { isRightToLeft } from '@/platform/direction';

// Layouts mirror by themselves as long as styles say start and end; these are for what doesn't.

export const getIsRTL = isRightToLeft;
export const useIsRTL = isRightToLeft;

const MIRRORED: ViewStyle = { transform: [{ scaleX: -1 }] };

export function useRTLStyle(): ViewStyle | undefined {
  return isRightToLeft() ? MIRRORED : undefined;
}

/** For glyphs that point somewhere: back arrows, the carets of rows. */
export function RTLFlip({ children }: { children: ReactNode }) {
  const style = useRTLStyle();
  return style ? (
    <View style={style} collapsable={false}>
      {children}
    </View>
  ) : (
    children
  );
}

/** The tail of a speech bubble, to be drawn inside it; it sticks out on the given side. */
export function createTailStyle(side: 'start' | 'end', color: string): ViewStyle {
  return {
    position: 'absolute',
    top: '60%',
    width: 0,
    height: 0,
    borderTopWidth: 0,
    borderBottomWidth: 10,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
    ...(side === 'start'
      ? { start: -10, borderEndWidth: 10, borderEndColor: color }
      : { end: -10, borderStartWidth: 10, borderStartColor: color }),
  };
}
