import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { DEFAULT_CHAT_BGM_SETTINGS, type ChatBgmSettings } from '@/rules/chat/music';

import { owned } from '../belonging';

export type FontType = 'normal' | 'dot';
export type HomeAudienceTab = 'all' | 'for-men' | 'for-women';
export type HomeViewMode = 'feed' | 'classic';

export interface SettingsState {
  fontType: FontType;
  hapticsEnabled: boolean;
  homeAudienceTab: HomeAudienceTab;
  homeViewMode: HomeViewMode;
  chatBgm: ChatBgmSettings;
}

const initialState: SettingsState = {
  fontType: 'normal',
  hapticsEnabled: true,
  homeAudienceTab: 'all',
  homeViewMode: 'feed',
  chatBgm: DEFAULT_CHAT_BGM_SETTINGS,
};

const settingsSlice = createSlice({
  name: 'settings',
  initialState,
  reducers: {
    setFontType(state, { payload }: PayloadAction<FontType>) {
      state.fontType = payload;
    },
    setHapticsEnabled(state, { payload }: PayloadAction<boolean>) {
      state.hapticsEnabled = payload;
    },
    setHomeAudienceTab(state, { payload }: PayloadAction<HomeAudienceTab>) {
      state.homeAudienceTab = payload;
    },
    setHomeViewMode(state, { payload }: PayloadAction<HomeViewMode>) {
      state.homeViewMode = payload;
    },
    setChatBgmEnabled(state, { payload }: PayloadAction<boolean>) {
      state.chatBgm.enabled = payload;
    },
    setChatBgmVolumeLevel(state, { payload }: PayloadAction<ChatBgmSettings['volumeLevel']>) {
      state.chatBgm.volumeLevel = payload;
    },
    setChatBgmSelection(state, { payload }: PayloadAction<string>) {
      state.chatBgm.selection = payload;
    },
  },
});

export const {
  setFontType,
  setHapticsEnabled,
  setHomeAudienceTab,
  setHomeViewMode,
  setChatBgmEnabled,
  setChatBgmVolumeLevel,
  setChatBgmSelection,
} = settingsSlice.actions;
export default owned(settingsSlice, { belongsTo: 'device', kept: 'all' });
