import { DeviceMobile, Moon, Sun } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { PressableScale } from '@/components/shared/PressableScale';
import type { LanguageCode } from '@/constants/languages';
import { useTranslation } from '@/i18n';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme, useThemedStyles, type Theme } from '@/theme';

const THEMES = [
  { setting: 'system', Icon: DeviceMobile },
  { setting: 'light', Icon: Sun },
  { setting: 'dark', Icon: Moon },
] as const;

const LANGUAGES = {
  ja: 'japanese',
  en: 'english',
  fr: 'french',
  pt: 'portuguese',
  ar: 'arabic',
  es: 'spanish',
  id: 'indonesian',
  vi: 'vietnamese',
  de: 'german',
  ko: 'korean',
  zh: 'chineseSimplified',
  'zh-TW': 'chineseTraditional',
} as const satisfies Record<LanguageCode, string>;

/** The theme to choose, and the language, which is the device's. */
export function MyPageAppearance() {
  const { t, i18n } = useTranslation();
  const styles = useThemedStyles(createStyles);
  const { setting: chosen, setThemeSetting, colors } = useTheme();
  const language = LANGUAGES[i18n.language as LanguageCode];
  return (
    <Card>
      <AppText heading preset="headingSmall">
        {t('settings.appearance')}
      </AppText>
      <View role="radiogroup" aria-label={t('settings.theme.title')} style={styles.themes}>
        {THEMES.map(({ setting, Icon }) => {
          const isChosen = setting === chosen;
          const color = isChosen ? colors.palette.primary.contrast : colors.ui.text.primary;
          return (
            <PressableScale
              key={setting}
              role="radio"
              aria-checked={isChosen}
              haptic="selection"
              onPress={() => setThemeSetting(setting)}
              style={[styles.theme, isChosen && styles.chosen]}
            >
              <Icon size={IconSizes.lg} color={color} />
              <AppText preset="bodySmallMedium" style={[styles.label, { color }]}>
                {t(`settings.theme.${setting}`)}
              </AppText>
            </PressableScale>
          );
        })}
      </View>
      <AppText color="secondary">{t(`settings.aiResponseLanguage.display.${language}`)}</AppText>
    </Card>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    themes: { flexDirection: 'row', gap: SPACING.sm },
    theme: {
      flex: 1,
      alignItems: 'center',
      gap: SPACING.xs,
      paddingHorizontal: SPACING.xs,
      paddingVertical: SPACING.md,
      borderRadius: BORDER_RADIUS.md,
      backgroundColor: colors.ui.background.subtle,
    },
    chosen: { backgroundColor: colors.palette.primary.main },
    label: { textAlign: 'center' },
  });
