import { isVoiceEngine } from '@/constants/voiceEngines';

import type { SessionSettings } from './sessionCharacter';

const DEFAULT_STYLE_ID = 3;

/** What a change of style leaves of the recording of a character's opening line. */
export interface OpeningAudio {
  /** Absent when there is no recording in the current style. */
  url: string | undefined;
  version: number | undefined;
  needsGeneration: boolean;
}

/** A stored style: a number, or in older records a text that begins with one. */
export function normalizeOpeningAudioStyleId(stored: unknown): number | undefined {
  const id = typeof stored === 'string' ? parseInt(stored, 10) : stored;
  return Number.isFinite(id) ? (id as number) : undefined;
}

const styleOf = (settings: SessionSettings) =>
  normalizeOpeningAudioStyleId(settings.speakerStyleId) ?? DEFAULT_STYLE_ID;

/** A recording belongs to the style it was made with: another style ends it and raises its version. */
export function openingAudioIn(
  styleId: number,
  settings: SessionSettings,
): OpeningAudio & { isNewStyle: boolean } {
  const isNewStyle = styleOf(settings) !== styleId;
  const { openingDialogueAudioUrl, openingDialogueAudioVersion } = settings;
  const url = isNewStyle ? undefined : openingDialogueAudioUrl;
  return {
    isNewStyle,
    url,
    version: isNewStyle ? (openingDialogueAudioVersion ?? 0) + 1 : openingDialogueAudioVersion,
    needsGeneration: !!settings.openingDialogue?.trim() && !url,
  };
}

/** Whether an edit leaves the opening line without a fitting recording. */
export function hasOpeningAudioSettingsChanges(before: SessionSettings, after: SessionSettings): boolean {
  const heard = (settings: SessionSettings) => [
    settings.openingDialogue ?? '',
    isVoiceEngine(settings.voiceEngine) ? settings.voiceEngine : 'voicevox',
    settings.speakerId,
    styleOf(settings),
    settings.aiResponseLanguage,
    settings.gender,
  ];
  const now = heard(after);
  return heard(before).some((value, index) => value !== now[index]);
}
