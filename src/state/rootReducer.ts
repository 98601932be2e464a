import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';

import type { OwnedReducer } from './belonging';
import accountPreparation from './slices/accountPreparationSlice';
import app from './slices/appSlice';
import auth, { clearUser, setUser } from './slices/authSlice';
import block from './slices/blockSlice';
import chatSettings from './slices/chatSettingsSlice';
import deck from './slices/deckSlice';
import expressionMode from './slices/expressionModeSlice';
import modalQueue from './slices/modalQueueSlice';
import notification from './slices/notificationSlice';
import points from './slices/pointsSlice';
import readStatus from './slices/readStatusSlice';
import relationship from './slices/relationshipSlice';
import safeFilter from './slices/safeFilterSlice';
import sceneMediaGeneration from './slices/sceneMediaGenerationSlice';
import settings from './slices/settingsSlice';
import vocabulary from './slices/vocabularySlice';

/** All there will be: what is read from the back end lives in the query cache. */
export const slices = {
  accountPreparation,
  auth,
  chatSettings,
  notification,
  app,
  relationship,
  settings,
  points,
  expressionMode,
  safeFilter,
  sceneMediaGeneration,
  modalQueue,
  readStatus,
  block,
  vocabulary,
  deck,
};

const reduce = combineReducers(slices);

export type RootState = ReturnType<typeof reduce>;

/** Whether the action brings another user than the one who is signed in, or nobody. */
export function bringsAnother({ auth: { user } }: RootState, action: UnknownAction): boolean {
  return clearUser.match(action) || (setUser.match(action) && action.payload?.uid !== user?.uid);
}

const emptied = (state: RootState) =>
  Object.fromEntries(
    Object.entries<OwnedReducer>(slices).map(([name, slice]) => [
      name,
      slice.emptied(state[name as keyof RootState]),
    ]),
  ) as RootState;

/** Nothing of the last account is left when the next one arrives. */
export const rootReducer = (state: RootState | undefined, action: UnknownAction): RootState =>
  reduce(state && bringsAnother(state, action) ? emptied(state) : state, action);
