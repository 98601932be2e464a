import { getAuth, signInAnonymously, signOut } from '@/platform/firebase/auth';
import {
  AccountInitializationOwnerRepository,
  assertAccountInitializationCurrent,
  OWNER_CHANGED,
  whileCurrent,
} from '@/services/account/accountOwner';
import { releaseSessionResources } from '@/services/account/sessionResources';

const always = () => true;
let owner: AccountInitializationOwnerRepository;
let uid: string;

beforeEach(async () => {
  await signOut(getAuth());
  uid = (await signInAnonymously(getAuth())).user.uid;
  owner = new AccountInitializationOwnerRepository();
});

const captures = () => ({
  strict: owner.capture(uid, always).isCurrent,
  session: owner.captureSession(uid, always).isCurrent,
  lifetime: owner.captureLifetime(always),
});
const standing = (taken: ReturnType<typeof captures>) =>
  Object.entries(taken).flatMap(([name, check]) => (check() ? [name] : []));

test('all captures hold while nothing changes, also when the token is renewed', async () => {
  const changed = jest.fn();
  const stop = owner.subscribe(changed);
  const taken = captures();
  await getAuth().currentUser!.getIdToken(true);
  expect(standing(taken)).toEqual(['strict', 'session', 'lifetime']);
  expect(changed).not.toHaveBeenCalled();
  stop();
});

test('another user, or the release of the session, ends every capture for good', async () => {
  const stop = owner.subscribe(() => undefined);
  const beforeRelease = captures();
  releaseSessionResources(uid);
  expect(standing(beforeRelease)).toEqual([]);

  const beforeSwitch = captures();
  await signOut(getAuth());
  await signInAnonymously(getAuth());
  expect(standing(beforeSwitch)).toEqual([]);
  stop();
});

test('nobody signed in owns nothing, and a capture for another user never holds', async () => {
  expect(owner.capture('someone-else', always).isCurrent()).toBe(false);
  expect(owner.captureSession('someone-else', always).isCurrent()).toBe(false);
  await signOut(getAuth());
  expect(owner.capture('', always).isCurrent()).toBe(false);
});

test('a new action ends the one before it, whose end leaves the new one alone', () => {
  const first = owner.beginAction(always);
  const second = owner.beginAction(always);
  expect([first.isCurrent(), second.isCurrent()]).toEqual([false, true]);
  first.finish();
  expect(second.isCurrent()).toBe(true);
  second.finish();
  expect(second.isCurrent()).toBe(false);
  expect(() => owner.beginAction(() => false)).toThrow(OWNER_CHANGED);
});

test('a scope is asserted for its own user; work without a scope runs unguarded', () => {
  const scope = owner.capture(uid, always);
  expect(() => assertAccountInitializationCurrent(undefined, 'anybody')).not.toThrow();
  expect(() => assertAccountInitializationCurrent(scope, uid)).not.toThrow();
  expect(() => assertAccountInitializationCurrent(scope, 'another')).toThrow(OWNER_CHANGED);
});

test.each([
  ['result', () => Promise.resolve('late')],
  ['failure', () => Promise.reject(new Error('late'))],
])('the %s of work is dropped when the account changed meanwhile', async (_case, work) => {
  let current = true;
  const outcome = whileCurrent(() => current, work);
  current = false;
  await expect(outcome).rejects.toThrow(OWNER_CHANGED);
});
