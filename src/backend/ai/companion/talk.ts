import type { Book } from './book';
import { thanks } from './gifts';
import { isTelling, listen, sizeOf, WORDS } from './hearing';
import { moodOf, type Heard, type Kind, type Mood } from './kinds';
import { asksOn, fill, followUp, pick, saidAt, sayOf, sayWith, type Known } from './lines';
import { asksSomething, countShared, recall, recallName, sentencesOf } from './memory';
import type { Line } from './phrasebook';
import { findFact } from './profile';
import type { TalkScene } from './scene';

/** From these chances on a message is taken for what it most likely is, or at least for its mood. */
const SURE = 0.3;
const SURE_MOOD = 0.6;
/** The same for what is asked of the character: there is little that it can be. */
const LIKELY = 0.2;
/** Then it is taken up even where it answers what was asked, and what would hurt if it weren't so can be said. */
const CERTAINLY = 0.5;
/** What has happened to somebody isn't guessed. */
const LIKELY_EVENT = 0.4;

/** In letters: what is longer says more than an answer to what was asked. The opening line asks for more. */
const SHORT = 40;
const SHORT_AT_FIRST = 150;
/** What a sentence must have in common with a question to be its answer, when nobody asks to remember it. */
const CERTAIN = 4;

/** What the character can tell of itself to these: the first that wasn't said yet. */
const OWN: Partial<Record<Kind, ('work' | 'past' | 'place' | 'now')[]>> = {
  yourwork: ['work', 'past'],
  yourplace: ['place'],
  yourday: ['now'],
  aboutyou: ['past', 'work', 'place'],
};
/** What it tells when it is asked for something else. */
const OWN_BESIDE = ['past', 'work', 'now', 'place'] as const;
/** Whether it can do what belongs to its trade. */
const ABLE = ['work', 'past'] as const;

/** Whoever asks like this wants to know something, and the character may know it by its trade. */
const ASKS_TRADE: Mood[] = ['wish', 'news'];
/** These ask, also without the sign for it. */
const ASKING: Mood[] = ['you', 'wish'];
/** Advice depends on what it is about. */
const ASKS_ADVICE: Kind[] = ['recommend', 'recipe', 'howto', 'help', 'whattodo'];
/** What can be recommended, and how much must speak for one of them, or for another subject of advice. */
const RECOMMENDED: Kind[] = ['film', 'book', 'music', 'travelplan'];
const SHARE_RECOMMENDED = 0.05;
const SHARE = 0.12;
/** These are what somebody wants, whatever they are to be about. */
const ASKS_PLAY: Kind[] = ['joke', 'story', 'play', 'decide', 'opinion'];
/** What these can be about is advised on as one. */
const LIKE: Partial<Record<Kind, Kind>> = {
  food: 'cooking',
  hungry: 'cooking',
  place: 'travelplan',
  travelback: 'travelplan',
};
/** Nobody is congratulated on these, or comforted, on a guess. */
const EVENTS: Kind[] = [
  ...(['breakup', 'grief', 'petdeath', 'joblost', 'examfailed', 'partnerfight'] as const),
  ...(['jobgood', 'exampassed', 'wedding', 'baby', 'partnersweet', 'birthday'] as const),
];
/** What is difficult with other people. */
const WITH_OTHERS: Kind[] = ['neighbours', 'workpeople', 'parents', 'family', 'partnerfight', 'friendfight'];
/** After these nothing more is asked. */
const LAST_WORDS: Kind[] = ['real', 'night', 'bye'];
const GOODBYES: Kind[] = ['night', 'bye'];

const indexOf = (text: string) => [...text].reduce((sum, letter) => sum + letter.codePointAt(0)!, 0);

const withoutSigns = (text: string) => text.toLowerCase().replace(/[^\p{L}\p{M}\d]/gu, '');

export function talk(book: Book, scene: TalkScene): string {
  const { answers, sayings, space } = book;
  const { language, role, isTold, sentPicture, gift, level = 0 } = scene;
  const { message, said, told, everything, latest, question, asked, news, own, facts, known, ...heard } =
    listen(book, scene);

  const start = indexOf(role.name);
  const parts: string[] = [];
  const add = (line: Line | undefined, more: Known = {}) => {
    if (line) parts.push(fill(sayOf(line), { ...known, ...more }));
    return !!line;
  };
  const choose = (lines: readonly Line[], more: Known = {}, from = start) =>
    pick(lines, [everything, ...parts].join('\n'), { ...known, ...more }, from);

  /** What it tells, without thanks, greetings and the like. */
  const gistOf = (text: string): string => {
    const telling = sentencesOf(text).filter((each) => !WORDS.includes(book.hear(each).mood));
    return telling.join(space) || text;
  };
  const isSure = ({ chance, kind, mood, moodChance }: Heard) =>
    chance > SURE &&
    moodOf(kind) === mood &&
    (!EVENTS.includes(kind) || chance > LIKELY_EVENT || moodChance > SURE_MOOD);
  const isOf = (mood: Mood, { mood: most, moodChance }: Heard) => most === mood && moodChance > SURE_MOOD;
  /** Whoever thanks, tells and says goodbye in one breath is leaving. */
  const goodbye = question
    ? undefined
    : message
        .split(/[.,!;。、،！，]+/)
        .filter((part) => /\p{L}/u.test(part))
        .map(book.hear)
        .find(({ kind, chance }) => GOODBYES.includes(kind) && chance > SURE_MOOD);
  const is = goodbye ?? book.hear(question ?? gistOf(message));
  const before = told.slice(-2).map(book.hear);
  const lasts = (mood: Mood) => before.some((each) => isOf(mood, each));
  const wasJust = (mood: Mood) => before.slice(-1).some((each) => isOf(mood, each));

  /** A talk goes on with a question, though not each time. */
  const answer = (kind: Kind, isFollowed = false): Line | undefined => {
    // What ends with a colon announces something.
    const lines = answers[kind].filter((line) => isFollowed || !/[:：]$/.test(sayOf(line)));
    const leading = asksSomething(latest) || GOODBYES.includes(kind) ? [] : lines.filter(asksOn);
    return choose(leading) ?? choose(lines);
  };

  /** Whoever asks gets something at once, not only a question in return. */
  const tell = (kind: Kind): Line | undefined =>
    choose(answers[kind].filter((line) => !asksOn(line))) ?? answer(kind);

  /** Gives the user's own words back, again and again if they ask for them. */
  const quote = (sentence: string | undefined, lines: Line[]) =>
    add(choose(lines, { told: sentence }) ?? lines[0], { told: sentence });

  /** Answers what is asked about the user. */
  const remember = (): boolean => {
    const { asks, name } = book.recall;
    if (heard.newName || (!question && sizeOf(message) >= SHORT)) return false;
    if (isOf('wish', is)) return false;
    if (name.test(asked)) {
      return quote(undefined, heard.oldName ? sayings.known : [sayings.noName, ...sayings.untold]);
    }
    const at = asked.search(asks);
    // Where words are parted, what is asked stands first; further on it belongs to something told.
    if (at < 0 || (!question && at > 8 && sizeOf(asked) === asked.length)) return false;
    const sentence = recallName(book, asked, heard.ever) ?? recall(book, asked, heard.ever);
    return (!!question || !!sentence) && quote(sentence, sentence ? sayings.told : sayings.untold);
  };

  /** What the character says of itself between the beginning of a line and its question. */
  const tellOfItself = (kind: Kind): boolean => {
    const told = kind === 'canyou' && isOfTrade(asked) ? ABLE : OWN[kind];
    const names = own ? (told ?? []).map((name) => own[name]) : [];
    const usual =
      kind === 'yourwork' ? sayings.job : kind === 'aboutyou' ? [...sayings.job, ...sayings.tag] : [];
    const fact =
      kind === 'yourname'
        ? sayings.me[0]
        : (choose(names, {}, 0) ??
          findFact(asked, facts)?.spoken ??
          (own ? undefined : choose(usual, {}, 0)) ??
          (kind === 'aboutyou' ? facts[0]?.spoken : undefined));
    // Who announces something must tell it.
    if (!fact && told) return tellBeside();
    if (!fact) return add(answer(kind));
    const line = answer(kind, true);
    parts.push(fill(sayWith(sayOf(line ?? ''), fact, space), known));
    return true;
  };

  const isOfTrade = (text = '') => !!own?.trade[0].test(text);

  const isTradeMeant = isOfTrade(message) || (!!question && isOfTrade(told.at(-1)));

  /** What belongs to its trade it knows. */
  const speakOfTrade = (): boolean => isTradeMeant && add(choose([own!.trade[1]]));

  const subjectOf = (kind: Kind) => LIKE[kind] ?? kind;
  /** The one that has most of what was asked for comes first. */
  const recipes = () =>
    [...answers.recipe].sort((one, other) => countShared(asked, other) - countShared(asked, one));
  const tipsOn = (subject: Kind): Line[] =>
    subject === 'cooking' && is.kind !== 'howto' ? recipes() : (sayings.tips[subject] ?? []);
  const adviseOn = (subjects: Kind[]): boolean =>
    subjects.some((kind) => add(choose(tipsOn(subjectOf(kind)), {}, 0)));

  const recommend = (): boolean => {
    const [subject] = is.about;
    const named = is.about.find(({ kind }) => RECOMMENDED.includes(subjectOf(kind)));
    const isFood = !!subject && subject.chance > SHARE && subjectOf(subject.kind) === 'cooking';
    if (!isFood && named && named.chance > SHARE_RECOMMENDED && adviseOn([named.kind])) return true;
    return speakOfTrade() || (isFood && adviseOn(['cooking'])) || add(tell('recommend'));
  };

  /** Advice on what is talked about. */
  const advise = (): boolean => {
    // What to watch or to read isn't what its trade knows.
    if (is.kind === 'recommend') return recommend();
    if (isOfTrade(message) && speakOfTrade()) return true;
    if (is.kind === 'recipe') return add(choose(recipes(), {}, 0));
    const subjects = is.about.filter(({ chance }) => chance > SHARE);
    const earlier = before.toReversed().filter(({ chance }) => chance > SURE);
    return (
      adviseOn(subjects.map(({ kind }) => kind)) ||
      speakOfTrade() ||
      adviseOn(earlier.map(({ kind }) => kind)) ||
      (isOfTrade(message) && add(choose(sayings.expert))) ||
      // What to do about a quarrel is no question of pastimes.
      (is.kind === 'whattodo' &&
        !!earlier[0] &&
        WITH_OTHERS.includes(earlier[0].kind) &&
        add(choose(sayings.gentle)))
    );
  };

  /** What isn't written of it nobody can answer, but it has something to tell. */
  const tellBeside = (): boolean => {
    const lines = own ? [...(OWN[is.kind] ?? []), ...OWN_BESIDE].map((name) => own[name]) : [];
    const fact = choose(lines, {}, 0) ?? facts[0]?.spoken;
    const aside = choose(sayings.aside);
    if (!fact || !aside) return add(choose(sayings.myself));
    parts.push([aside, fact].join(space));
    return true;
  };

  /** Only what it is made of can be given, and only to whoever asks for it. */
  const serve = (): boolean => {
    const asksAdvice = is.kind !== 'help' && ASKS_ADVICE.includes(is.kind);
    // Who wants the recipe isn't served the dish.
    const wantsToKnow = asksAdvice && is.chance > CERTAINLY;
    if (book.wish.test(asked) && known.treat && !wantsToKnow) return add(choose(sayings.wish));
    return !heard.newName && book.favor.test(asked) && !asksAdvice && add(choose(sayings.favor));
  };

  const answerQuestion = (): boolean => {
    if (serve()) return true;
    if (book.naming.test(asked)) return add(findFact(asked, facts, true)?.spoken ?? choose(sayings.naming));
    const asksAdvice = ASKS_ADVICE.includes(is.kind) && is.chance > LIKELY;
    if (asksAdvice && advise()) return true;
    if (isSure(is) && ASKS_PLAY.includes(is.kind)) return add(answer(is.kind));
    const isMeant = isSure(is) || (heard.isPutToIt && is.chance > LIKELY);
    const isAboutIt = heard.isPutToIt ? is.mood !== 'wish' : is.mood === 'you' && isMeant;
    const isKnown = is.chance > CERTAINLY && (!!OWN[is.kind] || !isOfTrade(asked));
    if (is.mood === 'you' && isMeant && isKnown) return tellOfItself(is.kind);
    const fact = findFact(asked, facts);
    if (isAboutIt) return fact ? add(fact.spoken) : tellBeside();
    if (speakOfTrade()) return true;
    if (fact) return add(fact.spoken);
    const sentence = is.mood === 'wish' ? undefined : recall(book, asked, heard.ever, CERTAIN);
    if (sentence) return quote(sentence, sayings.told);
    if (isSure(is)) return add(asksAdvice ? tell(is.kind) : answer(is.kind));
    return add(choose(sayings.wondering));
  };

  /** What was prepared for whatever is answered to the character's last question. */
  const next = () => {
    if (!told.length && own) return own.then;
    return followUp(latest, [
      ...Object.values(answers).flat(),
      ...allOf(sayings),
      ...(own ? [own.then] : []),
    ]);
  };

  const answerNews = (): boolean => {
    const isShort = sizeOf(message) < (told.length ? SHORT : SHORT_AT_FIRST);
    if (heard.newName && (is.kind === 'namesay' || !isSure(is))) return true;
    const isNew = is.mood !== before.at(-1)?.mood;
    const isSad = isNew && is.mood === 'heavy' && (isSure(is) || isOf('heavy', is));
    const isNews =
      isSure(is) && is.mood !== 'short' && (is.chance > CERTAINLY || (isNew && is.mood === 'glad'));
    // The opening line asks for more, and what follows it fits most of what is told.
    const isAnswer = isShort && !isSad && (!told.length || !isNews);
    if (is.kind === 'broken' && speakOfTrade()) return true;
    if (told.length && heard.liking && add(choose(sayings.liking, heard.liking), heard.liking)) return true;
    const followed = isAnswer ? next() : undefined;
    if (followed && saidAt(followed, everything) < 0) return add(followed);
    if (ASKS_TRADE.includes(is.mood) && speakOfTrade()) return true;
    if (isAnswer && !followed && !isSure(is) && asksOn(latest) && add(choose(sayings.noted))) return true;
    if (isSure(is)) {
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

  let isOver = !!gift;
  if (sentPicture) add(sayings.picture);
  else if (gift) add(choose(thanks[language], { gift }) ?? thanks[language][0], { gift });
  else {
    if (heard.newName && heard.newName !== heard.oldName) add(choose(sayings.met));
    // Whoever wants to know who speaks is told so, however they ask.
    if (book.real.test(message) || (isSure(is) && is.kind === 'real')) isOver = add(answer('real'));
    else if (remember()) isOver = true;
    else if (heard.isReturned) {
      const followed = next();
      if (followed) add(followed.replace(/[^.!。！…]+[?？؟]$/u, ''));
      const kind = before.at(-1)?.kind === 'howareyou' ? 'howareyou' : 'yourtaste';
      add(choose([...(own ? [own.now] : []), ...answers[kind].filter((line) => !asksOn(line))], {}, 0));
    } else if (question || (isSure(is) && is.chance > CERTAINLY && ASKING.includes(is.mood))) {
      const beside = question && news ? book.hear(news) : undefined;
      if (beside && isOf('heavy', beside)) add(choose(sayings.sympathy));
      else if (beside && isOf('glad', beside)) add(choose(sayings.cheers));
      if (told.some((text) => withoutSigns(text) === withoutSigns(message))) add(choose(sayings.again));
      answerQuestion();
    } else if (goodbye) add(answer(goodbye.kind));
    else if (isSure(is) && is.kind === 'hello') greet();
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

const allOf = ({ tips: _tips, ...sayings }: Book['sayings']): Line[] => Object.values(sayings).flat();
