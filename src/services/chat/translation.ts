import type { LanguageCode } from '@/constants/languages';
import type { ChatFunctions } from '@/rules/chat/functions';
import { buildTranslationInstruction } from '@/rules/chat/translation';
import { assertCurrent, type AccountScope } from '@/services/account/accountScope';
import { createCloudFunctionsClient } from '@/services/api';

const functions = createCloudFunctionsClient<ChatFunctions>();

/** Empty when the back end has no translation. */
export async function translate(
  account: AccountScope,
  text: string,
  language: LanguageCode,
): Promise<string> {
  const request = { text, systemInstruction: buildTranslationInstruction(language) };
  const answer = await functions.call('onCallChatTranslate', request, {
    assertCurrent: () => assertCurrent(account),
  });
  return answer?.text ?? '';
}
