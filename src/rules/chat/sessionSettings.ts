import { normalizeOpeningAudioStyleId as normalizeStyleId } from '@/rules/characters/openingAudio';
import type {
  ConversationMode,
  SessionCharacter,
  SessionSettings,
} from '@/rules/characters/sessionCharacter';

import type { ChatSettings } from './chatSettings';

/**
 * The settings that a whole chat works from: what is stored for its session, and the defaults for the rest. The last
 * three fields are for the content policy; `isAdult` is the document's own, never one from the settings.
 */
export interface MergedSessionSettings
  extends
    Pick<
      ChatSettings,
      | 'speakerId'
      | 'speakerStyleId'
      | 'speakerName'
      | 'customPersonality'
      | 'speechCharacteristics'
      | 'enableVoiceSynthesis'
      | 'avatarImage'
      | 'interests'
      | 'voiceEngine'
      | 'aiResponseLanguage'
    >,
    Pick<
      SessionSettings,
      | 'characterId'
      | 'openingDialogueAudioUrl'
      | 'customIntimacyBehaviors'
      | 'intimacyAxes'
      | 'japaneseLearningLevel'
      | 'deviceLanguage'
      | 'rpgInitialState'
      | 'tags'
      | 'ageGroup'
      | 'occupation'
    > {
  gender: string;
  conversationMode: ConversationMode;
  openingDialogue: string | null;
  settingsSource: { fromSession: string[]; fromGlobal: string[] };
  isAdult?: boolean;
}

/** The style of a speaker as a number, from any form in which it was stored or came with an address. */
export { normalizeStyleId };

const FIELDS = [
  'characterId',
  'speakerId',
  'speakerStyleId',
  'speakerName',
  'customPersonality',
  'speechCharacteristics',
  'enableVoiceSynthesis',
  'avatarImage',
  'interests',
  'voiceEngine',
  'gender',
  'conversationMode',
  'openingDialogue',
  'openingDialogueAudioUrl',
  'customIntimacyBehaviors',
  'intimacyAxes',
  'japaneseLearningLevel',
  'deviceLanguage',
  'rpgInitialState',
  'aiResponseLanguage',
  'tags',
  'ageGroup',
  'occupation',
] as const satisfies readonly (keyof SessionSettings)[];

/** Fills what a session has stored from the defaults of its voice engine. Other stored fields stay out. */
export function mergeSessionSettings(
  character: Pick<SessionCharacter, 'settings' | 'isAdult'> | null | undefined,
  defaults: ChatSettings,
): MergedSessionSettings {
  const stored: SessionSettings = character?.settings ?? {};
  const base: SessionSettings = {
    ...defaults,
    gender: 'female',
    conversationMode: 'real-conversation',
    openingDialogue: null,
  };
  return {
    ...(Object.fromEntries(
      FIELDS.map((field) => [field, stored[field] ?? base[field]]),
    ) as unknown as MergedSessionSettings),
    speakerStyleId: normalizeStyleId(stored.speakerStyleId) ?? 0,
    settingsSource: {
      fromSession: FIELDS.filter((field) => stored[field] !== undefined),
      fromGlobal: FIELDS.filter((field) => stored[field] === undefined),
    },
    isAdult: character?.isAdult === true,
  };
}
