import { Pentagon } from 'phosphor-react-native';
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { SectionWrapper } from '@/components/shared/SectionWrapper';
import { useLengthLimit } from '@/components/shared/TextField';
import { DEFAULT_INTIMACY_AXIS_KEYS } from '@/constants/intimacyAxes';
import { useTranslation } from '@/i18n';
import { getEffectiveAxisLabels } from '@/rules/relationship/axisLabels';
import { BORDER_RADIUS, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

const MAX_AXIS_LABEL_LENGTH = 12;

type Axes = { label: string }[] | undefined;

interface IntimacyAxesSectionProps {
  intimacyAxes: Axes;
  /** Undefined gives the axes their usual names. */
  onAxesChange: (axes: Axes) => void;
  disabled?: boolean;
}

/** Where the five axes of a character's intimacy get names of their own. */
export function IntimacyAxesSection({
  intimacyAxes,
  onAxesChange,
  disabled = false,
}: IntimacyAxesSectionProps) {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  const defaults = DEFAULT_INTIMACY_AXIS_KEYS.map((key) => t(`relationship.axis.${key}`));
  const labels = getEffectiveAxisLabels(intimacyAxes, (key) => t(`relationship.axis.${key}`));
  const [fields, setFields] = useState(labels);
  const [seeded, setSeeded] = useState(labels);

  // The form gives back the names without the blanks at their ends, which must not take a blank that is being typed.
  if (seeded.join('\n') !== labels.join('\n')) {
    setSeeded(labels);
    if (fields.map((field) => field.trim()).join('\n') !== labels.join('\n')) setFields(labels);
  }

  function change(index: number, text: string) {
    const next = fields.map((field, axis) => (axis === index ? text : field));
    setFields(next);
    const names = next.map((name) => name.trim());
    const isUsual = !names.every(Boolean) || names.every((name, axis) => name === defaults[axis]);
    onAxesChange(isUsual ? undefined : names.map((label) => ({ label })));
  }

  return (
    <SectionWrapper
      title={t('relationship.axesSection.title')}
      description={t('relationship.axesSection.description')}
    >
      {defaults.map((name, index) => (
        <View key={index} style={[styles.row, disabled && styles.pale]}>
          <View style={[styles.chip, { backgroundColor: palette.accent.light }]}>
            <Pentagon size={14} weight="fill" color={palette.accent.text} />
            <AppText preset="captionBold" numberOfLines={1} style={{ color: palette.accent.text }}>
              {name}
            </AppText>
          </View>
          <AxisField
            name={name}
            value={fields[index]!}
            disabled={disabled}
            onChangeText={(text) => change(index, text)}
          />
        </View>
      ))}
      <IconTextButton
        title={t('relationship.axesSection.reset')}
        variant="ghost"
        size="compact"
        disabled={disabled}
        onPress={() => {
          setFields(defaults);
          onAxesChange(undefined);
        }}
      />
    </SectionWrapper>
  );
}

interface AxisFieldProps {
  name: string;
  value: string;
  disabled: boolean;
  onChangeText: (text: string) => void;
}

function AxisField({ name, value, disabled, onChangeText }: AxisFieldProps) {
  const { colors, mode, typography } = useTheme();
  return (
    <TextInput
      accessibilityLabel={name}
      placeholder={name}
      placeholderTextColor={colors.ui.text.secondary}
      keyboardAppearance={mode}
      returnKeyType="done"
      editable={!disabled}
      {...useLengthLimit(value, MAX_AXIS_LABEL_LENGTH, onChangeText)}
      style={[
        typography.preset.bodyLarge,
        styles.field,
        {
          color: colors.ui.text.primary,
          borderColor: colors.ui.border,
          backgroundColor: colors.ui.background.paper,
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  pale: { opacity: 0.5 },
  chip: {
    width: '38%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xs,
    borderRadius: BORDER_RADIUS.pill,
  },
  field: {
    flex: 1,
    minWidth: 0,
    lineHeight: undefined,
    minHeight: MIN_TOUCH_SIZE,
    paddingHorizontal: SPACING.md,
    borderWidth: 1.5,
    borderRadius: BORDER_RADIUS.md,
  },
});
