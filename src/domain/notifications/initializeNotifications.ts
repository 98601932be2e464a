import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import {
  checkPermission,
  getRequestCount,
  shouldShowPermissionModal,
} from '@/services/notifications/permission';
import { FirstLaunchService } from '@/services/shell/firstLaunch';

export interface NotificationStart {
  isEnabled: boolean;
  showModal: boolean;
  requestCount: number;
}

/** Learns at the start whether notifications are allowed, and whether it is time to ask. */
export class InitializeNotificationsUseCase {
  async execute(account: AccountScope): Promise<NotificationStart> {
    const isEnabled = await whileCurrent(account, checkPermission);
    const launches = FirstLaunchService.getInstance();
    const launchCount = await whileCurrent(account, () => launches.getLaunchCount());
    const showModal = !isEnabled && (await shouldShowPermissionModal(account, launchCount));
    return { isEnabled, showModal, requestCount: await whileCurrent(account, getRequestCount) };
  }
}

let initialize: InitializeNotificationsUseCase | undefined;
export const getInitializeNotificationsUseCase = () => (initialize ??= new InitializeNotificationsUseCase());
