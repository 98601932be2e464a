import { mayConfirmAge } from '@/rules/safety/contentPolicy';
import { readPolicyUser } from '@/rules/safety/policyUser';
import type { VoiceCloneHttpFunctions } from '@/rules/voices/functions';

import type { FunctionArea } from './types';

/** Loaded when somebody deals with cloned voices, not with the app. */
const load = () => import('./voiceCloning');

export const voiceClones: FunctionArea<object, VoiceCloneHttpFunctions> = {
  http: {
    user_voice_clone_upload: async (request, call) => (await load()).upload(request, call),
    user_voice_clone_create: async (request, call) => (await load()).create(request, call),
    user_voice_clone_list: async (request, call) => (await load()).list(request, call),
    user_voice_clone_get: async (request, call) => (await load()).read(request, call),
    user_voice_clone_generate_preview: async (request, call) => (await load()).preview(request, call),
    user_voice_clone_delete: async (request, call) => (await load()).remove(request, call),
  },

  onDocument: {
    /** Whoever turns out to be a minor lends their voice to nobody. */
    async 'users/{uid}'({ path, after }, server) {
      if (mayConfirmAge(readPolicyUser(after))) return;
      const shared = { userId: path.split('/')[1]!, isPublic: true };
      await server.change(({ documents }) => {
        for (const { id } of documents.list('userVoiceClones', shared)) {
          documents.merge(`userVoiceClones/${id}`, { isPublic: false });
        }
      });
    },
  },

  jobs: {
    buildVoiceClone: {
      work: async (data, call) => (await load()).build(data, call),
      failed({ documents }, { id }) {
        const place = `userVoiceClones/${id}`;
        if (documents.get(place)) documents.merge(place, { status: 'UNDEPLOYED' });
      },
    },
    forgetVoiceSample: { work: async (data, call) => (await load()).forgetSample(data, call) },
    endVoiceClone: { work: async (data, call) => (await load()).end(data, call) },
  },
};
