import type { Store } from '@reduxjs/toolkit';
import {
  createMigrate,
  createTransform,
  REHYDRATE,
  type MigrationManifest,
  type PersistConfig,
} from 'redux-persist';

import { isRecord } from '@/rules/shared/values';

import { followState, keepState, readState } from './keptState';
import { slices, type RootState } from './rootReducer';

type Data = Record<string, unknown>;

const KEPT_SLICES = (Object.keys(slices) as (keyof RootState)[]).filter((name) => slices[name].kept.length);

function keptFields(state: unknown, slice: keyof RootState): Data {
  const fields = isRecord(state) ? Object.entries(state) : [];
  return Object.fromEntries(fields.filter(([field]) => slices[slice].kept.includes(field)));
}

/** Takes each stored value that has the form of the initial one. What is missing or damaged starts anew. */
function restoreOver(start: unknown, stored: unknown): unknown {
  if (start === null) return isRecord(stored) ? stored : null;
  if (Array.isArray(start)) return Array.isArray(stored) ? stored.filter((item) => item !== null) : start;
  if (!isRecord(start)) return typeof stored === typeof start ? stored : start;
  const fields = isRecord(stored) ? stored : {};
  return Object.fromEntries(
    Object.entries(start).map(([key, value]) => [key, restoreOver(value, fields[key])]),
  );
}

/** By the version that each step leads to. New fields need no step: they start with their initial value. */
const migrations = {
  7: (stored: Data) => ({
    ...stored,
    auth: { ...(stored.auth as Data), consecutiveLoginDays: 0, lastLoginDate: '' },
  }),
};

export const persistConfig: PersistConfig<RootState> = {
  key: 'root',
  version: 11,
  storage: { getItem: readState, setItem: (_key, state) => keepState(state), removeItem: () => {} },
  serialize: false,
  getStoredState: readState as PersistConfig<RootState>['getStoredState'],
  // A slow device is waited for. Starting without its record would write over it.
  timeout: 0,
  whitelist: KEPT_SLICES,
  transforms: [createTransform(keptFields, null, { whitelist: KEPT_SLICES })],
  migrate: createMigrate(migrations as unknown as MigrationManifest),
  stateReconciler: (stored: Data, _before, state) => ({
    ...state,
    ...Object.fromEntries(
      KEPT_SLICES.filter((slice) => slice in stored).map((slice) => {
        const start = slices[slice](undefined, { type: '' });
        const restored = keptFields(restoreOver(start, stored[slice]), slice);
        return [slice, { ...state[slice], ...restored }];
      }),
    ),
  }),
};

/** What the user has set or saved here is the same in all tabs of a browser. The rest each learns by itself. */
const SHARED_SLICES: (keyof RootState)[] = ['settings', 'vocabulary'];

export function followTabs({ dispatch, getState }: Store<RootState>, keepOwn: () => Promise<unknown>): void {
  followState({
    isShared: (slice) => SHARED_SLICES.includes(slice as keyof RootState),
    keepOwn,
    takeOver(payload) {
      dispatch({ type: REHYDRATE, key: persistConfig.key, payload });
      const state = getState();
      return Object.fromEntries(SHARED_SLICES.map((slice) => [slice, keptFields(state[slice], slice)]));
    },
  });
}
