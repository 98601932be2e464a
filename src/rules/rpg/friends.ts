import { speaksOfRomance } from '@/rules/safety/romanceSigns';

import type { RPGEvent, RPGGoal, RPGInitialState, RPGItem, RPGStory } from './gameState';
import { ensureArray } from './savedGame';

const isFriendly = (...texts: (string | undefined)[]) => !speaksOfRomance(texts.filter(Boolean).join('\n'));

const isFriendlyGoal = ({ title, description }: RPGGoal) => isFriendly(title, description);

function befriend({ home, ...story }: RPGStory): RPGStory {
  return { ...story, ...(home && isFriendly(home.name, home.description) && { home }) };
}

/** What may be known and shown of an adventure in which everybody stays a friend. */
export function withoutRomance<Game extends RPGInitialState>(game: Game): Game {
  const { rpgGenre, rpgCustomDirection, goals, player, location, items, events, choices, story, ...rest } =
    game;
  const isLoveStory = rpgGenre === 'romance';
  return {
    ...rest,
    // The numbers of a love story count its dates.
    ...(player && { player: isLoveStory ? { ...player, customStats: {} } : player }),
    ...(rpgGenre && !isLoveStory && { rpgGenre }),
    ...(rpgCustomDirection && isFriendly(rpgCustomDirection) && { rpgCustomDirection }),
    ...(goals?.mainGoal &&
      isFriendlyGoal(goals.mainGoal) && {
        goals: { ...goals, subGoals: ensureArray<RPGGoal>(goals.subGoals).filter(isFriendlyGoal) },
      }),
    ...(location && isFriendly(location.name, location.description) && { location }),
    ...(items && { items: ensureArray<RPGItem>(items).filter(({ name }) => isFriendly(name)) }),
    ...(events && {
      events: ensureArray<RPGEvent>(events).filter(({ description }) => isFriendly(description)),
    }),
    ...(story && { story: befriend(story) }),
    ...(choices && { choices: ensureArray<string>(choices).filter((choice) => isFriendly(choice)) }),
  } as Game;
}
