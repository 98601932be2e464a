import { getAuth } from '@/platform/firebase/auth';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { UserLanguageService } from '@/services/account/userLanguage';
import { UserRepository, type EnsureUserDocumentResult } from '@/services/account/userRepository';

import { getReconcileAuthMigrationUseCase } from './transfer/reconcile';

/** Makes sure of the signed-in user's document. A transfer of the account comes to its end first. */
export class EnsureUserDocumentUseCase {
  async execute(account: AccountScope): Promise<EnsureUserDocumentResult> {
    await whileCurrent(account, () => getReconcileAuthMigrationUseCase().execute(account));

    const language = UserLanguageService.getInstance();
    const aiResponseLanguage = language.getDeviceLanguage();
    const { displayName, email, photoURL, isAnonymous, providerData } = getAuth().currentUser!;
    const providers = providerData.map(({ providerId }) => providerId);
    const input = { displayName, email, photoURL, isAnonymous, providers, aiResponseLanguage };
    const result = await whileCurrent(account, () =>
      UserRepository.getInstance().ensureDocument(account, input),
    );
    language.updateCache(account, aiResponseLanguage);
    return result;
  }
}

let ensureDocument: EnsureUserDocumentUseCase | undefined;
export const getEnsureUserDocumentUseCase = () => (ensureDocument ??= new EnsureUserDocumentUseCase());
