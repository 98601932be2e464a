import type { LanguageCode } from '@/constants/languages';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { translate } from '@/services/chat/translation';

interface Request {
  text: string;
  targetLanguage: LanguageCode;
}

const MOST_KEPT = 200;

/** Translates what characters write. The same text is asked for once, by however many places of a screen. */
export class TranslateTextUseCase {
  /** The newest ones, as long as the app runs and the account is signed in. */
  private readonly kept = new WeakMap<AccountScope, Map<string, Promise<string>>>();

  /** Empty when there is nothing to translate, or no translation. */
  async execute(account: AccountScope, { text, targetLanguage }: Request): Promise<string> {
    if (!text.trim()) return '';
    const kept = this.kept.get(account) ?? new Map<string, Promise<string>>();
    this.kept.set(account, kept);

    const key = `${targetLanguage}:${text}`;
    const known = kept.get(key);
    if (known) return known;
    const translation = whileCurrent(account, () => translate(account, text, targetLanguage));
    kept.set(key, translation);
    if (kept.size > MOST_KEPT) kept.delete(kept.keys().next().value!);
    const forget = () => {
      if (kept.get(key) === translation) kept.delete(key);
    };
    translation.then((translated) => translated || forget(), forget);
    return translation;
  }
}

let translateText: TranslateTextUseCase | undefined;
export const getTranslateTextUseCase = () => (translateText ??= new TranslateTextUseCase());
