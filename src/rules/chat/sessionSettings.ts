import type { ConversationMode, SessionSettings } from '@/rules/characters/sessionCharacter';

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
