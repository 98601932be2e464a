import { createContext, useContext, useMemo } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';

import { getColors, type ThemeColors } from './colors';
import { BORDER_RADIUS, IconSizes, SPACING } from './tokens';
import type { ThemeTypography } from './typography';

export type ThemeSetting = 'light' | 'dark' | 'system';

export interface Theme {
  /** What `setting` comes to on this device now. */
  mode: 'light' | 'dark';
  setting: ThemeSetting;
  isDarkMode: boolean;
  colors: ThemeColors;
  spacing: typeof SPACING;
  borderRadius: typeof BORDER_RADIUS;
  typography: ThemeTypography;
  iconSizes: typeof IconSizes;
  containerStyles: ReturnType<typeof createContainerStyles>;
  /** The colours of text as styles. */
  textColors: Record<keyof ThemeColors['ui']['text'], TextStyle>;
  toggleTheme: () => void;
  setTheme: (setting: ThemeSetting) => void;
  setThemeSetting: (setting: ThemeSetting) => void;
}

export function createContainerStyles(colors: ThemeColors) {
  const fill = { flex: 1, backgroundColor: colors.ui.background.default };
  return StyleSheet.create({ container: fill, safeContainer: fill });
}

export function createTheme(
  mode: Theme['mode'],
  typography: ThemeTypography,
  setting: ThemeSetting,
  setThemeSetting: Theme['setThemeSetting'],
): Theme {
  const colors = getColors(mode);
  return {
    mode,
    setting,
    isDarkMode: mode === 'dark',
    colors,
    spacing: SPACING,
    borderRadius: BORDER_RADIUS,
    typography,
    iconSizes: IconSizes,
    containerStyles: createContainerStyles(colors),
    textColors: StyleSheet.create(
      Object.fromEntries(Object.entries(colors.ui.text).map(([name, color]) => [name, { color }])),
    ) as Theme['textColors'],
    toggleTheme: () => setThemeSetting(mode === 'light' ? 'dark' : 'light'),
    setTheme: setThemeSetting,
    setThemeSetting,
  };
}

/** Filled by `ThemeProvider`. */
export const ThemeContext = createContext<Theme | null>(null);

export function useTheme(): Theme {
  const theme = useContext(ThemeContext);
  if (!theme) throw new Error('useTheme must be used within a ThemeProvider');
  return theme;
}

/** Define the factory outside the component, so that the styles are made anew only when the theme changes. */
export function useThemedStyles<T>(factory: (theme: Theme) => T): T {
  const theme = useTheme();
  return useMemo(() => factory(theme), [factory, theme]);
}
