import { lasting } from './deeds';
import { toHiragana } from './dictionary';
import { formOf, getLexicon } from './lexicon';
import type { Part } from './parse';
import {
  among,
  ASKING,
  DATES,
  type Deed,
  FUTURE,
  has,
  isDated,
  isLasting,
  isMoment,
  isNegative,
  isTurned,
  isWish,
  KANJI,
  kindIn,
  kindOf,
  ME,
  type Mend,
  mend,
  PAST,
  type Phrase,
  RELATIVE,
  replace,
  sortsOf,
  type Verdict,
  wordOf,
} from './phrases';
import { endsAt, HOMOPHONES, isSaidOf, ownDeedOf, ownVerbOf, PAIRS, takes } from './usage';

/* What belongs to a verb, and with which small word. Each phrase is right with it, surely wrong, or can't be judged. */

/** For anything. */
const THANKS = 'ありがとう';

/* By what they take. */
const isLiked = among(
  '好き 嫌い 大好き 大嫌い 上手 下手 得意 苦手 欲しい ほしい できる 分かる わかる 要る 足りる 見える 聞こえる 見つかる',
);
const isMet = among('乗る 会う 座る すわる 入る 迷う 着く 勝つ 似る 慣れる 気付く 参加 触れる 間に合う');
const isRoute = among(
  '回る まわる 歩く 走る 渡る わたる 通る 曲がる まがる 出る でる 降りる おりる 下りる 登る 上る 昇る 下る 飛ぶ 泳ぐ 離れる 進む 上がる 過ぎる 出発 抜ける 散歩 旅行 卒業 ドライブ ハイキング サイクリング 運転 ジョギング 観光 移る 越える 通う',
);
const isFelt = among(
  '見上げる 見下ろす 振り返る 追いかける 吹く 休む 喜ぶ 悲しむ 間違う 笑う 踊る 謝る 喋る しゃべる 悩む 急ぐ 怒る ひく 向く 開く 終わる 暮らす 我慢 受かる 夢見る',
);
const isShared = among('結婚 離婚 けんか 喧嘩 デート 遊ぶ');
const isGotOff = among('降りる おりる 下りる');
/* Nobody does them to somebody. */
const isSuffered = among('盗む 踏む 叱る 殴る 噛む 褒める');
/* One does them somewhere, and never to a place. */
const isDone = among(
  '食べる 飲む 読む 買う 習う 働く 遊ぶ 泳ぐ 待つ 歌う 見る 会う 撮る 取る 勉強 練習 料理 運動 洗濯 アルバイト 昼寝 買い物 食事 ダンス デート',
);
const hasNoPlace = among('食べる 飲む 遊ぶ 働く 勉強 会う 寝る');
/* Somebody is spoken to. */
const isAsked = among('質問 聞く 電話 連絡 相談 返事 挨拶 メール');
/* Time is. */
const isSpent = among('過ごす かける 使う 待つ');
const isGoing = among('行く 来る 帰る');
/* Up to a moment one can't go on with them. */
const isSudden = among('出す 返す 終わる 着く 来る 帰る 届ける 送る 払う 起きる 決める 始める 始まる 寝る');
/* Something is surely done to a thing. */
const isTaken = among(
  '割る 折る 破る 食べる 飲む 読む 書く 買う 作る 見る 聞く 習う 使う 洗う 撮る 覚える 忘れる 借りる 貸す 送る 教える 勉強 練習 料理 待つ 弾く 描く 着る 盗む 落とす 捨てる 貰う もらう 撮影 さす 洗濯 掃除 予約 復習 研究 話す 無くす なくす 持つ 開ける 閉める 消す 付ける 点ける つける 入れる 出す 置く 切る 売る 返す 渡す 探す 見つける 選ぶ 決める 調べる 直す 壊す 拾う 運ぶ 飼う 育てる 払う 歌う 吸う 押す 脱ぐ 履く はく 被る かぶる かける 掛ける 始める 手伝う 呼ぶ 焼く 磨く 浴びる 止める 集める 変える 上げる 下げる 見せる する 楽しむ 始める 準備 注文 説明 紹介 運転 やめる',
);
/** A day or an hour can be thought of. */
const isTimeTaken = among(
  '取る 過ごす 待つ 過ぎる 使う 決める 変える 聞く 知る 教える 覚える 忘れる 選ぶ 楽しむ 予約 祝う 迎える 間違える 書く 調べる 思い出す 考える 言う 伝える 確認 数える 見る 避ける 間違う 表す',
);
/** It can be over by then, or until then. */
const isEnding = among(
  '終わる 閉まる やめる 辞める なる 切れる 終える 閉める 退職 卒業 過ぎる 引退 済む できる 足りる 帰る',
);
/* What a time can become. */
const takesTime = among('なる する 比べる 置く 残す 変える 変わる 間に合う 戻る 移る 回す');

const RIDDEN =
  /^(?:電車|バス|車|自転車|地下鉄|飛行機|新幹線|しんかんせん|タクシー|バイク|オートバイ|船|ふね|トラック|自動車|汽車|エレベーター)$/;
const FURNITURE = /^(?:テーブル|ベッド|机|つくえ|棚|本棚|かばん|鞄|箱|冷蔵庫|引き出し|ポケット)$/;
const ROADS = /^(?:道|通り|橋|川|角|坂|トンネル|道路|歩道)$/;
const SEATS = /^(?:いす|椅子|ソファ|席|ベンチ)$/;
/** They do something by themselves. */
const FORCES =
  /^(?:雨|雪|風|台風|地震|雷|火事|太陽|光|明かり|日|ロボット|番組|ほう|方|チーム|バンド|クラス|グループ|政府|全員)$/;
/** Places where people act together. */
const COMPANIES =
  /^(?:ど|こ|そ|あ)(?:っち|ちら)$|会社|学校|大学|高校|店|国|[屋局館場所社]$|警察|銀行|レストラン|ホテル/;
/** They come to somebody, and are told with する too. */
const SENSED = /^(?:匂い|におい|味|気|感じ|頭痛|香り|気持ち|めまい|寒気|吐き気|予感|思い)$|[音声]$/;
/** Another word that sounds like this one may be meant, which is judged by itself. */
const unlikely = ({ head }: Deed): Verdict => {
  const others = getLexicon().pieces.get(toHiragana(head.text)) ?? [];
  return others.some(({ word, opens }) => opens === 'verb' && word !== head.piece?.word) ? 'never' : false;
};

/** Another thing that sounds like it may be meant. */
const isMistaken = ({ piece }: Part) => !!piece && HOMOPHONES.some((group) => group.includes(piece.word));

/** What is done at a place, with a tool or together with somebody isn't done to them. */
function instead(phrase: Phrase, deed: Deed): Verdict {
  if (isMistaken(phrase.noun)) return 'never';
  const sorts = sortsOf(phrase.noun);
  const isActive = deed.isMade || deed.head.piece?.kind === 'act';
  const has = (sort: string) => sorts.includes(sort);
  const other = unlikely(deed);
  if (!isActive || isTurned(deed) || other || deed.word === 'する') return other;
  if (has('place') || has('land') || has('tool') || has('ride')) return mend(phrase.mark, 'で', 'place');
  return unlikely(deed);
}

function object(phrase: Phrase, deed: Deed): Verdict {
  const { word, head, isMade, isBefore } = deed;
  const kind = kindIn(phrase);
  const thing = wordOf(phrase.noun);
  const sorts = sortsOf(phrase.noun);
  // Somebody is shown, told or lent something.
  const next = deed.phrases[deed.phrases.indexOf(phrase) + 1];
  const isGivenIt = kind === 'person' && next?.as === 'を' && kindOf(next.noun) !== 'person';
  if (isGivenIt && !isTurned(deed) && (isHelped(deed) || endsAt('person', word)))
    return mend(phrase.mark, deed.rest.some(({ piece }) => piece?.word === 'くれる') ? 'が' : 'に', 'mark');
  // It is done, not by itself.
  const isDoneTo = head.piece?.isTurned && PAIRS.some(([act, by]) => act === word && by === `${head.text}る`);
  if (isDoneTo && /^(?:ました|て)$/.test(deed.rest[0]?.text ?? '')) return replace(deed, word, 'pair', 'I');
  const isKeen = word === 'ある' && deed.phrases.some(({ noun }) => wordOf(noun) === '興味');
  if (isKeen && thing !== '興味') return mend(phrase.mark, 'に', 'mark');
  const isThere = /^(?:いる|ある)$/.test(word) && /^(?:い|あり)$/.test(head.text) && deed.rest[0]?.to === 'M';
  if (isThere && phrase.mark!.end === head.start) return mend(phrase.mark, 'が', 'mark');
  if (word === '来る' && kind === 'person' && KANJI.test(head.text)) return mend(phrase.mark, 'が', 'mark');
  // These sound like verbs that take it.
  if (/^(?:いる|ある|要る|来る|生きる)$/.test(word) && kind !== 'place') return 'never';
  const own = ownVerbOf(thing, sorts, word);
  if (own && !isTurned(deed)) {
    const made = replace(deed, own.right, 'ownVerb');
    return made && own.mark
      ? [...(made as Mend[]), { part: phrase.mark!, mended: own.mark, mistake: 'ownVerb' }]
      : made;
  }
  const isAskedOf =
    phrase.noun.piece?.word === '質問' && word === '聞く' && deed.phrases.some(({ as }) => as === 'に');
  if (isAskedOf) return replace(deed, 'する', 'ownVerb');
  if (isMoment(phrase) && !isTimeTaken(word) && !isTurned(deed)) return mend(phrase.mark, 'に', 'when');
  if (thing === 'ため') return mend(phrase.mark, 'に', 'mark');
  if (word === 'する' && !deed.isShaped && /^(?:匂い|におい|音|香り|味)$/.test(thing))
    return mend(phrase.mark, 'が', 'mark');
  if (word === 'する' && (deed.isShaped || deed.phrases.some(({ as }) => /^[にと]$/.test(as)))) return true;
  if (word === 'できる' && isMade) return true;
  if (/^(?:嘘|うそ)$/.test(thing) || (thing === '口' && word === '聞く')) return true;
  if (has(deed, 'がっ', 'がり', 'っぱなし', '間違え') || looksSo(deed)) return true;
  const isEasy = has(deed, 'やす', 'にく', 'づら');
  if (isEasy && thing === '風邪') return true;
  // Flowers bloom by themselves.
  if (/^(?:咲く|鳴る|始まる)$/.test(word) && isSaidOf(word, sorts) && !isTurned(deed) && !isBefore)
    return mend(phrase.mark, 'が', 'mark');
  if (/^(?:結婚|離婚)$/.test(word) && kind === 'person') return mend(phrase.mark, 'と', 'mark');
  if (/^(?:寝る|眠る)$/.test(word) && /furniture|seat/.test(sorts.join()))
    return mend(phrase.mark, 'で', 'place');
  if (isLiked(word) && (deed.isShaped || looksSo(deed) || deed.phrases.some(({ as }) => as === 'が')))
    return true;
  // Not everybody minds.
  if (isEasy && !isBefore) return false;
  if (isLiked(word)) return mend(phrase.mark, 'が', 'likes');
  const isPassive =
    deed.rest.some(({ text }) => text === 'られ' || text === 'れ') ||
    /[かがさたなばまらわ]れ$/.test(head.text);
  if (isPassive && isSuffered(word) && kind === 'person') return mend(phrase.mark, 'に', 'mark');
  const helping = deed.rest.find(({ piece }) => piece?.word === 'あげる');
  if (ME.test(thing) && helping) return mend(helping, helping.text.replace(/あげ$/, 'くれ'), 'gives');
  if (isTurned(deed) || word === 'ください') return true;
  if (WHOEVER.test(thing) && isNegative(deed) && !deed.isAsked) return mend(phrase.mark, 'も', 'never');
  if (kind === 'place' && hasNoPlace(word)) return mend(phrase.mark, 'で', 'place');
  const isPlain = head.piece?.kind === 'deed' && !isMade;
  if (isPlain) {
    const end = deed.rest.find(({ text }) => text === 'です' || text === 'でした');
    return !!end && mend(end, end.text === 'です' ? 'します' : 'しました', 'does');
  }
  if (kind === 'person' && isAsked(word)) return mend(phrase.mark, 'に', 'mark');
  if (
    (isRoute(word) && takes(word, sorts) !== false) ||
    (isGoing(word) && (phrase.isPosition || ROADS.test(thing)))
  )
    return kind !== 'person';
  // What is said sounds like it.
  if (kind !== 'place' && /^いっ/.test(head.text)) return 'never';
  if (isGoing(word)) return mend(phrase.mark, kind === 'person' ? 'と' : 'に', 'goal');
  if (/^(?:混む|込む)$/.test(word)) return mend(phrase.mark, 'が', 'mark');
  if (word === 'なる' && deed.phrases.some(({ noun }) => wordOf(noun) === 'ごちそう')) return true;
  if (word === 'なる')
    return deed.isShaped ? mend(phrase.mark, 'が', 'mark') : mend(phrase.mark, 'に', 'becomes');
  const isSaid =
    (head.to === 'K' && /^(?:い|かった)$/.test(deed.rest[0]?.text ?? '')) ||
    (head.to === 'Q' && deed.rest[0]?.to === 'M');
  // That is what somebody thinks of them.
  if (isSaid && /^(?:と|って)$/.test(deed.rest.at(-1)?.text ?? '')) return true;
  if (isSaid && !isBefore && !has(deed, 'がっ', 'がり')) return mend(phrase.mark, 'が', 'mark');
  if (/^(?:時間|分|日間|週間|か月|ヶ月)$/.test(phrase.noun.counted?.sign ?? '') && !isSpent(word))
    return mend(phrase.mark, '', 'counting');
  if (takes(word, sorts) === false) return instead(phrase, deed);
  if (isFelt(word) || word === 'する') return true;
  if (isMet(word)) return mend(phrase.mark, 'に', 'meets');
  if (isMade || ['act', 'say'].includes(head.piece?.kind ?? ''))
    return takes(word, sorts) === false ? instead(phrase, deed) : !isShared(word);
  if (head.piece?.kind === 'go' && kind === 'place') return mend(phrase.mark, 'に', 'goal');
  const act = PAIRS.find(([, alone]) => alone === word)?.[0];
  if (act && /^(?:thing|deed)$/.test(kind)) return replace(deed, act, 'pair');
  const isAlone =
    head.piece?.kind === 'live' &&
    kind === 'thing' &&
    !isBefore &&
    !deed.phrases.some(({ as }) => as === 'が');
  return isAlone ? mend(phrase.mark, 'が', 'mark') : head.piece?.kind === 'able';
}

/** と tells what is said, or what something is compared with. */
export const isSaying = among(
  '言う 思う 呼ぶ 書く 聞く 答える 考える 申す おっしゃる 読む 感じる 信じる 伝える 約束 話す 教える 知る 説明 尋ねる 叫ぶ 申し上げる 願う 祈る 分かる 頼む 注意 する 決める 決心 笑う 泣く 怒る 喜ぶ 断る 謝る 心配 期待 気付く 思い出す 思いつく 勘違い 誤解 励ます 返事 質問 相談 宣言 勧める 誘う 提案 認める 聞こえる 見える 騒ぐ 電話 メール',
);
const isAlike = among('違う 似る 比べる 合う 同じ ぶつかる 混ぜる 交換 換える');

/** As if one wanted it. */
const looksSo = ({ head, rest }: Deed) => /^[KIR]$/.test(head.to) && rest[0]?.text === 'そう';

/** With が, what one reaches or meets. */
const REACHED =
  /^(?:引っ越す|通う|乗る|乗れる|会う|会える|行く|行ける|登る|登れる|帰る|入る|住む|泊まる|座る|触る|参加|着く)$/;

function subject(phrase: Phrase, deed: Deed): Verdict {
  const { word, head, phrases, isBefore, isMade } = deed;
  const kind = kindIn(phrase);
  const thing = wordOf(phrase.noun);
  // What is asked in it has a subject of its own.
  if (phrase.next && /^(?:いつ|どこ|どれ|だれ|誰|何|なに)か?$/.test(phrase.next.text) && !deed.isAsked)
    return true;
  const sorts = sortsOf(phrase.noun);
  const isLiving =
    sorts.some((sort) => /^(?:person|animal|open)$/.test(sort)) &&
    !/^(?:何|なに|これ|それ|あれ|どれ|もの|物|こと)$/.test(thing);
  const isDoer =
    isLiving || (kind === 'place' && (sorts.includes('land') || COMPANIES.test(thing))) || FORCES.test(thing);
  const isFeared = /^(?:怖がる|欲しがる|嫌がる|可愛がる)$/.test(word) || has(deed, 'がっ', 'がり');
  if (isFeared)
    return (isLiving && phrases.every(({ as }) => as !== 'は')) || mend(phrase.mark, 'を', 'object');
  if (word === 'する' && !isTurned(deed) && /^(?:忘れ物|買い物|落とし物|けが|怪我)$/.test(thing))
    return mend(phrase.mark, 'を', 'object');
  // Each is measured in its own way.
  const measure = { 人口: '多', 数: '多', 背: '高', 値段: '高' }[thing];
  if (measure && /^(?:大きい|長い)$/.test(word) && head.to === 'K')
    return mend(head, KANJI.test(head.text) ? measure : { 多: 'おお', 高: 'たか' }[measure]!, 'ownVerb');
  const isGiven = deed.rest.some(({ piece }) => piece?.word === 'くれる');
  const isObject =
    isGiven && (ME.test(thing) || (!isLiving && isTaken(word))) && phrases.every(({ as }) => as !== 'を');
  if (isObject) return mend(phrase.mark, 'を', 'object');
  if (has(deed, 'やす', 'にく', 'づら', 'っぱなし') || isGiven) return true;
  // Whoever has something done for them is spoken of, and somebody else does it.
  const isGotten =
    deed.rest.some(({ piece }) => piece?.word === 'もらう') &&
    phrases.some(({ as, noun }) => as === 'は' && kindOf(noun) === 'person') &&
    !phrases.some(({ as }) => /^(?:に|から)$/.test(as));
  if (isGotten && kind === 'person') return mend(phrase.mark, 'に', 'gives');
  const own = !isTurned(deed) && !isBefore && ownDeedOf(thing, word);
  if (own) return replace(deed, own, 'ownVerb');
  // A cold is caught; winds play nothing.
  if (thing === '風' && /^(?:引く|弾く|ひく)$/.test(word)) return 'never';
  if (thing === '風邪' && /^(?:引く|弾く|ひく)$/.test(word)) return mend(phrase.mark, 'を', 'object');
  if (isSaidOf(word, sorts) === false && !isTurned(deed)) return unlikely(deed);
  if (word === 'できる' && phrase.noun.text === 'の') return mend(phrase.noun, 'こと', 'nominal');
  const isSwimming =
    sorts.includes('animal') &&
    phrases.some(
      ({ noun, as }) => as === 'に' && /^(?:川|池|海|湖|森|山|公園|庭|水族館|動物園)$/.test(wordOf(noun)),
    );
  const isAlive = isSwimming || sorts[0] === 'animal' || (isLiving && kind === 'person');
  if (word === 'ある' && isAlive && !isBefore && /^(?:I|V)$/.test(head.to))
    return mend(head, head.to === 'I' ? 'い' : 'いる', 'alive');
  if (word === 'いる' && head.to === 'R' && has(deed, 'ます', 'ません', 'ました', 'ませんでした')) {
    if (!isLiving && !/^(?:ロボット|方|チーム|台風|バス|電車|タクシー|車|船)$/.test(thing))
      return mend(head, 'あり', 'lifeless');
  }
  const isBeside = phrase.mark?.end === head.start;
  if (word === 'なる' && isBeside && (kind === 'person' || isWish(deed)))
    return mend(phrase.mark, 'に', 'becomes');
  if (word === 'なる' && isBeside && phrase.noun.counted?.sign === '歳')
    return mend(phrase.mark, 'に', 'becomes');
  const isMissing = !phrases.some(({ as }) => /^[にと]$/.test(as));
  if (word === '会う' && kind === 'person' && isMissing && !isBefore && !deed.isAsked)
    return mend(phrase.mark, 'に', 'meets');
  // In kana something may be over, not live there.
  if (word === '住む' && !KANJI.test(head.text) && /^(?:deed|do|event|study)$/.test(sorts[0] ?? ''))
    return 'never';
  const isEntered = word === '入る' && /^(?:お風呂|風呂|プール|温泉|部屋|教室|大学|店)$/.test(thing);
  if ((isEntered || /^(?:住む|泊まる|座る|勤める)$/.test(word)) && !isLiving && isMissing && !isBefore)
    return mend(phrase.mark, 'に', 'living');
  const isReached = REACHED.test(word) && !isLiving && isMissing && !isBefore;
  if (isReached && (isWish(deed) || isTurned(deed) || head.piece?.kind === 'able'))
    return mend(phrase.mark, 'に', 'goal');
  if (word === '行く' && /^(?:deed|event|sport)$/.test(sorts.at(-1) ?? '') && !isBefore)
    return mend(phrase.mark, 'に', 'goal');
  if (/^(?:行く|行ける|帰る)$/.test(word) && !isDoer && !RIDDEN.test(thing) && !isBefore)
    return thing === '天気' ? 'never' : false;
  const sensed = { 見る: '見える', 聞く: '聞こえる' }[word];
  const isSensed = sensed && !isWish(deed) && !isTurned(deed) && !isBefore && kind !== 'person';
  if (isSensed && (/^[声音]$/.test(thing) || phrases.some(({ as }) => as === 'から')))
    return replace(deed, sensed, 'pair');
  if (/^(?:空く|すく)$/.test(word) && !KANJI.test(head.text))
    return /^(?:お腹|おなか|電車|道|席|バス|店|手)$/.test(thing) || 'never';
  if (word === '降る' && isTurned(deed)) return mend(phrase.mark, 'に', 'mark');
  if (isBefore || isTurned(deed) || isWish(deed)) return true;
  const isWhen =
    (isMoment(phrase) || thing === '週末') &&
    head.piece?.opens === 'verb' &&
    /^(?:go|act|live|stay)$/.test(head.piece.kind);
  if (
    isWhen &&
    !/^(?:来る|過ぎる|近付く|近づく|始まる|終わる|ある|違う|かかる|続く|空く|すく|変わる|決まる)$/.test(word)
  )
    return mend(phrase.mark, 'に', 'when');
  if (phrase.isPosition && /^(?:ある|いる)$/.test(word) && phrases.every(({ as }) => as !== 'に'))
    return mend(phrase.mark, 'に', 'living');
  if (word === '卒業') return kind === 'person' || mend(phrase.mark, 'を', 'mark');
  const isWalked = sorts.includes('road') && /^(?:曲がる|渡る|歩く|通る)$/.test(word);
  const isStrolled = kind === 'place' && !isDoer && /^(?:歩く|走る|散歩)$/.test(word);
  if (isWalked || isStrolled || (isGotOff(word) && RIDDEN.test(thing)))
    return mend(phrase.mark, 'を', 'mark');
  if (word === '作る' && kind === 'place' && phrases.some(({ as }) => as === 'に'))
    return replace(deed, 'できる', 'pair');
  if (kind === 'place' && word === '出る' && /^(?:家|うち|部屋|会社|学校|駅|ホテル)$/.test(thing))
    return mend(phrase.mark, 'を', 'mark');
  if (kind === 'place' && /^(?:行く|登る|帰る|出かける)$/.test(word)) return mend(phrase.mark, 'に', 'goal');
  if ((isMet(word) || word === '乗り換える') && RIDDEN.test(thing) && isMissing)
    return mend(phrase.mark, 'に', 'meets');
  const isActive = head.piece?.kind === 'act' || isMade;
  const isKept = deed.rest.some(({ piece }) => piece?.word === 'ある');
  if (!isActive || isDoer || isKept || phrases.some(({ as }) => as === 'を')) return true;
  const alone = PAIRS.find(([act]) => act === word)?.[1];
  if (alone && (isLasting(deed) || /^(?:event|deed|cost|money|measure|study)$/.test(sorts[0] ?? '')))
    return replace(deed, alone, 'pair');
  if (word === 'する' && (deed.isShaped || SENSED.test(thing))) return true;
  // What waits for somebody isn't always alive.
  const isWaiting = word === '待つ' && isLasting(deed);
  if (isTaken(word) && !isWaiting) return mend(phrase.mark, 'を', 'object');
  return isMade || isWaiting;
}

const isWorn = (sorts: string[]) => sorts.some((sort) => /^(?:top|legs|hat|acc)$/.test(sort));

/** Where, when or to whom. */
function goal(phrase: Phrase, deed: Deed): Verdict {
  const { word, head, isBefore, phrases } = deed;
  const kind = kindIn(phrase);
  const thing = wordOf(phrase.noun);
  const sorts = sortsOf(phrase.noun);
  const isOther = phrases.some((other) => /[がは]/.test(other.as) && !ME.test(wordOf(other.noun)));
  const giving = [head, ...deed.rest].find(({ piece }) => piece?.word === 'あげる');
  if (ME.test(thing) && isOther && giving) return mend(giving, giving.text.replace(/あげ$/, 'くれ'), 'gives');
  // From me others get nothing: I give it.
  const getting = [head, ...deed.rest].find(
    ({ piece, text }) => piece?.word === 'もらう' && /^(?:もらい|もらっ[てた])$/.test(text),
  );
  if (ME.test(thing) && isOther && getting)
    return mend(getting, getting.text.replace(/^もら(?:い|っ)/, 'くれ'), 'gives');
  const { next } = phrase;
  const isWhere = phrases.some(({ noun, as }) => noun === next && /^[にでは]$/.test(as));
  if (
    next &&
    isWhere &&
    /^(?:上|下|中|後ろ|横|隣|となり|そば)$/.test(wordOf(next)) &&
    /thing|place/.test(kind) &&
    !phrase.isPosition
  )
    return mend(phrase.mark, 'の', 'withNo');
  if (isTurned(deed) || has(deed, 'に')) return true;
  if (thing === '時間') return true;
  if (word === '済む' && kind === 'place') return 'never';
  // Somebody goes to do it.
  const isAim = isGoing(word) && phrase.mark?.end === head.start && phrases.some(({ as }) => as === 'を');
  if (
    isAim &&
    getLexicon()
      .pieces.get(toHiragana(phrase.noun.text))
      ?.some(({ to }) => to === 'I')
  )
    return 'never';
  const isStart = phrases.some(
    ({ as, noun }) => as === 'まで' && kindOf(noun) === kind && noun.start > phrase.noun.start,
  );
  if (/^(?:place|time)$/.test(kind) && isStart) return mend(phrase.mark, 'から', 'mark');
  if (word === '休む' && /^(?:会社|学校|仕事|大学|授業|アルバイト|バイト)$/.test(thing))
    return mend(phrase.mark, 'を', 'mark');
  if (kind === 'person' && word === '行く' && !/医者/.test(thing) && thing !== '警察')
    return mend(phrase.mark, 'と', 'mark');
  const isAlone =
    (phrase.noun.counted?.sign === '人' || thing === '一人') &&
    /^(?:行く|来る|住む|食べる|飲む|見る|読む|帰る|する|旅行|勉強|散歩|暮らす|歩く|遊ぶ)$/.test(word);
  if (isAlone) return mend(phrase.mark, 'で', 'mark');
  if (/語$/.test(thing) && /^(?:話す|書く|言う|読む)$/.test(word)) return mend(phrase.mark, 'で', 'means');
  if (head.piece?.opens !== 'verb' && !deed.isMade) return said(phrase, deed);
  if (kind === 'time') return whenever(phrase, deed);
  if (kind === 'person') {
    if (isShared(word)) return mend(phrase.mark, 'と', 'mark');
    if (
      /^(?:誘う|招待|手伝う|助ける|待つ|褒める)$/.test(word) &&
      !isHelped(deed) &&
      phrases.every(({ as }) => as !== 'を')
    )
      return mend(phrase.mark, 'を', 'object');
    if (isSuffered(word) && !phrases.some(({ as }) => /^[がを]$/.test(as))) return suffer(deed);
    return isHelped(deed) || sorts.includes('open') || endsAt('person', word) || unlikely(deed);
  }
  // One piece of clothing goes with another.
  if (isWorn(sorts) && phrases.some((other) => other.as === 'を' && isWorn(sortsOf(other.noun)))) return true;
  if (word === '要る' && !sorts.some((sort) => /^(?:open|event|deed|do)$/.test(sort))) return 'never';
  // What one eats in the morning, or at noon.
  if (sorts.includes('open') || /(?:ご飯|食|デザート|おやつ)$/.test(thing)) return true;
  if (/^(?:箸|お箸|スプーン|フォーク|ナイフ)$/.test(thing) && word === '食べる')
    return mend(phrase.mark, 'で', 'means');
  if (word === '行く' && sorts.includes('ride')) return mend(phrase.mark, 'で', 'means');
  if (RIDDEN.test(thing) && /^(?:行く|来る|帰る|通う)$/.test(word)) return mend(phrase.mark, 'で', 'means');
  if (
    /^(?:書く|切る|描く|食べる)$/.test(word) &&
    /筆$|ペン$|^(?:はさみ|箸|お箸|ナイフ|スプーン|フォーク)$/.test(thing)
  )
    return mend(phrase.mark, 'で', 'means');
  if (/^(?:雨|雪|台風)$/.test(thing) && /^(?:止まる|遅れる|休む)$/.test(word))
    return mend(phrase.mark, 'で', 'mark');
  if (/^(?:角|交差点)$/.test(thing) && /^(?:曲がる|まがる)$/.test(word))
    return mend(phrase.mark, 'を', 'mark');
  const isAlong = ROADS.test(thing) && /^(?:渡る|わたる|歩く|通る)$/.test(word);
  if (isAlong || (word === '出る' && /^(?:家|うち|部屋)$/.test(thing)))
    return mend(phrase.mark, 'を', 'mark');
  if (word === '付く' && kind === 'place' && KANJI.test(head.text)) return replace(deed, '着く', 'spelling');
  if (isGotOff(word)) {
    if (/駅$/.test(thing)) return mend(phrase.mark, 'で', 'mark');
    if (RIDDEN.test(thing)) return mend(phrase.mark, 'を', 'mark');
  }
  if (word === 'かかる' && kind === 'place' && phrases.some(({ as }) => as === 'から'))
    return mend(phrase.mark, 'まで', 'mark');
  if (word === '散歩' && kind === 'place') return mend(phrase.mark, 'を', 'mark');
  const isDoing =
    word === 'する' &&
    phrases.some(
      ({ as, noun }) =>
        as === 'を' && /deed|do|sport|game/.test(sortsOf(noun).join()) && !endsAt('place', wordOf(noun)),
    );
  if (kind === 'place' && isDoing) return mend(phrase.mark, 'で', 'place');
  if (phrase.isPosition && /^(?:電話|メール|連絡|相談|質問|話す|聞く)$/.test(word))
    return mend(phrase.mark, 'で', 'place');
  if (isDone(word)) {
    if (kind === 'place' && !isBefore) return mend(phrase.mark, 'で', 'place');
  }
  // One wins a match, and buys none.
  if (word === '買う' && !KANJI.test(head.text) && /event|sport|game/.test(sorts.join())) return 'never';
  const isObject =
    (takes(word, sorts) || (word === '作る' && takes('食べる', sorts))) &&
    !phrases.some(({ as }) => /^[をがも-]$/.test(as));
  if (isObject && !endsAt(kind === 'place' ? 'place' : 'thing', word))
    return mend(phrase.mark, 'を', 'object');
  if (
    word === 'ある' &&
    kind === 'place' &&
    phrases.some(({ noun, as }) => /^[がは]$/.test(as) && isHeld(noun))
  )
    return mend(phrase.mark, 'で', 'place');
  const isUsed =
    word === '使う' && /tool|machine/.test(sorts.join()) && phrases.every(({ as }) => as !== 'を');
  if (isUsed) return mend(phrase.mark, 'を', 'object');
  const isMeans =
    sorts.some((sort) => /^(?:tool|machine)$/.test(sort)) && phrases.some(({ as }) => as === 'を');
  if (isMeans && !endsAt('thing', word)) return mend(phrase.mark, 'で', 'means');
  const to = kind === 'place' ? 'place' : 'thing';
  return endsAt(to, word) || (word === '生きる' && 'never') || unlikely(deed);
}

/** It was done to somebody. */
function suffer({ head }: Deed): Verdict {
  if (head.to === 'R') return mend(head, `${head.text}られ`, 'form');
  const made = head.to === 'I' && formOf(wordOf(head), !KANJI.test(head.text), 'U', '');
  return made ? mend(head, `${made.text}れ`, 'form') : false;
}

/** Whoever helps has something done for somebody. */
const isHelped = ({ rest }: Deed) =>
  rest.some(({ piece }) => /^(?:あげる|もらう|くれる|いただく|欲しい|ほしい)$/.test(piece?.word ?? ''));

/** What is so for somebody, or to something. */
export const isFor = among(
  '近い いい 良い 悪い 優しい やさしい 厳しい 強い 弱い 詳しい 多い 少ない 親切 大切 必要 便利 夢中 熱心 失礼 ぴったり 有名 人気 正直 興味 大事 安全 危ない 迷惑 丁寧 冷たい 甘い そっくり 忙しい 欲しい ほしい 無い ない 嬉しい 面白い 難しい 簡単 高い 安い 同じ 向き 平気 無理 楽しみ 特別',
);

function said(phrase: Phrase, { word, head }: Deed): Verdict {
  if (/^(?:たび|度)$/.test(wordOf(phrase.noun))) return true;
  if (isLiked(word) || /^(?:怖い|こわい|痛い|いたい)$/.test(word)) {
    const isTold = ['person', 'thing', 'place', 'deed'].includes(kindIn(phrase));
    if (isTold) return mend(phrase.mark, 'が', 'likes');
  }
  const kind = kindOf(head);
  const isNoun = (head.piece?.opens ?? 'noun') === 'noun';
  if (word === '興味') return false;
  const isBoth = isNoun && DATES.test(wordOf(phrase.noun)) && DATES.test(word);
  if (isBoth) return mend(phrase.mark, 'と', 'mark');
  if (word === '遠い') return mend(phrase.mark, 'から', 'mark');
  const isClimate = kindIn(phrase) === 'time' && /^(?:暑い|寒い|暖かい|涼しい)$/.test(word);
  if (isClimate) return mend(phrase.mark, 'は', 'topic');
  // What a place is like is told of what belongs to it.
  const isOwner =
    phrase.next &&
    kindIn(phrase) === 'place' &&
    head.piece?.opens === 'adjective' &&
    !/^(?:多い|少ない|無い|ない|近い|必要|いい|欲しい)$/.test(word);
  if (isOwner && (phrase.next!.piece?.opens ?? 'noun') === 'noun') return mend(phrase.mark, 'の', 'withNo');
  // What takes place has its hour and its place.
  if (isNoun) return kindIn(phrase) === 'time' || kind === 'deed' || kind === 'number' || kind === 'foreign';
  return kindIn(phrase) === 'time' || sortsOf(phrase.noun).includes('open') || isFor(word);
}

/** An hour, a day, or how long something takes. */
function whenever({ noun, mark, next, isMoment: isKnown }: Phrase, deed: Deed): Verdict {
  const thing = wordOf(noun);
  // Within a day isn't on it.
  if (!noun.counted && mark!.start !== noun.end) return true;
  const isUntil = deed.phrases.some(({ as, noun: from }) => as === 'から' && kindOf(from) === 'time');
  if (isUntil) return mend(mark, 'まで', 'mark');
  if (noun.counted?.sign === '時間' && !next?.counted && isSudden(deed.word))
    return mend(noun, noun.text.replace(/間$|かん$/, ''), 'counting');
  const isLong = /^(?:時間|分|か月|ヶ月|カ月|週間|日間|年間)$/.test(noun.counted?.sign ?? '');
  const isCounted = isLong && !isKnown && mark?.start === noun.end;
  if (isCounted && !next?.counted && !takesTime(deed.word)) return mend(mark, '', 'counting');
  if (!RELATIVE.test(thing) && !PAST.test(thing) && !FUTURE.test(thing) && thing !== 'いつ') return true;
  return takesTime(deed.word) || mend(mark, '', 'day');
}

/** It takes place somewhere. */
const isHeld = (noun: Part) =>
  sortsOf(noun).includes('event') || /^(?:祭り|お祭り|地震|火事|事故)$/.test(wordOf(noun));

/** It is somewhere, and doesn't take place. */
const isKept = ({ noun }: Phrase) =>
  ['place', 'thing'].includes(kindOf(noun)) &&
  !/ところ|所|会|式|試|祭|仕事|約束|用|授業|テスト|パーティー|コンサート|イベント|地震|火事|事故|セール|映画|ドラマ|音楽|ダンス|ゲーム|花火|番組|それ|これ|こと|もの|物|何/.test(
    wordOf(noun),
  );

function spot(phrase: Phrase, deed: Deed): Verdict {
  const { word, head, phrases, isBefore } = deed;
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
    (kind === 'place' || FURNITURE.test(thing) || phrase.noun.counted?.sign === '階') &&
    phrases.some((other) => /^[がは]$/.test(other.as) && isKept(other));
  if (kind === 'time' && phrases.some(({ as, noun }) => as === 'から' && kindOf(noun) === 'time'))
    return mend(phrase.mark, 'まで', 'mark');
  const isDay = PAST.test(thing) || FUTURE.test(thing) || /^毎.$/.test(thing);
  if (isDay && head.piece?.opens === 'verb' && !isEnding(word) && !isBefore)
    return mend(phrase.mark, '', 'day');
  if (word === '出る' && /^(?:家|うち|部屋)$/.test(thing) && !phrases.some(({ as }) => as === 'が'))
    return mend(phrase.mark, 'を', 'mark');
  if (word === '卒業' || (/^(?:渡る|わたる)$/.test(word) && ROADS.test(thing)))
    return mend(phrase.mark, 'を', 'mark');
  const isWhen = isMoment(phrase) || phrase.isAgo;
  if (isWhen && head.piece?.opens === 'verb' && !isEnding(word) && !isTurned(deed))
    return mend(phrase.mark, 'に', 'when');
  // Something is put into a thing.
  if (/^(?:入れる|置く)$/.test(word) && /box|furniture|dish/.test(sortsOf(phrase.noun).join()))
    return mend(phrase.mark, 'に', 'living');
  // Nothing is over somewhere.
  if (word === '済む' && kind === 'place') return 'never';
  // With how many people, not where.
  if (phrase.noun.counted?.sign === '人') return true;
  // One eats with them, not on them.
  if (sortsOf(phrase.noun).includes('road') && /^(?:食べる|飲む|書く|切る|読む)$/.test(word)) return 'never';
  // Where it is done is told beside where it ends.
  if (phrases.some(({ as, noun }) => as === 'に' && kindOf(noun) !== 'time')) return true;
  if (isThere || isFound || /^(?:住む|勤める|つとめる)$/.test(word)) return mend(phrase.mark, 'に', 'living');
  if (word === '乗る' && RIDDEN.test(thing)) return mend(phrase.mark, 'に', 'meets');
  if (isGotOff(word) && RIDDEN.test(thing)) return mend(phrase.mark, 'を', 'mark');
  if (
    /^(?:座る|すわる)$/.test(word) &&
    !isLasting(deed) &&
    (SEATS.test(thing) || sortsOf(phrase.noun).includes('seat'))
  )
    return mend(phrase.mark, 'に', 'meets');
  // Somebody works as what they are.
  if (kind === 'person' && word === '働く' && /[員師者生家手士]$|先生/.test(thing))
    return mend(phrase.mark, 'として', 'mark');
  if (/^(?:入る|着く|到着|曲がる|泊まる|通う|引っ越す)$/.test(word) && kind === 'place')
    return mend(phrase.mark, 'に', 'meets');
  const isWay = sortsOf(phrase.noun).includes('road');
  const isGoal =
    kind === 'place' && !isWay && !phrase.isPosition && isGoing(word) && !isBefore && !isTurned(deed);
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
  const isPast = !!phrase.isAgo || PAST.test(wordOf(phrase.day ?? phrase.noun));
  const { rest, head } = deed;
  const told = [head, ...rest];
  const wasDone = told.some(({ to, text }) => to === 'Y' || /した|かった|だった/.test(text));
  if (
    isPast === wasDone ||
    (phrase.day && kindOf(phrase.noun) !== 'time' && head.piece?.opens !== 'adjective')
  )
    return true;
  // What was done yesterday is told about in the past.
  const isTold =
    deed.isBefore &&
    phrase.next?.text !== '、' &&
    /^(?:person|thing|place)$/.test(deed.next ? kindOf(deed.next) : '') &&
    !/^(?:物|もの|予定|つもり|はず|こと|ほう|方|前|ため)$/.test(deed.next ? wordOf(deed.next) : '');
  if (isTold && head.piece?.opens === 'verb' && rest.length <= 1) {
    if (head.to === 'R' && /^[るた]$/.test(rest[0]?.text ?? ''))
      return mend(rest[0], isPast ? 'た' : 'る', isPast ? 'past' : 'future');
    if (/^[VY]$/.test(head.to) && !rest.length)
      return replace(deed, deed.word, isPast ? 'past' : 'future', isPast ? 'Y' : 'V');
  }
  // Somebody tries to remember.
  if (has(deed, 'っけ', 'だっけ', 'でしたっけ')) return true;
  const last = rest.findLast(({ to }) => to === 'M');
  const isOpen = isLasting(deed) || has(deed, 'ん', 'よう', 'みたい', 'だ', 'から', 'の') || deed.isBefore;
  if (!last || isOpen || /^(?:なる|決める|決まる)$/.test(deed.word)) return false;
  const like = rest.find(({ text }) => text === 'い');
  // What somebody did then is felt now.
  if (phrase.isCarried && head.piece?.opens !== 'verb') return true;
  if (isPast && /^(?:いい|良い)$/.test(head.text) && last.text === 'です')
    return mend(head, 'よかった', 'past');
  if (isPast && head.to === 'K' && last.text === 'です' && like) return mend(like, 'かった', 'past');
  const changes: Record<string, string> = isPast
    ? { ます: 'ました', ません: 'ませんでした', です: 'でした' }
    : { ました: 'ます', ませんでした: 'ません', でした: 'です' };
  const changed = changes[last.text];
  return !!changed && mend(last, changed, isPast ? 'past' : 'future');
}

function topic(phrase: Phrase, deed: Deed): Verdict {
  const { head, rest, phrases, word, isBefore } = deed;
  const thing = wordOf(phrase.noun);
  const isTold = rest.at(-1)?.text === 'です' && !ASKING.test(word);
  if (/^お(?:名前|国|仕事)$/.test(thing) && isTold)
    return mend(phrase.noun, phrase.noun.text.slice(1), 'honour');
  const isSaid = head.piece?.opens === 'verb' && rest.length === 1 && rest[0]!.text === 'ます';
  if (/^(?:趣味|しゅみ|夢)$/.test(thing) && isSaid) {
    const made = replace(deed, wordOf(head), 'nominal', 'V');
    return made && [...(made as Mend[]), { part: rest[0]!, mended: 'ことです', mistake: 'nominal' }];
  }
  if (ASKING.test(thing) && phrase.mark?.text === 'は')
    return mend(phrase.mark, thing === 'どこ' && isGoing(word) ? 'に' : 'が', 'mark');
  if (word === 'できる' && phrase.noun.text === 'の') return mend(phrase.noun, 'こと', 'nominal');
  const sorts = sortsOf(phrase.noun);
  // A shop opens at nine, and a lesson begins.
  const alone = PAIRS.find(([act]) => act === word)?.[1];
  const isPlainly =
    rest.length === 1 && rest[0]!.to === 'M' && phrases.every(({ as }) => !/^[をが-]$/.test(as));
  if (
    alone &&
    isPlainly &&
    phrases.some(({ as }) => as === 'に') &&
    sorts.some((sort) => /^(?:place|event|do|study|ride|deed)$/.test(sort))
  )
    return replace(deed, alone, 'pair');
  // What is beside it is there.
  if (phrase.isPosition && word === 'ある' && phrases.some(({ as }) => as === 'が'))
    return mend(phrase.mark, 'に', 'living');
  // What is spoken of can be what it is done to.
  const isObject = !phrases.some(({ as }) => /^[をが]$/.test(as)) && phrase.mark?.text === 'は';
  const isMade = word === 'する' && phrases.some(({ as }) => as === 'に');
  if (
    isObject &&
    !isMade &&
    rest.at(-1)?.to === 'M' &&
    /^(?:medicine|food|drink|top|legs)$/.test(sorts[0] ?? '') &&
    takes(word, sorts) === false
  )
    return isTurned(deed) || isBefore || unlikely(deed);
  // Whoever tells what they like to do says that it is doing it.
  if (/^(?:趣味|しゅみ)$/.test(thing) && isLiked(word)) return false;
  const isAlone = phrases.every(({ as }) => !/^[がをも-]$/.test(as));
  if (word === 'ある' && kindOf(phrase.noun) === 'person' && isAlone && head.to === 'I')
    return mend(head, 'い', 'alive');
  const isWhere = phrases.some(({ as }) => as === 'に') && !phrases.some(({ as }) => /^[がと]$/.test(as));
  const isThing =
    !sorts.some((sort) => /^(?:person|animal|open|time)$/.test(sort)) &&
    !RIDDEN.test(thing) &&
    kindIn(phrase) !== 'time';
  const isThere = rest[0]?.to === 'M' || rest[0]?.text === 'る';
  if (word === 'いる' && isWhere && isThing && head.to === 'R' && isThere && !isBefore)
    return mend(head, rest[0]!.to === 'M' ? 'あり' : 'あ', 'lifeless');
  return true;
}

/** Nobody, nothing and hardly go with a verb that says so too. */
function never(deed: Deed): Verdict {
  if (isNegative(deed) || deed.isAsked || /^(?:違う|ちがう|異なる)$/.test(deed.word)) return true;
  const last = deed.rest.findLast(({ to }) => to === 'M');
  const changed = { ます: 'ません', ました: 'ませんでした' }[last?.text ?? ''];
  if (changed) return mend(last, changed, 'never');
  const like = deed.rest[0];
  if (deed.head.to === 'K' && like?.text === 'い' && last?.text === 'です')
    return mend(like, 'くない', 'never');
  return deed.head.to === 'Q' && last?.text === 'です' && mend(last, 'じゃないです', 'never');
}

const WHOEVER = /^(?:だれ|誰|何|なに)$/;

const isBeing = (word: string) => /^(?:いる|ある)$/.test(word);

/** Years, hours, people and how often something is done. Undefined where nothing is to be said of it. */
function number({ as, noun, mark, next }: Phrase, { head, word, rest }: Deed): Verdict | undefined {
  const { sign } = noun.counted!;
  const without = mark ? [{ part: mark, mended: '', mistake: 'counting' as const }] : [];
  const isSubject = as === 'が' || !as;
  // Nobody has their years.
  if (sign === '歳' && isBeing(word) && isSubject && rest[0]?.text === 'ます')
    return [
      ...without,
      { part: head, mended: 'です', mistake: 'noun' },
      { part: rest[0], mended: '', mistake: 'noun' },
    ];
  if (as === 'に' && sign === '歳' && isBeing(word)) return false;
  const isLong = /^(?:時間|分|日間|週間|か月|ヶ月|年間?)$/.test(sign);
  if (as === 'が' && isLong && /^(?:かかる|住む|待つ|勉強|働く|寝る)$/.test(word)) return without;
  if (!sign && word === 'いる' && isSubject) {
    const people = /[ぁ-ん]$/.test(noun.text) ? 'にん' : '人';
    return [{ part: noun, mended: noun.text + people, mistake: 'counting' }, ...without];
  }
  // A floor sounds like it in kana.
  const isFloor = !/[回度]$/.test(noun.text) && endsAt('place', word);
  const isTimes = /[回度]$|^かい$/.test(sign) && mark?.start === noun.end && !isFloor;
  return as === 'に' && isTimes && !next?.counted && !takesTime(word)
    ? mend(mark, '', 'counting')
    : undefined;
}

/** Words that need another one which says so too. */
function hardly({ as, noun, mark }: Phrase, deed: Deed): Verdict | undefined {
  const { head, word } = deed;
  const said = wordOf(noun);
  if (said === 'まだ') return true;
  if (said === 'もう') return !has(deed, 'ませんでした');
  if (/^(?:全然|ぜんぜん)$/.test(said) && head.piece?.opens !== 'verb') return true;
  if (said === 'とても') {
    if (/^(?:thing|time|place)$/.test(kindOf(head))) return false;
    const isHardly = isNegative(deed) && ['K', 'Q'].includes(head.to) && head.piece?.opens === 'adjective';
    return !isHardly || mend(noun, 'あまり', 'never');
  }
  if (said === '大勢') {
    const many = deed.phrases.findLast(({ as: other }) => /^[がは]$/.test(other))?.noun;
    const isPeople = !many || sortsOf(many).some((sort) => /^(?:person|animal|open)$/.test(sort));
    return isPeople || mend(noun, 'たくさん', 'counting');
  }
  // Nobody, nothing and nowhere are questions with も.
  const isNone = ASKING.test(said) && !deed.isBefore && isNegative(deed) && !deed.isAsked && mark;
  if (isNone && /^[がを]$/.test(mark.text)) return mend(mark, 'も', 'never');
  if (isNone && /^[にへ]$/.test(mark.text)) return mend(mark, `${mark.text}も`, 'never');
  if (mark?.text === 'も' && /^(?:誰|だれ)$/.test(said) && word === 'ある' && head.to === 'I')
    return mend(head, 'い', 'alive');
  const isNever =
    as === 'しか' ||
    noun.piece?.opens === 'adverb' ||
    (mark?.text === 'も' && WHOEVER.test(said)) ||
    (/^[にへ]も$/.test(mark?.text ?? '') && ASKING.test(said) && said !== 'どちら') ||
    (mark?.text === 'も' && /^(?:一度|いちど|一回|いっかい|一つ|ひとつ)$/.test(noun.text));
  return isNever ? never(deed) : undefined;
}

/** They need no small word. */
const isAlone = among('みんな 皆 全部 全員 まま 両方 自分 どこか 何か いつか 誰か だれか');

/** A noun without its small word. */
function bare({ noun }: Phrase, deed: Deed): Verdict {
  const { head, word, rest, phrases } = deed;
  const after = { ...noun, start: noun.end };
  const isDenied =
    word === 'ある' && ['person', 'deed'].includes(kindOf(noun)) && has(deed, 'ません', 'ませんでした');
  const isNot = word === '無い' && phrases.some(({ as }) => as === 'は') && has(deed, 'です');
  if (isDenied || isNot) return mend(head, `じゃ${head.text}`, 'noun');
  if (isAlone(wordOf(noun))) return true;
  if (word === 'なる') return mend(after, 'に', 'becomes');
  const isPolite = rest.some(({ to }) => to === 'M');
  if (
    /^(?:どこ|ここ|そこ|あそこ)$/.test(wordOf(noun)) &&
    !isGoing(word) &&
    head.piece?.opens === 'verb' &&
    isPolite
  )
    return mend(after, endsAt('place', word) ? 'に' : 'で', 'place');
  // Among friends, and where something is asked for, を is left out.
  const isObject = takes(word, sortsOf(noun)) && !phrases.some(({ as }) => as === 'を');
  return (isObject && deed.isAsked) || word === 'ください' || !isPolite;
}

/** When it is done, where that has to agree with the verb or lacks its small word. */
function when(phrase: Phrase, deed: Deed): Verdict | undefined {
  const { as, noun, mark, next, isAgo } = phrase;
  const { head, word, rest } = deed;
  const after = { ...noun, start: noun.end };
  // Before noon and after it stand right before the hour.
  if (as === 'に' && /^午[前後]$/.test(wordOf(noun)) && next?.counted) return mend(mark, '', 'when');
  if (isAgo && !as && isLasting(deed) && !has(deed, 'ました', 'た')) return mend(after, 'から', 'mark');
  const isTold = ['', 'は', 'も'].includes(as) || ((isAgo || !!phrase.day) && as === 'に');
  const isStart = as === 'から' && FUTURE.test(wordOf(noun)) && has(deed, 'ました');
  if ((isTold && isDated(phrase)) || isStart) return time(phrase, deed);
  const isBare = !as && next?.start === noun.end && next.text !== '、';
  if (!isBare) return undefined;
  if (word === 'なる' && next === head) return mend(after, 'に', 'becomes');
  if (noun.counted?.sign !== '時' && wordOf(noun) !== '何時') return undefined;
  // An hour needs its small word, or is counted.
  if (next.counted) return true;
  if (word === 'かかる') return mend(after, '間', 'counting');
  const isSure = next === head && head.piece?.opens === 'verb' && rest.at(-1)?.to === 'M';
  return isSure && mend(after, 'に', 'when');
}

/** Why, since when, or from whom. */
function from(phrase: Phrase, deed: Deed): Verdict {
  const { noun, mark, next } = phrase;
  const { head, word, phrases } = deed;
  // Why it is so is told with だ.
  const isSo =
    /^(?:休み|雨|雪|病気|大人|独身)$/.test(wordOf(noun)) ||
    (/^(?:子供|子ども|学生)$/.test(wordOf(noun)) &&
      phrases.some(({ noun: still }) => wordOf(still) === 'まだ'));
  const isToday =
    DATES.test(wordOf(noun)) && deed.phrases.some(({ noun: day }) => /^(?:今日|明日)$/.test(wordOf(day)));
  if (next?.text === '、' && (isSo || isToday || sortsOf(noun)[0] === 'ill'))
    return mend(mark, 'だから', 'noun');
  if (isSince(phrase, deed)) return lasting(deed, 'います');
  if (isMoment(phrase) && /^(?:起きる|着く|生まれる|届く|終わる|閉まる)$/.test(word))
    return mend(mark, 'に', 'when');
  // From somebody one gets something.
  const getting = { 貸す: '借りる', 教える: '習う', あげる: 'もらう' }[word];
  if (getting && kindOf(noun) === 'person' && !isTurned(deed) && deed.rest[0]?.to === 'M')
    return replace(deed, getting, 'gives');
  if (word === 'くれる' && kindOf(noun) === 'person')
    return mend(head, head.text.replace(/^くれ$/, 'もらい').replace(/^くれ(?=[てた])/, 'もらっ'), 'gives');
  const isCompared =
    head.to === 'K' &&
    !/^(?:近い|遠い|早い|無い|眠い|痛い)$/.test(word) &&
    /person|thing|place/.test(kindOf(noun)) &&
    !FORCES.test(wordOf(noun));
  return !isCompared || mend(mark, 'より', 'mark');
}

/** With whom, or what is said. */
function together(phrase: Phrase, deed: Deed): Verdict {
  const { noun, mark } = phrase;
  const { head, word, phrases } = deed;
  if (mark!.end !== head.start || head.piece?.opens !== 'verb') return true;
  if (word === '思う')
    return !['person', 'thing', 'place', 'time'].includes(kindOf(noun)) || mend(mark, 'だと', 'noun');
  if (isSaying(word)) return true;
  const sorts = sortsOf(noun);
  const isThing = !sorts.some((sort) => /^(?:person|animal)$/.test(sort));
  if (isThing && takes(word, sorts) && !phrases.some(({ as }) => as === 'を'))
    return mend(mark, 'を', 'object');
  if (/^(?:なる|する|決める|習う)$/.test(word)) return true;
  if (isMoment(phrase)) return mend(mark, 'に', 'when');
  const isMeans = sorts.some((sort) => /^(?:tool|ride)$/.test(sort)) && !isAlike(word);
  return !isMeans || mend(mark, 'で', 'means');
}

/** Until when, or by when. */
function until({ noun, mark }: Phrase, deed: Deed): Verdict {
  const { word } = deed;
  const isLong = /^(?:待つ|働く|勉強|寝る|いる|遊ぶ)$/.test(word) || (word === '開く' && isLasting(deed));
  if (mark!.text === 'までに') return !isLong || isTurned(deed) || mend(mark, 'まで', 'mark');
  const isPoint = kindOf(noun) === 'time' && wordOf(noun) !== '日' && isSudden(word) && word !== '寝る';
  const isMust = has(deed, 'ければ', 'なければ');
  return (
    !isPoint ||
    (isNegative(deed) && !isMust) ||
    isTurned(deed) ||
    isLasting(deed) ||
    mend(mark, 'までに', 'mark')
  );
}

function belongs({ noun, mark }: Phrase, { head, word, rest, isBefore, next }: Deed): Verdict {
  // Whoever does it can take の, and what it is done to can't.
  const isDoer = sortsOf(noun).some((sort) => /^(?:person|animal|open)$/.test(sort));
  if (isBefore && head.piece?.kind === 'act' && !isDoer && takes(word, sortsOf(noun)))
    return mend(mark, 'を', 'object');
  if (isBefore || next?.piece?.opens === 'dependent' || head.piece?.opens !== 'adjective')
    return isBefore || !!next;
  if (/^(?:近い|遠い)$/.test(word) && rest[0]?.text === 'い') return mend(rest[0], 'く', 'withNo');
  const isPart = sortsOf(noun).includes('body');
  return (isLiked(word) || isPart || ASKING.test(wordOf(noun))) && mend(mark, 'が', 'likes');
}

function direction({ noun, mark }: Phrase, deed: Deed): Verdict {
  const isActive = deed.head.piece?.kind === 'act' || deed.isMade;
  if (!isActive || endsAt('place', deed.word) || isTurned(deed) || has(deed, 'に')) return true;
  return kindOf(noun) === 'place' && isDone(deed.word) && mend(mark, 'で', 'place');
}

const BY_MARK: Record<string, (phrase: Phrase, deed: Deed) => Verdict> = {
  ...{ は: topic, を: object, が: subject, に: goal, で: spot, へ: direction },
  ...{ と: together, から: from, まで: until, までに: until },
};

export function judge(phrase: Phrase, deed: Deed): Verdict {
  const { as, noun, mark } = phrase;
  const { head, word } = deed;
  if (word === THANKS) return true;
  if (as === 'の') return belongs(phrase, deed);
  // What is said of somebody is said, not done.
  if (mark?.text === 'って' && head.piece?.opens === 'verb' && head.piece.kind !== 'say' && !deed.isAsked)
    return (
      /^(?:読む|書く)$/.test(word) ||
      (/^[ぁ-ん]+[いきしちにひみりぎじびえけせてねへめれげぜでべ]$/.test(noun.text) && !noun.isQuoted
        ? 'never'
        : false)
    );
  const special = (noun.counted && number(phrase, deed)) ?? hardly(phrase, deed);
  if (special !== undefined) return special;
  if (as === '-') return bare(phrase, deed);
  const timed = when(phrase, deed);
  if (timed !== undefined) return timed;
  const isMeeting = /^[とに]$/.test(as) && kindOf(noun) === 'person' && word === '合う' && head.to === 'I';
  const isOfThings = deed.phrases.some(
    (other) => /^[はが]$/.test(other.as) && kindOf(other.noun) === 'thing',
  );
  if (isMeeting && KANJI.test(head.text) && !isOfThings) return mend(head, '会い', 'spelling');
  // One thing is measured by another, and not by how much of it there is.
  const isCompared =
    !noun.counted &&
    deed.phrases.some((other) => other.as === 'は') &&
    !/^(?:あれ|これ|それ)$/.test(wordOf(noun));
  if (
    as === 'ほど' &&
    isCompared &&
    ['K', 'Q'].includes(head.to) &&
    !isNegative(deed) &&
    !deed.isAsked &&
    !deed.isBefore
  )
    return mend(mark, 'より', 'mark');
  if (as === 'に' && isMoment(phrase) && has(deed, 'までです')) return mend(mark, 'から', 'mark');
  // With は after them the others may be meant otherwise.
  const isPlain = mark?.text === as || /^[はをが]$/.test(as);
  return !isPlain || !BY_MARK[as] || BY_MARK[as](phrase, deed);
}

const isOngoing = among(
  '勉強 住む 働く 習う 通う 勤める 飼う 待つ 練習 使う 付き合う 教える 降る 結婚 ダイエット 運動 引く ひく',
);

/** It began then and goes on. */
const isSince = (phrase: Phrase, { word, rest, phrases }: Deed) =>
  isOngoing(word) &&
  rest.every(({ text }) => /^(?:ます|ました|[ねよか])$/.test(text)) &&
  !phrases.some(({ as }) => as === 'まで') &&
  (phrase.isAgo || PAST.test(wordOf(phrase.noun)));
