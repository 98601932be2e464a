import { createContext, use, useSyncExternalStore, type ReactNode } from 'react';

import type { ChatPlace } from '@/domain/chat/chatTurn';
import { isReplyAwaited } from '@/domain/chat/sendMessage';
import { useRelationship } from '@/hooks/relationship/useRelationship';
import { useRPGGameState } from '@/hooks/rpg/useRPGGameState';
import { usePlayback, type QuietPlayer } from '@/hooks/ui/useAudioPlayer';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import type { Speaker } from '@/rules/characters/speaker';
import type { ChatCapabilities } from '@/rules/chat/conversationMode';
import type { MergedSessionSettings } from '@/rules/chat/sessionSettings';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import type { Conversation, ConversationSnapshot } from '@/services/chat/conversation';
import type { ChatDraft } from '@/services/chat/draft';

import type { SpeechInput } from './speechInput';
import type { useChatSending } from './useChatSending';

/**
 * The chat that is open, for its features: each is one component that reads this and brings its own button, sheet and
 * effects. What is here changes seldom; what changes often has a hook of its own below, which draws its caller alone.
 */
export interface OpenChat {
  sessionId: string;
  /** As it is stored. Null while it can't be read, or is gone: then nobody answers. */
  character: SessionCharacter | null;
  settings: MergedSessionSettings;
  speaker: Speaker | null;
  avatarUrl?: string;
  /** What this chat may be. */
  verdict: ContentVerdict;
  capabilities: ChatCapabilities;
  /** In place of the user's choice. */
  lockedModel?: 'qwen' | 'gemini';
  isTrial: boolean;
  /** No other screen lies over it. */
  isFocused: boolean;
  /** What the use cases take; null until all of it is known. */
  place: ChatPlace | null;
  conversation: Conversation;
  draft: ChatDraft;
  player: QuietPlayer;
  dictation: SpeechInput;
  voice: {
    isOn: boolean;
    /** Whether replies can be heard on this device; undefined until that is known. */
    isAudible: boolean | undefined;
    /** Tells whether the switch has moved. */
    toggle: () => Promise<boolean>;
    /** Points that a message costs, and that the voices of its reply cost. */
    textCost: number;
    voiceCost: number;
  };
  sending: ReturnType<typeof useChatSending>;
  /** As the user's next message; refused, it lies in the composer. */
  sendMessage: (text: string) => void;
  /** Into the composer, in place of what is there. */
  setDraft: (text: string) => void;
  /** Over the whole chat, until it is taken away. */
  setOverlay: (overlay: ReactNode) => void;
  /** All messages of the trial are used up. */
  isTrialOver: boolean;
  /** From the trial to the home tab. */
  leaveTrial: () => void;
}

export const OpenChatContext = createContext<OpenChat | null>(null);

/** Sheets are drawn where no context of a screen reaches: in one of the chat's, `ChatSheet` hands this on. */
export function useOpenChat(): OpenChat {
  const chat = use(OpenChatContext);
  if (!chat) throw new Error('NO_OPEN_CHAT');
  return chat;
}

/** A part of what is known of the messages. It has to be the same as long as nothing in it has changed. */
export function useConversation<T>(select: (state: ConversationSnapshot) => T): T {
  const { conversation } = useOpenChat();
  return useSyncExternalStore(conversation.subscribe, () => select(conversation.snapshot()));
}

/** A reply is on its way, whoever has asked for it, or what asks for one. */
export const useIsSending = () =>
  useConversation(({ messages, isHeld }) => isHeld || isReplyAwaited(messages));

/** What can be heard now. */
export const useChatPlayback = () => usePlayback(useOpenChat().player);

export function useDictation() {
  const { dictation } = useOpenChat();
  return useSyncExternalStore(dictation.subscribe, dictation.view);
}

/** Whether the microphone is open. */
export function useIsListening(): boolean {
  const { dictation } = useOpenChat();
  return useSyncExternalStore(dictation.subscribe, () => dictation.view().isRecognizing);
}

/** How close the user and the character are. */
export function useBond() {
  const { sessionId, settings } = useOpenChat();
  return useRelationship({ sessionId, speakerId: settings.speakerId });
}

/** Where the adventure of the chat stands; null in other modes, and before it has begun. */
export function useAdventure() {
  const { sessionId, settings } = useOpenChat();
  return useRPGGameState({ sessionId: settings.conversationMode === 'rpg' ? sessionId : undefined });
}
