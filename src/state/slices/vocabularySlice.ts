import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import {
  applyReview,
  createVocabularyEntry,
  initialStudyStreak,
  toDayKey,
  updateStudyStreak,
  type StudyStreak,
  type VocabularyEntry,
  type VocabularyWordInput,
} from '@/rules/vocabulary/reviewSchedule';

import { owned } from '../belonging';

/** The word list belongs to the device, not to an account. */
export interface VocabularyState {
  /** Newest first. */
  entries: VocabularyEntry[];
  streak: StudyStreak;
  /** What was done on the day that `date` names. */
  today: { date: string; reviewed: number; saved: number };
  showFurigana: boolean;
}

const initialState: VocabularyState = {
  entries: [],
  streak: initialStudyStreak,
  today: { date: '', reviewed: 0, saved: 0 },
  showFurigana: true,
};

function countStudy(state: VocabularyState, kind: 'reviewed' | 'saved', now: number): void {
  const date = toDayKey(now);
  if (state.today.date !== date) state.today = { date, reviewed: 0, saved: 0 };
  state.today[kind] += 1;
  state.streak = updateStudyStreak(state.streak, now);
}

const vocabularySlice = createSlice({
  name: 'vocabulary',
  initialState,
  reducers: {
    saveWord(state, { payload: { word, now } }: PayloadAction<{ word: VocabularyWordInput; now: number }>) {
      const entry = createVocabularyEntry(word, now);
      if (!entry.word || state.entries.some(({ id }) => id === entry.id)) return;
      state.entries.unshift(entry);
      countStudy(state, 'saved', now);
    },
    removeWord(state, { payload: id }: PayloadAction<string>) {
      state.entries = state.entries.filter((entry) => entry.id !== id);
    },
    reviewWord(state, { payload }: PayloadAction<{ id: string; correct: boolean; now: number }>) {
      const index = state.entries.findIndex(({ id }) => id === payload.id);
      const entry = state.entries[index];
      if (!entry) return;
      state.entries[index] = applyReview(entry, payload.correct, payload.now);
      countStudy(state, 'reviewed', payload.now);
    },
    setShowFurigana(state, { payload }: PayloadAction<boolean>) {
      state.showFurigana = payload;
    },
    resetVocabulary: () => initialState,
  },
});

export const { saveWord, removeWord, reviewWord, setShowFurigana, resetVocabulary } = vocabularySlice.actions;
export default owned(vocabularySlice, { belongsTo: 'device', kept: 'all' });
