import { useRouter } from 'expo-router';
import { ArrowUp, Gift, Image as PictureIcon, Microphone, Stop } from 'phosphor-react-native';
import { useRef, useState, useSyncExternalStore } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';

import { useGiftButtonMotion } from '@/components/gifts/giftButtonMotion';
import { AppText } from '@/components/shared/AppText';
import { NoPointsModal } from '@/components/shared/NoPointsModal';
import { PressableScale } from '@/components/shared/PressableScale';
import { CHAT_MESSAGE_COST } from '@/constants/economy';
import { usePointSystem } from '@/hooks/points/usePointSystem';
import { tellFailure } from '@/hooks/shared/tellFailure';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useTranslation } from '@/i18n';
import { AnimatedView } from '@/platform/animated';
import { keepsKeyboard } from '@/platform/keyboard';
import { pickSquarePicture } from '@/platform/picturePicker';
import type { ChatDraft } from '@/services/chat/draft';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';

import { ComposerField } from './ComposerField';
import { RoundButton } from './RoundButton';

interface ChatInputProps {
  draft: ChatDraft;
  /**
   * Calls `listed` as soon as the message is in the chat, which a picture may delay. Tells whether it was taken: if not,
   * it is put back.
   */
  onSendMessage: (text: string, picture: string | null, listed: () => void) => Promise<boolean>;
  /** A reply is on its way. The next message can be written meanwhile. */
  isLoading: boolean;
  /** For a chat that costs nothing. */
  skipPointsCheck?: boolean;
  /** Without it there are no gifts here. */
  onGiftPress?: () => void;
  /** The special gift can be given. */
  showGiftAnimation?: boolean;
  enableImageSelection?: boolean;
  /** What is heard is added to the draft by its owner. */
  dictation: {
    isRecognizing: boolean;
    /** Seconds; 0 while nobody listens. */
    remainingTime: number;
    startRecognition: () => void;
    /** What was said so far still counts. */
    stopRecognition: () => void;
    cancelRecognition: () => void;
  };
}

/** Where messages are written. */
export function ChatInput({
  draft,
  onSendMessage,
  isLoading,
  skipPointsCheck = false,
  onGiftPress,
  showGiftAnimation = false,
  enableImageSelection = false,
  dictation,
}: ChatInputProps) {
  const { t } = useTranslation();
  const router = useRouter();
  const { palette, nuvel, ui } = useTheme().colors;
  const { errorFeedback, lightTap } = useHapticFeedback();
  const { canUsePoints } = usePointSystem();
  const { text, picture: attached } = useSyncExternalStore(draft.subscribe, draft.snapshot);
  const picture = enableImageSelection ? attached : null;
  const [isGiftAnimationStopped, stopGiftAnimation] = useState(false);
  const giftMotion = useGiftButtonMotion(showGiftAnimation && !isGiftAnimationStopped);
  const [isFocused, setFocused] = useState(false);
  const [isLeaving, setLeaving] = useState(false);
  const [lacksPoints, setLacksPoints] = useState(false);
  const isBusy = isLoading || isLeaving;
  // The state is a drawing behind the second of two quick taps.
  const leaving = useRef(false);
  function setUnderWay(isUnderWay: boolean) {
    leaving.current = isUnderWay;
    setLeaving(isUnderWay);
  }

  async function send() {
    if (leaving.current) return;
    if (!skipPointsCheck && !canUsePoints(CHAT_MESSAGE_COST)) {
      errorFeedback();
      setLacksPoints(true);
      return;
    }
    lightTap();
    setUnderWay(true);
    const sent = { text, picture };
    let isListed = false;
    const listed = () => {
      if (isListed) return;
      isListed = true;
      draft.release(sent);
      setUnderWay(false);
    };
    try {
      if (await onSendMessage(text.trim(), picture, listed)) listed();
      else if (isListed) draft.putBack(sent);
    } catch (error) {
      if (isListed) draft.putBack(sent);
      errorFeedback();
      tellFailure(error, 'chat.message.error');
    }
    if (!isListed) setUnderWay(false);
  }

  async function choosePicture() {
    try {
      const chosen = await pickSquarePicture();
      if (chosen) draft.attach(chosen);
    } catch (error) {
      tellFailure(error, 'imageGeneration.errors.imageSelection');
    }
  }

  function clear() {
    draft.write('');
    dictation.cancelRecognition();
  }

  return (
    <View style={styles.composer}>
      {picture ? (
        <View style={styles.attachment}>
          <Image source={{ uri: picture }} style={styles.thumbnail} />
          {isLeaving ? (
            <ActivityIndicator color={palette.primary.main} />
          ) : (
            <PressableScale onPress={() => draft.attach(null)}>
              <AppText preset="bodySmallBold" style={{ color: palette.error.text }}>
                {t('imageGeneration.chat.deleteAction')}
              </AppText>
            </PressableScale>
          )}
        </View>
      ) : null}
      <View style={styles.row}>
        {onGiftPress && !isFocused ? (
          <AnimatedView style={giftMotion}>
            <RoundButton
              accessibilityLabel={t('chat.nuvelGift')}
              disabled={isBusy}
              onPress={() => {
                stopGiftAnimation(true);
                onGiftPress();
              }}
            >
              <Gift size={IconSizes.lg} color={ui.text[isBusy ? 'disabled' : 'secondary']} />
            </RoundButton>
          </AnimatedView>
        ) : null}
        {enableImageSelection && !isFocused ? (
          <RoundButton
            accessibilityLabel={t('chat.sceneComposer.imageLibrary')}
            disabled={isLeaving || !!picture}
            onPress={() => void choosePicture()}
          >
            <PictureIcon size={IconSizes.lg} color={ui.text[picture ? 'disabled' : 'secondary']} />
          </RoundButton>
        ) : null}
        <ComposerField text={text} onChangeText={draft.write} onClear={clear} onFocusChange={setFocused} />
        {dictation.isRecognizing ? (
          <>
            {dictation.remainingTime > 0 ? (
              <AppText preset="caption" color="secondary" style={styles.seconds}>
                {Math.ceil(dictation.remainingTime)}s
              </AppText>
            ) : null}
            <RoundButton
              {...keepsKeyboard}
              accessibilityLabel={t('chat.sceneComposer.stopDictation')}
              color={palette.primary.main}
              onPress={dictation.stopRecognition}
            >
              <Stop size={IconSizes.md} weight="fill" color={palette.primary.contrast} />
            </RoundButton>
          </>
        ) : text.trim() ? (
          <RoundButton
            {...keepsKeyboard}
            accessibilityLabel={t('chat.sceneComposer.send')}
            color={isBusy ? ui.background.disabled : palette.primary.main}
            disabled={isBusy}
            haptic="none"
            onPress={() => void send()}
          >
            <ArrowUp
              size={IconSizes.md}
              weight="bold"
              color={isBusy ? ui.text.disabled : palette.primary.contrast}
            />
          </RoundButton>
        ) : (
          <RoundButton
            accessibilityLabel={t('chat.voiceRecognition')}
            color={nuvel.softPrimary}
            onPress={dictation.startRecognition}
          >
            <Microphone size={IconSizes.md} color={palette.primary.text} />
          </RoundButton>
        )}
      </View>
      <NoPointsModal
        visible={lacksPoints}
        requiredPoints={CHAT_MESSAGE_COST}
        onClose={() => setLacksPoints(false)}
        onNavigateToPoints={() => router.push('/points')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  composer: { gap: SPACING.xs, padding: SPACING.xs },
  attachment: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md, padding: SPACING.xs },
  thumbnail: { width: 60, height: 60, borderRadius: BORDER_RADIUS.sm },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: SPACING.xs },
  seconds: { alignSelf: 'center' },
});
