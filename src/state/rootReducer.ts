import { combineReducers } from '@reduxjs/toolkit';

import accountPreparation from './slices/accountPreparationSlice';
import app from './slices/appSlice';
import auth from './slices/authSlice';
import block from './slices/blockSlice';
import chatSettings from './slices/chatSettingsSlice';
import expressionMode from './slices/expressionModeSlice';
import invite from './slices/inviteSlice';
import modalQueue from './slices/modalQueueSlice';
import notification from './slices/notificationSlice';
import points from './slices/pointsSlice';
import readStatus from './slices/readStatusSlice';
import relationship from './slices/relationshipSlice';
import safeFilter from './slices/safeFilterSlice';
import sceneMediaGeneration from './slices/sceneMediaGenerationSlice';
import settings from './slices/settingsSlice';
import vocabulary from './slices/vocabularySlice';

export const rootReducer = combineReducers({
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
  invite,
  modalQueue,
  readStatus,
  block,
  vocabulary,
});

export type RootState = ReturnType<typeof rootReducer>;
