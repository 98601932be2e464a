import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Choices } from '@/components/shared/Choices';
import { useTranslation } from '@/i18n';
import { SPACING } from '@/theme';

const OPTIONS = {
  gender: [
    'profile.genderOptions.male',
    'profile.genderOptions.female',
    'profile.genderOptions.other',
    'profile.genderOptions.notSpecified',
  ],
  // The app is for adults; whoever is none can say so, and is protected then.
  age: [
    'profile.ageOptions.under18',
    'profile.ageOptions.from18',
    'profile.ageOptions.twenties',
    'profile.ageOptions.thirties',
    'profile.ageOptions.forties',
    'profile.ageOptions.fifties',
    'profile.ageOptions.sixties',
    'profile.ageOptions.over70',
    'profile.ageOptions.notSpecified',
  ],
} as const;

/** Asked for in earlier versions: whoever has given one still finds it. */
const FORMER = ['profile.ageOptions.under10', 'profile.ageOptions.teens'] as const;

interface ProfileOptionChipsProps {
  field: keyof typeof OPTIONS;
  /** The text of the answer, in the language in which it was given. */
  value: string;
  /** An empty text when the answer is taken back. */
  onChange: (answer: string) => void;
  /** Where it is asked for the first time, under a title that says the same: no answer is none yet. */
  isFirstAsked?: boolean;
}

/** An answer of the profile that is picked. Later on, no answer shows as declined. */
export function ProfileOptionChips({
  field,
  value,
  onChange,
  isFirstAsked = false,
}: ProfileOptionChipsProps) {
  const { t } = useTranslation();
  const label = t(`profile.${field}`);
  const former = field === 'age' ? FORMER.filter((key) => t(key) === value) : [];
  return (
    <View style={styles.place}>
      {isFirstAsked ? null : <AppText preset="bodySmallBold">{label}</AppText>}
      <Choices
        isOptional
        label={label}
        choices={[...former, ...OPTIONS[field]].map((key) => ({ value: t(key), label: t(key) }))}
        value={value || (isFirstAsked ? '' : t(`profile.${field}Options.notSpecified`))}
        onChange={(answer) => onChange(answer ?? '')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { gap: SPACING.sm } });
