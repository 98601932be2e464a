import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { formatProfileInstruction, type ChatSettings } from '@/rules/chat/chatSettings';
import { getDefaultChatSettings, resolveDefaultVoiceEngine } from '@/services/chat/defaultChatSettings';

import { owned } from '../belonging';
import { failed, started, succeeded } from '../requests';
import { setProfile } from './authSlice';

export interface ChatSettingsState {
  settings: ChatSettings;
  /** The speaker of the screen that is shown. */
  currentSpeakerId: string;
  isLoading: boolean;
  error: string | null;
  /** The latest request. */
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
  },
  extraReducers(builder) {
    builder
      // The characters know at once what the user has told of themselves.
      .addCase(setProfile, ({ settings }, { payload }) => {
        settings.userProfile = formatProfileInstruction(settings.aiResponseLanguage, payload);
      })
      .addMatcher(started(...REQUESTS), (state, { meta }) => {
        Object.assign(state, { requestId: meta.requestId, isLoading: true, error: null });
      })
      .addMatcher(succeeded<ChatSettings>(...REQUESTS), (state, { meta, payload }) => {
        // They are answered one after another, each with all that is stored by then.
        state.settings = payload;
        if (state.requestId === meta.requestId) {
          Object.assign(state, { requestId: null, isLoading: false, error: null });
        }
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

export const { setCurrentSpeakerId } = chatSettingsSlice.actions;
export default owned(chatSettingsSlice, { belongsTo: 'account' });
