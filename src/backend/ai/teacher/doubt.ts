import learned from './learned.json';
import { checkByRules, type Checked, type MistakeId } from './mistakes';
import type { Part } from './parse';
import { PLACES, placesOf, spotsIn } from './signs';

/*
 * The rules know what can't be said, and take the rest for right. What learners write, right and wrong, has taught the
 * teacher (`scripts/teacher/`) to doubt what only looks right, and to trust what only looks strange.
 */

export interface Learned {
  /** How much each place speaks for a mistake, or against it: two places a letter, see `readWeights`. */
  weights: string;
  /** The size of a weight. */
  step: number;
  bias: number;
}

const NEAREST = '#'.charCodeAt(0);
const STEPS = 9;

/** Written so that nothing in it needs an escape. */
function readWeights(letters: string): Int8Array {
  const weights = new Int8Array(PLACES);
  for (let at = 0; at < letters.length; at++) {
    const code = letters.charCodeAt(at) - NEAREST;
    const both = letters[at]! > '\\' ? code - 1 : code;
    weights[2 * at] = (both % STEPS) - (STEPS >> 1);
    weights[2 * at + 1] = Math.floor(both / STEPS) - (STEPS >> 1);
  }
  return weights;
}

/** Above this nothing is praised. */
const DOUBT = 1.8;
/** Above this nothing is offered in place of what was said. */
const STRANGE = 5;
/** Below this it is right, also where the rules can't explain it. */
const TRUST = -3.5;
/** And where it only sounds like something that would be wrong. */
const CLEAR = -0.5;
/** Below this nothing speaks against what was said. */
const SOUND = 0;
/** What is meant is less to be doubted than what was said, by this at least. */
const BETTER = 0.5;

/** For these the words themselves are enough. With others it depends on what somebody means. */
const CERTAIN: MistakeId[] = [
  ...(['alive', 'lifeless', 'counting', 'gives', 'ownVerb', 'pair', 'never', 'past', 'future'] as const),
  ...(['likes', 'means', 'does', 'noun', 'nominal', 'topic', 'oneself', 'honour'] as const),
  ...(['noAdjective', 'adjectivePast', 'adjectiveNot', 'adjectiveIs'] as const),
];

export function openDoubt({ weights: letters, step, bias }: Learned) {
  const weights = readWeights(letters);

  /** How much is to be doubted where most is. */
  const weigh = (sentence: string, parts: Part[]) =>
    Math.max(
      ...spotsIn(sentence, parts).map((signs) => {
        const places = placesOf(signs);
        const sum = places.reduce((all, place) => all + weights[place]!, 0);
        return (sum * step) / Math.sqrt(places.length) + bias;
      }),
    );

  /** Whoever is mended has to be wrong by the rules, and by what others write. */
  function confirm(sentence: string, checked: Checked): Checked {
    const { alike, literal, found, mended } = checked;
    if (alike && weigh(sentence, alike) < CLEAR)
      return { isRight: true, mended: sentence, found: [], parts: alike };
    const after = weigh(mended, checkByRules(mended).parts);
    const before =
      literal && !found.every((mistake) => CERTAIN.includes(mistake)) && weigh(sentence, literal);
    const isSound = typeof before === 'number' && before < SOUND && before - after < BETTER;
    return after > STRANGE || isSound
      ? { ...checked, isRight: undefined, mended: sentence, found: [] }
      : checked;
  }

  function judge(sentence: string, checked: Checked): Checked {
    if (checked.isRight === false) return confirm(sentence, checked);
    const doubt = weigh(sentence, checked.parts);
    const isKnown = checked.parts.length > 0 && checked.parts.every(({ isUnknown }) => !isUnknown);
    const isTrusted = isKnown && doubt < TRUST && !checked.isBroken;
    return { ...checked, isRight: (checked.isRight ? doubt <= DOUBT : isTrusted) || undefined };
  }

  return { judge };
}

let opened: ReturnType<typeof openDoubt> | undefined;

/** Stands for whatever somebody is called: names are words like those from other languages. */
const STAND_IN = 'レオ';

/** Whether a sentence is right, and how it is said if not. */
export function check(sentence: string, name?: string): Checked {
  opened ??= openDoubt(learned);
  const said = name ? sentence.replace(name, STAND_IN) : sentence;
  const checked = opened.judge(said, checkByRules(said));
  return name ? { ...checked, mended: checked.mended.replace(STAND_IN, name) } : checked;
}
