import { Pentagon } from 'phosphor-react-native';
import { useState } from 'react';
import { StyleSheet, TextInput, useWindowDimensions, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { SectionWrapper } from '@/components/shared/SectionWrapper';
import { useLengthLimit } from '@/components/shared/TextField';
import { useTranslation } from '@/i18n';
import { getAxisKeys, getEffectiveAxisLabels } from '@/rules/relationship/axisLabels';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { BORDER_RADIUS, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

const MAX_AXIS_LABEL_LENGTH = 12;

type Axes = { label: string }[] | undefined;

interface IntimacyAxesSectionProps {
  intimacyAxes: Axes;
  /** Undefined gives the axes their usual names. */
  onAxesChange: (axes: Axes) => void;
  verdict: Pick<ContentVerdict, 'romance'>;
  disabled?: boolean;
}

/** Where the five axes of a character's intimacy get names of their own. */
export function IntimacyAxesSection({
  intimacyAxes,
  onAxesChange,
  verdict,
  disabled = false,
}: IntimacyAxesSectionProps) {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  const labelsOf = (axes: Axes) =>
    getEffectiveAxisLabels(axes, verdict, (key) => t(`relationship.axis.${key}`));
  const defaults = getAxisKeys(verdict).map((key) => t(`relationship.axis.${key}`));
  const labels = labelsOf(intimacyAxes);
  /** As it is typed, with blanks at the ends and empty fields, for as long as the form holds what came of it. */
  const [typed, setTyped] = useState({ fields: labels, labels });
  const fields = typed.labels.join('\n') === labels.join('\n') ? typed.fields : labels;

  function change(next: string[]) {
    // An empty field has its usual name.
    const names = next.map((name, axis) => name.trim() || defaults[axis]!);
    const isUsual = names.every((name, axis) => name === defaults[axis]);
    const axes = isUsual ? undefined : names.map((label) => ({ label }));
    setTyped({ fields: next, labels: labelsOf(axes) });
    onAxesChange(axes);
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
            <AppText preset="captionBold" style={[styles.name, { color: palette.accent.text }]}>
              {name}
            </AppText>
          </View>
          <AxisField
            name={name}
            value={fields[index]!}
            disabled={disabled}
            onChangeText={(text) => change(fields.map((field, axis) => (axis === index ? text : field)))}
          />
        </View>
      ))}
      <IconTextButton
        title={t('relationship.axesSection.reset')}
        variant="ghost"
        size="compact"
        disabled={disabled}
        onPress={() => change(defaults)}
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
  const { fontScale } = useWindowDimensions();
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
          flexBasis: 110 * fontScale,
          color: colors.ui.text.primary,
          borderColor: colors.ui.border,
          backgroundColor: colors.ui.background.paper,
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  // Below its usual name where both don't fit.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.sm },
  pale: { opacity: 0.5 },
  chip: {
    minWidth: '38%',
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xs,
    borderRadius: BORDER_RADIUS.pill,
  },
  name: { flexShrink: 1, minWidth: 0 },
  field: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 0,
    lineHeight: undefined,
    minHeight: MIN_TOUCH_SIZE,
    paddingHorizontal: SPACING.md,
    borderWidth: 1.5,
    borderRadius: BORDER_RADIUS.md,
  },
});
