import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { clearUser, setUser } from './slices/authSlice';

/** A slice that holds the data of one account and says whose. */
export interface OwnedState {
  ownerUid: string | null;
  /** Rises at every change of owner: what began before it no longer counts. */
  generation: number;
}

/** Starts the slice anew when another user signs in, and whenever the user signs out. */
export function resetWithAccount<State extends OwnedState>(
  builder: ActionReducerMapBuilder<State>,
  fresh: () => State,
): void {
  const startFor = (ownerUid: string | null, { generation }: OwnedState): State => ({
    ...fresh(),
    ownerUid,
    generation: generation + 1,
  });
  builder
    .addCase(setUser, (state, { payload: user }) => {
      const uid = user?.uid ?? null;
      if (uid !== state.ownerUid) return startFor(uid, state);
    })
    .addCase(clearUser, (state) => startFor(null, state));
}
