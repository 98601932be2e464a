import { useIsFocused } from 'expo-router';

import { CHAT_MESSAGE_COST, getVoiceEngineCost } from '@/constants/economy';
import type { QuietPlayer } from '@/hooks/ui/useAudioPlayer';
import { useSteady } from '@/hooks/ui/useSteady';
import { useCanSpeak } from '@/hooks/voices/useAudible';
import { useSpeakerInfo } from '@/hooks/voices/useSpeakerInfo';
import { createConversationModeStrategy, getChatCapabilities } from '@/rules/chat/modes';
import { contentPolicy } from '@/rules/safety/contentPolicy';
import type { Conversation } from '@/services/chat/conversation';
import type { ChatDraft } from '@/services/chat/draft';
import { selectPolicyUser } from '@/state/policyUser';
import { useAppSelector } from '@/state/store';

import type { OpenChat } from './openChat';
import type { useChatCore } from './useChatCore';
import { useChatSending } from './useChatSending';
import { useChatVoiceToggle } from './useChatVoiceToggle';
import { useSpeechRecognition } from './useSpeechRecognition';
import { useTrialChat } from './useTrialChat';

interface Opening {
  sessionId: string;
  core: ReturnType<typeof useChatCore>;
  conversation: Conversation;
  draft: ChatDraft;
  player: QuietPlayer;
  setOverlay: OpenChat['setOverlay'];
}

/** What the features of a chat read by `useOpenChat`. */
export function useOpenedChat(opening: Opening): OpenChat {
  const { sessionId, core, conversation, draft, player, setOverlay } = opening;
  const { character, mergedSettings: settings, voiceEngine, refreshSessionSettings } = core;
  const isFocused = useIsFocused();
  const verdict = contentPolicy(settings, useAppSelector(selectPolicyUser));
  const { speaker } = useSpeakerInfo(settings.speakerId);
  const trial = useTrialChat(character?.settings, conversation);
  const { isTrial } = trial;

  const strategy = createConversationModeStrategy(settings.conversationMode);
  const textCost = CHAT_MESSAGE_COST + strategy.getPointCost();
  const voiceCost = getVoiceEngineCost(voiceEngine);
  const { aiResponseLanguage } = useAppSelector((state) => state.chatSettings.settings);
  // Until that is known a voice is asked for, and given back where there is none.
  const canSpeak = useCanSpeak(strategy.getVoiceLanguageOverride() ?? aiResponseLanguage);
  const voice = useChatVoiceToggle({ character, voiceEngine, refreshSessionSettings, isEnabled: !isTrial });
  const isVoiceOn = canSpeak !== false && voice.enableVoiceSynthesis;

  const place =
    character && voice.isKnown && isTrial !== null
      ? {
          character,
          speakerStyleId: core.urlSpeakerStyleId,
          isTrial,
          enableVoiceSynthesis: isVoiceOn,
        }
      : null;
  const sending = useChatSending({
    place,
    draft,
    costs: { textCost, voiceCost },
    onTrialEnded: trial.refuse,
  });
  const actions = useSteady({
    sendMessage: (text: string) => void sending.say({ text, picture: null }),
    toggleVoice: voice.toggle,
  });
  const dictation = useSpeechRecognition(draft.add, isFocused, strategy.getVoiceLanguageOverride());

  return {
    sessionId,
    character,
    settings,
    speaker,
    avatarUrl: settings.avatarImage || speaker?.avatarUrl || undefined,
    verdict,
    ...getChatCapabilities(settings.conversationMode),
    isTrial: !!isTrial,
    isFocused,
    place,
    conversation,
    draft,
    player,
    dictation,
    voice: {
      isOn: isVoiceOn,
      isAudible: canSpeak,
      toggle: actions.toggleVoice,
      textCost,
      voiceCost,
    },
    sending,
    sendMessage: actions.sendMessage,
    setDraft: draft.write,
    setOverlay,
    isTrialOver: trial.isOver,
    leaveTrial: trial.leave,
  };
}
