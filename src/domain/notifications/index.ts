import { AccountInitializationOwnerRepository } from '@/services/account/accountOwner';
import { registerSessionResource } from '@/services/account/sessionResources';
import { FirstLaunchService } from '@/services/launch/firstLaunch';
import { logger } from '@/services/shared/logger';

import { CaptureNotificationOwnerUseCase } from './captureNotificationOwner';
import { InitializeNotificationsUseCase } from './initializeNotifications';
import { ManageNotificationPermissionUseCase } from './manageNotificationPermission';
import { RequestNotificationPermissionUseCase } from './requestNotificationPermission';
import { SetAppBadgeCountUseCase } from './setAppBadgeCount';
import { UnregisterPushTokensUseCase } from './unregisterPushTokens';

const owner = new AccountInitializationOwnerRepository();
const captureOwner = new CaptureNotificationOwnerUseCase(owner);
const manage = new ManageNotificationPermissionUseCase(owner);
const initialize = new InitializeNotificationsUseCase(FirstLaunchService.getInstance());
const requestPermission = new RequestNotificationPermissionUseCase(manage);
const unregister = new UnregisterPushTokensUseCase(manage);
const setBadgeCount = new SetAppBadgeCountUseCase();

registerSessionResource(() => {
  setBadgeCount.execute(0).catch((error) => logger.warn('APP_BADGE_RESET_FAILED', error));
});

export const getCaptureNotificationOwnerUseCase = () => captureOwner;
export const getManageNotificationPermissionUseCase = () => manage;
export const getInitializeNotificationsUseCase = () => initialize;
export const getRequestNotificationPermissionUseCase = () => requestPermission;
export const getUnregisterPushTokensUseCase = () => unregister;
export const getSetAppBadgeCountUseCase = () => setBadgeCount;
