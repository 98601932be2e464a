import type { LanguageCode } from '@/constants/languages';
import type { VoiceEngine } from '@/constants/voiceEngines';

import type { ChatMessage, ChatMessageMetadata } from './messages';

/** What a chat allows in its mode. */
export interface ChatCapabilities {
  canSendGift: boolean;
  canSelectModel: boolean;
  canUseExpressionMode: boolean;
  canGenerateSceneImage: boolean;
  canSelectVoiceEngine: boolean;
}

/** A reply as the mode's own function gives it. */
export interface ModeReply {
  text: string;
  metadata?: ChatMessageMetadata & Pick<ChatMessage, 'messageSegments'>;
}

/** All that differs between the ways to talk. */
export interface ConversationModeStrategy {
  getCapabilities(): ChatCapabilities;
  /** The model that the mode stands for, in place of the user's choice. */
  getLockedModel(): 'qwen' | 'gemini' | undefined;
  getLockedVoiceEngine(): VoiceEngine | undefined;
  /** What a message costs beside the ordinary price. */
  getPointCost(): number;
  toAssistantMessages(reply: ModeReply): ChatMessage[];
  getVoiceTargetText(reply: ModeReply): string | undefined;
  getVoiceLanguageOverride(): LanguageCode | undefined;
}
