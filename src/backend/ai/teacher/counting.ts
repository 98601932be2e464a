/* Numbers with what they count, as they sound, and as learners put them together. */

const UNITS = ['', 'いち', 'に', 'さん', 'よん', 'ご', 'ろく', 'なな', 'はち', 'きゅう'];
/** What learners take for the number before a counter. */
const ALSO: Record<number, string[]> = {
  1: ['いっ', 'ひと', 'ひとつ'],
  2: ['ふた', 'ふたつ'],
  3: ['みっつ'],
  4: ['し', 'よっつ'],
  5: ['いつつ'],
  6: ['ろっ', 'むっつ'],
  7: ['しち', 'ななつ'],
  8: ['はっ', 'やっつ'],
  9: ['く', 'ここのつ'],
  10: ['じゅっ', 'じっ', 'とお'],
};

interface Counter {
  sign: string;
  sound: string;
  /** Where a number sounds otherwise than alone; the first is written in corrections. */
  own?: Record<number, string>;
}

const SHORT_FOUR = { 4: 'よ', 14: 'じゅうよ', 24: 'にじゅうよ' };
const HOURS = {
  ...SHORT_FOUR,
  ...{ 7: 'しち なな', 9: 'く', 19: 'じゅうく', 17: 'じゅうしち じゅうなな' },
};

export const COUNTERS: Counter[] = [
  { sign: '時', sound: 'じ', own: HOURS },
  { sign: '時間', sound: 'じかん', own: HOURS },
  { sign: '分', sound: 'ふん' },
  { sign: '月', sound: 'がつ', own: { 4: 'し', 7: 'しち', 9: 'く' } },
  { sign: 'か月', sound: 'かげつ' },
  { sign: '年', sound: 'ねん', own: SHORT_FOUR },
  { sign: '週間', sound: 'しゅうかん' },
  { sign: '歳', sound: 'さい' },
  { sign: '人', sound: 'にん', own: { ...SHORT_FOUR, 7: 'しち なな', 9: 'きゅう く' } },
  { sign: '匹', sound: 'ひき' },
  { sign: '本', sound: 'ほん' },
  { sign: '杯', sound: 'はい' },
  { sign: '枚', sound: 'まい' },
  { sign: '冊', sound: 'さつ' },
  { sign: '台', sound: 'だい' },
  { sign: '回', sound: 'かい' },
  { sign: '階', sound: 'かい' },
  { sign: '個', sound: 'こ' },
  { sign: '番', sound: 'ばん' },
  { sign: '度', sound: 'ど' },
  { sign: '円', sound: 'えん', own: SHORT_FOUR },
  { sign: '足', sound: 'そく' },
  { sign: '着', sound: 'ちゃく' },
];

const THINGS = 'ひとつ ふたつ みっつ よっつ いつつ むっつ ななつ やっつ ここのつ とお'.split(' ');
const PEOPLE = ['ひとり', 'ふたり'];
const DAYS: Record<number, string> = {
  ...{
    1: 'ついたち',
    2: 'ふつか',
    3: 'みっか',
    4: 'よっか',
    5: 'いつか',
    6: 'むいか',
    7: 'なのか',
    8: 'ようか',
  },
  ...{ 9: 'ここのか', 10: 'とおか', 14: 'じゅうよっか', 20: 'はつか', 24: 'にじゅうよっか' },
};

const SOFT: Record<string, string> = { ひ: 'び', ほ: 'ぼ', は: 'ば', ふ: 'ぶ' };
const HARD: Record<string, string> = { ひ: 'ぴ', ほ: 'ぽ', は: 'ぱ', ふ: 'ぷ' };

export function soundOf(number: number): string {
  const tens = Math.floor(number / 10);
  return (tens > 1 ? UNITS[tens]! : '') + (tens ? 'じゅう' : '') + UNITS[number % 10]!;
}

function soundsWith(number: number, { sound, own }: Counter): string[] {
  const told = own?.[number];
  if (told) return told.split(' ').map((each) => each + sound);
  const plain = soundOf(number);
  const unit = number % 10;
  // Seven has two sounds, and few counters mind.
  if (unit === 7) return [plain + sound, plain.replace(/なな$/, 'しち') + sound];
  const first = sound[0]!;
  const isHard = 'かこ'.includes(first);
  const rest = sound.slice(1);
  if (HARD[first]) {
    if ([1, 6, 8, 0].includes(unit)) return tight(plain).map((each) => each + HARD[first] + rest);
    if (unit === 3) return [plain + (first === 'ふ' ? HARD : SOFT)[first] + rest];
    if (unit === 4 && first === 'ふ') return [plain + HARD[first] + rest];
    return [plain + sound];
  }
  const isTight = isHard
    ? [1, 6, 8, 0].includes(unit)
    : 'さそしち'.includes(first) && [1, 8, 0].includes(unit);
  // Not everybody hurries over tens and eights.
  const isLoose = unit === 8 || (number > 10 && sound === 'さい');
  if (isTight) return [...tight(plain).map((each) => each + sound), ...(isLoose ? [plain + sound] : [])];
  return unit === 3 && sound === 'かい' ? [plain + sound, `${plain}がい`] : [plain + sound];
}

const tight = (plain: string) =>
  /じゅう$/.test(plain)
    ? [plain.replace(/じゅう$/, 'じゅっ'), plain.replace(/じゅう$/, 'じっ')]
    : [plain.replace(/[ちく]$/, 'っ')];

export interface Counted {
  text: string;
  number: number;
  sign: string;
  mended?: string;
}

const MOST = 60;
const MOST_YEARS = 100;

const HUNDREDS =
  ' ひゃく にひゃく さんびゃく よんひゃく ごひゃく ろっぴゃく ななひゃく はっぴゃく きゅうひゃく'.split(' ');
const THOUSANDS = ' せん にせん さんぜん よんせん ごせん ろくせん ななせん はっせん きゅうせん'.split(' ');
const DIGIT = 'いち|いっ|に|さん|よん|よ|し|ご|ろく|ろっ|なな|しち|はち|はっ|きゅう|く';
const LARGE = new RegExp(
  `^(?<many>(?:(?:${DIGIT})?じゅう)?(?:${DIGIT})?まん)?(?<thousands>(?:${DIGIT})?[せぜ]ん)?` +
    `(?<hundreds>(?:${DIGIT})?[ひびぴ]ゃく)?(?<rest>(?:(?:${DIGIT})?じゅう)?(?:${DIGIT})?)` +
    '(?<sign>えん|にん|ねん|さつ|まい|だい|ばん|ページ|メートル|キロ|ドル|ユーロ|こ)?',
);
const digitOf = (text: string) =>
  [
    'いち いっ',
    'に',
    'さん',
    'よん よ し',
    'ご',
    'ろく ろっ',
    'なな しち',
    'はち はっ',
    'きゅう く',
  ].findIndex((sounds) => sounds.split(' ').includes(text)) + 1;

/** A number from a hundred on, in kana. */
export function readLarge(text: string): { text: string; sign: string; mended: string } | undefined {
  const found = LARGE.exec(text);
  const { many = '', thousands, hundreds, rest = '', sign = '' } = found?.groups ?? {};
  if (!found || !(many || thousands || hundreds)) return undefined;
  const right = (sounds: string[], said = '') =>
    said && sounds[digitOf(said.replace(/[せぜ]ん$|[ひびぴ]ゃく$/, '')) || 1]!;
  const mended = many + right(THOUSANDS, thousands) + right(HUNDREDS, hundreds) + rest + sign;
  return { text: found[0], sign: signOf(sign), mended };
}

/** All of them, right ones first. */
export function countedWords(): Counted[] {
  const right: Counted[] = [];
  const wrong: Counted[] = [];
  const add = (sign: string, number: number, sounds: string[]) =>
    right.push(...sounds.map((text) => ({ text, number, sign })));
  THINGS.forEach((text, index) => add('つ', index + 1, [text]));
  PEOPLE.forEach((text, index) => add('人', index + 1, [text]));
  add('歳', 20, ['はたち']);
  add('', 0, ['ゼロ']);
  for (let day = 1; day <= 31; day++) {
    const usual = `${soundOf(day)}にち`;
    add('日', day, [DAYS[day] ?? usual]);
    if (DAYS[day] && day > 1) wrong.push({ text: usual, number: day, sign: '日', mended: DAYS[day] });
  }
  add('日間', 1, ['いちにち']);
  // One sign by itself is nearly always another word.
  for (let number = 1; number < 100; number++)
    add(
      '',
      number,
      [soundOf(number)].filter((sound) => sound.length > 1),
    );
  for (const counter of COUNTERS) {
    for (let number = 1; number < (counter.sign === '歳' ? MOST_YEARS : MOST); number++) {
      const sounds = counter.sign === '人' ? [PEOPLE[number - 1] ?? ''] : [''];
      const good = sounds[0] ? sounds : soundsWith(number, counter);
      if (!sounds[0]) add(counter.sign, number, good);
      const unit = number > 10 ? number % 10 : number;
      if (!unit) continue;
      const tens = number > 10 ? soundOf(number - unit) : '';
      const first = counter.sound[0]!;
      const ends = [first, SOFT[first], HARD[first]]
        .filter(Boolean)
        .map((sign) => sign + counter.sound.slice(1));
      for (const start of [UNITS[unit] ?? 'じゅう', ...ALSO[unit]!]) {
        for (const end of ends) {
          const text = tens + start + end;
          if (!good.includes(text)) wrong.push({ text, number, sign: counter.sign, mended: good[0]! });
        }
      }
    }
    for (const end of new Set([counter.sound, SOFT[counter.sound[0]!] + counter.sound.slice(1)]))
      if (!end.startsWith('undefined')) add(counter.sign, 0, [`なん${end}`]);
    if (counter.sign === '時')
      for (let hour = 1; hour < 13; hour++)
        for (const text of [`${soundOf(hour)}はんじ`, `はん${soundsWith(hour, counter)[0]!}`])
          wrong.push({
            text,
            number: hour,
            sign: '時',
            mended: `${soundsWith(hour, counter)[0]!}はん`,
          });
    wrong.push({
      text: `なに${counter.sound}`,
      number: 0,
      sign: counter.sign,
      mended: `なん${counter.sound}`,
    });
  }
  return [...right, ...wrong];
}

export const SIGNS = [
  ...COUNTERS.map(({ sign }) => sign),
  'つ',
  '日',
  '日間',
  '才',
  'ヶ月',
  'カ月',
  'ヵ月',
  'ページ',
  'キロ',
  'メートル',
  'パーセント',
  'ドル',
  'ユーロ',
  'グラム',
  '点',
  '頭',
  '羽',
  '泊',
  '秒',
  '週',
  '号',
  '世紀',
  'センチ',
  '%',
  '軒',
  '件',
  '歩',
  '通',
  '曲',
  '代',
  '割',
  '名',
  '種類',
  '倍',
  '回目',
  '番目',
  '人前',
  '箱',
  '皿',
  '袋',
  'リットル',
];
/** A counter written in kana, after digits. */
export const signOf = (text: string): string =>
  COUNTERS.find(
    ({ sound }) =>
      sound === text ||
      (HARD[sound[0]!] && sound.slice(1) === text.slice(1) && /[ばびぶぼぱぴぷぽ]/.test(text[0] ?? '')),
  )?.sign ??
  { にち: '日' }[text] ??
  text;

/** Written with digits or signs. */
export const NUMBER = /^(?:\d[\d.,:]*|何|数|[一二三四五六七八九十百千万億〇]+)/;
