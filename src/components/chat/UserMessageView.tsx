import { DiceFive } from 'phosphor-react-native';
import { memo, use, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { GiftArtwork } from '@/components/gifts/GiftArtwork';
import { useJapanese } from '@/components/learning/Japanese';
import { AppText } from '@/components/shared/AppText';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { PressableScale } from '@/components/shared/PressableScale';
import { copyMessage } from '@/hooks/chat/copyMessage';
import { useTranslation } from '@/i18n';
import { askToConfirm } from '@/platform/dialog';
import { Unhurried } from '@/platform/fadingRows';
import { Picture } from '@/platform/picture';
import { readPress } from '@/platform/press';
import { PICTURE_ALONE, type ChatMessage } from '@/rules/chat/messages';
import { formatCompletedMessageTime, getOwnSegments } from '@/rules/chat/messageText';
import { readRollLine } from '@/rules/rpg/dice';
import { BORDER_RADIUS, IconSizes, PRESS_SCALE, SPACING, useTheme } from '@/theme';

import { bubbleStyles, LONG_PRESS_MS } from './bubbleStyles';
import { ImagePreviewModal } from './ImagePreviewModal';
import { MessageActionsContext } from './messageContext';
import { MessageTextContent } from './MessageTextContent';

/** What the user said, with the picture they sent along. */
export const UserMessageView = memo(function UserMessageView({ message }: { message: ChatMessage }) {
  const { t, i18n } = useTranslation();
  const { colors, typography } = useTheme();
  const { palette, ui } = colors;
  const { style: written, ...language } = useJapanese('bodyLarge');
  const [isOpen, setOpen] = useState(false);
  const { content, status } = message;
  const { attachedImageUrl: picture, gift } = message.metadata ?? {};
  const time = formatCompletedMessageTime(message, i18n.language);
  // The dice have said it, and not the user.
  const roll = readRollLine(content);
  const bubble = roll
    ? [styles.roll, { backgroundColor: ui.background.paper }]
    : [bubbleStyles.bubble, bubbleStyles.own, { backgroundColor: palette.primary.main }];
  const words = (
    <PressableScale
      accessibilityHint={t('chat.copyMessage')}
      accessibilityActions={[{ name: 'longpress', label: t('chat.copyMessage') }]}
      onAccessibilityAction={() => void copyMessage(content)}
      // Otherwise an iPhone's screen reader presses as a finger does.
      onAccessibilityTap={() => void copyMessage(content)}
      delayLongPress={LONG_PRESS_MS}
      haptic="none"
      scaleTo={PRESS_SCALE.subtle}
      onLongPress={() => void copyMessage(content)}
      onPress={(event) => {
        // A finger copies by staying; keys and screen readers can't.
        if (!readPress(event).place) void copyMessage(content);
      }}
      style={picture ? styles.words : bubble}
    >
      {gift ? (
        <View style={styles.gift}>
          <GiftArtwork wrapper={gift} size={GIFT_SIZE} />
        </View>
      ) : null}
      {roll ? (
        <>
          <DiceFive size={IconSizes.sm} color={ui.text.secondary} />
          <AppText preset="bodySmall" color="secondary" style={styles.result}>
            {roll}
          </AppText>
        </>
      ) : content && !(picture && content === PICTURE_ALONE) ? (
        <MessageTextContent
          {...language}
          content={content}
          messageSegments={getOwnSegments(content)}
          textStyle={[typography.preset.bodyLarge, written, { color: palette.primary.contrast }]}
        />
      ) : null}
      {time && !roll ? (
        <Unhurried height={typography.preset.micro.lineHeight}>
          <AppText preset="micro" style={[styles.time, { color: palette.primary.contrast }]}>
            {time}
          </AppText>
        </Unhurried>
      ) : null}
    </PressableScale>
  );
  return (
    <>
      {picture ? (
        <View style={bubble}>
          <PressableScale
            accessibilityLabel={t('common.mediaPreview.imageTitle')}
            onPress={() => setOpen(true)}
            style={styles.picture}
          >
            <Picture address={picture} aspectRatio={1} />
          </PressableScale>
          {words}
        </View>
      ) : (
        words
      )}
      {status === 'failed' ? <Failure id={message.id} /> : null}
      {picture ? (
        <ImagePreviewModal isVisible={isOpen} imageUrl={picture} onClose={() => setOpen(false)} />
      ) : null}
    </>
  );
});

/** It stands where the reply would: further to the right a control may float over it. */
function Failure({ id }: { id: string }) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const { sendAgain, deleteMessage } = use(MessageActionsContext);

  async function confirmDeletion() {
    const isAgreed = await askToConfirm({
      title: t('chat.history.deleteMessageTitle'),
      message: t('chat.history.deleteMessageConfirm'),
      confirm: t('chat.delete'),
      isDestructive: true,
    });
    if (isAgreed) deleteMessage!(id);
  }

  return (
    <View role="alert" style={[styles.failure, { backgroundColor: ui.background.paper }]}>
      <AppText preset="bodySmall" style={{ color: palette.error.text }}>
        {t('chat.message.error')}
      </AppText>
      <View style={styles.choices}>
        {deleteMessage ? (
          <IconTextButton size="compact" variant="ghost" title={t('chat.delete')} onPress={confirmDeletion} />
        ) : null}
        {sendAgain ? (
          <IconTextButton size="compact" title={t('common.retry')} onPress={() => sendAgain(id)} />
        ) : null}
      </View>
    </View>
  );
}

const GIFT_SIZE = 120;

const styles = StyleSheet.create({
  gift: { width: GIFT_SIZE, alignSelf: 'center' },
  picture: { width: 180, borderRadius: BORDER_RADIUS.sm, overflow: 'hidden' },
  words: { gap: SPACING.xs, cursor: 'auto' },
  roll: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: SPACING.sm,
    maxWidth: '92%',
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.sm,
    borderRadius: BORDER_RADIUS.lg,
    cursor: 'auto',
  },
  result: { flexShrink: 1 },
  time: { alignSelf: 'flex-end' },
  failure: {
    alignSelf: 'flex-start',
    maxWidth: '84%',
    padding: SPACING.sm,
    borderRadius: BORDER_RADIUS.md,
  },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.sm },
});
