import { thanks } from './gifts';
import { fill, followUp, isHarmless, pick, sayOf, wasSaid, type Known } from './lines';
import { asksSomething, recall, sentencesOf } from './memory';
import type { Line, Phrasebook, Reply, Subject } from './phrasebook';
import type { Role, TalkScene } from './scene';

type Kind = keyof Phrasebook['replies'];

const FEELINGS: Kind[] = ['sad', 'lonely', 'tired', 'tense', 'angry', 'ill', 'happy', 'bored'];
const CARES = ['danger', 'sad', 'lonely', 'tense', 'angry', 'ill'] as const;
/** What is asked outright is answered, whatever was told beside it. */
const ASKED: Kind[] = [
  'why',
  'recommend',
  'opinion',
  'yourName',
  'yourWork',
  'yourPlace',
  'yourAge',
  'doing',
  'know',
  'doYouLike',
  'joke',
];
/** An answer to what the character has asked says more than these. */
const WEAK: Kind[] = ['plan'];
/** After these nothing more is asked. */
const LAST_WORDS: Kind[] = ['danger', 'night', 'bye'];

/** In letters: what is longer says more than an answer to what was asked. */
const SHORT = 50;
/** From here on somebody tells something of their own. */
const TELLING = 25;
/** What a sentence must have in common with a question to be its answer, when nobody asks to remember it. */
const CERTAIN = 3;
/** Messages after which a subject is over. */
const LASTING = 3;

/** An answer to the question for the name: little more than the name. */
const BARE_NAME =
  /^(?:(?:i'?m|it'?s|just|ich bin|bin|soy|je suis|moi,? c'est|c'est|(?:eu )?sou|aku|saya|mình(?: là)?|tôi là|أنا) |我是|我叫|저는 ?|전 |私は|僕は|俺は)?(?<name>\p{L}[\p{L}\p{M}'·ー-]{0,15}?)(?:です|だよ|이에요|예요|입니다|이야)?[.!。！~ ]*$/iu;

/** Begins a question that goes on with what was talked about. */
const GOES_ON =
  /^(?:(?:and|but|und|aber|y|pero|et|mais|e|mas|dan|terus|lalu|còn|thế|طيب)(?!\p{L})|و|그럼|그러면|じゃあ|では|それで|でも|那)/iu;

const linesOf = ([, ...lines]: Reply): Line[] => lines as Line[];

const allLines = ({ replies, subjects, hours, threads, picture, reask, recall: { noName } }: Phrasebook) => [
  ...Object.values(replies).flatMap(linesOf),
  ...subjects.flatMap(({ asks }) => asks),
  ...hours,
  ...threads,
  picture,
  reask,
  noName,
];

/** What a pattern has found by name; a number tells two of the same name apart. */
const namesIn = (found: RegExpExecArray | null): Known =>
  Object.fromEntries(
    Object.entries(found?.groups ?? {})
      .filter(([, text]) => text)
      .map(([name, text]) => [name.replace(/\d$/, ''), text!.trim()]),
  );

function hears(
  [says]: Reply,
  message: string,
  { before, after }: Phrasebook['denial'] = {},
): Known | undefined {
  const found = says.exec(message);
  if (!found) return undefined;
  const end = found.index + found[0].length;
  if (before?.test(message.slice(0, found.index)) || after?.test(message.slice(end))) return undefined;
  const names = namesIn(found);
  // What isn't to be said again hasn't been heard.
  return Object.values(names).every((text) => isHarmless(text!)) ? names : undefined;
}

/** Sentences about the character that can be told as they stand. */
const livesOf = ({ personality }: Role) =>
  sentencesOf(personality).filter(
    (sentence) =>
      sentence.length > 8 &&
      sentence.length < 220 &&
      !/[:：{}【】[\]#*•]/.test(sentence) &&
      isHarmless(sentence),
  );

/** What the opening line has asked. */
const questionOf = ({ openingLine }: Role) =>
  openingLine
    .replace(/[(（*][^)）*]*[)）*]/g, '')
    .match(/[^.!?。！？؟…\n]+[?？؟]/g)
    ?.at(-1)
    ?.trim();

/** How much it says: the signs of some languages say more than a letter. */
const sizeOf = (text: string) =>
  text.replace(/[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}]/gu, 'xx').length;

const indexOf = (text: string) => [...text].reduce((sum, letter) => sum + letter.codePointAt(0)!, 0);

const normalize = (text: string) => text.normalize('NFC').replaceAll('’', "'").trim();

const withoutSigns = (text: string) => text.toLowerCase().replace(/[^\p{L}\p{M}\d]/gu, '');

/** The name that the user has given to themselves, when they gave one. */
function nameIn(
  { replies, recall: { noName } }: Phrasebook,
  message: string,
  before = '',
): string | undefined {
  const isAsked = [noName, replies.yourName[1]!].some((line) => wasSaid(line, before));
  const isWord = [replies.yes, replies.no, replies.laugh].some((reply) => hears(reply, message));
  const { name } =
    (hears(replies.name, message) ?? (isAsked && !isWord && hears([BARE_NAME, ''], message))) ||
    ({} as Known);
  return name && name.charAt(0).toUpperCase() + name.slice(1);
}

export function talk(
  book: Phrasebook,
  { language, role, messages, isTold, now, sentPicture, gift }: TalkScene,
): string {
  const { replies, subjects } = book;
  const message = normalize(messages.at(-1)!.content);
  const before = messages.slice(0, -1);
  const said = before.filter((turn) => turn.role === 'assistant').map((turn) => turn.content);
  const told = before.filter((turn) => turn.role === 'user').map((turn) => normalize(turn.content));
  const everything = said.join('\n');
  const latest = said.at(-1) ?? '';

  const isReturned = book.back.test(message);
  // Somebody who tells something and then asks wants an answer to what they ask.
  const question = isReturned
    ? undefined
    : message
        .match(/[^.!?。！？؟\n]+[?？؟]/g)
        ?.at(-1)
        ?.trim();
  const asked = question ?? message;

  /** What was said last counts. */
  const subjectOf = (text: string) => {
    const places = subjects.map(({ says }) => text.search(says));
    const last = Math.max(...places);
    return last < 0 ? undefined : subjects[places.indexOf(last)];
  };
  const subject = subjectOf(asked) ?? subjectOf(message);
  const lasting = [...told.slice(-LASTING).reverse(), latest].map(subjectOf).find(Boolean);

  const names = before.map(({ role: speaker, content }, index) =>
    speaker === 'user' ? nameIn(book, normalize(content), before[index - 1]?.content) : undefined,
  );
  const oldName = names.findLast(Boolean);
  const newName = nameIn(book, message, latest);
  const likes = told.reduce<Known>((known, text) => ({ ...known, ...hears(replies.like, text) }), {});
  const lives = livesOf(role).map((sentence) => ({ sentence, spoken: book.tell(sentence) }));
  const untoldLives = lives.filter(({ spoken }) => !everything.includes(spoken));
  const tags = role.tags.filter((tag) => isHarmless(tag) && tag !== 'gap-moe');
  const isTelling = sizeOf(message) >= TELLING;
  const about = subject ?? lasting;
  const known: Known = {
    ...likes,
    name: newName ?? oldName,
    me: role.name,
    job: role.occupation,
    tag: tags.find((tag) => !everything.includes(tag)),
    keen: about && tags.find((tag) => about.says.test(tag)),
    home: lives[0]?.spoken,
    life: (untoldLives.find(({ sentence }) => subject?.says.test(sentence)) ?? untoldLives[0])?.spoken,
    question: told.length ? undefined : questionOf(role),
  };

  const start = indexOf(role.name);
  const parts: string[] = [];
  const add = (line: Line | undefined, more: Known = {}) => {
    if (line) parts.push(fill(sayOf(line), { ...known, ...more }));
    return !!line;
  };
  const choose = (lines: Line[], from = 0, more: Known = {}) =>
    pick(lines, [everything, ...parts].join('\n'), { ...known, ...more }, from);
  const ownOf = (of: Subject | undefined) => (of ? choose([...book.keen, ...of.own]) : undefined);

  const linesFor = (kind: Kind): Line[] => {
    const lines = linesOf(replies[kind]);
    if (kind === 'recommend') return [...(about?.tips ?? []), ...lines];
    if (kind === 'yours' && subject) return [...book.keen, ...subject.own, ...lines];
    return lines;
  };
  const answerTo = (kinds: Kind[], text: string) =>
    kinds
      .map((kind) => {
        const isFeeling = FEELINGS.includes(kind);
        const part = isFeeling || kind === 'danger' ? message : text;
        const found = hears(replies[kind], part, isFeeling ? book.denial : undefined);
        // Whoever has told what happened isn't asked for it.
        const from = isFeeling && isTelling ? 1 : kind === 'why' && !asksSomething(latest) ? 2 : 0;
        // Whoever is in danger gets the same answer each time.
        const line = found && (kind === 'danger' ? replies.danger[1] : choose(linesFor(kind), from, found));
        return { kind, found, line };
      })
      .find(({ line }) => line);

  const answered = (lines: Line[]) => (latest ? followUp(latest, lines, known) : undefined);
  // Whoever has told what weighs on them isn't asked about something else at once.
  const comfort = answered(CARES.flatMap((kind) => linesOf(replies[kind])));
  const isFirst = !told.length && !!known.question;
  const next = comfort ?? answered(allLines(book)) ?? (isFirst ? book.reask.split(' → ')[1] : undefined);
  const isNews = isTelling && !!subject && subject !== subjectOf(latest);
  const isAnswer = !!next && !question && (!!comfort || (!isNews && sizeOf(message) < SHORT));

  const quote = (sentence: string | undefined, lines = book.recall.told) =>
    add(choose(lines, 0, { told: sentence }) ?? lines[0], { told: sentence });

  /** What is asked about the user. */
  const remember = () => {
    const { recall: memory } = book;
    if (newName || (!question && sizeOf(message) >= SHORT)) return false;
    if (memory.name[0].test(asked)) {
      return add(oldName ? (choose(linesOf(memory.name)) ?? memory.name[1]) : memory.noName);
    }
    if (!memory.asks.test(asked)) return false;
    const sentence = recall(book, asked, told);
    const lines = sentence ? memory.told : memory.untold;
    return quote(sentence, lines);
  };

  const kinds = (Object.keys(replies) as Kind[]).filter((kind) => kind !== 'name');
  const isInDanger = !!hears(replies.danger, message);
  let kind: Kind | undefined;
  let isRemembered = false;
  const reply = () => {
    const direct = question && !isInDanger ? answerTo(ASKED, question) : undefined;
    const answer = direct ?? answerTo(kinds, asked);
    if (direct && CARES.some((care) => hears(replies[care], message.replace(question!, ''), book.denial))) {
      add(choose(book.sympathy));
    }
    if (!answer || (isAnswer && WEAK.includes(answer.kind))) return false;
    kind = answer.kind;
    if (kind === 'hello' && newName) return true;
    add(answer.line, answer.found);
    if (kind === 'doYouLike') add(ownOf(subject));
    return true;
  };
  const respond = () => {
    if (isReturned) return add(ownOf(lasting) ?? choose([...linesOf(replies.howAreYou), ...book.asides]));
    if (!question) return add(ownOf(subject));
    const sentence = recall(book, question, told, CERTAIN);
    if (sentence) return quote(sentence);
    add(choose(book.wondering, start));
    const tips = (subject ?? (GOES_ON.test(question) ? lasting : undefined))?.tips ?? [];
    return tips.length || !parts.length ? add(choose([...tips, ...book.asides])) : true;
  };
  /** Somebody who only returns a question hasn't answered it, so nothing is said to their answer. */
  const answerBack = (text: string) => {
    const [first, ...rest] = sentencesOf(text);
    parts.push(
      sizeOf(message) < TELLING && rest.length
        ? rest.join(book.space)
        : first! + book.space + rest.join(book.space),
    );
  };

  if (sentPicture) add(book.picture);
  else if (gift) add(choose(thanks[language], start, { gift }) ?? thanks[language][0], { gift });
  else if (isInDanger) reply();
  else {
    if (newName && newName !== oldName) add(choose(linesOf(replies.name)));
    const isRepeated = !!question && told.some((text) => withoutSigns(text) === withoutSigns(message));
    isRemembered = remember();
    if (!isRemembered) {
      if (isRepeated) add(choose(book.again));
      if (!reply()) {
        if (isReturned && next) answerBack(next);
        else if (isAnswer && !newName) parts.push(next);
        else if (!newName || question) respond();
      }
    }
  }

  // A talk goes on with a question, though not each time.
  const isOver =
    isRemembered || !!gift || (!!comfort && parts[0] === comfort) || (!!kind && LAST_WORDS.includes(kind));
  if (!isOver && !parts.some(asksSomething)) {
    const isGreeting = kind === 'hello' || (!!newName && !question);
    const hour = new Date(now).getHours();
    const greeting = [
      ...(isTelling ? [] : [book.reask]),
      book.hours[hour < 5 ? 0 : hour < 11 ? 1 : hour < 17 ? 2 : 3],
    ];
    const isTurnToAsk = !asksSomething(latest) || said.length % 2 === 0;
    if (!parts.length) add(choose(book.listening, start));
    const ask = () =>
      (isGreeting ? choose(greeting) : undefined) ??
      choose(subject?.asks ?? []) ??
      choose(told.length > 3 ? book.threads : book.threads.slice(1), start);
    if (isGreeting || isTurnToAsk) add(ask());
    else if (parts.join('').length < SHORT) add(choose(book.asides, start) ?? ask());
  }
  if (!parts.length) add(book.listening[said.length % book.listening.length]);
  if (!isTold) return parts.join('\n\n');
  const fresh = book.gestures.filter((gesture) => !everything.includes(gesture));
  const gestures = fresh.length ? fresh : book.gestures;
  return `(${gestures[(start + said.length) % gestures.length]}) ${parts.join(book.space)}`;
}
