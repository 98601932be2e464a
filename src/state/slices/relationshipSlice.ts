import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { RelationshipRecord, Relationships } from '@/rules/relationship/relationshipRecord';

import { owned } from '../belonging';
import { failed, started, succeeded } from '../requests';

export interface RelationshipState {
  relationships: Relationships;
  /** Why the last record that was asked for could not be read. */
  error: string | null;
}

interface Update {
  speakerId: string;
  data: RelationshipRecord;
}

const FETCH = 'relationship/fetch';

const initialState: RelationshipState = { relationships: {}, error: null };

/** Answers may overtake each other; every change of a record raises its count. */
function show({ relationships }: RelationshipState, targetId: string, record: RelationshipRecord) {
  const shown = relationships[targetId];
  if (!shown || !(record.interactionCount < shown.interactionCount)) relationships[targetId] = record;
}

const relationshipSlice = createSlice({
  name: 'relationship',
  initialState,
  reducers: {
    applyLoginBonus(state, { payload }: PayloadAction<Relationships>) {
      for (const [targetId, record] of Object.entries(payload)) show(state, targetId, record);
    },
  },
  extraReducers(builder) {
    builder
      .addMatcher(started(FETCH), (state) => {
        state.error = null;
      })
      .addMatcher(failed(FETCH), (state, { payload }) => {
        state.error = typeof payload === 'string' ? payload : null;
      })
      .addMatcher(succeeded<Update>(FETCH, 'relationship/update'), (state, { payload }) => {
        show(state, payload.speakerId, payload.data);
      });
  },
});

export const relationshipActions = relationshipSlice.actions;
export default owned(relationshipSlice, { belongsTo: 'account' });
