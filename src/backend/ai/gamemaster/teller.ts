import { FRIENDLY, isPolite } from '../companion/register';
import type { AdventureScene } from '../companion/scene';
import type { Told } from './texts';

/** Who speaks when even the character's name may not be said. */
const NOBODY = 'KOVANI';

/** In Japanese everybody can hear by the word for "I" who is speaking. */
const SELVES: Record<string, string> = {
  watakushi: 'わたくし',
  boku: '僕',
  ore: '俺',
  atashi: 'あたし',
  uchi: 'うち',
  jibun: '自分',
  washi: 'わし',
  wagahai: '吾輩',
};

/** As Koreans spoke in old tales; no setting has a name for it. */
const OLD = /[가-힣](?:소|시오|이오)[.?!]/;

/** What stands within quotation marks has others of its own. */
const INNER: Record<string, string> = {
  ...{ '„': '‚', '“': '‘', '”': '’', '"': "'", '「': '『', '」': '』', '«': '“', '»': '”' },
};
const nest = (name: string, outer: string) =>
  name.replace(outer.startsWith('«') ? /[«»]/g : /[„“”"「」]/g, (mark) => INNER[mark]!);

/** As the opening line calls the character, which may be by the first name alone, or without a title. */
function callOf({ name, openingLine }: AdventureScene['role']): string {
  if (openingLine.includes(name)) return name;
  const isSpaced = !/[\p{Script=Han}\p{Script=Katakana}\p{Script=Hangul}]/u.test(name);
  const said = ` ${openingLine.split(/[^\p{L}\p{M}]+/u).join(' ')} `;
  const isCalled = (part: string) =>
    isSpaced
      ? // An article is no name.
        !/^\p{Script=Latin}{1,3}$/u.test(part) && said.includes(` ${part} `)
      : part.length > 1 && openingLine.includes(part);
  const signs = isSpaced ? name.split(/(?<= )/) : [...name];
  const ends = signs.map((_sign, index) => signs.slice(index).join('').trim());
  return [name.split(' ')[0]!, ...ends].find(isCalled) ?? name;
}

/** Korean particles, after a consonant and after a vowel. */
const PARTICLES: Record<string, [string, string]> = {
  가: ['이', '가'],
  는: ['은', '는'],
  를: ['을', '를'],
  와: ['과', '와'],
};

/** Whether Koreans hear a consonant at the end of a name. */
function isClosed(name: string): boolean {
  const last = name.match(/[\p{L}\d]/gu)?.at(-1) ?? '';
  if (/[가-힣]/.test(last)) return (last.charCodeAt(0) - 0xac00) % 28 > 0;
  return /[013678]/.test(last) || /(?:[lmn]e?|ng|ck)\P{L}*$/iu.test(name);
}

/** What a name stands for, the quotation mark before it, and the particle after it. */
const PLACE = /([„“"「]|«\s?)?\{(\w+)([가는를와]?)\}/g;

export type Names = Record<string, string | number | undefined>;

export type Teller = ReturnType<typeof createTeller>;

/** Chooses among lines and fills in their names. Each story begins with others of them. */
export function createTeller({ role, language, messages, isPlain }: AdventureScene, seed: number) {
  const said = messages
    .filter((turn) => turn.role === 'assistant')
    .map(({ content }) => content)
    .join('\n');
  const { sentenceEnding = '', firstPerson = '' } = role.speech ?? {};
  const isOther = language === 'ko' ? OLD.test(role.openingLine) : FRIENDLY.includes(sentenceEnding);
  /** Which of the ways to say a line is the character's. */
  const manner = isOther ? 0 : language === 'ko' && !isPolite(role, language) ? 2 : 1;

  const called = isPlain ? NOBODY : callOf(role);
  const fill = (text: string, names: Names = {}) =>
    text.replace(PLACE, (_place, mark: string | undefined, name: string, particle: string) => {
      const filled = String(name === 'me' ? called : (names[name] ?? '…'));
      const follows = particle && PARTICLES[particle]![isClosed(filled) ? 0 : 1];
      return (mark ? mark + nest(filled, mark) : filled) + follows;
    });

  /** The one that was heard longest ago, or never; the words beside its names tell. */
  function choose<Line extends string | Told>(lines: readonly Line[]): Line {
    const heardAt = (line: Line) => {
      const text = typeof line === 'string' ? line : line[0];
      const parts = text.split(/\{[^}]*\}|\[[^\]]*\]/).map((part) => part.trim());
      const telling = parts.filter((part) => part.length > 2);
      return Math.min(...(telling.length ? telling : [text]).map((part) => said.lastIndexOf(part)));
    };
    const turned = lines.map((_line, index) => lines[(index + seed) % lines.length]!);
    return turned.reduce((best, line) => (heardAt(line) < heardAt(best) ? line : best));
  }

  return {
    fill,
    choose,
    /** As the character says it: `[in its way|in the usual one]`, in Korean also `|to a friend`. */
    speak(line: string, names?: Names): string {
      const spoken = line.replace(/\[([^|\]]*\|[^\]]*)\]/g, (_all, all: string) => {
        const ways = all.split('|');
        return ways[manner] ?? ways[1]!;
      });
      const self = language === 'ja' ? SELVES[firstPerson] : undefined;
      return fill(self ? spoken.replaceAll('私', self) : spoken, names);
    },
    /** Names of the user's own are left out where they may not be said. */
    mention: (lines: readonly string[], names: Names): string =>
      isPlain || Object.values(names).some((name) => !name) ? '' : fill(choose(lines), names),
    isHeard: (text: string) => [text, nest(text, '«'), nest(text, '“')].some((each) => said.includes(each)),
  };
}
