import type { ChatFunctions } from '@/rules/chat/functions';

import type { FunctionArea } from './types';

/** Loaded when somebody talks, not with the app. */
const load = () => import('./chatTurns');

export const chat: FunctionArea<ChatFunctions> = {
  callable: {
    onCallChatSendComplete: async (data, call) => (await load()).reply(data, call),
    onCallChatRPG: async (data, call) => (await load()).playTurn(data, call),
    onCallChatJapaneseLearning: async (data, call) => (await load()).teach(data, call),
    onCallChatTranslate: async (data, call) => (await load()).translate(data, call),
  },
};
