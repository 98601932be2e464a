import type { VoiceFunctions } from '@/rules/voices/functions';

import type { FunctionArea } from './types';

/** Loaded when somebody is to be heard, not with the app. */
export const voices: FunctionArea<VoiceFunctions> = {
  callable: {
    onCallChatGenerateVoiceUnified: async (data, call) => (await import('./speaking')).speakReply(data, call),
  },
};
