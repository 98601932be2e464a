import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { StorageFailure } from '@/platform/storageFailure';

import { owned } from '../belonging';

/** "migration": the account could not be carried over. */
export type AccountPreparationFailure = 'migration' | StorageFailure;

/** A result of the preparation counts only while user and revision are those it began with. */
export interface AccountPreparationState {
  userId: string | null;
  revision: number;
  status: 'pending' | 'ready' | 'error';
  failure?: AccountPreparationFailure;
}

type Run = Pick<AccountPreparationState, 'userId' | 'revision'>;

const isCurrent = (state: AccountPreparationState, run: Run) =>
  state.userId === run.userId && state.revision === run.revision;

const begin = (userId: string | null, revision: number): AccountPreparationState => ({
  userId,
  revision: revision + 1,
  status: 'pending',
});

const initialState = { userId: null, revision: 0, status: 'pending' } as AccountPreparationState;

const accountPreparationSlice = createSlice({
  name: 'accountPreparation',
  initialState,
  reducers: {
    beginAccountPreparation: (state, { payload }: PayloadAction<string | null>) =>
      begin(payload, state.revision),
    invalidateAccountPreparation: (state) => begin(state.userId, state.revision),
    retryAccountPreparation(state, { payload }: PayloadAction<Run>) {
      if (state.status === 'error' && isCurrent(state, payload)) return begin(state.userId, state.revision);
    },
    setAccountPreparationStatus(state, { payload }: PayloadAction<AccountPreparationState>) {
      if (!isCurrent(state, payload)) return;
      const { failure, ...outcome } = payload;
      return failure && outcome.status === 'error' ? payload : outcome;
    },
  },
});

export const {
  beginAccountPreparation,
  invalidateAccountPreparation,
  retryAccountPreparation,
  setAccountPreparationStatus,
} = accountPreparationSlice.actions;
export default owned(accountPreparationSlice, { belongsTo: 'device' });
