import type { ContentVerdict } from '@/rules/safety/contentPolicy';

import type { ChatSettings } from './chatSettings';

export type ChatModel = ChatSettings['aiModel'];

/** The models that the user can choose between. The second one is for adults only. */
export const getAvailableAIModels = ({ mature }: Pick<ContentVerdict, 'mature'>): ChatModel[] =>
  mature ? ['gemini', 'qwen'] : ['gemini'];

/** The model that answers in an ordinary chat, whatever was chosen in another one. */
export const resolveChatModel = (chosen: unknown, verdict: Pick<ContentVerdict, 'mature'>): ChatModel =>
  getAvailableAIModels(verdict).find((model) => model === chosen) ?? 'gemini';
