import type { RPGGoal, RPGItem } from '@/rules/rpg/gameState';

import type { Quest } from './people/person';

const TYPES = ['consumable', 'consumable', 'key'] as const;

/** What the player starts out with. */
export const packItems = ({ items }: Quest): RPGItem[] =>
  items.map((name, index) => ({ id: `item_${index + 1}`, name, quantity: 1, type: TYPES[index]! }));

export function setGoals({ goals }: Quest): { mainGoal: RPGGoal; subGoals: RPGGoal[] } {
  const [mainGoal, ...subGoals] = goals.map((goal, index): RPGGoal => ({
    id: index ? `goal_sub_${index}` : 'goal_main',
    ...goal,
    type: index ? 'sub' : 'main',
    status: 'pending',
    progress: 0,
  }));
  return { mainGoal: mainGoal!, subGoals };
}
