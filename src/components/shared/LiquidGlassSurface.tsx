import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { GlassView, useGlass } from '@/platform/glass';
import { useTheme } from '@/theme';

interface LiquidGlassSurfaceProps extends ViewProps {
  children?: ReactNode;
  /** The glass answers to touch. */
  isInteractive?: boolean;
  /** Where there is no glass; the theme's paper colour otherwise. */
  fallbackColor?: string;
}

/** The surface under small floating controls. */
export function LiquidGlassSurface({
  isInteractive = false,
  fallbackColor,
  style,
  ...props
}: LiquidGlassSurfaceProps) {
  const { colors, isDarkMode } = useTheme();
  return useGlass() ? (
    <GlassView
      // The material can't change this once it is drawn.
      key={String(isInteractive)}
      {...props}
      isInteractive={isInteractive}
      glassEffectStyle="regular"
      colorScheme={isDarkMode ? 'dark' : 'light'}
      style={{ ...StyleSheet.flatten(style), backgroundColor: undefined }}
    />
  ) : (
    <View {...props} style={[style, { backgroundColor: fallbackColor ?? colors.ui.background.paper }]} />
  );
}
