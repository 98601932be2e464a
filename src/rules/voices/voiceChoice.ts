import { isVoiceEngine, type VoiceEngine } from '@/constants/voiceEngines';
import { normalizeOpeningAudioStyleId } from '@/rules/characters/openingAudio';
import type { ConversationMode, SessionSettings } from '@/rules/characters/sessionCharacter';
import type { Speaker } from '@/rules/characters/speaker';

import { isCustomVoiceSpeaker } from './speakerIdentity';

/** The settings that say how a character sounds. */
export type VoiceChoice = Required<Pick<SessionSettings, 'voiceEngine' | 'speakerId' | 'speakerStyleId'>>;

/** Nobody in particular: `fitVoice` finds a speaker. */
const ANYBODY = { speakerId: '', speakerStyleId: 0 };

const MAX_RECOMMENDED = 5;
/** Among them, of the user's own. */
const MOST_OWN = 2;

/** With whose voices the character speaks. Whoever teaches Japanese has a Japanese voice, whatever older records say. */
export const engineOf = ({
  conversationMode,
  voiceEngine,
}: Pick<SessionSettings, 'conversationMode' | 'voiceEngine'>): VoiceEngine =>
  conversationMode === 'japanese-learning'
    ? 'veltris'
    : isVoiceEngine(voiceEngine)
      ? voiceEngine
      : 'voicevox';

/** What changes when the user picks an engine. */
export const chooseEngine = (voiceEngine: VoiceEngine, settings: SessionSettings): Partial<VoiceChoice> =>
  settings.voiceEngine === voiceEngine ? {} : { voiceEngine, ...ANYBODY };

/** What changes when the user picks a mode. */
export const chooseMode = (
  conversationMode: ConversationMode,
  settings: SessionSettings,
): Partial<SessionSettings> => ({
  conversationMode,
  ...(conversationMode === 'japanese-learning' && {
    japaneseLearningLevel: settings.japaneseLearningLevel || 'hiragana-only',
    ...chooseEngine('veltris', settings),
  }),
});

/** Somebody who is heard from now on, with their first style unless another is named. */
export const chooseSpeaker = (
  { engine, id, styles }: Speaker,
  speakerStyleId = styles[0]?.id ?? 0,
): VoiceChoice => ({ voiceEngine: engine, speakerId: id, speakerStyleId });

/** A speaker who names no gender is "other". */
export const isOfGender = (speaker: Speaker, gender: string | undefined): boolean =>
  (speaker.gender || 'other') === gender;

interface FitOptions {
  /** A speaker who isn't among those of the engine stays: they may merely not be offered here. */
  keepsUnknown?: boolean;
}

/** What has to change for the character to speak with a voice of its engine; null when nothing has. */
export function fitVoice(
  speakers: readonly Speaker[],
  { speakerId, speakerStyleId, gender }: SessionSettings,
  { keepsUnknown = false }: FitOptions = {},
): VoiceChoice | null {
  const chosen = speakers.find(({ id }) => id === speakerId);
  if (!chosen && speakerId && keepsUnknown) return null;
  const styleId = normalizeOpeningAudioStyleId(speakerStyleId);
  if (chosen && (!chosen.styles.length || chosen.styles.some(({ id }) => id === styleId))) return null;
  const speaker = chosen ?? speakers.find((each) => isOfGender(each, gender)) ?? speakers[0];
  return speaker ? chooseSpeaker(speaker) : null;
}

/** Another voice for a character that has become somebody of another gender; null when there is none, or no need. */
export function suitVoice(speakers: readonly Speaker[], settings: SessionSettings): VoiceChoice | null {
  const { speakerId, gender } = settings;
  const chosen = speakers.find(({ id }) => id === speakerId);
  const suitable = speakers.filter((speaker) => isOfGender(speaker, gender));
  return chosen && !suitable.includes(chosen) && suitable[0] ? chooseSpeaker(suitable[0]) : null;
}

/** The chosen one, then the user's own, those of the gender, and the rest. Others' cloned voices have to be looked for. */
export function selectRecommendedSpeakers(
  speakers: readonly Speaker[],
  {
    gender,
    selectedSpeakerId,
    limit = MAX_RECOMMENDED,
  }: { gender?: string; selectedSpeakerId?: string; limit?: number } = {},
): Speaker[] {
  const isSelected = ({ id }: Speaker) => !!selectedSpeakerId && id === selectedSpeakerId;
  const others = speakers.filter((speaker) => !isSelected(speaker));
  const own = others.filter((speaker) => isCustomVoiceSpeaker(speaker) && !speaker.isPublicVoice);
  const rest = others.filter((speaker) => !isCustomVoiceSpeaker(speaker));
  const fits = (speaker: Speaker) => !gender || isOfGender(speaker, gender);
  return [
    ...speakers.filter(isSelected).slice(0, 1),
    ...own.slice(0, MOST_OWN),
    ...rest.filter(fits),
    ...rest.filter((speaker) => !fits(speaker)),
  ].slice(0, Math.max(0, limit));
}

export type GenderTab = 'female' | 'male' | 'other';

/** Cloned voices of any gender, and the others of one, as far as their names hold what is looked for. */
export function findSpeakers(speakers: readonly Speaker[], search: string, gender: GenderTab) {
  const wanted = search.trim().toLowerCase();
  const matching = speakers.filter(({ label }) => label.toLowerCase().includes(wanted));
  return {
    custom: matching.filter(isCustomVoiceSpeaker),
    regular: matching.filter((speaker) => !isCustomVoiceSpeaker(speaker) && isOfGender(speaker, gender)),
  };
}
