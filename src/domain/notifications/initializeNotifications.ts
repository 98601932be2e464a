import { whileCurrent, type AccountScope } from '@/services/account/accountOwner';
import type { FirstLaunchService } from '@/services/launch/firstLaunch';
import {
  checkPermission,
  getRequestCount,
  shouldShowPermissionModal,
} from '@/services/notifications/permission';

export interface NotificationStart {
  isEnabled: boolean;
  showModal: boolean;
  requestCount: number;
}

/** Learns at the start whether notifications are allowed, and whether it is time to ask. */
export class InitializeNotificationsUseCase {
  constructor(private readonly launches: Pick<FirstLaunchService, 'getLaunchCount'>) {}

  async execute(scope: AccountScope): Promise<NotificationStart> {
    const { isCurrent } = scope;
    const isEnabled = await whileCurrent(isCurrent, checkPermission);
    const launchCount = await whileCurrent(isCurrent, () => this.launches.getLaunchCount());
    const showModal = !isEnabled && (await shouldShowPermissionModal(launchCount, scope));
    return { isEnabled, showModal, requestCount: await whileCurrent(isCurrent, getRequestCount) };
  }
}
