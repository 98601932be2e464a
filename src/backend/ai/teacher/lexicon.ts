import { listWords, toHiragana } from './dictionary';
import { isWeak, stemsOf } from './inflect';
import type { OPEN, State } from './grammar';
import type { MistakeId } from './mistakes';
import type { Kind } from './words';

/* Every word in each of its forms, and in those that only learners make. */

export interface Piece {
  text: string;
  to: State;
  /** As dictionaries have it. */
  word: string;
  kind: Kind;
  opens: keyof typeof OPEN;
  /** What is meant, where only learners write so. */
  mended?: string;
  mistake?: MistakeId;
  /** Can be done, is done to somebody, or is let do. */
  isTurned?: boolean;
}

type Made = Omit<Piece, 'word' | 'kind' | 'opens'>;

const past = (joining: string) => joining.slice(0, -1) + (joining.endsWith('で') ? 'だ' : 'た');

/** By the rules for other verbs, or by none. */
function misjoined(text: string, i: string, te: string): string[] {
  const root = text.slice(0, -1);
  const all = [
    `${text}て`,
    `${i}て`,
    `${root}て`,
    `${root}って`,
    `${root}いって`,
    ...(te.endsWith('で') ? [te.replace(/で$/, 'て')] : []),
  ];
  // Shorter ones would be found in other words.
  return [...new Set(all)].filter(
    (form) => form !== te && (form.length > 2 || !/^[ぁ-ん]+$/.test(form)) && !/^[あい]る[てた]$/.test(form),
  );
}

const KANJI = /[\u3400-\u9fff]/;

/** What happens by itself can't be done, except for these. */
const UNWILLED: Kind[] = ['live', 'able', 'become'];
const CAN = new Set('働く 会う 歩く 走る 泳ぐ 休む 踊る 眠る 立つ 座る 急ぐ 暮らす 勝つ'.split(' '));

/** They are heard too often to be learnt wrong, and would be found in other words. */
const SHORT = /^(?:いる|ある|する|来る|言う|おる|.する)$/;

function verbForms(text: string, word: string, reading: string, kind: Kind): Made[] {
  const [i, a, e, o, te] = stemsOf(text, word, reading);
  const root = text.slice(0, -1);
  const isSuru = word.endsWith('する');
  const isPlain = isWeak(word, reading) && !isSuru && word !== '来る';
  const contracted = te.slice(0, -1) + (te.endsWith('で') ? 'じゃ' : 'ちゃ');
  const right: Made[] = isPlain
    ? [{ text: root, to: 'R' }]
    : [
        { text, to: 'V' },
        { text: i, to: 'I' },
        ...(a ? [{ text: a, to: 'U' }] : []),
        { text: te, to: 'T' },
        { text: past(te), to: 'Y' },
        { text: `${o}う`, to: 'よう' },
        { text: `${e}ば`, to: 'L' },
        { text: contracted, to: 'ちゃ' },
        { text: contracted, to: 'W' },
        ...(isSuru
          ? [`${root.slice(0, -1)}され`, `${root.slice(0, -1)}させ`].map((form) => ({
              text: form,
              to: 'R',
              isTurned: true,
            }))
          : word === '来る'
            ? [`${a}られ`, `${a}させ`, `${a}れ`].map((form) => ({ text: form, to: 'R', isTurned: true }))
            : CAN.has(word) || !UNWILLED.includes(kind)
              ? [{ text: e, to: 'R', isTurned: true }]
              : []),
      ];
  const wrong = (said: string, mended: string, to: State, mistake: MistakeId): Made => ({
    ...{ text: said, mended, to, mistake },
  });
  return [
    ...right,
    wrong(text, i, 'I', 'polite'),
    wrong(`${text}です`, `${i}ます`, 'M', 'twice'),
    wrong(`${text}でした`, `${i}ました`, 'M', 'twice'),
    wrong(`${past(te)}です`, `${i}ました`, 'M', 'twice'),
    wrong(`${a}ないます`, `${i}ません`, 'M', 'negative'),
    wrong(`${a}ないました`, `${i}ませんでした`, 'M', 'negative'),
    wrong(`${text}ない`, `${a}ない`, 'A', 'form'),
    wrong(`${text}なければ`, `${a}なければ`, 'L', 'form'),
    wrong(`${i}ますそう`, `${text}そう`, 'そう', 'verbBefore'),
    ...(/[\u3400-\u9fff]/.test(text) ? [] : [wrong(`${text}かた`, `${i}かた`, 'N', 'form')]),
    wrong(`${text}ほし`, `${i}た`, 'K', 'form'),
    wrong(`${i}ますな`, `${a}な`, 'K', 'form'),
    wrong(`${i}ますた`, `${i}た`, 'K', 'form'),
    wrong(`${i}でした`, `${i}ました`, 'M', 'form'),
    wrong(`${a}ないでした`, `${i}ませんでした`, 'M', 'form'),
    wrong(`${text}ないで`, `${a}ないで`, 'T', 'form'),
    ...(isPlain || isSuru ? [] : [{ ...wrong(`${i}られ`, e, 'R', 'form'), isTurned: true }]),
    wrong(`${text}なくちゃ`, `${a}なくちゃ`, 'L', 'form'),
    wrong(`${i}ば`, isPlain ? `${root}れば` : `${e}ば`, 'L', 'form'),
    // Some endings need the past or the て-form, and are put after the form of the dictionary.
    wrong(text, past(te), 'た形', 'form'),
    wrong(text, te, 'て形', 'form'),
    wrong(
      isPlain ? `${root}おう` : `${o}う`,
      isPlain ? `${root}よう` : text,
      isPlain ? 'よう' : 'こと名',
      'form',
    ),
    ...(isPlain ? [wrong(`${root}り`, root, 'I', 'form')] : []),
    ...(i.length > 1 ? [wrong(i, text, 'こと名', 'verbBefore')] : []),
    ...(/る$/.test(text) && !isPlain && !isSuru && KANJI.test(text)
      ? [wrong(`${root}ます`, `${i}ます`, 'M', 'form')]
      : []),
    ...(text.endsWith('う') ? [wrong(`${root}あない`, `${a}ない`, 'A', 'form')] : []),
    { ...wrong(`${text}られ`, isPlain ? `${a}られ` : e, 'R', 'form'), isTurned: true },
    // Nouns are told about in short forms, and in the past before some.
    wrong(`${i}ます`, text, '名', 'verbBefore'),
    wrong(`${i}ました`, past(te), '名', 'verbBefore'),
    wrong(`${i}ません`, `${a}ない`, '名', 'verbBefore'),
    wrong(te, past(te), 'こと名', 'verbBefore'),
    ...(i === a ? [] : [wrong(`${i}な`, `${a}な`, 'K', 'form')]),
    ...(SHORT.test(word) ? [] : misjoined(text, i, te)).flatMap((form) => [
      wrong(form, te, 'T', 'form'),
      wrong(past(form), past(te), 'Y', 'form'),
    ]),
  ];
}

function adjectiveForms(text: string): Made[] {
  const root = text.slice(0, -1);
  if (!text.endsWith('いい')) return [{ text: root, to: 'K' }];
  const good = `${root.slice(0, -1)}よ`;
  const wrong = ['くない>A', 'かったら>L', 'ければ>L', 'くな>K', 'くて>L', 'かった>A', 'くありません>M'].map(
    (form): Made => {
      const [end, to] = form.split('>') as [string, string];
      return { text: root + end, mended: good + end, to, mistake: 'form' };
    },
  );
  const was = ['いでした', 'いだった', 'いだったです'].map((end): Made => ({
    ...{ text: root + end, mended: `${good}かったです`, to: 'M', mistake: 'adjectivePast' },
  }));
  return [
    { text, to: 'A' },
    { text: good, to: 'K' },
    { text: `${text}そう`, mended: `${good}さそう`, to: 'Q', mistake: 'form' },
    ...wrong,
    ...was,
  ];
}

const VERBS: Kind[] = ['act', 'go', 'stay', 'able', 'live', 'become', 'say'];
const STATES: Partial<Record<Kind, [State, Piece['opens']]>> = {
  quality: ['Q', 'adjective'],
  adverb: ['D', 'adverb'],
  before: ['B', 'adjective'],
  interjection: ['^', 'interjection'],
};

/** They need something before them. */
const DEPENDENT = /^(?:ほう|方|こと|事|つもり|ため|はず|わけ|まま)$/;

function piecesOf(text: string, word: string, reading: string, kind: Kind): Piece[] {
  const as = (opens: Piece['opens'], forms: Made[]) => forms.map((form) => ({ ...form, word, kind, opens }));
  if (VERBS.includes(kind)) return as('verb', verbForms(text, word, reading, kind));
  if (kind === 'adjective') return as('adjective', adjectiveForms(text));
  const [to, opens] = STATES[kind] ?? ['N', DEPENDENT.test(word) ? 'dependent' : 'noun'];
  return as(opens, [{ text, to }]);
}

/** As it sounds to those who don't hear how long a sound is, and looks to those who mix up similar signs. */
export const roughly = (text: string) =>
  toHiragana(
    text
      .replace(/[ソン]/g, 'ン')
      .replace(/[シツ]/g, 'シ')
      // Sounds that some languages don't tell apart.
      .replace(/(?<=[ァ-ヶー]{2})[ドダデ]/g, (sign) => 'トタテ'['ドダデ'.indexOf(sign)]!)
      .replace(/[ャュョァィゥェォ]/g, (sign) => 'ヤユヨアイウエオ'['ャュョァィゥェォ'.indexOf(sign)]!),
  )
    .replace(/[っー]/g, '')
    .replace(/([かさたなはまやらわがざだばぱ])あ/g, '$1')
    .replace(/づ/g, 'ず')
    .replace(/ぢ/g, 'じ')
    .replace(/([おこそとのほもよろごぞどぼぽょうくすつぬふむゆるぐずぶぷゅ])う/g, '$1')
    .replace(/([おこそとのほもよろを])お/g, '$1')
    .replace(/([えけせてねへめれげぜでべぺいきしちにひみりぎじびぴ])い/g, '$1');

/** Of those that sound like others. */
const BASIC = new Set(
  '降りる 乗る 着る 出る 入る 座る 立つ 休む 待つ 持つ 着く 歩く 走る 閉める 消す 点ける 出かける 借りる 貸す 洗う 浴びる 始まる 終わる 呼ぶ 習う 曲がる 渡る 置く 返す 切る 吸う 脱ぐ 履く 遊ぶ 死ぬ 使う 撮る 覚える 教える 止まる 咲く 座る 暑い 早い 熱い 箸 紙 髪 雨 花 鼻 書く 描く 空く 開く'.split(
    ' ',
  ),
);

/** In kana, nearly everybody means another word. */
const SELDOM = new Set(
  '聴く 観る 効く 返る 居間 暮れる 蚊 根 医師 詩 市 火曜 用 酔う 松 織る 欠ける 駆ける 剥く 葉 戸 似せる 炭 件 輪 岸 生きる 済ます 澄ます'.split(
    ' ',
  ),
);

interface Lexicon {
  pieces: Map<string, Piece[]>;
  /** By how they sound roughly. */
  similar: Map<string, Piece[]>;
}

let lexicon: Lexicon | undefined;

function make(): Lexicon {
  const pieces = new Map<string, Piece[]>();
  const similar = new Map<string, Piece[]>();
  const add = (to: Map<string, Piece[]>, key: string, piece: Piece) => {
    const known = to.get(key);
    if (!known) to.set(key, [piece]);
    else if (
      !known.some((other) => other.to === piece.to && other.word === piece.word && other.kind === piece.kind)
    )
      known.push(piece);
  };
  const others = listWords(false);
  const [basic, rare] = [true, false].map((isBasic) =>
    others.filter(({ word }) => BASIC.has(word) === isBasic),
  );
  for (const { word, reading, kind: listed } of [...listWords(true), ...basic!, ...rare!]) {
    if (listed === 'particle') continue;
    const kind = listed === 'help' ? 'act' : listed;
    for (const text of new Set(SELDOM.has(word) ? [word] : [word, reading])) {
      for (const piece of piecesOf(text, word, reading, kind)) {
        // Somebody is there more often than something is needed.
        if (piece.text === 'いる' && word === '要る') continue;
        add(pieces, toHiragana(piece.text), piece);
        if (
          text === reading &&
          (text.length > 2 || /[ずじ]/.test(text)) &&
          !piece.mistake &&
          !VERBS.includes(kind)
        )
          add(
            similar,
            roughly(piece.to === 'K' ? text : piece.text),
            piece.to === 'K' ? { ...piece, text, to: 'A' } : piece,
          );
      }
    }
  }
  for (const [before, noun] of [
    ['この', 'これ'],
    ['その', 'それ'],
    ['あの', 'あれ'],
    ['どの', 'どれ'],
  ] as const)
    add(pieces, before, {
      text: before,
      to: 'これ',
      word: noun,
      kind: 'thing',
      opens: 'noun',
      mended: noun,
      mistake: 'these',
    });
  const said = (
    text: string,
    mended: string,
    to: State,
    word: string,
    mistake: MistakeId,
    kind: Kind,
    opens: Piece['opens'],
  ) => add(pieces, text, { text, mended, to, word, mistake, kind, opens });
  for (const hello of ['こんにち', 'こんばん'])
    said(`${hello}わ`, `${hello}は`, '^', `${hello}は`, 'greeting', 'interjection', 'interjection');
  for (const [text, mended] of [
    ['すない', 'しない'],
    ['あらない', 'ない'],
    ['来ります', '来ます'],
  ] as const)
    said(text, mended, text.endsWith('ます') ? 'M' : 'A', mended, 'form', 'act', 'verb');
  said('あらなかった', 'なかった', 'A', 'ない', 'form', 'act', 'verb');
  said('すないで', 'しないで', 'T', 'する', 'form', 'act', 'verb');
  said('きれく', 'きれいじゃ', 'きれ', 'きれい', 'noAdjective', 'quality', 'adjective');
  said('きれかった', 'きれいだった', 'Y', 'きれい', 'noAdjective', 'quality', 'adjective');
  const please: Piece = { text: 'ください', to: 'M', word: 'ください', kind: 'act', opens: 'verb' };
  for (const text of ['ください', '下さい']) add(pieces, text, please);
  return { pieces, similar };
}

/** It is made when somebody first learns. */
export const getLexicon = (): Lexicon => (lexicon ??= make());

const FORMS: Record<string, State> = { て: 'T', た: 'Y', る: 'V', な: 'U', れ: 'U', せ: 'U', ず: 'U' };
const WEAK_ENDS: Record<State, string> = { T: 'て', Y: 'た', V: 'る', I: '', U: '' };

/** A verb in the form of another one, which goes on with `next`. `isWhole` says that this is part of it now. */
export function formOf(
  word: string,
  isKana: boolean,
  to: State,
  next: string,
  as?: State,
): { text: string; isWhole: boolean } | undefined {
  const known = [...listWords(true), ...listWords(false)].find((entry) => entry.word === word);
  if (!known) return undefined;
  const form = as ?? (to === 'R' ? (FORMS[next] ?? 'I') : to);
  const isWhole = to === 'R' && !as && ['T', 'Y', 'V'].includes(form);
  const text = isKana ? known.reading : word;
  if (isWeak(word, known.reading)) {
    const end = WEAK_ENDS[form];
    return end === undefined ? undefined : { text: text.slice(0, -1) + end, isWhole };
  }
  const made = verbForms(text, word, known.reading, known.kind).find(
    (each) => each.to === form && !each.mistake,
  );
  return made && { text: made.text, isWhole };
}
