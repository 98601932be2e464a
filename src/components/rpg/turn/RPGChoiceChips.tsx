import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { isReplyAwaited } from '@/domain/chat/sendMessage';
import { useIsSending, useOpenChat } from '@/hooks/chat/openChat';
import { useTranslation } from '@/i18n';
import { BORDER_RADIUS, MIN_TOUCH_SIZE, PRESS_SCALE, SPACING, useTheme } from '@/theme';

/** What the game master offers to do. The chosen one is the user's next message. */
export function RPGChoiceChips({ choices }: { choices: readonly string[] }) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const { conversation, sending } = useOpenChat();
  const isSending = useIsSending();
  return (
    <View style={styles.choices}>
      <AppText
        heading
        preset="bodySmallBold"
        style={[styles.title, { backgroundColor: `${ui.background.paper}F2` }]}
      >
        {t('rpg.choices.title')}
      </AppText>
      <View style={styles.row}>
        {choices.map((choice) => (
          <PressableScale
            key={choice}
            accessibilityLabel={choice}
            accessibilityHint={t('rpg.choices.a11yHint')}
            accessibilityState={{ disabled: isSending }}
            disabled={isSending}
            haptic="selection"
            scaleTo={PRESS_SCALE.subtle}
            onPress={() => {
              // Two fingers may choose at once. What is refused can be chosen again.
              if (isReplyAwaited(conversation.snapshot().messages)) return;
              void sending.send({ text: choice, picture: null });
            }}
            style={[
              styles.choice,
              { backgroundColor: ui.background.paper, borderColor: palette.primary.main },
              isSending && styles.pale,
            ]}
          >
            <AppText preset="bodyMediumMedium" style={[styles.text, { color: palette.primary.text }]}>
              {choice}
            </AppText>
          </PressableScale>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  choices: { gap: SPACING.xs },
  // Short ones stand side by side.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.sm },
  title: {
    alignSelf: 'flex-start',
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xxs,
    borderRadius: BORDER_RADIUS.xs,
    overflow: 'hidden',
  },
  choice: {
    flexGrow: 1,
    maxWidth: '100%',
    justifyContent: 'center',
    minHeight: MIN_TOUCH_SIZE,
    paddingHorizontal: 12,
    paddingVertical: SPACING.sm,
    borderWidth: 1.5,
    borderRadius: BORDER_RADIUS.md,
  },
  text: { textAlign: 'center' },
  pale: { opacity: 0.5 },
});
