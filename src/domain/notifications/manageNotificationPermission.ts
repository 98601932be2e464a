import type { StoredNotification } from '@/rules/notifications/storedNotification';
import {
  assertCurrent,
  whileCurrent,
  type AccountInitializationOwnerRepository,
  type AccountScope,
  type Check,
} from '@/services/account/accountOwner';
import {
  clearPendingNotifications,
  getPendingNotifications,
  markNotificationAsRead,
} from '@/services/notifications/pendingNotifications';
import { checkPermission } from '@/services/notifications/permission';
import { registerDevice, switchNotifications } from '@/services/notifications/pushRegistration';

/** Everything about the signed-in user's notifications. Of several registrations the newest goes on. */
export class ManageNotificationPermissionUseCase {
  private latest: object = {};
  /** The latest registration that a scope knows of. */
  private readonly seen = new WeakMap<AccountScope, object>();

  constructor(private readonly owner: AccountInitializationOwnerRepository) {}

  capture(userId: string, check: Check): AccountScope {
    const scope = this.owner.capture(userId, check);
    this.seen.set(scope, this.latest);
    return scope;
  }

  checkPermission({ isCurrent }: AccountScope): Promise<boolean> {
    return whileCurrent(isCurrent, checkPermission);
  }

  /** For the start of the app and of an account, which may coincide: one that comes too late leaves it at that. */
  async setupNotifications(scope: AccountScope): Promise<boolean> {
    assertCurrent(() => (this.seen.get(scope) ?? this.latest) === this.latest);
    return this.register(scope);
  }

  /** For the user's own decision. */
  async register(scope: AccountScope): Promise<boolean> {
    return registerDevice(this.supersede(scope));
  }

  async disable(scope: AccountScope): Promise<void> {
    await switchNotifications(this.supersede(scope), false);
  }

  endRegistrations(): void {
    this.latest = {};
  }

  async pending({ userId, isCurrent }: AccountScope): Promise<StoredNotification[]> {
    const notifications = await whileCurrent(isCurrent, getPendingNotifications);
    return notifications.filter((notification) => notification.userId === userId);
  }

  markRead(scope: AccountScope, id: string): Promise<void> {
    return markNotificationAsRead(id, scope);
  }

  clear(scope: AccountScope): Promise<void> {
    return clearPendingNotifications(scope);
  }

  private supersede(scope: AccountScope): AccountScope {
    assertCurrent(scope.isCurrent);
    const registration = {};
    this.latest = registration;
    this.seen.set(scope, registration);
    return {
      userId: scope.userId,
      isCurrent: () => this.latest === registration && scope.isCurrent(),
    };
  }
}
