import { fingerprintOf } from '@/rules/shared/fingerprint';

import { contentPolicy, type ContentVerdict, type PolicyUser } from './contentPolicy';
import { textsOf } from './description';

/** The document of a chat's character, `sessionCharacters/{sessionId}`, as far as the verdict asks it. */
interface StoredCharacter {
  isSpeakerDefault?: boolean;
  settings?: {
    speakerId?: string;
    ageGroup?: string;
    conversationMode?: string;
    customPersonality?: string;
  };
  isAdult?: boolean;
  judgedText?: string;
}

/** What the user has made of a speaker, `users/{uid}/customCharacters/{speakerId}`, as it is stored. */
type Customization = object | null | undefined;

/**
 * Whether the chat is with a built-in speaker, and not with a character that only has its voice. Then what the user
 * has made of the speaker counts in it.
 */
export const isSpeakersOwnChat = ({ isSpeakerDefault, settings }: StoredCharacter): boolean =>
  !!settings?.speakerId &&
  // Older ones have no mark; they are those that nobody has made a character of.
  (isSpeakerDefault ?? (!settings.conversationMode && !settings.customPersonality));

/** All that describes whom one talks with in a chat: the text that is judged. */
export const textToJudge = (character: StoredCharacter, customization: Customization): string =>
  textsOf([character.settings, isSpeakersOwnChat(character) ? customization : null]).join('\n');

/** Whether the back end has judged this very text, and found an adult. */
export const isJudgedAdult = (character: StoredCharacter, customization: Customization): boolean =>
  character.isAdult === true && character.judgedText === fingerprintOf(textToJudge(character, customization));

/** The verdict for a chat from what is stored. Without a character there is no romance. */
export const chatPolicy = (
  character: StoredCharacter | null | undefined,
  customization: Customization,
  user: PolicyUser,
): ContentVerdict =>
  contentPolicy(
    character && {
      ageGroup: character.settings?.ageGroup,
      isAdult: isJudgedAdult(character, customization),
    },
    user,
  );
