import { SOUNDS } from '@/rules/learning/latin';

import { countedWords } from './counting';
import { getDictionary, toHiragana } from './dictionary';
import { getLexicon, roughly } from './lexicon';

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
const SMALL =
  /\s+(?=(?:は(?!\s[をが]\s)|[がをにへでともかねよの]|です|でした|から|まで|さん)(?=[\s,.?!]|$))/g;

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
  // Two signs sound the same, and only one of them is written in nearly all words.
  return kana.replace(/ぢ(?=[ゃゅょ])/g, 'じ');
}

let counted: Set<string> | undefined;

function isListed(sounds: string): boolean {
  counted ??= new Set(countedWords().flatMap(({ text, mended }) => (mended ? [] : [text])));
  return getDictionary().heard.has(toHiragana(sounds)) || counted.has(sounds);
}

/** No other language has words that end so. */
const ENDED = /(?:mas(?:u|en)|mash(?:ita|ou?)|desu|deshita|kudasai)$/;

/** Of a sound that begins with n, or ends with it. */
const apart = (sounds: string) =>
  sounds.replace(/に([ゃゅょ])/g, (_both, sign: string) => `ん${'やゆよ'['ゃゅょ'.indexOf(sign)]!}`);

/** Many write no sound long. */
const shorten = (sounds: string) =>
  sounds.replace(
    /(?<=[うくすつぬふむゆるぐずぶぷゅおこそとのほもよろごぞどぼぽょ])う|(?<=[おこそとのほもよろごぞどぼぽ])お/g,
    '',
  );

const lengthen = (sounds: string): string | undefined => {
  // What one does is written with what follows it.
  const [, deed, rest] = /^(.{2,})(し(?:て|た|ま|ない).*)$/.exec(sounds) ?? [];
  const long = deed && (isListed(deed) ? deed : lengthen(deed));
  if (long) return long + rest;
  const numbers = sounds.replace(/じゅ(?![うんっ])/g, 'じゅう');
  return isListed(numbers)
    ? numbers
    : getLexicon()
        .similar.get(roughly(sounds))
        ?.find(({ text }) => text !== sounds && shorten(text) === sounds)?.text;
};

/** Short words that are long in Japanese, by what stands beside them. */
const LONG_WORDS: Record<string, { text: string; before?: RegExp; after?: RegExp }> = {
  mo: { text: 'もう', before: /(?:^|[,.]|\b(?:wa|ga))\s*$/i },
  so: { text: 'そう', after: /^\s+(?:desu|da|shi|omo|i)/i },
  do: { text: 'どう', after: /^\s+(?:desu|da|shi|omo|i|ya)/i },
  ho: { text: 'ほう', after: /^\s+ga\b/i },
};

function longWord(text: string, at: number, word: string): string | undefined {
  const long = LONG_WORDS[word];
  const fits =
    (long?.before?.test(text.slice(0, at)) ?? true) &&
    (long?.after?.test(text.slice(at + word.length)) ?? true);
  return fits ? long?.text : undefined;
}

/** A garden, or a picture, where another small word follows. */
const MEANT: Record<string, string> = { niwa: 'にわ', e: 'え' };
const BEFORE_SMALL = /^\s+(?:ga|o|wo|wa|ni|de|no|mo)\b/i;

/** Words from other languages are long with a line. */
const DRAWN =
  /(?<=[あかさたなはまやらわがざだばぱゃ])あ|(?<=[いきしちにひみりぎじびぴ])い|(?<=[うくすつぬふむゆるぐずぶぷゅおこそとのほもよろごぞどぼぽょ])う|(?<=[えけせてねへめれげぜでべぺ])[えい]|(?<=[おこそとのほもよろごぞどぼぽょ])お/g;

const borrowed = (sounds: string) =>
  getDictionary()
    .heard.get(toHiragana(sounds).replace(DRAWN, 'ー'))
    ?.find(({ text }) => /^[ァ-ヶー]+$/.test(text))?.text;

const toKatakana = (text: string) =>
  text.replace(/[ぁ-ゖ]/g, (letter) => String.fromCharCode(letter.charCodeAt(0) + 0x60));

/** Ends a Japanese sentence, whatever words of other languages stand in it. */
const POLITE = /(?:desu|deshita|masu|mashita|masen|mashou?|kudasai)(?: ?(?:ka|ne|yo))?\W*$/i;
const PARTICLE = /\s(?:wa|ga|wo)\s/i;

/** Japanese in Latin letters, as it is written in kana. Undefined where it is another language. */
export function fromRomaji(text: string): string | undefined {
  if (/[^\p{Script=Latin}\p{M}\d\s\p{P}]/u.test(text)) return undefined;
  let known = 0;
  let unknown = 0;
  let isForeign = false;
  const kana = text
    .replace(/(?<=\b(?:o|go))-(?=\p{L})/giu, '')
    .replace(/[\p{L}\p{M}]+(?:['’](?=[aiueoy])[\p{L}]+)*/gu, (word, at: number) => {
      const small = word.toLowerCase().replace('’', "'");
      const isMeant = !!MEANT[small] && BEFORE_SMALL.test(text.slice(at + word.length));
      const sound = isMeant ? MEANT[small] : (longWord(text, at, small) ?? soundsOf(small));
      const said =
        !sound || isListed(sound)
          ? sound
          : isListed(apart(sound))
            ? apart(sound)
            : (lengthen(sound) ?? sound);
      // Short words can be anything.
      const isSmall = said?.length === 1 && word.length > 1;
      const isOwn = !!said && (isSmall || isListed(said) || ENDED.test(small));
      const sounds = isOwn ? said : ((said && borrowed(said)) ?? said);
      const isKnown = isOwn || sounds !== said;
      if (isKnown && sounds!.length > 1) known += 1;
      else if (!isKnown) unknown += 1;
      if (isKnown) return sounds!;
      // Names begin with a capital letter, and some have sounds that Japanese lacks.
      const isName = /^\p{Lu}/u.test(word) && at > 0;
      if (!sounds && !isName) isForeign = true;
      if (!sounds) return word;
      return isName ? toKatakana(sounds) : sounds;
    });
  const isSure = POLITE.test(text) || (!isForeign && PARTICLE.test(text));
  if ((isForeign && !isSure) || !known || unknown > known || (unknown === known && !isSure)) return undefined;
  return kana
    .replace(SMALL, '')
    .replace(/\s*,\s*/g, '、')
    .replace(/\s*[.]+\s*/g, '。')
    .replace(/\?/g, '？')
    .trim();
}
