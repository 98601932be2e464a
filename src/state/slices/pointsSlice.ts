import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { owned } from '../belonging';

export interface PointsState {
  points: number;
  isLoading: boolean;
  /** Translation key of the last failure. */
  error: string | null;
  /** A balance has been set since the last reset. */
  initialized: boolean;
  currentUserId: string | null;
}

const initialState: PointsState = {
  points: 0,
  isLoading: false,
  error: null,
  initialized: false,
  currentUserId: null,
};

const pointsSlice = createSlice({
  name: 'points',
  initialState,
  reducers: {
    setLoading(state, { payload }: PayloadAction<boolean>) {
      state.isLoading = payload;
    },
    setPoints(state, { payload }: PayloadAction<number>) {
      Object.assign(state, { points: payload, isLoading: false, error: null, initialized: true });
    },
    setCurrentUserId(state, { payload }: PayloadAction<string>) {
      state.currentUserId = payload;
    },
    setError(state, { payload }: PayloadAction<string>) {
      state.error = payload;
      state.isLoading = false;
    },
    clearError(state) {
      state.error = null;
    },
    reset: () => initialState,
  },
});

export const { setLoading, setPoints, setCurrentUserId, setError, clearError, reset } = pointsSlice.actions;
export default owned(pointsSlice, { belongsTo: 'account' });
