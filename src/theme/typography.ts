import { StyleSheet, type TextStyle } from 'react-native';

import i18n from '@/i18n';

import { fallbackWeight, withFallbackFonts } from './fontStack';

export type FontType = 'normal' | 'dot';
type FontWeight = 'regular' | 'medium' | 'bold';

/** The sets of font files; see `platform/fonts`. */
export type FontFace = 'PretendardJP' | 'PretendardKR' | 'PretendardStd' | 'DotGothic16';

interface Preset {
  fontSize: number;
  lineHeight: number;
  weight: FontWeight;
}

const preset = (fontSize: number, lineHeight: number, weight: FontWeight): Preset => ({
  fontSize,
  lineHeight,
  weight,
});

export const TYPOGRAPHY_PRESETS = {
  illustrationLarge: preset(80, 96, 'regular'),
  illustration: preset(64, 80, 'regular'),
  displayLarge: preset(44, 56, 'bold'),
  display: preset(32, 40, 'bold'),
  headingLarge: preset(24, 32, 'bold'),
  headingMedium: preset(20, 28, 'bold'),
  headingSmall: preset(18, 26, 'bold'),
  bodyLarge: preset(16, 24, 'regular'),
  bodyLargeBold: preset(16, 24, 'bold'),
  bodyLargeMedium: preset(16, 24, 'medium'),
  bodyMedium: preset(15, 22, 'regular'),
  bodyMediumBold: preset(15, 22, 'bold'),
  bodyMediumMedium: preset(15, 22, 'medium'),
  bodySmall: preset(13, 20, 'regular'),
  bodySmallBold: preset(13, 20, 'bold'),
  bodySmallMedium: preset(13, 20, 'medium'),
  caption: preset(12, 18, 'medium'),
  captionBold: preset(12, 18, 'bold'),
  captionMedium: preset(12, 18, 'medium'),
  badge: preset(12, 18, 'bold'),
  micro: preset(10, 14, 'medium'),
  microBold: preset(10, 14, 'bold'),
  button: preset(16, 24, 'bold'),
  buttonCompact: preset(13, 20, 'bold'),
};

export type TypographyPreset = keyof typeof TYPOGRAPHY_PRESETS;

const fontSize = { xxxs: 10, xxs: 11, xs: 12, sm: 14, md: 16, lg: 18, xl: 20, xxl: 24, xxxl: 32 };
const lineHeight = { xxxs: 14, xxs: 15, xs: 18, sm: 22, md: 24, lg: 28, xl: 32, xxl: 36, xxxl: 40 };

export interface ThemeTypography {
  fontFamily: Record<FontWeight, string>;
  fontSize: typeof fontSize;
  lineHeight: typeof lineHeight;
  preset: Record<TypographyPreset, Required<Pick<TextStyle, 'fontSize' | 'lineHeight' | 'fontFamily'>>>;
}

/** The pixel font has no letters for these. */
const WITHOUT_DOT_FONT = ['ar', 'ko', 'zh', 'zh-TW'];

export const hasDotFont = (language: string = i18n.language): boolean => !WITHOUT_DOT_FONT.includes(language);

let currentFontType: () => FontType = () => 'normal';

/** Tells `TYPOGRAPHY`, and everybody who asks without a font type, which one the user has chosen. */
export function setFontTypeGetter(getter: () => FontType): void {
  currentFontType = getter;
}

export function getFontFace(fontType?: FontType, language: string = i18n.language): FontFace {
  if ((fontType || currentFontType()) === 'dot' && hasDotFont(language)) return 'DotGothic16';
  if (language === 'ja') return 'PretendardJP';
  return language === 'ko' ? 'PretendardKR' : 'PretendardStd';
}

/** The family alone tells the weight: screens set no `fontWeight`. */
function typographyOf(fontFamily: Record<FontWeight, string>): ThemeTypography {
  const hasWeights = fontFamily.bold !== fontFamily.regular;
  return {
    fontFamily,
    fontSize,
    lineHeight,
    // Every text draws with one of them: browsers read a created style faster.
    preset: StyleSheet.create(
      Object.fromEntries(
        Object.entries(TYPOGRAPHY_PRESETS).map(([name, { weight, ...size }]) => [
          name,
          { ...size, fontFamily: fontFamily[weight], ...(hasWeights && fallbackWeight(weight)) },
        ]),
      ),
    ) as ThemeTypography['preset'],
  };
}

const known: Partial<Record<FontFace, ThemeTypography>> = {};

export function getTypography(fontType?: FontType, language?: string): ThemeTypography {
  const face = getFontFace(fontType, language);
  const family = (weight: string) => withFallbackFonts(`${face}-${weight}`);
  return (known[face] ??= typographyOf({
    regular: family('Regular'),
    // The pixel font has two weights.
    medium: family(face === 'DotGothic16' ? 'Regular' : 'Medium'),
    bold: family('Bold'),
  }));
}

/** Stands in until the fonts have loaded. */
export const SYSTEM_TYPOGRAPHY = typographyOf({ regular: 'System', medium: 'System', bold: 'System' });

/** The text styles of this moment, for style code that has no theme at hand. */
export const TYPOGRAPHY: ThemeTypography = {
  get fontFamily() {
    return getTypography().fontFamily;
  },
  get fontSize() {
    return fontSize;
  },
  get lineHeight() {
    return lineHeight;
  },
  get preset() {
    return getTypography().preset;
  },
};
