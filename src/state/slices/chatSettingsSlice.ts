import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ChatSettings } from '@/rules/chat/chatSettings';
import { getDefaultChatSettings, resolveDefaultVoiceEngine } from '@/services/chat/defaultChatSettings';

import { owned } from '../belonging';
import { failed, started, succeeded } from '../requests';

export interface ChatSettingsState {
  settings: ChatSettings;
  /** The speaker of the screen that is shown. */
  currentSpeakerId: string;
  isLoading: boolean;
  error: string | null;
  /** The latest request; the outcome of an earlier one is dropped. */
  requestId: string | null;
}

const REQUESTS = ['chatSettings/fetch', 'chatSettings/update'];

const fresh = (): ChatSettingsState => ({
  settings: getDefaultChatSettings(resolveDefaultVoiceEngine()),
  currentSpeakerId: '',
  isLoading: false,
  error: null,
  requestId: null,
});

const chatSettingsSlice = createSlice({
  name: 'chatSettings',
  initialState: fresh,
  reducers: {
    setCurrentSpeakerId(state, { payload }: PayloadAction<string>) {
      state.currentSpeakerId = payload;
    },
    /** After a failed change: what is really stored, unless a newer request is on its way. */
    reconcile(state, { payload }: PayloadAction<{ requestId: string; settings: ChatSettings }>) {
      if (state.requestId === payload.requestId) state.settings = payload.settings;
    },
  },
  extraReducers(builder) {
    builder
      .addMatcher(started(...REQUESTS), (state, { meta }) => {
        Object.assign(state, { requestId: meta.requestId, isLoading: true, error: null });
      })
      .addMatcher(succeeded<ChatSettings>(...REQUESTS), (state, { meta, payload }) => {
        if (state.requestId !== meta.requestId) return;
        Object.assign(state, { requestId: null, isLoading: false, error: null, settings: payload });
      })
      .addMatcher(failed(...REQUESTS), (state, { meta, payload }) => {
        if (state.requestId !== meta.requestId) return;
        state.requestId = null;
        state.isLoading = false;
        if (payload === 'CHAT_SETTINGS_OWNER_CHANGED') state.error = null;
        else state.error = typeof payload === 'string' ? payload : 'CHAT_SETTINGS_FAILED';
      });
  },
});

export const { setCurrentSpeakerId, reconcile } = chatSettingsSlice.actions;
export default owned(chatSettingsSlice, { belongsTo: 'account' });
