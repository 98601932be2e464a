import { useCallback, useEffect, useMemo, useState, type ReactNode } from 'react';
import { useColorScheme } from 'react-native';
import { useStore } from 'react-redux';

import { useTranslation } from '@/i18n';
import { paintBackdrop } from '@/platform/backdrop';
import { deviceStorage, storedAtHand } from '@/platform/deviceStorage';
import { useFontFace } from '@/platform/fonts';
import { useAppSelector, type RootState } from '@/state/store';
import {
  createTheme,
  getColors,
  getFontFace,
  getTypography,
  setFontTypeGetter,
  SYSTEM_TYPOGRAPHY,
  ThemeContext,
  type ThemeSetting,
} from '@/theme';

const STORAGE_KEY = 'themeSetting';

function toSetting(text: string | null): ThemeSetting {
  const stored = JSON.parse(text || '"system"');
  return stored === 'light' || stored === 'dark' ? stored : 'system';
}

async function readSetting(): Promise<ThemeSetting> {
  try {
    return toSetting(await deviceStorage.getItem(STORAGE_KEY));
  } catch (error) {
    console.warn('Failed to load theme setting:', error);
    return 'system';
  }
}

/** Nothing on phones, and where `readSetting` will say what is wrong. */
function settingAtHand(): ThemeSetting | null {
  const text = storedAtHand(STORAGE_KEY);
  try {
    return text === undefined ? null : toSetting(text);
  } catch {
    return null;
  }
}

async function writeSetting(setting: ThemeSetting) {
  try {
    await deviceStorage.setItem(STORAGE_KEY, JSON.stringify(setting));
  } catch (error) {
    console.warn('Failed to save theme setting:', error);
  }
}

/** Draws nothing until it knows which theme the user has chosen. */
export function ThemeProvider({ children }: { children: ReactNode }) {
  const [setting, setSetting] = useState(settingAtHand);
  const systemMode = useColorScheme() === 'dark' ? 'dark' : 'light';
  const mode = !setting || setting === 'system' ? systemMode : setting;

  const store = useStore<RootState>();
  // Whoever is drawn first already asks for it.
  useState(() => setFontTypeGetter(() => store.getState().settings.fontType));
  const fontType = useAppSelector((state) => state.settings.fontType);
  const { language } = useTranslation().i18n;
  const fontReady = useFontFace(getFontFace(fontType, language));

  useEffect(() => {
    if (!setting) void readSetting().then(setSetting);
  }, [setting]);

  useEffect(() => {
    const { ui, palette } = getColors(mode);
    paintBackdrop({ background: ui.background.default, focus: palette.primary.main, dark: mode === 'dark' });
  }, [mode]);

  // Over two hundred components draw from the theme: it must stay the same object until something changes.
  const typography = useMemo(
    () => (fontReady ? getTypography(fontType, language) : SYSTEM_TYPOGRAPHY),
    [fontReady, fontType, language],
  );
  const setThemeSetting = useCallback((next: ThemeSetting) => {
    setSetting(next);
    void writeSetting(next);
  }, []);
  const theme = useMemo(
    () => setting && createTheme(mode, typography, setting, setThemeSetting),
    [mode, typography, setting, setThemeSetting],
  );

  return theme && <ThemeContext value={theme}>{children}</ThemeContext>;
}
