import type { CharacterGender } from '@/domain/characters/generateCharacter';
import { randomId } from '@/platform/randomId';
import { answersOf, isWritten, STEPS, type NewCharacter } from '@/rules/creation/newCharacter';
import { isSame } from '@/rules/shared/changes';
import { isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import type { Draft } from '@/services/shared/draft';

import { drawGenre, getWriteCharacterUseCase } from './writeCharacter';

/** The same for the same answers. */
function orderOf(draft: Draft<NewCharacter>): NonNullable<NewCharacter['order']> {
  const { order, ...character } = draft.read();
  const answers = answersOf(character);
  return order && isSame(order.answers, answers) ? order : { id: randomId(), answers, isWritten: false };
}

/**
 * Has the character of the draft written, unless that has been done for the same answers: then only its face or voice is
 * another one, or the user has merely looked back, and what they have made of it stays.
 *
 * While it is under way the draft says so, and the next run of the app goes on with it. Tells whether all was written:
 * an adventure may have to begin as usual.
 */
export async function writeNewCharacter(
  account: AccountScope,
  draft: Draft<NewCharacter>,
): Promise<{ isWhole: boolean }> {
  if (isWritten(draft.read())) {
    draft.write({ view: 'result' });
    return { isWhole: true };
  }
  draft.write({ view: 'generating' });
  try {
    const isAdventure = draft.read().conversationMode === 'rpg';
    if (isAdventure) {
      const rpgInitialState = await drawGenre(account, draft.read().rpgInitialState);
      draft.write({ rpgInitialState });
    }
    const order = orderOf(draft);
    draft.write({ order });
    const { rpgInitialState: setUp, ...character } = draft.read();
    const { settings, written } = await getWriteCharacterUseCase().execute(account, {
      gender: (character.gender ?? 'female') as CharacterGender,
      conversationMode: character.conversationMode ?? 'real-conversation',
      appearance: character.appearance,
      personality: character.personality,
      relationship: character.relationship,
      ageGroup: character.ageGroup,
      occupation: character.occupation,
      personalityType: character.personalityType,
      tone: character.tone,
      written: character.written,
      setUp,
      requestId: order.id,
    });
    // What the user has said of the age stays theirs: it goes along with the next wish.
    const { ageGroup: _, ...own } = settings;
    draft.write({
      ...own,
      written,
      order: { ...order, isWritten: true },
      hasOwnOpening: true,
      view: 'result',
    });
    return { isWhole: !isAdventure || written !== undefined };
  } catch (error) {
    // Whoever comes back to the account finds it under way.
    if (!isOwnerChanged(error)) draft.write({ view: 'questions', step: STEPS.length });
    throw error;
  }
}
