import type { VoiceEngine } from '@/constants/voiceEngines';

import type { VoiceReference } from './functions';

/** VOICEVOX knows its voices by the number of a style, the others by an id. */
export const buildVoiceReference = (
  engine: VoiceEngine,
  voiceId: string,
  speakerStyleId: number,
): VoiceReference => (engine === 'voicevox' ? { engine, speakerStyleId } : { engine, voiceId });
