import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { SerializedUser, UserProfile } from '@/rules/account/user';

import { owned } from '../belonging';

export interface AuthState {
  user: SerializedUser | null;
  profile: UserProfile | null;
  /** No word yet on whether anybody is signed in. */
  isLoading: boolean;
  isInitialized: boolean;
  consecutiveLoginDays: number;
  lastLoginDate: string;
}

const initialState: AuthState = {
  user: null,
  profile: null,
  isLoading: true,
  isInitialized: false,
  consecutiveLoginDays: 0,
  lastLoginDate: '',
};

const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    setUser(state, { payload: user }: PayloadAction<SerializedUser | null>) {
      Object.assign(state, { user, isLoading: false, isInitialized: true });
    },
    clearUser(state) {
      Object.assign(state, { user: null, isLoading: false, isInitialized: true });
    },
    setLoading(state, { payload }: PayloadAction<boolean>) {
      state.isLoading = payload;
    },
    setProfile(state, { payload }: PayloadAction<UserProfile>) {
      state.profile = payload;
    },
    updateProfileField(state, { payload }: PayloadAction<{ field: keyof UserProfile; value: string }>) {
      // Fields that were never read stay unknown.
      state.profile = { ...state.profile, [payload.field]: payload.value } as UserProfile;
    },
    updateConsecutiveLogin(
      state,
      { payload }: PayloadAction<Pick<AuthState, 'consecutiveLoginDays' | 'lastLoginDate'>>,
    ) {
      state.consecutiveLoginDays = payload.consecutiveLoginDays;
      state.lastLoginDate = payload.lastLoginDate;
    },
  },
});

export const { setUser, clearUser, setLoading, setProfile, updateProfileField, updateConsecutiveLogin } =
  authSlice.actions;
export default owned(authSlice, {
  belongsTo: 'account',
  except: ['user', 'isLoading', 'isInitialized'],
  kept: ['user', 'profile', 'consecutiveLoginDays', 'lastLoginDate'],
});
