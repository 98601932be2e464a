import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import type { ChatMessage } from '@/rules/chat/messages';
import type { SpokenReply } from '@/services/chat/keptVoices';

/** The chat in which something is said. */
export interface ChatPlace {
  /** As it is stored. Without one nobody answers. */
  character: SessionCharacter;
  /** From the address, when it names one. */
  speakerStyleId?: number;
  isTrial: boolean;
  enableVoiceSynthesis: boolean;
}

export interface ChatTurn extends ChatPlace {
  message: ChatMessage;
  /** All that was said before. */
  history: readonly ChatMessage[];
}

export interface ChatReply {
  /** Their ids and times are the sender's matter. */
  messages: Omit<ChatMessage, 'id' | 'timestamp'>[];
  /** What has no voice yet, by the place of its message. */
  spoken: (Omit<SpokenReply, 'messageId'> & { index: number })[];
  /** For all voices together. Those of a trial are free. */
  voices?: VoicePrice;
}

export interface VoicePrice {
  amount: number;
  /** Missing where it isn't paid yet. */
  paymentId?: string;
}

/** Longer than the making of a voice may take. */
export const VOICE_LIMIT = 360_000;
