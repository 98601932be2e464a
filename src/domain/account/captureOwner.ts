import type { User } from '@/platform/firebase/auth';
import type {
  AccountAction,
  AccountInitializationOwnerRepository,
  AccountScope,
  Check,
} from '@/services/account/accountOwner';

/** Whose account an operation works for, asked of the one owner that the whole app shares. */
export class CaptureAccountInitializationOwnerUseCase {
  constructor(private readonly owners: AccountInitializationOwnerRepository) {}

  currentUser(): User | null {
    return this.owners.currentUser();
  }

  execute(userId: string, check: Check): AccountScope {
    return this.owners.capture(userId, check);
  }

  /** Outlives a renewed record of the same user. */
  session(userId: string, check: Check): AccountScope {
    return this.owners.captureSession(userId, check);
  }

  beginAction(check: Check): AccountAction {
    return this.owners.beginAction(check);
  }

  subscribe(listener: () => void): () => void {
    return this.owners.subscribe(listener);
  }
}
