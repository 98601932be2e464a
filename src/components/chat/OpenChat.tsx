import { useIsFocused, useLocalSearchParams, useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { ChatHeaderInfoBottomSheet } from '@/components/relationship/ChatHeaderInfoBottomSheet';
import { NoPointsModal } from '@/components/shared/NoPointsModal';
import { Notice } from '@/components/shared/Notice';
import { updateChatSettings } from '@/domain/chat/chatSettings';
import { hasOwnFunction } from '@/domain/chat/sendMessage';
import { useAITranslation } from '@/hooks/chat/useAITranslation';
import { useChatBgm } from '@/hooks/chat/useChatBgm';
import type { useChatCore } from '@/hooks/chat/useChatCore';
import { useChatEffects } from '@/hooks/chat/useChatEffects';
import type { useChatMessages } from '@/hooks/chat/useChatMessages';
import { useChatSending } from '@/hooks/chat/useChatSending';
import { useChatVoiceGeneration } from '@/hooks/chat/useChatVoiceGeneration';
import { useExpressionMode } from '@/hooks/chat/useExpressionMode';
import { useSpeechRecognition } from '@/hooks/chat/useSpeechRecognition';
import { useTrialChat } from '@/hooks/chat/useTrialChat';
import { useShouldShowGiftAnimation } from '@/hooks/gifts/useGiftWrapperUsageLimit';
import { useJapaneseLearningMode } from '@/hooks/learning/useJapaneseLearningMode';
import { useRelationship } from '@/hooks/relationship/useRelationship';
import { useRPGMode } from '@/hooks/rpg/useRPGMode';
import { useAction } from '@/hooks/shared/useAction';
import { useLocalScreenFlow } from '@/hooks/shared/useLocalScreenFlow';
import { useRemoteConfig } from '@/hooks/shared/useRemoteConfig';
import type { useAudioPlayer } from '@/hooks/ui/useAudioPlayer';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useSpeakerInfo } from '@/hooks/voices/useSpeakerInfo';
import { useTranslation } from '@/i18n';
import { posthog } from '@/platform/productAnalytics';
import { showSuccess } from '@/platform/toast';
import type { ChatMessage } from '@/rules/chat/messages';
import { resolveChatModel, type ChatModel } from '@/rules/chat/models';
import { getChatCapabilities } from '@/rules/chat/modes';
import { getLatestRpgEventType } from '@/rules/chat/music';
import { buildInteractionPairs } from '@/rules/chat/pairs';
import { isTrialMode } from '@/rules/chat/trial';
import { getShownLevel } from '@/rules/relationship/levelTexts';
import { contentPolicy } from '@/rules/safety/contentPolicy';
import { markChatAsRead } from '@/services/home/readStatus';
import { reportInappropriateMessage } from '@/services/home/reports';
import { selectPolicyUser } from '@/state/policyUser';
import { markInitialModalShown } from '@/state/slices/expressionModeSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';

import { ChatBgmBottomSheet } from './ChatBgmBottomSheet';
import { ChatControl } from './ChatControl';
import { ChatGifts } from './ChatGifts';
import { ChatInput } from './ChatInput';
import { ChatModeActionsProvider } from './chatModeActions';
import { ExpressionModeBottomSheet } from './ExpressionModeBottomSheet';
import { ImmersiveChatHeader } from './ImmersiveChatHeader';
import { ImmersiveChatLayout } from './ImmersiveChatLayout';
import { ImmersiveMessagePager } from './ImmersiveMessagePager';
import { SpeechRealtimeIndicator } from './SpeechRealtimeIndicator';
import { VoiceOffSuggestionBottomSheet } from './VoiceOffSuggestionBottomSheet';

/** The floating control covers no message. */
const CONTROL_SPACE = 48;

interface OpenChatProps {
  sessionId: string;
  core: ReturnType<typeof useChatCore>;
  chat: ReturnType<typeof useChatMessages>;
  player: ReturnType<typeof useAudioPlayer>;
}

/** A chat whose character and messages are known. */
export function OpenChat({ sessionId, core, chat, player }: OpenChatProps) {
  const { t } = useTranslation();
  const router = useRouter();
  const dispatch = useAppDispatch();
  const { successFeedback, errorFeedback } = useHapticFeedback();
  const isFocused = useIsFocused();
  const [sheet, setSheet] = useState<'bond' | 'expression' | 'gift' | 'music' | null>(null);
  const [isVoiceLate, setVoiceLate] = useState(false);
  const closeSheet = () => setSheet(null);

  const { character, mergedSettings: settings, refreshSessionSettings } = core;
  const { conversationMode, speakerId, speakerName } = settings;
  const { messages } = chat;
  const { capabilities, lockedModel } = getChatCapabilities(conversationMode);
  const verdict = contentPolicy(settings, useAppSelector(selectPolicyUser));
  const { speaker } = useSpeakerInfo(speakerId);
  const avatarUrl = settings.avatarImage || speaker?.avatarUrl || undefined;

  const isTrial = isTrialMode(useLocalSearchParams(), character?.settings);
  const { isAudioGenerating, speak } = useChatVoiceGeneration({ character, isTrial });
  const trial = useTrialChat({ character, messages, isSpeaking: isAudioGenerating || player.isPlaying });
  const adventure = useRPGMode(character);
  const lesson = useJapaneseLearningMode(character);
  const sending = useChatSending({
    core,
    chat,
    isTrial,
    modes: { rpg: adventure.sendMessage, 'japanese-learning': lesson.sendMessage },
    speak,
    onTrialExpired: trial.handleTrialExpired,
  });
  const { draft, isSending, noPoints, suggestion, isVoiceOn, textCost, voiceOnCost } = sending;
  const dictation = useSpeechRecognition((text) => draft?.add(text), isFocused);
  useChatEffects({
    sessionId,
    settings,
    chat,
    isSending,
    isVoiceGenerating: isAudioGenerating,
    setShowLongWaitMessage: setVoiceLate,
    markAsRead: markChatAsRead,
  });

  const { relationship } = useRelationship({ sessionId, speakerId });
  const showsGifts = useShouldShowGiftAnimation();
  const expression = useExpressionMode(verdict);
  const { expressionModeMinInteractions } = useRemoteConfig();
  const isExpressionOffered =
    !isTrial &&
    capabilities.canUseExpressionMode &&
    verdict.mature &&
    // The voice of a real person who has never agreed to that.
    !speaker?.isPublicVoice &&
    buildInteractionPairs(messages).length >= expressionModeMinInteractions;

  const { gameState } = adventure;
  const music = useChatBgm({
    scene: {
      conversationMode,
      isExpressionActive: expression.state.isActive,
      rpg: gameState
        ? {
            locationType: gameState.location?.type,
            latestEventType: getLatestRpgEventType(gameState.events),
          }
        : undefined,
    },
    isScreenFocused: isFocused,
    isVoicePlaying: player.isPlaying,
    isListening: dictation.isRecognizing,
  });

  const { aiModel } = useAppSelector((state) => state.chatSettings.settings);
  const model = lockedModel ?? resolveChatModel(aiModel, verdict);
  const [selectModel] = useAction(
    async (_account, wanted: ChatModel) => {
      try {
        await dispatch(updateChatSettings({ aiModel: wanted })).unwrap();
      } catch (error) {
        errorFeedback();
        throw error;
      }
    },
    { failed: 'settings.saveError.message', done: () => void successFeedback() },
  );
  const [report] = useAction(
    async (account, { id, timestamp, content }: ChatMessage) => {
      await reportInappropriateMessage(account, {
        messageId: id,
        messageTimestamp: String(timestamp),
        content,
        speakerId,
      });
      showSuccess(t('chat.report.success.title'), t('chat.report.success.message'));
    },
    { failed: 'common.report.error.failed' },
  );

  const wasLeft = useRef(false);
  const comeBack = useEffectEvent(() => {
    noPoints.setShowNoPointsModal(false);
    // The character may have been changed on another screen.
    void refreshSessionSettings();
  });
  useEffect(() => {
    if (isFocused && wasLeft.current) comeBack();
    wasLeft.current = !isFocused;
  }, [isFocused]);

  const onLaidOut = useLocalScreenFlow('chat', isFocused, !chat.error, sessionId);

  // The suggestion keeps its words while it closes.
  const [lastKind, setLastKind] = useState(suggestion.kind);
  if (suggestion.kind && suggestion.kind !== lastKind) setLastKind(suggestion.kind);

  const open = (which: typeof sheet) => (isTrial ? undefined : () => setSheet(which));
  return (
    <ChatModeActionsProvider
      value={{ sendMessage: sending.say, setDraft: (text) => draft?.write(text), isSending }}
    >
      <ImmersiveChatLayout
        backgroundImageUrl={avatarUrl}
        isAudioGeneratingLong={isVoiceLate}
        onLayout={onLaidOut}
        header={
          <ImmersiveChatHeader
            characterName={speakerName ?? ''}
            intimacyLevel={getShownLevel(relationship?.level ?? 0, verdict)}
            currentModelLabel={t(`common.chat.models.${model}`)}
            isModelLocked={lockedModel !== undefined}
            isTrial={isTrial}
            trialRemainingCount={isTrial ? trial.remainingCount : undefined}
            enableVoiceSynthesis={isVoiceOn}
            voiceCostPerMessage={isVoiceOn ? voiceOnCost : textCost}
            isBgmPlaying={music.isPlaying}
            onBack={isTrial ? trial.handleTrialBack : undefined}
            onOpenHeaderSheet={open('bond')}
            onToggleVoiceSynthesis={isTrial || !character ? undefined : sending.toggleVoice}
            onOpenBgmSheet={music.isAvailable ? open('music') : undefined}
            onCharacterInfoPress={
              isTrial || !character
                ? undefined
                : () => router.push({ pathname: '/character/[id]', params: { id: sessionId } })
            }
          />
        }
        speechLine={
          <SpeechRealtimeIndicator
            realtimeText={dictation.realtimeText || dictation.error || ''}
            remainingTime={dictation.remainingTime}
          />
        }
        composer={
          !core.canSend ? (
            <Notice message={core.absence} action={t('common.retry')} onAction={refreshSessionSettings} />
          ) : draft ? (
            <ChatInput
              draft={draft}
              isLoading={isSending}
              skipPointsCheck={isTrial}
              enableImageSelection={!hasOwnFunction(conversationMode)}
              onGiftPress={capabilities.canSendGift ? open('gift') : undefined}
              showGiftAnimation={showsGifts}
              dictation={dictation}
              onSendMessage={(text, picture, listed) => {
                dictation.cancelRecognition();
                return sending.send(text, picture, listed);
              }}
            />
          ) : null
        }
        floatingControl={
          isExpressionOffered ? (
            <ChatControl
              expressionModeState={expression.state}
              isLoading={isSending}
              onActivateExpressionMode={() => setSheet('expression')}
            />
          ) : null
        }
      >
        <ImmersiveMessagePager
          messages={messages}
          revealed={chat.revealed}
          error={chat.error}
          endSpace={isExpressionOffered ? CONTROL_SPACE : 0}
          hasMore={chat.hasMoreMessages}
          onLoadMore={() => void chat.loadMoreMessages()}
          onPlayAudio={player.playAudio}
          onPauseAudio={player.pauseAudio}
          isAudioPlaying={player.isPlaying}
          isAudioLoading={player.isLoading}
          currentAudioUrl={player.currentAudioUrl}
          isAudioGenerating={isAudioGenerating}
          onTranslate={useAITranslation()}
          onDeleteMessage={(id) => void chat.deleteMessage(id)}
          onReportMessage={(id) => {
            const message = messages.find((each) => each.id === id);
            if (message) void report(message);
          }}
          onSendAgain={sending.sendAgain}
        />
      </ImmersiveChatLayout>
      {isExpressionOffered ? (
        <ExpressionModeBottomSheet
          isVisible={sheet === 'expression'}
          onClose={() => {
            closeSheet();
            dispatch(markInitialModalShown());
          }}
          state={expression.state}
          durationMinutes={expression.durationMinutes}
          onChangeLevel={expression.changeLevel}
          onDeactivateMode={expression.deactivateMode}
        />
      ) : null}
      {isTrial ? null : (
        <>
          <ChatHeaderInfoBottomSheet
            isVisible={sheet === 'bond'}
            onClose={closeSheet}
            characterName={speakerName ?? ''}
            intimacy={relationship?.intimacy}
            level={relationship?.level}
            streakDays={relationship?.streakDays}
            axisValues={relationship?.axisValues}
            customIntimacyAxes={settings.intimacyAxes}
            verdict={verdict}
            currentModel={model}
            onSelectModel={capabilities.canSelectModel ? (wanted) => void selectModel(wanted) : undefined}
          />
          <ChatBgmBottomSheet
            {...music}
            isVisible={sheet === 'music'}
            onClose={closeSheet}
            onToggleEnabled={(enabled) => {
              music.setEnabled(enabled);
              void posthog.capture('chat_bgm_toggled', { enabled, conversation_mode: conversationMode });
            }}
            onSelectVolume={music.setVolumeLevel}
            onSelect={(selection) => {
              music.setSelection(selection);
              if (!music.settings.enabled) music.setEnabled(true);
              void posthog.capture('chat_bgm_track_selected', {
                selection,
                conversation_mode: conversationMode,
              });
            }}
          />
          <VoiceOffSuggestionBottomSheet
            isVisible={isFocused && suggestion.kind !== null}
            kind={suggestion.kind ?? lastKind ?? 'low'}
            points={sending.points}
            voiceOnCost={voiceOnCost}
            voiceOffCost={textCost}
            onTurnOffVoice={() => void suggestion.turnVoiceOff()}
            onEarnPoints={() => {
              suggestion.dismiss();
              noPoints.navigateToPointDetail();
            }}
            onClose={suggestion.dismiss}
          />
        </>
      )}
      <NoPointsModal
        visible={noPoints.showNoPointsModal}
        onClose={() => noPoints.setShowNoPointsModal(false)}
        onNavigateToPoints={noPoints.navigateToPointDetail}
      />
      {character && capabilities.canSendGift && !isTrial ? (
        <ChatGifts
          character={character}
          speakerStyleId={core.urlSpeakerStyleId}
          characterName={speakerName || t('freechat.bottomsheet.title')}
          avatarUrl={avatarUrl}
          isHistoryLoaded={chat.isHistoryLoaded}
          isOpen={sheet === 'gift'}
          onClose={closeSheet}
          onNavigateToPoints={noPoints.navigateToPointDetail}
        />
      ) : null}
    </ChatModeActionsProvider>
  );
}
