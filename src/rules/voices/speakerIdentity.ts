import { isVoiceEngine, type VoiceEngine } from '@/constants/voiceEngines';
import type { Speaker } from '@/rules/characters/speaker';
import { timestampToMillis } from '@/rules/shared/timestamps';

export const ELEVENLABS_SPEAKER_PREFIX = 'elevenlabs-';
const VELTRIS_PREFIX = 'cosyvoice-v3';

const DAY = 24 * 60 * 60 * 1000;

export const isElevenLabsSpeakerId = (id?: string | null): boolean =>
  !!id?.startsWith(ELEVENLABS_SPEAKER_PREFIX);

/** The engine's own voices and the users' cloned ones. */
export const isVeltrisSpeakerId = (id?: string | null): boolean => !!id?.startsWith(VELTRIS_PREFIX);

/** An engine that is named holds over what the id says. */
export function resolveEngineBySpeakerId(id?: string | null, engine?: unknown): VoiceEngine {
  if (isVoiceEngine(engine)) return engine;
  if (isElevenLabsSpeakerId(id)) return 'elevenlabs';
  return isVeltrisSpeakerId(id) ? 'veltris' : 'voicevox';
}

/** The id under which the texts know one of the engine's own VELTRIS voices. */
export const extractShortFormId = (id: string): string =>
  /^(cosyvoice-v3(?:\.5)?-(?:plus|flash)-\d{6})-[0-9a-f]{32}$/.exec(id)?.[1] ?? id;

/** The VELTRIS model that a voice was made with. */
export const targetModelOf = (id: string): string | undefined =>
  /^cosyvoice-v3(?:\.5)?-(?:plus|flash)/.exec(id)?.[0];

/** Whether the id can name a place in the realtime tree. Any other would be refused there, or name another place. */
export const isTreeKey = (id: unknown): id is string =>
  typeof id === 'string' && /^[^.#$/[\]\p{Cc}]+$/u.test(id);

type KnownSpeaker = Pick<Speaker, 'id' | 'isPublicVoice' | 'voiceId' | 'value' | 'styles'> & {
  engine?: string;
};

export function isCustomVoiceSpeaker({ engine, id, isPublicVoice }: Omit<KnownSpeaker, 'styles'>): boolean {
  if (engine === 'voicevox' || engine === 'elevenlabs') return false;
  return engine === 'veltris' ? isPublicVoice !== undefined : isVeltrisSpeakerId(id);
}

export function getVoiceIdFromSpeaker({ engine, voiceId, value, styles }: KnownSpeaker): string | undefined {
  if (engine === 'voicevox') return undefined;
  // Speakers of older records carry the voice elsewhere.
  const [older, style]: unknown[] = [engine === 'veltris' && value, styles[0]?.id];
  return voiceId || [older, style].find((id): id is string => typeof id === 'string' && id !== '');
}

/** Nobody is offered another user's voice that is about to expire. */
const PUBLIC_VOICE_ADMISSION_WINDOW_MS = 60_000;

export const getPublicVoiceAdmissionCutoff = (now: number): Date =>
  new Date(now + PUBLIC_VOICE_ADMISSION_WINDOW_MS);

/** The days that a voice has left, a day begun being a whole one; null when it has none. */
export function calculateRemainingDays(expiresAt: string | null | undefined): number | null {
  const left = expiresAt ? timestampToMillis(expiresAt, 0) - Date.now() : 0;
  return left > 0 ? Math.ceil(left / DAY) : null;
}
