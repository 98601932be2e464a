import type { RPGGameState, RPGGoal } from './gameState';

/** How much of the maximum a value is, from 0 to 100. */
export const toPercent = (value: unknown, max: unknown): number =>
  Number.isFinite(value) && Number.isFinite(max) && (max as number) > 0
    ? Math.min(100, Math.max(0, ((value as number) / (max as number)) * 100))
    : 0;

/** In whole percent. */
export const getGoalProgress = (goal: RPGGoal | null | undefined): number =>
  goal?.status === 'completed' ? 100 : Math.round(toPercent(goal?.progress, 100));

type Goals = RPGGameState['goals'] | null;

export const getMainGoalProgress = (goals: Goals): number => getGoalProgress(goals?.mainGoal);
