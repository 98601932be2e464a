import { MagnifyingGlass, X } from 'phosphor-react-native';
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { useTranslation } from '@/i18n';
import {
  BORDER_RADIUS,
  IconSizes,
  MIN_TOUCH_SIZE,
  SPACING,
  useTheme,
  useThemedStyles,
  type Theme,
} from '@/theme';

import { PressableScale } from './PressableScale';

interface SearchInputBarProps {
  value: string;
  onChangeText: (text: string) => void;
  onClear: () => void;
  /** What is searched for, where it isn't characters. */
  label?: string;
  /** Whether it opens the keyboard as soon as it is shown. */
  autoFocus?: boolean;
}

/** A search field that follows the typing. */
export function SearchInputBar({
  value,
  onChangeText,
  onClear,
  label,
  autoFocus = true,
}: SearchInputBarProps) {
  const { t } = useTranslation();
  const { colors, mode } = useTheme();
  const styles = useThemedStyles(createStyles);
  const [focused, setFocused] = useState(false);
  const { secondary } = colors.ui.text;
  return (
    <View style={[styles.bar, focused && styles.focused]}>
      <MagnifyingGlass size={IconSizes.md} color={secondary} />
      <TextInput
        autoFocus={autoFocus}
        autoCorrect={false}
        keyboardAppearance={mode}
        returnKeyType="search"
        accessibilityLabel={label ?? t('home.search.entryLabel')}
        placeholder={label ?? t('home.search.placeholder')}
        placeholderTextColor={secondary}
        selectionColor={colors.palette.primary.main}
        value={value}
        onChangeText={onChangeText}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.input}
      />
      {value ? (
        <PressableScale
          haptic="selection"
          accessibilityLabel={t('home.search.clearQuery')}
          onPress={onClear}
          style={styles.clear}
        >
          <X size={IconSizes.xs} weight="bold" color={secondary} />
        </PressableScale>
      ) : null}
    </View>
  );
}

const createStyles = ({ colors, typography }: Theme) =>
  StyleSheet.create({
    bar: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: SPACING.sm,
      minHeight: MIN_TOUCH_SIZE,
      paddingStart: SPACING.md,
      paddingEnd: SPACING.xs,
      borderRadius: BORDER_RADIUS.pill,
      borderWidth: 1.5,
      borderColor: colors.ui.border,
      backgroundColor: colors.ui.background.paper,
    },
    focused: { borderColor: colors.palette.primary.main },
    input: {
      ...typography.preset.bodyLarge,
      // A fixed line height sets the letters off centre in a field.
      lineHeight: undefined,
      flex: 1,
      minWidth: 0,
      alignSelf: 'stretch',
      paddingVertical: 0,
      color: colors.ui.text.primary,
      outlineWidth: 0,
    },
    clear: {
      width: MIN_TOUCH_SIZE,
      height: MIN_TOUCH_SIZE,
      // The field doesn't grow with the first letter.
      marginVertical: -SPACING.xs,
      alignItems: 'center',
      justifyContent: 'center',
    },
  });
