import { isHarmless } from '../companion/lines';
import type { LessonScene } from '../companion/scene';
import type { Entry } from './dictionary';
import { hear, nameIn, normalize } from './hear';
import { makePen, type Pen } from './pen';
import { findNext, findPlace, isFull, LESSON_SIZE, newWordsOf } from './place';
import { Reply, type Lesson } from './reply';
import { fromRomaji } from './romaji';
import { loadTeacherTexts, type TeacherTexts } from './texts';
import { findWish, meaningsOf, translate, type Wish } from './wishes';
import type { Kind } from './words';

const THANKS = /ありがとう/;
const HARD =
  /死|しにま|病気|びょうき|薬を|くすりを|風邪|かぜを|熱があ|ねつが|悲し|かなし|さびし|寂し|つらい|疲れ|つかれ|痛い|がいたい|大変|たいへん|忙し(?!くな)|いそがし(?!くな)|困|こまり|しまいま|すぎま/;
const ALLOWS = /どうぞ/;
const WAITS = /(?:待|ま)って/;
const NO = /いいえ|ません|ない|なかった|嫌い|きらい/;
const ASKS_NAME = /お(?:名前|なまえ)は/;
const ASKS_MOOD = /(?:元気|げんき)ですか/;
/** As it is proposed after a lesson. */
const BEGINS = /(?:レッスン|れっすん).*(?:始め|はじめ)/;
const GREETING = /^(?:こんにち[はわ]|こんばん[はわ]|おはよう(?:ございます)?|はじめまして)$/;

/** Whoever begins with a name from another language gives their own. */
const INTRODUCES = /^(?:(?:こんにちは|はじめまして)[、。!！\s]*)?[ァ-ヶー・A-Za-z\s]+です/;

/** These tell what somebody speaks of. */
const NAMING: Kind[] = ['person', 'place', 'time', 'thing', 'deed', 'quality', 'adjective'];
/** Too vague to be taken up. */
const VAGUE = /^(?:ほう|こと|つもり|それ|時|日|次|何か|前|となり|近く|ここ|うち|いい|お.+)$/;

/** Nobody asks back who hears it. */
const NICE = /^(?:楽しい|おもしろい|おいしい|やさしい)$/;

/** Things are; people of thirty years aren't. */
const OLD = '古い';

interface Turn {
  reply: Reply;
  pen: Pen;
  texts: TeacherTexts;
  wish: Wish;
  /** Which answer this is, so that two of them don't sound alike. */
  count: number;
  /** Nothing that the learner has said is said again: it may be what was refused. */
  isPlain?: boolean;
}

/** As they are written in Japanese. */
const WIDE: Record<string, string> = { '!': '！', '?': '？' };

const withoutSigns = (text: string) => text.replace(/[\s\p{P}\p{S}]/gu, '');

const greet = ({ reply, wish: { said } }: Turn) =>
  reply.say(said.includes('おはよう') ? 'morning' : said.includes('こんばん') ? 'evening' : 'hello');

/** Praises only what is surely right, and mends only what is surely wrong. */
function judge({ reply, pen, texts, wish, count }: Turn, name: string | undefined) {
  const { feedback, mistakes, space } = texts;
  const { said, isRomaji } = wish;
  const heard = hear(said, name);
  const { found, mended } = heard;
  const words = heard.words.filter((word) => isFull(word) && NAMING.includes(word.kind));
  // What one says at the table, or to thank somebody, is whole.
  const [first, ...others] = heard.parts;
  const isSingle =
    !others.length &&
    (first?.to === 'N' ||
      /^(?:こんにち[はわ]|こんばん[はわ]|はい|いいえ|うん|ええ|いや)$/.test(first?.text ?? ''));
  if (isRomaji && !found.length) reply.note(feedback.kana, pen.read(said));
  if (found.length) {
    const [original, corrected] = [said, mended].map((text) => text.replace(/[!?]/g, (sign) => WIDE[sign]!));
    reply.note(feedback.mended, corrected);
    reply.correct({
      original: original!,
      corrected: corrected!,
      explanation: found.map((id) => mistakes[id]).join(space),
    });
  } else if (isSingle) reply.compare(feedback.short);
  else if (heard.isRight) reply.note(feedback.right[count % feedback.right.length]!);
  else if (words.length) reply.compare(feedback.partly, words.slice(0, 3).map(pen.spell).join('・'));
  else reply.compare(feedback.unsure);
  return { ...heard, words };
}

/** Takes up what was said. */
function react(turn: Turn, { name, isNew, ownName }: { name?: string; isNew: boolean; ownName: string }) {
  const { reply, pen, texts, wish, count } = turn;
  const { isRight, isQuestion, words } = judge(turn, name);
  const said = withoutSigns(wish.said);
  if (GREETING.test(said)) return greet(turn);
  const met = name && isNew ? pen.tokenOfName(name) : undefined;
  if (met) return reply.say('meet', met);
  if (THANKS.test(said)) return reply.say('thanks');
  if (ALLOWS.test(said)) return reply.say('thankYou');
  if (WAITS.test(said)) return reply.say('sure');
  if (isQuestion) {
    const own = ASKS_NAME.test(said) && isHarmless(ownName) ? pen.tokenOfName(ownName) : undefined;
    if (own) return reply.say('myName', own);
    if (ASKS_MOOD.test(said)) return reply.say('fine');
  }
  const isGood = isRight !== undefined && !NO.test(said);
  // What comes last is new, and what comes before it has been asked for.
  const last = words.findLast(({ word }) => !VAGUE.test(word));
  const taken = last?.isTaught && !['person', 'quality'].includes(last.kind) ? last : undefined;
  if (HARD.test(said)) reply.say('hard');
  else if (isGood && !isQuestion && taken && NICE.test(taken.word)) reply.say('great');
  else if (taken) {
    const meaning = meaningsOf(pen.explain(taken))[0] ?? '';
    reply.say('echo', pen.tokenOf(taken), meaning.charAt(0).toUpperCase() + meaning.slice(1));
    if (!isQuestion) reply.say(isGood && taken.kind !== 'adjective' && count % 2 ? 'good' : 'see');
  } else if (!isQuestion) reply.say(!isGood ? 'really' : count % 2 ? 'good' : 'great');
  if (!isQuestion) return;
  reply.say('asked');
  reply.note(texts.feedback.question);
}

/** Gives the word that was asked for, if it is known. */
function help({ reply, pen, texts, isPlain }: Turn, asked: string) {
  const word = translate(asked, texts);
  if (!word) {
    reply.say('noWord');
    if (!isPlain) reply.note(texts.feedback.noWord, asked);
    return;
  }
  const token = pen.tokenOf(word);
  reply.say('word', token);
  reply.note(texts.feedback.word, token.surface, meaningsOf(pen.explain(word))[0]);
  reply.hint(word);
}

/** What of it could have been said in Japanese. */
function invite({ reply, pen, texts, wish }: Turn) {
  const known = wish.said
    .split(/[^\p{L}\p{M}'’]+/u)
    .map((asked) => ({ asked, word: asked.length > 2 ? translate(asked, texts) : undefined }))
    .findLast(
      (each): each is { asked: string; word: Entry } =>
        !!each.word && isFull(each.word) && !(each.word.word === OLD && /\d/.test(wish.said)),
    );
  if (known) {
    reply.note(texts.feedback.word, pen.spell(known.word), known.asked);
    reply.hint(known.word);
  }
  reply.note(texts.feedback.notJapanese);
}

/**
 * The teacher where there is no language model. It leads through lessons of ten turns, from a greeting to a farewell, and
 * listens on the way: to names, mistakes, questions for words, and to whoever hasn't understood.
 */
export async function teach({
  level,
  language,
  role,
  messages,
  openingMeans,
  isPlain,
}: LessonScene): Promise<Lesson> {
  const texts = await loadTeacherTexts(language);
  const pen = makePen(level, texts);
  const reply = new Reply(pen, texts);
  const said = messages.filter((turn) => turn.role === 'assistant').map(({ content }) => content);
  const place = findPlace(said, pen);
  const wish = findWish(messages.at(-1)!.content, texts);
  const turn = { reply, pen, texts, wish, count: said.length, isPlain };

  const names = messages.map(({ role: speaker, content }, index) => {
    const isAsked = index ? /なまえ|名前/.test(messages[index - 1]!.content) : INTRODUCES.test(content);
    const told = speaker === 'user' && normalize(content);
    return told ? nameIn(fromRomaji(told) ?? told, isAsked) : undefined;
  });
  const name = names.at(-1);
  const isNew = !!name && !names.slice(0, -1).includes(name);
  const answer = () => {
    if (isPlain) reply.say('really');
    else react(turn, { name, isNew, ownName: role.name });
  };

  const { at, isShort, isOver } = place;
  const isOpen = at >= 0 && !isOver;
  const isBye = wish.kind === 'bye';
  if (isOver && (isBye || THANKS.test(wish.said))) {
    reply.say('goodbye');
    return reply.endLesson(at, []);
  }
  const isLast = isOpen && at % LESSON_SIZE === LESSON_SIZE - 1;
  if (isBye || (isLast && (wish.kind === 'answer' || (isShort && wish.kind !== 'word')))) {
    if (wish.kind === 'answer') answer();
    reply.say('end');
    reply.say('bye');
    const words = isOpen ? newWordsOf(at - (at % LESSON_SIZE), at + 1) : [];
    if (words.length) reply.note(texts.feedback.bye);
    return reply.endLesson(at, words);
  }

  if (!isOpen) greet(turn);
  if (wish.kind === 'word') {
    help(turn, wish.asked!);
    if (isOpen) return reply.ask(at);
  } else if (wish.kind !== 'answer') {
    // Whoever doesn't understand the easier words either is asked something else.
    const isRepeated = isOpen && !isShort;
    if (wish.kind === 'notJapanese') invite(turn);
    else {
      reply.say('sure');
      if (isRepeated) reply.note(texts.feedback.again);
      // They have heard nothing but the opening line.
      else if (!isOpen && openingMeans) reply.note(`“${openingMeans}”`);
    }
    if (isRepeated) return reply.ask(at, true);
  } else if (isOpen || !(GREETING.test(withoutSigns(wish.said)) || BEGINS.test(wish.said))) answer();
  else {
    if (!isPlain) judge(turn, name);
    reply.say('begin');
  }
  return reply.ask(findNext(place, level, names.some(Boolean)));
}
