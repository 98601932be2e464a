import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { DEFAULT_CHAT_BGM_SETTINGS, type ChatBgmSettings } from '@/rules/chat/music';
import type { ImageModel } from '@/rules/pictures/avatarWish';

import { owned } from '../belonging';

export type FontType = 'normal' | 'dot';
export type HomeAudienceTab = 'all' | 'for-men' | 'for-women';
export type HomeViewMode = 'feed' | 'classic';

export interface ImageGenerationSettings {
  selectedModel: ImageModel;
  lastUpdatedAt: number;
  initialized: boolean;
}

export interface SettingsState {
  fontType: FontType;
  themeSetting: string;
  debugMode: boolean;
  hapticsEnabled: boolean;
  homeAudienceTab: HomeAudienceTab;
  homeViewMode: HomeViewMode;
  imageGeneration: ImageGenerationSettings;
  chatBgm: ChatBgmSettings;
}

/** Earlier models, and ids nobody knows, become the standard model. */
export function validateModel(id: string | null | undefined): ImageModel {
  return id === 'praxel-image' ? id : 'wan2.7-image';
}

const initialState: SettingsState = {
  fontType: 'normal',
  themeSetting: 'system',
  debugMode: false,
  hapticsEnabled: true,
  homeAudienceTab: 'all',
  homeViewMode: 'feed',
  imageGeneration: { selectedModel: 'wan2.7-image', lastUpdatedAt: 0, initialized: false },
  chatBgm: DEFAULT_CHAT_BGM_SETTINGS,
};

const settingsSlice = createSlice({
  name: 'settings',
  initialState,
  reducers: {
    setFontType(state, { payload }: PayloadAction<FontType>) {
      state.fontType = payload;
    },
    setThemeSetting(state, { payload }: PayloadAction<string>) {
      state.themeSetting = payload;
    },
    setDebugMode(state, { payload }: PayloadAction<boolean>) {
      state.debugMode = payload;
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
    initializeFontForLanguage(state) {
      state.fontType = 'normal';
    },
    selectImageGenerationModel: {
      prepare: (model: string) => ({ payload: { model, now: Date.now() } }),
      reducer(state, { payload }: PayloadAction<{ model: string; now: number }>) {
        state.imageGeneration.selectedModel = validateModel(payload.model);
        state.imageGeneration.lastUpdatedAt = payload.now;
      },
    },
    updateImageGenerationSettings(
      state,
      { payload }: PayloadAction<{ selectedModel?: string; lastUpdatedAt?: number }>,
    ) {
      if (payload.selectedModel) state.imageGeneration.selectedModel = validateModel(payload.selectedModel);
      if (payload.lastUpdatedAt) state.imageGeneration.lastUpdatedAt = payload.lastUpdatedAt;
    },
    resetImageGenerationSettings: {
      prepare: () => ({ payload: Date.now() }),
      reducer(state, { payload: now }: PayloadAction<number>) {
        state.imageGeneration.selectedModel = 'wan2.7-image';
        state.imageGeneration.lastUpdatedAt = now;
      },
    },
    markImageGenerationInitialized(state) {
      state.imageGeneration.initialized = true;
    },
    restoreImageGenerationFromPersistence(
      state,
      { payload }: PayloadAction<{ selectedModel: string; lastUpdatedAt: number }>,
    ) {
      state.imageGeneration = {
        selectedModel: validateModel(payload.selectedModel),
        lastUpdatedAt: payload.lastUpdatedAt,
        initialized: true,
      };
    },
  },
});

export const {
  setFontType,
  setThemeSetting,
  setDebugMode,
  setHapticsEnabled,
  setHomeAudienceTab,
  setHomeViewMode,
  setChatBgmEnabled,
  setChatBgmVolumeLevel,
  setChatBgmSelection,
  initializeFontForLanguage,
  selectImageGenerationModel,
  updateImageGenerationSettings,
  resetImageGenerationSettings,
  markImageGenerationInitialized,
  restoreImageGenerationFromPersistence,
} = settingsSlice.actions;
export default owned(settingsSlice, { belongsTo: 'device', kept: 'all' });
