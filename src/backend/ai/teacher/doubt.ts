import { readNumbers } from '@/rules/hearing/learned';

import learned from './learned.json';
import { checkByRules, strip, write, type Checked } from './mistakes';
import type { Part } from './parse';
import type { Mend } from './phrases';
import { placesOf, spotsIn } from './signs';

/*
 * The rules know what can't be said, and take the rest for right. What learners write, right and wrong, has taught the
 * teacher (`scripts/teacher/`) to doubt what only looks right, and to trust what only looks strange.
 */

export interface Learned {
  /** How much the signs speak for a mistake, or against it. */
  weights: string;
  /** The size of a weight. */
  step: number;
  bias: number;
}

/** Above this nothing is praised. */
const DOUBT = 1.2;
/** Above this nothing is offered in place of what was said. */
const STRANGE = 0.7;
/** Below this it is, also where the rules can't explain it. */
const TRUST = -0.4;
/** Another small word is plainly meant where it is better than any other by this. */
const PLAIN = 1;
/** And where nothing speaks against it any more. */
const CLEAR = -0.5;

const SMALL = ['を', 'が', 'に', 'で'];

const isNoun = (part: Part | undefined) => part?.piece?.opens === 'noun';

/** What may be meant where this part stands. */
function othersFor(parts: Part[], at: number): Mend[] {
  const part = parts[at]!;
  if (SMALL.includes(part.text) && !part.piece)
    return SMALL.filter((each) => each !== part.text).map((mended) => ({ part, mended, mistake: 'mark' }));
  const isBeside = isNoun(parts[at - 1]) && isNoun(part);
  return isBeside ? [{ part: { ...part, end: part.start }, mended: 'の', mistake: 'withNo' }] : [];
}

export function openDoubt({ weights: letters, step, bias }: Learned) {
  const weights = new Map<number, number>();
  readNumbers(letters, true, (place, weight) => weights.set(place, weight * step));

  /** How much is to be doubted, and in which part of the sentence. */
  function weigh(sentence: string, parts: Part[]) {
    const doubts = spotsIn(sentence, parts).map((signs) => {
      const places = placesOf(signs);
      const sum = places.reduce((all, place) => all + (weights.get(place) ?? 0), 0);
      return sum / Math.sqrt(places.length) + bias;
    });
    const doubt = Math.max(...doubts);
    return { doubt, at: doubts.indexOf(doubt) };
  }

  /** With another small word, where that makes the sentence right beyond doubt. */
  function mendAt(sentence: string, parts: Part[], at: number): Checked | undefined {
    const { places } = strip(sentence);
    const [best, next] = othersFor(parts, at)
      .map((mend) => {
        const mended = write(sentence, places, [mend]);
        const after = checkByRules(mended);
        const doubt = after.isRight ? weigh(mended, after.parts).doubt : Infinity;
        return { mended, found: [mend.mistake], doubt };
      })
      .sort((one, other) => one.doubt - other.doubt);
    const isPlain = best && best.doubt < CLEAR && best.doubt + PLAIN < (next?.doubt ?? Infinity);
    return isPlain ? { isRight: false, mended: best.mended, found: best.found, parts } : undefined;
  }

  /** What the rules mend is offered unless that is to be doubted in its turn. What they take for right is never mended. */
  function judge(sentence: string, checked: Checked): Checked {
    if (checked.isRight === false) {
      const { parts } = checkByRules(checked.mended);
      return weigh(checked.mended, parts).doubt > STRANGE
        ? { ...checked, isRight: undefined, mended: sentence, found: [] }
        : checked;
    }
    const { doubt, at } = weigh(sentence, checked.parts);
    if (checked.isRight) return doubt > DOUBT ? { ...checked, isRight: undefined } : checked;
    if (doubt < TRUST) return { ...checked, isRight: true };
    const mended = checked.parts[at] && mendAt(sentence, checked.parts, at);
    return mended || checked;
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
