import { createAsyncThunk } from '@reduxjs/toolkit';

import { getBlockedUsers } from '@/services/home/blockRepository';
import { selectAuthUser } from '@/state/selectors';
import type { RootState } from '@/state/store';

export const fetchBlockedUsers = createAsyncThunk(
  'block/fetchBlockedUsers',
  async (_argument: void, { getState }) => {
    const user = selectAuthUser(getState() as RootState);
    if (!user) throw new Error('User not authenticated');
    return getBlockedUsers(user.uid);
  },
);
