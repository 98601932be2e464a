import { useId, useState, type Ref } from 'react';
import { StyleSheet, TextInput, useWindowDimensions, View, type TextInputProps } from 'react-native';

import { useTranslation } from '@/i18n';
import { BORDER_RADIUS, MIN_TOUCH_SIZE, SPACING, useTheme, useThemedStyles, type Theme } from '@/theme';

import { AppText } from './AppText';

interface TextFieldProps extends TextInputProps {
  /** Stands above the field; without a placeholder in it, while it is empty. */
  label: string;
  /** Where a title above the field says the same; screen readers still hear the label. */
  hideLabel?: boolean;
  /** Under the field: what the text is for. */
  hint?: string;
  /** What is wrong with the text, in place of the hint. */
  error?: string;
  /** How long the text may be, to which the field counts. What came longer can be made shorter, and isn't cut. */
  maxLength?: number;
  ref?: Ref<TextInput>;
}

/** The app's text field, of one line or, with `multiline`, of several. */
export function TextField({
  label,
  hideLabel = false,
  placeholder,
  hint,
  error,
  maxLength,
  multiline = false,
  value,
  onChangeText,
  style,
  onFocus,
  onBlur,
  ...props
}: TextFieldProps) {
  const { colors, mode } = useTheme();
  const styles = useThemedStyles(createStyles);
  const { t } = useTranslation();
  const { fontScale } = useWindowDimensions();
  const [isFocused, setFocused] = useState(false);
  const limited = useLengthLimit(value, maxLength, onChangeText);
  const length = value?.length ?? 0;
  const isOver = maxLength !== undefined && length > maxLength;
  const noteId = useId();
  // The count stands below where large type leaves no room beside it.
  const noteStyle = [styles.hint, { flexBasis: 120 * fontScale }];
  const wrong = error ?? (isOver ? t('character.intimacyBehaviors.overLimit') : undefined);
  // Else what no longer fits would be missing without a word.
  const isFull = isFocused && length === maxLength;
  const note = isFull ? t('common.lengthReached', { count: maxLength }) : hint;
  return (
    <View style={styles.place}>
      {placeholder && !hideLabel ? <AppText preset="bodySmallBold">{label}</AppText> : null}
      <TextInput
        accessibilityLabel={label}
        placeholder={placeholder ?? label}
        placeholderTextColor={colors.ui.text.secondary}
        selectionColor={colors.palette.primary.main}
        keyboardAppearance={mode}
        aria-invalid={!!wrong}
        // Phones take the text, browsers its place.
        accessibilityHint={wrong ?? note}
        aria-describedby={wrong || note ? noteId : undefined}
        multiline={multiline}
        {...props}
        {...limited}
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
          multiline && [styles.tall, { minHeight: 120 * fontScale }],
          isFocused && styles.focused,
          !!wrong && styles.wrong,
          style,
        ]}
      />
      {wrong || note || maxLength ? (
        <View style={styles.under}>
          {wrong ? (
            <AppText id={noteId} preset="bodySmall" role="alert" style={[noteStyle, styles.error]}>
              {wrong}
            </AppText>
          ) : note ? (
            <AppText
              id={noteId}
              aria-live={isFull ? 'polite' : undefined}
              preset="bodySmall"
              color="secondary"
              style={noteStyle}
            >
              {note}
            </AppText>
          ) : null}
          {maxLength ? (
            <AppText preset="bodySmall" color="secondary" style={isOver && styles.error}>
              {`${length}/${maxLength}`}
            </AppText>
          ) : null}
        </View>
      ) : null}
    </View>
  );
}

/**
 * What a field of limited length is given. A text that came too long leaves it as much room as it has itself, but none
 * for what is typed: an input method may write past the limit for a while, and counts on being cut then.
 */
export function useLengthLimit(
  value: string | undefined,
  maxLength: number | undefined,
  onChangeText: ((text: string) => void) | undefined,
) {
  const [typed, setTyped] = useState({ text: '', room: 0 });
  if (maxLength === undefined) return { value, onChangeText };
  const room =
    value === typed.text ? Math.max(maxLength, typed.room) : Math.max(maxLength, value?.length ?? 0);
  return {
    value,
    maxLength: room,
    onChangeText(text: string) {
      setTyped({ text, room: Math.min(room, text.length) });
      onChangeText?.(text);
    },
  };
}

const createStyles = ({ colors, typography }: Theme) =>
  StyleSheet.create({
    place: { gap: SPACING.xs },
    field: {
      // Phones' browsers zoom into fields with smaller letters, and stay there.
      ...typography.preset.bodyLarge,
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
    tall: { paddingVertical: 12, textAlignVertical: 'top' },
    focused: { borderColor: colors.palette.primary.main },
    wrong: { borderColor: colors.palette.error.strong },
    under: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: SPACING.sm },
    hint: { flexGrow: 1, flexShrink: 1, minWidth: 0 },
    error: { color: colors.palette.error.text },
  });
