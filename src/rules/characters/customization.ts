import { DEFAULT_SPEECH, type SpeechCharacteristics } from '@/rules/chat/chatSettings';

import type { CustomCharacter, CustomCharacterInput } from './customCharacter';
import { convertCustomIntimacyBehaviors } from './intimacyBehaviors';
import type { SessionSettings } from './sessionCharacter';
import type { Speaker } from './speaker';

/** What a user can change of a built-in speaker or of a session with one. An empty text leaves it as it is. */
export interface CharacterCustomizationForm extends Pick<
  CustomCharacter,
  'customIntimacyBehaviors' | 'intimacyAxes'
> {
  customName: string;
  customPersonality: string;
  customAvatarUrl: string;
  customAvatarThumbnailUrl: string;
  speechCharacteristics: SpeechCharacteristics;
}

export const createDefaultCustomization = (): CharacterCustomizationForm => ({
  customName: '',
  customPersonality: '',
  customAvatarUrl: '',
  customAvatarThumbnailUrl: '',
  speechCharacteristics: { ...DEFAULT_SPEECH },
});

/** The parts that both sources store alike. */
function sharedParts(stored: Partial<CustomCharacter> | SessionSettings) {
  const { speechCharacteristics, customIntimacyBehaviors, intimacyAxes } = stored;
  return {
    ...(speechCharacteristics && { speechCharacteristics: { ...speechCharacteristics } }),
    customIntimacyBehaviors: convertCustomIntimacyBehaviors(customIntimacyBehaviors),
    intimacyAxes,
  };
}

export function customizationFromCustomCharacter(
  character: CustomCharacter | null | undefined,
): CharacterCustomizationForm {
  return {
    ...createDefaultCustomization(),
    customName: character?.customName ?? '',
    customPersonality: character?.customPersonality ?? '',
    customAvatarUrl: character?.customAvatarUrl ?? '',
    customAvatarThumbnailUrl: character?.customAvatarThumbnailUrl ?? '',
    ...sharedParts(character ?? {}),
  };
}

const picturesOf = ({ avatarUrl, avatarThumbnailUrl, image }: Speaker) => [
  avatarUrl,
  avatarThumbnailUrl,
  image.uri,
];

/** What the session has of its speaker is not customised. */
export function customizationFromSession(
  settings: SessionSettings,
  speaker: Speaker,
): CharacterCustomizationForm {
  const { speakerName = '', customPersonality, avatarImage } = settings;
  return {
    ...createDefaultCustomization(),
    customName: speakerName === speaker.label ? '' : speakerName,
    customPersonality: customPersonality ?? '',
    customAvatarUrl: avatarImage && !picturesOf(speaker).includes(avatarImage) ? avatarImage : '',
    ...sharedParts(settings),
  };
}

export const toCustomCharacterInput = (
  speakerId: string,
  form: CharacterCustomizationForm,
): CustomCharacterInput => ({
  ...form,
  speakerId,
  customName: form.customName.trim(),
  customPersonality: form.customPersonality.trim(),
});

export const applyCustomizationToSession = (
  settings: SessionSettings,
  speaker: Speaker,
  form: CharacterCustomizationForm,
): SessionSettings => ({
  ...settings,
  speakerName: form.customName.trim() || speaker.label,
  customPersonality: form.customPersonality.trim(),
  avatarImage: [form.customAvatarUrl, ...picturesOf(speaker)].find(Boolean) ?? '',
  speechCharacteristics: form.speechCharacteristics,
  customIntimacyBehaviors: form.customIntimacyBehaviors ?? {},
  intimacyAxes: form.intimacyAxes ?? [],
});

/** A field without a value counts as missing; the order of fields does not matter. */
function isSame(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  if (Array.isArray(one) !== Array.isArray(other)) return false;
  const [a, b] = [one, other] as Record<string, unknown>[];
  return Object.keys({ ...a, ...b }).every((key) => isSame(a![key], b![key]));
}

export const hasCustomizationChanges = (
  before: CharacterCustomizationForm,
  after: CharacterCustomizationForm,
): boolean => !isSame(before, after);
