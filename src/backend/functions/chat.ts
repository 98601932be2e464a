import { resolveDeviceLanguage } from '@/i18n/deviceLanguage';
import { keepStorage } from '@/platform/lastingStorage';
import type { ChatFunctions } from '@/rules/chat/functions';

import type { FunctionArea } from './types';

/** Loaded when somebody talks, not with the app. */
const load = () => import('./chatTurns');

export const chat: FunctionArea<ChatFunctions> = {
  callable: {
    onCallChatSendComplete: async (data, call) => (await load()).reply(data, call),
    onCallChatRPG: async (data, call) => (await load()).playTurn(data, call),
    onCallChatJapaneseLearning: async (data, call) => (await load()).teach(data, call),
    onCallChatGoOnWithoutModel: async (data, call) => (await load()).goOnWithoutModel(data, call),
    onCallChatTranslate: async (data, call) => (await load()).translate(data, call),
  },
  ahead: async () => (await load()).prepareTalk(resolveDeviceLanguage()),
  onNode: {
    /** What was said is to last. The pictures that were sent in a chat and the voices that were heard there go with it. */
    async 'users/{uid}/chatSessions/{id}/interactions'({ path, before, value }, server) {
      const [, uid, , id, , message] = path.split('/');
      if (value !== null) return keepStorage();
      if (message) return;
      const voices = new Set(JSON.stringify(before).match(/\w+\.mp3/g));
      await server.deleteFiles(
        (file, name) =>
          file.startsWith(`chatImages/${uid}/${id}/`) ||
          (file.startsWith(`users/${uid}/voices/`) && voices.has(name)),
      );
    },
  },
};
