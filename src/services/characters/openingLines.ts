import i18n from '@/i18n';
import { MODE_NAMES, type ConversationMode } from '@/rules/characters/sessionCharacter';

const LINES = 'character.systemInstruction.openingDialogue';
const POOLS = 'character.systemInstruction.openingDialoguePools';

/** What a character says first in a mode, in the language that is shown. */
const getDefaultOpeningDialogue = (mode: ConversationMode = 'real-conversation'): string =>
  i18n.t(`${LINES}.${MODE_NAMES[mode]}`);

/** The same, drawn from many lines where the mode has them for the gender. */
export function getRandomOpeningDialogue(
  mode: ConversationMode = 'real-conversation',
  gender?: string,
): string {
  const name = MODE_NAMES[mode];
  const isPooled = name === 'realConversation' || name === 'novelStyle';
  const isKnown = gender === 'female' || gender === 'male' || gender === 'other';
  if (!isPooled || !isKnown) return getDefaultOpeningDialogue(mode);
  const lines = i18n.t(`${POOLS}.${name}.${gender}`, { returnObjects: true });
  return lines[Math.floor(Math.random() * lines.length)] ?? getDefaultOpeningDialogue(mode);
}
