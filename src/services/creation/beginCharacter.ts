import { isHosted } from '@/constants/backEnd';
import type { NewCharacter } from '@/rules/creation/newCharacter';
import { NEW_AVATAR_WISH } from '@/rules/pictures/avatarWish';
import { getRandomOpeningDialogue } from '@/services/characters/openingLines';
import { getDefaultChatSettings, resolveNewCharacterVoiceEngine } from '@/services/chat/defaultChatSettings';

/** Of whom the user has said nothing yet. */
export const beginCharacter = (): NewCharacter => ({
  ...getDefaultChatSettings(resolveNewCharacterVoiceEngine()),
  gender: 'female',
  conversationMode: 'real-conversation',
  openingDialogue: getRandomOpeningDialogue('real-conversation', 'female'),
  // On a device of one's own there is nobody to publish it to.
  isPublic: isHosted(),
  tags: [],
  id: '',
  view: 'questions',
  step: 1,
  appearance: '',
  personality: '',
  relationship: '',
  avatar: NEW_AVATAR_WISH,
});

/** What changes with the gender: the first voice that suits it, and an opening line that nobody has touched. */
export const changeGender =
  (gender: string) =>
  (now: NewCharacter): Partial<NewCharacter> =>
    now.gender === gender
      ? {}
      : {
          gender,
          speakerId: '',
          speakerStyleId: 0,
          ...(!now.hasOwnOpening && {
            openingDialogue: getRandomOpeningDialogue(now.conversationMode, gender),
          }),
        };
