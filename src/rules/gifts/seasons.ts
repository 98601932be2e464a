import { formatDateToMMDD } from '@/rules/shared/localDates';

import type { SeasonalAvailability } from './gift';

const isBetween = (today: string, start: string, end: string, runsOverNewYear: boolean) =>
  runsOverNewYear ? today >= start || today <= end : today >= start && today <= end;

/** Whether a gift can be given on this day; one without a season always can. */
export function isGiftAvailable(season?: SeasonalAvailability | null, now: Date | number = Date.now()) {
  if (!season) return true;
  const { startDate, endDate } = season;
  if (!startDate || !endDate) return false;
  return isBetween(formatDateToMMDD(now), startDate, endDate, startDate > endDate);
}

function monthOf(date: string): number {
  const parts = date.split('-');
  if (parts.length !== 2) throw new Error(`Invalid date format: ${date}`);
  return Number.parseInt(parts[0]!, 10) || 0;
}

/** For what the season adds. Here only the months tell whether it runs over New Year. */
export function isCurrentlyInSeason(season?: SeasonalAvailability | null, now: Date | number = Date.now()) {
  const { startDate, endDate } = season ?? {};
  if (!startDate || !endDate) return false;
  return isBetween(formatDateToMMDD(now), startDate, endDate, monthOf(startDate) > monthOf(endDate));
}

export const getSeasonalBonusMultiplier = (
  season?: SeasonalAvailability | null,
  now: Date | number = Date.now(),
): number => (isCurrentlyInSeason(season, now) && season?.specialMultiplier) || 1;
