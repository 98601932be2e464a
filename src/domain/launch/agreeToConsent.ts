import { isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import { markPendingConsent } from '@/services/account/pendingConsent';
import { UserRepository } from '@/services/account/userRepository';
import { markAsAgreedTo, type DueConsent } from '@/services/launch/aiConsent';
import { logger } from '@/services/shared/logger';

/** Records what the user has agreed to: now, or at the next start of this account. It never fails. */
export class AgreeToConsentUseCase {
  async execute(account: AccountScope, { version }: DueConsent): Promise<void> {
    try {
      await markAsAgreedTo(version);
    } catch (error) {
      // A full device asks again at the next start.
      logger.error('CONSENT_NOT_MARKED', error);
    }
    try {
      await UserRepository.getInstance().recordAiConsent(account, version);
    } catch (error) {
      if (!isOwnerChanged(error)) logger.warn('CONSENT_NOT_RECORDED', error);
      await markPendingConsent(account.userId, version).catch(() => logger.error('CONSENT_NOT_KEPT'));
    }
  }
}

let agree: AgreeToConsentUseCase | undefined;
export const getAgreeToConsentUseCase = () => (agree ??= new AgreeToConsentUseCase());
