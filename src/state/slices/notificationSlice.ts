import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { StoredNotification } from '@/rules/notifications/storedNotification';

import { owned } from '../belonging';
import { failed, started, succeeded } from '../requests';
import { setUser } from './authSlice';

type RegistrationStatus = 'registered' | 'skipped' | 'failed';

export interface NotificationState {
  /** Nobody else's notifications are taken. */
  ownerUid: string | null;
  /** The permission as last learnt. */
  isEnabled: boolean;
  registrationStatus: RegistrationStatus | null;
  initialNotification: StoredNotification | null;
  /** It is time to ask whether notifications are wanted. */
  shouldShowModal: boolean;
  requestCount: number;
  error: string | null;
  pendingNotifications: StoredNotification[];
  lastSyncTimestamp: number;
  /** The newest running request of each group; the outcome of an earlier one is dropped. */
  permissionRequestId: string | null;
  dataRequestId: string | null;
}

const INITIALIZE = 'notification/initialize';
const REQUEST_PERMISSION = 'notification/requestPermission';
const DISABLE = 'notification/disable';
const SYNC = 'notification/sync';
const CLEAR_ALL = 'notification/clearAll';

const GROUPS = {
  permissionRequestId: [INITIALIZE, REQUEST_PERMISSION, DISABLE],
  dataRequestId: [SYNC, 'notification/markAsRead', CLEAR_ALL],
} as const;

const initialState: NotificationState = {
  ownerUid: null,
  isEnabled: false,
  registrationStatus: null,
  initialNotification: null,
  shouldShowModal: false,
  requestCount: 0,
  error: null,
  pendingNotifications: [],
  lastSyncTimestamp: 0,
  permissionRequestId: null,
  dataRequestId: null,
};

const isForOwner = (state: NotificationState, notification: StoredNotification) =>
  !state.ownerUid || state.ownerUid === notification.userId;

const notificationSlice = createSlice({
  name: 'notification',
  initialState,
  reducers: {
    hidePermissionModal(state) {
      state.shouldShowModal = false;
    },
    setIsEnabled(state, { payload }: PayloadAction<boolean>) {
      state.isEnabled = payload;
    },
    setRequestCount(state, { payload }: PayloadAction<number>) {
      state.requestCount = payload;
    },
    setError(state, { payload }: PayloadAction<string | null>) {
      state.error = payload;
    },
    setInitialNotification(state, { payload }: PayloadAction<StoredNotification | null>) {
      if (!payload || isForOwner(state, payload)) state.initialNotification = payload;
    },
    addNotification(state, { payload }: PayloadAction<StoredNotification>) {
      if (isForOwner(state, payload)) state.pendingNotifications.unshift(payload);
    },
  },
  extraReducers(builder) {
    builder
      .addCase(setUser, (state, { payload: user }) => {
        state.ownerUid = user?.uid ?? null;
      })
      .addMatcher(
        succeeded<{ requestCount: number; isEnabled: boolean; showModal: boolean }>(INITIALIZE),
        (state, { meta, payload }) => {
          if (state.permissionRequestId !== meta.requestId) return;
          state.requestCount = payload.requestCount;
          state.isEnabled = payload.isEnabled;
          state.shouldShowModal = payload.showModal;
        },
      )
      .addMatcher(
        succeeded<{
          granted: boolean;
          newRequestCount: number;
          registrationStatus?: RegistrationStatus | null;
        }>(REQUEST_PERMISSION),
        (state, { meta, payload }) => {
          if (state.permissionRequestId !== meta.requestId) return;
          state.isEnabled = payload.granted;
          state.registrationStatus = payload.registrationStatus ?? null;
          state.error = payload.registrationStatus === 'failed' ? 'NOTIFICATION_REGISTRATION_FAILED' : null;
          state.requestCount = payload.newRequestCount;
        },
      )
      .addMatcher(succeeded(DISABLE), (state, { meta }) => {
        if (state.permissionRequestId !== meta.requestId) return;
        state.isEnabled = false;
        state.registrationStatus = 'skipped';
      })
      .addMatcher(
        succeeded<{ notifications: StoredNotification[]; timestamp: number }>(SYNC),
        (state, { meta, payload }) => {
          if (state.dataRequestId !== meta.requestId) return;
          state.pendingNotifications = payload.notifications;
          state.lastSyncTimestamp = payload.timestamp;
        },
      )
      .addMatcher(succeeded(CLEAR_ALL), (state, { meta }) => {
        if (state.dataRequestId !== meta.requestId) return;
        state.pendingNotifications = [];
        state.lastSyncTimestamp = Date.now();
      });

    // After the cases above, which need to know whether theirs is still the newest request.
    for (const group of ['permissionRequestId', 'dataRequestId'] as const) {
      builder
        .addMatcher(started(...GROUPS[group]), (state, { meta }) => {
          state[group] = meta.requestId;
          if (group === 'permissionRequestId') state.error = null;
        })
        .addMatcher(succeeded(...GROUPS[group]), (state, { meta }) => {
          if (state[group] === meta.requestId) state[group] = null;
        })
        .addMatcher(failed(...GROUPS[group]), (state, { meta, payload }) => {
          if (state[group] !== meta.requestId) return;
          state[group] = null;
          if (group === 'permissionRequestId' && payload !== 'NOTIFICATION_OWNER_CHANGED') {
            state.error = typeof payload === 'string' ? payload : 'NOTIFICATION_OPERATION_FAILED';
          }
        });
    }
  },
});

export const {
  hidePermissionModal,
  setIsEnabled,
  setRequestCount,
  setError,
  setInitialNotification,
  addNotification,
} = notificationSlice.actions;
export default owned(notificationSlice, { belongsTo: 'account' });
