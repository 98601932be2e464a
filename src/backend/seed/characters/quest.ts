import type { RPGGoal, RPGItem } from '@/rules/rpg/gameState';

const TYPES = ['equipment', 'consumable', 'key'] as const;

/** What the player starts out with. */
export const packItems = (names: readonly string[]): RPGItem[] =>
  names.map((name, index) => ({ id: `item_${index + 1}`, name, quantity: 1, type: TYPES[index]! }));

/** The main one comes first. */
export function setGoals(goals: readonly Pick<RPGGoal, 'title' | 'description'>[]): {
  mainGoal: RPGGoal;
  subGoals: RPGGoal[];
} {
  const [mainGoal, ...subGoals] = goals.map((goal, index): RPGGoal => ({
    id: index ? `goal_sub_${index}` : 'goal_main',
    ...goal,
    type: index ? 'sub' : 'main',
    status: 'pending',
    progress: 0,
  }));
  return { mainGoal: mainGoal!, subGoals };
}
