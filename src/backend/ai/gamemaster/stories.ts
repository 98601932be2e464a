import type { LanguageCode } from '@/constants/languages';
import type { RPGGameState, RPGPartyMember, RPGStory } from '@/rules/rpg/gameState';
import { ensureArray } from '@/rules/rpg/savedGame';

import { shorten } from '../author/lengths';
import { sentencesOf } from '../companion/memory';
import type { AdventureScene } from '../companion/scene';
import { type Game } from './game';
import { isSceneId, SCENES } from './plot';
import { questGenreOf, toGoals, toQuest } from './quests';
import { count, USUAL_STATS } from './stats';
import type { Teller } from './teller';
import type { GameMasterTexts, QuestGenre, QuestTexts } from './texts';

/* How stories begin, and what can follow them. */

/** In signs: what is longer isn't remembered word for word. */
const LONGEST_QUOTE = 140;

/** Quoted, a sentence keeps its stop or does without. */
const STOPS: Partial<Record<LanguageCode, string>> = { ja: '', zh: '。', 'zh-TW': '。' };

/** The first and the last sentence of the story that the player has set up. */
export function findWords({ rpgCustomDirection = '' }: RPGGameState, language: LanguageCode): string[] {
  // What follows a blank line was written for them.
  const sentences = sentencesOf(rpgCustomDirection.trim().split(/\n\s*\n/)[0]!);
  const quotes = [sentences[0], sentences.at(-1)].flatMap((sentence = '') => {
    const quote = shorten(sentence, LONGEST_QUOTE).replace(/[.。]$/, '');
    return quote ? quote + (/[\p{L}\p{M}\d]$/u.test(quote) ? (STOPS[language] ?? '.') : '') : [];
  });
  return [...new Set(quotes)];
}

/** What the place is called where a story began; one that only the player's own words describe has no name. */
export const nameOfHome = ({ home }: RPGStory, [first]: string[]): string | undefined =>
  first && (home?.description ?? '').startsWith(first.replace(/[.。]$/, '')) ? undefined : home?.name;

/** A love story goes on among friends, when they are such now. */
function suit({ scene: faced, ...story }: RPGStory, romance: boolean): RPGStory {
  const isOpen = isSceneId(faced) && (romance || SCENES[faced].genres?.[0] !== 'romance');
  return { ...story, genre: questGenreOf(story.genre, romance), ...(isOpen && { scene: faced }) };
}

/** The game as it is played, with all that nobody has set up. */
export function complete(
  given: RPGGameState,
  texts: GameMasterTexts,
  { romance, setting, seen = '' }: AdventureScene,
  seed: number,
): Game {
  const genre = questGenreOf(given.rpgGenre, romance);
  const quest = toQuest(texts.quests[genre]);
  const { customStats } = given.player;
  const realm = setting?.realm;
  const location = given.location ?? setting?.location ?? quest.location;
  const beginning = { genre, ...(realm && { realm }), home: location, seed, told: seen, step: 0, places: 0 };
  return {
    ...given,
    player: { ...given.player, customStats: Object.keys(customStats).length ? customStats : USUAL_STATS },
    goals: given.goals ?? (setting ? toGoals(texts.goals[genre]) : quest.goals),
    location,
    items: given.items ?? setting?.items ?? quest.items,
    story: suit(given.story ?? beginning, romance),
  };
}

export interface NextStory {
  genre: QuestGenre;
  label: string;
  goals: QuestTexts['goals'];
  /** The same once more. */
  isAgain?: boolean;
}

/** What can follow an end. Whoever has made up a story of their own stays in it. */
export function findNextStories(
  { story, player }: Game,
  texts: GameMasterTexts,
  { isOwn, romance }: { isOwn: boolean; romance: boolean },
): NextStory[] {
  const genres = (Object.keys(texts.quests) as QuestGenre[]).filter(
    (genre) => romance || genre !== 'romance',
  );
  const place = genres.indexOf(story.genre as QuestGenre);
  const [one, other] = [1, 2].map((steps) => {
    const genre = genres[(place + steps) % genres.length]!;
    const goals = isOwn ? texts.goals[genre] : texts.quests[genre].goals;
    return { genre, goals, label: texts.next.replace('{goal}', () => goals[0]![0]) };
  }) as [NextStory, NextStory];
  if (player.hp > 0) return [one, other];
  return [{ ...one, genre: story.genre as QuestGenre, label: texts.again, isAgain: true }, one];
}

/** The game at the beginning of another story, and how that begins. */
export function beginNext(
  game: Game,
  { genre, goals: aims, isAgain }: NextStory,
  texts: GameMasterTexts,
  { choose, fill }: Teller,
  { isOwn, companions }: { isOwn: boolean; companions: RPGPartyMember[] | undefined },
): { game: Game; opening: string } {
  const { told, realm, places, home = game.location!, seed = 0, sequel = 0 } = game.story;
  const { player } = count({ player: { ...game.player, hp: game.player.maxHp } }, 'began');
  const beginning = { genre, seed, sequel: sequel + 1, told, step: 0, places: 0 };
  const story: RPGStory = { ...beginning, home, ...(realm && { realm }) };
  if (isAgain) {
    const renew = <Goal extends object>(goal: Goal) => ({ ...goal, status: 'pending' as const, progress: 0 });
    const { mainGoal, subGoals } = game.goals!;
    const goals = { mainGoal: renew(mainGoal), subGoals: subGoals.map(renew) };
    return {
      game: { ...game, player, goals, story: { ...story, places } },
      opening: fill(choose(texts.sets)),
    };
  }
  if (isOwn) {
    return {
      game: { ...game, player, goals: toGoals(aims), location: home, story },
      opening: fill(choose(texts.returns), { goal: aims[0]![0] }),
    };
  }
  const { goals, location, items, initialStory } = toQuest(texts.quests[genre]);
  // Who has joined on the way has arrived; who was there from the start goes on.
  const names = ensureArray<RPGPartyMember>(companions).map(({ name }) => name);
  return {
    game: {
      ...game,
      player,
      party: (game.party ?? []).filter(({ name }) => names.includes(name)),
      goals,
      location,
      // What opened a door of the last story opens none here.
      items: [...(game.items ?? []).filter(({ type }) => type !== 'key'), ...items],
      story: { ...beginning, home: location },
    },
    opening: initialStory,
  };
}
