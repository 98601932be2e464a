import { useRouter } from 'expo-router';
import { ChatCircle, Info } from 'phosphor-react-native';
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { WithJapanese } from '@/components/learning/Japanese';
import { AdventurePanel } from '@/components/rpg/turn/AdventurePanel';
import { ChatScenes, SceneMediaButton, type SceneBackground } from '@/components/scenes/ChatScenes';
import { AppText } from '@/components/shared/AppText';
import { Notice } from '@/components/shared/Notice';
import { OpenChatContext, useConversation, useOpenChat } from '@/hooks/chat/openChat';
import type { useChatCore } from '@/hooks/chat/useChatCore';
import { useChatEffects } from '@/hooks/chat/useChatEffects';
import { useOpenedChat } from '@/hooks/chat/useOpenedChat';
import { useLocalScreenFlow } from '@/hooks/shared/useLocalScreenFlow';
import type { QuietPlayer } from '@/hooks/ui/useAudioPlayer';
import { useTranslation } from '@/i18n';
import { useBackButton } from '@/platform/backButton';
import { getTrialRemainingCount, MAX_TRIAL_MESSAGES } from '@/rules/chat/trial';
import type { Conversation } from '@/services/chat/conversation';
import type { ChatDraft } from '@/services/chat/draft';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';

import { ChatBond } from './ChatBond';
import { ChatComposer, DictationLine } from './ChatComposer';
import { ChatExpression } from './ChatExpression';
import { ChatGifts } from './ChatGifts';
import { ChatMessages } from './ChatMessages';
import { ChatMusic } from './ChatMusic';
import { ChatVoice } from './ChatVoice';
import { ChatTitle, HeaderButton, ImmersiveChatHeader } from './ImmersiveChatHeader';
import { ImmersiveChatLayout } from './ImmersiveChatLayout';
import { LongWaitNotification, SlowModelNotification } from './LongWaitNotification';

interface OpenChatProps {
  sessionId: string;
  core: ReturnType<typeof useChatCore>;
  conversation: Conversation;
  draft: ChatDraft;
  player: QuietPlayer;
}

/** A chat whose messages are known. It lays out its features; each brings its own button, sheet and effects. */
export function OpenChat({ sessionId, core, ...content }: OpenChatProps) {
  const { t } = useTranslation();
  const router = useRouter();
  const { canSend, absence, isGone, refreshSessionSettings } = core;
  const [overlay, setOverlay] = useState<ReactNode>(null);
  const [background, setBackground] = useState<SceneBackground | null>(null);
  const chat = useOpenedChat({ sessionId, core, setOverlay, ...content });
  const { isFocused, isTrial, isTrialOver, leaveTrial, capabilities } = chat;
  const onLaidOut = useLocalScreenFlow('chat', isFocused, true, sessionId);

  // The character may have been changed on another screen.
  const wasLeft = useRef(false);
  const comeBack = useEffectEvent(() => void refreshSessionSettings());
  useEffect(() => {
    if (isFocused && wasLeft.current) comeBack();
    wasLeft.current = !isFocused;
  }, [isFocused]);

  return (
    <OpenChatContext value={chat}>
      <WithJapanese isOn={chat.settings.conversationMode === 'japanese-learning'}>
        <ChatScenes setBackground={setBackground}>
          <ImmersiveChatLayout
            selectedBackgroundUrl={background?.imageUrl}
            selectedBackgroundFocus={background?.focus}
            backgroundImageUrl={chat.avatarUrl}
            onLayout={onLaidOut}
            overlay={overlay}
            notice={
              <>
                <SlowModelNotification />
                <LongVoice />
              </>
            }
            header={
              isTrial ? (
                <TrialHeader />
              ) : (
                <ImmersiveChatHeader title={<ChatBond />}>
                  <ChatVoice />
                  <ChatMusic />
                  <SceneMediaButton background={background?.imageUrl ?? null} />
                  <CharacterLink />
                </ImmersiveChatHeader>
              )
            }
            speechLine={
              <>
                <AdventurePanel />
                <DictationLine />
              </>
            }
            composer={
              isTrialOver ? (
                <Notice
                  guide={null}
                  message={t('onboarding.trial.over', { count: MAX_TRIAL_MESSAGES })}
                  action={t('common.home')}
                  onAction={leaveTrial}
                />
              ) : canSend ? (
                <ChatComposer>{capabilities.canSendGift && !isTrial ? <ChatGifts /> : null}</ChatComposer>
              ) : (
                <Notice
                  guide={null}
                  message={absence}
                  action={t(isGone ? 'common.home' : 'common.retry')}
                  onAction={isGone ? () => router.dismissTo('/(tabs)/(home)') : refreshSessionSettings}
                />
              )
            }
            floatingControl={<ChatExpression />}
          >
            <ChatMessages />
          </ImmersiveChatLayout>
        </ChatScenes>
      </WithJapanese>
      <ChatEffects />
    </OpenChatContext>
  );
}

/** Apart, so that what it follows draws nothing else anew. */
function ChatEffects() {
  useChatEffects();
  return null;
}

function LongVoice() {
  return (
    <LongWaitNotification isWaiting={useConversation(({ awaitedVoices }) => awaitedVoices.length > 0)} />
  );
}

function CharacterLink() {
  const { t } = useTranslation();
  const router = useRouter();
  const { text } = useTheme().colors.ui;
  const { sessionId: id, character } = useOpenChat();
  return character ? (
    <HeaderButton
      accessibilityLabel={t('character.detail.title')}
      onPress={() => router.push({ pathname: '/character/[id]', params: { id } })}
    >
      <Info size={IconSizes.sm} color={text.primary} />
    </HeaderButton>
  ) : null;
}

function TrialHeader() {
  const { t } = useTranslation();
  const { palette, nuvel } = useTheme().colors;
  const { settings, isFocused, leaveTrial } = useOpenChat();
  const remainingCount = useConversation(({ messages }) => getTrialRemainingCount(messages));
  useBackButton(isFocused, leaveTrial);
  return (
    <ImmersiveChatHeader title={<ChatTitle name={settings.speakerName ?? ''} />} onBack={leaveTrial}>
      <View style={[styles.remaining, { backgroundColor: nuvel.softPrimary }]}>
        <ChatCircle size={IconSizes.xs} weight="bold" color={palette.primary.text} />
        <AppText preset="badge" style={{ color: palette.primary.text }}>
          {t('onboarding.trial.remaining', { count: remainingCount })}
        </AppText>
      </View>
    </ImmersiveChatHeader>
  );
}

const styles = StyleSheet.create({
  remaining: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xs,
    marginEnd: SPACING.xs,
    borderRadius: BORDER_RADIUS.md,
  },
});
