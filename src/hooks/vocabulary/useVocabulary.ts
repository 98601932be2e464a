import { useMemo, useState } from 'react';

import {
  getActiveStreak,
  selectDueEntries,
  toDayKey,
  vocabularyId,
  type VocabularyWordInput,
} from '@/rules/vocabulary/reviewSchedule';
import { removeWord, reviewWord, saveWord, setShowFurigana } from '@/state/slices/vocabularySlice';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** The words that are saved on this device. What is due stays as it was when the component came up. */
export function useVocabulary() {
  const dispatch = useAppDispatch();
  const { entries, streak, today, showFurigana } = useAppSelector(({ vocabulary }) => vocabulary);
  const [openedAt] = useState(Date.now);
  /** Who studies past midnight sees the new day's counts. */
  const [studiedAt, setStudiedAt] = useState(openedAt);
  const dueEntries = useMemo(() => selectDueEntries(entries, openedAt, entries.length), [entries, openedAt]);
  const ids = useMemo(() => new Set(entries.map(({ id }) => id)), [entries]);
  const isToday = today.date === toDayKey(studiedAt);

  return {
    entries,
    dueEntries,
    streakDays: getActiveStreak(streak, studiedAt),
    savedToday: isToday ? today.saved : 0,
    reviewedToday: isToday ? today.reviewed : 0,
    showFurigana,
    isSaved: (word: string, reading?: string) => ids.has(vocabularyId(word, reading)),
    save: (word: VocabularyWordInput) => void dispatch(saveWord({ word, now: Date.now() })),
    remove: (id: string) => void dispatch(removeWord(id)),
    review(id: string, correct: boolean) {
      const now = Date.now();
      setStudiedAt(now);
      dispatch(reviewWord({ id, correct, now }));
    },
    setFurigana: (isShown: boolean) => void dispatch(setShowFurigana(isShown)),
  };
}
