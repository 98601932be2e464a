import { LOCALES, type LanguageCode } from '@/constants/languages';
import i18n from '@/i18n';

const isValid = (time: Date | number | null | undefined): time is Date | number =>
  time != null && !Number.isNaN(Number(time));

/** Date and time as the language of the app writes them; now, when there is none to show. */
export function formatDate(date?: Date | number | null): string {
  return new Intl.DateTimeFormat(LOCALES[i18n.language as LanguageCode] ?? 'en-US', {
    // Some locales would count the years of another calendar, or midnight as 24.
    calendar: 'gregory',
    numberingSystem: 'latn',
    hourCycle: 'h23',
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
    hour: '2-digit',
    minute: '2-digit',
  }).format(isValid(date) ? date : Date.now());
}

/** The time of day. */
export const formatTime = (date: Date | number): string =>
  new Intl.DateTimeFormat(LOCALES[i18n.language as LanguageCode] ?? 'en-US', {
    numberingSystem: 'latn',
    hourCycle: 'h23',
    hour: '2-digit',
    minute: '2-digit',
  }).format(date);

/** The day alone, in short. */
export const formatDay = (date: Date | number): string =>
  new Intl.DateTimeFormat(LOCALES[i18n.language as LanguageCode] ?? 'en-US', {
    calendar: 'gregory',
    numberingSystem: 'latn',
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
  }).format(date);

/** The day with its weekday, as a title over what happened then. */
export const formatWeekday = (date: Date | number): string =>
  new Intl.DateTimeFormat(LOCALES[i18n.language as LanguageCode] ?? 'en-US', {
    calendar: 'gregory',
    numberingSystem: 'latn',
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
    weekday: 'short',
  }).format(date);

const DAY = 24 * 60 * 60 * 1000;

/** "Today", "Yesterday", "5 days ago", then the day itself. */
export function formatDayAgo(time: number): string {
  const days = Math.floor((Date.now() - time) / DAY);
  // A clock may have been set back.
  if (days <= 0) return i18n.t('common.today');
  if (days === 1) return i18n.t('common.yesterday');
  return days < 7 ? i18n.t('common.daysAgo', { days }) : formatDay(time);
}

/** "3 minutes ago" in the language of the app. */
export function formatRelativeTime(time?: Date | number | null): string {
  const ago = (unit: 'minutesAgo' | 'hoursAgo' | 'daysAgo' | 'monthsAgo' | 'yearsAgo', count: number) =>
    i18n.t(`common.relativeTime.${unit}`, { count });
  const seconds = isValid(time) ? Math.floor((Date.now() - Number(time)) / 1000) : 0;
  if (seconds < 60) return i18n.t('common.relativeTime.justNow');
  const minutes = Math.floor(seconds / 60);
  if (minutes < 60) return ago('minutesAgo', minutes);
  const hours = Math.floor(minutes / 60);
  if (hours < 24) return ago('hoursAgo', hours);
  const days = Math.floor(hours / 24);
  if (days < 30) return ago('daysAgo', days);
  const months = Math.floor(days / 30);
  return months < 12 ? ago('monthsAgo', months) : ago('yearsAgo', Math.floor(months / 12));
}
