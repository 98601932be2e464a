import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { useTranslation } from '@/i18n';
import { BORDER_RADIUS, MIN_TOUCH_SIZE, PRESS_SCALE, SPACING, useTheme } from '@/theme';

const OPTIONS = {
  gender: [
    'profile.genderOptions.male',
    'profile.genderOptions.female',
    'profile.genderOptions.other',
    'profile.genderOptions.notSpecified',
  ],
  age: [
    'profile.ageOptions.under10',
    'profile.ageOptions.teens',
    'profile.ageOptions.twenties',
    'profile.ageOptions.thirties',
    'profile.ageOptions.forties',
    'profile.ageOptions.fifties',
    'profile.ageOptions.sixties',
    'profile.ageOptions.over70',
    'profile.ageOptions.notSpecified',
  ],
} as const;

interface ProfileOptionChipsProps {
  field: keyof typeof OPTIONS;
  /** The text of the answer, in the language in which it was given. */
  value: string;
  /** An empty text when the answer is taken back. */
  onChange: (answer: string) => void;
}

/** An answer of the profile that is picked. No answer shows as declined. */
export function ProfileOptionChips({ field, value, onChange }: ProfileOptionChipsProps) {
  const { t } = useTranslation();
  const { palette, nuvel, ui } = useTheme().colors;
  const label = t(`profile.${field}`);
  const chosen = value || t(`profile.${field}Options.notSpecified`);
  return (
    <View style={styles.place}>
      <AppText preset="bodySmallBold">{label}</AppText>
      <View role="radiogroup" aria-label={label} style={styles.chips}>
        {OPTIONS[field].map((key) => {
          const answer = t(key);
          const isChosen = answer === chosen;
          return (
            <PressableScale
              key={key}
              role="radio"
              aria-checked={isChosen}
              haptic="selection"
              scaleTo={PRESS_SCALE.strong}
              onPress={() => onChange(isChosen ? '' : answer)}
              style={[styles.chip, { backgroundColor: isChosen ? palette.primary.main : nuvel.softPrimary }]}
            >
              <AppText
                preset="bodySmallMedium"
                style={{ color: isChosen ? palette.primary.contrast : ui.text.secondary }}
              >
                {answer}
              </AppText>
            </PressableScale>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { gap: SPACING.sm },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.sm },
  chip: {
    minHeight: MIN_TOUCH_SIZE,
    justifyContent: 'center',
    paddingHorizontal: SPACING.md,
    borderRadius: BORDER_RADIUS.pill,
  },
});
