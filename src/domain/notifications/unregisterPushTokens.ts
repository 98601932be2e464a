import { unregisterPushTokens } from '@/services/notifications/pushRegistration';

import type { ManageNotificationPermissionUseCase } from './manageNotificationPermission';

/** Before the user signs out. */
export class UnregisterPushTokensUseCase {
  constructor(private readonly notifications: ManageNotificationPermissionUseCase) {}

  execute(): Promise<void> {
    // One that is under way would bring the token back.
    this.notifications.endRegistrations();
    return unregisterPushTokens();
  }
}
