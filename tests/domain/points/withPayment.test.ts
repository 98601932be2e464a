import { createProviderAccount, providerToken } from '@/backend/engine/providerAccounts';
import { server } from '@/backend/engine/server';
import { redeemPayment } from '@/backend/functions/points';
import { refundOwed, withPayment } from '@/domain/points/advancePayment';
import {
  getAuth,
  GoogleAuthProvider,
  linkWithCredential,
  signInWithCredential,
  signOut,
} from '@/platform/firebase/auth';
import { NOT_PAID } from '@/rules/points/insufficientPoints';
import {
  currentAccount,
  OWNER_CHANGED,
  whileCurrent,
  type AccountScope,
} from '@/services/account/accountScope';
import { readOwedRefunds } from '@/services/points/owedRefunds';

import { signInAnew } from '../../helpers/account';
import { beOffline, storedInTree } from '../../helpers/backEnd';

const LIMIT = 60_000;

let account: AccountScope;
beforeEach(async () => {
  account = await signInAnew({ points: 100 });
});
afterEach(() => jest.restoreAllMocks());

const balance = ({ userId } = account) => storedInTree(`users/${userId}/points`);
const owed = async () => (await readOwedRefunds(account)).map(({ amount }) => amount);

/** What a function of the back end does that answers for a payment. */
const redeem = (paymentId: string) =>
  server.change((change) => {
    redeemPayment(change, account.userId, paymentId, { kind: 'turn', price: 40 });
    return 'a picture';
  });

test('what has come is paid, and what failed is given back', async () => {
  expect(await withPayment(account, { price: 40, limit: LIMIT }, redeem)).toBe('a picture');
  expect([balance(), await owed()]).toEqual([60, []]);
  const failing = withPayment(account, { price: 40, limit: LIMIT }, async () => beOffline());
  await expect(failing).rejects.toThrow('offline');
  expect([balance(), await owed()]).toEqual([60, []]);
});

test('nothing is asked for that the balance does not cover', async () => {
  const work = jest.fn();
  const lacking = withPayment(account, { price: 101, limit: LIMIT }, work);
  await expect(lacking).rejects.toMatchObject({ message: 'INSUFFICIENT_POINTS', price: 101 });
  expect([work.mock.calls.length, balance(), await owed()]).toEqual([0, 100, []]);
});

test('an answer that got lost is had for the same payment, and not given back', async () => {
  const payments: string[] = [];
  const ask = async (paymentId: string) => {
    payments.push(paymentId);
    await redeem(paymentId);
    return beOffline();
  };
  await expect(withPayment(account, { price: 40, limit: LIMIT }, ask)).rejects.toThrow('offline');
  expect([balance(), await owed()]).toEqual([60, []]);
  const find = jest.fn(async (paymentId: string) => `for ${paymentId}`);
  const [earlier] = payments;
  expect(await withPayment(account, { price: 40, limit: LIMIT, earlier }, find)).toBe(`for ${earlier}`);
  expect([find.mock.calls.length, balance()]).toEqual([1, 60]);
});

test('a payment that was given back meanwhile gives way to a new one', async () => {
  let earlier = '';
  const failing = withPayment(account, { price: 40, limit: LIMIT }, async (paymentId) => {
    earlier = paymentId;
    return beOffline();
  });
  await expect(failing).rejects.toThrow('offline');
  expect(balance()).toBe(100);
  expect(await withPayment(account, { price: 40, limit: LIMIT, earlier }, redeem)).toBe('a picture');
  await expect(redeem(earlier)).rejects.toThrow(NOT_PAID);
  expect(balance()).toBe(60);
});

test.each([
  ['answered', 60],
  ['not answered', 100],
])('left for another account while it was %s, it is so at the next visit', async (how, rest) => {
  const google = GoogleAuthProvider.credential(providerToken(await createProviderAccount('google.com', {})));
  await linkWithCredential(getAuth().currentUser!, google);
  const first = account;
  const asking = withPayment(first, { price: 40, limit: LIMIT }, (paymentId) =>
    whileCurrent(first, async () => {
      if (how === 'answered') await redeem(paymentId);
      account = await signInAnew({ points: 10 });
    }),
  );
  await expect(asking).rejects.toThrow(OWNER_CHANGED);
  expect([balance(first), balance()]).toEqual([60, 10]);

  await signOut(getAuth());
  await signInWithCredential(getAuth(), google);
  account = currentAccount()!;
  expect(account.userId).toBe(first.userId);
  // The answer may still be on its way.
  await refundOwed(account);
  expect([balance(), await owed()]).toEqual([60, [40]]);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + LIMIT + 1);
  await refundOwed(account);
  expect([balance(), await owed()]).toEqual([rest, []]);
});
