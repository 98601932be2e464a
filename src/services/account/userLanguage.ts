import type { LanguageCode } from '@/constants/languages';
import { resolveDeviceLanguage } from '@/i18n/deviceLanguage';

import { assertCurrent, type AccountScope } from './accountOwner';
import { captureOwner } from './currentOwner';

/** The language in which the characters answer: the device's, as it was when the account was prepared. */
export class UserLanguageService {
  private static instance?: UserLanguageService;

  private cached: { language: LanguageCode; scope: AccountScope } | null = null;
  /** Rises when the account is reset, which ends every scope captured before. */
  private generation = 0;

  static getInstance(): UserLanguageService {
    return (this.instance ??= new UserLanguageService());
  }

  captureCacheScope(uid: string, scope?: AccountScope): AccountScope {
    const { generation } = this;
    const owner = captureOwner(uid, scope);
    return { userId: uid, isCurrent: () => this.generation === generation && owner.isCurrent() };
  }

  getDeviceLanguage = resolveDeviceLanguage;

  getLanguageSync(): LanguageCode {
    return this.cached?.scope.isCurrent() ? this.cached.language : resolveDeviceLanguage();
  }

  /** Takes a scope of `captureCacheScope`, under which the language holds. */
  updateCache(language: LanguageCode, scope: AccountScope): void {
    assertCurrent(scope.isCurrent);
    this.cached = { language, scope };
  }

  clearCache(): void {
    this.generation += 1;
    this.cached = null;
  }
}
