import type { AccountInitializationOwnerRepository, Check } from '@/services/account/accountOwner';

/** Tells whether what a notification brings is still for the signed-in user, also after a renewal of their record. */
export class CaptureNotificationOwnerUseCase {
  constructor(private readonly owner: AccountInitializationOwnerRepository) {}

  execute(userId: string, check: Check): Check {
    return this.owner.captureSession(userId, check).isCurrent;
  }
}
