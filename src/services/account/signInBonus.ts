import { SIGN_IN_BONUS_POINTS } from '@/constants/economy';
import { getAuth, getIdToken, getIdTokenResult } from '@/platform/firebase/auth';
import type { SignInBonusReceipt } from '@/rules/account/functions';
import { ApiError, callFunction } from '@/services/api';

import { assertCurrent, isOwnerChanged, whileCurrent, type AccountScope } from './accountScope';

type FailureCode = 'SIGN_IN_BONUS_CLAIM_PENDING' | 'SIGN_IN_BONUS_RECEIPT_INVALID';

export class SignInBonusClaimFailure extends Error {
  constructor(
    code: FailureCode,
    /** Whether it is worth trying again soon. */
    readonly retryable: boolean,
  ) {
    super(code);
  }
}

const LINKED = ['google.com', 'apple.com'];
/** The back end has understood the claim and refused it. */
const REFUSALS: unknown[] = [
  'functions/failed-precondition',
  'functions/permission-denied',
  'functions/unauthenticated',
  'functions/invalid-argument',
];

export async function claimSignInBonus(account: AccountScope): Promise<SignInBonusReceipt> {
  assertCurrent(account);
  const user = getAuth().currentUser!;
  try {
    return await whileCurrent(account, async () => {
      const { signInProvider } = await getIdTokenResult(user);
      assertCurrent(account);
      // A token from before the link doesn't tell the back end of it.
      if (!LINKED.includes(signInProvider ?? '')) await getIdToken(user, true);
      assertCurrent(account);
      const claim = { expectedUid: account.userId };
      return readReceipt(await callFunction(account, 'onCallClaimSignInBonusV2', claim, { timeout: 30_000 }));
    });
  } catch (error) {
    if (isOwnerChanged(error) || error instanceof SignInBonusClaimFailure) throw error;
    const isRefused = error instanceof ApiError && REFUSALS.includes(error.status);
    throw new SignInBonusClaimFailure('SIGN_IN_BONUS_CLAIM_PENDING', !isRefused);
  }
}

function readReceipt(answer: unknown): SignInBonusReceipt {
  const { claimed, amount, newPoints } = (answer ?? {}) as SignInBonusReceipt;
  const isValid =
    typeof claimed === 'boolean' &&
    amount === (claimed ? SIGN_IN_BONUS_POINTS : 0) &&
    Number.isSafeInteger(newPoints) &&
    newPoints >= 0;
  if (!isValid) throw new SignInBonusClaimFailure('SIGN_IN_BONUS_RECEIPT_INVALID', false);
  return { claimed, amount, newPoints };
}
