import { JAPANESE_LEARNING_CHAT_COST, RPG_CHAT_COST } from '@/constants/economy';
import type { ConversationMode } from '@/rules/characters/sessionCharacter';

import type { ChatCapabilities, ConversationModeStrategy } from './conversationMode';
import type { ChatMessage } from './messages';

/** Unique among one user's messages. */
export const generateMessageId = (prefix = 'msg'): string =>
  `${prefix}_${Date.now()}_${Math.random().toString(36).slice(2, 9)}`;

const newReply = (prefix: string, content = ''): ChatMessage => ({
  id: generateMessageId(prefix),
  role: 'assistant',
  content,
  timestamp: Date.now(),
  status: 'completed',
});

/** Also for a chat whose mode is not known yet. */
const ALL_OPEN: ChatCapabilities = {
  canSendGift: true,
  canSelectModel: true,
  canUseExpressionMode: true,
  canGenerateSceneImage: true,
  canSelectVoiceEngine: true,
};

const NormalChatStrategy: ConversationModeStrategy = {
  getCapabilities: () => ALL_OPEN,
  getLockedModel: () => undefined,
  getLockedVoiceEngine: () => undefined,
  getPointCost: () => 0,
  toAssistantMessages: ({ text, metadata }) => [
    { ...newReply('assistant', text), messageSegments: metadata?.messageSegments },
  ],
  getVoiceTargetText: ({ text }) => text,
  getVoiceLanguageOverride: () => undefined,
};

const RPG_CAPABILITIES: ChatCapabilities = {
  canSendGift: false,
  canSelectModel: false,
  canUseExpressionMode: false,
  canGenerateSceneImage: true,
  canSelectVoiceEngine: true,
};

/** The game master tells, and the character speaks. */
const RPGChatStrategy: ConversationModeStrategy = {
  getCapabilities: () => RPG_CAPABILITIES,
  getLockedModel: () => 'qwen',
  getLockedVoiceEngine: () => undefined,
  getPointCost: () => RPG_CHAT_COST,
  toAssistantMessages({ metadata = {} }) {
    const { narration = '', characterDialogue = '' } = metadata;
    const { rpgGameState, rpgChoices, rpgCheck, rpgStatus } = metadata;
    return [
      {
        ...newReply('rpg_narration', narration),
        metadata: { pointsUsed: RPG_CHAT_COST, narration, isRPGNarration: true },
      },
      {
        ...newReply('rpg_dialogue', characterDialogue),
        metadata: {
          pointsUsed: RPG_CHAT_COST,
          characterDialogue,
          isRPGCharacterDialogue: true,
          rpgGameState,
          rpgChoices,
          rpgCheck,
          rpgStatus,
        },
      },
    ];
  },
  getVoiceTargetText: ({ metadata }) => metadata?.characterDialogue || undefined,
  getVoiceLanguageOverride: () => undefined,
};

const LEARNING_CAPABILITIES: ChatCapabilities = { ...RPG_CAPABILITIES, canSelectVoiceEngine: false };

const JapaneseLearningChatStrategy: ConversationModeStrategy = {
  getCapabilities: () => LEARNING_CAPABILITIES,
  getLockedModel: () => 'gemini',
  getLockedVoiceEngine: () => 'veltris',
  getPointCost: () => JAPANESE_LEARNING_CHAT_COST,
  toAssistantMessages: ({ text, metadata }) => [
    {
      ...newReply('jl', text),
      metadata: {
        pointsUsed: JAPANESE_LEARNING_CHAT_COST,
        japaneseLearningData: metadata?.japaneseLearningData,
      },
    },
  ],
  getVoiceTargetText: ({ text }) => text || undefined,
  getVoiceLanguageOverride: () => 'ja',
};

const STRATEGIES: Record<ConversationMode, ConversationModeStrategy> = {
  'real-conversation': NormalChatStrategy,
  'novel-style': NormalChatStrategy,
  rpg: RPGChatStrategy,
  'japanese-learning': JapaneseLearningChatStrategy,
};

export function createConversationModeStrategy(mode: ConversationMode): ConversationModeStrategy {
  if (!Object.hasOwn(STRATEGIES, mode)) throw new Error(`Unsupported conversationMode: ${mode}`);
  return STRATEGIES[mode];
}

/** What the chat offers, and the model that its header shows in place of the user's choice. */
export function getChatCapabilities(mode?: ConversationMode) {
  const strategy = mode ? createConversationModeStrategy(mode) : NormalChatStrategy;
  return { capabilities: strategy.getCapabilities(), lockedModel: strategy.getLockedModel() };
}
