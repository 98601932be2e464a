import type { CharacterHttpFunctions } from '@/rules/characters/functions';

import type { FunctionArea } from './types';

/** Loaded when a character is made, not with the app. */
export const generation: FunctionArea<object, CharacterHttpFunctions> = {
  http: {
    qwen_generate_json: async (request, call) =>
      (await import('./generationAnswer')).generateJson(request, call),
  },
};
