import { getFunctions, httpsCallable } from '@/platform/firebase/functions';
import type { ChatFunctions } from '@/rules/chat/functions';
import type { AnswerOf, RequestOf } from '@/rules/shared/declaredFunctions';
import { currentAccount } from '@/services/account/accountScope';
import { callFunction } from '@/services/api';

/** Pays as the app does for what is paid before it is asked, and gives the payment's id. */
export const pay = async (amount: number) =>
  (await callFunction(currentAccount()!, 'onCallSpendPoints', { amount })).paymentId;

const PAID_IN_ADVANCE = ['onCallChatRPG', 'onCallChatJapaneseLearning'];

/** Calls a function of the chat; the fields that a test says nothing of are those of an ordinary chat. */
export async function callChat<Name extends keyof ChatFunctions>(
  name: Name,
  data: Partial<RequestOf<ChatFunctions[Name]>>,
): Promise<AnswerOf<ChatFunctions[Name]>> {
  const usual = { aiResponseLanguage: 'en', history: [], enableVoice: false };
  const isToBePaid = PAID_IN_ADVANCE.includes(name) && !('paymentId' in data);
  const payment = isToBePaid && { paymentId: await pay(6) };
  return (await httpsCallable(getFunctions(), name)({ ...usual, ...payment, ...data })).data as AnswerOf<
    ChatFunctions[Name]
  >;
}
