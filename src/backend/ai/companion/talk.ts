import { isAsk, type Ask } from './asks';
import type { Book } from './book';
import type { Exchange } from './exchanges';
import { thanks } from './gifts';
import {
  ASKING,
  CERTAINLY,
  hearAll,
  hearGoodbye,
  isMoreThanGreeting,
  isOf,
  isSure,
  keepWish,
  LIKELY,
  LIKELY_EVENT,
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
const SHORT_AT_FIRST = 150;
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
/** What these want to know is asked by everybody in much the same words. */
const BY_NAME: Kind[] = [
  ...(['yourname', 'yourage', 'yourplace', 'yourfamily', 'yourlove', 'yourprice', 'yourwork'] as const),
  'aboutyou',
];
/** To these nobody else has the answer. */
const TOLD_BY_ITSELF: Kind[] = ['yourname', 'yourage', 'yourwork', 'aboutyou', 'real'];
/** These are answered whatever the character has told of itself. */
const FELT: Kind[] = ['yourfeel', 'yourprice'];
const ANYTHING = [
  ...(['work', 'past', 'now', 'days', 'family'] as const),
  ...(['able', 'tales', 'knows'] as const),
];
/** These may also say something to whoever wants advice. */
const ADVISING = ['knows', 'tales', 'views'] as const;

/** Whoever asks like this wants to know something, and the character may know it by its trade. */
const ASKS_TRADE: Mood[] = ['wish', 'news'];
/** Advice depends on what it is about. */
const ASKS_ADVICE: Kind[] = ['recommend', 'recipe', 'howto', 'explain'];
/** These a trade can answer. */
const ASKS_SKILL: Kind[] = ['recipe', 'howto', 'explain', 'toolate'];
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
/** These want no question in return. */
const SAID: Mood[] = ['short', 'manners'];
/** These answer no question. */
const CRIES: Kind[] = ['laugh', 'wow'];
/** In letters. */
const LONGEST_CRY = 12;
/** Said of oneself, these go both ways. */
const ASKS_BACK: Kind[] = ['yourwork', 'yourplace', 'yourday', 'yourfamily', 'yourtaste', 'canyou'];
/** What can be recommended, and how much must speak for one of them, or for another subject of advice. */
const RECOMMENDED: Kind[] = ['film', 'book', 'music', 'travelplan'];
const SHARE_RECOMMENDED = 0.15;
const SHARE = 0.12;
/** Where to go answers no question for how to do something. */
const PLACES: Kind[] = ['travelplan'];
const TROUBLES: Kind[] = ['broken', 'mishap', 'ill', 'hurt', 'money', 'home'];
/** These may ask for the way out of trouble. */
const ASKS_HELP: Kind[] = ['whattodo', 'withpeople', 'recommend'];
/** How it sees things is an answer only to whoever wants to know that. */
const VIEWS: Kind[] = ['opinion', 'wouldyou'];
/** Nobody tells these without being asked for them. */
const PERSONAL: Kind[] = ['yourlove', 'yourname', 'yourfamily', 'yourtaste', 'howareyou', 'aboutyou'];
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
/** After these nothing more is asked. */
const LAST_WORDS: Kind[] = ['real', 'night', 'bye'];

/** Whoever wants to be told a joke says so like everybody. */
const NO_DOUBT = 0.9;
/** From this chance on a question about its life gets what was prepared for it. */
const SURE_ASK = 0.33;
/** The same where something else may be meant. */
const SURE_ALONE = 0.7;
/** The same where something else was surely heard. */
const SURE_ELSE = 0.8;

/** From here on a message is taken for what exchanges were prepared for: a question, a remark. */
const NEAR_QUESTION = 0.7;
const NEAR_REMARK = 0.68;
/** Less is told in few words, and less can be taken wrongly. */
const NEAR_SHORT = 0.63;
/** The same for the few words that people say to what they were told. */
const NEAR_CRY = 0.72;
const ANSWERS: Kind[] = ['yes', 'no', 'maybe', 'nothing'];
/** Whoever says these has heard what they were told, and no more. */
const NODS: Kind[] = ['noted', 'agree', 'yes'];
/** The same for a question to which the character has lines of its own. */
const SURELY = 0.78;
const ABOUT_AS_NEAR = 0.15;
const OWN_FIRST = 0.05;
const REACTION_LAST = 0.2;

const indexOf = (text: string) => [...text].reduce((sum, letter) => sum + letter.codePointAt(0)!, 0);

/** A name that can be said aloud. */
const nameOf = ({ userName = '' }: TalkScene) =>
  /^\p{L}[\p{L}\p{M} .'-]{0,29}$/u.test(userName.trim()) && isHarmless(userName)
    ? userName.trim()
    : undefined;

const withoutSigns = (text: string) => text.toLowerCase().replace(/[^\p{L}\p{M}\d]/gu, '');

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

  const gist = hearAll(book, message);
  // Whoever begins with one wants something else.
  const isLeaving = !!told.length || (book.leaves.test(message) && !book.greets.test(message));
  const goodbye = isLeaving ? hearGoodbye(book, message, gist) : undefined;
  const is = goodbye ?? gist;
  // What isn't asked after an opening line mostly answers it.
  const isAnswering =
    !question && !told.length && !!life.then && (is.chance < NO_DOUBT || WORDS.includes(is.mood));
  // Many ask without a sign for it.
  const [alike] = book.findExchanges(message, role.name);
  const isAsking = gist.isWish || (!!alike?.question && alike.near > SURELY);
  const isWish = isAsking && !heard.isReturned && !isAnswering;
  // A short question is about what was told before it.
  const isShortQuestion = !!question && sizeOf(message) < SHORT && !!told.length;
  const { about } = book.hear(isShortQuestion ? `${told.at(-1)!}\n${message}` : message);
  const before = told.slice(-2).map((text) => book.hear(text));
  const lasts = (mood: Mood) => before.some((each) => isOf(mood, each));
  const wasJust = (mood: Mood) => before.slice(-1).some((each) => isOf(mood, each));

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

  const linesOf = (names: readonly (keyof Life)[]): Line[] =>
    names.flatMap((name) => {
      const lines = life[name] ?? [];
      return typeof lines === 'string'
        ? [lines].filter(Boolean)
        : (lines as Line[]).filter((line) => typeof line === 'string');
    });

  /** The line that says most of what is asked, if it wasn't said yet. */
  const nearest = (lines: readonly Line[], least: number, text = asked): Line | undefined => {
    const found = lines
      .map((line) => ({ line, near: book.near(text, line) }))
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
    const shareOf = (kinds: Kind[]) =>
      book.hear(text).about.reduce((sum, { kind, chance }) => sum + (kinds.includes(kind) ? chance : 0), 0);
    const [eats, enjoys] = [shareOf(EATING), shareOf(ARTS)];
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

  /** Answers what was asked about its life, in its own words where it has some. */
  const tellOfLife = (text: string): boolean => {
    const heardAsk = book.hearAsk(text) ?? (sizeOf(message) < SHORT ? book.hearAsk(message) : undefined);
    const { ask, chance = 0 } = heardAsk ?? {};
    // Whoever is about to begin something may speak of their own plans.
    const isPlain = ask !== 'start' && !(isOf('wish', is) && is.chance > chance);
    const isAsked = heard.isPutToIt || isOf('you', is) || isOf('wish', is);
    const least = !isAsked ? BEYOND_DOUBT : isPlain ? SURE_ASK : SURE_ALONE;
    // What it was surely asked has lines of its own.
    const isElse = BY_NAME.includes(is.kind) && is.chance > LIKELY_EVENT;
    if (!ask || chance < Math.max(least, isElse ? SURE_ELSE : 0)) return false;
    return add(choose([life.asked?.[ask] ?? []].flat()));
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

  const trade = (life.trade?.slice(1) ?? []) as Line[];
  /** What belongs to its trade it knows. */
  const speakOfTrade = (): boolean => {
    // Of what is good for animals others know more, whatever they were asked for.
    const isElse = about[0]!.kind === 'pet' && about[0]!.chance > SHARE;
    return add(
      nearest([...trade, ...life.knows], isTradeMeant ? NEAR : VERY_NEAR, message) ??
        (isTradeMeant && !isElse && ['wish', 'manners'].includes(is.mood) ? choose(trade) : undefined),
    );
  };

  const subjectOf = (kind: Kind) => LIKE[kind] ?? kind;
  /** The one that has most of what was asked for comes first. */
  const recipes = () =>
    [...answers.recipe].sort((one, other) => countShared(message, other) - countShared(message, one));
  const tipsOn = (subject: Kind): Line[] =>
    subject === 'cooking' && is.kind !== 'howto' ? recipes() : (sayings.tips[subject] ?? []);
  const adviseOn = (subjects: Kind[]): boolean =>
    subjects.some((kind) => add(choose(tipsOn(subjectOf(kind)), {}, 0)));

  const recommend = (): boolean => {
    const wanted = book.hearWanted(asked);
    if (wanted && adviseOn([wanted])) return true;
    if (add(nearest([...trade, ...life.knows], NEAREST, message))) return true;
    const [subject] = about;
    const named = [question ?? message, message]
      .flatMap((text) => book.hear(text).about)
      .filter(({ kind }) => RECOMMENDED.includes(subjectOf(kind)))
      .reduce((one, other) => (other.chance > one.chance ? other : one));
    const isFood = !!subject && subject.chance > SURE && subjectOf(subject.kind) === 'cooking';
    if (!isFood && named.chance > SHARE_RECOMMENDED && adviseOn([named.kind])) return true;
    return speakOfTrade() || (isFood && adviseOn(['cooking'])) || add(tell('recommend'));
  };

  /** Advice on what is talked about; what it doesn't know, others do. */
  const advise = (kind: Kind): boolean => {
    // What to watch or to read isn't what its trade knows.
    if (kind === 'recommend') return recommend();
    if (speakOfTrade()) return true;
    const subjects = about.filter(({ chance }) => chance > LIKELY).map((each) => subjectOf(each.kind));
    const isTaught = !PLACES.includes(subjects[0]!);
    if (kind === 'recipe') return add(choose(recipes(), {}, 0));
    if (kind !== 'explain' && isTaught && adviseOn(subjects)) return true;
    const isClear = about[0]!.chance > SURE;
    const [others] = isClear ? (sayings.ask[subjects[0]!] ?? []) : [];
    return add(others && choose([others])) || add(choose(sayings.stuck)) || add(tell(kind));
  };

  /** Only what it is made of can be given, and only to whoever asks for it. */
  const serve = (): boolean => {
    const asksAdvice = is.kind !== 'help' && ASKS_ADVICE.includes(is.kind);
    // Who wants the recipe isn't served the dish.
    const wantsToKnow = asksAdvice && is.kind !== 'recommend' && is.chance > CERTAINLY;
    if (book.wish.test(asked) && known.treat && !wantsToKnow) return add(choose(sayings.wish));
    return !heard.newName && book.favor.test(asked) && !asksAdvice && add(choose(sayings.favor));
  };

  /** A joke on a guess is worse than an honest word. */
  const leastFor = (kind: Kind): number => {
    if (PLAYFUL.includes(kind)) return question ? BEYOND_DOUBT : SURE;
    if (PERSONAL.includes(kind)) return CERTAINLY;
    if (kind === 'yourtales') return LIKELY;
    if (moodOf(kind) === 'you') return heard.isPutToIt ? SURE : CERTAINLY;
    if (VIEWS.includes(kind)) return SURE;
    return ASKS_ADVICE.includes(kind) || kind === 'decide' ? SURE : LIKELY_EVENT;
  };

  const answerQuestion = (): boolean => {
    if (serve()) return true;
    const { kind, chance } = is;
    const asksName =
      book.naming.test(asked) || (kind === 'yourname' && chance < CERTAINLY && ASKS_NAME.test(asked));
    if (asksName) return add(findFact(asked, facts, true)?.spoken ?? choose(sayings.naming));
    const written = life.then ? undefined : findFact(asked, facts);
    if (written) return add(written.spoken);
    // Of these it has better ones, or only one answer is true.
    const [first] = book.findExchanges(asked, role.name);
    if (first?.isOwn && first.near > SURELY && add(choose(first.answers))) return true;
    if (!TOLD_BY_ITSELF.includes(kind) || chance < SURE) {
      // What it was asked about its life it answers in its own words, where both ears hear the same.
      const { ask, chance: sure = 0 } = book.hearAsk(asked) ?? {};
      const found = book.findExchanges(asked, role.name);
      const near = found.find((each) => each.question === ask)?.near ?? 0;
      const least = near > (found[0]?.near ?? 0) - ABOUT_AS_NEAR ? SURE_ASK : near ? CERTAINLY : NO_DOUBT;
      const wantsAdvice = moodOf(kind) === 'wish' && chance > CERTAINLY;
      if (ask && !wantsAdvice && sure > least && tellAsk(ask)) return true;
      const isElse = chance > CERTAINLY && [...PLAYFUL, ...BY_NAME].includes(kind);
      const nearest = isElse ? SURELY : NEAR_QUESTION;
      if (exchange(asked, nearest) || exchange(message, nearest)) return true;
    }
    if ((kind === 'yourtaste' && chooseOne()) || tellOfLife(asked) || chooseOne()) return true;
    const wantsAdvice = moodOf(kind) === 'wish' && !PLAYFUL.includes(kind);
    const isOfOthers = !heard.isPutToIt && chance < SURE_MOOD;
    // What it is asked about its trade it knows better than what was prepared for all questions of the kind.
    if ((ASKS_SKILL.includes(kind) || isOfOthers) && isOfTrade(message) && speakOfTrade()) return true;
    const isAdvised = wantsAdvice && !ASKS_ADVICE.includes(kind);
    if (isAdvised && add(nearest([...trade, ...linesOf(ADVISING)], NEAREST))) return true;
    if (!wantsAdvice && (isOfOthers || chance < CERTAINLY) && add(nearest(linesOf(ANYTHING), NEAREST)))
      return true;
    const isMeant = chance > leastFor(kind);
    // To whoever has a leak in the kitchen, a pastime is no help.
    const isInTrouble = before.slice(-1).some((each) => TROUBLES.includes(each.kind) && isSure(each));
    if (isMeant && isInTrouble && ASKS_HELP.includes(kind)) return tellOfItself('wouldyou');
    if (isMeant && ASKS_ADVICE.includes(kind)) return advise(kind);
    // Whoever has guests wants to know what to cook, not how to spend an evening.
    if (isMeant && kind === 'whattodo' && about[0]!.chance > LIKELY && adviseOn([about[0]!.kind]))
      return true;
    if (isMeant && (moodOf(kind) === 'you' || TELLS[kind])) return tellOfItself(kind);
    if (isMeant && moodOf(kind) === 'wish') return add(tell(kind));
    if (isOfTrade(message) && speakOfTrade()) return true;
    if (speakOfTrade() || add(findFact(asked, facts)?.spoken)) return true;
    const sentence = recall(book, asked, ever(), CERTAIN);
    if (sentence) return quote(sentence, sayings.told);
    if (!heard.isPutToIt && about[0]!.chance > SURE && adviseOn([about[0]!.kind])) return true;
    if (is.mood === 'wish' && is.kind !== 'explain') return add(choose(sayings.stuck));
    return add(choose(is.mood === 'you' ? sayings.myself : sayings.wondering));
  };

  /** What was prepared for whatever is answered to the character's last question. */
  const next = () => {
    if (!told.length && life.then) return life.then;
    const followed = book.followExchange(latest);
    if (followed) return followed;
    return followUp(latest, [
      ...Object.values(answers).flat(),
      ...allOf(sayings),
      ...linesOf(['then', 'taste', 'days', 'tales', 'knows', 'views', 'dream', 'able', 'family', 'love']),
    ]);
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
    return ASKS_ADVICE.includes(wished.kind) ? advise(wished.kind) : add(tell(wished.kind));
  };

  const tellAsk = (ask: Ask): boolean => add(choose([life.asked?.[ask] ?? []].flat()));

  /** Answers as was prepared for messages like this one, or for one of its sentences. */
  const exchange = (text: string, least: number, isCry = false): boolean => {
    // Whoever wants advice doesn't want to know what it does itself.
    const isAsked = isWish && !(is.mood === 'wish' && is.chance > CERTAINLY);
    const all = sentencesOf(text);
    const found = (all.length > 1 ? [text, ...all] : all).flatMap((each) => {
      // A word beside something longer isn't what somebody wanted to say.
      const isMost = 2 * sizeOf(each) > sizeOf(text);
      return book
        .findExchanges(each, role.name)
        .filter(
          ({ near, question: kind, isReaction }) =>
            near > least && (isAsked || !kind) && (isReaction ? isMost : !isCry),
        );
    });
    // What somebody tells comes before what they only say to what they were told.
    const saysMore = found.some(({ isReaction }) => !isReaction);
    const worthOf = ({ near, isReaction, isOwn }: Exchange) =>
      near + (isOwn ? OWN_FIRST : 0) - (isReaction && saysMore ? REACTION_LAST : 0);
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

  /** What somebody says, to the character's question or of themselves. */
  const converse = (): boolean => {
    // Whoever has lost somebody hears what was written for that.
    const isSurely = is.chance > CERTAINLY;
    if ((isSurely && isOf('heavy', is)) || (is.kind === 'wishyou' && is.chance > SURE)) return false;
    if (told.length && heard.liking) return add(choose(sayings.liking, heard.liking), heard.liking);
    const isShort = sizeOf(message) < SHORT;
    const hasAsked = !told.length || asksSomething(latest);
    const followed = hasAsked && sizeOf(message) < SHORT_AT_FIRST ? next() : undefined;
    const isFollowed = !!followed && saidAt(followed, everything) < 0;
    // Who was asked back tells more of what they want advice on.
    const isAsked =
      told.length > 0 && hearAll(book, told.at(-1)!).mood === 'wish' && !WORDS.includes(is.mood);
    const isAnswer = !told.length || (isShort && (isAsked || ANSWERS.includes(is.kind)));
    if (isFollowed && isAnswer) return add(followed);
    if (
      isShort &&
      told.length &&
      NODS.includes(is.kind) &&
      is.chance > LIKELY_EVENT &&
      add(choose(sayings.onward))
    )
      return true;
    const isCry = sizeOf(message) < LONGEST_CRY || (isShort && WORDS.includes(is.mood));
    if (isCry && exchange(message, NEAR_CRY, true)) return true;
    if (exchange(message, isShort && !isSurely ? NEAR_SHORT : NEAR_REMARK)) return true;
    return isCry && !isSurely && told.length > 0 && add(choose(sayings.onward));
  };

  const answerNews = (): boolean => {
    // What asks for nothing is no wish, whatever it sounds like.
    const isHeard = isSure(is) && (!ASKING.includes(is.mood) || is.chance > CERTAINLY);
    const isShort = sizeOf(message) < (told.length ? SHORT : SHORT_AT_FIRST);
    if (heard.newName && (is.kind === 'namesay' || !isHeard)) return true;
    const isNew = is.mood !== before.at(-1)?.mood;
    const isSad =
      isNew &&
      is.mood === 'heavy' &&
      (told.length ? isHeard || isOf('heavy', is) : is.chance > CERTAINLY && isOf('heavy', is));
    const isClear = is.chance > (is.moodChance > SURE_MOOD ? LIKELY_EVENT : CERTAINLY);
    const isNews = isHeard && is.mood !== 'short' && (isClear || (isNew && is.mood === 'glad'));
    // The opening line asks for more, and what follows it fits most of what is told.
    const isCry = isHeard && CRIES.includes(is.kind) && sizeOf(message) < LONGEST_CRY;
    const isGood = isHeard && is.mood === 'glad' && is.chance > LIKELY_EVENT;
    const isAnswer =
      isShort && !isSad && !isCry && !isGood && is.kind !== 'wishyou' && (!told.length || !isNews);
    // Better once too gentle than a joke about an animal that has died.
    if (is.kind === 'pet' && about.some(({ kind, chance }) => kind === 'petdeath' && chance > SHARE))
      return add(choose(sayings.gentle));
    if (is.kind === 'broken' && speakOfTrade()) return true;
    if (told.length && heard.liking && add(choose(sayings.liking, heard.liking), heard.liking)) return true;
    const followed = isAnswer ? next() : undefined;
    if (followed && saidAt(followed, everything) < 0) return add(followed);
    if (isTradeMeant && ASKS_TRADE.includes(is.mood) && add(nearest([...trade, ...life.knows], VERY_NEAR)))
      return true;
    if (isAnswer && !followed && !isHeard && asksOn(latest) && add(choose(sayings.noted))) return true;
    if (isHeard) {
      const line = answerTo(is.kind);
      if (line) return add(line);
    }
    if (isOf('heavy', is) || (wasJust('heavy') && is.moodChance < SURE_MOOD))
      return add(choose(sayings.gentle));
    if (isOf('glad', is)) return add(choose(sayings.bright));
    // A nod is no answer to a wish or to praise.
    if (isOf('manners', is)) return add(answerTo(book.hear(message, ['manners']).kind));
    // By turns it asks for more, and for something else.
    if (told.length % 2 && add(choose(sayings.neutral))) return true;
    return (
      (add(choose(sayings.noted)) && (add(choose(sayings.onward)) || true)) || add(choose(sayings.neutral))
    );
  };

  /** On what is good for an animal nobody guesses. */
  const sendToVet = (): boolean => {
    const isMeant = is.kind === 'pet' || book.others[0]!.test([question && told.at(-1), message].join('\n'));
    const isIll = isMeant && book.ailing.test(message) && !LOST.includes(is.kind);
    return isIll && add(choose(sayings.ask.pet ?? []));
  };

  const greeting = question ? undefined : book.greets.exec(message)?.[0];
  const isGreeting = !!greeting && sizeOf(message) - sizeOf(greeting) < SHORTEST_NEWS;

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
    const followed = next();
    if (followed) add(followed.replace(/[^.!。！…]+[?？؟]$/u, ''));
    const own = sentencesOf(latest).findLast(asksSomething);
    if (tellOfLife(own ?? asked)) return true;
    const { kind, mood, chance } = book.hear(own ?? asked);
    return tellOfItself(mood === 'you' && chance > LIKELY ? kind : 'yourday');
  };

  /** The opening line was answered, too. */
  const isAnswered = !!life.then && !told.length && isMoreThanGreeting(book, message);

  let isOver = !!gift;
  if (sentPicture) add(sayings.picture);
  else if (gift) add(choose(thanks[language], { gift }) ?? thanks[language][0], { gift });
  else {
    if (heard.newName && heard.newName !== heard.oldName) add(choose(sayings.met));
    // Whoever wants to know who speaks is told so, however they ask.
    if (
      book.real.test(message) ||
      (is.chance > BEYOND_DOUBT && is.kind === 'real' && (heard.isPutToIt || !question))
    )
      isOver = add(answerTo('real'));
    else if (heard.isDeed) add(choose(sayings.deeds));
    else if (remember()) isOver = true;
    else if (heard.isReturned) answerItself();
    else if (sendToVet()) isOver = false;
    else if (adviseMore()) isOver = false;
    else if (isWish && !goodbye && is.mood !== 'short' && is.kind !== 'hello') {
      const beside = question && news ? book.hear(news) : undefined;
      if (beside && isOf('heavy', beside)) add(choose(sayings.sympathy));
      else if (beside && isOf('glad', beside) && beside.chance > BEYOND_DOUBT) add(choose(sayings.cheers));
      if (told.some((text) => withoutSigns(text) === withoutSigns(message))) add(choose(sayings.again));
      answerQuestion();
    } else if (goodbye) add(answerTo(goodbye.kind, byName), byName);
    else if (book.thanks.test(message)) add(answerTo('thanks'));
    else if (isGreeting || (!!greeting && !told.length) || (isSure(is) && is.kind === 'hello' && !isAnswered))
      greet();
    else if (!serve() && !converse()) answerNews();
    isOver ||= (!!goodbye || isSure(is)) && LAST_WORDS.includes(is.kind);
  }

  // Whoever has told what they like is asked for it when the talk would stop.
  const hasStopped = !asksSomething([latest, ...parts].join('\n'));
  if (!isOver && hasStopped && told.length > 3 && !lasts('heavy')) add(choose([sayings.liked]));
  // Whoever talks for hours hears something again, though not soon.
  if (!parts.length) add(sayings.neutral[said.length % sayings.neutral.length]);
  if (!isTold) return parts.join('\n\n');
  const fresh = book.gestures.filter((gesture) => !everything.includes(gesture));
  const gestures = fresh.length ? fresh : book.gestures;
  return `(${gestures[(start + said.length) % gestures.length]}) ${parts.join(space)}`;
}

const allOf = ({ tips, ask, ...sayings }: Book['sayings']): Line[] =>
  [sayings, tips, ask].flatMap((lines) => Object.values(lines).flat() as Line[]);
