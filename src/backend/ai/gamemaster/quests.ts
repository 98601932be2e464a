import type { LanguageCode } from '@/constants/languages';
import type { RPGGameState } from '@/rules/rpg/gameState';
import { RPG_GENRES } from '@/rules/rpg/genres';

import { packItems, setGoals } from '../../seed/characters/quest';
import type { GameMasterTexts, Place, QuestGenre, QuestTexts } from './texts';

const languages: Record<LanguageCode, () => Promise<{ texts: GameMasterTexts }>> = {
  ja: () => import('./ja'),
  en: () => import('./en'),
  fr: () => import('./fr'),
  pt: () => import('./pt'),
  ar: () => import('./ar'),
  es: () => import('./es'),
  id: () => import('./id'),
  vi: () => import('./vi'),
  de: () => import('./de'),
  ko: () => import('./ko'),
  zh: () => import('./zh'),
  'zh-TW': () => import('./zh-TW'),
};

export const loadGameMaster = async (language: LanguageCode): Promise<GameMasterTexts> =>
  (await languages[language]()).texts;

/** Whose quest is played where somebody has a genre of their own, or one that isn't for them. */
export const questGenreOf = (genre: string | undefined, romance: boolean): QuestGenre =>
  RPG_GENRES.find(
    (each): each is QuestGenre => each === genre && each !== 'other' && (romance || each !== 'romance'),
  ) ?? 'exploration';

export const toLocation = ([name, description, type]: Place) => ({
  name,
  description,
  ...(type && { type }),
});

export interface Quest extends Required<Pick<RPGGameState, 'items' | 'location' | 'goals'>> {
  initialStory: string;
}

export const toGoals = (goals: QuestTexts['goals']): Quest['goals'] =>
  setGoals(goals.map(([title, description]) => ({ title, description })));

export const toQuest = ({ story, items, places, goals }: QuestTexts): Quest => ({
  initialStory: story,
  items: packItems(items),
  location: toLocation(places[0]),
  goals: toGoals(goals),
});

/** What a story of the user's own can be about. */
export const loadGoals = async (
  language: LanguageCode,
  genre: string | undefined,
  romance: boolean,
): Promise<Quest['goals']> => toGoals((await loadGameMaster(language)).goals[questGenreOf(genre, romance)]);

/** What an adventure of a genre begins with, for whoever has set up nothing. Without `romance` it is no love story. */
export const loadQuest = async (
  language: LanguageCode,
  genre: string | undefined,
  romance: boolean,
): Promise<Quest> => toQuest((await loadGameMaster(language)).quests[questGenreOf(genre, romance)]);
