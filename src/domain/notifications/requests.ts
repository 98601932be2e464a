import type { AccountScope } from '@/services/account/accountOwner';
import { createOwnedRequest } from '@/state/ownedRequest';
import type { AppDispatch } from '@/state/store';

import {
  getInitializeNotificationsUseCase,
  getManageNotificationPermissionUseCase,
  getRequestNotificationPermissionUseCase,
} from '.';

/** A newer request of the same group ends the one before it. */
const request = <Result, Arg extends AccountScope | string | void = AccountScope | void>(
  name: string,
  group: 'permissionRequestId' | 'dataRequestId',
  work: (owner: AccountScope, argument: Arg) => Promise<Result>,
) =>
  createOwnedRequest('notification', name, {
    work,
    counts: ({ notification }, requestId) => notification[group] === requestId,
    ownerChanged: 'NOTIFICATION_OWNER_CHANGED',
    failed: 'NOTIFICATION_OPERATION_FAILED',
  });

export const initializeNotifications = request('initialize', 'permissionRequestId', (owner) =>
  getInitializeNotificationsUseCase().execute(owner),
);

export const requestNotificationPermission = request('requestPermission', 'permissionRequestId', (owner) =>
  getRequestNotificationPermissionUseCase().execute(owner),
);

export const disableNotifications = request('disable', 'permissionRequestId', (owner) =>
  getManageNotificationPermissionUseCase().disable(owner),
);

export const syncNotifications = request('sync', 'dataRequestId', async (owner) => ({
  notifications: await getManageNotificationPermissionUseCase().pending(owner),
  timestamp: Date.now(),
}));

export const clearAllNotifications = request('clearAll', 'dataRequestId', (owner) =>
  getManageNotificationPermissionUseCase().clear(owner),
);

const markAsRead = request('markAsRead', 'dataRequestId', (owner, id: string) =>
  getManageNotificationPermissionUseCase().markRead(owner, id),
);

export const markNotificationAsRead = (id: string) => async (dispatch: AppDispatch) => {
  await dispatch(markAsRead(id)).unwrap();
  await dispatch(syncNotifications());
};
