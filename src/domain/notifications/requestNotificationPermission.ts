import { assertCurrent, isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import { requestPermission, type PermissionAnswer } from '@/services/notifications/permission';
import { logger } from '@/services/shared/logger';

import { getManageNotificationPermissionUseCase } from './manageNotificationPermission';

type RegistrationStatus = 'registered' | 'skipped' | 'failed';

/** Asks the user, and registers the device after a yes. */
export class RequestNotificationPermissionUseCase {
  async execute(
    account: AccountScope,
  ): Promise<PermissionAnswer & { registrationStatus: RegistrationStatus }> {
    const answer = await requestPermission(account);
    return { ...answer, registrationStatus: answer.granted ? await register(account) : 'skipped' };
  }
}

async function register(account: AccountScope): Promise<RegistrationStatus> {
  try {
    const isRegistered = await getManageNotificationPermissionUseCase().execute(account, true);
    return isRegistered ? 'registered' : 'skipped';
  } catch (error) {
    assertCurrent(account);
    if (isOwnerChanged(error)) return 'skipped'; // a newer registration has taken over
    logger.error('NOTIFICATION_REGISTRATION_FAILED', error);
    return 'failed';
  }
}

let request: RequestNotificationPermissionUseCase | undefined;
export const getRequestNotificationPermissionUseCase = () =>
  (request ??= new RequestNotificationPermissionUseCase());
