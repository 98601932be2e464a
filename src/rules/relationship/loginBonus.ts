import { addAxisValues, distributeAxisBonus, sumAxisValues } from '@/constants/intimacyAxes';

import { calculateIntimacyLevel } from './intimacy';
import type { RelationshipRecord } from './relationshipRecord';

const COMFORT = 3;
/** By days in a row; more days bring no more. */
const STREAK_BONUS = [2, 3, 5, 7, 10, 12, 14, 16, 18, 20];

/** Every character grows closer to a user who comes back, and more so with every day in a row. */
export function applyLoginBonus(
  relationships: Record<string, RelationshipRecord>,
  streakDays: number,
): Record<string, RelationshipRecord> {
  const streakBonus = STREAK_BONUS[Math.min(streakDays, STREAK_BONUS.length) - 1] ?? 0;
  const gain = addAxisValues(distributeAxisBonus(1, COMFORT), distributeAxisBonus(streakBonus, 'all'));
  const closer = Object.entries(relationships).map(([targetId, record]) => {
    const axisValues = addAxisValues(record.axisValues, gain);
    const intimacy = sumAxisValues(axisValues);
    const interactionCount = record.interactionCount + 1;
    const level = calculateIntimacyLevel(intimacy);
    return [targetId, { ...record, axisValues, intimacy, interactionCount, level }] as const;
  });
  return Object.fromEntries(closer);
}
