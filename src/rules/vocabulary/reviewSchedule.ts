import { getLocalDateString } from '@/rules/shared/localDates';

/** A saved word. It climbs from box to box as it is remembered, and each box waits longer for its review. */
export interface VocabularyEntry {
  id: string;
  word: string;
  reading: string;
  meaning: string;
  example?: string;
  addedAt: number;
  box: number;
  dueAt: number;
  correctCount: number;
  wrongCount: number;
  lastReviewedAt?: number;
}

/** A word as the AI's hint has it, which may lack something. */
export interface VocabularyWordInput {
  word: string;
  reading?: string;
  meaning?: string;
  example?: string;
}

/** Days in a row with study. */
export interface StudyStreak {
  current: number;
  longest: number;
  /** Empty before the first day of study. */
  lastStudyDate: string;
}

const BOX_INTERVAL_DAYS = [0, 1, 3, 7, 14];
const MAX_BOX = BOX_INTERVAL_DAYS.length - 1;
const DAY = 24 * 60 * 60 * 1000;

export const initialStudyStreak: StudyStreak = { current: 0, longest: 0, lastStudyDate: '' };

/** The local date of a time. */
export const toDayKey = (time: number): string => getLocalDateString(time);

export function vocabularyId(word: string, reading = ''): string {
  return `${word.trim()}|${reading.trim()}`;
}

export function createVocabularyEntry(input: VocabularyWordInput, addedAt: number): VocabularyEntry {
  const example = input.example?.trim();
  return {
    id: vocabularyId(input.word, input.reading),
    word: input.word.trim(),
    reading: input.reading?.trim() ?? '',
    meaning: input.meaning?.trim() ?? '',
    ...(example && { example }),
    addedAt,
    box: 0,
    dueAt: addedAt,
    correctCount: 0,
    wrongCount: 0,
  };
}

/** From the beginning of its day, so that whoever studies a little earlier than yesterday finds it. */
export function isDue(entry: VocabularyEntry, now: number): boolean {
  return toDayKey(entry.dueAt) <= toDayKey(now);
}

export function isMastered(entry: VocabularyEntry): boolean {
  return entry.box >= MAX_BOX;
}

/** The entry after one answer; a forgotten word starts again from the first box. */
export function applyReview(entry: VocabularyEntry, correct: boolean, now: number): VocabularyEntry {
  const box = correct ? Math.min(entry.box + 1, MAX_BOX) : 0;
  return {
    ...entry,
    box,
    dueAt: now + (BOX_INTERVAL_DAYS[box] ?? 0) * DAY,
    lastReviewedAt: now,
    correctCount: entry.correctCount + (correct ? 1 : 0),
    wrongCount: entry.wrongCount + (correct ? 0 : 1),
  };
}

/** Those that wait longest come first. */
export function selectDueEntries(entries: VocabularyEntry[], now: number, limit = 20): VocabularyEntry[] {
  return entries
    .filter((entry) => isDue(entry, now))
    .sort((a, b) => a.dueAt - b.dueAt)
    .slice(0, limit);
}

/** From one day key to another. The clocks make some days longer or shorter than 24 hours. */
const daysBetween = (first: string, second: string) => (Date.parse(second) - Date.parse(first)) / DAY;

export function updateStudyStreak(streak: StudyStreak, now: number): StudyStreak {
  const today = toDayKey(now);
  if (streak.lastStudyDate === today) return streak;
  const current = daysBetween(streak.lastStudyDate, today) === 1 ? streak.current + 1 : 1;
  return { current, longest: Math.max(streak.longest, current), lastStudyDate: today };
}

/** The streak to show: a day without study ends it, although the record still holds it. */
export function getActiveStreak({ current, lastStudyDate }: StudyStreak, now: number): number {
  return [0, 1].includes(daysBetween(lastStudyDate, toDayKey(now))) ? current : 0;
}
