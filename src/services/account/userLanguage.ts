import type { LanguageCode } from '@/constants/languages';
import { resolveDeviceLanguage } from '@/i18n/deviceLanguage';

import { assertCurrent, type AccountScope } from './accountScope';

/** The language in which the characters answer: the device's, as it was when the account was prepared. */
export class UserLanguageService {
  private static instance?: UserLanguageService;

  private cached: { language: LanguageCode; account: AccountScope } | null = null;

  static getInstance(): UserLanguageService {
    return (this.instance ??= new UserLanguageService());
  }

  getDeviceLanguage = resolveDeviceLanguage;

  getLanguageSync(): LanguageCode {
    return this.cached?.account.isCurrent() ? this.cached.language : resolveDeviceLanguage();
  }

  /** It holds as long as the account does. */
  updateCache(account: AccountScope, language: LanguageCode): void {
    assertCurrent(account);
    this.cached = { language, account };
  }

  clearCache(): void {
    this.cached = null;
  }
}
