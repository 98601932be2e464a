import { canNotify } from '@/platform/notifications';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import {
  checkPermission,
  getRequestCount,
  shouldShowPermissionModal,
} from '@/services/notifications/permission';
import { areSwitchedOff } from '@/services/notifications/pushRegistration';
import { FirstLaunchService } from '@/services/shell/firstLaunch';

export interface NotificationStart {
  isEnabled: boolean;
  showModal: boolean;
  requestCount: number;
}

/** Learns at the start whether notifications are on, and whether it is time to ask for them. */
export class InitializeNotificationsUseCase {
  async execute(account: AccountScope): Promise<NotificationStart> {
    const isAllowed = await whileCurrent(account, checkPermission);
    const isEnabled = isAllowed && !(await areSwitchedOff(account));
    const launches = FirstLaunchService.getInstance();
    const launchCount = await whileCurrent(account, () => launches.getLaunchCount());
    const showModal = canNotify() && !isAllowed && (await shouldShowPermissionModal(account, launchCount));
    return { isEnabled, showModal, requestCount: await whileCurrent(account, getRequestCount) };
  }
}

let initialize: InitializeNotificationsUseCase | undefined;
export const getInitializeNotificationsUseCase = () => (initialize ??= new InitializeNotificationsUseCase());
