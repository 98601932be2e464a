import { thanks } from './gifts';
import { fill, followUp, isHarmless, pick, sayOf, wasSaid, type Known } from './lines';
import type { Line, Phrasebook, Reply } from './phrasebook';
import type { Role, TalkScene } from './scene';

const FEELINGS = ['sad', 'lonely', 'tired', 'tense', 'angry', 'ill', 'happy', 'bored'];
const CARES = ['danger', 'sad', 'lonely', 'tense', 'angry', 'ill'] as const;
/** After these nothing more is asked. */
const LAST_WORDS = ['danger', 'night', 'bye'];

/** Heard in the whole message; the others where it asks something, if it does. */
const ALWAYS = ['danger', 'name'];
/** In characters: what is longer says more than an answer to what was asked. */
const SHORT = 50;

const linesOf = ([, ...lines]: Reply): Line[] => lines as Line[];

const allLines = ({ replies, subjects, hours, wondering, threads, picture }: Phrasebook) => [
  ...[...Object.values(replies), ...subjects].flatMap(linesOf),
  ...hours,
  ...wondering,
  ...threads,
  picture,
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

/** Sentences about the character that can be quoted as they stand. */
const sentencesOf = ({ personality }: Role) =>
  personality
    .split(/(?<=[.!?。！？؟])\s*|\n+/)
    .map((sentence) => sentence.trim())
    .filter(
      (sentence) => sentence.length > 12 && sentence.length < 220 && !/[:：{}【】[\]#*•]/.test(sentence),
    )
    .filter(isHarmless);

/** What the opening line has asked. */
const questionOf = ({ openingLine }: Role) =>
  openingLine
    .replace(/[(（*][^)）*]*[)）*]/g, '')
    .match(/[^.!?。！？؟…\n]+[?？؟]/g)
    ?.at(-1)
    ?.trim();

const indexOf = (text: string) => [...text].reduce((sum, letter) => sum + letter.codePointAt(0)!, 0);

export function talk(
  book: Phrasebook,
  { language, role, messages, isTold, now, sentPicture, gift }: TalkScene,
): string {
  const message = messages.at(-1)!.content.normalize('NFC').trim();
  const before = messages.slice(0, -1);
  const said = before.filter((turn) => turn.role === 'assistant').map((turn) => turn.content);
  const told = before.filter((turn) => turn.role === 'user').map((turn) => turn.content);
  const everything = said.join('\n');
  const { replies } = book;

  const remembered = told.reduce<Known>(
    (known, text) => ({ ...hears(replies.like, text), ...known, ...hears(replies.name, text) }),
    {},
  );
  const known: Known = {
    ...remembered,
    me: role.name,
    job: role.occupation,
    tag: role.tags.find((tag) => isHarmless(tag) && !everything.includes(tag)),
    life: sentencesOf(role).find((sentence) => !everything.includes(sentence)),
    question: told.length ? undefined : questionOf(role),
  };
  const start = indexOf(role.name);
  const parts: string[] = [];
  let isOpen = false;
  const add = (line: Line, more: Known = {}) => {
    parts.push(fill(sayOf(line), { ...known, ...more }));
    isOpen ||= line.includes(' → ');
  };
  const choose = (lines: Line[], from = 0, more: Known = {}) =>
    pick(lines, [everything, ...parts].join('\n'), { ...known, ...more }, from);

  const isReturned = book.back.test(message);
  // Somebody who tells something and then asks wants an answer to what they ask.
  const question = isReturned ? undefined : message.match(/[^.!?。！？؟\n]+[?？؟]/g)?.at(-1);
  const answer = Object.entries(replies)
    .map(([kind, reply]) => {
      const isFeeling = FEELINGS.includes(kind);
      const part = isFeeling || ALWAYS.includes(kind) ? message : (question ?? message);
      const found = hears(reply, part, isFeeling ? book.denial : undefined);
      const lines = linesOf(reply);
      // Whoever is in danger gets the same answer each time.
      const line = found && (kind === 'danger' ? lines[0] : choose(lines, 0, found));
      return { kind, found, line };
    })
    .find(({ line }) => line);

  const subject = () => choose(book.subjects.filter((reply) => hears(reply, message)).flatMap(linesOf));
  const isFirst = !told.length && !!known.question;
  const answered = (lines: Line[]) => (said.length ? followUp(said.at(-1)!, lines, known) : undefined);
  // Whoever has told what weighs on them isn't asked about something else at once.
  const comfort = answered(CARES.flatMap((kind) => linesOf(replies[kind])));
  const next =
    comfort ?? answered(allLines(book)) ?? (isFirst ? linesOf(replies.hello)[0]!.split(' → ')[1] : undefined);

  if (sentPicture) add(book.picture);
  else if (gift) add(choose(thanks[language], start, { gift }) ?? thanks[language][0], { gift });
  else if (answer) {
    add(answer.line!, answer.found);
    if (answer.kind === 'hello' && !isOpen) {
      const hour = new Date(now).getHours();
      const time = book.hours[hour < 5 ? 0 : hour < 11 ? 1 : hour < 17 ? 2 : 3];
      if (!wasSaid(time, everything)) add(time);
    }
  } else if (next && !question && (message.length < SHORT || !subject())) parts.push(next);
  else {
    const lead = isReturned
      ? choose([...linesOf(replies.yours), ...book.asides])
      : question
        ? choose(book.wondering, start)
        : (subject() ?? choose(book.listening, start));
    add(lead ?? book.listening[said.length % book.listening.length]!);
  }

  // A talk goes on with a question, though not each time.
  const isComforted = !!comfort && parts[0] === comfort;
  if (!isOpen && !isComforted && !gift && !LAST_WORDS.includes(answer?.kind ?? '')) {
    const isTurnToTell = isReturned || said.length % 3 === 2;
    const more =
      (isTurnToTell && choose(book.asides, start)) ||
      subject() ||
      (told.length > 3 && choose(book.threads.filter((line) => line.includes('{like}')))) ||
      choose(book.threads, start);
    if (more) add(more);
  }
  if (!isTold) return parts.join('\n\n');
  const fresh = book.gestures.filter((gesture) => !everything.includes(gesture));
  const gestures = fresh.length ? fresh : book.gestures;
  return `(${gestures[(start + said.length) % gestures.length]}) ${parts.join(book.space)}`;
}
