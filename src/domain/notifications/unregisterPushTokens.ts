import type { AccountScope } from '@/services/account/accountScope';
import { unregisterPushTokens } from '@/services/notifications/pushRegistration';

import { getManageNotificationPermissionUseCase } from './manageNotificationPermission';

/** Before the user signs out. */
export class UnregisterPushTokensUseCase {
  execute(account: AccountScope): Promise<void> {
    getManageNotificationPermissionUseCase().endRegistrations();
    return unregisterPushTokens(account);
  }
}

let unregister: UnregisterPushTokensUseCase | undefined;
export const getUnregisterPushTokensUseCase = () => (unregister ??= new UnregisterPushTokensUseCase());
