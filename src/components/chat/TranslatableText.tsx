import { Translate } from 'phosphor-react-native';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { useAITranslation } from '@/hooks/chat/useAITranslation';
import { useTranslation } from '@/i18n';
import { SPACING, useTheme } from '@/theme';

interface TranslatableTextProps {
  text: string;
  style?: StyleProp<TextStyle>;
  /** Of the original alone. */
  numberOfLines?: number;
}

/** A character's own words, with a translation for whoever asks for it. */
export function TranslatableText({ text, style, numberOfLines }: TranslatableTextProps) {
  const { t } = useTranslation();
  const { background, text: colors } = useTheme().colors.ui;
  const translate = useAITranslation();
  const [isTranslating, setTranslating] = useState(false);
  const [shown, setShown] = useState<{ of: string; translation: string } | null>(null);
  const translation = shown?.of === text ? shown.translation : '';

  async function toggle() {
    if (translation) return setShown(null);
    setTranslating(true);
    setShown({ of: text, translation: await translate!(text) });
    setTranslating(false);
  }

  const original = (
    <AppText numberOfLines={numberOfLines} style={style}>
      {text}
    </AppText>
  );
  if (!translate) return original;
  return (
    <View>
      {original}
      {translation ? (
        <View style={styles.translation}>
          <View style={[styles.divider, { backgroundColor: background.disabled }]} />
          <AppText style={[style, styles.translated]}>{translation}</AppText>
        </View>
      ) : null}
      <PressableScale
        accessibilityState={{ busy: isTranslating, disabled: isTranslating }}
        disabled={isTranslating}
        onPress={() => void toggle()}
        style={styles.button}
      >
        {isTranslating ? (
          <ActivityIndicator size={14} color={colors.secondary} />
        ) : (
          <Translate size={14} color={colors.secondary} />
        )}
        <AppText preset="caption" color="secondary">
          {t(
            isTranslating
              ? 'common.translation.translating'
              : translation
                ? 'common.translation.showOriginal'
                : 'common.translation.button',
          )}
        </AppText>
      </PressableScale>
    </View>
  );
}

const styles = StyleSheet.create({
  translation: { marginTop: SPACING.xs },
  divider: { height: StyleSheet.hairlineWidth, marginVertical: SPACING.xs },
  translated: { fontStyle: 'italic', opacity: 0.85 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: SPACING.xs,
    marginTop: SPACING.xs,
  },
});
