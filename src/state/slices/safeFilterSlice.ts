import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { owned } from '../belonging';
import { failed, started, succeeded } from '../requests';

export interface SafeFilterState {
  /** Null while nobody knows; readers take it for on. */
  isEnabled: boolean | null;
  isLoading: boolean;
  error: string | null;
  lastUpdated: number | null;
  isAgeVerified: boolean;
  /** The latest request; the outcome of an earlier one is dropped. */
  requestId: string | null;
}

const FETCH = 'safeFilter/fetchStatus';
const UPDATE = 'safeFilter/updateStatus';

const initialState: SafeFilterState = {
  isEnabled: null,
  isLoading: false,
  error: null,
  lastUpdated: null,
  isAgeVerified: false,
  requestId: null,
};

const safeFilterSlice = createSlice({
  name: 'safeFilter',
  initialState,
  reducers: {
    setAgeVerified(state, { payload }: PayloadAction<boolean>) {
      state.isAgeVerified = payload;
    },
    clearError(state) {
      state.error = null;
    },
    resetSafeFilterState: () => initialState,
  },
  extraReducers(builder) {
    builder
      .addMatcher(started<boolean | { isEnabled?: boolean }>(UPDATE), (state, { meta: { arg } }) => {
        const wanted = typeof arg === 'boolean' ? arg : arg.isEnabled;
        if (wanted !== undefined) state.isEnabled = wanted;
      })
      .addMatcher(started(FETCH, UPDATE), (state, { meta }) => {
        Object.assign(state, { requestId: meta.requestId, isLoading: true, error: null });
      })
      .addMatcher(
        succeeded<{ isEnabled: boolean; isAgeVerified?: boolean; timestamp: number }>(FETCH, UPDATE),
        (state, { meta, payload }) => {
          if (state.requestId !== meta.requestId) return;
          Object.assign(state, {
            requestId: null,
            isLoading: false,
            isEnabled: payload.isEnabled,
            isAgeVerified: payload.isAgeVerified ?? state.isAgeVerified,
            error: null,
            lastUpdated: payload.timestamp,
          });
        },
      )
      .addMatcher(failed(FETCH, UPDATE), (state, { type, meta, payload }) => {
        if (state.requestId !== meta.requestId) return;
        state.requestId = null;
        state.isLoading = false;
        const ownerChanged = payload === 'SAFE_FILTER_OWNER_CHANGED';
        // After a failed change nobody knows what is stored, and the unknown counts as on.
        if (ownerChanged || type.startsWith(UPDATE)) state.isEnabled = null;
        if (!ownerChanged) state.error = typeof payload === 'string' ? payload : 'SAFE_FILTER_FAILED';
      });
  },
  selectors: {
    selectSafeFilterState: (state) => state,
    /** Off only when it is known to be off. */
    selectSafeFilterEnabled: (state) => state.isEnabled !== false,
    selectSafeFilterLoading: (state) => state.isLoading,
    selectSafeFilterError: (state) => state.error,
    selectSafeFilterAgeVerified: (state) => state.isAgeVerified,
  },
});

export const { setAgeVerified, clearError, resetSafeFilterState } = safeFilterSlice.actions;
export const {
  selectSafeFilterState,
  selectSafeFilterEnabled,
  selectSafeFilterLoading,
  selectSafeFilterError,
  selectSafeFilterAgeVerified,
} = safeFilterSlice.selectors;
export default owned(safeFilterSlice, { belongsTo: 'account' });
