import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { LaunchInfo } from '@/rules/shell/launchInfo';

import { owned } from '../belonging';

export type InitializationPhase = 'idle' | 'phase1' | 'phase2' | 'complete' | 'error';
export type ServiceStatus = 'pending' | 'done' | 'error';

const notStarted = {
  phase: 'idle' as InitializationPhase,
  /** Only for whoever looks into a start that went wrong; nothing waits for it. */
  progress: {
    auth: 'pending',
    admob: 'pending',
    remoteConfig: 'pending',
    posthog: 'pending',
    points: 'pending',
    chatSettings: 'pending',
    streak: 'pending',
  } as Record<string, ServiceStatus>,
  errors: [] as string[],
};

const initialState = {
  isInitializing: true,
  /** The installed version is below the supported minimum. */
  needsUpdate: false,
  launchInfo: null as LaunchInfo | null,
  /** Translated text of a failed start. */
  error: null as string | null,
  initialization: notStarted,
};

export type AppState = typeof initialState;

const appSlice = createSlice({
  name: 'app',
  initialState,
  reducers: {
    setInitializing(state, { payload }: PayloadAction<boolean>) {
      state.isInitializing = payload;
    },
    setNeedsUpdate(state, { payload }: PayloadAction<boolean>) {
      state.needsUpdate = payload;
    },
    setLaunchInfo(state, { payload }: PayloadAction<LaunchInfo>) {
      state.launchInfo = payload;
    },
    setError(state, { payload }: PayloadAction<string | null>) {
      state.error = payload;
    },
    setInitializationPhase(state, { payload }: PayloadAction<InitializationPhase>) {
      state.initialization.phase = payload;
    },
    setServiceStatus(state, { payload }: PayloadAction<{ service: string; status: ServiceStatus }>) {
      state.initialization.progress[payload.service] = payload.status;
    },
    addInitializationError(state, { payload }: PayloadAction<string>) {
      state.initialization.errors.push(payload);
    },
    /** The balance is not part of the start and keeps its status. */
    restartInitialization(state) {
      const { points } = state.initialization.progress;
      state.isInitializing = true;
      state.error = null;
      state.initialization = {
        ...notStarted,
        progress: { ...notStarted.progress, points: points ?? 'pending' },
      };
    },
    resetAppState(state) {
      Object.assign(state, { isInitializing: false, needsUpdate: false, error: null });
    },
  },
});

export const {
  setInitializing,
  setNeedsUpdate,
  setLaunchInfo,
  setError,
  setInitializationPhase,
  setServiceStatus,
  addInitializationError,
  restartInitialization,
  resetAppState,
} = appSlice.actions;
export default owned(appSlice, { belongsTo: 'device', kept: ['needsUpdate', 'launchInfo'] });
