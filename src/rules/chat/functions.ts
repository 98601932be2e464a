import type { LanguageCode } from '@/constants/languages';
import type { VoiceEngine } from '@/constants/voiceEngines';
import type { JapaneseLearningData } from '@/rules/learning/learningData';
import type { RPGGameState, RPGTurn } from '@/rules/rpg/gameState';

/** Which voice speaks a reply. */
export type VoiceReference =
  | { engine: 'voicevox'; speakerStyleId: number }
  | { engine: Exclude<VoiceEngine, 'voicevox'>; voiceId: string };

export type ChatHistoryTurn =
  | { role: 'user' | 'assistant'; content: string; timestamp?: number }
  | { role: 'user' | 'model'; parts: { text: string }[] };

export interface ChatSendCompleteRequest {
  prompt: string;
  /** For back ends that don't write it themselves. */
  systemInstruction?: string;
  history: ChatHistoryTurn[];
  aiModel: 'qwen' | 'gemini';
  chatType: 'character' | 'general' | 'gift';
  enableVoice: boolean;
  /** On, when it is missing. */
  safeFilterEnabled?: boolean;
  speakerId: string;
  speakerStyleId?: number;
  voiceReference?: VoiceReference;
  characterId?: string;
  intimacyLevel?: number;
  expressionEnhancementActive?: boolean;
  /** 1 to 3, while the mode is on. */
  expressionLevel?: number;
  qwenModel?: string;
  aiResponseLanguage: LanguageCode;
  attachedImageUrl?: string;
  isTrial?: boolean;
  enableVoiceSynthesis?: boolean;
  enableMultiMessage?: boolean;
  /** Without it there is no romance. */
  sessionId?: string;
  /** Whoever asks again with the same id gets the same answer, and pays once. */
  userMessageId?: string;
}

/** Each may have a voice of its own. */
export const MOST_REPLY_MESSAGES = 3;

export interface ChatReplyMessage {
  text: string;
  audioStorageUrl?: string;
  audioContent?: string;
}

export interface ChatSendCompleteResponse extends ChatReplyMessage {
  /** The reply as one to three short messages, when the app can show them. */
  messages?: ChatReplyMessage[];
  pointsSpent: number;
  newPoints: number;
  /** The part of it that was for the voice, which is given back when there will be none. */
  voicePaymentId?: string;
}

export interface RPGChatRequest {
  message: string;
  sessionId: string;
  conversationHistory: ChatHistoryTurn[];
  systemInstruction: string;
  currentGameState?: RPGGameState;
  aiResponseLanguage: LanguageCode;
  /** What the turn was paid with. Only those of a trial have none. */
  paymentId?: string;
}

export interface JapaneseLearningChatRequest {
  prompt: string;
  history: ChatHistoryTurn[];
  japaneseLearningLevel: string;
  userLanguage: string;
  speakerName: string;
  personalityText: string;
  userProfile: string;
  enableVoice: boolean;
  speakerId: string;
  speakerStyleId: number;
  sessionId?: string;
  /** As for a turn of an adventure. */
  paymentId?: string;
}

export interface JapaneseLearningChatResponse extends JapaneseLearningData {
  message: string;
}

/** In letters. A longer one isn't taken. */
export const LONGEST_MESSAGE = 50_000;

/** A refusal carries one of these in its details, as `code`. */
export const CHAT_REFUSALS = {
  /** The trial's messages are used up. */
  trialEnded: 'TRIAL_ENDED',
  /** The message puts somebody under 18 into a romantic or sexual setting; `about` holds the words. */
  ageRule: 'AGE_RULE',
} as const;

export interface ChatFunctions {
  onCallChatSendComplete(request: ChatSendCompleteRequest): ChatSendCompleteResponse;
  onCallChatRPG(request: RPGChatRequest): RPGTurn;
  onCallChatJapaneseLearning(request: JapaneseLearningChatRequest): JapaneseLearningChatResponse;
  /** Whoever has waited long has the turn that is under way in this chat answered by who is built in. */
  onCallChatGoOnWithoutModel(request: { sessionId: string }): null;
  /** Takes the instructions of `buildTranslationInstruction` alone. */
  onCallChatTranslate(request: { text: string; systemInstruction: string }): { text: string };
}
