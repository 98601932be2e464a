import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { RelationshipRecord } from '@/rules/relationship/relationshipRecord';

import { owned } from '../belonging';
import { failed, started, succeeded } from '../requests';

type Records = Record<string, RelationshipRecord>;

export interface RelationshipState {
  /** By chat session, or by speaker where a chat has none. */
  relationships: Records;
  isLoading: boolean;
  error: string | null;
}

interface Update {
  speakerId: string;
  data: RelationshipRecord;
}

const FETCH = 'relationship/fetch';

const initialState: RelationshipState = { relationships: {}, isLoading: false, error: null };

const relationshipSlice = createSlice({
  name: 'relationship',
  initialState,
  reducers: {
    applyLoginBonus(state, { payload }: PayloadAction<Records>) {
      Object.assign(state.relationships, payload);
    },
  },
  extraReducers(builder) {
    builder
      .addMatcher(started(FETCH), (state) => {
        state.isLoading = true;
        state.error = null;
      })
      .addMatcher(failed(FETCH), (state, { error }) => {
        state.isLoading = false;
        state.error = error.message ?? null;
      })
      .addMatcher(succeeded<Update>(FETCH), (state) => {
        state.isLoading = false;
        state.error = null;
      })
      .addMatcher(succeeded<Update>(FETCH, 'relationship/update'), (state, { payload }) => {
        state.relationships[payload.speakerId] = payload.data;
      })
      .addMatcher(succeeded<Update[]>('relationship/updateMultiple'), (state, { payload }) => {
        for (const { speakerId, data } of payload) state.relationships[speakerId] = data;
      })
      .addMatcher(succeeded<Records>('relationship/decay'), (state, { payload }) => {
        state.relationships = payload;
      });
  },
});

export const relationshipActions = relationshipSlice.actions;
export default owned(relationshipSlice, { belongsTo: 'account' });
