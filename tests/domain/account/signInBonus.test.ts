import { createProviderAccount, providerToken } from '@/backend/engine/providerAccounts';
import { account } from '@/backend/functions/account';
import { FunctionError, type Callable } from '@/backend/functions/types';
import { PrepareSignInBonusUseCase, RecoverSignInBonusUseCase } from '@/domain/account/signInBonus';
import { deviceStorage } from '@/platform/deviceStorage';
import {
  getAuth,
  GoogleAuthProvider,
  linkWithCredential,
  signInAnonymously,
  signOut,
} from '@/platform/firebase/auth';
import { get, getDatabase, ref } from '@/platform/firebase/database';
import { currentAccount, OWNER_CHANGED, type AccountScope } from '@/services/account/accountScope';
import { claimSignInBonus } from '@/services/account/signInBonus';
import { followBonusJournal } from '@/services/account/signInBonusJournal';

const CLAIM = 'onCallClaimSignInBonusV2';
const grant = account.callable![CLAIM]!;
let backEnd: jest.MockedFunction<Callable>;
let uid: string;
let scope: AccountScope;
let prepare: PrepareSignInBonusUseCase;
let recover: RecoverSignInBonusUseCase;

/** As the app has them after a start. */
function start() {
  prepare = new PrepareSignInBonusUseCase();
  recover = new RecoverSignInBonusUseCase();
}

async function link() {
  const google = await createProviderAccount('google.com', {});
  await linkWithCredential(getAuth().currentUser!, GoogleAuthProvider.credential(providerToken(google)));
}

const balance = async () => (await get(ref(getDatabase(), `users/${uid}/points`))).val();
const entry = () => `kovani:sign-in-bonus:v1:${uid}`;

beforeEach(async () => {
  account.callable![CLAIM] = backEnd = jest.fn(grant);
  await signOut(getAuth());
  uid = (await signInAnonymously(getAuth())).user.uid;
  scope = currentAccount()!;
  start();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});
afterAll(() => {
  account.callable![CLAIM] = grant;
});

test('a bonus that was noted before the link is claimed after it, also when the app was closed in between', async () => {
  await prepare.execute(scope);
  expect(await recover.execute(scope)).toBeUndefined();
  expect(backEnd).not.toHaveBeenCalled();
  await link();
  start();
  expect(await recover.execute(scope)).toMatchObject({ claimed: true });
});

test('a linked account is granted the bonus once, and the device asks no more', async () => {
  const heard = jest.fn();
  const stop = followBonusJournal(heard);
  expect(await recover.execute(scope)).toBeUndefined();
  await link();
  await prepare.execute(scope);
  expect(heard).toHaveBeenCalledTimes(1);
  await prepare.execute(scope);
  stop();

  const receipt = { claimed: true, amount: 300, newPoints: 300 };
  const claims = [recover.execute(scope), recover.execute(scope)];
  expect(await Promise.all(claims)).toEqual([receipt, undefined]);
  await prepare.execute(scope);
  expect(await recover.execute(scope)).toBeUndefined();
  expect(backEnd).toHaveBeenCalledTimes(1);
  expect(await balance()).toBe(300);
  const history = Object.values((await get(ref(getDatabase(), `users/${uid}/pointHistory`))).val());
  expect(history).toEqual([{ amount: 300, reason: 'signInBonus', timestamp: expect.any(Number) }]);

  // Another device knows nothing of the claim.
  await deviceStorage.removeItem(entry());
  await prepare.execute(scope);
  expect(await recover.execute(scope)).toEqual({ claimed: false, amount: 0, newPoints: 300 });
  expect(await balance()).toBe(300);
});

test('a claim that got no answer is made again after a restart', async () => {
  await link();
  await prepare.execute(scope);
  backEnd.mockImplementationOnce(() => {
    throw new FunctionError('unavailable', 'offline');
  });
  await expect(recover.execute(scope)).rejects.toMatchObject({
    message: 'SIGN_IN_BONUS_CLAIM_PENDING',
    retryable: true,
  });
  start();
  expect(await recover.execute(scope)).toMatchObject({ claimed: true });
});

test('a claim without an answer is given up after half a minute', async () => {
  await link();
  await prepare.execute(scope);
  backEnd.mockReturnValueOnce(new Promise(() => {}));
  jest.useFakeTimers();
  const claim = recover.execute(scope);
  await Promise.all([
    expect(claim).rejects.toMatchObject({ retryable: true }),
    jest.advanceTimersByTimeAsync(30_000),
  ]);
});

test('the back end refuses an account that is not linked, and a wrong user', async () => {
  await expect(claimSignInBonus(scope)).rejects.toMatchObject({ retryable: false });
  const call = { caller: { uid, provider: 'google.com', email: null, authTime: 0 }, server: {} as never };
  expect(() => grant({ expectedUid: 'another' }, call)).toThrow('ANOTHER_USER');
  expect(() => grant({}, call)).toThrow('EXPECTED_UID_MISSING');
  expect(() => grant({ expectedUid: uid }, { ...call, caller: null })).toThrow('UNAUTHENTICATED');
});

test.each([
  [{ claimed: true, amount: 299, newPoints: 299 }],
  [{ claimed: false, amount: 300, newPoints: 300 }],
  [{ claimed: true, amount: 300, newPoints: -1 }],
  [{ claimed: true, amount: 300, newPoints: 0.5 }],
  [null],
])('the answer %j settles nothing', async (answer) => {
  await link();
  await prepare.execute(scope);
  backEnd.mockReturnValueOnce(answer);
  await expect(recover.execute(scope)).rejects.toMatchObject({
    message: 'SIGN_IN_BONUS_RECEIPT_INVALID',
    retryable: false,
  });
  expect(await recover.execute(scope)).toMatchObject({ claimed: true });
});

test.each(['{', '[]', '{"schemaVersion":2,"status":"settled"}'])(
  'a damaged note (%s) is written anew, and counts as a bonus to claim',
  async (damaged) => {
    await link();
    await deviceStorage.setItem(entry(), damaged);
    await prepare.execute(scope);
    expect(JSON.parse((await deviceStorage.getItem(entry()))!)).toEqual({
      schemaVersion: 1,
      userId: uid,
      status: 'pending',
    });
    await deviceStorage.setItem(entry(), damaged);
    expect(await recover.execute(scope)).toMatchObject({ claimed: true });
    expect(await recover.execute(scope)).toBeUndefined();
  },
);

test('a bonus that can not be noted is no failure of the link, but a change of the account is told', async () => {
  const write = jest.spyOn(deviceStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
  await prepare.execute(scope);
  write.mockImplementationOnce(() => signOut(getAuth()));
  await expect(prepare.execute(scope)).rejects.toThrow(OWNER_CHANGED);
});
