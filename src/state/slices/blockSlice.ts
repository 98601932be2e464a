import { createSlice } from '@reduxjs/toolkit';

import type { BlockedUser } from '@/rules/home/blockedUser';

import { owned } from '../belonging';
import { failed, started, succeeded } from '../requests';

export interface BlockState {
  /** Characters of these users are shown nowhere. */
  blockedUserIds: string[];
  blockedUsers: BlockedUser[];
  isLoading: boolean;
  error: string | null;
}

const FETCH = 'block/fetchBlockedUsers';
const BLOCK = 'block/blockUser';
const UNBLOCK = 'block/unblockUser';

const initialState: BlockState = { blockedUserIds: [], blockedUsers: [], isLoading: false, error: null };

const blockSlice = createSlice({
  name: 'block',
  initialState,
  reducers: {},
  extraReducers(builder) {
    builder
      .addMatcher(started(FETCH, BLOCK, UNBLOCK), (state) => {
        state.isLoading = true;
        state.error = null;
      })
      .addMatcher(succeeded(FETCH, BLOCK, UNBLOCK), (state) => {
        state.isLoading = false;
        state.error = null;
      })
      .addMatcher(failed(FETCH, BLOCK, UNBLOCK), (state, { payload, error }) => {
        state.isLoading = false;
        state.error = typeof payload === 'string' ? payload : (error.message ?? null);
      })
      .addMatcher(succeeded<BlockedUser[]>(FETCH), (state, { payload }) => {
        state.blockedUsers = payload;
        state.blockedUserIds = payload.map((user) => user.blockedUserId);
      })
      .addMatcher(succeeded<BlockedUser>(BLOCK), (state, { payload }) => {
        if (state.blockedUserIds.includes(payload.blockedUserId)) return;
        state.blockedUserIds.push(payload.blockedUserId);
        state.blockedUsers.unshift(payload);
      })
      .addMatcher(succeeded<string>(UNBLOCK), (state, { payload: id }) => {
        state.blockedUserIds = state.blockedUserIds.filter((each) => each !== id);
        state.blockedUsers = state.blockedUsers.filter((user) => user.blockedUserId !== id);
      });
  },
  selectors: {
    selectBlockedUserIds: (state) => state.blockedUserIds,
    selectBlockedUsers: (state) => state.blockedUsers,
    selectBlockLoading: (state) => state.isLoading,
  },
});

export const { selectBlockedUserIds, selectBlockedUsers, selectBlockLoading } = blockSlice.selectors;
export default owned(blockSlice, { belongsTo: 'account', kept: ['blockedUserIds', 'blockedUsers'] });
