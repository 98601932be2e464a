import { ready, server } from '@/backend/engine/server';
import { getAuth, signInAnonymously, signOut } from '@/platform/firebase/auth';
import { doc, getDoc, getFirestore } from '@/platform/firebase/firestore';
import type { UserProfile } from '@/rules/account/user';
import {
  AccountInitializationOwnerRepository,
  OWNER_CHANGED,
  type AccountScope,
} from '@/services/account/accountOwner';
import { AdminStatusRepository } from '@/services/account/adminStatus';
import { ProfileRepository } from '@/services/account/profile';
import { UserLanguageService } from '@/services/account/userLanguage';

const profiles = ProfileRepository.getInstance();
const owners = new AccountInitializationOwnerRepository();
const empty: UserProfile = { name: '', gender: '', age: '', job: '', hobbies: '', description: '' };
let uid: string;
let scope: AccountScope;

const stored = async () => (await getDoc(doc(getFirestore(), 'users', uid))).data();

beforeEach(async () => {
  await signOut(getAuth());
  uid = (await signInAnonymously(getAuth())).user.uid;
  scope = owners.capture(uid, () => true);
});

describe('the profile', () => {
  test('keeps the answers as given, and tells the declined ones as none', async () => {
    expect(await profiles.getUserProfile(uid, scope)).toEqual(empty);
    const answers = { ...empty, name: 'Ann', gender: ' Prefer NOT to say ', age: '20s', job: 'baker' };
    const told = { ...answers, gender: '' };
    expect(await profiles.saveUserProfile(answers, uid, scope)).toEqual(told);
    expect(await stored()).toEqual(answers);

    await profiles.saveUserProfile({ ...answers, job: undefined } as unknown as UserProfile);
    expect(await profiles.getUserProfile()).toEqual(told);
  });

  test('belongs to the signed-in user alone', async () => {
    await expect(profiles.getUserProfile('another')).rejects.toThrow('User not authenticated');
    await expect(profiles.saveUserProfile(empty, 'another', scope)).rejects.toThrow('User not authenticated');
    await signOut(getAuth());
    await expect(profiles.getUserProfile()).rejects.toThrow('User not authenticated');
  });

  test.each([
    ['load', () => profiles.getUserProfile(uid, scope)],
    ['save', () => profiles.saveUserProfile({ ...empty, name: 'Ann' }, uid, scope)],
  ])('a %s ends when the account changes in the middle', async (_name, start) => {
    await Promise.all([expect(start()).rejects.toThrow(OWNER_CHANGED), signOut(getAuth())]);
  });

  test('a refused write is a failure to save', async () => {
    const refused = { ...empty, hasReceivedInitialPoints: true };
    await expect(profiles.saveUserProfile(refused)).rejects.toThrow('Failed to save profile');
  });
});

test('the characters answer in the language of the prepared account until it is reset', async () => {
  const language = UserLanguageService.getInstance();
  const prepare = () => {
    const cacheScope = language.captureCacheScope(uid, scope);
    language.updateCache('fr', cacheScope);
    return cacheScope;
  };
  const cacheScope = prepare();
  expect(language.getLanguageSync()).toBe('fr');
  language.clearCache();
  expect(language.getLanguageSync()).toBe(language.getDeviceLanguage());
  expect(() => language.updateCache('fr', cacheScope)).toThrow(OWNER_CHANGED);

  prepare();
  await signOut(getAuth());
  expect(language.getLanguageSync()).toBe(language.getDeviceLanguage());
});

test.each([
  [{ role: 'admin' }, true],
  [{ role: 'helper' }, false],
  [undefined, false],
])('with the record %j the user is an administrator: %s', async (record, isAdmin) => {
  await ready();
  if (record) server.change(({ documents }) => documents.set(`admins/${uid}`, record));
  const admins = new AdminStatusRepository();
  expect(await admins.isAdmin(uid)).toBe(isAdmin);
  expect(await admins.isAdmin('')).toBe(false);
});
