import { ready, server } from '@/backend/engine/server';
import { getAuth, signInAnonymously, signOut } from '@/platform/firebase/auth';
import * as firestore from '@/platform/firebase/firestore';
import type { UserProfile } from '@/rules/account/user';
import { currentAccount, OWNER_CHANGED, type AccountScope } from '@/services/account/accountScope';
import { readAdminStatus } from '@/services/account/adminStatus';
import { readProfile, saveProfile } from '@/services/account/profile';
import { UserLanguageService } from '@/services/account/userLanguage';

const { doc, getDoc, getFirestore } = firestore;
const empty: UserProfile = { name: '', gender: '', age: '', job: '', hobbies: '', description: '' };
let account: AccountScope;

const stored = async () => (await getDoc(doc(getFirestore(), 'users', account.userId))).data();

beforeEach(async () => {
  await signOut(getAuth());
  await signInAnonymously(getAuth());
  account = currentAccount()!;
});

describe('the profile', () => {
  test('keeps the answers as given, and tells the declined ones as none', async () => {
    expect(await readProfile(account)).toEqual(empty);
    const answers = { ...empty, name: 'Ann', gender: ' Prefer NOT to say ', age: '20s', job: 'baker' };
    const told = { ...answers, gender: '' };
    expect(await saveProfile(account, answers)).toEqual(told);
    expect(await stored()).toEqual(answers);

    await saveProfile(account, { ...answers, job: undefined } as unknown as UserProfile);
    expect(await readProfile(account)).toEqual(told);
  });

  test.each([
    ['load', 'getDoc', () => readProfile(account)],
    ['save', 'setDoc', () => saveProfile(account, { ...empty, name: 'Ann' })],
  ] as const)('a %s ends when the account changes in the middle', async (_name, step, start) => {
    jest.spyOn(firestore, step).mockImplementationOnce(() => signOut(getAuth()) as Promise<never>);
    await expect(start()).rejects.toThrow(OWNER_CHANGED);
  });

  test('a refused write is a failure to save', async () => {
    const refused = { ...empty, hasReceivedInitialPoints: true };
    await expect(saveProfile(account, refused)).rejects.toThrow('Failed to save profile');
  });
});

test('the characters answer in the language of the prepared account until it is reset', async () => {
  const language = UserLanguageService.getInstance();
  language.updateCache(account, 'fr');
  expect(language.getLanguageSync()).toBe('fr');
  language.clearCache();
  expect(language.getLanguageSync()).toBe(language.getDeviceLanguage());

  language.updateCache(account, 'fr');
  await signOut(getAuth());
  expect(language.getLanguageSync()).toBe(language.getDeviceLanguage());
  expect(() => language.updateCache(account, 'fr')).toThrow(OWNER_CHANGED);
});

test.each([
  [{ role: 'admin' }, true],
  [{ role: 'helper' }, false],
  [undefined, false],
])('with the record %j the user is an administrator: %s', async (record, isAdmin) => {
  await ready();
  if (record) server.change(({ documents }) => documents.set(`admins/${account.userId}`, record));
  expect(await readAdminStatus(account)).toBe(isAdmin);
});
