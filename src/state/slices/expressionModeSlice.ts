import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { owned } from '../belonging';

export interface ExpressionModeState {
  current: {
    isActive: boolean;
    /** 1 to 3. */
    level: number;
    activatedAt: number;
    expiresAt: number;
  };
  settings: {
    /** Minutes. */
    modeDuration: number;
    maxLevel: number;
  };
  hasShownInitialModal: boolean;
}

const off: ExpressionModeState['current'] = { isActive: false, level: 1, activatedAt: 0, expiresAt: 0 };

const initialState: ExpressionModeState = {
  current: off,
  settings: { modeDuration: 10, maxLevel: 3 },
  hasShownInitialModal: false,
};

const switchOff = (state: ExpressionModeState) => {
  state.current = off;
};

const expressionModeSlice = createSlice({
  name: 'expressionMode',
  initialState,
  reducers: {
    activate(state, { payload }: PayloadAction<{ level: number; timestamp: number }>) {
      state.current = {
        isActive: true,
        level: payload.level,
        activatedAt: payload.timestamp,
        expiresAt: payload.timestamp + state.settings.modeDuration * 60 * 1000,
      };
    },
    updateLevel(state, { payload }: PayloadAction<{ level: number }>) {
      state.current.level = payload.level;
    },
    deactivate: switchOff,
    reset: switchOff,
    updateSettings(state, { payload }: PayloadAction<Partial<ExpressionModeState['settings']>>) {
      Object.assign(state.settings, payload);
    },
    markInitialModalShown(state) {
      state.hasShownInitialModal = true;
    },
  },
});

export const { activate, updateLevel, deactivate, reset, updateSettings, markInitialModalShown } =
  expressionModeSlice.actions;
export default owned(expressionModeSlice, {
  belongsTo: 'account',
  except: ['settings', 'hasShownInitialModal'],
  kept: 'all',
});
