import type { CharacterHttpFunctions, OpeningAudioFunctions } from '@/rules/characters/functions';

import type { FunctionArea } from './types';

/** Loaded when a character is made, not with the app. */
export const generation: FunctionArea<OpeningAudioFunctions, CharacterHttpFunctions> = {
  callable: {
    onCallGenerateOpeningDialogueAudio: async (data, call) =>
      (await import('./openingAudio')).speakOpening(data, call),
  },
  http: {
    qwen_generate_json: async (request, call) =>
      (await import('./generationAnswer')).generateJson(request, call),
  },
};
