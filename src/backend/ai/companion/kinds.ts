import type { LanguageCode } from '@/constants/languages';
import { heardAs, loadEar, type HeardLanguage } from '@/rules/hearing/ear';
import { openKinds, type Kinds, type Ranked } from '@/rules/hearing/kinds';

import { isAsk, type Ask } from './asks';
import type { Line } from './phrasebook';

/** What a message may be. An ear has learned them from examples (`scripts/ear/`), and `answers/` has lines for each. */
const KINDS = {
  /** What weighs on somebody. */
  heavy: [
    ...(['sad', 'lonely', 'anxious', 'cantsleep', 'angry', 'ashamed', 'workstress', 'workboss'] as const),
    ...(['joblost', 'examfear', 'examfailed', 'breakup', 'partnerfight', 'friendfight'] as const),
    ...(['grief', 'petdeath', 'ill', 'hurt', 'doctor'] as const),
  ],
  /** What makes somebody glad. */
  glad: [
    ...(['happy', 'proud', 'exampassed', 'jobgood', 'partnersweet', 'wedding', 'baby'] as const),
    ...(['friendgood', 'birthday'] as const),
  ],
  /** Asks about the character. */
  you: [
    ...(['howareyou', 'yourname', 'yourage', 'yourplace', 'yourwork', 'yourfamily', 'yourlove'] as const),
    ...(['yourtaste', 'yourday', 'canyou', 'aboutyou', 'yourpast', 'yourtales', 'real'] as const),
    ...(['yourlong', 'yourhours', 'yourprice', 'yourfeel', 'yourway'] as const),
  ],
  /** Wants to be told something. */
  wish: [
    ...([
      'recommend',
      'howto',
      'recipe',
      'explain',
      'opinion',
      'decide',
      'whattodo',
      'joke',
      'story',
    ] as const),
    ...(['wouldyou', 'gift', 'nameidea', 'withpeople', 'toolate', 'play', 'help'] as const),
  ],
  /** Answers, in a word or two. */
  short: ['yes', 'no', 'maybe', 'laugh', 'wow', 'agree', 'disagree', 'nothing'] as const,
  /** Is said to the character, and tells nothing. */
  manners: [
    ...(['hello', 'back', 'bye', 'night', 'morning', 'thanks', 'sorry', 'praiseyou', 'insultyou'] as const),
    ...(['loveyou', 'puzzled', 'goon', 'othersubject', 'listen', 'willdo', 'noted', 'wishyou'] as const),
  ],
  /** Tells of what is neither good nor bad by itself. */
  news: [
    ...(['bored', 'tired', 'hungry', 'relaxed', 'workpeople', 'worktell', 'jobsearch', 'retired'] as const),
    ...(['study', 'crush', 'dating', 'kids', 'parents', 'family', 'neighbours', 'pet', 'looks'] as const),
    ...(['sport', 'cooking', 'food', 'drinks', 'party', 'weather', 'travelplan', 'travelback'] as const),
    ...(['home', 'place', 'money', 'shopping', 'music', 'film', 'book', 'games', 'hobby'] as const),
    ...(['nature', 'commute', 'broken', 'phone', 'news', 'deep', 'holidays', 'dream', 'future'] as const),
    ...(['memory', 'secret', 'mishap', 'cannot', 'luck', 'namesay', 'agesay'] as const),
  ],
};

export type Mood = keyof typeof KINDS;
export type Kind = (typeof KINDS)[Mood][number];
export type Answers = Record<Kind, Line[]>;

const MOODS = Object.keys(KINDS) as Mood[];
const moods = new Map(MOODS.flatMap((mood) => KINDS[mood].map((kind) => [kind, mood] as const)));
export const moodOf = (kind: Kind): Mood => moods.get(kind)!;

export interface Heard {
  kind: Kind;
  /** From 0 to 1. */
  chance: number;
  /** Where no kind stands out, several of the same mood may. */
  mood: Mood;
  moodChance: number;
  /** That it wants to be told something, whatever that is. */
  asks: number;
  /** What it may speak of, whatever it wants to know about that, the likeliest first; together they are 1. */
  about: Ranked<Kind>[];
}

const TELLING: Mood[] = ['news', 'glad', 'heavy'];
const ASKING: Mood[] = ['you', 'wish'];

interface Learned extends Kinds {
  /** Of questions about a character's life. */
  asks: Kinds;
}

const learned: Record<HeardLanguage, () => Promise<Learned>> = {
  ja: () => import('./kinds/ja.json'),
  en: () => import('./kinds/en.json'),
  fr: () => import('./kinds/fr.json'),
  pt: () => import('./kinds/pt.json'),
  ar: () => import('./kinds/ar.json'),
  es: () => import('./kinds/es.json'),
  id: () => import('./kinds/id.json'),
  vi: () => import('./kinds/vi.json'),
  de: () => import('./kinds/de.json'),
  ko: () => import('./kinds/ko.json'),
  zh: () => import('./kinds/zh.json'),
};

/** The chances of those that are left. */
function shareOut(ranked: Ranked<Kind>[]): Ranked<Kind>[] {
  const all = ranked.reduce((sum, { chance }) => sum + chance, 0);
  return ranked.map(({ kind, chance }) => ({ kind, chance: chance / all }));
}

/** `among` these moods, when it can be nothing else. */
export type Hear = (message: string, among?: readonly Mood[]) => Heard;

/**
 * What about its life a character is asked; without `ask` it is something else, and `isOther` when nobody could have
 * prepared an answer: mostly it is about what was just said.
 */
export type HearAsk = (question: string) => { ask?: Ask; isOther: boolean; chance: number };

/** From this chance on nothing was prepared for a question. */
const IS_OTHER = 0.65;
/** What can be recommended; asked for it, an ear has learned them apart. */
const WANTED = ['music', 'film', 'book', 'cooking'] as const;
/** From this share on it is one of them that somebody wants, and not something else. */
const IS_WANTED = 0.2;
export type HearWanted = (question: string) => (typeof WANTED)[number] | undefined;

interface Hearing {
  hear: Hear;
  hearAsk: HearAsk;
  hearWanted: HearWanted;
}

/** Tells what a message in this language most likely is. */
export async function loadHearing(language: LanguageCode): Promise<Hearing> {
  const [ear, kinds] = await Promise.all([loadEar(language), learned[heardAs(language)]()]);
  const rank = openKinds<Kind>(kinds);
  const rankAsks = openKinds(kinds.asks);
  const hearAsk: HearAsk = (question) => {
    const ranked = rankAsks(ear.placesOf(question));
    const { kind, chance } = ranked[0]!;
    const isOther = ranked.find((each) => each.kind === 'other')!.chance > IS_OTHER;
    return { ask: isAsk(kind) ? kind : undefined, isOther, chance };
  };
  const hearWanted: HearWanted = (question) => {
    // Whoever wants something recommended may want anything, too.
    const [most] = rankAsks(ear.placesOf(question)).filter(({ kind }) => kind !== 'recommend');
    return most!.chance > IS_WANTED ? WANTED.find((kind) => kind === most!.kind) : undefined;
  };
  const hear: Hear = (message, among) => {
    const found = rank(ear.placesOf(message));
    const ranked = among ? shareOut(found.filter(({ kind }) => among.includes(moodOf(kind)))) : found;
    const { kind, chance } = ranked[0]!;
    const chances = MOODS.map((mood) =>
      ranked.reduce((sum, each) => sum + (moodOf(each.kind) === mood ? each.chance : 0), 0),
    );
    const moodChance = Math.max(...chances);
    const asks = ASKING.reduce((sum, mood) => sum + chances[MOODS.indexOf(mood)]!, 0);
    const about = shareOut(found.filter((each) => TELLING.includes(moodOf(each.kind))));
    return { kind, chance, mood: MOODS[chances.indexOf(moodChance)]!, moodChance, asks, about };
  };
  return { hear, hearAsk, hearWanted };
}
