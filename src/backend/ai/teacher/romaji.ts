import { SOUNDS } from '@/rules/learning/latin';

import { getDictionary, toHiragana } from './dictionary';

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
  const isSure = POLITE.test(text);
  if ((isForeign && !isSure) || !known || unknown > known || (unknown === known && !isSure)) return undefined;
  return kana
    .replace(SMALL, '')
    .replace(/\s*,\s*/g, '、')
    .replace(/\s*[.]+\s*/g, '。')
    .replace(/\?/g, '？')
    .trim();
}
