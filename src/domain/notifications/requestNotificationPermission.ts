import { assertCurrent, isOwnerChanged, type AccountScope } from '@/services/account/accountOwner';
import { requestPermission, type PermissionAnswer } from '@/services/notifications/permission';
import { logger } from '@/services/shared/logger';

import type { ManageNotificationPermissionUseCase } from './manageNotificationPermission';

type RegistrationStatus = 'registered' | 'skipped' | 'failed';

/** Asks the user, and registers the device after a yes. */
export class RequestNotificationPermissionUseCase {
  constructor(private readonly notifications: ManageNotificationPermissionUseCase) {}

  async execute(scope: AccountScope): Promise<PermissionAnswer & { registrationStatus: RegistrationStatus }> {
    const answer = await requestPermission(scope);
    return { ...answer, registrationStatus: answer.granted ? await this.register(scope) : 'skipped' };
  }

  private async register(scope: AccountScope): Promise<RegistrationStatus> {
    try {
      return (await this.notifications.register(scope)) ? 'registered' : 'skipped';
    } catch (error) {
      assertCurrent(scope.isCurrent);
      if (isOwnerChanged(error)) return 'skipped'; // a newer registration has taken over
      logger.error('NOTIFICATION_REGISTRATION_FAILED', error);
      return 'failed';
    }
  }
}
