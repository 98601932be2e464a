import type { RPGCheck, RPGPlayer } from './gameState';

export const D20_SIDES = 20;

const USUAL_DIFFICULTY = 12;

export interface RPGCheckResult {
  label: string;
  stat: string;
  /** What the die shows. */
  roll: number;
  modifier: number;
  total: number;
  difficulty: number;
  success: boolean;
  /** The die decides by itself. */
  critical?: 'success' | 'failure';
}

/** The line that tells the game master of a roll, in any language: what comes after its tag. */
export const readRollLine = (text: string): string | undefined =>
  /^[[【][^\]】]+[\]】]\s*(.+[dw]20 \d.+[→←].+)$/i.exec(text)?.[1];

const clamp = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value));

/** `random` gives numbers from 0 to 1. */
export const rollD20 = (random: () => number = Math.random): number =>
  Math.min(D20_SIDES, Math.floor(random() * D20_SIDES) + 1);

/** What a stat adds to a roll. */
export function getStatModifier(player: Pick<RPGPlayer, 'customStats'> | undefined, stat: string): number {
  const stats = player?.customStats ?? {};
  const value = Object.hasOwn(stats, stat) ? stats[stat] : undefined;
  return Number.isFinite(value) ? clamp(Math.floor((value! - 10) / 2), -3, 5) : 0;
}

export const clampDifficulty = (difficulty: unknown): number =>
  clamp(Number.isFinite(difficulty) ? Math.round(difficulty as number) : USUAL_DIFFICULTY, 5, D20_SIDES);

export function resolveCheck(
  { label, stat, difficulty: asked }: RPGCheck,
  player: Pick<RPGPlayer, 'customStats'> | undefined,
  roll: number,
): RPGCheckResult {
  const modifier = getStatModifier(player, stat);
  const difficulty = clampDifficulty(asked);
  const total = roll + modifier;
  const critical = roll === D20_SIDES ? 'success' : roll === 1 ? 'failure' : undefined;
  return {
    label,
    stat,
    roll,
    modifier,
    total,
    difficulty,
    success: critical ? critical === 'success' : total >= difficulty,
    ...(critical && { critical }),
  };
}
