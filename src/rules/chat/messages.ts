import type { GiftWrapper } from '@/rules/gifts/gift';
import type { JapaneseLearningData } from '@/rules/learning/learningData';
import type { RPGCheck, RPGGameState } from '@/rules/rpg/gameState';

/** A reply's words, or what it describes between them: a gesture, a thought. */
export interface MessageSegment {
  type: 'text' | 'psychological';
  content: string;
}

export interface SceneVideoSettings {
  withAudio?: boolean;
  [name: string]: unknown;
}

/** What is kept with a reply in its record. */
export interface StoredReplyMetadata {
  speakerId?: string;
  speakerStyleId?: number;
  /** Of several replies to one message the first carries the charge. */
  pointsUsed?: number;
  /** Where the spoken reply can be played. */
  audioStorageUrl?: string;
  /** The character spoke first: there is no question before it. */
  isNotification?: boolean;
  /** The line with which the character opens the chat. */
  isOpeningDialogue?: boolean;
  isGift?: boolean;
  sceneImageUrl?: string;
  sceneVideoUrl?: string;
  sceneVideoSettings?: SceneVideoSettings;
  sceneImagePrompt?: string;
  isRPGNarration?: boolean;
  isRPGCharacterDialogue?: boolean;
  rpgGameState?: RPGGameState;
  rpgChoices?: string[];
  rpgCheck?: RPGCheck;
  rpgStatus?: string;
  japaneseLearningData?: JapaneseLearningData;
}

/** Only the back end writes these into a record. */
export interface SceneVideoProgress {
  sceneVideoStatus?: string;
  sceneVideoRequest?: { requestedAt?: number; [name: string]: unknown };
  sceneVideoRefundedPoints?: number;
}

/** What a picture says that is sent without words: records, models and lists of chats want some. */
export const PICTURE_ALONE = '📷';

export interface ChatMessageMetadata extends StoredReplyMetadata, SceneVideoProgress {
  /** A picture that the user has sent. */
  attachedImageUrl?: string;
  /** The gift that the user has sent. */
  gift?: Pick<GiftWrapper, 'id' | 'image'>;
  /** These two live as long as the screen. */
  narration?: string;
  characterDialogue?: string;
}

/** One bubble of a conversation. */
export interface ChatMessage {
  id: string;
  role: 'user' | 'assistant';
  /** A reply's content still holds the marks of its descriptions. */
  content: string;
  /** Milliseconds, always: texts would sort after every number. */
  timestamp: number;
  /** "pending" is a reply that is awaited; "failed" a message of the user's that waits to be sent again. */
  status: 'pending' | 'completed' | 'failed';
  /** Only where a reply is more than one plain text. */
  messageSegments?: MessageSegment[];
  /** The record that holds the message. */
  interactionKey?: string;
  metadata?: ChatMessageMetadata;
}

/** `users/{uid}/chatSessions/{session}/interactions/{key}`: what the user said and the reply to it. */
export interface ChatInteraction extends StoredReplyMetadata, SceneVideoProgress {
  prompt: string;
  response: string;
  /** Older records may hold it as text. */
  timestamp: number | string;
  userMessageId?: string;
  assistantMessageId?: string;
  attachedImageUrl?: string;
  gift?: ChatMessageMetadata['gift'];
  isDeleted?: boolean;
}
