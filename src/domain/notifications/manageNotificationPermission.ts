import { assertCurrent, type AccountScope } from '@/services/account/accountScope';
import {
  areSwitchedOff,
  registerDevice,
  switchNotifications,
} from '@/services/notifications/pushRegistration';

/** Whether this device gets the user's notifications. Of several changes the newest goes on. */
export class ManageNotificationPermissionUseCase {
  private latest: object = {};

  /** For the user's own decision. False where nothing can be sent to the device. */
  async execute(account: AccountScope, isWanted: boolean): Promise<boolean> {
    assertCurrent(account);
    const change = (this.latest = {});
    const isCurrent = () => this.latest === change && account.isCurrent();
    if (isWanted) return registerDevice({ ...account, isCurrent });
    await switchNotifications({ ...account, isCurrent }, false);
    return false;
  }

  /** For the start of an account: what comes back registers the device later on, unless the user wants none or has changed it meanwhile. */
  setup(account: AccountScope): () => Promise<boolean> {
    const known = this.latest;
    return async () => {
      const isUnwanted = await areSwitchedOff(account);
      assertCurrent({ isCurrent: () => this.latest === known });
      return !isUnwanted && this.execute(account, true);
    };
  }

  /** One that is under way would bring back what is taken away now. */
  endRegistrations(): void {
    this.latest = {};
  }
}

let manage: ManageNotificationPermissionUseCase | undefined;
export const getManageNotificationPermissionUseCase = () =>
  (manage ??= new ManageNotificationPermissionUseCase());
