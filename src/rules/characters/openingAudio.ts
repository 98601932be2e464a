import { isVoiceEngine } from '@/constants/voiceEngines';

import type { SessionSettings, SettingsPatch } from './sessionCharacter';

const DEFAULT_STYLE_ID = 3;

/** A stored style: a number, or in older records a text that begins with one. */
export function normalizeOpeningAudioStyleId(stored: unknown): number | undefined {
  const id = typeof stored === 'string' ? parseInt(stored, 10) : stored;
  return Number.isFinite(id) ? (id as number) : undefined;
}

const styleOf = (settings: SessionSettings) =>
  normalizeOpeningAudioStyleId(settings.speakerStyleId) ?? DEFAULT_STYLE_ID;

/** A recording belongs to the style it was made with: another style ends it and raises its version. */
export function changeStyle(styleId: number, settings: SessionSettings): SettingsPatch {
  const { speakerStyleId, openingDialogueAudioUrl = null, openingDialogueAudioVersion } = settings;
  return styleOf(settings) === styleId
    ? { speakerStyleId, openingDialogueAudioUrl, openingDialogueAudioVersion }
    : {
        speakerStyleId: styleId,
        openingDialogueAudioUrl: null,
        openingDialogueAudioVersion: (openingDialogueAudioVersion ?? 0) + 1,
      };
}

/** Whether the opening line waits to be recorded. */
export const needsOpeningAudio = ({ openingDialogue, openingDialogueAudioUrl }: SessionSettings): boolean =>
  !!openingDialogue?.trim() && !openingDialogueAudioUrl;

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

/** A recording that was made meanwhile stays as long as it fits; else it ends, and the next one has another version. */
export const keepOpeningAudio = (stored: SessionSettings, edited: SessionSettings): SessionSettings => {
  const { openingDialogueAudioUrl, openingDialogueAudioVersion } = stored;
  return {
    ...edited,
    ...(hasOpeningAudioSettingsChanges(stored, edited)
      ? {
          openingDialogueAudioUrl: undefined,
          openingDialogueAudioVersion: (openingDialogueAudioVersion ?? 0) + 1,
        }
      : { openingDialogueAudioUrl, openingDialogueAudioVersion }),
  };
};
