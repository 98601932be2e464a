import { COUNTERS, countedWords } from './counting';
import { formOf, type Piece } from './lexicon';
import type { MistakeId } from './mistakes';
import type { Part } from './parse';

/* What belongs to a verb, and with which small word. Each phrase is right with it, surely wrong, or can't be judged. */

export interface Phrase {
  noun: Part;
  /** The small word after it. */
  mark?: Part;
  /** は, を and others; nothing where it stands alone, `-` where something seems to be missing. */
  as: string;
  next?: Part;
  /** Which part of something: its top, its front. */
  isPosition?: boolean;
  /** Whether it belongs to the verb before can't be told. */
  isDoubtful?: boolean;
}

/** A verb, or whatever else something is said with. */
export interface Deed {
  head: Part;
  /** As dictionaries have it; the noun that する makes a verb. */
  word: string;
  /** What follows it, with other verbs after て. */
  rest: Part[];
  phrases: Phrase[];
  /** Made of a noun and する or できる. */
  isMade: boolean;
  /** Tells what a noun is like. */
  isBefore: boolean;
  next?: Part;
  isAsked: boolean;
}

export interface Mend {
  part: Part;
  mended: string;
  mistake: MistakeId;
}

/** Right, perhaps, surely wrong, or never meant. */
export type Verdict = boolean | Mend[] | 'never';

const among = (words: string) => {
  const all = new Set(words.split(' '));
  return (word: string) => all.has(word);
};

/* By what they take. */
const isLiked = among('好き 嫌い 大好き 大嫌い 上手 下手 得意 苦手 欲しい ほしい できる 分かる わかる 要る');
const isMet = among('乗る 会う 座る すわる 入る 迷う 着く 勝つ 似る 慣れる 気付く 参加 触れる 間に合う');
const isRoute = among(
  '歩く 走る 渡る わたる 通る 曲がる まがる 出る でる 降りる おりる 下りる 登る 飛ぶ 泳ぐ 離れる 進む 上がる 過ぎる 出発 抜ける 散歩 旅行 卒業 ドライブ ハイキング サイクリング 運転 ジョギング 観光 移る 越える 通う',
);
const isFelt = among(
  '吹く 休む 喜ぶ 悲しむ 間違う 笑う 踊る 謝る 喋る しゃべる 悩む 急ぐ 怒る 変わる ひく 向く 開く 終わる 暮らす 我慢 受かる 夢見る',
);
const isShared = among('結婚 離婚 けんか 喧嘩 デート 遊ぶ');
/* They end at a place. */
const isReaching = among(
  '入る 集まる 生まれる 落ちる 倒れる 消える 寝る 眠る 続く 慣れる 出る 変わる 起こる 合う 似る 役立つ 参加する 降る 会う 気付く 間に合う 走る 積もる 並ぶ 暮らす かかる',
);
/* One does them somewhere, and never to a place. */
const isDone = among(
  '食べる 飲む 読む 買う 習う 働く 遊ぶ 泳ぐ 待つ 歌う 見る 会う 撮る 取る 勉強 練習 料理 運動 洗濯 アルバイト 昼寝 買い物 食事 ダンス デート',
);
const hasNoPlace = among('食べる 飲む 遊ぶ 働く 勉強 会う 寝る');
/* It has its hour. */
const isPlanned = among(
  '行く 来る 帰る 会う 食べる 起きる 寝る 始まる 生まれる 出る 出かける 着く 買い物 飲む 働く',
);
/* Somebody is spoken to. */
const isAsked = among('質問 聞く 電話 連絡 相談 返事 挨拶 メール');
/* Time is. */
const isSpent = among('過ごす かける 使う 待つ');
const isGoing = among('行く 来る 帰る');
/* Up to a moment one can't go on with them. */
const isSudden = among('出す 返す 終わる 着く 来る 帰る 届ける 送る 払う 起きる 決める 始める 始まる 寝る');
/* Something is surely done to a thing. */
const isTaken = among(
  '食べる 飲む 読む 書く 買う 作る 見る 聞く 習う 使う 洗う 撮る 覚える 忘れる 借りる 貸す 送る 教える 勉強 練習 料理 待つ 弾く 描く 着る 盗む 落とす 捨てる 貰う もらう 撮影 さす 洗濯 掃除 予約 復習 研究 話す 無くす なくす',
);
const isCompared = among(
  '大きい 小さい 高い 安い 速い 早い 強い 重い 軽い 長い 難しい 易しい 新しい 古い 若い',
);
/* What a time can become. */
const takesTime = among('なる する 比べる 置く 残す 変える 変わる 間に合う 戻る 移る 回す');

/** What one does to something, and what happens by itself. */
const PAIRS =
  '開ける:あく 閉める:閉まる 消す:消える 点ける:点く つける:点く 止める:止まる 入れる:入る 出す:出る 壊す:壊れる 割る:割れる 折る:折れる 落とす:落ちる 変える:変わる 決める:決まる 直す:直る 集める:集まる 増やす:増える 減らす:減る 始める:始まる 見つける:見つかる 倒す:倒れる 育てる:育つ 沸かす:沸く 乾かす:乾く 並べる:並ぶ 続ける:続く'
    .split(' ')
    .map((pair) => pair.split(':') as [act: string, alone: string]);

/** Things that are used with verbs of their own. */
const OWN_VERBS: [things: RegExp, wrong: RegExp, right: string][] = [
  [/^帽子$/, /^(?:着る|履く|はく|付ける|つける)$/, 'かぶる'],
  [/^(?:眼鏡|めがね)$/, /^(?:着る|履く|はく|被る)$/, 'かける'],
  [/^(?:靴|靴下|ズボン|スカート|ジーンズ|ブーツ|サンダル|スニーカー)$/, /^(?:着る|被る|かぶる)$/, '履く'],
  [/^(?:窓|まど|ドア|戸)$/, /^開く$/, '開ける'],
  [/^(?:窓|まど|ドア|戸)$/, /^しまう$/, '閉める'],
  [/^薬$/, /^(?:食べる|取る)$/, '飲む'],
  [/^歯$/, /^(?:洗う|掃除)$/, '磨く'],
  [/^シャワー$/, /^(?:する|取る)$/, '浴びる'],
  [/^写真$/, /^(?:作る|する)$/, '撮る'],
  [/^風邪$/, /^(?:取る|する|持つ)$/, 'ひく'],
  [/^ネクタイ$/, /^着る$/, 'する'],
  [/^(?:電気|テレビ|エアコン)$/, /^(?:閉める|閉じる)$/, '消す'],
  [/^(?:電気|テレビ|エアコン)$/, /^開ける$/, 'つける'],
  [/^(?:傘|かさ)$/, /^(?:着る|つける)$/, 'さす'],
  [/^夢$/, /^(?:する|作る)$/, '見る'],
  [/^(?:電気|テレビ|エアコン)$/, /^(?:着く|付く|点く)$/, 'つける'],
  [/^(?:シャツ|セーター|服|コート|上着|Tシャツ|ドレス|着物)$/, /^(?:切る|履く|かぶる)$/, '着る'],
  [/^(?:水|お茶|コーヒー|紅茶|ビール|ワイン|ジュース|牛乳|お酒|お水)$/, /^食べる$/, '飲む'],
  [/^(?:ご飯|パン|ケーキ|肉|魚|野菜|果物|すし|寿司|ピザ)$/, /^飲む$/, '食べる'],
  [/^(?:音楽|ラジオ)$/, /^見る$/, '聞く'],
  [/^宿題$/, /^作る$/, 'する'],
  [/^(?:靴|帽子|コート)$/, /^外す$/, '脱ぐ'],
  [/^電話$/, /^(?:作る|呼ぶ)$/, 'かける'],
  [/^(?:ピアノ|ギター|バイオリン)$/, /^(?:する|遊ぶ|やる)$/, '弾く'],
  [/^(?:テニス|サッカー|野球|ゴルフ|ゲーム)$/, /^(?:遊ぶ|弾く)$/, 'する'],
];

const VEHICLES =
  /^(?:電車|バス|車|自転車|地下鉄|飛行機|新幹線|しんかんせん|タクシー|バイク|オートバイ|船|ふね|トラック)$/;
const FURNITURE = /^(?:テーブル|ベッド|机|つくえ|棚|本棚|かばん|鞄|箱|冷蔵庫|引き出し|ポケット)$/;
const ROADS = /^(?:道|通り|橋|川|角|坂|トンネル|道路|歩道)$/;
const SEATS = /^(?:いす|椅子|ソファ|席|ベンチ)$/;
export const POSITIONS = /^(?:上|下|中|前|後ろ|横|隣|となり|そば|近く)$/;
/** They do something by themselves. */
const FORCES =
  /^(?:魚|雨|雪|風|台風|地震|雷|火事|太陽|声|音|ロボット|番組|本|ほう|方|それ|これ|あれ|もの|物|こと|事|薬|試合|授業|歌|曲|チーム|バンド|クラス|グループ|キャラクター|スター)$/;
/** They come to somebody, and are told with する too. */
const SENSED = /^(?:匂い|におい|音|声|味|気|感じ|頭痛|香り|気持ち)$/;
const ME = /^(?:私|僕|俺)$/;
const ASKING = /^(?:だれ|誰|何|なに|どこ|どれ|どちら)$/;
const WHOEVER = /^(?:だれ|誰|何|なに)$/;

const PAST = /^(?:昨日|先週|先月|去年|おととい|一昨日|一昨年|昨夜|昨晩|夕べ|ゆうべ)$/;
const FUTURE = /^(?:明日|あさって|明後日|来週|来月|来年|再来週|再来年)$/;
const RELATIVE = /^(?:今日|今|毎.|今.|最近|さっき|将来)$/;
/** They are when something is done, not how long. */
const DATES = /曜日|^(?:誕生日|たんじょう日|.曜)$/;

const KANJI = /[\u3400-\u9fff]/;

export const wordOf = ({ piece, text }: Part) => piece?.word ?? text;
export const kindOf = ({ piece, counted }: Part): Piece['kind'] | 'number' | 'foreign' =>
  counted ? (/[時分月年日歳間週]$/.test(counted.sign) ? 'time' : 'number') : (piece?.kind ?? 'foreign');
const kindIn = ({ noun, isPosition }: Phrase) =>
  isPosition ? 'place' : wordOf(noun) === '前' ? 'time' : kindOf(noun);

const mend = (part: Part | undefined, mended: string, mistake: MistakeId): Mend[] | false =>
  !!part && [{ part, mended, mistake }];

const has = ({ rest }: Deed, ...texts: string[]) => rest.some(({ text }) => texts.includes(text));
const isNegative = (deed: Deed) =>
  has(deed, 'ません', 'ませんでした', 'ないで', 'ず', 'ずに', 'なきゃ', 'なくちゃ') ||
  [deed.head, ...deed.rest].some(
    ({ text, to }) => (to === 'K' && text.endsWith('な')) || /ない|ありません/.test(text),
  );
const isWish = ({ rest }: Deed) => rest.some(({ text, to }) => text === 'た' && to === 'K');
/** Somebody can do it, has it done or lets it be done: who does what is another question then. */
const isTurned = ({ head, rest }: Deed) =>
  [head, ...rest].some(
    ({ piece, to, text }) => piece?.isTurned || (to === 'R' && /^(?:ら?れ|さ?せ)$/.test(text)),
  );
const isLasting = ({ rest }: Deed) => rest.some(({ piece }) => piece?.word === 'いる');

/** Another verb, or another form of the same, where this one stands. */
function replace({ head, rest }: Deed, word: string, mistake: MistakeId, form?: string): Verdict {
  const isKana = !KANJI.test(head.text) || !KANJI.test(word);
  const next = rest[0];
  const made = formOf(word, isKana, head.to, next?.text ?? '', form);
  const first = !!made && mend(head, made.text, mistake);
  if (!first) return false;
  return made.isWhole && next ? [...first, { part: next, mended: '', mistake }] : first;
}

function object(phrase: Phrase, deed: Deed): Verdict {
  const { word, head, isMade, isBefore } = deed;
  const kind = kindIn(phrase);
  const thing = wordOf(phrase.noun);
  // These sound like verbs that take it.
  if (/^(?:いる|ある|要る|来る|生きる)$/.test(word) && kind !== 'place') return 'never';
  const own = OWN_VERBS.find(([things, wrong]) => things.test(thing) && wrong.test(word));
  if (own) return replace(deed, own[2], 'ownVerb');
  if (thing === 'ため') return mend(phrase.mark, 'に', 'mark');
  if (word === 'できる' && isMade) return true;
  if (/^(?:嘘|うそ)$/.test(thing)) return true;
  if (isLiked(word) && !has(deed, 'やす', 'にく', 'づら', 'がっ', 'がり'))
    return mend(phrase.mark, 'が', 'likes');
  if (isTurned(deed) || word === 'ください') return true;
  if (WHOEVER.test(thing) && isNegative(deed) && !deed.isAsked) return mend(phrase.mark, 'も', 'never');
  if (kind === 'place' && hasNoPlace(word)) return mend(phrase.mark, 'で', 'place');
  const isPlain = head.piece?.kind === 'deed' && !isMade;
  if (isPlain) {
    const end = deed.rest.find(({ text }) => text === 'です' || text === 'でした');
    return !!end && mend(end, end.text === 'です' ? 'します' : 'しました', 'does');
  }
  if (kind === 'person' && isAsked(word)) return mend(phrase.mark, 'に', 'mark');
  if (isRoute(word) || (isGoing(word) && (phrase.isPosition || ROADS.test(thing)))) return kind !== 'person';
  if (isGoing(word)) return mend(phrase.mark, 'に', 'goal');
  if (word === 'なる') return mend(phrase.mark, 'に', 'becomes');
  const isSaid = head.to === 'K' && deed.rest.length > 0 && /^(?:い|かった)$/.test(deed.rest[0]!.text);
  if (isSaid && !isBefore && !has(deed, 'がっ', 'がり')) return mend(phrase.mark, 'が', 'mark');
  if (phrase.noun.counted?.sign === '時間' && !isSpent(word)) return mend(phrase.mark, '', 'counting');
  if (isFelt(word) || word === 'する') return true;
  if (isMet(word)) return mend(phrase.mark, 'に', 'meets');
  if (isMade || ['act', 'say'].includes(head.piece?.kind ?? '')) return !isShared(word);
  if (head.piece?.kind === 'go' && kind === 'place') return mend(phrase.mark, 'に', 'goal');
  const act = PAIRS.find(([, alone]) => alone === word)?.[0];
  if (act && kind === 'thing') return replace(deed, act, 'pair');
  const isAlone =
    head.piece?.kind === 'live' &&
    kind === 'thing' &&
    !isBefore &&
    !deed.phrases.some(({ as }) => as === 'が');
  return isAlone ? mend(phrase.mark, 'が', 'mark') : head.piece?.kind === 'able';
}

function subject(phrase: Phrase, deed: Deed): Verdict {
  const { word, head, phrases, isBefore, isMade } = deed;
  const kind = kindIn(phrase);
  const thing = wordOf(phrase.noun);
  const isDoer =
    !(['thing', 'deed'].includes(kind) || (kind === 'place' && word === 'する')) ||
    VEHICLES.test(thing) ||
    FORCES.test(thing);
  if (has(deed, 'やす', 'にく', 'づら') || deed.rest.some(({ piece }) => piece?.word === 'くれる'))
    return true;
  // A cold is caught; winds play nothing.
  if (thing === '風' && /^(?:引く|弾く|ひく)$/.test(word)) return 'never';
  if (/^(?:行く|行ける|帰る)$/.test(word) && !isDoer && !isBefore) return thing === '天気' ? 'never' : false;
  if (word === 'できる' && phrase.noun.text === 'の') return mend(phrase.noun, 'こと', 'nominal');
  if (word === 'ある' && kind === 'person' && head.to === 'I') return mend(head, 'い', 'alive');
  if (word === 'いる' && head.to === 'R' && has(deed, 'ます', 'ません', 'ました', 'ませんでした')) {
    const isThing = kind === 'place' || !isDoer;
    if (isThing) return mend(head, 'あり', 'lifeless');
  }
  const isMissing = !phrases.some(({ as }) => /^[にと]$/.test(as));
  if (word === '会う' && kind === 'person' && isMissing && !isBefore && !deed.isAsked)
    return mend(phrase.mark, 'に', 'meets');
  const sensed = { 見る: '見える', 聞く: '聞こえる' }[word];
  const isSensed = sensed && !isWish(deed) && !isTurned(deed) && !isBefore && kind !== 'person';
  if (isSensed && (/^[声音]$/.test(thing) || phrases.some(({ as }) => as === 'から')))
    return replace(deed, sensed, 'pair');
  if (/^(?:空く|すく)$/.test(word) && !KANJI.test(head.text))
    return /^(?:お腹|おなか|電車|道|席|バス|店|手)$/.test(thing) || 'never';
  if (word === 'なる' && isWish(deed) && kind === 'person' && !phrases.some(({ as }) => as === 'に'))
    return mend(phrase.mark, 'に', 'becomes');
  if (isBefore || isTurned(deed) || isWish(deed)) return true;
  const isWhen =
    (DATES.test(thing) || /休み$|^週末$/.test(thing)) &&
    head.piece?.opens === 'verb' &&
    ['go', 'act'].includes(head.piece.kind);
  if (isWhen && !/^(?:来る|過ぎる|近付く|近づく)$/.test(word)) return mend(phrase.mark, 'に', 'when');
  if (word === '卒業') return kind === 'person' || mend(phrase.mark, 'を', 'mark');
  if (kind === 'place' && /^(?:行く|登る|帰る|出かける)$/.test(word)) return mend(phrase.mark, 'に', 'goal');
  if (
    (isMet(word) || word === '乗り換える') &&
    VEHICLES.test(thing) &&
    !phrases.some(({ as }) => as === 'に')
  )
    return mend(phrase.mark, 'に', 'meets');
  const isActive = head.piece?.kind === 'act' || isMade;
  const isKept = deed.rest.some(({ piece }) => piece?.word === 'ある');
  if (!isActive || isDoer || isKept || phrases.some(({ as }) => as === 'を')) return true;
  const alone = PAIRS.find(([act]) => act === word)?.[1];
  if (alone && isLasting(deed)) return replace(deed, alone, 'pair');
  const isDoing = word === 'する' && !SENSED.test(thing);
  return isTaken(word) || alone || isDoing ? mend(phrase.mark, 'を', 'object') : word === 'する';
}

function goal(phrase: Phrase, deed: Deed): Verdict {
  const { word, head, isBefore } = deed;
  const kind = kindIn(phrase);
  const thing = wordOf(phrase.noun);
  const isOther = deed.phrases.some((other) => /[がは]/.test(other.as) && !ME.test(wordOf(other.noun)));
  const giving = [head, ...deed.rest].find(({ piece }) => piece?.word === 'あげる');
  if (ME.test(thing) && isOther && giving) return mend(giving, giving.text.replace(/あげ$/, 'くれ'), 'gives');
  // From me others get nothing: I give it.
  const getting = word === 'もらう' && /^(?:もらい|もらっ[てた])$/.test(head.text);
  if (ME.test(thing) && isOther && getting)
    return mend(head, head.text.replace(/^もら(?:い|っ)/, 'くれ'), 'gives');
  const { next } = phrase;
  if (
    next &&
    /^(?:上|下|中|後ろ|横|隣|となり|そば)$/.test(wordOf(next)) &&
    /thing|place/.test(kind) &&
    !phrase.isPosition
  )
    return mend(phrase.mark, 'の', 'withNo');
  if (kind === 'person' && word === '行く' && !/医者/.test(thing) && !isTurned(deed) && !has(deed, 'に'))
    return mend(phrase.mark, 'と', 'mark');
  const isAlone =
    phrase.noun.counted?.sign === '人' && /^(?:行く|来る|住む|食べる|帰る|する|旅行|勉強)$/.test(word);
  if (isAlone) return mend(phrase.mark, 'で', 'mark');
  if (/語$/.test(thing) && /^(?:話す|書く|言う|読む)$/.test(word)) return mend(phrase.mark, 'で', 'means');
  if (kind === 'person') {
    if (isShared(word)) return mend(phrase.mark, 'と', 'mark');
    // One does them alone.
    return (
      !/^(?:食べる|飲む|寝る|起きる|歩く|走る|泳ぐ|働く)$/.test(word) || isTurned(deed) || has(deed, 'に')
    );
  }
  if (kind === 'time') {
    const isUntil = deed.phrases.some(({ as, noun }) => as === 'から' && kindOf(noun) === 'time');
    if (isUntil) return mend(phrase.mark, 'まで', 'mark');
    if (phrase.noun.counted?.sign === '時間' && isSudden(word))
      return mend(phrase.noun, phrase.noun.text.replace(/間$|かん$/, ''), 'counting');
    if (!RELATIVE.test(thing) && !PAST.test(thing) && !FUTURE.test(thing)) return true;
    return takesTime(word) || mend(phrase.mark, '', 'day');
  }
  if (/^(?:箸|スプーン|フォーク|ナイフ)$/.test(thing) && word === '食べる')
    return mend(phrase.mark, 'で', 'means');
  if (isDone(word) && !isTurned(deed) && !has(deed, 'に')) {
    if (kind === 'place' && !isBefore) return mend(phrase.mark, 'で', 'place');
    const isObject =
      /^(?:食べる|飲む|読む|買う|見る|習う)$/.test(word) &&
      !deed.phrases.some(({ as }) => /^[をがも]$/.test(as));
    if (isObject && kind === 'thing' && !VEHICLES.test(thing)) return mend(phrase.mark, 'を', 'object');
    return word === '会う' || (kind !== 'place' && !VEHICLES.test(thing));
  }
  if (VEHICLES.test(thing) && /^(?:行く|来る|帰る|通う)$/.test(word)) return mend(phrase.mark, 'で', 'means');
  const isAlong = ROADS.test(thing) && /^(?:渡る|わたる|歩く|通る)$/.test(word);
  if (isAlong || (word === '出る' && /^(?:家|うち|部屋)$/.test(thing)))
    return mend(phrase.mark, 'を', 'mark');
  if (/^(?:降りる|おりる)$/.test(word) && thing === '駅') return mend(phrase.mark, 'で', 'mark');
  if (word === 'かかる' && kind === 'place' && deed.phrases.some(({ as }) => as === 'から'))
    return mend(phrase.mark, 'まで', 'mark');
  if (word === '散歩' && kind === 'place') return mend(phrase.mark, 'を', 'mark');
  if (head.piece?.kind === 'live' && kind === 'place')
    return isReaching(word) || isMet(word) || (word === '生きる' && 'never');
  return head.piece?.opens !== 'noun' || kind !== 'place';
}

/** It is somewhere, and doesn't take place. */
const isKept = ({ noun }: Phrase) =>
  ['place', 'thing'].includes(kindOf(noun)) &&
  !/ところ|所|会|式|試|祭|仕事|約束|用|授業|テスト|パーティー|コンサート|イベント|地震|火事|事故|セール|映画|ドラマ|音楽|ダンス|ゲーム|花火|番組|それ|これ|こと|もの|物|何/.test(
    wordOf(noun),
  );

function spot(phrase: Phrase, deed: Deed): Verdict {
  const { word, phrases, isBefore } = deed;
  const kind = kindIn(phrase);
  const thing = wordOf(phrase.noun);
  const isThere =
    word === 'いる' &&
    kind === 'place' &&
    phrases.every(
      ({ as, noun }) =>
        noun === phrase.noun || /^[はも]?$/.test(as) || (as === 'が' && kindOf(noun) === 'person'),
    );
  const isFound =
    word === 'ある' &&
    (kind === 'place' || FURNITURE.test(thing)) &&
    phrases.some((other) => /^[がは]$/.test(other.as) && isKept(other));
  // Where it is done is told beside where it ends.
  if (phrases.some(({ as, noun }) => as === 'に' && kindOf(noun) !== 'time')) return true;
  if (isThere || isFound || /^(?:住む|勤める|つとめる)$/.test(word)) return mend(phrase.mark, 'に', 'living');
  if (word === '乗る' && VEHICLES.test(thing)) return mend(phrase.mark, 'に', 'meets');
  if (/^(?:降りる|おりる)$/.test(word) && VEHICLES.test(thing)) return mend(phrase.mark, 'を', 'mark');
  if (/^(?:座る|すわる)$/.test(word) && SEATS.test(thing)) return mend(phrase.mark, 'に', 'meets');
  if (word === '入る' && kind === 'place') return mend(phrase.mark, 'に', 'meets');
  const isDate = DATES.test(thing) || phrase.noun.counted?.sign === '時';
  if (isDate && (isPlanned(word) || (word === 'ある' && phrases.some(({ as }) => as === 'が'))))
    return mend(phrase.mark, 'に', 'when');
  const isGoal = kind === 'place' && !phrase.isPosition && isGoing(word) && !isBefore && !isTurned(deed);
  if (
    isGoal &&
    phrases.every(
      (other) => other === phrase || ['は', 'も', ''].includes(other.as) || kindOf(other.noun) === 'time',
    )
  )
    return mend(phrase.mark, 'に', 'goal');
  return isLiked(word) && /語$/.test(thing) ? mend(phrase.mark, 'が', 'likes') : true;
}

/** When it is done has to agree with the verb. */
function time(phrase: Phrase, deed: Deed): Verdict {
  const isPast = PAST.test(wordOf(phrase.noun));
  const { rest, head } = deed;
  const told = [head, ...rest];
  const wasDone = told.some(({ to, text }) => to === 'Y' || /した|かった|だった/.test(text));
  if (isPast === wasDone) return true;
  const last = rest.findLast(({ to }) => to === 'M');
  const isOpen =
    isLasting(deed) || has(deed, 'ん', 'よう', 'みたい', 'だ', 'から', 'か', 'の') || deed.isBefore;
  if (!last || isOpen || /^(?:なる|決める|決まる)$/.test(deed.word)) return false;
  const like = rest.find(({ text }) => text === 'い');
  if (isPast && head.to === 'K' && last.text === 'です' && like) return mend(like, 'かった', 'past');
  const changes: Record<string, string> = isPast
    ? { ます: 'ました', ません: 'ませんでした', です: 'でした' }
    : { ました: 'ます', ませんでした: 'ません', でした: 'です' };
  const changed = changes[last.text];
  return !!changed && mend(last, changed, isPast ? 'past' : 'future');
}

export const isDated = ({ noun }: Phrase) => PAST.test(wordOf(noun)) || FUTURE.test(wordOf(noun));

function topic(phrase: Phrase, deed: Deed): Verdict {
  const { head, rest, phrases, word } = deed;
  const thing = wordOf(phrase.noun);
  const isTold = rest.at(-1)?.text === 'です' && !ASKING.test(word);
  if (/^お(?:名前|国|仕事)$/.test(thing) && isTold)
    return mend(phrase.noun, phrase.noun.text.slice(1), 'honour');
  const isSaid = head.piece?.opens === 'verb' && rest.length === 1 && rest[0]!.text === 'ます';
  if (/^(?:趣味|しゅみ|夢)$/.test(thing) && isSaid) {
    const made = replace(deed, word, 'nominal', 'V');
    return made && [...(made as Mend[]), { part: rest[0]!, mended: 'ことです', mistake: 'nominal' }];
  }
  if (ASKING.test(thing) && phrase.mark?.text === 'は')
    return mend(phrase.mark, thing === 'どこ' && isGoing(word) ? 'に' : 'が', 'mark');
  const isAlone = phrases.every(({ as }) => !/^[がをも-]$/.test(as));
  if (word === 'ある' && kindOf(phrase.noun) === 'person' && isAlone && head.to === 'I')
    return mend(head, 'い', 'alive');
  const isWhere = phrases.some(({ noun, as }) => as === 'に' && wordOf(noun) === 'どこ');
  const isThing = ['thing', 'place'].includes(kindOf(phrase.noun)) && !VEHICLES.test(thing);
  if (word === 'いる' && isWhere && isThing && head.to === 'R' && rest[0]?.to === 'M')
    return mend(head, 'あり', 'lifeless');
  return true;
}

/** Nobody, nothing and hardly go with a verb that says so too. */
function never(deed: Deed): Verdict {
  if (isNegative(deed) || deed.isAsked) return true;
  const last = deed.rest.findLast(({ to }) => to === 'M');
  const changed = { ます: 'ません', ました: 'ませんでした' }[last?.text ?? ''];
  if (changed) return mend(last, changed, 'never');
  const like = deed.rest[0];
  if (deed.head.to === 'K' && like?.text === 'い' && last?.text === 'です')
    return mend(like, 'くない', 'never');
  return deed.head.to === 'Q' && last?.text === 'です' && mend(last, 'じゃないです', 'never');
}

export function judge(phrase: Phrase, deed: Deed): Verdict {
  const { as, noun, mark } = phrase;
  const { head, word, rest } = deed;
  if (as === 'の') return deed.isBefore;
  if (wordOf(noun) === 'まだ') return true;
  if (/^(?:全然|ぜんぜん)$/.test(wordOf(noun)) && head.piece?.opens !== 'verb') return true;
  if (wordOf(noun) === 'とても') {
    const isHardly = isNegative(deed) && ['K', 'Q'].includes(head.to) && head.piece?.opens === 'adjective';
    return !isHardly || mend(noun, 'あまり', 'never');
  }
  // Nobody, nothing and nowhere are questions with も.
  const isNone = ASKING.test(wordOf(noun)) && !deed.isBefore && isNegative(deed) && !deed.isAsked && mark;
  if (isNone && /^[がを]$/.test(mark.text)) return mend(mark, 'も', 'never');
  if (isNone && /^[にへ]$/.test(mark.text)) return mend(mark, `${mark.text}も`, 'never');
  if (as === 'しか') return never(deed);
  if (
    noun.piece?.opens === 'adverb' ||
    (mark?.text === 'も' && WHOEVER.test(wordOf(noun))) ||
    (/^[にへ]も$/.test(mark?.text ?? '') && ASKING.test(wordOf(noun)))
  )
    return never(deed);
  if (as === '-') {
    const isDenied = word === 'ある' && kindOf(noun) === 'person' && has(deed, 'ません', 'ませんでした');
    return isDenied ? mend(head, `じゃ${head.text}`, 'noun') : !rest.some(({ to }) => to === 'M');
  }
  if (['', 'は', 'も'].includes(as) && isDated(phrase)) return time(phrase, deed);
  // An hour needs its small word, or is counted.
  if (
    !as &&
    (noun.counted?.sign === '時' || noun.piece?.word === '何時') &&
    phrase.next?.start === noun.end &&
    phrase.next.text !== '、'
  )
    return false;
  if (as === 'は') return topic(phrase, deed);
  if (as === 'を') return object(phrase, deed);
  if (as === 'が') return subject(phrase, deed);
  if (
    /^[とに]$/.test(as) &&
    kindOf(noun) === 'person' &&
    word === '合う' &&
    KANJI.test(head.text) &&
    head.to === 'I'
  )
    return mend(head, '会い', 'spelling');
  const isThought = as === 'と' && mark?.text === 'と' && word === '思う' && mark.end === head.start;
  if (isThought && ['person', 'thing', 'place', 'time'].includes(kindOf(noun)))
    return mend(mark, 'だと', 'noun');
  // With は after them they may be meant otherwise.
  if (mark?.text !== as) return true;
  if (as === 'に') return goal(phrase, deed);
  if (as === 'で') return spot(phrase, deed);
  if (as === 'へ') return head.piece?.kind !== 'act' || /^(?:送る|出す|持つ|連れる|運ぶ|届ける)$/.test(word);
  if (
    as === 'から' &&
    head.to === 'K' &&
    isCompared(word) &&
    /person|thing|place/.test(kindOf(noun)) &&
    !FORCES.test(wordOf(noun))
  )
    return mend(mark, 'より', 'mark');
  const isLong = /^(?:待つ|働く|勉強|寝る|いる|遊ぶ)$/.test(word);
  if (mark?.text === 'までに' && isLong && !isTurned(deed)) return mend(mark, 'まで', 'mark');
  if (as === 'まで' && kindOf(noun) === 'time' && isSudden(word) && word !== '寝る')
    return isNegative(deed) || isTurned(deed) || isLasting(deed) || mend(mark, 'までに', 'mark');
  return true;
}

/** They sound alike, and are written by what they are said of. */
const ALIKE: [word: string, things: RegExp, written: string][] = [
  ['暑い', /^(?:スープ|お茶|コーヒー|お湯|水|料理|ご飯|お風呂|ラーメン)$/, '熱'],
  ['熱い', /^(?:日|夏|今日|昨日|天気|部屋|国|町)$/, '暑'],
  ['早い', /^(?:車|電車|バス|新幹線|自転車|飛行機)$/, '速'],
];

/** One cuts them, and wears none. */
const CUT =
  /^(?:野菜|肉|魚|パン|果物|りんご|ケーキ|髪|紙|木|玉ねぎ|にんじん|トマト|すいか|爪|ピザ|チーズ|レモン)$/;

/** What the verb itself can't say so. */
export function judgeDeed({ head, word, rest, phrases, next, isBefore }: Deed): Verdict {
  const [is, not] = rest;
  const isTold = !rest.some(({ text }) => text.endsWith('か') || text === 'ね');
  if (word === 'お元気' && isTold && !phrases.length) return mend(head, head.text.slice(1), 'honour');
  if (word === '知る' && is?.piece?.word === 'いる' && not?.text === 'ません' && head.to === 'T') {
    return [
      { part: head, mended: KANJI.test(head.text) ? '知り' : 'しり', mistake: 'form' },
      { part: is, mended: '', mistake: 'form' },
    ];
  }
  // Whoever can do it already needs no other ending for it.
  if (
    (head.piece?.isTurned || head.piece?.kind === 'able') &&
    is?.text === 'られ' &&
    /[えけせてねへめれげべぺ]$/.test(head.text) &&
    !/[さ]せ$|され$/.test(head.text)
  )
    return mend(is, '', 'form');
  const alike = ALIKE.find(
    ([as, things]) =>
      word === as &&
      things.test(
        wordOf(
          next && isBefore ? next : (phrases.findLast((each) => /^[はが]$/.test(each.as))?.noun ?? head),
        ),
      ),
  );
  if (alike && KANJI.test(head.text)) return mend(head, alike[2], 'spelling');
  const isKana = !KANJI.test(head.text);
  const hasThing = phrases.some(({ as }) => /^[をがは]$/.test(as));
  const isMany = word === '多い' && isBefore && is?.text === 'い' && !phrases.length;
  if (
    isMany &&
    next &&
    /^(?:person|place|thing)$/.test(kindOf(next)) &&
    !/^(?:ほう|方|もの)$/.test(wordOf(next))
  )
    return [
      { part: head, mended: `${head.text}くの`, mistake: 'form' },
      { part: is, mended: '', mistake: 'form' },
    ];
  // Nobody asks somebody to be able to.
  const canDo = head.piece?.isTurned && !/[さ]せ$|され$/.test(head.text);
  if (canDo && is?.text === 'て' && /^(?:ください|下さい)$/.test(not?.text ?? '')) return 'never';
  // What sounds like them is meant.
  if (isKana && word === '着る' && phrases.some(({ as, noun }) => as === 'を' && CUT.test(wordOf(noun))))
    return 'never';
  if (isKana && head.text === 'かえ' && !phrases.some(({ as }) => /^[をがは]$/.test(as))) return 'never';
  if (
    word === '降る' &&
    !isKana &&
    !phrases.some(({ noun }) => /^(?:雨|雪|雷|あめ|ゆき)$/.test(wordOf(noun)))
  )
    return 'never';
  const wisher = phrases.find(
    ({ as, noun }) =>
      as === 'は' &&
      kindOf(noun) === 'person' &&
      !/^(?:私|僕|俺|あなた|だれ|誰|私たち|僕たち|みんな|皆)$/.test(wordOf(noun)),
  );
  const wish = rest.findIndex(({ text }) => text === 'い');
  const isWished = word === '欲しい' || rest[wish - 1]?.text === 'た';
  // What others want is told otherwise, though not by everybody.
  if (wisher && hasThing && isWished && rest[wish + 1]?.text === 'です' && rest.length === wish + 2)
    return false;
  if (word === '知る' && head.to === 'I' && is?.text === 'ます')
    return [
      { part: head, mended: KANJI.test(head.text) ? '知って' : 'しって', mistake: 'form' },
      { part: is, mended: 'います', mistake: 'form' },
    ];
  const given = phrases.find(({ as }) => as === 'に')?.noun;
  const isFromMe =
    word === 'くれる' &&
    given &&
    kindOf(given) === 'person' &&
    !/^(?:私|僕|俺|妹|弟|娘|息子|子供|母|父|家族)$/.test(wordOf(given));
  if (isFromMe && !phrases.some(({ as }) => /^[がは]$/.test(as)))
    return mend(head, head.text.replace(/くれ$/, 'あげ'), 'gives');
  const isStill = phrases.some(({ noun }) => wordOf(noun) === 'まだ');
  if (isStill && ['ました', 'ませんでした'].includes(rest[0]?.text ?? '')) return false;
  // Where somebody lives is told as something that goes on.
  return !(word === '住む' && is?.text === 'ます' && !phrases.some(isDated));
}

/** What a word can't be beside the one before it. */
export function judgeNext(part: Part, before: Part | undefined): Mend[] {
  const word = wordOf(part);
  const day =
    before?.counted?.sign === '月' &&
    (part.counted?.sign === 'つ' || part.text === 'いちにち') &&
    part.counted?.number;
  const sound = day && countedWords().find((each) => each.number === day && each.sign === '日')?.text;
  if (sound) return [{ part, mended: sound, mistake: 'counting' }];
  const age = before?.counted && !before.counted.sign && /^(?:年|歳)$/.test(word) && before.counted.number;
  const aged = age && countedWords().find((each) => each.number === age && each.sign === '歳')?.text;
  return aged
    ? [
        { part: before, mended: aged, mistake: 'counting' },
        { part, mended: '', mistake: 'counting' },
      ]
    : [];
}

/** Before まえ nothing has been done yet, and before あと it has. */
export function judgeOrder(deed: Deed): Mend[] {
  const { head, rest, next } = deed;
  // How it is done is a noun.
  const object = deed.phrases.find(({ as }) => as === 'を')?.mark;
  if (object && /^(?:かた|方)$/.test(rest[0]?.text ?? ''))
    return [{ part: object, mended: 'の', mistake: 'withNo' }];
  // What one can do is no aim by itself.
  const isAble = head.piece?.isTurned || head.piece?.kind === 'able';
  if (next && wordOf(next) === 'ため' && isAble && /^る?$/.test(rest.map(({ text }) => text).join('')))
    return [{ part: next, mended: 'よう', mistake: 'mark' }];
  const form = next && { 前: 'V', 後: 'Y' }[wordOf(next)];
  const last = rest.at(-1) ?? head;
  if (
    !form ||
    head.piece?.opens !== 'verb' ||
    rest.length > 1 ||
    !['V', 'Y'].includes(last.to) ||
    last.to === form
  )
    return [];
  const made =
    head.to === 'R'
      ? mend(last, form === 'V' ? 'る' : 'た', 'order')
      : replace(deed, wordOf(head), 'order', form);
  return Array.isArray(made) ? made : [];
}

/** What somebody or something is said to be. */
export function judgeNoun({ head: noun, rest, phrases }: Deed, before?: Part): Mend[] {
  if ((noun.piece?.opens ?? 'noun') !== 'noun' || !rest.some(({ text }) => text === 'です')) return [];
  if (noun.text === 'なに') return [{ part: noun, mended: 'なん', mistake: 'spelling' }];
  const about = phrases.find(({ as }) => as === 'は')?.noun;
  const title = rest.find(({ text }) => text === 'さん');
  const isOwn =
    about && /^(?:私|僕|俺|名前)$/.test(wordOf(about)) && phrases.length === 1 && before?.to !== 'の';
  const mends =
    (title && isOwn && mend(title, '', 'oneself')) ||
    (noun.counted?.sign === '年' &&
      about &&
      kindOf(about) === 'person' &&
      mend(noun, noun.text.replace(/年$/, '歳').replace(/ねん$/, 'さい'), 'counting')) ||
    (noun.piece &&
      /^(?:だれ|誰)$/.test(noun.piece.word) &&
      about &&
      kindOf(about) === 'thing' &&
      !FORCES.test(wordOf(about)) &&
      mend(rest[0], `の${rest[0]!.text}`, 'withNo'));
  return mends || [];
}

/** How things are counted: the usual way first. */
const COUNTED: [things: RegExp, signs: string[]][] = [
  [/^(?:犬|猫|ねこ|鳥|うさぎ|虫|金魚|熊|猿|羊|亀|ハムスター|ペット|子犬|子猫|豚|牛|馬)$/, ['匹', '頭', '羽']],
  [/^(?:本|雑誌|辞書|教科書|ノート|小説|漫画|マンガ)$/, ['冊']],
  [/^(?:紙|切手|写真|シャツ|皿|お皿|CD|DVD|チケット|切符|はがき|葉書|カード|Tシャツ)$/, ['枚', 'つ', '種類']],
  [/^(?:車|自転車|バス|パソコン|テレビ|カメラ|バイク|コンピューター)$/, ['台']],
  [/^(?:ペン|鉛筆|傘|かさ|ボールペン|バナナ|花)$/, ['本', 'つ', '種類']],
  [/^(?:水|お茶|コーヒー|紅茶|ビール|ワイン|ジュース|牛乳|お酒|日本酒)$/, ['杯', '本', 'つ', '缶', '種類']],
];
const OF_THINGS = ['つ', '個', '枚', '本', '冊', '台', '匹', '杯', '人'];

export function recount(counted: Part, of: Part): Mend[] | false {
  const { sign, number } = counted.counted!;
  const signs =
    COUNTED.find(([things]) => things.test(wordOf(of)))?.[1] ??
    (kindOf(of) === 'person' ? ['人', '名'] : undefined);
  if (!signs) return ['匹', '人'].includes(sign) ? false : [];
  if (signs.includes(sign) || !OF_THINGS.includes(sign)) return [];
  // Whatever it is can be counted like a thing, though few would.
  if (['つ', '個'].includes(sign) && !['匹', '人'].includes(signs[0]!)) return false;
  const isSigned = Number.isNaN(number);
  const written = /^[\d一二三四五六七八九十何]+/.exec(counted.text)?.[0] ?? '';
  const isKana = /[ぁ-ん]$/.test(counted.text) && /^\d/.test(counted.text);
  const sound = countedWords().find(
    (each) => each.number === Number(written) && each.sign === signs[0],
  )?.text;
  const mended = isSigned
    ? written +
      (isKana && sound
        ? sound.slice(-(COUNTERS.find((each) => each.sign === signs[0])?.sound.length ?? 2))
        : signs[0])
    : countedWords().find((each) => each.number === number && each.sign === signs[0])?.text;
  return mended ? mend(counted, mended, 'counting') || [] : [];
}
