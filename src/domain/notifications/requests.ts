import type { AccountScope } from '@/services/account/accountScope';
import {
  clearPendingNotifications,
  getPendingNotifications,
  markNotificationAsRead as markAsReadOnDevice,
} from '@/services/notifications/pendingNotifications';
import { createOwnedRequest } from '@/state/ownedRequest';
import type { AppDispatch } from '@/state/store';

import { getInitializeNotificationsUseCase } from './initializeNotifications';
import { getRequestNotificationPermissionUseCase } from './requestNotificationPermission';

/** A newer request of the same group ends the one before it. */
const request = <Result, Arg extends AccountScope | string | void = AccountScope | void>(
  name: string,
  group: 'permissionRequestId' | 'dataRequestId',
  work: (account: AccountScope, argument: Arg) => Promise<Result>,
) =>
  createOwnedRequest('notification', name, {
    work,
    counts: ({ notification }, requestId) => notification[group] === requestId,
    ownerChanged: 'NOTIFICATION_OWNER_CHANGED',
    failed: 'NOTIFICATION_OPERATION_FAILED',
  });

export const initializeNotifications = request('initialize', 'permissionRequestId', (account) =>
  getInitializeNotificationsUseCase().execute(account),
);

export const requestNotificationPermission = request('requestPermission', 'permissionRequestId', (account) =>
  getRequestNotificationPermissionUseCase().execute(account),
);

export const syncNotifications = request('sync', 'dataRequestId', async (account) => ({
  notifications: await getPendingNotifications(account),
  timestamp: Date.now(),
}));

export const clearAllNotifications = request('clearAll', 'dataRequestId', clearPendingNotifications);

const markAsRead = request('markAsRead', 'dataRequestId', (account, id: string) =>
  markAsReadOnDevice(account, id),
);

export const markNotificationAsRead = (id: string) => async (dispatch: AppDispatch) => {
  await dispatch(markAsRead(id)).unwrap();
  await dispatch(syncNotifications());
};
