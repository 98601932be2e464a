import { useLocalSearchParams, useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import { CHAT_MESSAGE_COST, getVoiceEngineCost } from '@/constants/economy';
import type { ChatPlace } from '@/domain/chat/chatTurn';
import { isReplyAwaited } from '@/domain/chat/sendMessage';
import { useAccount } from '@/hooks/account/useAccount';
import { usePointSystem } from '@/hooks/points/usePointSystem';
import { tellFailure } from '@/hooks/shared/tellFailure';
import { createConversationModeStrategy } from '@/rules/chat/modes';
import type { DraftContent } from '@/services/chat/draft';
import { takeFirstWords } from '@/services/chat/firstWords';
import { uploadChatImage } from '@/services/chat/sentPictures';
import { withTimeout } from '@/services/shared/withTimeout';
import { speakerCatalogue } from '@/services/speakers/speakerCatalogue';

import type { useChatCore } from './useChatCore';
import { useChatDraft } from './useChatDraft';
import type { useChatMessages } from './useChatMessages';
import { useChatSendPipeline } from './useChatSendPipeline';
import { useChatUI } from './useChatUI';
import { useChatVoiceToggle } from './useChatVoiceToggle';
import { useVoiceOffSuggestion } from './useVoiceOffSuggestion';

interface Sending extends Pick<ChatPlace, 'isTrial' | 'modes' | 'speak'> {
  core: ReturnType<typeof useChatCore>;
  chat: ReturnType<typeof useChatMessages>;
  onTrialExpired: () => void;
}

const UPLOAD_MS = 30_000;

/** How a message leaves an open chat: what it costs, with voice or without, and what happens when points are short. */
export function useChatSending({ core, chat, isTrial, modes, speak, onTrialExpired }: Sending) {
  const account = useAccount();
  const router = useRouter();
  const { sessionId, character, voiceEngine, refreshSessionSettings } = core;
  const draft = useChatDraft(sessionId);
  const { points } = usePointSystem();
  const noPoints = useChatUI();
  const voice = useChatVoiceToggle({
    character,
    voiceEngine,
    refreshSessionSettings,
    isEnabled: !isTrial,
  });
  const isVoiceOn = voice.enableVoiceSynthesis;
  const { conversationMode } = core.mergedSettings;
  const textCost = CHAT_MESSAGE_COST + createConversationModeStrategy(conversationMode).getPointCost();
  const voiceCost = getVoiceEngineCost(voiceEngine);
  const suggestion = useVoiceOffSuggestion({
    points,
    voiceEnabled: isVoiceOn,
    isTrial,
    isSending: isReplyAwaited(chat.messages),
    textCost,
    voiceCost,
  });
  const { isSending, sendMessage, sendAgain } = useChatSendPipeline({
    character,
    chat,
    speakers: speakerCatalogue,
    speakerStyleId: core.urlSpeakerStyleId,
    isTrial,
    enableVoiceSynthesis: isVoiceOn,
    modes,
    speak,
    onTrialExpired,
    onPointsInsufficient() {
      if (!suggestion.showIfBlocked()) noPoints.setShowNoPointsModal(true);
    },
  });

  /** The last message, while it is refused. */
  const refused = useRef<DraftContent | null>(null);
  /** It goes out once voice is really off. */
  const afterVoice = useRef<DraftContent | null>(null);

  async function upload(picture: string): Promise<string | undefined> {
    if (!account || !sessionId) return undefined;
    try {
      return await withTimeout(uploadChatImage(account, sessionId, picture), UPLOAD_MS, 'picture upload');
    } catch (error) {
      // The words go all the same.
      tellFailure(error, 'profile.avatar.uploadErrorMessage');
      return undefined;
    }
  }

  /** What the composer holds; see there. */
  async function send(text: string, picture: string | null, listed: () => void): Promise<boolean> {
    refused.current = null;
    const sending = sendMessage(
      text,
      picture ? { attachedImageUrl: picture, upload: () => upload(picture) } : undefined,
    );
    listed();
    const isTaken = await sending;
    if (!isTaken) refused.current = { text, picture };
    return isTaken;
  }

  /** The same for what isn't sent by the composer; it belongs there when it is refused. */
  async function say(content: DraftContent): Promise<void> {
    const listed = () => draft?.release(content);
    if (!(await send(content.text, content.picture, listed))) draft?.putBack(content);
  }

  const sendAfterVoice = useEffectEvent(() => {
    const content = afterVoice.current;
    afterVoice.current = null;
    if (content) void say(content);
  });
  useEffect(() => {
    if (!isVoiceOn) sendAfterVoice();
  }, [isVoiceOn]);

  const sayFirst = useEffectEvent(() => {
    const text = account && sessionId && takeFirstWords(account, sessionId);
    if (text) void say({ text, picture: null });
  });
  const canSay = core.canSend && chat.isHistoryLoaded && !isSending && draft !== null;
  useEffect(() => {
    if (canSay) sayFirst();
  }, [canSay]);

  // An address may come from anybody: the user decides whether to say that.
  const { initialMessage } = useLocalSearchParams();
  const suggested = typeof initialMessage === 'string' ? initialMessage.trim() : '';
  const forgetSuggested = useEffectEvent(() => router.setParams({ initialMessage: undefined }));
  useEffect(() => {
    if (!draft || !suggested) return;
    draft.suggest(suggested);
    forgetSuggested();
  }, [draft, suggested]);

  return {
    draft,
    points,
    noPoints,
    isSending,
    send,
    say: (text: string) => void say({ text, picture: null }),
    sendAgain(id: string) {
      refused.current = null;
      void sendAgain(id);
    },
    isVoiceOn,
    toggleVoice() {
      afterVoice.current = null;
      void voice.toggle();
    },
    textCost,
    voiceOnCost: textCost + voiceCost,
    suggestion: {
      ...suggestion,
      /** After a refusal, what was refused is sent as well. */
      async turnVoiceOff(): Promise<void> {
        // The second of two quick taps.
        if (afterVoice.current) return;
        const content = suggestion.kind === 'blocked' ? refused.current : null;
        suggestion.dismiss();
        if (!isVoiceOn) return content ? say(content) : undefined;
        afterVoice.current = content;
        if (!(await voice.toggle())) afterVoice.current = null;
      },
    },
  };
}
