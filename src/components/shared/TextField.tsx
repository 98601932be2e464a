import { useState, type Ref } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native';

import { BORDER_RADIUS, MIN_TOUCH_SIZE, SPACING, useTheme, useThemedStyles, type Theme } from '@/theme';

import { AppText } from './AppText';

interface TextFieldProps extends TextInputProps {
  /** Stands above the field; without a placeholder in it, while it is empty. */
  label: string;
  /** Under the field: what the text is for, or how long it is. */
  hint?: string;
  /** What is wrong with the text, in place of the hint. */
  error?: string;
  ref?: Ref<TextInput>;
}

/** The app's text field, of one line or, with `multiline`, of several. */
export function TextField({
  label,
  placeholder,
  hint,
  error,
  multiline = false,
  style,
  onFocus,
  onBlur,
  ...props
}: TextFieldProps) {
  const { colors, mode } = useTheme();
  const styles = useThemedStyles(createStyles);
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={styles.place}>
      {placeholder ? <AppText preset="bodySmallBold">{label}</AppText> : null}
      <TextInput
        accessibilityLabel={label}
        placeholder={placeholder ?? label}
        placeholderTextColor={colors.ui.text.secondary}
        selectionColor={colors.palette.primary.main}
        keyboardAppearance={mode}
        aria-invalid={!!error}
        multiline={multiline}
        {...props}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={[
          styles.field,
          multiline && styles.tall,
          isFocused && styles.focused,
          !!error && styles.wrong,
          style,
        ]}
      />
      {error ? (
        <AppText preset="bodySmall" role="alert" style={styles.error}>
          {error}
        </AppText>
      ) : hint ? (
        <AppText preset="bodySmall" color="secondary">
          {hint}
        </AppText>
      ) : null}
    </View>
  );
}

const createStyles = ({ colors, typography }: Theme) =>
  StyleSheet.create({
    place: { gap: SPACING.xs },
    field: {
      ...typography.preset.bodyMedium,
      // A fixed line height sets the letters off centre in a field.
      lineHeight: undefined,
      minHeight: MIN_TOUCH_SIZE,
      paddingHorizontal: SPACING.md,
      borderRadius: BORDER_RADIUS.md,
      borderWidth: 1.5,
      borderColor: colors.ui.border,
      backgroundColor: colors.ui.background.paper,
      color: colors.ui.text.primary,
      outlineWidth: 0,
    },
    tall: { minHeight: 120, paddingVertical: 12, textAlignVertical: 'top' },
    focused: { borderColor: colors.palette.primary.main },
    wrong: { borderColor: colors.palette.error.strong },
    error: { color: colors.palette.error.text },
  });
