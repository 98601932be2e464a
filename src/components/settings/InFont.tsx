import { useMemo, type ReactNode } from 'react';

import { useTranslation } from '@/i18n';
import { useFontFace } from '@/platform/fonts';
import {
  getFontFace,
  getTypography,
  SYSTEM_TYPOGRAPHY,
  ThemeContext,
  useTheme,
  type FontType,
} from '@/theme';

/** Draws its texts in this font, whatever the app's own is. */
export function InFont({ font, children }: { font: FontType; children: ReactNode }) {
  const theme = useTheme();
  const { language } = useTranslation().i18n;
  const isReady = useFontFace(getFontFace(font, language));
  const own = useMemo(
    () => ({ ...theme, typography: isReady ? getTypography(font, language) : SYSTEM_TYPOGRAPHY }),
    [theme, font, language, isReady],
  );
  return <ThemeContext value={own}>{children}</ThemeContext>;
}
