import { Asterisk, X } from 'phosphor-react-native';
import { useRef, useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';

import { useJapanese } from '@/components/learning/Japanese';
import { PressableScale } from '@/components/shared/PressableScale';
import { useTranslation } from '@/i18n';
import { keepsKeyboard } from '@/platform/keyboard';
import {
  BORDER_RADIUS,
  IconSizes,
  MIN_TOUCH_SIZE,
  SPACING,
  useTheme,
  useThemedStyles,
  type Theme,
} from '@/theme';

interface ComposerFieldProps {
  text: string;
  /** Shown while it is empty; without it, what every chat says. */
  placeholder?: string;
  onChangeText: (text: string) => void;
  onClear: () => void;
  onFocusChange: (isFocused: boolean) => void;
}

/** The text field of a chat, which grows with its text up to a few lines. */
export function ComposerField({
  text,
  placeholder,
  onChangeText,
  onClear,
  onFocusChange,
}: ComposerFieldProps) {
  const { t } = useTranslation();
  const { colors, mode } = useTheme();
  const styles = useThemedStyles(createStyles);
  const { style: written, ...language } = useJapanese('bodyLarge');
  const field = useRef<TextInput>(null);
  const selection = useRef({ start: 0, end: 0 });
  /** Where the caret belongs after a change that isn't the user's. */
  const [caret, setCaret] = useState<number | null>(null);

  /** Narration stands between two of them. */
  function insertAsterisk() {
    const { start, end } = selection.current;
    // Before its first touch a field says that the caret is at the start.
    const from = start || end ? Math.min(start, text.length) : text.length;
    const to = Math.max(from, Math.min(end, text.length));
    onChangeText(`${text.slice(0, from)}*${text.slice(to)}`);
    selection.current = { start: from + 1, end: from + 1 };
    setCaret(from + 1);
    field.current?.focus();
  }

  return (
    <View style={styles.box}>
      <PressableScale
        {...keepsKeyboard}
        accessibilityLabel={t('chat.sceneComposer.narration')}
        onPress={insertAsterisk}
        style={styles.button}
      >
        <Asterisk size={IconSizes.sm} color={colors.ui.text.secondary} />
      </PressableScale>
      <View style={styles.field}>
        {/* It gives the field its height, which a browser's doesn't find by itself, and is the placeholder's one line. */}
        <Text
          aria-hidden
          importantForAccessibility="no"
          numberOfLines={text ? undefined : 1}
          style={[styles.text, text ? [written, styles.measure] : styles.placeholder]}
        >
          {text ? `${text}\u200B` : (placeholder ?? t('chat.inputPlaceholder'))}
        </Text>
        <TextInput
          {...language}
          ref={field}
          multiline
          accessibilityLabel={t('chat.inputPlaceholder')}
          accessibilityHint={placeholder}
          selectionColor={colors.palette.primary.main}
          keyboardAppearance={mode}
          value={text}
          selection={caret === null ? undefined : { start: caret, end: caret }}
          onChangeText={(next) => {
            setCaret(null);
            onChangeText(next);
          }}
          onSelectionChange={({ nativeEvent }) => {
            selection.current = nativeEvent.selection;
            setCaret(null);
          }}
          onFocus={() => onFocusChange(true)}
          onBlur={() => onFocusChange(false)}
          style={[styles.text, written, styles.input]}
        />
      </View>
      {text.trim() ? (
        <PressableScale
          {...keepsKeyboard}
          accessibilityLabel={t('chat.sceneComposer.clear')}
          onPress={() => {
            onClear();
            field.current?.focus();
          }}
          style={styles.button}
        >
          <X size={IconSizes.xs} weight="bold" color={colors.ui.text.secondary} />
        </PressableScale>
      ) : null}
    </View>
  );
}

const createStyles = ({ colors, typography }: Theme) =>
  StyleSheet.create({
    box: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'flex-end',
      minHeight: MIN_TOUCH_SIZE,
      paddingEnd: SPACING.xs,
      borderRadius: BORDER_RADIUS.lg,
      backgroundColor: colors.ui.background.subtle,
    },
    button: { width: 32, height: MIN_TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
    field: { flex: 1, minWidth: 0, maxHeight: 120, overflow: 'hidden' },
    text: {
      ...typography.preset.bodyLarge,
      paddingHorizontal: 0,
      paddingVertical: 10,
      color: colors.ui.text.primary,
    },
    measure: { opacity: 0 },
    placeholder: { color: colors.ui.text.secondary },
    input: {
      position: 'absolute',
      top: 0,
      start: 0,
      width: '100%',
      height: '100%',
      textAlignVertical: 'top',
      outlineWidth: 0,
    },
  });
