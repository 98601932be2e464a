import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';

import type { ReadStatusCounts } from '@/rules/chat/readStatusCounts';

import { owned } from '../belonging';

const initialState: ReadStatusCounts = { totalUnreadCount: 0, unreadCounts: {} };

const readStatusSlice = createSlice({
  name: 'readStatus',
  initialState,
  reducers: {
    updateReadStatus(state, { payload }: PayloadAction<ReadStatusCounts>) {
      state.totalUnreadCount = payload.totalUnreadCount;
      // Equal counts keep their object, so that no list is drawn again.
      if (!shallowEqual(state.unreadCounts, payload.unreadCounts)) state.unreadCounts = payload.unreadCounts;
    },
    resetReadStatus: () => initialState,
  },
});

export const { updateReadStatus, resetReadStatus } = readStatusSlice.actions;
export default owned(readStatusSlice, { belongsTo: 'account' });
