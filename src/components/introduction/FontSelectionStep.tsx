import { StyleSheet, View } from 'react-native';

import { InFont } from '@/components/settings/InFont';
import { AppText } from '@/components/shared/AppText';
import { CardChoice } from '@/components/shared/Choices';
import { useTranslation } from '@/i18n';
import { setFontType } from '@/state/slices/settingsSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { SPACING } from '@/theme';

const FONTS = ['normal', 'dot'] as const;

/** Each font shows itself. The whole app takes the chosen one at once. */
export function FontSelectionStep() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const stored = useAppSelector((state) => state.settings.fontType);
  return (
    <View style={styles.step}>
      <View role="radiogroup" aria-label={t('settings.font.title')} style={styles.fonts}>
        {FONTS.map((font) => (
          <InFont key={font} font={font}>
            <CardChoice
              choice={{ value: font, label: t(`settings.font.${font}`), details: <Sample /> }}
              isChosen={font === stored}
              control="radio"
              tabIndex={font === stored ? 0 : -1}
              onPress={() => dispatch(setFontType(font))}
            />
          </InFont>
        ))}
      </View>
      <AppText preset="bodySmall" color="secondary">
        {t('onboarding.font.instructions')}
      </AppText>
    </View>
  );
}

function Sample() {
  const { t } = useTranslation();
  return (
    <View style={styles.sample}>
      <AppText preset="headingMedium">KOVANI / Hello, world!</AppText>
      <AppText>{t('settings.font.previewText')}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  step: { gap: SPACING.md },
  fonts: { gap: SPACING.sm },
  sample: { gap: SPACING.xs, marginTop: SPACING.xs },
});
