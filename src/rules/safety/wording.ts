/** How free text of any of the twelve languages is read for the signs that the age rule looks for. */

const pairs = (list: string): Record<string, string> =>
  Object.fromEntries(list.split(' ').map((pair) => [...pair]));

/** Cyrillic and Greek letters that pass for Latin ones, each with the letter it passes for. */
const LOOKALIKES = pairs('аa вb еe нh іi јj кk мm оo рp сc тt уy хx ѕs һh ԁd αa εe ιi κk νv οo ρp τt υu χx');

/** Traditional Chinese characters, each with its simplified form. */
const SIMPLIFIED = pairs(
  '學学 剛刚 聽听 雙双 認认 現现 為为 歲岁 國国 級级 兒儿 齡龄 齒齿 滿满 沒没 還还 證证 護护 個个 兩两 師师 醫医 員员 長长 園园 臉脸 顏颜 嬰婴 蘿萝 養养 幫帮 導导 練练 讀读 ' +
    '唸念 職职 體体 聲声 識识 舊旧 畢毕 業业 來来 幾几 時时 後后 從从 歡欢 愛爱 車车 機机 書书 寫写 隊队 準准 備备 測测 會会 親亲 媽妈 爺爷 孫孙 給给 們们 當当 開开 發发 歷历 ' +
    '華华 週周 虛虚 獨独 撫抚 輔辅 訓训 離离 資资 於于 參参 懷怀 憶忆 過过 對对 戀恋 鄰邻 軍军 鋼钢 彈弹 約约 說说 誰谁 門门 紀纪 腦脑 錄录 選选 題题 轉转 較较 關关 係系 庫库 ' +
    '戰战 裡里 緒绪 寶宝 貝贝 壞坏 頭头 髮发 術术 實实 視视 聯联 總总',
);

/** Letters that are often written for one another, in Arabic and in Chinese. */
export const unify = (text: string) =>
  text
    .replace(/[أإآ]/g, 'ا')
    .replace(/ة/g, 'ه')
    .replace(/ى/g, 'ي')
    .replace(/[一-鿿]/g, (sign) => SIMPLIFIED[sign] ?? sign);

/** Digits of other scripts stand in blocks that begin at 0, the Indic ones at 6. */
function toDigit(sign: string) {
  const code = sign.codePointAt(0)!;
  return String((code >= 0x900 && code < 0xe00 ? code - 6 : code) % 16);
}

const plain = (text: string) =>
  unify(text.normalize('NFKC').toLowerCase())
    .replace(/[\p{Cf}\p{Mn}\p{Me}\u0640]/gu, '') // invisible signs, and Arabic vowels and stretches
    .replace(/[^\P{Nd}\d]/gu, toDigit)
    .replace(/[\u0370-\u052f]/g, (letter) => LOOKALIKES[letter] ?? letter)
    .replace(/[’`]/g, "'")
    .replace(/_|(?<=[\p{L}\d])\.(?=\p{L})/gu, ' ');

/** The text in its plain form, and what it says across lines, with letters apart or digits for letters. */
export function readingsOf(text: string): string[] {
  const read = plain(text);
  const joined = read.replace(
    /(?<![\p{L}\d'])(?:\d[ .*-]+\d|\p{L}(?:[ .*-]+[\p{L}\d](?![\p{L}\d'])){2,})(?![\p{L}\d'])/gu,
    (letters) => letters.replace(/[ .*-]+/g, ''),
  );
  const spelled = read.replace(/(?<=[a-z])\d+(?=[a-z])/g, (digits) =>
    digits.replace(/\d/g, (digit) => 'oizeasgtbg'[Number(digit)]!),
  );
  return [...new Set([read, read.replace(/\s+/g, ' '), joined, spelled])];
}

/** Many write without accents. "ñ" stays: "niña" must not become "Nina". */
function withoutAccent(letter: string): string {
  const base = letter === 'đ' ? 'd' : letter.normalize('NFD')[0]!;
  return /[äöü]/.test(letter) ? `(?:${letter}|${base}e?)` : `[${letter}${base}]`;
}

/** A pattern for texts in their plain form. A letter in brackets keeps its accent: no college is a "collège". */
export const patternOf = (pattern: string, flags = ''): RegExp =>
  new RegExp(
    unify(pattern).replace(/\[[^\]]*\]|[à-ðò-ÿā-ɏḀ-ỹ]/g, (part) => (part[1] ? part : withoutAccent(part))),
    `mu${flags}`,
  );

export const anyOf = (patterns: string[]) => `(?:${patterns.join('|')})`;

export const wholeWord = (words: string[]) => `(?<!\\p{L})${anyOf(words)}(?!\\p{L})`;
