import { COUNTERS, countedWords } from './counting';
import { getLexicon } from './lexicon';
import type { Part } from './parse';
import {
  type Deed,
  FUTURE,
  isDated,
  isNegative,
  isTurned,
  KANJI,
  kindOf,
  ME,
  type Mend,
  mend,
  replace,
  sortsOf,
  type Verdict,
  wordOf,
} from './phrases';
import { isSaidOf } from './usage';

/* What a verb can't say so itself, whatever stands before it, and what somebody or something is said to be. */

/** One cuts them, and wears none. */
const CUT =
  /^(?:野菜|肉|魚|パン|果物|りんご|ケーキ|髪|紙|木|玉ねぎ|にんじん|トマト|すいか|爪|ピザ|チーズ|レモン)$/;

/** What one can do to something sounds like doing it to something else. */
const isAlsoPlain = ({ text, to }: Part) =>
  !!getLexicon()
    .pieces.get(text)
    ?.some((piece) => piece.to === to && piece.kind !== 'able' && !piece.isTurned && !piece.mistake);

const soundsLikeAct = ({ text, to }: Part) =>
  !!getLexicon()
    .pieces.get(text)
    ?.some((piece) => piece.kind === 'act' && piece.to === to && !piece.mistake);

/** What the verb itself can't say so. */
export function judgeDeed(deed: Deed): Verdict {
  const { head, word, rest, phrases, next, isBefore } = deed;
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
    !isAlsoPlain(head) &&
    is?.text === 'られ' &&
    /[えけせてねへめれげべぺ]$/.test(head.text) &&
    !/[さ]せ$|され$/.test(head.text)
  )
    return mend(is, '', 'form');
  // What sounds like it is meant, and is judged by itself.
  const isDescribed =
    next && isBefore && !/^(?:時|頃|日|間|場合|ほう|方|こと|事|もの|物|所|ところ|人)$/.test(wordOf(next));
  const about = isDescribed ? next : phrases.findLast(({ as }) => /^[はが]$/.test(as))?.noun;
  if (about && head.piece?.opens === 'adjective' && isSaidOf(word, sortsOf(about)) === false) return 'never';
  const isKana = !KANJI.test(head.text);
  // The air is cold in one way, and what one touches in another.
  const isTouched =
    about &&
    (/^(?:food|drink|soup|dish|item)$/.test(sortsOf(about)[0] ?? '') || /^[手足顔]$/.test(wordOf(about)));
  if (word === '冷たい' && about && (kindOf(about) === 'time' || wordOf(about) === '部屋'))
    return mend(head, isKana ? 'さむ' : '寒', 'ownVerb');
  if (/^(?:寒い|涼しい)$/.test(word) && isTouched) return mend(head, isKana ? 'つめた' : '冷た', 'ownVerb');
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
  const isUnbought = isNegative(deed) && !phrases.some(({ as }) => /^[にへ]$/.test(as));
  if (isKana && head.text === 'かえ' && !isUnbought && !phrases.some(({ as }) => /^[をがは]$/.test(as)))
    return 'never';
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
  const given = phrases.find(({ as, noun }) => as === 'に' && kindOf(noun) !== 'time')?.noun;
  const giver = phrases.find(
    ({ as, noun }) => as === 'から' && kindOf(noun) === 'person' && wordOf(noun) !== '自分',
  )?.noun;
  // Somebody else does it, and I get it.
  const helped = rest.find(({ piece, text }) => piece?.word === 'くれる' && /^くれ$/.test(text));
  const isFromThem =
    !!giver ||
    (given &&
      /^(?:先生|友達|友だち|田中|山田|日本人|店員|医者|駅員|警官|部長|先輩|人|父|母|兄|姉|夫|妻|祖父|祖母|同僚|上司)$/.test(
        wordOf(given),
      ));
  if (
    helped &&
    isFromThem &&
    !/^(?:なる|会う)$/.test(word) &&
    !phrases.some(({ as }) => /^[がは]$/.test(as))
  ) {
    const then = rest[rest.indexOf(helped) + 1]?.text ?? '';
    if (/^ま/.test(then)) return mend(helped, 'もらい', 'gives');
  }
  const isMine = phrases.some(({ as, noun }) => /^[がは]$/.test(as) && ME.test(wordOf(noun)));
  const isForThem = isMine && given && kindOf(given) === 'person' && !ME.test(wordOf(given));
  if (isForThem && helped) return mend(helped, helped.text.replace(/くれ$/, 'あげ'), 'gives');
  const isFromMe =
    word === 'くれる' &&
    given &&
    kindOf(given) === 'person' &&
    !ME.test(wordOf(given)) &&
    (isMine || !/^(?:妹|弟|娘|息子|子供|母|父|家族)$/.test(wordOf(given)));
  if (isFromMe && phrases.every(({ as, noun: giver }) => !/^[がは]$/.test(as) || ME.test(wordOf(giver))))
    return mend(head, head.text.replace(/くれ$/, 'あげ'), 'gives');
  // What happens by itself isn't left so by anybody.
  const left = rest.find(({ piece }) => piece?.word === 'ある' && piece.opens === 'verb');
  if (left?.text === 'あり' && /^(?:live|go|stay)$/.test(head.piece?.kind ?? ''))
    return isKana && soundsLikeAct(head) ? 'never' : mend(left, 'い', 'pair');
  const isTheirs = phrases.some(
    ({ as, noun }) => as === 'が' && sortsOf(noun).some((sort) => /^(?:person|animal)$/.test(sort)),
  );
  if (left?.text === 'あり' && isTheirs) return mend(left, 'い', 'pair');
  // Something is put somewhere; who gets up needs nothing for it.
  if (
    word === '置く' &&
    phrases.length > 0 &&
    KANJI.test(head.text) &&
    !phrases.some(({ as, noun }) => /^[をがはも-]$/.test(as) && kindOf(noun) !== 'time') &&
    is?.to === 'M'
  )
    return 'never';
  // Only what makes a sound does that.
  const hasSound = phrases.some(
    ({ as, noun }) => /^[がはも]$/.test(as) && isSaidOf('鳴る', sortsOf(noun)) !== false,
  );
  if (word === '鳴る' && isKana && !hasSound) return 'never';
  // Nobody looks up to themselves.
  const modest = { いらっしゃる: 'いる', 召し上がる: '食べる', なさる: 'する', おっしゃる: '言う' }[word];
  if (modest && phrases.some(({ as, noun }) => /^[がは]$/.test(as) && ME.test(wordOf(noun))))
    return replace(deed, modest, 'honour');
  // Nobody tells that they steal.
  if (
    word === '盗む' &&
    is?.to === 'M' &&
    !phrases.some(({ as, noun }) => /^[がは]$/.test(as) && !ME.test(wordOf(noun)))
  )
    return mend(head, head.text.replace(/み$/, 'まれ'), 'form');
  const isStill =
    !/^(?:いる|ある)$/.test(word) &&
    phrases.some(({ noun }) => wordOf(noun) === 'まだ') &&
    !phrases.some(isDated);
  if (
    isStill &&
    !isTurned(deed) &&
    head.piece?.kind !== 'able' &&
    /^(?:ました|ませんでした)$/.test(rest.at(-1)?.text ?? '')
  )
    return lasting(deed, 'いません');
  // Where somebody lives is told as something that goes on, and so is the rain that falls now.
  const isNow = phrases.some(({ noun }) => wordOf(noun) === '今');
  const isSettled =
    /^(?:住む|勤める)$/.test(word) && !phrases.some(({ noun, as }) => isDated({ noun }) || as === 'から');
  if (is?.text === 'ます' && rest.length === 1 && (isSettled || (isNow && word === '降る')))
    return lasting(deed, 'います');
  return true;
}

/** It goes on, or hasn't been done yet. */
export function lasting(deed: Deed, by: string): Verdict {
  const [is, end, polite] = deed.rest;
  // Two verbs that make one.
  if (is?.to === '終' && polite)
    return [
      { part: end!, mended: 'って', mistake: 'form' },
      { part: polite, mended: by, mistake: 'form' },
    ];
  const made = deed.rest.length === 1 && replace(deed, wordOf(deed.head), 'form', 'T');
  return made && [...(made as Mend[]), { part: is!, mended: by, mistake: 'form' }];
}

/** と tells what always follows; what one wishes or asks for comes after たら. */
export function afterwards(deed: Deed): Mend[] {
  const { head, rest } = deed;
  const last = rest.at(-1)!;
  const as = (part: Part, mended: string): Mend => ({ part, mended, mistake: 'mark' });
  if (head.to === 'K' && rest[0]?.text === 'い' && rest.length === 2)
    return [as(rest[0], 'かったら'), as(last, '')];
  if (rest.length === 2 && rest[0]!.text === 'る') return [as(rest[0]!, 'たら'), as(last, '')];
  const made = head.to === 'V' && rest.length === 1 && replace(deed, wordOf(head), 'mark', 'Y');
  return made ? [...(made as Mend[]), as(last, 'ら')] : [];
}

/** In the form that another verb can follow. */
export function joined(deed: Deed): Mend[] {
  const { head, rest } = deed;
  if (head.to === 'R')
    return /^[るた]$/.test(rest[0]?.text ?? '') ? [{ part: rest[0]!, mended: 'て', mistake: 'form' }] : [];
  const made = rest.length === 0 && replace(deed, wordOf(head), 'form', 'T');
  return Array.isArray(made) ? made : [];
}

/** What a word can't be beside the one before it. */
export function judgeNext(part: Part, before: Part | undefined, owner: Part | undefined): Mend[] {
  const word = wordOf(part);
  const day =
    before?.counted?.sign === '月' &&
    (part.counted?.sign === 'つ' || part.text === 'いちにち') &&
    part.counted?.number;
  // A day of a month is counted in days.
  if (owner?.counted?.sign === '月' && before?.to === 'の' && part.counted && !part.counted.sign)
    return [
      {
        part,
        mended: `${part.text}${KANJI.test(part.text) || /\d/.test(part.text) ? '日' : 'にち'}`,
        mistake: 'counting',
      },
    ];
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
  // Whoever can do it already needs no other word for it.
  const isTwice =
    head.piece?.isTurned &&
    head.to === 'R' &&
    rest[0]?.text === 'る' &&
    /^が(?:でき|出来)/.test(deed.following);
  const plain = isTwice && next && wordOf(next) === 'こと' && replace(deed, wordOf(head), 'twice', 'V');
  if (Array.isArray(plain)) return [...plain, { part: rest[0]!, mended: '', mistake: 'twice' }];
  // What one can do is no aim by itself.
  const isAble = head.piece?.isTurned || head.piece?.kind === 'able';
  if (next && wordOf(next) === 'ため' && isAble && /^る?$/.test(rest.map(({ text }) => text).join('')))
    return [{ part: next, mended: 'よう', mistake: 'mark' }];
  const isEver =
    next &&
    /^(?:こと|事)$/.test(wordOf(next)) &&
    /^[がは](?:まだ|一度も|いちども)?(?:ありません|ないです)/.test(deed.following);
  // Whoever believes that they have done something says so with つもり too.
  const isPlan = deed.phrases.some(({ noun }) => FUTURE.test(wordOf(noun)) || wordOf(noun) === '今度');
  const form =
    next && (isEver ? 'Y' : { 前: 'V', 後: 'Y', つもり: isPlan ? 'V' : undefined, 予定: 'V' }[wordOf(next)]);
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
  // Whoever asks what it is speaks of it already.
  const known = phrases.findLast(({ as }) => /^[はが]$/.test(as));
  if (
    known?.as === 'が' &&
    /^(?:何|だれ|誰|どこ|いくら|いつ)$/.test(wordOf(noun)) &&
    known.mark!.end === noun.start
  )
    return [{ part: known.mark!, mended: 'は', mistake: 'topic' }];
  // Somebody asks here, though か stands too early.
  const asked = /^(だれ|誰|何|なに|どこ)か$/.exec(noun.text)?.[1];
  if (asked)
    return [
      { part: noun, mended: asked, mistake: 'mark' },
      { part: rest[0]!, mended: `${rest[0]!.text}か`, mistake: 'mark' },
    ];
  const about = phrases.find(({ as }) => /^[はが]$/.test(as))?.noun;
  const title = rest.find(({ text }) => text === 'さん');
  const isOwn =
    about && /^(?:私|僕|俺|名前)$/.test(wordOf(about)) && phrases.length === 1 && before?.to !== 'の';
  const isCounted =
    about &&
    /^(?:家族|兄弟|学生|友達|友だち)$/.test(wordOf(about)) &&
    /^[つ個匹]$/.test(noun.counted?.sign ?? '');
  const recounted = isCounted && recount(noun, about);
  if (recounted) return recounted;
  const mends =
    (title && isOwn && mend(title, '', 'oneself')) ||
    (noun.counted?.sign === '年' &&
      about &&
      kindOf(about) === 'person' &&
      mend(noun, noun.text.replace(/年$/, '歳').replace(/ねん$/, 'さい'), 'counting')) ||
    (noun.piece &&
      /^(?:だれ|誰|私|僕|俺|母|父|兄|姉|弟|妹|友達|友だち|先生)$/.test(noun.piece.word) &&
      about &&
      rest[0]?.to === 'M' &&
      sortsOf(about).some((sort) =>
        /^(?:item|box|top|legs|hat|acc|glasses|tool|machine|umbrella|ride|dish|furniture|seat|food|drink|text)$/.test(
          sort,
        ),
      ) &&
      mend(rest[0], `の${rest[0]!.text}`, 'withNo'));
  return mends || [];
}

/** How things are counted: the usual way first. */
const COUNTED: [things: RegExp, signs: string[]][] = [
  [
    /^(?:犬|猫|ねこ|ねずみ|鼠|にわとり|鳥|うさぎ|虫|金魚|熊|猿|羊|亀|ハムスター|ペット|子犬|子猫|豚|牛|馬)$/,
    ['匹', '頭', '羽'],
  ],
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
    (sortsOf(of).includes('animal') ? ['匹', '頭', '羽'] : undefined) ??
    (kindOf(of) === 'person' ? ['人', '名'] : undefined);
  if (!signs && sign === '人' && !Number.isNaN(number) && sortsOf(of).includes('food'))
    return mend(
      counted,
      countedWords().find((each) => each.number === number && each.sign === 'つ')?.text ?? '',
      'counting',
    );
  if (!signs && sign === '人' && kindOf(of) === 'place' && /人$/.test(counted.text))
    return mend(counted, counted.text.replace(/人$/, 'つ'), 'counting');
  if (!signs) return ['匹', '人'].includes(sign) || /^(?:髪|神)$/.test(wordOf(of)) ? false : [];
  if (signs.includes(sign) || !OF_THINGS.includes(sign)) return [];
  // Many things can be counted like any other, though few would.
  const isStrict =
    ['匹', '人'].includes(signs[0]!) || /^(?:本|雑誌|辞書|紙|切手|車|自転車)$/.test(wordOf(of));
  if (['つ', '個'].includes(sign) && !isStrict) return false;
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
