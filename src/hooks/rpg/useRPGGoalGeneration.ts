import type { QueryKey } from '@tanstack/react-query';

import { generateRPGGoals } from '@/domain/rpg/generateSetUp';
import { useAction } from '@/hooks/shared/useAction';
import type { RPGGoals } from '@/rules/rpg/setUp';

export interface RPGGoalGeneration {
  isGenerating: boolean;
  generate: (wish: { genre?: string; story: string }) => void;
}

interface Options {
  /** Tells whose goals they are, another one for each character: whoever names the same finds them under way. */
  name: QueryKey;
  onGoals: (goals: RPGGoals) => void;
}

/** It belongs to the screen that holds the set-up, so that no step needs to stay for the goals. */
export function useRPGGoalGeneration({ name, onGoals }: Options): RPGGoalGeneration {
  const [generate, isGenerating] = useAction(generateRPGGoals, {
    name: ['rpgGoals', ...name],
    failed: 'character.rpg.goals.failed',
    done: onGoals,
  });
  return { isGenerating, generate: (wish) => void generate(wish) };
}
