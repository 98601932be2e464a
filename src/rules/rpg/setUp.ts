import { isRecord } from '@/rules/shared/values';

import type { RPGGameState, RPGGoal, RPGInitialState, RPGItem } from './gameState';
import { isRpgGenre, type RpgGenre } from './genres';
import { mergeRPGInitialState } from './savedGame';

/* What an adventure begins with: picked by the user, written by an AI, or both. */

export type RPGGoals = NonNullable<RPGGameState['goals']>;

/** What a player of each genre has numbers for. */
const GENRE_STATS: Record<RpgGenre, Readonly<Record<string, number>>> = {
  combat: { attack: 10, defense: 5, magic: 8 },
  romance: { dateCount: 0, charm: 10, loveExp: 0 },
  exploration: { stamina: 100, discoveryCount: 0, mapExploration: 0 },
  survival: { hunger: 100, hydration: 100, temperature: 36 },
  business: { funds: 10_000, popularity: 50, storeCount: 1 },
  mystery: { clues: 0, trust: 50, truth: 0 },
  other: {},
};

export const getGenreStats = (genre: string | undefined): Record<string, number> =>
  genre && isRpgGenre(genre) ? { ...GENRE_STATS[genre] } : {};

/** The genres that can be picked. Without `romance` nobody is offered a love story. */
export const getOfferedGenres = (romance: boolean): RpgGenre[] =>
  (Object.keys(GENRE_STATS) as RpgGenre[]).filter(
    (genre) => genre !== 'other' && (romance || genre !== 'romance'),
  );

/** The genre that was picked, or one by chance. */
export function resolveRpgGenre({ rpgGenre }: Pick<RPGInitialState, 'rpgGenre'>, romance: boolean): string {
  if (rpgGenre && rpgGenre !== 'other' && (romance || rpgGenre !== 'romance')) return rpgGenre;
  const offered = getOfferedGenres(romance);
  return offered[Math.floor(Math.random() * offered.length)]!;
}

export interface RPGElements {
  items: RPGItem[];
  location: { name: string; description: string };
  initialStory: string;
  /** What the opening line leaves to the player. */
  choices?: string[];
}

/** The set-up of a genre with what an AI has written for it; with nothing of that after it has failed. */
export function buildRPGInitialState(
  rpgGenre: string,
  { rpgCustomDirection = '' }: Pick<RPGInitialState, 'rpgCustomDirection'>,
  { items, location, initialStory }: Partial<RPGElements>,
): RPGInitialState {
  const { player } = mergeRPGInitialState({ player: { customStats: getGenreStats(rpgGenre) } });
  return {
    player,
    rpgGenre,
    rpgCustomDirection: [rpgCustomDirection, initialStory].filter(Boolean).join('\n\n'),
    ...(items && { items }),
    ...(location && { location }),
  };
}

/** What stands in for whatever an AI has left out. */
export interface SetUpDefaults {
  location: RPGElements['location'];
  story: string;
  mainGoal: string;
  subGoal: string;
}

const isText = (value: unknown): value is string => typeof value === 'string' && !!value;

const isItem = (item: unknown): item is RPGItem =>
  isRecord(item) &&
  typeof item.id === 'string' &&
  typeof item.name === 'string' &&
  typeof item.quantity === 'number' &&
  ['consumable', 'equipment', 'key'].includes(item.type as string);

export function readElements(written: unknown, defaults: SetUpDefaults): RPGElements {
  const { items, location, initialStory, choices } = isRecord(written) ? written : {};
  const { name, description } = isRecord(location) ? location : {};
  return {
    items: Array.isArray(items) ? items.filter(isItem) : [],
    location: isText(name) && isText(description) ? { name, description } : defaults.location,
    initialStory: isText(initialStory) ? initialStory : defaults.story,
    ...(Array.isArray(choices) && choices.every(isText) && { choices }),
  };
}

export const MAX_SUB_GOALS = 3;

const STATUSES = ['pending', 'in_progress', 'completed', 'failed'];

/** Throws when the goals are none. */
export function readGoals(written: unknown, defaults: SetUpDefaults): RPGGoals {
  const { mainGoal, subGoals = [] } = isRecord(written) ? written : {};
  if (!Array.isArray(subGoals) || !subGoals.every(isRecord)) throw new Error('GOALS_UNREADABLE');
  const read = (goal: unknown, type: RPGGoal['type'], id: string, title: string): RPGGoal => {
    const sent = isRecord(goal) ? goal : {};
    return {
      id: isText(sent.id) ? sent.id : id,
      title: isText(sent.title) ? sent.title : title,
      ...(isText(sent.description) && { description: sent.description }),
      type,
      status: STATUSES.includes(sent.status as string) ? (sent.status as RPGGoal['status']) : 'pending',
      progress: Number.isFinite(sent.progress) ? (sent.progress as number) : 0,
    };
  };
  return {
    mainGoal: read(mainGoal, 'main', 'goal_main', defaults.mainGoal),
    subGoals: subGoals
      .slice(0, MAX_SUB_GOALS)
      .map((goal, index) => read(goal, 'sub', `goal_sub_${index + 1}`, `${defaults.subGoal} ${index + 1}`)),
  };
}

/** Digits of other scripts too, as keyboards write them. */
const toPlainDigits = (text: string) =>
  text
    .normalize('NFKC')
    .replace(/[٠-٩۰-۹]/g, (digit) => String(digit.codePointAt(0)! & 15))
    .replace('٫', '.');

/** The number that a text begins with, or `least` for an empty one; undefined for none that may stand there. */
export function readNumber(
  text: string,
  { least = 0, isWhole = true }: { least?: number; isWhole?: boolean } = {},
): number | undefined {
  if (!text) return least;
  const plain = toPlainDigits(text);
  const number = isWhole ? Number.parseInt(plain, 10) : Number.parseFloat(plain);
  return Number.isFinite(number) && number >= least ? number : undefined;
}

/** In characters. */
export const MAX_STORY_LENGTH = 800;

/** What a genre changes, or its absence: its numbers take the place of the last one's. */
export const pickGenre = (player: RPGInitialState['player'], genre: string | undefined): RPGInitialState => ({
  rpgGenre: genre ?? '',
  player: mergeRPGInitialState({ player: { ...player, customStats: getGenreStats(genre) } }).player,
});

/** For what the user adds by hand. */
export const newEntryId = (kind: 'item' | 'member'): string =>
  `${kind}_${Date.now()}_${Math.random().toString(36).slice(2, 9)}`;
