import { DotsThreeVertical, Translate } from 'phosphor-react-native';
import { memo, use, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useJapanese } from '@/components/learning/Japanese';
import { RPGNarrationBlock } from '@/components/rpg/turn/RPGNarrationBlock';
import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { copyMessage } from '@/hooks/chat/copyMessage';
import { useTranslation } from '@/i18n';
import { askToConfirm, showDialog, type DialogButton } from '@/platform/dialog';
import { Unhurried } from '@/platform/fadingRows';
import type { ChatMessage } from '@/rules/chat/messages';
import { formatCompletedMessageTime } from '@/rules/chat/messageText';
import { isFreshTurn } from '@/rules/rpg/turn';
import { BORDER_RADIUS, IconSizes, PRESS_SCALE, SPACING, useTheme } from '@/theme';

import { AudioChip, CHIP_HEIGHT } from './AudioChip';
import { bubbleStyles, LONG_PRESS_MS } from './bubbleStyles';
import { MessageActionsContext, RevealedContext } from './messageContext';
import { descriptionStyle, MessageTextContent } from './MessageTextContent';
import { TypingIndicator } from './TypingIndicator';

const ICON_HEIGHT = 24;

interface AssistantMessageViewProps {
  message: ChatMessage;
  isLast: boolean;
}

/** One reply of the character. */
export const AssistantMessageView = memo(function AssistantMessageView(props: AssistantMessageViewProps) {
  const { status, content, metadata } = props.message;
  if (status === 'pending') return <PendingReply {...props} />;
  if (status !== 'completed' || !content) return null;
  return metadata?.isRPGNarration ? <Narration message={props.message} /> : <Reply message={props.message} />;
});

/** As much of the reply as is shown yet; dots until then. */
function PendingReply({ message, isLast }: AssistantMessageViewProps) {
  const { t } = useTranslation();
  const { ui } = useTheme().colors;
  const revealed = use(RevealedContext);
  const text = revealed?.id === message.id ? revealed.text : '';
  const bubble = [bubbleStyles.bubble, bubbleStyles.theirs, { backgroundColor: `${ui.background.paper}F2` }];
  if (text) {
    return (
      // Read out once it is complete, not at every word.
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={bubble}>
        <ReplyText content={text} />
      </View>
    );
  }
  return isLast && !message.content ? (
    <View accessible accessibilityLabel={t('chat.message.typing')} role="img" style={[bubble, styles.typing]}>
      <TypingIndicator />
    </View>
  ) : null;
}

function ReplyText({ content, messageSegments }: Pick<ChatMessage, 'content' | 'messageSegments'>) {
  const { textColors, typography } = useTheme();
  const { style, ...language } = useJapanese('bodyLarge');
  return (
    <MessageTextContent
      {...language}
      content={content}
      messageSegments={messageSegments}
      textStyle={[typography.preset.bodyLarge, style, textColors.primary]}
      psychologicalStyle={[descriptionStyle, textColors.secondary]}
    />
  );
}

/** What is told is nobody's line: it has no voice, and no menu. */
function Narration({ message }: { message: ChatMessage }) {
  const { i18n } = useTranslation();
  const [isFresh] = useState(() => isFreshTurn(message.timestamp));
  return (
    <RPGNarrationBlock time={formatCompletedMessageTime(message, i18n.language)} isFresh={isFresh}>
      <ReplyText content={message.content} messageSegments={message.messageSegments} />
    </RPGNarrationBlock>
  );
}

function Reply({ message }: { message: ChatMessage }) {
  const { id, content, metadata = {} } = message;
  const { t, i18n } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const { translate, translations, deleteMessage, reportMessage } = use(MessageActionsContext);
  const [translation, setTranslation] = useState(() => translations.get(id));
  const [isTranslating, setTranslating] = useState(false);

  const isOfTheTalk = !metadata.isGift && !metadata.isNotification;
  const canTranslate = !!translate && isOfTheTalk;
  // An empty chat begins with its greeting again.
  const isStored = !metadata.isOpeningDialogue || !!message.interactionKey;
  const canDelete = !!deleteMessage && isOfTheTalk && isStored;
  const canReport = !!reportMessage && isOfTheTalk;

  function show(text: string | undefined) {
    if (text) translations.set(id, text);
    else translations.delete(id);
    setTranslation(text);
  }

  async function toggleTranslation() {
    if (translation) return show(undefined);
    setTranslating(true);
    const text = await translate!(content).catch(() => '');
    setTranslating(false);
    if (text) show(text);
  }

  async function confirmDeletion() {
    const isAgreed = await askToConfirm({
      title: t('chat.delete'),
      message: t('chat.deleteConfirmMessage'),
      confirm: t('chat.delete'),
      isDestructive: true,
    });
    if (isAgreed) deleteMessage!(id);
  }

  async function confirmReport() {
    const isAgreed = await askToConfirm({
      title: t('chat.report.title'),
      message: t('chat.report.confirmMessage'),
      confirm: t('chat.report.submit'),
    });
    if (isAgreed) reportMessage!(id);
  }

  const translationLabel = t(
    translation ? 'common.translation.showOriginal' : 'common.translation.showTranslation',
  );

  function openMenu() {
    const entries: (DialogButton | false)[] = [
      { text: t('chat.copyMessage'), onPress: () => void copyMessage(content) },
      canTranslate && !isTranslating && { text: translationLabel, onPress: () => void toggleTranslation() },
      canDelete && { text: t('chat.delete'), style: 'destructive', onPress: () => void confirmDeletion() },
      canReport && { text: t('chat.report.title'), onPress: () => void confirmReport() },
      { style: 'cancel' },
    ];
    showDialog(
      t('chat.messageActions'),
      '',
      entries.filter((entry) => entry !== false),
      { cancelable: true },
    );
  }

  return (
    <PressableScale
      // Its text and its buttons are read and reached one by one.
      accessible={false}
      accessibilityRole={undefined}
      tabIndex={-1}
      delayLongPress={LONG_PRESS_MS}
      scaleTo={PRESS_SCALE.subtle}
      onLongPress={openMenu}
      style={[bubbleStyles.bubble, bubbleStyles.theirs, { backgroundColor: `${ui.background.paper}F2` }]}
    >
      <ReplyText content={content} messageSegments={message.messageSegments} />
      {translation ? (
        <View style={[styles.translation, { backgroundColor: palette.primary.light }]}>
          <AppText preset="bodyMedium" style={styles.translated}>
            {translation}
          </AppText>
        </View>
      ) : null}
      <Unhurried height={metadata.audioStorageUrl ? CHIP_HEIGHT : ICON_HEIGHT}>
        <View style={styles.footer}>
          <AudioChip message={message} />
          {canTranslate ? (
            <PressableScale
              accessibilityLabel={translationLabel}
              accessibilityState={{ busy: isTranslating, disabled: isTranslating }}
              disabled={isTranslating}
              haptic="selection"
              onPress={() => void toggleTranslation()}
              style={[styles.icon, isTranslating && styles.busy]}
            >
              <Translate size={IconSizes.sm} color={translation ? ui.text.primary : ui.text.secondary} />
            </PressableScale>
          ) : null}
          {canDelete || canReport ? (
            <PressableScale
              accessibilityLabel={t('chat.messageActions')}
              haptic="none"
              onPress={openMenu}
              style={styles.icon}
            >
              <DotsThreeVertical size={IconSizes.sm} weight="bold" color={ui.text.secondary} />
            </PressableScale>
          ) : null}
          <AppText preset="micro" color="secondary" style={styles.time}>
            {formatCompletedMessageTime(message, i18n.language)}
          </AppText>
        </View>
      </Unhurried>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  typing: { paddingVertical: SPACING.md },
  translation: {
    alignSelf: 'flex-start',
    maxWidth: '85%',
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xs,
    borderRadius: BORDER_RADIUS.sm,
  },
  translated: { fontStyle: 'italic' },
  footer: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md },
  icon: { alignItems: 'center', justifyContent: 'center', width: 32, height: ICON_HEIGHT },
  busy: { opacity: 0.5 },
  time: { marginStart: 'auto' },
});
