import { FRIENDLY } from '../companion/register';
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

/** As the opening line calls the character, which may be by the first name alone. */
function callOf({ name, openingLine }: AdventureScene['role']): string {
  const [first = name] = name.split(' ');
  // An article is no name.
  if (openingLine.includes(name) || /^\p{Script=Latin}{1,3}$/u.test(first)) return name;
  const isCalled = /\p{Script=Han}/u.test(first)
    ? openingLine.includes(first)
    : openingLine.split(/[^\p{L}\p{M}]+/u).includes(first);
  return isCalled ? first : name;
}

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

  const called = isPlain ? NOBODY : callOf(role);
  const fill = (text: string, names: Names = {}) =>
    text.replace(/([„“"「]|«\s?)?\{(\w+)\}/g, (_place, mark: string | undefined, name: string) => {
      const filled = String(name === 'me' ? called : (names[name] ?? '…'));
      return mark ? mark + nest(filled, mark) : filled;
    });

  /** The one that was heard longest ago, or never; the words beside its names tell. */
  function choose<Line extends string | Told>(lines: readonly Line[]): Line {
    const heardAt = (line: Line) => {
      const text = typeof line === 'string' ? line : line[0];
      const parts = text.split(/\{\w+\}|\[[^\]]*\]/).map((part) => part.trim());
      const telling = parts.filter((part) => part.length > 2);
      return Math.min(...(telling.length ? telling : [text]).map((part) => said.lastIndexOf(part)));
    };
    const turned = lines.map((_line, index) => lines[(index + seed) % lines.length]!);
    return turned.reduce((best, line) => (heardAt(line) < heardAt(best) ? line : best));
  }

  return {
    fill,
    choose,
    /** As the character says it: `[in its way|in the usual one]`. */
    speak(line: string, names?: Names): string {
      const spoken = line.replace(/\[([^|\]]*)\|([^\]]*)\]/g, isOther ? '$1' : '$2');
      const self = language === 'ja' ? SELVES[firstPerson] : undefined;
      return fill(self ? spoken.replaceAll('私', self) : spoken, names);
    },
    /** Names of the user's own are left out where they may not be said. */
    mention: (lines: readonly string[], names: Names): string =>
      isPlain || Object.values(names).some((name) => !name) ? '' : fill(choose(lines), names),
    isHeard: (text: string) => [text, nest(text, '«'), nest(text, '“')].some((each) => said.includes(each)),
  };
}
