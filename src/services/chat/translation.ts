import type { LanguageCode } from '@/constants/languages';
import { buildTranslationInstruction } from '@/rules/chat/translation';
import type { AccountScope } from '@/services/account/accountScope';
import { callFunction } from '@/services/api';

/** Empty when the back end has no translation. */
export async function translate(
  account: AccountScope,
  text: string,
  language: LanguageCode,
): Promise<string> {
  const request = { text, systemInstruction: buildTranslationInstruction(language) };
  const answer = await callFunction(account, 'onCallChatTranslate', request);
  return answer?.text ?? '';
}
