import { thanks } from './gifts';
import { hears, isTelling, linesOf, listen, sizeOf } from './hearing';
import { fill, followUp, pick, sayOf, type Known } from './lines';
import { asksSomething, recall, recallName, sentencesOf } from './memory';
import type { Line, Phrasebook, Subject } from './phrasebook';
import type { TalkScene } from './scene';

type Kind = keyof Phrasebook['replies'];

const FEELINGS: Kind[] = ['sad', 'lonely', 'tired', 'tense', 'angry', 'ill', 'happy', 'bored'];
const CARES: Kind[] = ['danger', 'sad', 'lonely', 'tense', 'angry', 'ill'];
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
/** After these nothing more is asked. */
const LAST_WORDS: Kind[] = ['danger', 'real', 'night', 'bye'];

/** In letters: what is longer says more than an answer to what was asked. */
const SHORT = 50;
/** What a sentence must have in common with a question to be its answer, when nobody asks to remember it. */
const CERTAIN = 3;

/** Begins a question that goes on with what was talked about. */
const GOES_ON =
  /^¿?(?:(?:and|but|und|aber|y|pero|et|mais|e|mas|dan|terus|lalu|còn|thế|طيب)(?!\p{L})|و|그럼|그러면|じゃあ|では|それで|でも|那)/iu;

/** Speaks of what was talked about without naming it. */
const POINTS_BACK =
  /(?<!\p{L})(?:it|that|them|das|ça|eso|isso|itu|nó|đó)(?!\p{L})|それ|它|那个|那個|그거|그건|ذلك|هذا/iu;

const indexOf = (text: string) => [...text].reduce((sum, letter) => sum + letter.codePointAt(0)!, 0);

const withoutSigns = (text: string) => text.toLowerCase().replace(/[^\p{L}\p{M}\d]/gu, '');

/** The lines that expect an answer are among these. */
const allLines = ({ replies, subjects, hours, threads, picture, reask, recall: { noName } }: Phrasebook) => [
  ...Object.values(replies).flatMap(linesOf),
  ...subjects.flatMap(({ asks }) => asks),
  ...hours,
  ...threads,
  picture,
  reask,
  noName,
];

export function talk(book: Phrasebook, scene: TalkScene): string {
  const { replies, subjects } = book;
  const { language, role, isTold, now, sentPicture, gift } = scene;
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

  const cares = (text: string) => CARES.some((care) => hears(replies[care], text, book.denial));
  const isHeavy = heard.recent.some(cares);
  const isInDanger = !!hears(replies.danger, message);

  const answered = (lines: Line[]) => (latest ? followUp(latest, lines, known) : undefined);
  // Whoever has told what weighs on them isn't asked about something else at once.
  const comfort = answered(CARES.flatMap((kind) => linesOf(replies[kind])));
  const next =
    comfort ?? answered(allLines(book)) ?? (known.question ? book.reask.split(' → ')[1] : undefined);
  const isAnswer = !!next && !question && (!!comfort || (!heard.isNews && sizeOf(message) < SHORT));

  const fits = (kind: Kind) =>
    kind !== 'name' &&
    !(kind === 'called' && (newName || !heard.isAboutAnimal)) &&
    // A question for likes and plans tells none.
    !(question && ['like', 'plan'].includes(kind)) &&
    // In some languages people also greet with it.
    !(kind === 'night' && !told.length && hears(replies.hello, message)) &&
    !(heard.isReturned && ['yours', 'aboutYou'].includes(kind));

  const linesFor = (kind: Kind, { it }: Known): Line[] => {
    // What it has spoken of itself isn't new to it.
    const isKnown = kind === 'know' && it && sizeOf(it) > 4 && everything.includes(it);
    const lines = linesOf(replies[isKnown ? 'doYouLike' : kind]);
    if (kind === 'recommend') return [...turned(heard.about?.tips ?? []), ...turned(lines)];
    const meant = subject ?? (POINTS_BACK.test(asked) || GOES_ON.test(asked) ? lasting : undefined);
    if (kind === 'yours' && meant) return [...(subject ? book.keen : []), ...turned(meant.own), ...lines];
    return VARIED.includes(kind) ? turned(lines) : lines;
  };

  // Whoever asks how the character feels tells nothing of themselves.
  const felt = question && hears(replies.yours, question) ? message.replace(question, '') : message;

  /** The first of these kinds that the text is, with what can be said to it. */
  const answerTo = (kinds: Kind[], text: string) => {
    for (const kind of kinds) {
      const isFeeling = FEELINGS.includes(kind);
      const isLaugh = kind === 'laugh' && !isTelling(message);
      const isWhole = kind === 'danger' || kind === 'real';
      const part = isWhole ? message : isFeeling ? felt : isLaugh ? text.split(' ')[0]! : text;
      const found = hears(replies[kind], part, isFeeling ? book.denial : undefined);
      if (!found) continue;
      // Whoever has told what happened isn't asked for it.
      const from = isFeeling && isTelling(message) ? 1 : kind === 'why' && !heard.isAsked ? 2 : 0;
      // Whoever is in danger gets the same answer each time.
      const line = kind === 'danger' ? replies.danger[1] : choose(linesFor(kind, found), from, found);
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
    const sentence = recallName(book, asked, told) ?? recall(book, asked, told);
    return quote(sentence, sentence ? quotes : unknown);
  };

  /** Answers what has a pattern. */
  const reply = (): Kind | undefined => {
    const direct = question && !isInDanger ? answerTo(ASKED, question) : undefined;
    const answer = direct ?? answerTo((Object.keys(replies) as Kind[]).filter(fits), asked);
    // An answer to what the character has asked says more than these.
    if (!answer || (isAnswer && answer.kind === 'plan') || (comfort && answer.kind === 'yes'))
      return undefined;
    if (direct && cares(message.replace(question!, ''))) add(choose(book.sympathy));
    if (answer.kind !== 'hello' || !newName) add(answer.line, answer.found);
    if (answer.kind === 'doYouLike') add(ownOf(subject));
    return answer.kind;
  };

  /** Somebody who only returns a question hasn't answered it, so nothing is said to their answer. */
  const answerBack = (text: string) => {
    const sentences = sentencesOf(text);
    parts.push(sentences.slice(isTelling(message) || sentences.length < 2 ? 0 : 1).join(book.space));
  };

  /** To a question that nothing fits: what is true all the same. */
  const wonder = () => {
    const tips = (subject ?? (GOES_ON.test(asked) ? lasting : undefined))?.tips ?? [];
    add(choose(book.wondering, start));
    if (parts.length < 2) add(choose([...tips, ...book.asides]));
  };

  let kind: Kind | undefined;
  /** Whether nothing more is to be said. */
  let isOver = !!gift;
  if (sentPicture) add(book.picture);
  else if (gift) add(choose(thanks[language], start, { gift }) ?? thanks[language][0], { gift });
  else if (isInDanger) kind = reply();
  else {
    if (newName && newName !== heard.oldName) add(choose(linesOf(replies.name)));
    // Whoever wants to know who speaks is told so, however they ask.
    isOver = !hears(replies.real, message) && remember();
    if (!isOver) {
      const isRepeated = !!question && told.some((text) => withoutSigns(text) === withoutSigns(message));
      if (isRepeated) add(choose(book.again));
      kind = reply();
    }
    if (!isOver && !kind) {
      const sentence = question && recall(book, question, told, CERTAIN);
      if (heard.isReturned && next && heard.isAsked) answerBack(next);
      else if (isAnswer && !newName && (comfort || !isHeavy || !isTelling(message))) {
        parts.push(next);
        isOver = !!comfort;
      } else if (heard.isReturned) {
        add(ownOf(lasting) ?? choose([...linesOf(replies.howAreYou), ...book.asides]));
      } else if (sentence) isOver = quote(sentence, book.recall.told);
      else if (question) wonder();
      else if (!newName) {
        isOver = isHeavy && (heard.isNews || isTelling(message)) && add(choose(book.gentle));
        if (!isOver) add(ownOf(subject));
      }
    }
  }

  // A talk goes on with a question, though not each time.
  if (!isOver && !(kind && LAST_WORDS.includes(kind)) && !parts.some(asksSomething)) {
    const isGreeting = kind === 'hello' || (!!newName && !question);
    const hour = new Date(now).getHours();
    const greetings = [
      ...(isTelling(message) ? [] : [book.reask]),
      book.hours[hour < 5 ? 0 : hour < 11 ? 1 : hour < 17 ? 2 : 3],
    ];
    const ask = () =>
      (isGreeting ? choose(greetings) : undefined) ??
      choose(subject?.asks ?? []) ??
      // The first takes up a liking, which needs some time to have passed.
      choose(told.length > 3 ? book.threads : book.threads.slice(1), start);
    if (!parts.length) add(choose(book.listening, start));
    const isTurnToAsk = !heard.isAsked || said.length % 2 === 0;
    if (isGreeting || (isTurnToAsk && parts.length < 2)) add(ask());
    else if (parts.length < 2 && sizeOf(parts.join('')) < SHORT) add(choose(book.asides, start) ?? ask());
  }
  // Whoever talks for hours hears something again, though not soon.
  const rest = [...book.listening, ...subjects.flatMap(({ own }) => own)];
  if (!parts.length) add(rest[said.length % rest.length]);
  if (!isTold) return parts.join('\n\n');
  const fresh = book.gestures.filter((gesture) => !everything.includes(gesture));
  const gestures = fresh.length ? fresh : book.gestures;
  return `(${gestures[(start + said.length) % gestures.length]}) ${parts.join(book.space)}`;
}
