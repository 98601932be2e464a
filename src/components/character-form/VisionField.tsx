import { Lightbulb } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { RequiredBadge } from '@/components/shared/SectionWrapper';
import { TextField } from '@/components/shared/TextField';
import { useTranslation } from '@/i18n';
import { IconSizes, SPACING, useTheme } from '@/theme';

import { OptionalBadge } from './OptionalBadge';

const LIMITS = { appearance: 400, personality: 400, relationship: 600 };

interface VisionFieldProps {
  field: keyof typeof LIMITS;
  value: string;
  onChangeText: (text: string) => void;
  disabled?: boolean;
}

/** One of the three texts from which a character is made. */
export function VisionField({ field, value, onChangeText, disabled = false }: VisionFieldProps) {
  const { t } = useTranslation();
  const label = t(`character.quickCreate.vision.${field}Label`);
  return (
    <View style={styles.field}>
      <View style={styles.heading}>
        <AppText preset="bodyMediumBold">{label}</AppText>
        {field === 'appearance' ? <RequiredBadge /> : <OptionalBadge />}
      </View>
      <TextField
        multiline
        label={t(`character.quickCreate.${field}.placeholder`)}
        accessibilityLabel={label}
        maxLength={LIMITS[field]}
        editable={!disabled}
        value={value}
        onChangeText={onChangeText}
      />
    </View>
  );
}

/** Says above them that a few words will do. */
export function VisionHint() {
  const { t } = useTranslation();
  const { primary } = useTheme().colors.palette;
  return (
    <Card style={styles.hint}>
      <Lightbulb size={IconSizes.sm} color={primary.text} />
      <AppText preset="bodySmall" style={styles.rest}>
        {t('character.quickCreate.hintSimple')}
      </AppText>
    </Card>
  );
}

const styles = StyleSheet.create({
  field: { gap: SPACING.sm },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.sm },
  hint: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  rest: { flex: 1 },
});
