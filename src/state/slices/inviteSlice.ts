import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { InviteStats } from '@/rules/points/inviteStats';

import { owned } from '../belonging';

export interface InviteState {
  inviteCode: string | null;
  inviteStats: InviteStats | null;
  referredBy: string | null;
  hasClaimedInviteBonus: boolean;
  isLoading: boolean;
  error: string | null;
  /** Asked for already; a failed fetch is not repeated either. */
  initialized: boolean;
}

type InviteData = Pick<InviteState, 'inviteCode' | 'inviteStats' | 'referredBy' | 'hasClaimedInviteBonus'>;

const initialState: InviteState = {
  inviteCode: null,
  inviteStats: null,
  referredBy: null,
  hasClaimedInviteBonus: false,
  isLoading: false,
  error: null,
  initialized: false,
};

const inviteSlice = createSlice({
  name: 'invite',
  initialState,
  reducers: {
    setLoading(state, { payload }: PayloadAction<boolean>) {
      state.isLoading = payload;
    },
    setInviteCode(state, { payload }: PayloadAction<string>) {
      Object.assign(state, { inviteCode: payload, isLoading: false, error: null });
    },
    setInviteData(state, { payload }: PayloadAction<InviteData>) {
      const { inviteCode, inviteStats, referredBy, hasClaimedInviteBonus } = payload;
      return {
        inviteCode,
        inviteStats,
        referredBy,
        hasClaimedInviteBonus,
        isLoading: false,
        error: null,
        initialized: true,
      };
    },
    setError(state, { payload }: PayloadAction<string>) {
      state.error = payload;
      state.isLoading = false;
    },
    setFetchStatsError(state, { payload }: PayloadAction<string>) {
      Object.assign(state, { error: payload, isLoading: false, initialized: true });
    },
    reset: () => initialState,
  },
});

export const { setLoading, setInviteCode, setInviteData, setError, setFetchStatsError, reset } =
  inviteSlice.actions;
export default owned(inviteSlice, { belongsTo: 'account' });
