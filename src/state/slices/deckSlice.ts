import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ShownCards } from '@/rules/home/feedOrder';

import { owned } from '../belonging';

interface DeckState {
  shownCards: ShownCards | null;
}

const MOST_CARDS = 300;

const initialState: DeckState = { shownCards: null };

const deckSlice = createSlice({
  name: 'deck',
  initialState,
  reducers: {
    /** A card is in front. */
    noteShownCard({ shownCards }, { payload: { id, today } }: PayloadAction<{ id: string; today: number }>) {
      const { [id]: days = [], ...others } = shownCards ?? {};
      if (days[0] === today) return undefined;
      const latest = Object.entries(others).slice(1 - MOST_CARDS);
      return { shownCards: { ...Object.fromEntries(latest), [id]: [today, ...days.slice(0, 1)] } };
    },
  },
});

export const { noteShownCard } = deckSlice.actions;
export default owned(deckSlice, { belongsTo: 'account', kept: 'all' });
