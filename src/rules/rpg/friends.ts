import { speaksOfRomance } from '@/rules/safety/romanceSigns';

import type { RPGGoal, RPGInitialState } from './gameState';
import { ensureArray } from './savedGame';

const isRomantic = ({ title, description = '' }: RPGGoal) => speaksOfRomance(`${title}\n${description}`);

/** What a game master may know of an adventure in which everybody stays a friend. */
export function withoutRomance(game: RPGInitialState): RPGInitialState {
  const { rpgGenre, rpgCustomDirection, goals, player, ...rest } = game;
  const isLoveStory = rpgGenre === 'romance';
  return {
    ...rest,
    // The numbers of a love story count its dates.
    ...(player && { player: isLoveStory ? { ...player, customStats: {} } : player }),
    ...(rpgGenre && !isLoveStory && { rpgGenre }),
    ...(rpgCustomDirection && !speaksOfRomance(rpgCustomDirection) && { rpgCustomDirection }),
    ...(goals &&
      !isRomantic(goals.mainGoal) && {
        goals: {
          ...goals,
          subGoals: ensureArray<RPGGoal>(goals.subGoals).filter((goal) => !isRomantic(goal)),
        },
      }),
  };
}
