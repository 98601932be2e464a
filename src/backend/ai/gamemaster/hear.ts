import { D20_SIDES } from '@/rules/rpg/dice';

import type { Book } from '../companion/book';
import type { Kind } from '../companion/kinds';
import { countShared } from '../companion/memory';
import { DEEDS, type Deed } from './plot';
import type { GameMasterTexts } from './texts';

/* What the player wants, by what was chosen or typed. */

/** In the line that the app sends after a roll; it differs from language to language. */
const ROLL = /[dw]20\D{0,3}(\d{1,2})(?!\d)/i;

export function readRoll(message: string): number | undefined {
  const roll = Number(ROLL.exec(message)?.[1]);
  return roll >= 1 && roll <= D20_SIDES ? roll : undefined;
}

const plain = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^\p{L}\p{M}\d]+/gu, ' ')
    .trim();

/** The place of the choice that was taken, or that the words come closest to. */
export function findChoice(choices: readonly string[], message: string): number | undefined {
  const exact = choices.findIndex((choice) => plain(choice) === plain(message));
  if (exact >= 0) return exact;
  const shared = choices.map((choice) => countShared(choice, message));
  const most = Math.max(...shared);
  // What fits two choices tells nothing.
  return most > 0 && shared.indexOf(most) === shared.lastIndexOf(most) ? shared.indexOf(most) : undefined;
}

/** The place of the choice that was taken, or of which the words are a good part and nothing else. */
export function findNamed(choices: readonly string[], message: string): number | undefined {
  const said = plain(message);
  const named = choices.findIndex(
    (choice) => plain(choice).includes(said) && said.length * 5 > choice.length,
  );
  return named < 0 ? undefined : named;
}

export const readDeed = ({ deeds }: GameMasterTexts, message: string): Deed | undefined =>
  DEEDS.find((deed) => deeds[deed].test(message));

/** Said to the character, and nothing that one does. */
const SPOKEN: Kind[] = [
  ...([
    'hello',
    'thanks',
    'sorry',
    'praiseyou',
    'insultyou',
    'loveyou',
    'joke',
    'real',
    'howareyou',
  ] as const),
  ...(['yourname', 'yourage', 'yourplace', 'yourwork', 'yourtaste', 'aboutyou'] as const),
];

/** Whether it is said to the character, and no deed. */
export function isSaid(texts: GameMasterTexts, { real, hear }: Book, message: string): boolean {
  if (/[?？؟]/.test(message)) return true;
  if (readDeed(texts, message)) return false;
  const { kind, chance } = hear(message);
  return real.test(message) || (SPOKEN.includes(kind) && chance > 0.5);
}
