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

/** Directions, which go with any verb. */
const DIRECTION =
  /[下上起出][來来去]|[過过][來来去]|一下|(?<!\p{L})(?:về phía|xuống|lên|vào|ra|lại|một (?:lát|chút))(?!\p{L})/giu;

/** Its words are so short that a single one tells little. */
const VIETNAMESE = /[đăơưạ-ỹ]/iu;

/** The place of the choice that was taken, or that the words come closest to. */
export function findChoice(choices: readonly string[], message: string): number | undefined {
  const exact = choices.findIndex((choice) => plain(choice) === plain(message));
  if (exact >= 0) return exact;
  const [said, ...offered] = [message, ...choices].map((text) => text.replace(DIRECTION, '，')) as [string];
  const shared = offered.map((choice) => countShared(choice, said));
  const most = Math.max(...shared);
  // What fits two choices tells nothing.
  return most > (VIETNAMESE.test(message) ? 1 : 0) && shared.indexOf(most) === shared.lastIndexOf(most)
    ? shared.indexOf(most)
    : undefined;
}

/** The place of the choice that was taken, or of which the words are a good part and nothing else. */
export function findNamed(choices: readonly string[], message: string): number | undefined {
  const said = plain(message);
  const named = choices.findIndex(
    (choice) => plain(choice).includes(said) && said.length * 5 > choice.length,
  );
  return named < 0 ? undefined : named;
}

/** Where verbs stand at the end. */
const ENDS_IN_VERB = /[\p{Script=Hangul}\p{Script=Hiragana}]/u;

/** Whoever asks what somebody is waiting for doesn't wait: of several verbs the main one counts. A fight always does. */
export function readDeed({ deeds }: GameMasterTexts, message: string): Deed | undefined {
  if (deeds.fight.test(message)) return 'fight';
  const found = DEEDS.flatMap((deed) =>
    Array.from(message.matchAll(new RegExp(deeds[deed], `${deeds[deed].flags}g`)), ({ index }) => ({
      deed,
      index,
    })),
  ).sort((one, other) => one.index - other.index);
  return found.at(ENDS_IN_VERB.test(message) ? -1 : 0)?.deed;
}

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
