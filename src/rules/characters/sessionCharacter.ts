import type { LanguageCode } from '@/constants/languages';
import type { ChatSettings } from '@/rules/chat/chatSettings';
import type { JapaneseLearningData } from '@/rules/learning/learningData';
import { isJudgedAdult } from '@/rules/safety/chatPolicy';
import { stripUndefinedDeep } from '@/rules/shared/cleanData';
import { timestampToMillis } from '@/rules/shared/timestamps';
import { isRecord } from '@/rules/shared/values';

import type { CharacterModifier, CharacterOrigin } from './characterIdentity';
import type { CustomCharacter } from './customCharacter';
import { convertCustomIntimacyBehaviors, type CustomIntimacyBehaviors } from './intimacyBehaviors';
import { SessionSettingsUnavailableError } from './sessionSettingsErrors';

const CONVERSATION_MODES = ['real-conversation', 'novel-style', 'rpg', 'japanese-learning'] as const;
export type ConversationMode = (typeof CONVERSATION_MODES)[number];

/** As the texts name them. */
export const MODE_NAMES = {
  'real-conversation': 'realConversation',
  'novel-style': 'novelStyle',
  rpg: 'rpg',
  'japanese-learning': 'japaneseLearning',
} as const satisfies Record<ConversationMode, string>;

/** The settings of one chat session, which are also its character. */
export interface SessionSettings extends Partial<Omit<ChatSettings, 'speakerStyleId'>> {
  /** The session's id. */
  characterId?: string;
  /** Older records may name the speaker here. */
  originalSpeakerId?: string;
  speakerUuid?: string;
  /** Older records hold it as text. */
  speakerStyleId?: number | string;
  gender?: string;
  ageGroup?: string;
  occupation?: string;
  conversationMode?: ConversationMode;
  japaneseLearningLevel?: string;
  /** What can be learned from the opening line. */
  openingLesson?: JapaneseLearningData;
  rpgInitialState?: object;
  openingDialogue?: string | null;
  openingDialogueAudioUrl?: string;
  openingDialogueAudioVersion?: number;
  customIntimacyBehaviors?: CustomIntimacyBehaviors;
  /** Names for the five axes of intimacy, in their order. */
  intimacyAxes?: { label: string }[];
  deviceLanguage?: LanguageCode;
  tags?: string[];
  isSpeakerDefault?: boolean;
  characterModifiers?: CharacterModifier[];
}

/** What `describeCharacter` tells. Every chat takes it from its session. */
export const DESCRIBED = [
  'speakerName',
  'gender',
  'ageGroup',
  'occupation',
  'customPersonality',
  'speechCharacteristics',
  'interests',
  'tags',
] as const satisfies readonly (keyof SessionSettings)[];

export type DescribedSettings = Pick<SessionSettings, (typeof DESCRIBED)[number]>;

/** `sessionCharacters/{sessionId}`. The last six fields are the back end's. */
export interface SessionCharacterDocument {
  sessionId: string;
  userId: string;
  settings: SessionSettings;
  isPublic: boolean;
  /** The chat that the app opened for a built-in speaker. */
  isSpeakerDefault?: boolean;
  characterOrigin: CharacterOrigin;
  characterModifiers?: CharacterModifier[];
  createdAt: number;
  updatedAt: number;
  creatorNickname: string;
  /** Who made the character that this one was first copied from. */
  originalCreatorId?: string;
  originalCreatorNickname?: string;
  /** The judgement of everything that describes the character; of another text it says nothing. */
  isAdult?: boolean;
  /** The fingerprint of the text that was judged. */
  judgedText?: string;
  isOfficial?: boolean;
  /** Withdrawn: nobody can use it any more. */
  isDeleted?: boolean;
  hiddenFromHome?: boolean;
  likeCount?: number;
}

/** `publicSessionCharacters/{sessionId}`: what the back end shows of a public character. */
export interface PublicSessionCharacterProjection extends Omit<
  SessionCharacterDocument,
  'isSpeakerDefault' | 'characterOrigin' | 'characterModifiers' | 'judgedText'
> {
  schemaVersion: 1;
  projectionKind: 'display';
  discoveryLanguageGroup: 'ja' | 'international';
}

/** What one user may know of where a character comes from. */
export interface SessionCharacterPublicInfo {
  /** Public, and made by somebody else. */
  isPublicCharacter: boolean;
  creatorNickname: string;
  creatorUserId: string;
  originalCreatorId: string;
  originalCreatorNickname: string;
  isOfficial: boolean;
}

export const NO_PUBLIC_INFO: Readonly<SessionCharacterPublicInfo> = {
  isPublicCharacter: false,
  creatorNickname: '',
  creatorUserId: '',
  originalCreatorId: '',
  originalCreatorNickname: '',
  isOfficial: false,
};

/** The character of a chat session, as this user may know it. */
export interface SessionCharacter {
  sessionId: string;
  settings: SessionSettings;
  /** Only the back end says so; without its judgement nobody is an adult. */
  isAdult: boolean;
  createdAt: number;
  updatedAt: number;
  publicInfo: SessionCharacterPublicInfo;
  /** What the user has made of the speaker whose own chat it is. */
  customCharacter?: CustomCharacter;
}

/**
 * Single fields that may change without another look at the character, as they don't describe it; null removes one.
 * Whatever describes it is saved with all settings.
 */
export type SettingsPatch = {
  [
    Field in
      'speakerStyleId' | 'enableVoiceSynthesis' | 'openingDialogueAudioUrl' | 'openingDialogueAudioVersion'
  ]?: SessionSettings[Field] | null;
} & {
  /** Takes the character out of the public lists. */
  isPublic?: false;
};

/** Throws when there is no character for this user in the document. */
export function assertUsable(character: SessionCharacterDocument, userId: string, mustOwn = false): void {
  if (!isRecord(character.settings)) throw new SessionSettingsUnavailableError('invalid-document');
  if (character.isDeleted) throw new SessionSettingsUnavailableError('deleted');
  if (character.userId !== userId && (mustOwn || character.isPublic !== true)) {
    throw new SessionSettingsUnavailableError('access-denied');
  }
}

/** The conversation mode that "novel-style" has replaced; stored characters may still name it. */
export const RETIRED_MODE = 'role-playing';

/** Anything else that somebody has stored is no mode. */
const renewMode = (mode: unknown): ConversationMode | undefined =>
  mode === RETIRED_MODE ? 'novel-style' : CONVERSATION_MODES.find((known) => known === mode);

/** Settings as the app uses them, from those that were stored at any time. */
export function readSessionSettings(stored: Record<string, unknown>): SessionSettings {
  // The user writes the settings, so what they say of a judgement is none.
  const { isAdult: _, ...settings } = stored;
  return {
    ...settings,
    conversationMode: renewMode(stored.conversationMode),
    customIntimacyBehaviors: convertCustomIntimacyBehaviors(stored.customIntimacyBehaviors),
  };
}

/** What a stored document is to this user, with what they have made of the speaker whose own chat it is. */
export const readSessionCharacter = (
  sessionId: string,
  character: SessionCharacterDocument,
  userId: string,
  customization?: object,
): SessionCharacter => ({
  sessionId,
  settings: {
    ...readSessionSettings({ ...character.settings }),
    isPublic: character.isPublic,
    isSpeakerDefault: character.isSpeakerDefault,
    characterModifiers: character.characterModifiers,
  },
  isAdult: isJudgedAdult(character, customization),
  createdAt: timestampToMillis(character.createdAt),
  updatedAt: timestampToMillis(character.updatedAt),
  publicInfo: {
    isPublicCharacter: character.isPublic === true && character.userId !== userId,
    creatorNickname: character.creatorNickname ?? '',
    creatorUserId: character.userId,
    originalCreatorId: character.originalCreatorId ?? '',
    originalCreatorNickname: character.originalCreatorNickname ?? '',
    isOfficial: character.isOfficial ?? false,
  },
});

/** Settings as they are stored. */
export const writeSessionSettings = (settings: SessionSettings): SessionSettings =>
  stripUndefinedDeep({ ...settings, conversationMode: renewMode(settings.conversationMode) });

export const shouldShowSessionCharacterOnHome = (character?: { hiddenFromHome?: boolean } | null): boolean =>
  character?.hiddenFromHome !== true;
