import { createProviderAccount, providerToken } from '@/backend/engine/providerAccounts';
import {
  getAuth,
  GoogleAuthProvider,
  linkWithCredential,
  signInAnonymously,
  signInWithCredential,
  signOut,
  type User,
} from '@/platform/firebase/auth';
import { get, getDatabase, ref } from '@/platform/firebase/database';
import * as firestore from '@/platform/firebase/firestore';
import { currentAccount, OWNER_CHANGED, type AccountScope } from '@/services/account/accountScope';
import { UserDocumentCache } from '@/services/account/userDocumentCache';
import { UserRepository, type EnsureUserDocumentInput } from '@/services/account/userRepository';
import { getFirebaseCallAuditReport, resetFirebaseCallAudit } from '@/services/api/callAudit';

const { doc, getDoc, getFirestore, setDoc } = firestore;
const cache = UserDocumentCache.getInstance();
const users = UserRepository.getInstance();
let user: User;
let account: AccountScope;

const document = () => doc(getFirestore(), 'users', user.uid);
const stored = async () => (await getDoc(document())).data();
const switchUser = async () => {
  await signOut(getAuth());
  return (await signInAnonymously(getAuth())).user;
};
const callsOf = (caller: string) =>
  getFirebaseCallAuditReport().byCaller.find((calls) => calls.caller === caller)?.count ?? 0;

beforeEach(async () => {
  user = await switchUser();
  account = currentAccount()!;
  resetFirebaseCallAudit();
});

describe('reading the document', () => {
  const reads = () => callsOf('UserDocumentCache.get');

  test('costs one read for everybody, until the document is written or the session ends', async () => {
    expect(await Promise.all([cache.get(user.uid), cache.getField(user.uid, 'name')])).toEqual([
      null,
      undefined,
    ]);
    expect(reads()).toBe(1);
    await setDoc(document(), { name: 'Ann' });
    expect(await cache.get(user.uid)).toBeNull();
    cache.invalidate(user.uid);
    expect(await cache.getField(user.uid, 'name')).toBe('Ann');
    expect(reads()).toBe(2);

    const google = GoogleAuthProvider.credential(
      providerToken(await createProviderAccount('google.com', {})),
    );
    await linkWithCredential(user, google);
    await cache.get(user.uid);
    expect(reads()).toBe(2);
    await signOut(getAuth());
    await signInWithCredential(getAuth(), google);
    await cache.get(user.uid);
    expect(reads()).toBe(3);
  });

  test('begins once more when the document was written meanwhile', async () => {
    await setDoc(document(), { name: 'Ann' });
    const reading = cache.get(user.uid);
    await null;
    await null; // the read is under way
    cache.invalidate(user.uid);
    expect(await reading).toEqual({ name: 'Ann' });
    expect(reads()).toBe(2);
  });

  test('gives nobody the data of another user', async () => {
    await expect(cache.get('another')).rejects.toThrow(OWNER_CHANGED);
    expect(reads()).toBe(0);
    jest.spyOn(firestore, 'getDoc').mockImplementationOnce(async (reference) => {
      await switchUser();
      return getDoc(reference);
    });
    await expect(cache.get(user.uid)).rejects.toThrow(OWNER_CHANGED);
  });
});

describe('ensuring the document', () => {
  const transactions = () => callsOf('UserRepository.ensureDocument');
  const input = (changes?: Partial<EnsureUserDocumentInput>): EnsureUserDocumentInput => ({
    displayName: '',
    email: null,
    photoURL: null,
    isAnonymous: true,
    providers: [],
    aiResponseLanguage: 'en',
    ...changes,
  });

  test('makes a new one with the safe filter on, and later changes only what the sign-in tells', async () => {
    expect(await users.ensureDocument(account, input())).toEqual({ isNewUser: true });
    const first = await stored();
    expect(first).toMatchObject({
      createdAt: expect.any(Number),
      preferences: { safeFilterEnabled: true },
      displayName: null,
      settings: { aiResponseLanguage: 'en' },
    });
    expect((await get(ref(getDatabase(), `users/${user.uid}/lastActivityTimestamp`))).val()).toBeGreaterThan(
      0,
    );

    const choices = { settings: { theme: 'calm' }, preferences: { safeFilterEnabled: false }, job: 'baker' };
    await setDoc(document(), choices, { merge: true });
    const change = { displayName: 'Ann', providers: ['google.com'], aiResponseLanguage: 'ja' };
    expect(await users.ensureDocument(account, input(change))).toEqual({ isNewUser: false });
    expect(await stored()).toMatchObject({
      ...choices,
      createdAt: first!.createdAt,
      displayName: 'Ann',
      providers: ['google.com'],
      settings: { theme: 'calm', aiResponseLanguage: 'ja' },
    });
  });

  test('adds to a document that something else wrote first', async () => {
    await setDoc(document(), { consecutiveLogins: 1, preferences: { notifications: true } });
    await users.ensureDocument(account, input());
    expect(await stored()).toMatchObject({
      createdAt: expect.any(Number),
      preferences: { notifications: true, safeFilterEnabled: true },
    });
  });

  test('is done once for the same wish, and one after another for others', async () => {
    const ensure = (changes?: Partial<EnsureUserDocumentInput>) =>
      users.ensureDocument(account, input(changes));
    await Promise.all([ensure(), ensure()]);
    await ensure();
    expect(transactions()).toBe(1);
    const results = await Promise.all([ensure({ displayName: 'Ann' }), ensure({ displayName: 'Bea' })]);
    expect(results).toEqual([{ isNewUser: false }, { isNewUser: false }]);
    expect(transactions()).toBe(3);
    expect(await stored()).toMatchObject({ displayName: 'Bea' });
  });

  test('writes nothing once the account has changed, and begins anew after a failure', async () => {
    let current = true;
    const one: AccountScope = { ...account, isCurrent: () => current };
    const attempt = users.ensureDocument(one, input());
    current = false;
    await expect(attempt).rejects.toThrow(OWNER_CHANGED);
    expect(await stored()).toBeUndefined();
    current = true;
    expect(await users.ensureDocument(one, input())).toEqual({ isNewUser: true });
  });

  test('is seen by those who read the document before', async () => {
    expect(await cache.get(user.uid)).toBeNull();
    await users.ensureDocument(account, input());
    expect(await cache.getField(user.uid, 'isAnonymous')).toBe(true);
  });
});

test('an agreement to the sharing of data is kept beside the earlier ones', async () => {
  await setDoc(document(), { consent: { other: true } });
  await users.recordAiConsent(account, '2026-09');
  expect(await stored()).toEqual({
    consent: { other: true, aiDataSharing: { version: '2026-09', agreedAt: expect.any(Number) } },
  });
});
