import type { LanguageCode } from '@/constants/languages';
import type { AdvancePayment } from '@/domain/points/advancePayment';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import type { SpeakerCatalogue } from '@/rules/characters/speaker';
import type { JapaneseLearningChatResponse } from '@/rules/chat/functions';
import type { ChatMessage } from '@/rules/chat/messages';
import type { RPGTurn } from '@/rules/rpg/gameState';

/** What is to be said of a reply, and by whom. */
export interface SpokenReply {
  messageId: string;
  text: string;
  speakerId: string;
  speakerStyleId: number;
  /** The reply's own, where that isn't the user's. */
  language?: LanguageCode;
  /** What the reply's voices were paid with. */
  paymentId?: string;
}

/** They get the text, what was said before it, and what the turn was paid with: one of a trial is free. */
type ModeFunction<Reply> = (
  text: string,
  history: readonly ChatMessage[],
  paymentId?: string,
) => Promise<Reply>;

/** The modes with functions of their own. */
export interface ModeFunctions {
  rpg: ModeFunction<RPGTurn>;
  'japanese-learning': ModeFunction<JapaneseLearningChatResponse>;
}

/** The chat in which something is said. */
export interface ChatPlace {
  /** As it is stored. Without one nobody answers. */
  character: SessionCharacter;
  speakers: SpeakerCatalogue;
  /** From the address, when it names one. */
  speakerStyleId?: number;
  isTrial: boolean;
  enableVoiceSynthesis: boolean;
  modes: ModeFunctions;
  /** Gives a reply its voice, and tells whether it has one now. It goes on when the screen is left. */
  speak: (reply: SpokenReply) => Promise<boolean>;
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
  /** For all voices together. */
  voicePayment?: AdvancePayment;
}

/** Longer than the making of a voice may take. */
export const VOICE_LIMIT = 360_000;
