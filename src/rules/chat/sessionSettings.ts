import { normalizeOpeningAudioStyleId as normalizeStyleId } from '@/rules/characters/openingAudio';
import {
  DESCRIBED,
  type ConversationMode,
  type SessionCharacter,
  type SessionSettings,
} from '@/rules/characters/sessionCharacter';

import type { ChatSettings } from './chatSettings';

/** The style of a speaker as a number, from any form in which it was stored or came with an address. */
export { normalizeStyleId };

/** What a chat takes from its session. A session that says nothing of it may have a default. */
const FIELDS = [
  ...DESCRIBED,
  'characterId',
  'speakerId',
  'speakerStyleId',
  'enableVoiceSynthesis',
  'avatarImage',
  'voiceEngine',
  'conversationMode',
  'openingDialogue',
  'openingDialogueAudioUrl',
  'customIntimacyBehaviors',
  'intimacyAxes',
  'japaneseLearningLevel',
  'openingLesson',
  'deviceLanguage',
  'rpgInitialState',
  'aiResponseLanguage',
] as const satisfies readonly (keyof SessionSettings)[];

type Field = (typeof FIELDS)[number];

interface Defaults extends ChatSettings {
  gender: string;
  conversationMode: ConversationMode;
  openingDialogue: string | null;
}

/** The settings that a whole chat works from: what is stored for its session, and the defaults for the rest. */
export type MergedSessionSettings = Pick<Defaults, Field & keyof Defaults> &
  Pick<SessionSettings, Exclude<Field, keyof Defaults>> & {
    settingsSource: { fromSession: string[]; fromGlobal: string[] };
    /** For the content policy: the document's own, never one from the settings. */
    isAdult?: boolean;
  };

/** Fills what a session has stored from the defaults of its voice engine. Other stored fields stay out. */
export function mergeSessionSettings(
  character: Pick<SessionCharacter, 'settings' | 'isAdult'> | null | undefined,
  defaults: ChatSettings,
): MergedSessionSettings {
  const stored: SessionSettings = character?.settings ?? {};
  const base: Defaults & SessionSettings = {
    ...defaults,
    gender: 'female',
    conversationMode: 'real-conversation',
    openingDialogue: null,
  };
  const merged = Object.fromEntries(FIELDS.map((field) => [field, stored[field] ?? base[field]]));
  return {
    ...(merged as Pick<MergedSessionSettings, Field>),
    speakerStyleId: normalizeStyleId(stored.speakerStyleId) ?? 0,
    settingsSource: {
      fromSession: FIELDS.filter((field) => stored[field] !== undefined),
      fromGlobal: FIELDS.filter((field) => stored[field] === undefined),
    },
    isAdult: character?.isAdult === true,
  };
}
