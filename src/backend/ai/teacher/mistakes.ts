import { getDictionary, type Entry } from './dictionary';

/* What learners often write, and how it is written. */

/** Where beginners may put a gap. */
const GAP = '[\\s\\u3000]*';
const PLACES =
  'うち|家|いえ|会社|かいしゃ|学校|がっこう|大学|だいがく|日本|にほん|京都|きょうと|東京|とうきょう|公園|こうえん|図書館|としょかん|駅|えき|レストラン|れすとらん|スーパー|すーぱー|カフェ|かふぇ|町|まち|部屋|へや';
const ALIVE = '犬|いぬ|猫|ねこ|鳥|とり|友だち|友達|ともだち|妹|いもうと|弟|おとうと|兄|あに|姉|あね';
const THINGS =
  '本|ほん|テレビ|てれび|お金|おかね|銀行|ぎんこう|レストラン|れすとらん|花|はな|公園|こうえん|車|くるま';
const ME = 'わたし|私|ぼく|僕';
const DAYS = '今日|きょう|明日|あした|昨日|きのう|毎日|まいにち|毎朝|まいあさ|毎晩|まいばん';
const PAST = '昨日|きのう|先週|せんしゅう|おととい|去年|きょねん';
const ENDS = '(?=[かねよ]?[\\s\\u3000]*(?:[。.!?！？]|$))';

type Mend = string | ((...found: string[]) => string);
type Mistake = readonly [found: RegExp, mended: Mend];

interface Known {
  verbs: Entry[];
  adjectives: Entry[];
  nouns: Entry[];
  qualities: Entry[];
}

const anyOf = (entries: Entry[], change = (text: string) => text) =>
  [...new Set(entries.flatMap(({ text, reading }) => [change(text), change(reading)]))]
    .filter((text) => text.length > 1 || /[\u4e00-\u9fff]/.test(text))
    .sort((one, other) => other.length - one.length)
    .join('|');

const DEEDS = ['act', 'go', 'stay', 'able', 'live', 'become', 'say'];
const ROW: Record<string, string> = {
  ...{ う: 'い', く: 'き', ぐ: 'ぎ', す: 'し', つ: 'ち', ぬ: 'に', ぶ: 'び', む: 'み', る: 'り' },
};

/** Before ます, by how a verb is written in a dictionary or with ない. */
function stemsOf(verbs: Entry[], isFrom: (entry: Entry) => boolean): Map<string, string> {
  const polite = new Map(
    verbs.filter(({ role, ending }) => role === 'polite' && !ending).map((entry) => [entry.word, entry]),
  );
  return new Map(
    verbs.filter(isFrom).flatMap((entry) => {
      const { text, reading } = polite.get(entry.word)!;
      return [
        [entry.text, text.slice(0, -2)],
        [entry.reading, reading.slice(0, -2)],
      ] as const;
    }),
  );
}

const yesterday = (found: string) => found.replace(/ます$/, 'ました');
const rootOf = (adjective: string) => (adjective === 'いい' ? 'よ' : adjective.slice(0, -1));

function make({ verbs, adjectives, nouns, qualities }: Known) {
  const plain = stemsOf(verbs, ({ role, ending }) => role === 'plain' && !ending);
  const negative = stemsOf(verbs, ({ role, ending }) => role === 'plain' && ending === 'not');
  const polite = verbs.filter(({ role, ending }) => role === 'polite' && !ending);
  const acts = anyOf(
    polite.filter(({ kind }) => kind === 'act'),
    (text) => text.slice(0, -2),
  );
  const adjective = anyOf(adjectives);
  const noun = anyOf(nouns);
  const quality = anyOf(qualities);
  const find = (source: string) => new RegExp(source, 'g');
  const among = (stems: Map<string, string>) =>
    [...stems.keys()].sort((one, other) => other.length - one.length).join('|');

  return {
    greeting: [/(こんにち|こんばん)わ/g, '$1は'],
    topic: [find(`(${ME}|名前|なまえ|今日|きょう|仕事|しごと)わ`), '$1は'],
    object: [find(`(${noun})お(?=${GAP}(?:${acts})(?:ます|ました|ません|たい))`), '$1を'],
    direction: [find(`(${PLACES})え(?=${GAP}(?:行|い[きっ]|来|帰|かえ))`), '$1へ'],
    negative: [
      find(`(${among(negative)})ます|ませんました`),
      (found, verb) => (verb ? `${negative.get(verb)}ません` : found.replace('ませんました', 'ませんでした')),
    ],
    polite: [
      find(
        `(?:(${among(plain)})|(?<=[\\u4e00-\\u9fff])([うくぐすつぬぶむる]))(?=(?:ます|ました|ません|ましょう)(?!ぎ))`,
      ),
      (_found, verb, sign) => (verb ? plain.get(verb)! : ROW[sign!]!),
    ],
    twice: [
      find(`(ます|ました|ません)です|(${among(plain)})です`),
      (_found, end, verb) => end ?? `${plain.get(verb!)}ます`,
    ],
    likes: [
      find(`を(${GAP}(?:好き|すき|嫌い|きらい|上手|じょうず|下手|へた|ほしい|(?:分かり|わかり|でき)ま))`),
      'が$1',
    ],
    adjectivePast: [
      find(`(${adjective})${GAP}(?:でした|だったです|だった)`),
      (_found, word) => `${rootOf(word!)}かったです`,
    ],
    adjectiveNot: [
      find(`(${adjective})(?:じゃ|では)(ない|ありません)`),
      (_found, word, end) => `${rootOf(word!)}く${end}`,
    ],
    adjectiveIs: [
      find(`(${adjective})だ(?:です)?(?=(と${GAP}[思お言い])|${ENDS})`),
      (_found, word, thought) => (thought ? word! : `${word}です`),
    ],
    noAdjective: [
      /(きれい|きれ|好き|すき)くない/g,
      (_found, word) => `${word === 'きれ' ? 'きれい' : word}じゃない`,
    ],
    beforeNoun: [find(`(${quality})${GAP}(?=(?:${noun}))`), '$1な'],
    withoutNo: [find(`(${adjective})の(${noun})`), '$1$2'],
    alive: [find(`((?:${ALIVE})[がはも]${GAP})あり(?=ま)`), '$1い'],
    lifeless: [find(`((?:${THINGS})[がはも]${GAP})い(?=ま[すし])`), '$1あり'],
    goal: [find(`(${PLACES})を(?=${GAP}(?:行|い[きっ]|帰|かえ[りっ]|来ま))`), '$1に'],
    living: [find(`(${PLACES})で(?=${GAP}(?:住|すん|すみ))`), '$1に'],
    place: [
      find(
        `(${PLACES})に(?=${GAP}(?:(?:${noun})を${GAP})?(?:食べ|たべ|飲み|のみ|読み|よみ|買い|かい|勉強|べんきょう|働|はたら))`,
      ),
      '$1で',
    ],
    day: [find(`(${DAYS})に(?!${GAP}(?:[はも]|な[りる]|し|置|回|$))`), '$1'],
    past: [find(`(?:${PAST})(?!から|まで|より)[^。.!?！？]*ます${ENDS}`), yesterday],
    oneself: [find(`((?:${ME}|名前|なまえ)は${GAP}[^\\sはがをに、。]{1,16})さん(?=です)`), '$1'],
    hour: [/よんじ(?![ゃゅょか])|きゅうじ(?![つゃゅょ])/g, (found) => (found === 'よんじ' ? 'よじ' : 'くじ')],
    honour: [/お(?=(?:げんき|元気)です(?!か))|お(?=(?:なまえ|名前|くに|国)は[^。.!?！？か]+です(?!か))/g, ''],
  } satisfies Record<string, Mistake>;
}

export type MistakeId = keyof ReturnType<typeof make>;

let mistakes: [MistakeId, Mistake][] | undefined;

function getMistakes() {
  if (mistakes) return mistakes;
  const { all } = getDictionary();
  const ofKinds = (...kinds: string[]) => all.filter(({ kind }) => kinds.includes(kind));
  const known = make({
    verbs: ofKinds(...DEEDS),
    adjectives: ofKinds('adjective').filter(({ text, word }) => text === word),
    nouns: ofKinds('person', 'place', 'thing', 'deed'),
    qualities: ofKinds('quality').filter(({ word }) => word !== '大変'),
  });
  mistakes = Object.entries(known) as [MistakeId, Mistake][];
  return mistakes;
}

/** The text without all the mistakes that are found in it, and what they were. */
export function mend(text: string): { mended: string; found: MistakeId[] } {
  const found: MistakeId[] = [];
  let mended = text;
  for (const [id, [pattern, by]] of getMistakes()) {
    const next = mended.replace(pattern, by as string);
    if (next === mended) continue;
    mended = next;
    found.push(id);
  }
  return { mended, found };
}
