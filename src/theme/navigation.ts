import { DefaultTheme, type NativeStackNavigationOptions } from 'expo-router';
import type { TextStyle } from 'react-native';

import type { Theme } from './theme';
import { SPACING } from './tokens';

/** Whether headers use the navigator's own toolbar buttons instead of the app's. */
export const isNativeNavigationEnabled = false;

/** For screens that draw their header's title themselves. */
export function headerTitleTextStyle({ typography, colors }: Theme): TextStyle {
  return { ...typography.preset.headingMedium, color: colors.ui.text.primary };
}

/** Browsers let a long title touch the arrow beside it. */
const CLEAR_OF_ARROW: TextStyle = { paddingHorizontal: SPACING.md };

export function getDefaultHeaderOptions({ colors, typography }: Theme) {
  const color = isNativeNavigationEnabled ? colors.ui.text.primary : colors.navigation.headerBar.foreground;
  return {
    headerStyle: { backgroundColor: colors.navigation.headerBar.background },
    headerTintColor: color,
    headerBackButtonDisplayMode: 'minimal',
    headerShadowVisible: false,
    headerTitleAlign: 'center',
    headerTitleStyle: { ...typography.preset.headingMedium, color, ...CLEAR_OF_ARROW },
  } satisfies NativeStackNavigationOptions;
}

/** For the navigator's theme provider around the routes, and the tab bar. */
export function getNavigationTheme({ isDarkMode, colors }: Theme): typeof DefaultTheme {
  return {
    ...DefaultTheme,
    dark: isDarkMode,
    colors: {
      ...DefaultTheme.colors,
      primary: colors.palette.primary.main,
      background: colors.ui.background.default,
      card: colors.ui.background.paper,
      text: colors.ui.text.primary,
      border: colors.ui.border,
      notification: colors.palette.error.strong,
    },
  };
}
