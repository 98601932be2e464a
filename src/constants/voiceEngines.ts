/** In the order in which screens offer them. */
export const VOICE_ENGINES = ['elevenlabs', 'veltris', 'voicevox'] as const;

export type VoiceEngine = (typeof VOICE_ENGINES)[number];

export function isVoiceEngine(value: unknown): value is VoiceEngine {
  return VOICE_ENGINES.includes(value as VoiceEngine);
}
