import { getDictionary, toHiragana } from './dictionary';

const ROWS = `
a i u e o あいうえお
ka ki ku ke ko かきくけこ
ga gi gu ge go がぎぐげご
sa shi su se so さしすせそ
za ji zu ze zo ざじずぜぞ
ta chi tsu te to たちつてと
da ji zu de do だぢづでど
na ni nu ne no なにぬねの
ha hi fu he ho はひふへほ
ba bi bu be bo ばびぶべぼ
pa pi pu pe po ぱぴぷぺぽ
ma mi mu me mo まみむめも
ya - yu - yo や-ゆ-よ
ra ri ru re ro らりるれろ
wa - - - wo わ---を
- si tu - - -しつ--
- ti hu - - -ちふ--
- zi - - - -じ---`;

const SOUNDS = new Map(
  ROWS.trim()
    .split('\n')
    .flatMap((row) => {
      const parts = row.split(' ');
      const signs = parts.pop()!;
      return parts.map((sound, index): [string, string] => [sound, signs[index]!]);
    })
    // The first of two is the usual one.
    .reverse(),
);
for (const [sound, sign] of [...SOUNDS]) {
  const first = /^([kgnhbpmr])i$/.exec(sound)?.[1];
  const soft = first ? `${first}y` : { shi: 'sh', chi: 'ch', ji: 'j' }[sound];
  if (soft) ['a', 'u', 'o'].forEach((vowel, index) => SOUNDS.set(soft + vowel, sign + 'ゃゅょ'[index]));
}

/** As people write them who don't hear how long a sound is, and the small words that are written otherwise. */
const WHOLE: Record<string, string> = {
  ...{ wa: 'は', o: 'を', wo: 'を', e: 'へ', dewa: 'では', niwa: 'には' },
  ...{ konnichiwa: 'こんにちは', konichiwa: 'こんにちは', konbanwa: 'こんばんは', kombanwa: 'こんばんは' },
  ...{
    ohayo: 'おはよう',
    arigato: 'ありがとう',
    sayonara: 'さようなら',
    ohayogozaimasu: 'おはようございます',
  },
  ...{ domo: 'どうも', gakko: 'がっこう', kyo: 'きょう', kino: 'きのう', benkyo: 'べんきょう' },
  ...{ kohi: 'コーヒー', koohii: 'コーヒー', kohii: 'コーヒー', tokyo: 'とうきょう', kyoto: 'きょうと' },
};

/** They are written together with the word before them. */
const SMALL = /\s+(?=(?:[はがをにへでともかねよの]|です|でした|から|まで|さん)(?=[\s,.?!]|$))/g;

const LONG: Record<string, string> = {
  ā: 'aa',
  ī: 'ii',
  ū: 'uu',
  ē: 'ee',
  ō: 'ou',
  â: 'aa',
  û: 'uu',
  ô: 'ou',
};

function soundsOf(word: string): string | undefined {
  const plain = word.replace(/[āīūēōâûô]/g, (letter) => LONG[letter]!);
  if (WHOLE[plain]) return WHOLE[plain];
  let kana = '';
  for (let at = 0; at < plain.length;) {
    const size = [3, 2, 1].find(
      (length) => SOUNDS.has(plain.slice(at, at + length)) && at + length <= plain.length,
    );
    if (size) {
      kana += SOUNDS.get(plain.slice(at, at + size));
      at += size;
    } else if (/^[nm](?![aiueoy])/.test(plain.slice(at))) {
      kana += 'ん';
      at += plain[at + 1] === "'" ? 2 : 1;
    } else if (/^(?:([kstpgdbjc])\1|tch)/.test(plain.slice(at))) {
      kana += 'っ';
      at += 1;
    } else return undefined;
  }
  return kana;
}

const toKatakana = (text: string) =>
  text.replace(/[ぁ-ゖ]/g, (letter) => String.fromCharCode(letter.charCodeAt(0) + 0x60));

/** Ends a Japanese sentence, whatever words of other languages stand in it. */
const POLITE = /(?:desu|deshita|masu|mashita|masen)(?: ?(?:ka|ne|yo))?\W*$/i;

/** Japanese in Latin letters, as it is written in kana. Undefined where it is another language. */
export function fromRomaji(text: string): string | undefined {
  if (/[^\p{Script=Latin}\p{M}\d\s\p{P}]/u.test(text)) return undefined;
  const { heard } = getDictionary();
  let known = 0;
  let unknown = 0;
  let isForeign = false;
  const kana = text.replace(/[\p{L}\p{M}]+(?:['’](?=[aiueoy])[\p{L}]+)*/gu, (word, at: number) => {
    const sounds = soundsOf(word.toLowerCase().replace('’', "'"));
    const isKnown = !!sounds && heard.has(toHiragana(sounds));
    if (isKnown && sounds!.length > 1) known += 1;
    else if (!isKnown) unknown += 1;
    if (isKnown) return sounds!;
    // Names begin with a capital letter, and some have sounds that Japanese lacks.
    const isName = /^\p{Lu}/u.test(word) && at > 0;
    if (!sounds && !isName) isForeign = true;
    if (!sounds) return word;
    return isName ? toKatakana(sounds) : sounds;
  });
  if ((isForeign && !POLITE.test(text)) || !known || unknown > known) return undefined;
  return kana
    .replace(SMALL, '')
    .replace(/\s*,\s*/g, '、')
    .replace(/\s*[.]+\s*/g, '。')
    .replace(/\?/g, '？')
    .trim();
}
