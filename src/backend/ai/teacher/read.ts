import { afterwards, joined, judgeDeed, judgeNext, judgeNoun, judgeOrder, recount } from './deeds';
import { isFor, isSaying, judge } from './frames';
import type { Part, Path } from './parse';
import {
  ASKING,
  isDated,
  KANJI,
  kindOf,
  sortsOf,
  wordOf,
  type Deed,
  type Mend,
  type Phrase,
  type Verdict,
} from './phrases';

/* Goes through a sentence, and asks what each verb has to do with the words before it. */

export interface Reading {
  mends: Mend[];
  /** Something in it can't be judged. */
  isDoubtful: boolean;
}

/** A word with all that follows it up to the next. */
interface Group {
  part: Part;
  rest: Part[];
  last: Part;
  next?: Part;
  before?: Part;
  /** Before の, or whatever else joins two words. */
  owner?: Part;
}

const opensAs = ({ piece }: Part) => piece?.opens ?? 'noun';
const isNoun = (part: Part) => /^(?:noun|dependent)$/.test(opensAs(part));
const isWord = (part: Part) => !!(part.piece ?? part.counted) || !!part.isForeign;
const textOf = (parts: Part[]) => parts.map(({ text }) => text).join('');

const HELPERS =
  /^(?:いる|ある|おる|みる|見る|しまう|くれる|もらう|あげる|置く|来る|行く|いただく|下さる|くださる|欲しい|ほしい)$/;

/** A verb takes those with it that help it. */
function cut(parts: Part[]): Group[] {
  const groups: Group[] = [];
  for (let at = 0; at < parts.length; at++) {
    const part = parts[at]!;
    if (!isWord(part)) continue;
    let end = at + 1;
    for (; end < parts.length && parts[end]!.text !== '、'; end++) {
      const { piece } = parts[end]!;
      const isHelper =
        part.piece?.opens === 'verb' &&
        parts[end - 1]!.to === 'T' &&
        HELPERS.test(piece?.word ?? '') &&
        piece!.opens === 'verb';
      if (isWord(parts[end]!) && !isHelper) break;
    }
    const rest = parts.slice(at + 1, end);
    groups.push({
      ...{ part, rest, last: rest.at(-1) ?? part, next: parts[end] },
      ...{ before: parts[at - 1], owner: parts[at - 2] },
    });
    at = end - 1;
  }
  return groups;
}

const POSITIONS = /^(?:上|下|中|前|後ろ|横|隣|となり|そば|近く|間|左|右|向かい|裏|奥|外)$/;
/** Something is told about them. */
const ABOUT = /^(?:名前|仕事|お仕事|趣味|誕生日|たんじょう日|専門|出身|国|電話番号|住所|夢)$/;
/** What comes from a country can bear its name. */
const OF_LANDS = /^(?:料理|りょうり|旅行|映画|音楽|文化|ビール|ワイン|チーム|大使館|産|製)$/;
const POINTING: Record<string, string> = { これ: 'この', それ: 'その', あれ: 'あの' };
/** これ、値段は？ */
const PARTS_OF =
  /^(?:値段|名前|意味|味|色|サイズ|読み方|使い方|書き方|作り方|発音|私|僕|俺|誰|だれ|全部|本当)$/;
const MAKING = /^(?:する|できる)$/;
/** The next verb may be meant. */
const LEADING = /^(?:ながら|ば|り|ら|れば|たら)$/;
const NEEDY = /^(?:あまり|とても|まだ|もう|全然|ぜんぜん|大勢)$/;
/** Only what one feels depends on how something is. */
const FELT =
  /^(?:いい|良い|嬉しい|うれしい|楽しい|寂しい|悲しい|大変|困る|便利|不便|怖い|嫌|いや|楽|助かる|眠い|難しい|幸せ|安心|無理|だめ|つらい|危ない|痛い)$/;
/** Somebody is asked for something, wishes it or is going to do it. */
const ASKED_FOR =
  /(?:ください|下さい|ましょう(?:か)?|ませんか|たい(?:です|と思います)?|なさい|つもりです)[ねよ]?$/;
const MOVING =
  /^(?:行く|来る|帰る|戻る|出かける|出掛ける|寄る|通う|上がる|入る|出る|いらっしゃる|参る|伺う|留学|連れる|集まる|誘う|向かう|走る|行ける|引っ越す|呼ぶ|なる|する)$/;

/** What belongs between two nouns, as far as it is clear. */
function leftOut(one: Part, next: Part, isTopic: boolean): 'の' | 'は' | undefined {
  const kind = kindOf(one);
  if (isTopic) return kind === 'person' || ABOUT.test(wordOf(one)) ? 'は' : undefined;
  if (/^(?:みんな|みな|皆|全員)$/.test(wordOf(one))) return undefined;
  const isWhole = kind === 'person' || (POSITIONS.test(wordOf(next)) && /thing|place/.test(kind));
  const isOwned = /thing|place|deed/.test(kindOf(next)) || wordOf(next) === '時';
  return isWhole && isOwned && !next.counted ? 'の' : undefined;
}

class Reader {
  private readonly mends: Mend[] = [];
  private doubts = 0;
  /** What no verb has taken yet. */
  private open: Phrase[] = [];
  /** Somebody goes somewhere to do something, and hasn't gone yet. */
  private isBound = false;
  /** Somebody says or thinks what was before. */
  private isQuoting = false;
  /** With と; after って, which is only spoken, one can also ask whether it is so. */
  private isWritten = false;
  /** Nobody means the words so. */
  private isImpossible = false;

  constructor(
    private readonly parts: Part[],
    private readonly gaps: Set<number>,
    private readonly isQuestion: boolean,
  ) {}

  read(): Reading | undefined {
    for (const group of cut(this.parts)) {
      this.readGroup(group);
      if (this.isImpossible) return undefined;
    }
    // What is done among others ends in する.
    const listed = this.parts.findLastIndex(({ text, to }) => text === 'り' && to === 'L');
    if (listed >= 0 && this.parts[listed + 1]?.piece?.word !== 'する') this.doubts++;
    // Without its small word it is only right among friends.
    const isPolite = /^(?:です|でした|ます|ました|ません)$/.test(
      this.parts.findLast(({ to }) => to === 'M')?.text ?? '',
    );
    const isLoose = ({ text, to }: Part, at: number) =>
      text === 'の' && to === 'こと' && !!this.parts[at + 1] && isWord(this.parts[at + 1]!);
    if (isPolite && this.parts.some(isLoose)) this.doubts++;
    this.doubts += this.open.filter(({ as }) => /^[をへの]$/.test(as)).length;
    return { mends: this.mends, isDoubtful: this.doubts > 0 };
  }

  /** What stands after another part. */
  private after(part: Part | undefined): Part | undefined {
    return part && this.parts[this.parts.indexOf(part) + 1];
  }

  private readGroup(group: Group) {
    const { part, rest, last, next, before, owner } = group;
    this.mends.push(...judgeNext(part, before, owner));
    // だと belongs to what is said, and の to what somebody owns.
    const told = rest.find(({ to }, at) => to !== 'N' && to !== 'こと' && !(to === 'の' && rest[at + 1]));
    const mark = told && /^[CW]$/.test(told.to) ? told : undefined;
    const isSaid = !next || rest.some(({ to }) => /^(?:[MELYK]|だ|ん)$/.test(to));
    if (part.piece?.kind === 'deed' && !rest.length && MAKING.test(next?.piece?.word ?? '')) return;
    // It is like that, or so it seems.
    const isLikened = next && rest.some(({ text }) => /^(?:みたい|よう)$/.test(text)) && last.text === 'に';
    if (isNoun(part) && isLikened) return;
    // What is asked is told by what comes before it.
    if (isNoun(part) && next && rest.some(({ to }) => to === 'か')) {
      this.open = this.open.filter(({ noun }) => !ASKING.test(wordOf(noun)));
      return;
    }
    if ((isNoun(part) || rest[0]?.text === 'さ') && (mark || !isSaid)) return this.readNoun(group, mark);
    if (opensAs(part) === 'adverb' && !rest.some(({ to }) => to === 'M')) {
      if (NEEDY.test(wordOf(part))) this.open.push({ noun: part, as: '', next });
      return;
    }
    const isManner =
      rest.length === 1 &&
      (part.piece?.kind === 'quality' ? /^(?:C|なる)$/.test(last.to) : last.to === 'く' && !!next);
    if (!isManner && opensAs(part) !== 'interjection' && part.piece?.kind !== 'before') this.readDeed(group);
  }

  private readNoun(group: Group, mark: Part | undefined) {
    const { part, rest, last, next, before, owner } = group;
    const isOwner = last.to === 'の' && !/^(?:verb|adjective)$/.test(next?.piece?.opens ?? '');
    const isListed = /^[やか]$/.test(last.to) || (last.to === 'B' && rest.length > 0);
    // While it is so, not at home.
    if (wordOf(part) === 'うち' && /^[VA]$/.test(before?.to ?? '')) return;
    if (isOwner && /^(?:趣味|専門|得意|目的)$/.test(wordOf(part)))
      this.open = this.open.filter(({ as }) => as !== 'が');
    if (isOwner || isListed || next?.piece?.kind === 'before') return;
    const as = last.to === 'の' ? 'の' : (mark?.text.replace(/^(.)[はも]$/, '$1') ?? '');
    // Before something that takes place is a time.
    const isOwned = before?.to === 'の' && !!owner;
    const isPlace = wordOf(part) !== '前' || (isOwned && kindOf(owner) === 'place');
    const isEvent = isOwned && sortsOf(owner).some((sort) => /^(?:food|event|deed|do)$/.test(sort));
    const phrase: Phrase = {
      // Whatever it is that somebody owns.
      noun: rest[0]?.to === 'の' && mark ? rest[0] : part,
      mark: mark ?? (as === 'の' ? last : undefined),
      ...{ as, next },
      isPosition: isOwned && POSITIONS.test(wordOf(part)) && isPlace,
      isMoment: /^[時月]$/.test(before?.counted?.sign ?? '') || (isEvent && /^[前後]$/.test(wordOf(part))),
      isAgo:
        wordOf(part) === '前' &&
        (/^(?:年|か月|ヶ月|週間)$/.test(before?.counted?.sign ?? '') || before?.piece?.word === '半年'),
    };
    const isThen = isEvent || kindOf(part) === 'time' || /^(?:映画|天気|テスト|試験)$/.test(wordOf(part));
    if (isOwned && isThen && isDated({ noun: owner })) phrase.day = owner;
    // One thing after the other, each with its number.
    if (part.counted && mark?.text === 'と' && this.open.at(-1)?.as === 'を') {
      this.open.pop();
      return;
    }
    if (part.counted && this.count(group, mark)) return;
    if (!mark && as !== 'の' && next && next.text !== '、' && !/^(?:time|number)$/.test(kindOf(part)))
      phrase.as = this.join(group, next) ? '-' : as;
    // One thing and another: they go together with what comes after the last.
    const isJoined = as === 'と' && next && isNoun(next) && kindOf(next) !== 'time' && !next.counted;
    if (!isJoined) this.open.push(phrase);
  }

  /** Whether it counts what was before, and is no phrase of its own. */
  private count({ part, rest, next }: Group, mark: Part | undefined): boolean {
    // What is counted comes first, or の stands between.
    const isThings = /^[つ個枚本冊台匹杯人]$/.test(part.counted!.sign) && !rest.length;
    const isFamily = part.counted!.sign === '人' && /^(?:兄弟|姉妹|家族)$/.test(next ? wordOf(next) : '');
    const isOther = next && isNoun(next) && !next.counted && !isFamily;
    const isMaking = next?.piece?.kind === 'deed' && MAKING.test(this.after(next)?.piece?.word ?? '');
    if (isThings && isOther && !isMaking) this.doubts++;
    const of = this.open.findLast(({ as }) => /^[がを]$/.test(as))?.noun;
    if (!of || (mark && !(mark.text === 'を' && this.open.at(-1)?.as === 'を'))) return false;
    const recounted = recount(part, of);
    if (recounted) this.mends.push(...recounted);
    else this.doubts++;
    if (mark) this.mends.push({ part: mark, mended: '', mistake: 'counting' });
    return !!mark;
  }

  /** What a noun has to do with the word right after it. True where a small word seems to be missing before a verb. */
  private join({ part, rest }: Group, next: Part): boolean {
    const isGap = this.gaps.has(next.start);
    const isBeside = next.start === part.end && !isGap;
    // Signs from other languages, and Chinese ones, make longer words.
    const isCompound = isBeside && /[^ぁ-ん]$/.test(part.text) && /^[^ぁ-ん]/.test(next.text);
    const isOfLand =
      sortsOf(part).some((sort) => /^(?:land|open)$/.test(sort)) && OF_LANDS.test(wordOf(next));
    if (isCompound || (isOfLand && !isGap)) return false;
    if (next.counted) return true;
    if (next.piece?.opens === 'adverb') return false;
    if (!isNoun(next)) {
      if (part.isForeign && KANJI.test(part.text)) this.doubts++;
      else return !rest.some(({ text }) => /^(?:ばかり|だけ|など)$/.test(text));
      return false;
    }
    // What is asked or told of it needs no small word among friends.
    const isOf =
      /^(?:が|を|に|で|は|も|の)$/.test(this.after(next)?.text ?? '') && !PARTS_OF.test(wordOf(next));
    const pointing = isOf && !rest.length ? POINTING[part.text] : undefined;
    const isTopic = this.after(next)?.text === 'です' && !this.open.some(({ as }) => as === 'は');
    const small = isGap || wordOf(next) === '時' ? leftOut(part, next, isTopic) : undefined;
    if (pointing && (isGap || KANJI.test(next.text[0]!)))
      this.mends.push({ part, mended: pointing, mistake: 'these' });
    else if (small)
      this.mends.push({
        ...{ part: { ...part, start: part.end }, mended: small },
        mistake: small === 'の' ? 'withNo' : 'topic',
      });
    // Two words in kana that run into each other are mostly another one.
    else if (isBeside && /^[ぁ-ん]+$/.test(part.text + next.text)) this.isImpossible = true;
    else this.doubts++;
    return false;
  }

  private deedOf({ part, rest, last, next, before, owner }: Group): Deed {
    const isMade = MAKING.test(wordOf(part)) && before?.piece?.kind === 'deed';
    const isDone = isMade && wordOf(part) === 'する';
    // By itself it isn't the verb that helps others.
    const own = wordOf(part) === 'みる' ? '見る' : wordOf(part).replace(/(?<=.)する$/, '');
    return {
      head: part,
      word: isDone ? wordOf(before!) : own,
      ...{ rest, next, isMade, phrases: this.open },
      isBefore: !!next && opensAs(next) === 'noun' && isWord(next) && /^[VYAB]$/.test(last.to),
      isAsked:
        this.isQuestion ||
        rest.some(({ text, to }) => to === 'か' || (to === 'E' && /^(?:か|の)/.test(text))),
      isShaped:
        before?.to === 'く' ||
        (before?.to === 'C' && owner?.to === 'Q') ||
        (before?.to === 'D' && /[にく]$|^(..)\1$|り(?:と)?$/.test(before.text)) ||
        (!!before?.isForeign && /^(..)\1$/.test(before.text)),
      following: next ? textOf(this.parts.slice(this.parts.indexOf(next) + 1)) : '',
    };
  }

  private readDeed(group: Group) {
    const { part, rest, last, next, before } = group;
    const deed = this.deedOf(group);
    const { isBefore, word } = deed;
    this.mends.push(...judgeNoun(deed, before), ...judgeOrder(deed));
    this.compare(deed);
    this.take(judgeDeed(deed));
    // What something is made to be takes に.
    if (/^(?:する|なる)$/.test(word) && before?.text === 'で' && group.owner?.to === 'Q')
      this.mends.push({ part: before, mended: 'に', mistake: 'becomes' });
    this.lead(group, deed);
    // One adjective after another tells about a noun.
    const isHeld =
      /^[ABVY]$/.test(before?.to ?? '') && opensAs(part) === 'adjective' && rest[0]?.text !== 'さ';
    const isStray =
      isHeld || (this.isBound && ![word, ...rest.map(wordOf)].some((each) => MOVING.test(each)));
    if (
      !isBefore &&
      (isStray || (this.isQuoting && !isSaying(word) && (this.isWritten || part.piece?.opens === 'verb')))
    )
      this.isImpossible = true;
    this.isBound = last.to === 'に' || (this.isBound && isBefore);
    this.isQuoting = /^(?:と|って)$/.test(last.text) && /^(?:C|と言)$/.test(last.to) && !isNoun(part);
    this.isWritten = last.text === 'と';
    if (this.isImpossible) return;
    this.open = this.open.flatMap((phrase) => this.judge(phrase, deed, last));
    // What somebody does can be spoken of like a thing.
    const named = rest.find(({ to }) => to === 'こと');
    const small = named && rest[rest.indexOf(named) + 1];
    if (small && /^[CW]$/.test(small.to)) this.open.push({ noun: named, mark: small, as: small.text, next });
  }

  private take(verdict: Verdict) {
    if (verdict === 'never') this.isImpossible = true;
    else if (Array.isArray(verdict)) this.mends.push(...verdict);
    else if (!verdict) this.doubts++;
  }

  /** Two phrases with the same small word. */
  private compare({ head, word, isBefore }: Deed) {
    const objects = this.open.filter(({ as }) => as === 'を');
    const made = objects.at(-1);
    if (
      objects.length > 1 &&
      word === 'する' &&
      made === this.open.at(-1) &&
      made!.noun.piece?.kind === 'deed'
    ) {
      this.mends.push({ part: made!.mark!, mended: '', mistake: 'does' });
      this.open.pop();
    } else if (objects.length > 1 && !isBefore && kindOf(objects[0]!.noun) !== 'person') this.doubts++;
    // One is spoken of, and the other is so; or one does something to the other.
    const [one, other] = this.open.filter(({ mark }) => mark?.text === 'が');
    if (other && head.piece?.kind === 'act' && !isBefore && !objects.length && head.to !== 'T')
      this.mends.push({ part: other.mark!, mended: 'を', mistake: 'object' });
    const isNamed = !!one && (kindOf(one.noun) === 'person' || /^(?:ほう|方)$/.test(wordOf(one.noun)));
    if (other && !isNamed && !isBefore && head.piece?.opens === 'adjective')
      this.mends.push({ part: one!.mark!, mended: 'は', mistake: 'mark' });
  }

  /** How it leads to what comes next. */
  private lead({ part, rest, last, next }: Group, deed: Deed) {
    const { phrases } = deed;
    // Without having done one thing somebody does another, or because of it: only they know.
    const isWithout = /なくて$/.test(textOf([part, ...rest])) && part.piece?.kind === 'act';
    const isTheirs = phrases.some(({ as }) => as === 'を') && !phrases.some(({ as }) => as === 'が');
    if (isWithout && isTheirs && next) this.doubts++;
    // One clause leads to the next with て.
    const isOpen =
      next?.text === '、' && /^[VY]$/.test(last.to) && !isNoun(part) && this.parts.at(-1)?.to === 'M';
    if (isOpen) this.mends.push(...joined(deed));
    const isHow =
      last.text === 'のに' && part.piece?.opens === 'verb' && !/^(?:Y|た)$/.test(rest.at(-2)?.to ?? '');
    if (isHow && next?.piece && opensAs(next) === 'adjective' && this.after(next)?.to !== 'B')
      this.mends.push({ part: last, mended: 'のは', mistake: 'nominal' });
    if (last.text !== 'と') return;
    if (part.piece?.kind === 'adjective' && next?.piece && opensAs(next) === 'adjective') {
      if (rest.some(({ to }) => to === 'こと')) return;
      if (last.to !== 'L' || rest.length !== 2) this.isImpossible = true;
      else if (!FELT.test(wordOf(next)))
        this.mends.push(
          { part: rest[0]!, mended: 'くて', mistake: 'form' },
          { part: last, mended: '', mistake: 'form' },
        );
    }
    const after = this.parts.slice(this.parts.indexOf(last) + 1);
    const isLead = last.to === 'L' && !after.some(({ text, to }) => to === 'L' && text !== '、');
    if (isLead && !isNoun(part) && ASKED_FOR.test(textOf(after))) this.mends.push(...afterwards(deed));
  }

  /** What is left of a phrase for the verbs that follow. */
  private judge(phrase: Phrase, deed: Deed, last: Part): Phrase[] {
    const { isBefore, next, head, word } = deed;
    // After a pause something else is told first.
    if (isBefore && phrase.next?.text === '、' && /^[にで]$/.test(phrase.as)) return [phrase];
    const isOwn = /^(?:が|の|より|ほど)$/.test(phrase.as) || isFor(word);
    if (isBefore && opensAs(head) === 'adjective' && !isOwn) return [phrase];
    // When it was holds for all that follows.
    if (isDated(phrase) && (/^[Tに]$/.test(last.to) || last.text === 'くて') && next)
      return [{ ...phrase, isCarried: true }];
    const verdict = judge(phrase, deed);
    if (phrase.isCarried && !verdict) return [];
    // It may belong to whoever says so.
    if (this.isQuoting && verdict !== true && verdict !== 'never' && /^[には]$/.test(phrase.as))
      return [phrase];
    if (verdict === true) {
      const isNamed = !!next && opensAs(next) === 'dependent' && /^(?:こと|事)$/.test(wordOf(next));
      const isAnswered = ASKING.test(wordOf(phrase.noun)) && /も$/.test(phrase.mark?.text ?? '');
      return (isBefore || isNamed) && /^[はも]$/.test(phrase.as) && !isDated(phrase) && !isAnswered
        ? [phrase]
        : [];
    }
    if (verdict !== 'never') {
      if (opensAs(phrase.noun) === 'adverb' && next) return [phrase];
      if (isBefore) return [{ ...phrase, isDoubtful: !verdict }];
      if (!verdict && (/^[Tに]$/.test(last.to) || LEADING.test(last.text)))
        return [{ ...phrase, isDoubtful: true }];
    }
    this.take(phrase.isDoubtful && verdict !== 'never' ? false : verdict);
    return [];
  }
}

/** Undefined where nobody means the words so. */
export const read = ({ parts }: Path, gaps: Set<number>, isQuestion: boolean): Reading | undefined =>
  new Reader(parts, gaps, isQuestion).read();
