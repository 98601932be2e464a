import type { RPGGameState, RPGGoal, RPGItem, RPGPlayer, RPGStory } from '@/rules/rpg/gameState';

import type { Way } from './plot';
import { count, isCount, isStore } from './stats';

/* What happens to a game, without a word. */

export type Game = RPGGameState & { story: RPGStory };

type Player = { player: RPGPlayer };

/** In percent of what the player can take at most. */
const healthOf = ({ maxHp }: RPGPlayer, percent: number) => Math.max(1, Math.round((maxHp * percent) / 100));

const setHealth = <Game extends Player>(game: Game, hp: number): Game => ({
  ...game,
  player: { ...game.player, hp: Math.min(game.player.maxHp, Math.max(0, hp)) },
});

export const heal = <Game extends Player>(game: Game, percent: number): Game =>
  setHealth(game, game.player.hp + healthOf(game.player, percent));

/** Nobody is lost to a scratch. */
export const scratch = <Game extends Player>(game: Game, percent: number): Game =>
  setHealth(game, Math.max(Math.min(1, game.player.hp), game.player.hp - healthOf(game.player, percent)));

export const hurt = <Game extends Player>(game: Game, points: number): Game =>
  setHealth(game, game.player.hp - points);

/** In percent: each failed roll of a story costs more than the one before. */
const WOUNDS = [25, 55, 85];

/** So many turns go well enough for anybody. */
const SAFE_TURNS = 6;

/** What a failed roll costs. Nobody is lost by a single one, nor early on, nor without having been told. */
export function riskOf({ player, story }: Game): { cost: number; isLast: boolean } {
  const { misses = 0, step } = story;
  const wound = healthOf(player, WOUNDS[misses] ?? WOUNDS.at(-1)!);
  const isLast = player.hp <= wound && misses > 0 && step >= SAFE_TURNS;
  return { isLast, cost: isLast ? player.hp : Math.min(wound, player.hp - 1) };
}

export const isHurt = ({ player }: Player, percent = 100) => player.hp < (player.maxHp * percent) / 100;

/** Whoever learns enough reaches the next level, and does a little better what they do best. */
export function learn<Game extends Player>(game: Game, experience: number): Game {
  const { player } = game;
  if (!player.hp) return game;
  const gained = player.experience + experience;
  if (gained < player.experienceToNext) return { ...game, player: { ...player, experience: gained } };
  const experienceToNext = Math.round(player.experienceToNext * 1.5) || 1;
  const skills = Object.entries(player.customStats).filter(
    ([name, value]) => !isCount(name) && value > 0 && !isStore(value + 1),
  );
  const [best] = skills.sort(([, one], [, other]) => other - one);
  const more = healthOf(player, 10);
  return {
    ...game,
    player: {
      ...player,
      level: player.level + 1,
      experience: Math.min(gained - player.experienceToNext, experienceToNext - 1),
      experienceToNext,
      hp: player.hp + more,
      maxHp: player.maxHp + more,
      customStats: { ...player.customStats, ...(best && { [best[0]]: best[1] + 1 }) },
    },
  };
}

export const findItem = ({ items = [] }: RPGGameState, type: RPGItem['type']) =>
  items.find((item) => item.type === type);

export const spend = <Game extends RPGGameState>(game: Game, spent: RPGItem | undefined): Game => ({
  ...game,
  items: (game.items ?? []).flatMap((item) => {
    if (item !== spent) return item;
    return item.quantity > 1 ? { ...item, quantity: item.quantity - 1 } : [];
  }),
});

/** It gets its id where the game is kept. */
export function find<Game extends RPGGameState>(
  game: Game,
  what: NonNullable<Way['finds']>,
  name: string,
): Game {
  if (what === 'ally') {
    const ally = { id: '', name, hp: 60, maxHp: 60, customStats: {} };
    return { ...game, party: [...(game.party ?? []), ally] };
  }
  return count(
    { ...game, items: [...(game.items ?? []), { id: '', name, quantity: 1, type: what }] },
    'found',
  );
}

const isDone = ({ status }: RPGGoal) => status === 'completed' || status === 'failed';

/** The first that isn't done, the main one last. */
const nextGoal = ({ goals }: RPGGameState): RPGGoal =>
  goals!.subGoals.find((goal) => !isDone(goal)) ?? goals!.mainGoal;

/** Scenes of one story, however many goals it has. */
const LENGTH = 8;

/** Leads towards the next goal. */
export function advance<Game extends RPGGameState>(
  game: Game,
  isBold = false,
): { game: Game; reached?: RPGGoal } {
  const goal = nextGoal(game);
  const { mainGoal, subGoals } = game.goals!;
  const steps = Math.max(2, Math.round(LENGTH / (subGoals.length + 1)));
  const gain = Math.ceil(100 / steps) * (isBold ? 1.5 : 1);
  const progress = Math.min(100, Math.round(Number(goal.progress || 0) + gain));
  const after: RPGGoal = { ...goal, progress, status: progress === 100 ? 'completed' : 'in_progress' };
  const renew = (other: RPGGoal) => (other === goal ? after : other);
  return {
    game: count({ ...game, goals: { mainGoal: renew(mainGoal), subGoals: subGoals.map(renew) } }, 'nearer'),
    ...(progress === 100 && { reached: after }),
  };
}
