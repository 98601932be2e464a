import type { Book } from './book';
import { thanks } from './gifts';
import {
  ASKING,
  CERTAINLY,
  GOODBYES,
  hearAll,
  hearGoodbye,
  isMoreThanGreeting,
  isOf,
  isSure,
  LIKELY,
  LIKELY_EVENT,
  SURE,
  SURE_MOOD,
} from './gist';
import { isTelling, listen, sizeOf, WORDS } from './hearing';
import { moodOf, type Kind, type Mood } from './kinds';
import type { Life } from './life';
import { asksOn, fill, followUp, pick, saidAt, sayOf, type Known } from './lines';
import { ASKS_NAME, asksSomething, countShared, recall, recallName, sentencesOf } from './memory';
import type { Line } from './phrasebook';
import { findFact } from './profile';
import type { TalkScene } from './scene';

/** In letters: what is longer says more than an answer to what was asked. The opening line asks for more. */
const SHORT = 40;
const SHORT_AT_FIRST = 150;
/** What a sentence must have in common with a question to be its answer, when nobody asks to remember it. */
const CERTAIN = 4;

/** From these on a line of the character's speaks of what it was asked: one that may well, and any of them. */
const NEAR = 0.06;
const VERY_NEAR = 0.1;
/** From here on it says more to the question than what was prepared for all questions of the kind. */
const NEAREST = 0.12;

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
/** These answer no question. */
const CRIES: Kind[] = ['laugh', 'wow'];
/** In letters. */
const LONGEST_CRY = 12;
/** Said of oneself, these go both ways. */
const ASKS_BACK: Kind[] = ['yourwork', 'yourplace', 'yourday', 'yourfamily', 'yourtaste', 'canyou'];
/** What can be recommended, and how much must speak for one of them, or for another subject of advice. */
const RECOMMENDED: Kind[] = ['film', 'book', 'music', 'travelplan'];
const SHARE_RECOMMENDED = 0.05;
const SHARE = 0.12;
/** Where to go answers no question for how to do something. */
const PLACES: Kind[] = ['travelplan'];
const TROUBLES: Kind[] = ['broken', 'mishap', 'ill', 'hurt', 'money', 'home'];
/** These may ask for the way out of trouble. */
const ASKS_HELP: Kind[] = ['whattodo', 'withpeople', 'recommend'];
/** Nobody tells these without being asked for them. */
const PERSONAL: Kind[] = ['yourlove', 'yourname'];
/** These want no advice. */
const PLAYFUL: Kind[] = ['joke', 'story'];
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

const indexOf = (text: string) => [...text].reduce((sum, letter) => sum + letter.codePointAt(0)!, 0);

const withoutSigns = (text: string) => text.toLowerCase().replace(/[^\p{L}\p{M}\d]/gu, '');

export function talk(book: Book, scene: TalkScene): string {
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

  const gist = hearAll(book, message);
  const goodbye = hearGoodbye(book, message, gist);
  const is = goodbye ?? gist;
  const isWish = gist.isWish && !heard.isReturned;
  // A short question is about what was told before it.
  const isShortQuestion = !!question && sizeOf(message) < SHORT && !!told.length;
  const { about } = book.hear(isShortQuestion ? `${told.at(-1)!}\n${message}` : message);
  const before = told.slice(-2).map((text) => book.hear(text));
  const lasts = (mood: Mood) => before.some((each) => isOf(mood, each));
  const wasJust = (mood: Mood) => before.slice(-1).some((each) => isOf(mood, each));

  /** A talk goes on with a question, though not each time. */
  const answer = (kind: Kind): Line | undefined => {
    // What ends with a colon announces something.
    const lines = answers[kind].filter((line) => !/[:：]$/.test(sayOf(line)));
    const isLed = !asksSomething(latest) && moodOf(kind) !== 'you' && !GOODBYES.includes(kind);
    const leading = isLed ? lines.filter(asksOn) : [];
    return choose(leading) ?? choose(lines);
  };

  /** Whoever asks gets something at once, not only a question in return. */
  const tell = (kind: Kind): Line | undefined =>
    choose(answers[kind].filter((line) => !asksOn(line))) ?? answer(kind);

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
      return quote(undefined, heard.oldName ? sayings.known : [sayings.noName, ...sayings.untold]);
    }
    const at = asked.search(asks);
    // Where words are parted, what is asked stands first; further on it belongs to something told.
    if (at < 0 || (!question && at > 8 && sizeOf(asked) === asked.length)) return false;
    // Whoever wants advice speaks of themselves, too.
    const wants = isOf('wish', is);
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
    if (kind === 'yourname') return add(sayings.me[0]) && tellAndAsk(answer(kind) ?? '');
    if (!life.then && tellWritten(kind)) return true;
    const own = linesOf(TELLS[kind] ?? []);
    const line = FELT.includes(kind)
      ? undefined
      : (nearest(own, NEAR) ??
        choose(own, {}, 0) ??
        (kind === 'yourtaste' ? tasteOf(asked) : nearest(linesOf(TELLS_NEAR[kind] ?? []), NEAR)) ??
        nearest(linesOf(ANYTHING), VERY_NEAR) ??
        findFact(asked, facts)?.spoken);
    if (line) {
      const isStory = kind === 'yourtales' && book.near(asked, line) < NEAR;
      if (isStory) add(choose(sayings.aside));
      return tellAndAsk(line);
    }
    return add(tell(kind) ?? choose(sayings.myself));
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
        (isTradeMeant && !isElse ? choose(trade) : undefined),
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
    const subjects = about.filter(({ chance }) => chance > SHARE).map((each) => subjectOf(each.kind));
    const isTaught = !PLACES.includes(subjects[0]!);
    if (kind === 'recipe') return add(choose(recipes(), {}, 0));
    if (kind !== 'explain' && isTaught && adviseOn(subjects)) return true;
    const [others] = subjects.flatMap((subject) => sayings.ask[subject] ?? []);
    return add(others && choose([others])) || add(tell(kind));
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
    if (PLAYFUL.includes(kind)) return question ? CERTAINLY : SURE;
    if (PERSONAL.includes(kind)) return CERTAINLY;
    if (moodOf(kind) === 'you') return heard.isPutToIt ? LIKELY : CERTAINLY;
    return ASKS_ADVICE.includes(kind) ? SURE : LIKELY_EVENT;
  };

  const answerQuestion = (): boolean => {
    if (serve()) return true;
    const { kind, chance } = is;
    const asksName =
      book.naming.test(asked) || (kind === 'yourname' && chance < CERTAINLY && ASKS_NAME.test(asked));
    if (asksName) return add(findFact(asked, facts, true)?.spoken ?? choose(sayings.naming));
    const written = life.then ? undefined : findFact(asked, facts);
    if (written) return add(written.spoken);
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
    if (heard.isPutToIt && add(nearest(linesOf(ANYTHING), VERY_NEAR))) return true;
    if (speakOfTrade() || add(findFact(asked, facts)?.spoken)) return true;
    const sentence = recall(book, asked, ever(), CERTAIN);
    if (sentence) return quote(sentence, sayings.told);
    if (heard.isPutToIt) return add(choose(sayings.myself));
    return isSure(is) ? advise('explain') : add(choose(sayings.wondering));
  };

  /** What was prepared for whatever is answered to the character's last question. */
  const next = () => {
    if (!told.length && life.then) return life.then;
    return followUp(latest, [
      ...Object.values(answers).flat(),
      ...allOf(sayings),
      ...linesOf(['then', 'taste', 'days', 'tales', 'knows', 'views', 'dream', 'able', 'family', 'love']),
    ]);
  };

  /** Whoever tells more of what they want advice on gets another idea. */
  const adviseMore = (): boolean => {
    const wished = told.length ? hearAll(book, told.at(-1)!) : undefined;
    if (question || !wished || !ASKS_IDEA.includes(wished.kind) || !isSure(wished)) return false;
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
    const isAnswer = isShort && !isSad && !isCry && (!told.length || !isNews);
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
      const line = answer(is.kind);
      if (line) return add(line);
    }
    if (isOf('heavy', is) || (wasJust('heavy') && is.moodChance < SURE_MOOD))
      return add(choose(sayings.gentle));
    if (isOf('glad', is) || (wasJust('glad') && is.moodChance < SURE_MOOD))
      return add(choose(sayings.bright));
    return add(choose(isTelling(message) ? sayings.neutral : [...sayings.listening, ...sayings.neutral]));
  };

  const greet = (): boolean => {
    // Whoever is known has come back.
    const kind = told.length || level < 2 ? 'hello' : 'back';
    add(choose(answers[kind], {}, start + level));
    if (!told.length && !parts.some(asksSomething)) add(choose([sayings.reask]));
    return true;
  };

  /** The character answers its own question, which was given back to it. */
  const answerItself = (): boolean => {
    const followed = next();
    if (followed) add(followed.replace(/[^.!。！…]+[?？؟]$/u, ''));
    const own = sentencesOf(latest).findLast(asksSomething);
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
      (is.chance > CERTAINLY && is.kind === 'real' && (heard.isPutToIt || !question))
    )
      isOver = add(answer('real'));
    else if (heard.isDeed) add(choose(sayings.deeds));
    else if (remember()) isOver = true;
    else if (heard.isReturned) answerItself();
    else if (adviseMore()) isOver = false;
    else if (isWish && !goodbye && is.mood !== 'short') {
      const beside = question && news ? book.hear(news) : undefined;
      if (beside && isOf('heavy', beside)) add(choose(sayings.sympathy));
      else if (beside && isOf('glad', beside)) add(choose(sayings.cheers));
      if (told.some((text) => withoutSigns(text) === withoutSigns(message))) add(choose(sayings.again));
      answerQuestion();
    } else if (goodbye) add(answer(goodbye.kind));
    else if (isSure(is) && is.kind === 'hello' && !isAnswered) greet();
    else if (!serve()) answerNews();
    isOver ||= (!!goodbye || isSure(is)) && LAST_WORDS.includes(is.kind);
  }

  // Whoever has told what they like is asked for it when the talk would stop.
  const hasStopped = !asksSomething([latest, ...parts].join('\n'));
  if (!isOver && hasStopped && told.length > 3 && !lasts('heavy')) add(choose([sayings.liked]));
  // Whoever talks for hours hears something again, though not soon.
  if (!parts.length) {
    const rest = [...sayings.neutral, ...sayings.listening].filter((line) => !line.includes('{'));
    add(rest[said.length % rest.length]);
  }
  if (!isTold) return parts.join('\n\n');
  const fresh = book.gestures.filter((gesture) => !everything.includes(gesture));
  const gestures = fresh.length ? fresh : book.gestures;
  return `(${gestures[(start + said.length) % gestures.length]}) ${parts.join(space)}`;
}

const allOf = ({ tips, ask, ...sayings }: Book['sayings']): Line[] =>
  [sayings, tips, ask].flatMap((lines) => Object.values(lines).flat() as Line[]);
