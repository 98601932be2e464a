import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ExpressionPeriod } from '@/rules/chat/expressionMode';
import { isDeclaredMinor } from '@/rules/safety/contentPolicy';
import { countedAge } from '@/rules/safety/policyUser';

import { owned } from '../belonging';
import { succeeded } from '../requests';
import { setProfile } from './authSlice';

export interface ExpressionModeState {
  current: ExpressionPeriod & {
    /** 1 to 3. */
    level: number;
  };
  settings: {
    /** Minutes. */
    modeDuration: number;
    maxLevel: number;
  };
  hasShownInitialModal: boolean;
}

export const EXPRESSION_MODE_OFF: ExpressionModeState['current'] = {
  isActive: false,
  level: 1,
  activatedAt: 0,
  expiresAt: 0,
};

const initialState: ExpressionModeState = {
  current: EXPRESSION_MODE_OFF,
  settings: { modeDuration: 10, maxLevel: 3 },
  hasShownInitialModal: false,
};

const switchOff = (state: ExpressionModeState) => {
  state.current = EXPRESSION_MODE_OFF;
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
  // Whatever only hides the mode, such as a friend's chat, leaves it on.
  extraReducers(builder) {
    builder
      .addCase(setProfile, (state, { payload }) => {
        if (isDeclaredMinor(countedAge(payload))) switchOff(state);
      })
      .addMatcher(
        succeeded<{ isEnabled: boolean }>('safeFilter/fetchStatus', 'safeFilter/updateStatus'),
        (state, { payload }) => {
          if (payload.isEnabled) switchOff(state);
        },
      );
  },
});

export const { activate, updateLevel, deactivate, reset, updateSettings, markInitialModalShown } =
  expressionModeSlice.actions;
export default owned(expressionModeSlice, {
  belongsTo: 'account',
  except: ['settings', 'hasShownInitialModal'],
  kept: 'all',
});
