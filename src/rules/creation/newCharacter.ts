import type { CharacterAnswers } from '@/rules/characters/functions';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { AvatarWish } from '@/rules/pictures/avatarWish';
import type { RPGInitialState } from '@/rules/rpg/gameState';
import type { RPGElements } from '@/rules/rpg/setUp';
import { isSame } from '@/rules/shared/changes';

import { ownStoryOf } from './adventure';

/** What only the making of a character knows of it. */
interface Making {
  /** Another one for each: by it, what was paid for finds the character that it was meant for. */
  id: string;
  view: 'questions' | 'generating' | 'result' | 'details';
  /** Of the questions, counted from 1. */
  step: number;
  /** The character is to be written as soon as its picture is there. */
  isAwaited?: boolean;

  /* What the user has answered beside the settings, in their own words or as the id of an option. */
  appearance: string;
  personality: string;
  relationship: string;
  personalityType?: string;
  tone?: string;

  avatar: AvatarWish;
  /** What the character was last asked for with: whoever asks for the same again pays once. */
  order?: { id: string; answers: CharacterAnswers; isWritten: boolean };
  /** What an AI has added to the adventure's set-up; the next generation replaces it. */
  written?: Partial<RPGElements>;
  /** The opening line is the user's or the AI's: another gender doesn't change it. */
  hasOwnOpening?: boolean;
  /** The user has picked the gender: what they write doesn't change it. */
  hasOwnGender?: boolean;
  /** The age that was read from the words. Another one is the user's, and stays. */
  toldAgeGroup?: string;
}

/**
 * A character to be: its settings, and what only its making knows. It is a draft that the device keeps for the account
 * until the character exists, so all of it is plain data.
 */
export interface NewCharacter extends SessionSettings, Making {
  rpgInitialState?: RPGInitialState;
}

/** What the character is stored with. */
export function settingsOf({
  id: _id,
  view: _view,
  step: _step,
  isAwaited: _isAwaited,
  appearance: _appearance,
  personality: _personality,
  relationship: _relationship,
  personalityType: _personalityType,
  tone: _tone,
  avatar: _avatar,
  order: _order,
  written: _written,
  hasOwnOpening: _hasOwnOpening,
  hasOwnGender: _hasOwnGender,
  toldAgeGroup: _toldAgeGroup,
  ...settings
}: NewCharacter): SessionSettings {
  return settings;
}

/** What the user has said of the character's looks. */
export const avatarAnswersOf = (character: NewCharacter): CharacterAnswers => ({
  gender: character.gender,
  ageGroup: character.ageGroup,
  occupation: character.occupation,
  personalityType: character.personalityType,
  appearance: character.appearance,
  personality: character.personality,
});

/** All that the user has said of the character. */
export const answersOf = (character: NewCharacter): CharacterAnswers => ({
  ...avatarAnswersOf(character),
  conversationMode: character.conversationMode,
  relationship: character.relationship,
  tone: character.tone,
  ...(character.conversationMode === 'rpg' && {
    rpgGenre: character.rpgInitialState?.rpgGenre,
    storySetting: ownStoryOf(character.rpgInitialState, character.written),
  }),
});

/** Whether it has been written, and paid for, as it is wished for now. */
export const isWritten = (character: NewCharacter): boolean =>
  !!character.order?.isWritten && isSame(character.order.answers, answersOf(character));

/** What the questions ask for, in their order. */
export const STEPS = ['mode', 'profile', 'vision', 'image', 'voice'] as const;

interface Surroundings {
  isPainting: boolean;
  /** Of the chosen engine. */
  speakers: readonly { id: string }[];
}

/** Whether the user may go on from the question that is shown. */
export function isStepComplete(character: NewCharacter, { isPainting, speakers }: Surroundings): boolean {
  switch (STEPS[character.step - 1]) {
    case 'mode':
      return character.conversationMode !== 'rpg' || !!character.rpgInitialState?.rpgCustomDirection?.trim();
    case 'profile':
      return !!character.gender;
    case 'vision':
      return !!character.appearance.trim();
    case 'image':
      return isPainting || !!character.avatarImage;
    default:
      return speakers.some(({ id }) => id === character.speakerId);
  }
}

/** Whether the form says enough for a character. */
export const isFormComplete = ({
  speakerName,
  customPersonality,
  avatarImage,
  openingDialogue,
}: SessionSettings): boolean =>
  [speakerName, customPersonality, avatarImage, openingDialogue].every((text) => !!text?.trim());
