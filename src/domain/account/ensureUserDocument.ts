import type { User } from '@/platform/firebase/auth';
import { whileCurrent, type AccountScope } from '@/services/account/accountOwner';
import type { UserLanguageService } from '@/services/account/userLanguage';
import type { EnsureUserDocumentResult, UserRepository } from '@/services/account/userRepository';

import type { AuthMigrationPort } from './transfer/port';

/** Makes sure of the signed-in user's document. A transfer of the account comes to its end first. */
export class EnsureUserDocumentUseCase {
  constructor(
    private readonly users: UserRepository,
    private readonly language: UserLanguageService,
    private readonly migration: Pick<AuthMigrationPort, 'reconcile'>,
  ) {}

  async execute(user: User | null, given?: AccountScope): Promise<EnsureUserDocumentResult> {
    if (!user) throw new Error('error.auth.userNotFound');
    const { uid, displayName, email, photoURL, isAnonymous, providerData } = user;
    const languageScope = this.language.captureCacheScope(uid, given);
    const scope = given ?? languageScope;
    const { isCurrent } = languageScope;
    await whileCurrent(isCurrent, () => this.migration.reconcile(uid, scope));

    const aiResponseLanguage = this.language.getDeviceLanguage();
    const providers = providerData.map(({ providerId }) => providerId);
    const input = { userId: uid, displayName, email, photoURL, isAnonymous, providers, aiResponseLanguage };
    const result = await whileCurrent(isCurrent, () => this.users.ensureDocument(input, scope));
    this.language.updateCache(aiResponseLanguage, languageScope);
    return result;
  }
}
