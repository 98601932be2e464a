import type { AccountScope } from '@/services/account/accountOwner';
import type { UserSessionResetRepository } from '@/services/account/sessionReset';

/** Before a user leaves: nothing of them is shown or reported any more. */
export class ResetUserSessionUseCase {
  constructor(private readonly repository: UserSessionResetRepository) {}

  async execute(onReset: () => void = () => {}, given?: AccountScope): Promise<void> {
    const scope = this.repository.capture(given);
    this.repository.resetLocal(scope, onReset);
    await this.repository.resetAnalytics(scope);
  }
}
