import type { Turn } from '..';
import type { Book } from './book';
import { sizeOf, WORDS } from './hearing';
import { moodOf, type Heard, type Kind, type Mood } from './kinds';
import { questionIn, sentencesOf } from './memory';

/* What a message comes down to, when it says several things. */

/** From these chances on a message is taken for what it most likely is, or at least for its mood. */
export const SURE = 0.3;
export const SURE_MOOD = 0.6;
/** The same for a wish without a question mark. */
const SURE_WISH = 0.7;
/** Rather once too often gentle than once too rarely. */
const SURE_HEAVY = 0.55;
/** The same for what is neither good nor bad, where a guess hurts nobody, and for questions about the character. */
export const LIKELY = 0.2;
/** Then it is taken up even where it answers what was asked, and what would hurt if it weren't so can be said. */
export const CERTAINLY = 0.5;
/** Nobody is sent away on a guess, and nobody gets a riddle. */
export const BEYOND_DOUBT = 0.8;
/** What has happened to somebody isn't guessed. */
export const LIKELY_EVENT = 0.4;

/** In letters: so few ask back, and nothing else. */
const SHORTEST = 20;
/** In letters: what stands beside a greeting and says something of its own. */
export const SHORTEST_NEWS = 16;

/** These ask, also without the sign for it. */
export const ASKING: Mood[] = ['you', 'wish'];
export const TELLING: Mood[] = ['news', 'glad', 'heavy'];
/** Nobody is congratulated on these, or comforted, on a guess. */
const EVENTS: Kind[] = [
  ...(['breakup', 'grief', 'petdeath', 'joblost', 'examfailed', 'partnerfight'] as const),
  ...(['jobgood', 'exampassed', 'wedding', 'baby', 'partnersweet', 'birthday'] as const),
  ...(['agesay', 'retired'] as const),
];
export const GOODBYES: Kind[] = ['night', 'bye'];

export const isSure = ({ chance, kind, mood, moodChance }: Heard): boolean =>
  chance > (['short', 'news'].includes(mood) ? LIKELY_EVENT : SURE) &&
  moodOf(kind) === mood &&
  (!EVENTS.includes(kind) || chance > LIKELY_EVENT || moodChance > SURE_MOOD);

export const isOf = (mood: Mood, { mood: most, moodChance }: Heard): boolean =>
  most === mood && moodChance > (mood === 'heavy' ? SURE_HEAVY : SURE_MOOD);

const partsOf = (text: string) => text.split(/[.,!;。、،！，]+/).filter((part) => /\p{L}/u.test(part));

const likeliest = (heard: Heard[]) => heard.sort((one, other) => other.chance - one.chance)[0];

/** What it tells, before thanks, greetings and the like; and what is said clearly before anything else. */
function hearGist({ hear }: Book, text: string): Heard {
  const isTold = (heard: Heard) => isSure(heard) && !ASKING.includes(heard.mood);
  const heard = sentencesOf(text)
    .map((each) => hear(each))
    .filter(isTold);
  const isMost = (part: string) => 2 * sizeOf(part) > sizeOf(text);
  return (
    likeliest(heard.filter(({ mood }) => !WORDS.includes(mood))) ??
    likeliest(heard.filter(({ mood }) => mood !== 'short')) ??
    likeliest(heard) ??
    partsOf(text)
      .map((part, index) => ({ part, index, heard: hear(part) }))
      // Thanks stand first.
      .find(
        ({ part, index, heard }) => isTold(heard) && (isMost(part) || (!index && heard.mood === 'manners')),
      )?.heard ??
    hear(text)
  );
}

/** What follows a greeting says more than it. */
function withoutGreeting({ hear }: Book, text: string): string {
  const at = text.search(/[.,!;。、،！，]/);
  const rest = text.slice(at + 1).trim();
  if (at < 0 || sizeOf(rest) <= SHORTEST_NEWS) return text;
  const { kind, chance } = hear(text.slice(0, at));
  return kind === 'hello' && chance > CERTAINLY ? rest : text;
}

export interface Gist extends Heard {
  /** It asks for something, though many write no sign for that. */
  isWish: boolean;
}

/** What a message most likely is. */
export function hearAll(book: Book, message: string): Gist {
  const text = withoutGreeting(book, message);
  const wished = questionIn(text) ?? (book.hear(text).asks > SURE_WISH ? text : undefined);
  if (!wished) return { ...hearGist(book, text), isWish: false };
  const among = sizeOf(wished) < SHORTEST ? [...ASKING, ...WORDS] : ASKING;
  // What is told before a question often says what it is about.
  return { ...likeliest([wished, text].map((each) => book.hear(each, among)))!, isWish: true };
}

/** From this chance on somebody is leaving. */
const LEAVING = 0.4;

/** Whoever thanks, tells and says goodbye in one breath is leaving. */
export function hearGoodbye(
  { hear, hearActs, leaves }: Book,
  message: string,
  gist: Gist,
): Heard | undefined {
  if (questionIn(message)) return undefined;
  // Many only say why they have to go, behind something else.
  const last = sentencesOf(message).filter((each) => sizeOf(each) > 1);
  const isOff = [message, ...last.slice(-2)].some((each) =>
    hearActs(each).some(({ kind, chance }) => kind === 'bye' && chance > LEAVING),
  );
  const tellsMore = !isOff && TELLING.includes(gist.mood) && gist.chance > CERTAINLY;
  if (tellsMore && gist.mood === 'heavy') return undefined;
  const parts = partsOf(message);
  const heard = (tellsMore ? parts.slice(1).slice(-1) : parts).map((part) => hear(part));
  const goodbye = heard.find(({ kind, chance }) => GOODBYES.includes(kind) && chance > BEYOND_DOUBT);
  if (goodbye || !(isOff || leaves.test(message))) return goodbye;
  const kind = heard.some((each) => each.kind === 'night' && each.chance > CERTAINLY) ? 'night' : 'bye';
  return { ...gist, kind, mood: 'manners' };
}

/** In letters: what is longer speaks of something else. */
const LONGEST_MORE = 60;

/** Whoever wants another one, or something else than what they got, has asked for it before. */
export function keepWish(book: Book, messages: Turn[]): Turn[] {
  const isMore = ({ content }: Turn) => sizeOf(content) < LONGEST_MORE && book.more.test(content.trim());
  const latest = messages.at(-1)!;
  const before = messages.slice(0, -1);
  // Whoever has only laughed about it still wants another one.
  const isWord = ({ content }: Turn) => WORDS.includes(book.hear(content).mood);
  const wished = before.findLast((turn) => turn.role === 'user' && !isMore(turn) && !isWord(turn));
  if (!wished || !isMore(latest)) return messages;
  const { kind, chance } = hearAll(book, wished.content);
  if (moodOf(kind) !== 'wish' || chance < SURE) return messages;
  return [...before.filter((turn) => turn !== wished), wished];
}

/** Somebody greets, and tells something in the same breath. */
export const isMoreThanGreeting = ({ hear }: Book, message: string): boolean =>
  partsOf(message).some((part) => sizeOf(part) > SHORTEST_NEWS && !WORDS.includes(hear(part).mood));
