import { ArrowUp, Image as PictureIcon, Microphone, Stop } from 'phosphor-react-native';
import { useRef, useState, useSyncExternalStore, type ReactNode } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { tellFailure } from '@/hooks/shared/tellFailure';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useTranslation } from '@/i18n';
import { keepsKeyboard } from '@/platform/keyboard';
import { pickSquarePicture } from '@/platform/picturePicker';
import type { ChatDraft, DraftContent } from '@/services/chat/draft';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';

import { ComposerField } from './ComposerField';
import { RoundButton } from './RoundButton';

interface ChatInputProps {
  draft: ChatDraft;
  /**
   * Calls `listed` as soon as the message is in the chat, which a picture may delay. Tells whether it was taken: if not,
   * it is put back.
   */
  onSendMessage: (message: DraftContent, listed: () => void) => Promise<boolean>;
  /** A reply is on its way. The next message can be written meanwhile. */
  isLoading: boolean;
  enableImageSelection?: boolean;
  placeholder?: string;
  /** What is heard is added to the draft by its owner. */
  dictation: {
    isRecognizing: boolean;
    /** Seconds; 0 while nobody listens. */
    remainingTime: number;
    start: () => unknown;
    /** What was said so far still counts. */
    stop: () => void;
    cancel: () => void;
  };
  /** Other buttons before the field. They make room while somebody writes. */
  children?: ReactNode;
}

/** The second tap on Send is none on what takes its place. */
const NO_DICTATION_MS = 700;

/** An asterisk stands at the end that begins something. */
const opensNarration = (text: string) => text.endsWith('*') && text.split('*').length % 2 === 0;

/** Where messages are written. */
export function ChatInput({
  draft,
  onSendMessage,
  isLoading,
  enableImageSelection = false,
  placeholder,
  dictation,
  children,
}: ChatInputProps) {
  const { t } = useTranslation();
  const { palette, nuvel, ui } = useTheme().colors;
  const { errorFeedback, lightTap } = useHapticFeedback();
  const { text, picture: attached } = useSyncExternalStore(draft.subscribe, draft.snapshot);
  const picture = enableImageSelection ? attached : null;
  const [isFocused, setFocused] = useState(false);
  const [isLeaving, setLeaving] = useState(false);
  const isBusy = isLoading || isLeaving;
  const needsRoom = isFocused && text !== '';
  // The state is a drawing behind the second of two quick taps.
  const leaving = useRef(false);
  const leftAt = useRef(-Infinity);
  function setUnderWay(isUnderWay: boolean) {
    leaving.current = isUnderWay;
    setLeaving(isUnderWay);
  }

  async function send() {
    if (leaving.current) return;
    lightTap();
    setUnderWay(true);
    const sent = { text, picture };
    let isListed = false;
    const listed = () => {
      if (isListed) return;
      isListed = true;
      leftAt.current = performance.now();
      draft.release(sent);
      setUnderWay(false);
    };
    try {
      if (await onSendMessage({ text: text.trim(), picture }, listed)) listed();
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
    dictation.cancel();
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
      {opensNarration(text) ? (
        <AppText aria-live="polite" preset="bodySmall" color="secondary" style={styles.hint}>
          {t('chat.sceneComposer.narrationHint')}
        </AppText>
      ) : null}
      <View style={styles.row}>
        {children ? <View style={[styles.row, needsRoom && styles.hidden]}>{children}</View> : null}
        {enableImageSelection && !needsRoom ? (
          <RoundButton
            accessibilityLabel={t('chat.sceneComposer.imageLibrary')}
            disabled={isLeaving || !!picture}
            onPress={() => void choosePicture()}
          >
            <PictureIcon size={IconSizes.lg} color={ui.text[picture ? 'disabled' : 'secondary']} />
          </RoundButton>
        ) : null}
        <ComposerField
          text={text}
          placeholder={placeholder}
          onChangeText={draft.write}
          onClear={clear}
          onFocusChange={setFocused}
        />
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
              onPress={dictation.stop}
            >
              <Stop size={IconSizes.md} weight="fill" color={palette.primary.contrast} />
            </RoundButton>
          </>
        ) : text.trim() || picture ? (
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
            {...keepsKeyboard}
            accessibilityLabel={t('chat.voiceRecognition')}
            color={nuvel.softPrimary}
            onPress={() => {
              if (performance.now() - leftAt.current > NO_DICTATION_MS) dictation.start();
            }}
          >
            <Microphone size={IconSizes.md} color={palette.primary.text} />
          </RoundButton>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  composer: { gap: SPACING.xs, padding: SPACING.xs },
  attachment: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md, padding: SPACING.xs },
  thumbnail: { width: 60, height: 60, borderRadius: BORDER_RADIUS.sm },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: SPACING.xs },
  hint: { textAlign: 'center', paddingHorizontal: SPACING.sm, paddingTop: SPACING.xs },
  hidden: { display: 'none' },
  seconds: { alignSelf: 'center' },
});
