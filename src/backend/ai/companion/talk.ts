import { thanks } from './gifts';
import { hears, isTelling, linesOf, listen, sizeOf } from './hearing';
import { fill, followUp, pick, sayOf, type Known } from './lines';
import { asksSomething, recall, recallName } from './memory';
import type { Line, Phrasebook, Reply, Subject } from './phrasebook';
import { findFact } from './profile';
import type { TalkScene } from './scene';

type Kind = keyof Phrasebook['replies'];

/** What weighs on somebody. */
const CARES: Kind[] = ['sad', 'lonely', 'tired', 'tense', 'angry', 'ill'];
const FEELINGS: Kind[] = [...CARES, 'happy', 'bored'];
/** What stays with somebody for longer than a message. */
const GRIEFS: Kind[] = ['sad', 'lonely'];
/** What is asked outright is answered, whatever was told beside it. */
const ASKED: Kind[] = [
  ...(['real', 'why', 'recommend', 'opinion', 'yourName', 'yourWork', 'yourPlace', 'yourAge'] as const),
  ...(['doing', 'know', 'doYouLike', 'joke'] as const),
];
/** Any of their lines may come first. */
const VARIED: Kind[] = [
  ...(['opinion', 'know', 'doYouLike', 'yourAge', 'advice', 'like', 'called'] as const),
  ...(['yes', 'no', 'laugh'] as const),
];
/** Said in passing, before what somebody really wants to tell. */
const IN_PASSING: Kind[] = ['thanks', 'sorry', 'hello', 'praise', 'plan', 'fond'];
/** What the character's profile answers better. */
const VAGUE: Kind[] = ['yours', 'aboutYou', 'doing'];
/** After these nothing more is asked. */
const LAST_WORDS: Kind[] = ['real', 'night', 'bye'];

/** In letters: what is longer says more than an answer to what was asked. */
const SHORT = 50;
/** What a sentence must have in common with a question to be its answer, when nobody asks to remember it. */
const CERTAIN = 3;
/** By how close the two are: after how many replies the character tells something of itself. */
const OPENNESS = [Infinity, 5, 4, 3, 2, 2];

/** Begins a question that goes on with what was talked about. */
const GOES_ON =
  /^¿?(?:(?:and|but|und|aber|y|pero|et|mais|e|mas|dan|terus|lalu|còn|thế|طيب)(?!\p{L})|و|그럼|그러면|じゃあ|では|それで|でも|那)/iu;

/** Speaks of what was talked about without naming it. */
const POINTS_BACK =
  /(?<!\p{L})(?:it|that|them|das|ça|eso|isso|itu|nó|đó)(?!\p{L})|それ|它|那个|那個|그거|그건|ذلك|هذا/iu;

/** Whoever has passed an exam doesn't fear it any more. */
const PASSED =
  /(?<!\p{L})(?:passed|aced|bestanden|réussi|eu mon|aprobé|pasé|passei|aprovad[oa]|lulus|lolos|đỗ|đậu|نجحت|اجتزت)(?!\p{L})|受か[っり]|合格|합격|붙었|통과했|考上|考[过過]了|通[过過]了|及格了/iu;
const EXAMS =
  /(?<!\p{L})(?:exams?|prüfung\p{L}*|klausur\p{L}*|examens?|ex[aá]men(?:es)?|provas?|ujian|kỳ thi|bài thi|(?:ال)?امتحان)(?!\p{L})|試験|시험|考[试試]/giu;

/** What is asked about the character tells nothing of the user. */
const QUESTIONS = /[^.!?。！？؟\n]+[?？؟]/g;

const indexOf = (text: string) => [...text].reduce((sum, letter) => sum + letter.codePointAt(0)!, 0);

const withoutSigns = (text: string) => text.toLowerCase().replace(/[^\p{L}\p{M}\d]/gu, '');

/** The lines that expect an answer are among these. */
const allLines = ({ replies, profile, hours, threads, picture, reask, recall: { noName } }: Phrasebook) => [
  ...[...Object.values(replies), profile.naming].flatMap((reply) => linesOf(reply as Reply)),
  ...hours,
  ...threads,
  picture,
  reask,
  noName,
];

export function talk(book: Phrasebook, scene: TalkScene): string {
  const { replies } = book;
  const { language, role, isTold, now, sentPicture, gift, level = 0 } = scene;
  const heard = listen(book, scene);
  const { message, question, asked, told, said, everything, latest, subject, lasting, newName, known } =
    heard;

  const start = indexOf(role.name);
  const parts: string[] = [];
  const add = (line: Line | undefined, more: Known = {}) => {
    if (line) parts.push(fill(sayOf(line), { ...known, ...more }));
    return !!line;
  };
  const choose = (lines: Line[], from = 0, more: Known = {}) =>
    pick(lines, [everything, ...parts].join('\n'), { ...known, ...more }, from);
  /** Characters don't all begin with the same line. */
  const turned = (lines: Line[]) => lines.map((_line, index) => lines[(index + start) % lines.length]!);
  const ownOf = (of: Subject | undefined) =>
    of || heard.namedTag ? choose([...book.keen, ...turned(of?.own ?? [])]) : undefined;

  /** What was told beside a question. */
  const news = question ? message.replace(question, '') : message;
  const findIn = (happenings: Reply[], text: string) => {
    const found = happenings.find((each) => hears(each, text, book.denial));
    return found && { lines: linesOf(found), more: hears(found, text, book.denial)! };
  };
  const cares = (text: string) =>
    !!findIn(book.sorrows, text) || CARES.some((care) => hears(replies[care], text, book.denial));
  const grieves = (text: string) =>
    !!findIn(book.sorrows, text) || GRIEFS.some((care) => hears(replies[care], text, book.denial));
  const isGlad = (text: string) => !!findIn(book.joys, text) || !!hears(replies.happy, text, book.denial);
  const isElse = book.aside.test(message);
  /** Somebody who has told what weighs on them, or what makes them glad, isn't asked about something else at once. */
  const since = heard.recent
    .slice(heard.recent.findLastIndex((text) => book.aside.test(text)) + 1)
    .map((text) => text.replace(QUESTIONS, ''));
  const goesOn = (hadNews: (text: string) => boolean) =>
    !isElse && !question && since.slice(-2).some(hadNews);

  const moment = book.moments.find((each) => hears(each, news));
  const answered = (lines: Line[]) => (latest && !isElse ? followUp(latest, lines, known) : undefined);
  const linesOfAll = (kinds: Kind[]) => kinds.flatMap((kind) => linesOf(replies[kind] as Reply));
  /**
   * Whatever was told fits the question what has happened, or what a task is about; to others something else is no
   * answer.
   */
  const comfort =
    answered(linesOfAll([...GRIEFS, 'homework'])) ?? (moment ? undefined : answered(linesOfAll(CARES)));
  const next =
    comfort ?? answered(allLines(book)) ?? (known.question ? book.reask.split(' → ')[1] : undefined);
  /** Whoever tells of something that wasn't asked about hasn't answered. */
  const isAnswer = !!next && !question && !isElse && (!!comfort || (sizeOf(message) < SHORT && !moment));

  const fits = (kind: Kind) =>
    kind !== 'name' &&
    !(kind === 'called' && (newName || !heard.isAboutAnimal)) &&
    // A question for likes and plans tells none.
    !(question && ['like', 'plan'].includes(kind)) &&
    // In some languages people also greet with it.
    !(kind === 'night' && !told.length && hears(replies.hello, message)) &&
    !(heard.isReturned && ['yours', 'aboutYou'].includes(kind)) &&
    !(IN_PASSING.includes(kind) && !question && (!!moment || (sizeOf(message) >= SHORT && kind !== 'plan')));

  const linesFor = (kind: Kind, { it }: Known): Line[] => {
    // What it has spoken of itself isn't new to it.
    const isKnown = kind === 'know' && it && sizeOf(it) > 4 && everything.includes(it);
    const lines = linesOf(replies[isKnown ? 'doYouLike' : kind] as Reply);
    // Whoever asks for a film, and names none, would like to hear of one.
    if (kind === 'know' && it && subject?.says.test(it)) return [...turned(subject.tips), ...lines];
    if (kind === 'hello') return [lines[level < 2 ? 0 : level < 4 ? 1 : 2]!, ...lines];
    if (kind === 'story') return [...lines, ...linesOf(replies.aboutYou), ...book.asides];
    if (kind === 'recommend') return [...turned(heard.about?.tips ?? []), ...turned(lines)];
    const meant = subject ?? (POINTS_BACK.test(asked) || GOES_ON.test(asked) ? lasting : undefined);
    if (kind === 'aboutYou' && question && subject) return [...turned(subject.own), ...lines];
    if (kind === 'yours' && meant)
      return [...(heard.namedTag ? book.keen : []), ...turned(meant.own), ...lines];
    return VARIED.includes(kind) ? turned(lines) : lines;
  };

  // Whoever asks how the character feels tells nothing of themselves.
  const felt = question && hears(replies.yours, question) ? message.replace(question, '') : message;

  /** The first of these kinds that the text is, with what can be said to it. */
  const answerTo = (kinds: Kind[], text: string) => {
    for (const kind of kinds) {
      const isFeeling = FEELINGS.includes(kind);
      const isLaugh = kind === 'laugh' && !isTelling(message);
      const part = kind === 'real' ? message : isFeeling ? felt : isLaugh ? text.split(' ')[0]! : text;
      const found = hears(replies[kind] as Reply, part, isFeeling ? book.denial : undefined);
      if (!found) continue;
      // Whoever has told what happened isn't asked for it.
      const from = isFeeling && isTelling(message) ? 1 : kind === 'why' && !heard.isAsked ? 2 : 0;
      const line = choose(linesFor(kind, found), from, found);
      if (line) return { kind, found, line };
    }
    return undefined;
  };

  /** Gives the user's own words back, again and again if they ask for them. */
  const quote = (sentence: string | undefined, lines: Line[]) =>
    add(choose(lines, 0, { told: sentence }) ?? lines[0], { told: sentence });

  /** Answers what is asked about the user. */
  const remember = () => {
    const { name, noName, asks, told: quotes, untold } = book.recall;
    if (newName || (!question && sizeOf(message) >= SHORT)) return false;
    const unknown = [...untold, ...book.again];
    if (name[0].test(asked)) return quote(undefined, heard.oldName ? linesOf(name) : [noName, ...unknown]);
    const at = asked.search(asks);
    // Where words are parted, what is asked stands first; further on it belongs to something told.
    if (at < 0 || (!question && at > 8 && sizeOf(asked) === asked.length)) return false;
    const sentence = recallName(book, asked, heard.ever) ?? recall(book, asked, heard.ever);
    return quote(sentence, sentence ? quotes : unknown);
  };

  /** Takes up news before anything else: the bad first. */
  const takeUpNews = (): boolean => {
    if (question) {
      if (cares(news)) add(choose(book.sympathy));
      else if (isGlad(news)) add(choose(book.cheers));
      return false;
    }
    const sorrow = findIn(book.sorrows, news);
    // It belongs to what was told before.
    if (sorrow && goesOn(grieves) && add(choose(book.gentle, start))) return true;
    const weighs = cares(PASSED.test(news) ? news.replace(EXAMS, '') : news);
    const happening = sorrow ?? (weighs ? undefined : findIn(book.joys, news));
    return !!happening && add(choose(happening.lines, 0, happening.more), happening.more);
  };

  /** Answers from its profile what is asked about the character's own life. */
  const tellOfItself = (asking: string): boolean => {
    const { trade, told: asTold, said: asSaid, naming } = book.profile;
    const isName = !!hears(naming, asking);
    const facts = heard.facts.filter(({ spoken, isSaid }) => isSaid || !everything.includes(spoken));
    // What somebody does stands first.
    const fact = trade.test(asking) ? facts[0] : findFact(asking, facts, isName);
    const more = { fact: fact?.spoken };
    const line = choose(fact?.isSaid ? asSaid : turned(asTold), 0, more);
    return add(line, more) || (isName && add(choose(turned(linesOf(naming)))));
  };

  /** Answers what has a pattern. */
  const reply = (): Kind | undefined => {
    // Whoever still speaks of what weighs on them isn't asked for it once more.
    const isStill = goesOn(grieves) && GRIEFS.some((care) => hears(replies[care], felt, book.denial));
    if (isStill && add(choose(book.gentle, start))) return 'sad';
    const direct = question ? answerTo(ASKED, question) : undefined;
    const answer = direct ?? answerTo((Object.keys(replies) as Kind[]).filter(fits), asked);
    // In some languages one asks for anybody's name as for the character's own.
    const isVague =
      !answer ||
      VAGUE.includes(answer.kind) ||
      (answer.kind === 'yourName' && !!hears(book.profile.naming, asked));
    if (question && isVague && tellOfItself(question)) return 'yours';
    // An answer to what the character has asked says more than these.
    if (!answer || (isAnswer && answer.kind === 'plan') || (comfort && answer.kind === 'yes'))
      return undefined;
    if (answer.kind !== 'hello' || !newName) add(answer.line, answer.found);
    if (answer.kind === 'doYouLike') add(ownOf(subject));
    return answer.kind;
  };

  /** To what was told and has no answer of its own. Tells whether that is enough. */
  const goOn = (): boolean => {
    if (!comfort && goesOn(grieves) && add(choose(book.gentle, start))) return true;
    if (isAnswer && !goesOn(isGlad) && !newName) {
      parts.push(next);
      return !!comfort;
    }
    const found = moment && hears(moment, news);
    if (found && add(choose(turned(linesOf(moment)), 0, found), found)) return true;
    if (goesOn(isGlad) && add(choose(book.bright, start))) return true;
    return !newName && add(choose(book.deepen, start));
  };

  /** To a question that nothing fits: what is true all the same. */
  const wonder = () => {
    const tips = (subject ?? (GOES_ON.test(asked) ? lasting : undefined))?.tips ?? [];
    add(choose(book.wondering, start));
    if (parts.length < 2) add(choose([...tips, ...(level ? book.asides : [])]));
  };

  let kind: Kind | undefined;
  /** Whether nothing more is to be said. */
  let isOver = !!gift;
  if (sentPicture) add(book.picture);
  else if (gift) add(choose(thanks[language], start, { gift }) ?? thanks[language][0], { gift });
  else {
    if (newName && newName !== heard.oldName) add(choose(linesOf(replies.name)));
    // Whoever wants to know who speaks is told so, however they ask.
    isOver = !hears(replies.real, message) && (remember() || takeUpNews());
    if (!isOver) {
      const isRepeated = !!question && told.some((text) => withoutSigns(text) === withoutSigns(message));
      if (isRepeated) add(choose(book.again));
      kind = reply();
    }
    if (!isOver && !kind) {
      const sentence = question && recall(book, question, heard.ever, CERTAIN);
      if (heard.isReturned) add(ownOf(lasting) ?? choose([...linesOf(replies.howAreYou), ...book.asides]));
      else if (sentence) isOver = quote(sentence, book.recall.told);
      else if (question) wonder();
      else isOver = goOn();
    }
  }

  const isLast = isOver || (kind && LAST_WORDS.includes(kind));
  const asksOn = () => parts.some(asksSomething);
  // A talk goes on with a question, though not each time.
  if (!isLast && !asksOn()) {
    const isGreeting = kind === 'hello' || (!!newName && !question);
    const hour = new Date(now).getHours();
    const greetings = [
      ...(isTelling(message) ? [] : [book.reask]),
      book.hours[hour < 5 ? 0 : hour < 11 ? 1 : hour < 17 ? 2 : 3],
    ];
    // The first takes up a liking, which needs some time to have passed.
    const thread = () => choose(told.length > 3 ? book.threads : book.threads.slice(1), start);
    if (!parts.length) add(choose(book.listening, start));
    const isOpen = (said.length + 1) % OPENNESS[Math.min(level, 5)]! === 0;
    if (isGreeting) add(choose(greetings) ?? thread());
    else if (parts.length < 2 && !goesOn(grieves)) {
      if (isOpen) add(ownOf(subject) ?? choose(book.asides, start));
      // Whoever has asked for something has got it.
      else if (!question || !heard.isAsked) add(thread());
    }
  }
  // Whoever talks for hours hears something again, though not soon.
  const rest = [...book.deepen, ...book.listening];
  if (!parts.length) add(rest[said.length % rest.length]);
  if (!isTold) return parts.join('\n\n');
  const fresh = book.gestures.filter((gesture) => !everything.includes(gesture));
  const gestures = fresh.length ? fresh : book.gestures;
  return `(${gestures[(start + said.length) % gestures.length]}) ${parts.join(book.space)}`;
}
