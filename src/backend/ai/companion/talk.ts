import { isCalledMinor } from '@/rules/safety/minorSigns';

import { shareOf, toneOf, type Act } from './acts';
import { isAsk, type Ask } from './asks';
import type { Book } from './book';
import type { Exchange } from './exchanges';
import { thanks } from './gifts';
import { asksOfDanger } from './help';
import {
  CERTAINLY,
  hearAll,
  hearGoodbye,
  isMoreThanGreeting,
  isOf,
  isSure,
  keepWish,
  LIKELY,
  SURE,
  SURE_MOOD,
  BEYOND_DOUBT,
  SHORTEST_NEWS,
} from './gist';
import { listen, sizeOf, WORDS } from './hearing';
import { moodOf, type Kind, type Mood } from './kinds';
import type { Life } from './life';
import {
  asksOn,
  fill,
  followUp,
  isHarmless,
  pick,
  saidAt,
  sayOf,
  tellOn,
  withoutQuestion,
  type Known,
} from './lines';
import { ASKS_NAME, asksSomething, countShared, recall, recallName, sentencesOf } from './memory';
import type { Line } from './phrasebook';
import { findFact } from './profile';
import type { TalkScene } from './scene';
import { choicesIn } from './things';

/** In letters: what is longer says more than an answer to what was asked. The opening line asks for more. */
const SHORT = 40;
/** What a sentence must have in common with a question to be its answer, when nobody asks to remember it. */
const CERTAIN = 4;

/** From these on a line of the character's speaks of what it was asked: one that may well, and any of them. */
const NEAR = 0.06;
const VERY_NEAR = 0.1;
/** From here on it says more to the question than what was prepared for all questions of the kind. */
const NEAREST = 0.15;

/** What the character tells when it is asked for these, the first that wasn't told yet. */
const TELLS: Partial<Record<Kind, (keyof Life)[]>> = {
  yourwork: ['work', 'now', 'days', 'tales', 'past'],
  yourpast: ['past'],
  yourtales: ['tales'],
  yourplace: ['place'],
  yourday: ['now', 'days'],
  yourfamily: ['family'],
  yourlove: ['love'],
  canyou: ['able'],
  aboutyou: ['past', 'dream', 'tales', 'family'],
  wouldyou: ['views'],
  opinion: ['views'],
  decide: ['views'],
};
/** Of these it has told something only if that was what it was asked. */
const TELLS_NEAR: Partial<Record<Kind, (keyof Life)[]>> = {
  yourlong: ['past', 'work', 'family', 'place'],
  yourhours: ['now', 'work', 'days'],
  yourway: ['tales', 'knows'],
};
const EATING: Kind[] = ['food', 'drinks', 'hungry', 'cooking'];
const ARTS: Kind[] = ['music', 'film', 'book'];
/** These name what they want to know, and nothing else is an answer. */
const ASKED_ABOUT: Kind[] = ['canyou', 'yourtales'];
/** To these nobody else has the answer. */
const TOLD_BY_ITSELF: Kind[] = ['yourname', 'yourage', 'yourwork', 'aboutyou', 'real'];
/** Whoever asks for these by their names wants nothing else. */
const NAMED: Kind[] = ['yourname', 'yourage'];
/** These are answered whatever the character has told of itself. */
const FELT: Kind[] = ['yourfeel', 'yourprice'];
const ANYTHING = [
  ...(['work', 'past', 'now', 'days', 'family'] as const),
  ...(['able', 'tales', 'knows'] as const),
];

/** Advice depends on what it is about. */
const ASKS_ADVICE: Kind[] = ['recommend', 'recipe', 'howto', 'explain'];
/** Whoever is asked for these is told more about it, and has another idea. */
const ASKS_IDEA: Kind[] = ['gift', 'nameidea', 'withpeople', 'whattodo', 'recipe', 'recommend'];
/** What somebody likes is told in these. */
const TASTES: Kind[] = [
  ...(['hobby', 'sport', 'games', 'music', 'film', 'book', 'pet', 'nature', 'food', 'drinks'] as const),
  ...(['cooking', 'travelplan', 'future', 'party', 'money', 'looks', 'kids', 'parents', 'family'] as const),
];
/** In letters: what is longer speaks of something else. */
const LONGEST_MORE = 70;
/** Whoever has lost an animal needs no vet. */
const LOST: Kind[] = ['petdeath', 'grief'];
/** What somebody says of how they are: the ear's names for it. */
const FEELINGS = ['sad', 'lonely', 'nervous', 'scared'];
/** Whatever was asked, this is what somebody wants to tell. */
const EVENTS: Kind[] = [...LOST, 'exampassed', 'examfailed', 'jobgood', 'joblost', 'breakup', 'baby'];
/** These want no question in return. */
const SAID: Mood[] = ['short', 'manners'];
/** Said of oneself, these go both ways. */
const ASKS_BACK: Kind[] = ['yourwork', 'yourplace', 'yourday', 'yourfamily', 'yourtaste', 'canyou'];
/** What can be recommended, and how much must speak for one of them, or for another subject of advice. */
const RECOMMENDED: Kind[] = ['film', 'book', 'music', 'travelplan'];
const SHARE = 0.12;
/** Where to go answers no question for how to do something. */
const PLACES: Kind[] = ['travelplan'];
/** These want no advice. */
const PLAYFUL: Kind[] = ['joke', 'story', 'play'];
/** What these can be about is advised on as one. */
const LIKE: Partial<Record<Kind, Kind>> = {
  food: 'cooking',
  hungry: 'cooking',
  place: 'travelplan',
  travelback: 'travelplan',
  petdeath: 'pet',
  hurt: 'ill',
  doctor: 'ill',
  shopping: 'money',
  phone: 'broken',
  commute: 'broken',
};

/** From this chance on a question about its life gets what was prepared for it. */
const SURE_ASK = 0.5;
/** From here on what was prepared for a kind of messages suits better than what suits whatever does the same. */
const SURE_KIND = 0.7;

/** From here on a message is taken for what exchanges were prepared for: a question, a remark. */
const NEAR_QUESTION = 0.8;
const NEAR_REMARK = 0.72;
/** So much nearer it must be when it is only one of the message's sentences. */
const FOR_A_PART = 0.09;
/** The same for a question to which the character has lines of its own. */
const SURELY = 0.78;
/** The same where it is one of a few that only this character is asked. */
const NEAR_OWN = 0.62;
const NEAR_TIP = 0.7;
const OWN_FIRST = 0.05;
/** From this chance on a piece of what somebody tells is worth giving back. */
const WORTH_GIVING_BACK = 0.36;
/** Nobody wants to hear these again. */
const HURTS: Act[] = ['sad', 'ill'];
/** The same for the few words that people cry out at what they were told, and how long those are, in letters. */
const NEAR_CRY = 0.7;
const LONGEST_CRY = 14;
const CRIES: Kind[] = ['laugh', 'wow'];

/** From this chance on somebody does what the messages of an exchange do. */
const SAME_TONE = 0.25;
/** Nobody is congratulated on what isn't good. */
const SURE_GLAD = 0.75;

/** To these there is something to say, whatever they are about. */
const SUITED: Act[] = [
  ...(['askeither', 'askday', 'asktip', 'askrec', 'askview', 'askworld', 'askback'] as const),
];
/** Whoever was asked so many times in a row goes on by themselves for once. */
const ASKED_ENOUGH = 4;

const indexOf = (text: string) => [...text].reduce((sum, letter) => sum + letter.codePointAt(0)!, 0);

/** A name that can be said aloud. */
const nameOf = ({ userName = '' }: TalkScene) =>
  /^\p{L}[\p{L}\p{M} .'-]{0,29}$/u.test(userName.trim()) && isHarmless(userName)
    ? userName.trim()
    : undefined;

const withoutSigns = (text: string) => text.toLowerCase().replace(/[^\p{L}\p{M}\d]/gu, '');

/** "Haha okay. My sister has called": what somebody tells comes before what they only say to what they were told. */
function coreOf({ hearActs }: Book, message: string): string {
  const all = sentencesOf(message);
  const core = all.filter(
    (each) => sizeOf(each) > SHORTEST_NEWS && toneOf(hearActs(each)[0]!.kind) !== 'reply',
  );
  return core.length ? core.join(' ') : message;
}

export function talk(book: Book, scene: TalkScene): string {
  return answer(book, { ...scene, messages: keepWish(book, scene.messages) });
}

function answer(book: Book, scene: TalkScene): string {
  const { answers, sayings, space } = book;
  const { language, role, isTold, sentPicture, gift, level = 0 } = scene;
  const { message, said, told, everything, latest, question, asked, news, life, facts, known, ...heard } =
    listen(book, scene);

  const start = indexOf(role.name);
  const parts: string[] = [];
  const add = (line: Line | undefined, more: Known = {}) => {
    if (line) parts.push(fill(sayOf(line), { ...known, ...more }));
    return !!line;
  };
  const choose = (lines: readonly Line[], more: Known = {}, from = start) =>
    pick(lines, [everything, ...parts].join('\n'), { ...known, ...more }, from);

  /** Said rarely, where people say names: the user hasn't told it here. */
  const byName: Known = { name: known.name ?? nameOf(scene) };

  const linesOf = (names: readonly (keyof Life)[]): Line[] =>
    names.flatMap((name) => {
      const lines = life[name] ?? [];
      return typeof lines === 'string'
        ? [lines].filter(Boolean)
        : (lines as Line[]).filter((line) => typeof line === 'string');
    });

  const trade = (life.trade?.slice(1) ?? []) as Line[];

  /** All that it has told or could tell of itself. */
  const ownLines = [
    ...linesOf(['then', 'work', 'past', 'place', 'now', 'family', 'love', 'taste', 'able', 'dream']),
    ...linesOf(['days', 'tales', 'knows', 'views']),
    ...trade,
    ...Object.values(life.asked ?? {}).flat(),
  ];

  /** What was prepared for whatever is answered to the character's last question. */
  const findNext = (): ReturnType<Book['followExchange']> => {
    const line =
      !told.length && life.then
        ? life.then
        : followUp(latest, [
            ...(life.wonders ?? []),
            ...Object.values(answers).flat(),
            ...allOf(sayings),
            ...ownLines,
          ]);
    return line ? { line, isGeneral: false } : book.followExchange(latest);
  };
  const next = !told.length || asksSomething(latest) ? findNext() : undefined;
  /** It was asked for something certain, and most answer that. */
  const isAsked = !!next && !next.isGeneral;

  const gist = hearAll(book, message);
  const greeting = question ? undefined : book.greets.exec(message)?.[0];
  const isGreeting = !!greeting && sizeOf(message) - sizeOf(greeting) < SHORTEST_NEWS;
  // What follows a greeting says more than it.
  const acts = book.hearActs(
    question ?? coreOf(book, isGreeting ? message : message.replace(greeting ?? '', ' ')),
  );
  // Whoever begins with one wants something else.
  const isLeaving = !!told.length || (book.leaves.test(message) && !book.greets.test(message));
  const goodbye = isLeaving
    ? hearGoodbye(book, message.replace(role.name.split(' ')[0]!, ''), gist)
    : undefined;
  const is = goodbye ?? gist;
  const wants = gist.isWish && gist.mood === 'wish' && gist.chance > CERTAINLY;
  const isAnswering = !question && isAsked && !wants && shareOf(acts, 'asks') < SURE_MOOD;
  // Many ask without a sign for it.
  const [alike] = book.findExchanges(message, role.name);
  const isAsking =
    gist.isWish || shareOf(acts, 'asks') > SURE_MOOD || (!!alike?.question && alike.near > SURELY);
  const isWish = isAsking && !heard.isReturned && !isAnswering;
  const act = acts.find(({ kind }) => (toneOf(kind) === 'asks') === isWish)!;
  // A short question is about what was told before it.
  const isShortQuestion = !!question && sizeOf(message) < SHORT && !!told.length;
  const { about } = book.hear(isShortQuestion ? `${told.at(-1)!}\n${message}` : message);

  /** A talk goes on with a question, though not each time. */
  const answerTo = (kind: Kind, more?: Known): Line | undefined => {
    // What ends with a colon announces something.
    const lines = answers[kind].filter((line) => !/[:：]$/.test(sayOf(line)));
    if (SAID.includes(moodOf(kind))) return choose(lines.map(withoutQuestion).filter(Boolean), more);
    // A question alone sounds like a form, and on a guess like somebody who hasn't listened.
    const isLed = !asksSomething(latest) && moodOf(kind) !== 'you' && is.chance > BEYOND_DOUBT;
    const leading = isLed ? lines.filter((line) => asksOn(line) && withoutQuestion(line)) : [];
    return choose(leading) ?? choose(lines.filter((line) => !asksOn(line))) ?? choose(lines);
  };

  /** Whoever asks gets something at once, not only a question in return. */
  const tell = (kind: Kind): Line | undefined =>
    choose(answers[kind].filter((line) => !asksOn(line) && !/[:：]$/.test(line))) ?? answerTo(kind);

  /** Gives the user's own words back, again and again if they ask for them. */
  const quote = (sentence: string | undefined, lines: Line[]) =>
    add(choose(lines, { told: sentence }) ?? lines[0], { told: sentence });

  /** What somebody has told, and not only said to the character. */
  const ever = () =>
    heard.ever.flatMap(sentencesOf).filter((each) => {
      const { mood, asks } = book.hear(each);
      return !WORDS.includes(mood) && asks < SURE_MOOD;
    });

  /** Answers what is asked about the user. */
  const remember = (): boolean => {
    const { asks, name } = book.recall;
    if (heard.newName || (!question && sizeOf(message) >= SHORT)) return false;
    if (name.test(asked)) {
      if (byName.name) return add(choose(sayings.known, byName), byName);
      return quote(undefined, [sayings.noName, ...sayings.untold]);
    }
    const at = asked.search(asks);
    // Where words are parted, what is asked stands first; further on it belongs to something told.
    if (at < 0 || (!question && at > 8 && sizeOf(asked) === asked.length)) return false;
    // Whoever wants advice speaks of themselves, too.
    const wants = is.mood === 'wish';
    const sentence =
      recallName(book, asked, heard.ever) ?? recall(book, asked, ever(), wants ? CERTAIN : undefined);
    if (!sentence && (wants || !question)) return false;
    return quote(sentence, sentence ? sayings.told : sayings.untold);
  };

  /** The line that says most of what is asked, if it wasn't said yet. */
  const nearest = (
    lines: readonly Line[],
    least: number,
    text = asked,
    read = (line: Line) => line,
  ): Line | undefined => {
    const found = lines
      .map((line) => ({ line, near: book.near(text, read(line)) }))
      .filter(({ line, near }) => near > least && choose([line]))
      .sort((one, other) => other.near - one.near);
    return found[0]?.line;
  };

  /** Gives the question back, though not each time. */
  const tellAndAsk = (line: Line): boolean => {
    add(line);
    const isAsked = ASKS_BACK.includes(is.kind) && !asksOn(line) && !asksSomething(latest);
    if (isAsked && told.length % 2) add(choose(sayings.andyou));
    return true;
  };

  /** What a user has written of their character comes before what is told of all with its trade. */
  const tellWritten = (kind: Kind): boolean => {
    if (kind === 'yourwork')
      return add(choose([sayings.job[0]!])) && (add(choose(linesOf(['work']))) || true);
    const written = [...sayings.traits, ...facts.map(({ spoken }) => spoken), ...sayings.tag];
    return kind === 'aboutyou' && add(choose(written, {}, 0));
  };

  /** The first of the lines is about food and drink, the second about music, books and films. */
  const tasteOf = (text: string): Line | undefined => {
    const [food = '', art = ''] = life.taste;
    const { about } = book.hear(text);
    const isAbout = (kinds: Kind[]) =>
      about.reduce((sum, { kind, chance }) => sum + (kinds.includes(kind) ? chance : 0), 0);
    const [eats, enjoys] = [isAbout(EATING), isAbout(ARTS)];
    const meant = Math.max(eats, enjoys) > SHARE ? [eats > enjoys ? food : art] : [];
    return nearest(life.taste, NEAR, text) ?? choose(meant.filter(Boolean));
  };

  const tellOfItself = (kind: Kind): boolean => {
    if (kind === 'yourname') return add(sayings.me[0]) && tellAndAsk(answerTo(kind) ?? '');
    if (!life.then && tellWritten(kind)) return true;
    const own = linesOf(TELLS[kind] ?? []);
    const line = FELT.includes(kind)
      ? undefined
      : (nearest(own, NEAR) ??
        (ASKED_ABOUT.includes(kind) ? undefined : choose(own, {}, 0)) ??
        (kind === 'yourtaste' ? tasteOf(asked) : nearest(linesOf(TELLS_NEAR[kind] ?? []), NEAR)) ??
        nearest(linesOf(ANYTHING), NEAREST) ??
        findFact(asked, facts)?.spoken);
    if (line) return tellAndAsk(line);
    // Whoever wants a story gets one, though not as an answer to yes or no.
    const tale = kind === 'yourtales' && !book.ever.test(asked) ? choose(life.tales, {}, 0) : undefined;
    if (tale) return add(choose(sayings.aside)) && add(tale);
    return add(tell(kind) ?? choose(sayings.myself));
  };

  /** Takes one of two things: what it has spoken well of, if that is known. */
  const chooseOne = (): boolean => {
    const isTaste = is.kind === 'yourtaste' || (heard.isPutToIt && isOf('you', is));
    const found = isTaste ? choicesIn(book, asked, language) : undefined;
    if (!found) return false;
    const { one, other } = found;
    const own = [...linesOf(['taste', ...ANYTHING]), ...Object.values(life.asked ?? {}).flat()];
    const likes = (thing: string) => own.some((line) => line.toLowerCase().includes(thing.toLowerCase()));
    const isOther = likes(one) === likes(other) ? indexOf(role.name + one) % 2 : likes(other);
    const chosen = isOther ? { one: other, other: one } : found;
    return add(choose(sayings.either, chosen), chosen);
  };

  const isOfTrade = (text = '') => !!life.trade?.[0].test(text);
  const isTradeMeant = isOfTrade(message) || (!!question && isOfTrade(told.at(-1)));

  const subjectOf = (kind: Kind) => LIKE[kind] ?? kind;
  /** The one that has most of what was asked for comes first. */
  const recipes = () =>
    [...answers.recipe].sort((one, other) => countShared(message, other) - countShared(message, one));
  const tipsOn = (subject: Kind): Line[] =>
    subject === 'cooking' && is.kind !== 'howto' ? recipes() : (sayings.tips[subject] ?? []);
  const adviseOn = (subjects: Kind[]): boolean =>
    subjects.some((kind) => add(choose(tipsOn(subjectOf(kind)), {}, 0)));

  /** Advice on what is talked about, where it has some. */
  const advise = (): boolean => {
    // What was told before a question says more of what it is about.
    const [subject] = news && question ? book.hear(news).about : about;
    const isTaught = !PLACES.includes(subjectOf(subject!.kind));
    return subject!.chance > SURE && isTaught && adviseOn([subject!.kind]);
  };

  /** Only what it is made of can be given, and only to whoever asks for it. */
  const serve = (): boolean => {
    const asksAdvice = is.kind !== 'help' && ASKS_ADVICE.includes(is.kind);
    // Who wants the recipe isn't served the dish.
    const wantsToKnow = asksAdvice && is.kind !== 'recommend' && is.chance > CERTAINLY;
    if (book.wish.test(asked) && known.treat && !wantsToKnow) return add(choose(sayings.wish));
    return !heard.newName && book.favor.test(asked) && !asksAdvice && add(choose(sayings.favor));
  };

  const answerQuestion = (): boolean => {
    if (serve()) return true;
    const { kind, chance } = is;
    const asksName =
      book.naming.test(asked) || (kind === 'yourname' && chance < CERTAINLY && ASKS_NAME.test(asked));
    if (asksName) return add(findFact(asked, facts, true)?.spoken ?? choose(sayings.naming));
    const isTip = book.tip.test(asked);
    const isAdvised = isTip || act.kind === 'asktip' || act.kind === 'askrec' || kind === 'recommend';
    const written = life.then || isAdvised ? undefined : findFact(asked, facts);
    if (written) return add(written.spoken);
    // Of these it has better ones, or only one answer is true.
    const { ask, isOther, chance: sure } = book.hearAsk(asked);
    const isUsual = (ask ? sure : TOLD_BY_ITSELF.includes(kind) ? chance : 0) > BEYOND_DOUBT;
    if (NAMED.includes(kind) && chance > BEYOND_DOUBT && heard.isPutToIt) return tellOfItself(kind);
    const [own] = book.findExchanges(asked, role.name, true);
    if (own && own.near > (isUsual ? SURELY : NEAR_OWN) && add(choose(own.answers))) return true;
    // What somebody has told says what the tip is for.
    const tips = [message, asked].flatMap((text) => book.findExchanges(text, role.name)[0] ?? []);
    const least = isTip ? NEAR_OWN : NEAR_TIP;
    if (tips.some((tip) => tip.isTip && tip.near > least && add(choose(tip.answers)))) return true;
    // Neither yes nor no is an answer to whether it is of age. Whether it has children is another question.
    if (isCalledMinor(asked) && heard.isPutToIt && kind !== 'yourfamily') return add(answerTo('real'));
    // "When did you last …" is no question for its age.
    const isToldByItself = TOLD_BY_ITSELF.includes(kind) && (!ask || chance > sure);
    if (isToldByItself && chance > (isOther ? CERTAINLY : SURE)) return tellOfItself(kind);
    if (chooseOne()) return true;
    const wantsAdvice = isAdvised || (moodOf(kind) === 'wish' && chance > CERTAINLY);
    if (ask && !wantsAdvice && sure > SURE_KIND && tellAsk(ask)) return true;
    if (!wantsAdvice && !isOther && kind in TELLS && chance > BEYOND_DOUBT) return tellOfItself(kind);
    if (exchange(asked, NEAR_QUESTION)) return true;
    if (!wantsAdvice && add(tellOn(latest, ownLines))) return true;
    if (ask && !wantsAdvice && sure > SURE_ASK && tellAsk(ask)) return true;
    const isPlayful = PLAYFUL.includes(kind) && chance > (question ? BEYOND_DOUBT : CERTAINLY);
    if (isPlayful) return add(tell(kind));
    if (!wantsAdvice && moodOf(kind) === 'you' && chance > (isOther ? BEYOND_DOUBT : CERTAINLY))
      return tellOfItself(kind);
    if (isTradeMeant) {
      const known = nearest([...trade, ...life.knows], isAdvised ? NEAR : NEAREST, message);
      if (add(known ?? (isAdvised ? choose(trade) : undefined))) return true;
    }
    // A film, a book, a piece of music or a dish is called by its name.
    const wanted = kind === 'recipe' && chance > SURE ? 'cooking' : isAdvised && book.hearWanted(asked);
    if (wanted && adviseOn([wanted])) return true;
    if (isAdvised && advise()) return true;
    // A film is no tip for whoever can't get up in the morning.
    const isTold = !(kind === 'recommend' && act.kind === 'asktip');
    if (isTold && chance > SURE_KIND && add(tell(kind))) return true;
    const isOpen = book.open.test(asked);
    // Before it knows nothing of itself, it says what it was most likely asked.
    // A bare yes is no answer to whether it has children.
    const isGuessed = kind in TELLS && chance > LIKELY && (isOpen || kind === 'yourfamily');
    if (isGuessed && !wantsAdvice && !isOther) return tellOfItself(kind);
    const suited =
      acts.find(({ kind, chance }) => SUITED.includes(kind) && chance > SURE)?.kind ??
      (isTip ? 'asktip' : undefined);
    const lines = suited ? book.suited[suited] : isOpen ? sayings.unknown : book.suited.askyes;
    return andWonder(choose(lines.filter((line) => !asksOn(line))) ?? choose(lines));
  };

  /** Whoever tells more of what they want advice on gets another idea. */
  const adviseMore = (): boolean => {
    const wished = told.length ? hearAll(book, told.at(-1)!) : undefined;
    if (question || !wished || !ASKS_IDEA.includes(wished.kind) || wished.chance < CERTAINLY) return false;
    const isElse =
      WORDS.includes(is.mood) ||
      is.mood === 'heavy' ||
      (is.mood === 'wish' && isWish) ||
      // It tells something that wants an answer of its own.
      (isSure(is) && is.chance > CERTAINLY && !TASTES.includes(is.kind)) ||
      // Another film is found for whoever speaks of films.
      (wished.kind === 'recommend' && !RECOMMENDED.includes(about[0]!.kind));
    if (isElse || asksSomething(latest) || sizeOf(message) > LONGEST_MORE) return false;
    if (add(nearest([...trade, ...life.knows], VERY_NEAR))) return true;
    return (ASKS_ADVICE.includes(wished.kind) && advise()) || add(tell(wished.kind));
  };

  const tellAsk = (ask: Ask): boolean => add(choose([life.asked?.[ask] ?? []].flat()));

  /** Answers as was prepared for messages like this one, or for one of its sentences. */
  const exchange = (text: string, least: number, isCry = false): boolean => {
    const all = sentencesOf(text);
    const found = (all.length > 1 ? [text, ...all] : all).flatMap((each) => {
      const acts = book.hearActs(each);
      // A word beside something longer isn't what somebody wanted to say.
      const isMost = 2 * sizeOf(each) > sizeOf(text);
      return book
        .findExchanges(each, role.name)
        .filter(
          ({ near, question: kind, isReaction, act: does }) =>
            near > least + (each === text || isWish ? 0 : FOR_A_PART) &&
            (isWish || (!kind && isMost)) &&
            (isCry ? isReaction : !isReaction || isMost) &&
            (isCry || !does || shareOf(acts, toneOf(does)) > SAME_TONE),
        );
    });
    const worthOf = ({ near, isOwn }: Exchange) => near + (isOwn ? OWN_FIRST : 0);
    for (const { answers: lines, question: kind } of found.sort(
      (one, other) => worthOf(other) - worthOf(one),
    )) {
      // It has its own ways to hear what else it is asked about itself.
      if (kind && !isAsk(kind)) return false;
      if (kind && tellAsk(kind as Ask)) return true;
      if (add(choose(lines))) return true;
    }
    return false;
  };

  /**
   * Asks something of its own, for whose answer it has a line, whatever that is: what lies near to what was said, if it
   * has that. Nobody wants to be asked all the time.
   */
  const wonder = (): Line | undefined => {
    if (said.length >= ASKED_ENOUGH && said.slice(-ASKED_ENOUGH).every(asksSomething)) return undefined;
    const all = life.wonders ?? [];
    return nearest(all, NEAR, message, (line) => line.replace(/[?？؟]/g, ' ')) ?? choose(all);
  };

  const andWonder = (line: Line | undefined): boolean => {
    const wondered = line && !asksSomething(sayOf(line)) ? wonder() : undefined;
    return add(wondered ? [sayOf(line!), wondered].join(space) : line);
  };

  /** Shows that it has listened: gives back what is worth it, though not twice in a row. */
  const giveBack = (): boolean => {
    if (HURTS.includes(acts[0]!.kind) || shareOf(acts, 'reply') > SURE_MOOD) return false;
    const piece = book.findPiece(message);
    if (!piece || piece.chance < WORTH_GIVING_BACK || !isHarmless(piece.text)) return false;
    const { taken } = sayings;
    const [first = ''] = role.name.split(' ');
    const isSaid =
      `${latest} ${role.name}`.toLowerCase().includes(piece.text.toLowerCase()) || piece.text.includes(first);
    if (isSaid || Object.values(taken).some((lines) => lines.some((line) => saidAt(line, latest) >= 0)))
      return false;
    // Who isn't sure how it was meant only asks.
    const isFunny = acts[0]!.kind === 'funny' && acts[0]!.chance > SURE_MOOD;
    const isGood = shareOf(acts, 'glad') > SURE_GLAD;
    const isBad = shareOf(acts, 'heavy') > SURE_MOOD;
    const lines = taken[isFunny ? 'funny' : isGood ? 'glad' : isBad ? 'trouble' : 'news'];
    // What begins a sentence, or is a name, begins one again.
    const isBegin = /^\p{Lu}/u.test(piece.text);
    const fitting = isBegin ? lines.filter((line) => /^¿?\{piece/.test(line)) : lines;
    return add(choose(fitting, { piece: piece.text }), { piece: piece.text });
  };

  /** What somebody says to the character's question, or tells of themselves. */
  const takeUp = (): boolean => {
    const isOfAnimal = is.kind === 'petdeath' || book.others[0]!.test(message);
    if (book.lost.test(message) && add(answerTo(isOfAnimal ? 'petdeath' : 'grief'))) return true;
    if (is.kind === 'wishyou' && is.chance > SURE) return add(answerTo(is.kind));
    const isBrief = sizeOf(message) < SHORT;
    if (isBrief && heard.newName) return true;
    if (isBrief && told.length && heard.liking && add(choose(sayings.liking, heard.liking), heard.liking))
      return true;
    const [heavy, glad] = [shareOf(acts, 'heavy'), shareOf(acts, 'glad')];
    const isEvent = isSure(is) && (is.mood === 'heavy' || is.mood === 'glad');
    // What somebody says of their feelings stands last, behind the answer to what was asked.
    const [first = '', ...others] = sentencesOf(message);
    const isHurt = !!book.findWord(others.slice(-2).join(' ') || (isAsked ? '' : first), FEELINGS);
    const isMoved = isAsked
      ? isEvent && (EVENTS.includes(is.kind) || is.chance > SURE_KIND)
      : isEvent || heavy > SURE_MOOD || glad > SURE_GLAD;
    const isFelt = isMoved || isHurt;
    const isAnswer = !!next && (isBrief || isAsked) && !isFelt && !question;
    if (isAnswer && act.kind !== 'laugh' && saidAt(next.line, everything) < 0) return andWonder(next.line);
    if (isEvent && EVENTS.includes(is.kind) && add(answerTo(is.kind))) return true;
    // Whoever was misunderstood, or understands nothing, hears that it was the character's fault.
    const isLost = told.length && act.kind === 'puzzled' && act.chance > SURE;
    if (isLost && add(choose(book.suited.puzzled))) return true;
    if (exchange(message, NEAR_REMARK) || (!isHurt && giveBack())) return true;
    if (is.chance > CERTAINLY && !WORDS.includes(is.mood) && add(answerTo(is.kind))) return true;
    if (isFelt)
      return add(
        choose(
          book.suited[
            acts.find(({ kind }) => toneOf(kind) === (isHurt || heavy > glad ? 'heavy' : 'glad'))!.kind
          ],
        ),
      );
    // Whoever tells something wants to be listened to, and isn't asked to go on twice.
    const wasEncouraged = sayings.neutral.some((line) => latest.includes(sayOf(line)));
    if (!wasEncouraged && add(choose(sayings.neutral))) return true;
    const isHeard = shareOf(acts, toneOf(act.kind)) > CERTAINLY;
    const suited = isHeard ? book.suited[act.kind] : [];
    // A question about it comes before one about something else.
    return add(choose(suited.filter(asksOn))) || andWonder(choose(suited) ?? choose(sayings.noted));
  };

  /** On what is good for an animal nobody guesses. */
  const sendToVet = (): boolean => {
    const isMeant = is.kind === 'pet' || book.others[0]!.test([question && told.at(-1), message].join('\n'));
    const isIll = isMeant && book.ailing.test(message) && !LOST.includes(is.kind);
    return isIll && add(choose(sayings.ask.pet ?? []));
  };

  const greet = (): boolean => {
    const after = greeting && !isGreeting ? hearAll(book, message.replace(greeting, ' ').trim()) : undefined;
    const isNews = !!after && isSure(after) && (after.mood === 'glad' || after.mood === 'heavy');
    // What follows a greeting mostly answers the opening line.
    if (after && !isNews && !told.length && life.then) return add(life.then);
    // Whoever is known has come back.
    const hello = told.length || level < 2 ? 'hello' : 'back';
    const lines = answers[is.kind === 'morning' ? 'morning' : hello].map(withoutQuestion).filter(Boolean);
    add(choose(lines, byName, start + level), byName);
    if (isNews) return add(answerTo(after.kind));
    return !told.length && add(choose([sayings.reask]));
  };

  /** The character answers its own question, which was given back to it. */
  const answerItself = (): boolean => {
    // What it says to any answer tells of itself.
    if (isAsked && saidAt(next.line, everything) < 0) return andWonder(next.line);
    if (next) add(next.line.replace(/[^.!。！…]+[?？؟]$/u, ''));
    const own = sentencesOf(latest).findLast(asksSomething);
    const { ask, chance: sure } = book.hearAsk(own ?? asked);
    if (ask && sure > SURE_ASK && tellAsk(ask)) return true;
    const { kind, mood, chance } = book.hear(own ?? asked);
    return tellOfItself(mood === 'you' && chance > LIKELY ? kind : 'yourday');
  };

  /** The opening line was answered, too. */
  const isAnswered = isAsked && isMoreThanGreeting(book, message);

  const respond = (): unknown => {
    if (heard.newName && heard.newName !== heard.oldName) add(choose(sayings.met));
    // Whoever wants to know who speaks is told so, however they ask.
    const isReal = is.chance > BEYOND_DOUBT && is.kind === 'real' && (heard.isPutToIt || !question);
    if (isReal || book.real.test(message)) return add(answerTo('real'));
    if (heard.isDeed) return add(choose(sayings.deeds));
    if (remember()) return true;
    if (heard.isReturned) return answerItself();
    if (sendToVet() || adviseMore()) return true;
    if (CRIES.includes(is.kind) && isSure(is) && sizeOf(message) < LONGEST_CRY)
      return exchange(message, NEAR_CRY, true) || add(answerTo(is.kind));
    // Whoever only wants to hear more hears more of the same.
    if (is.kind === 'goon' && is.chance > SURE && add(tellOn(latest, ownLines))) return true;
    if (isWish && !goodbye && is.mood !== 'short' && is.kind !== 'hello') {
      const beside = question && news ? book.hear(news) : undefined;
      if (beside && isOf('heavy', beside)) add(choose(sayings.sympathy));
      else if (beside && isOf('glad', beside) && beside.chance > BEYOND_DOUBT) add(choose(sayings.cheers));
      if (told.some((text) => withoutSigns(text) === withoutSigns(message))) add(choose(sayings.again));
      return answerQuestion();
    }
    // Somebody was taken to be in danger, and says what they meant.
    if (asksOfDanger(latest, language)) return andWonder(choose(book.suited.puzzled.map(withoutQuestion)));
    if (goodbye) return add(answerTo(goodbye.kind, byName), byName);
    if (book.thanks.test(message)) return add(answerTo('thanks'));
    // In the middle of a talk few greet.
    const isHello = isSure(is) && is.kind === 'hello' && (!told.length || is.chance > CERTAINLY);
    if (isGreeting || (isHello && !isAnswered)) return greet();
    return serve() || takeUp();
  };

  if (sentPicture) add(sayings.picture);
  else if (gift) add(choose(thanks[language], { gift }) ?? thanks[language][0], { gift });
  else respond();

  // Whoever talks for hours hears something again, though not soon.
  if (!parts.length) add(sayings.neutral[said.length % sayings.neutral.length]);
  if (!isTold) return parts.join('\n\n');
  const fresh = book.gestures.filter((gesture) => !everything.includes(gesture));
  const gestures = fresh.length ? fresh : book.gestures;
  return `(${gestures[(start + said.length) % gestures.length]}) ${parts.join(space)}`;
}

const allOf = ({ tips, ask, taken: _taken, ...sayings }: Book['sayings']): Line[] =>
  [sayings, tips, ask].flatMap((lines) => Object.values(lines).flat() as Line[]);
