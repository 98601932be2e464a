import { getFunctions, httpsCallable } from '@/platform/firebase/functions';
import type { ChatFunctions } from '@/rules/chat/functions';
import type { AnswerOf, RequestOf } from '@/rules/shared/declaredFunctions';

/** Calls a function of the chat; the fields that a test says nothing of are those of an ordinary chat. */
export async function callChat<Name extends keyof ChatFunctions>(
  name: Name,
  data: Partial<RequestOf<ChatFunctions[Name]>>,
): Promise<AnswerOf<ChatFunctions[Name]>> {
  const usual = { aiResponseLanguage: 'en', history: [], enableVoice: false };
  return (await httpsCallable(getFunctions(), name)({ ...usual, ...data })).data as AnswerOf<
    ChatFunctions[Name]
  >;
}
