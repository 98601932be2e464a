import { DEFAULT_SPEECH, type SpeechCharacteristics } from '@/rules/chat/chatSettings';
import { isSame } from '@/rules/shared/changes';

import { resolveCharacterDisplay } from './avatars';
import type { CustomCharacter, CustomCharacterInput } from './customCharacter';
import type { SessionSettings } from './sessionCharacter';
import type { Speaker } from './speaker';

/** What a user can change of a built-in speaker. An empty text leaves it as it is. */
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

type Field = keyof CharacterCustomizationForm;

export const createDefaultCustomization = (): CharacterCustomizationForm => ({
  customName: '',
  customPersonality: '',
  customAvatarUrl: '',
  customAvatarThumbnailUrl: '',
  speechCharacteristics: { ...DEFAULT_SPEECH },
  customIntimacyBehaviors: undefined,
  intimacyAxes: undefined,
});

const picturesOf = ({ avatarUrl, avatarThumbnailUrl, image }: Speaker) => [
  avatarUrl,
  avatarThumbnailUrl,
  image.uri,
];

interface Customized {
  customCharacter?: CustomCharacter | null;
  /** Of the chat with the speaker. */
  sessionSettings?: SessionSettings | null;
}

/** What the user has made of a speaker, wherever it is stored. What is the speaker's own is left out. */
export function readCustomization(speaker: Speaker, stored: Customized): CharacterCustomizationForm {
  const shown = resolveCharacterDisplay({ baseSpeaker: speaker, ...stored });
  const own = (text: string, ...usual: unknown[]) => (usual.includes(text) ? '' : text);
  return {
    customName: own(shown.displayName, speaker.label),
    customPersonality: own(shown.personality, speaker.description),
    customAvatarUrl: own(shown.avatarUrl, ...picturesOf(speaker)),
    customAvatarThumbnailUrl: own(shown.avatarThumbnailUrl, ...picturesOf(speaker)),
    speechCharacteristics: { ...DEFAULT_SPEECH, ...shown.speechCharacteristics },
    customIntimacyBehaviors: shown.intimacyBehaviors,
    intimacyAxes: shown.intimacyAxes?.length ? shown.intimacyAxes : undefined,
  };
}

/** The fields that differ between two versions of the form. */
export const customizedFields = (
  before: CharacterCustomizationForm,
  after: CharacterCustomizationForm,
): Field[] => (Object.keys(after) as Field[]).filter((field) => !isSame(before[field], after[field]));

const pick = <T extends object>(record: T, isWanted: (field: keyof T) => boolean) =>
  Object.fromEntries(Object.entries(record).filter(([field]) => isWanted(field as keyof T))) as Partial<T>;

/** Some fields of the form as they are stored with the speaker. */
export const toCustomCharacterInput = (
  form: CharacterCustomizationForm,
  fields: readonly Field[],
): CustomCharacterInput =>
  pick<CustomCharacterInput>(
    {
      ...form,
      customName: form.customName.trim(),
      customPersonality: form.customPersonality.trim(),
      // A field that is left out would keep what it has.
      customIntimacyBehaviors: form.customIntimacyBehaviors ?? {},
      intimacyAxes: form.intimacyAxes ?? [],
    },
    (field) => fields.includes(field as Field),
  );

/** The same in the settings of the chat with the speaker. */
export const applyCustomization = (
  settings: SessionSettings,
  speaker: Speaker,
  form: CharacterCustomizationForm,
  fields: readonly Field[],
): SessionSettings => {
  const { customName, customPersonality, customAvatarUrl, speechCharacteristics } = form;
  const stored: Partial<Record<Field, SessionSettings>> = {
    customName: { speakerName: customName.trim() || speaker.label },
    customPersonality: { customPersonality: customPersonality.trim() },
    customAvatarUrl: { avatarImage: [customAvatarUrl, ...picturesOf(speaker)].find(Boolean) ?? '' },
    speechCharacteristics: { speechCharacteristics },
    customIntimacyBehaviors: { customIntimacyBehaviors: form.customIntimacyBehaviors },
    intimacyAxes: { intimacyAxes: form.intimacyAxes },
  };
  return Object.assign({ ...settings }, ...fields.map((field) => stored[field]));
};
