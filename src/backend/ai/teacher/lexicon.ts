import { listWords, toHiragana } from './dictionary';
import { isWeak, stemsOf } from './inflect';
import type { OPEN, State } from './grammar';
import type { MistakeId } from './mistakes';
import { HOMOPHONES } from './usage';
import type { Kind } from './words';

/* Every word in each of its forms, and in those that only learners make. */

export interface Piece {
  text: string;
  to: State;
  /** As dictionaries have it. */
  word: string;
  kind: Kind;
  /** What it is, as far as verbs mind. */
  sorts?: string[];
  opens: keyof typeof OPEN;
  /** In kana another word is mostly meant. */
  isBookish?: boolean;
  /** What is meant, where only learners write so. */
  mended?: string;
  mistake?: MistakeId;
  /** Can be done, is done to somebody, or is let do. */
  isTurned?: boolean;
}

type Made = Omit<Piece, 'word' | 'kind' | 'opens' | 'sorts'>;

const past = (joining: string) => joining.slice(0, -1) + (joining.endsWith('で') ? 'だ' : 'た');

const KANJI = /[\u3400-\u9fff]/;

/** Not to be taken for another word. */
const isLong = (root: string) => root.length > 1 || KANJI.test(root);

/** By the rules for other verbs, or by none. */
function misjoined(text: string, i: string, te: string): string[] {
  const root = text.slice(0, -1);
  const all = [
    `${text}て`,
    `${i}て`,
    `${root}て`,
    `${root}って`,
    `${root}いって`,
    `${i}って`,
    `${i}ますて`,
    te.endsWith('で') ? te.replace(/で$/, 'て') : te.replace(/て$/, 'で'),
    `${root}いて`,
    // As other verbs do.
    ...(isLong(root) ? [`${root}んで`, `${root}いで`] : []),
    ...(isLong(root) && te.endsWith('で') ? [`${root}で`] : []),
    ...(te === `${root}て` ? [`${root}りて`] : []),
  ];
  // Shorter ones would be found in other words.
  return [...new Set(all)].filter(
    (form) =>
      form !== te &&
      (form.length > 2
        ? !/^[いきにと]って$|^はなんで$|ない[でだ]$/.test(form)
        : KANJI.test(form)
          ? !/^[出着見来寝似煮得経居立当]て$/.test(form)
          : form === `${root}て` && te.endsWith('って') && !/^[いし]て$/.test(form)) &&
      // They are other words too.
      !/^(?:[あい]る[てた]|だっ[てた]|きれいって)$/.test(form),
  );
}

/** What happens by itself can't be done, except for these. */
const UNWILLED: Kind[] = ['live', 'able', 'become', 'stay'];
const CAN = new Set(
  '働く 会う 滑る 歩く 走る 泳ぐ 休む 遊ぶ 踊る 眠る 立つ 座る 急ぐ 暮らす 勝つ 頑張る 住む 泊まる 並ぶ 残る 動く 笑う 泣く 謝る 喋る 喜ぶ 付き合う'.split(
    ' ',
  ),
);

/** Learners tell that it was done to them, rather than that they can do it. */
const DONE_TO = /^(?:踏む|盗む|叱る|噛む|殴る|頼む|呼ぶ|誘う|刺す)$/;

/** They are heard too often to be learnt wrong, and would be found in other words. */
const SHORT = /^(?:いる|ある|する|来る|言う|おる|.する)$/;

function verbForms(text: string, word: string, reading: string, kind: Kind, isRare = false): Made[] {
  const [i, a, e, o, te] = stemsOf(text, word, reading);
  const root = text.slice(0, -1);
  const isSuru = word.endsWith('する');
  const isPlain = isWeak(word, reading) && !isSuru && word !== '来る';
  const contracted = te.slice(0, -1) + (te.endsWith('で') ? 'じゃ' : 'ちゃ');
  const right: Made[] = isPlain
    ? [{ text: root, to: 'R' }, ...(root.length > 1 ? [{ text: `お${root}`, to: 'お名' }] : [])]
    : [
        { text, to: 'V' },
        { text: i, to: 'I' },
        ...(i.length > 1 ? [{ text: `お${i}`, to: 'お名' }] : []),
        ...(a ? [{ text: a, to: 'U' }] : []),
        { text: te, to: 'T' },
        { text: past(te), to: 'Y' },
        { text: `${o}う`, to: 'よう' },
        { text: `${e}ば`, to: 'L' },
        { text: isSuru ? `${i}ろ` : word === '来る' ? `${root}い`.replace('くい', 'こい') : e, to: '命' },
        { text: contracted, to: 'ちゃ' },
        { text: contracted, to: 'W' },
        { text: te.slice(0, -1) + (te.endsWith('で') ? 'ど' : 'と'), to: 'とく' },
        { text: `${o}っか`, to: 'E' },
        ...(/る$/.test(text) && !isSuru && word !== '来る' ? [{ text: `${root}んな`, to: 'K' }] : []),
        ...(isSuru
          ? [`${root.slice(0, -1)}され`, `${root.slice(0, -1)}させ`].map((form) => ({
              text: form,
              to: 'R',
              isTurned: true,
            }))
          : word === '来る'
            ? [`${a}られ`, `${a}させ`, `${a}れ`].map((form) => ({ text: form, to: 'R', isTurned: true }))
            : CAN.has(word) || !(UNWILLED.includes(kind) || word === '着く')
              ? [{ text: e, to: 'R', isTurned: true }]
              : []),
      ];
  const wrong = (said: string, mended: string, to: State, mistake: MistakeId): Made => ({
    ...{ text: said, mended, to, mistake },
  });
  if (isRare)
    return KANJI.test(text) && !isPlain && !isSuru
      ? [...right, wrong(text, i, 'I', 'polite'), wrong(`${i}て`, te, 'T', 'form')]
      : right;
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
    wrong(`${text}なくて`, `${a}なくて`, 'L', 'form'),
    ...(a ? [wrong(`${text}ずに`, `${a}ずに`, 'L', 'form')] : []),
    wrong(`${text}なかった`, `${a}なかった`, 'A', 'form'),
    wrong(`${te}ながら`, `${i}ながら`, 'L', 'form'),
    wrong(`${i}ほし`, `${i}た`, 'K', 'form'),
    wrong(`${text}た`, `${i}た`, 'K', 'form'),
    ...(!isPlain && !isSuru && KANJI.test(text) && i !== `${root}り`
      ? [wrong(`${root}り`, i, 'I', 'form')]
      : []),
    ...(isLong(i)
      ? ['います', 'いました', 'しまいました'].map((end) => wrong(i + end, te + end, 'M', 'form'))
      : []),
    ...(isPlain || isSuru || !a
      ? []
      : ['ます', 'ません', 'ました', 'ませんでした', 'ましょう'].map((end) =>
          wrong(a + end, i + end, 'M', 'form'),
        )),
    ...(isLong(i) ? [wrong(i, text, '時名', 'verbBefore')] : []),
    ...(isPlain
      ? [
          wrong(`${root}らな`, `${root}な`, 'K', 'form'),
          wrong(`${root}ければ`, `${root}なければ`, 'L', 'form'),
        ]
      : []),
    ...(!isPlain && !isSuru && (KANJI.test(text) || i.length > 2) && !/^(?:[降下]り|いき|おき)$/.test(i)
      ? [wrong(`${i}る`, text, 'V', 'form')]
      : []),
    ...(!isPlain && !isSuru && KANJI.test(text) ? [wrong(`${root}そう`, `${i}そう`, 'Q', 'form')] : []),
    // What is done to somebody, or what somebody can do.
    ...(isPlain || isSuru
      ? []
      : [`${i}られ`, `${i}れ`].map((form) => ({
          ...wrong(form, DONE_TO.test(word) ? `${a}れ` : e, 'R', 'form'),
          isTurned: true,
        }))),
    wrong(`${text}なくちゃ`, `${a}なくちゃ`, 'L', 'form'),
    wrong(`${text}ば`, isPlain ? `${root}れば` : `${e}ば`, 'L', 'form'),
    wrong(`${te}と`, `${text}と`, 'L', 'form'),
    wrong(`${i}ましょう`, `${o}う`, 'よう', 'form'),
    wrong(`${i}ます`, te, 'て形', 'form'),
    ...(isPlain ? [] : [wrong(past(te), te, 'て形', 'form')]),
    wrong(`${text}たら`, `${past(te)}ら`, 'L', 'form'),
    wrong(`${text}だら`, `${past(te)}ら`, 'L', 'form'),
    wrong(`${text}だり`, `${past(te)}り`, 'L', 'form'),
    wrong(`${text}たり`, `${past(te)}り`, 'L', 'form'),
    wrong(`${i}ありません`, `${i}ません`, 'M', 'form'),
    ...(/[いん][てで]$/.test(te) && te.length > 3
      ? [wrong(`${te.slice(0, -1)}ます`, `${i}ます`, 'M', 'form')]
      : []),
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
    // As if the verb only dropped its last sign.
    ...(!isPlain && !isSuru && (KANJI.test(text) || /..る$/.test(text))
      ? ['ます', 'ません', 'ました', 'ませんでした', 'ましょう'].map((end) =>
          wrong(root + end, i + end, 'M', 'form'),
        )
      : []),
    ...(text.endsWith('う') ? [wrong(`${root}あない`, `${a}ない`, 'A', 'form')] : []),
    { ...wrong(`${text}られ`, isPlain ? `${a}られ` : e, 'R', 'form'), isTurned: true },
    // Nouns are told about in short forms, and in the past before some.
    wrong(`${i}ます`, text, '名', 'verbBefore'),
    wrong(`${i}ました`, past(te), '名', 'verbBefore'),
    wrong(`${i}ません`, `${a}ない`, '名', 'verbBefore'),
    wrong(te, past(te), 'こと名', 'verbBefore'),
    ...(i === a ? [] : [wrong(`${i}な`, `${a}な`, 'K', 'form')]),
    ...(SHORT.test(word) && text !== '言う' ? [] : misjoined(text, i, te)).flatMap((form) => [
      wrong(form, te, 'T', 'form'),
      wrong(past(form), past(te), 'Y', 'form'),
    ]),
  ];
}

function adjectiveForms(text: string): Made[] {
  const root = text.slice(0, -1);
  // Which signs follow the Chinese one isn't easily learnt.
  const chinese = /^[\u3400-\u9fff]+(?=[ぁ-ん]$)/.exec(root)?.[0];
  if (!/(?<!かわ)いい$/.test(text))
    return [
      { text: root, to: 'K' },
      ...(chinese ? [{ text: chinese, mended: root, to: 'K', mistake: 'spelling' as const }] : []),
    ];
  const good = `${root.slice(0, -1)}よ`;
  const wrong = [
    'いければ>L',
    'いくない>A',
    'くない>A',
    'かったら>L',
    'ければ>L',
    'くな>K',
    'くて>L',
    'かった>A',
    'くありません>M',
    'いかった>A',
    'いくなかった>A',
    'いくて>L',
    'いで>L',
  ].map((form): Made => {
    const [end, to] = form.split('>') as [string, string];
    return { text: root + end, mended: good + end, to, mistake: 'form' };
  });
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

/** Nobody speaks of them like a thing. */
export const ONLY_VERBS =
  /^(?:食べる|飲む|行く|来る|見る|聞く|書く|買う|会う|待つ|起きる|寝る|作る|乗る|着る|座る|住む|働く|分かる|わかる|思う|開ける|閉める|洗う|遊ぶ|入る|持つ|使う|帰る|泳ぐ|歩く)$/;
/** They only tell what something is like. */
export const ONLY_QUALITIES = new Set(
  '静か きれい 綺麗 有名 元気 上手 下手 便利 不便 簡単 大切 好き 大好き 嫌い 大嫌い 暇 ひま にぎやか 賑やか 丈夫 親切 真面目 まじめ 立派 丁寧 大事 重要 複雑 変 大変 楽 嫌 いや だめ ハンサム 素敵 すてき 残念 新鮮 得意 苦手 豊か 暖か 確か 明らか'.split(
    ' ',
  ),
);

/** They need something before them. */
const DEPENDENT = /^(?:ほう|方|こと|事|つもり|ため|はず|わけ|まま)$/;

function piecesOf(text: string, word: string, reading: string, kind: Kind, isRare = false): Piece[] {
  const as = (opens: Piece['opens'], forms: Made[]) => forms.map((form) => ({ ...form, word, kind, opens }));
  if (VERBS.includes(kind)) return as('verb', verbForms(text, word, reading, kind, isRare));
  if (kind === 'adjective') return as('adjective', adjectiveForms(text));
  // What somebody is like can be spoken of like a thing, and most such words can.
  if (kind === 'quality' && !ONLY_QUALITIES.has(word))
    return [...as('adjective', [{ text, to: 'Q' }]), ...as('noun', [{ text, to: 'N' }])];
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
    .replace(/[ゃゅょ]/g, (sign) => 'やゆよ'['ゃゅょ'.indexOf(sign)]!)
    .replace(/([かさたなはまやらわがざだばぱ])あ/g, '$1')
    .replace(/づ/g, 'ず')
    .replace(/ぢ/g, 'じ')
    .replace(/([おこそとのほもよろごぞどぼぽょうくすつぬふむゆるぐずぶぷゅ])う/g, '$1')
    .replace(/([おこそとのほもよろを])お/g, '$1')
    .replace(/([えけせてねへめれげぜでべぺ])え/g, '$1')
    .replace(/([えけせてねへめれげぜでべぺいきしちにひみりぎじびぴ])い/g, '$1');

/** As it sounds to those who don't hear whether the voice is in a sound. */
export const mute = (text: string) => text.normalize('NFD').replace(/[\u3099\u309a]/g, '');

/** The words that differ from this one by nothing but the voice in one sound. */
export const mutedLike = (text: string): Piece[] =>
  (getLexicon().muted.get(mute(text)) ?? []).filter(
    (piece) => [...piece.text].filter((sign, at) => sign !== text[at]).length === 1,
  );

/** Of those that sound like others. */
const BASIC = new Set(
  '降りる 乗る 着る 出る 入る 座る 立つ 休む 待つ 持つ 着く 歩く 走る 閉める 消す 点ける 出かける 借りる 貸す 洗う 浴びる 始まる 終わる 呼ぶ 習う 曲がる 渡る 置く 返す 切る 吸う 脱ぐ 履く 遊ぶ 死ぬ 使う 撮る 覚える 教える 止まる 咲く 座る 暑い 早い 熱い 箸 紙 髪 雨 花 鼻 書く 描く 空く 開く'.split(
    ' ',
  ),
);

/** Forms that learners make of words that go their own way. */
const MISSAID = `
  こんにちわ こんにちは ^ こんにちは interjection interjection greeting
  こんばんわ こんばんは ^ こんばんは interjection interjection greeting
  すない しない A する act verb form
  するて して T する act verb form
  ありたら あったら L ある stay verb form
  あらば あれば L ある stay verb form
  あるば あれば L ある stay verb form
  すないで しないで T する act verb form
  あらない ない A ある stay verb form
  あらなかった なかった A ある stay verb form
  来ります 来ます M 来る go verb form
  きります きます M 来る go verb form
  くなかった こなかった A 来る go verb form
  くません きません M 来る go verb form
  置き 起き R 起きる live verb spelling
  着て 来て T 来る go verb spelling
  着た 来た Y 来る go verb spelling
  着 来 I 来る go verb spelling
  きれく きれいじゃ きれ きれい quality adjective noAdjective
  きれかった きれいだった Y きれい quality adjective noAdjective
  きれ きれい Q きれい quality adjective spelling
  どのようび なんようび N 何曜日 time noun spelling
  どの曜日 何曜日 N 何曜日 time noun spelling
  何の曜日 何曜日 N 何曜日 time noun spelling
  少さい 小さい A 小さい adjective adjective spelling
  小し 少し D 少し adverb adverb spelling
  始めて 初めて D 初めて adverb adverb spelling
  一所に 一緒に D 一緒に adverb adverb spelling
  音学 音楽 N 音楽 thing noun spelling
  終末 週末 N 週末 time noun spelling
  受業 授業 N 授業 thing noun spelling
  質門 質問 N 質問 deed noun spelling
  時問 時間 N 時間 thing noun spelling
  門題 問題 N 問題 thing noun spelling
  連習 練習 N 練習 deed noun spelling
  末来 未来 N 将来 time noun spelling
  電事 電車 N 電車 thing noun spelling
  友逹 友達 N 友達 person noun spelling
  りょり りょうり N 料理 deed noun spelling
  一緒で 一緒に D 一緒に adverb adverb mark
  いっしょで いっしょに D 一緒に adverb adverb mark
  ひとりに ひとりで D 一人で adverb adverb mark
  おねがします おねがいします ^ おねがいします interjection interjection spelling
  すみませ すみません ^ すみません interjection interjection spelling
  すいませ すいません ^ すいません interjection interjection spelling`
  .trim()
  .split('\n')
  .map((row) => row.trim().split(' ') as [string, string, State, string, Kind, Piece['opens'], MistakeId]);

/** Each of them as the others are written. */
function addHomophones(add: (piece: Piece) => void) {
  const all = new Map([...listWords(true), ...listWords(false)].map((listed) => [listed.text, listed]));
  const formsOf = (text: string) => {
    const { word, reading, kind, sorts } = all.get(text)!;
    return piecesOf(text, word, reading, kind)
      .filter(({ mistake }) => !mistake)
      .map((piece) => ({ ...piece, sorts }));
  };
  for (const group of HOMOPHONES) {
    for (const said of group) {
      for (const meant of group) {
        if (said === meant) continue;
        const forms = formsOf(meant);
        formsOf(said).forEach(({ text }, index) => {
          const piece = forms[index];
          if (piece) add({ ...piece, text, mended: piece.text, mistake: 'spelling' });
        });
      }
    }
  }
}

/** A word without one of its signs, or with all of them. */
const almost = (text: string) => [
  text,
  ...[...text].map((_sign, at) => text.slice(0, at) + text.slice(at + 1)),
];

/** Shorter words are too much like others. */
const LONG = 5;

/** Long words from other languages that differ from this one by a single sign. */
export function nearTo(text: string): Piece[] {
  if (text.length < LONG - 1) return [];
  const { near } = getLexicon();
  const found = almost(text).flatMap((each) => near.get(each) ?? []);
  // Few get the beginning wrong.
  return [...new Set(found)].filter((piece) => piece.text[0] === text[0]);
}

/** Where rare words are so short, another one is meant in kana. */
const SHORT_SOUND = 3;

interface Lexicon {
  pieces: Map<string, Piece[]>;
  /** By how they sound roughly. */
  similar: Map<string, Piece[]>;
  /** And whatever is said with the voice or without it. */
  muted: Map<string, Piece[]>;
  /** Long words, also without one of their signs. */
  near: Map<string, Piece[]>;
}

let lexicon: Lexicon | undefined;

function make(): Lexicon {
  const pieces = new Map<string, Piece[]>();
  const similar = new Map<string, Piece[]>();
  const near = new Map<string, Piece[]>();
  const muted = new Map<string, Piece[]>();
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
  for (const { word, text: written, reading, kind: listed, sorts, isRare, isBookish } of [
    ...listWords(true),
    ...basic!,
    ...rare!,
  ]) {
    if (listed === 'particle') continue;
    const kind = listed === 'help' ? 'act' : listed;
    const isShort = isRare && reading.length <= SHORT_SOUND;
    const isDim = isBookish || (isShort && reading.length === SHORT_SOUND && !VERBS.includes(kind));
    for (const text of new Set(isShort && !isDim ? [written] : [written, reading])) {
      for (const made of piecesOf(text, word, reading, kind, isRare)) {
        const piece = { ...made, sorts, ...(isDim && text === reading && { isBookish: true }) };
        // Somebody is there more often than something is needed.
        if (piece.text === 'いる' && word === '要る') continue;
        add(pieces, toHiragana(piece.text), piece);
        if (
          text === reading &&
          (text.length > 2 || /[ずじ]/.test(text)) &&
          !piece.mistake &&
          !isRare &&
          !VERBS.includes(kind)
        ) {
          if (text.length > 2 && piece.to === 'N') add(muted, mute(text), piece);
          if (text.length >= LONG && /^[ァ-ヶー]+$/.test(text) && /^[N^]$/.test(piece.to))
            for (const each of almost(text)) add(near, each, piece);
          add(
            similar,
            roughly(piece.to === 'K' ? text : piece.text),
            piece.to === 'K' ? { ...piece, text, to: 'A' } : piece,
          );
        }
      }
    }
  }
  // What some verb is like, however rare it is, isn't a mistake in another one, unless that is learnt first.
  const taught = new Set(listWords(true).map(({ word }) => word));
  const isLearnt = (word: string) => taught.has(word) || BASIC.has(word);
  for (const { word, reading, kind, isRare } of others)
    if (isRare && VERBS.includes(kind) && reading.length <= SHORT_SOUND)
      for (const { text, to, mistake } of verbForms(reading, word, reading, kind, true))
        for (const form of mistake
          ? []
          : to === 'R'
            ? ['', 'て', 'た', 'る'].map((end) => text + end)
            : [text]) {
          const known = form.length > 1 && pieces.get(form);
          if (known)
            pieces.set(
              form,
              known.filter((piece) => piece.mistake !== 'form' || isLearnt(piece.word)),
            );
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
  // Of many verbs what is done is a noun, and nobody could list them all.
  for (const forms of [...pieces.values()])
    for (const { text, to, word, mistake, isTurned } of [...forms])
      if (/^[IR]$/.test(to) && !mistake && !isTurned && KANJI.test(text) && !ONLY_VERBS.test(word))
        add(pieces, toHiragana(text), {
          text,
          to: 'N',
          word: text,
          kind: 'thing',
          opens: 'noun',
          isBookish: true,
        });
  // How something is done is a noun.
  for (const forms of [...pieces.values()])
    for (const { text, to, word, mistake, isTurned } of [...forms])
      if (/^[IR]$/.test(to) && !mistake && !isTurned && text.length > 0)
        for (const way of ['方', 'かた'])
          if ((way === '方') === KANJI.test(text))
            add(pieces, toHiragana(text + way), {
              text: text + way,
              to: 'N',
              word: `${word}方`,
              kind: 'thing',
              sorts: ['study'],
              opens: 'noun',
            });
  addHomophones((piece) => add(pieces, toHiragana(piece.text), piece));
  for (const [text, mended, to, word, kind, opens, mistake] of MISSAID)
    add(pieces, toHiragana(text), { text, mended, to, word, kind, opens, mistake });
  const please: Piece = { text: 'ください', to: 'M', word: 'ください', kind: 'act', opens: 'verb' };
  for (const text of ['ください', '下さい']) add(pieces, text, please);
  for (const text of ['ありがとう', 'ありがとうございます', 'ありがとうございました'])
    add(pieces, text, { text, to: 'M', word: 'ありがとう', kind: 'say', opens: 'verb' });
  return { pieces, similar, near, muted };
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
  const known = [...listWords(true), ...listWords(false)].find(
    (entry) => entry.word === word && VERBS.includes(entry.kind),
  );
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
