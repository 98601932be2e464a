import { getAuth, signOut } from '@/platform/firebase/auth';
import type { AccountScope } from '@/services/account/accountScope';
import { customCharacterRepository } from '@/services/characters/customCharacterRepository';

import { signInAnew } from '../../helpers/account';
import { put, settle, stored, until } from '../../helpers/backEnd';

const { read, list, save, remove } = customCharacterRepository;
const picture = { customAvatarUrl: 'a.png', customAvatarThumbnailUrl: 'a-small.png' };
/** Speakers may have dots in their ids. */
const speaker = 'cosyvoice-v3.5-flash-1';

let account: AccountScope;
const path = () => `users/${account.userId}/customCharacters/${speaker}`;

beforeEach(async () => {
  account = await signInAnew();
});
// Its end closes what is still followed.
afterAll(() => signOut(getAuth()));

test('a customisation keeps what a later one leaves out, and an empty address removes the picture', async () => {
  expect(await read(account, speaker)).toBeNull();
  await save(account, speaker, { customName: 'Zun', ...picture });
  const first = await read(account, speaker);
  expect(first).toEqual({
    speakerId: speaker,
    customName: 'Zun',
    ...picture,
    createdAt: expect.any(Number),
    updatedAt: first!.createdAt,
  });

  await save(account, speaker, {
    customName: undefined,
    customAvatarUrl: '',
    intimacyAxes: [{ label: 'Trust' }],
  });
  expect(await read(account, speaker)).toEqual({
    speakerId: speaker,
    customName: 'Zun',
    customAvatarThumbnailUrl: 'a-small.png',
    intimacyAxes: [{ label: 'Trust' }],
    createdAt: first!.createdAt,
    updatedAt: expect.any(Number),
  });
  expect(await list(account)).toHaveLength(1);
  await remove(account, speaker);
  expect(stored(path())).toBeUndefined();
  expect(await list(account)).toEqual([]);
});

test('behaviours are replaced as a whole', async () => {
  const texts = (text: string) => ({ ja: [], en: [text], fr: [], pt: [text] });
  await save(account, speaker, { customIntimacyBehaviors: { 0: texts('a'), 1: texts('b') } });
  await save(account, speaker, { customIntimacyBehaviors: { 1: texts('c') } });
  expect((await read(account, speaker))!.customIntimacyBehaviors).toEqual({ 1: texts('c') });
});

test('a document without times was made at no time', async () => {
  await put(path(), { customName: 'Zun' });
  expect(await read(account, speaker)).toMatchObject({ createdAt: 0, updatedAt: 0 });
});

describe('the picture of a speaker', () => {
  const follow = () => {
    const seen: object[] = [];
    const failures: Error[] = [];
    const stop = customCharacterRepository.followAvatar(
      account,
      speaker,
      (avatar) => seen.push(avatar),
      (error) => failures.push(error),
    );
    return { seen, failures, stop };
  };

  test('reaches everybody who follows it, now and after every change', async () => {
    await put(path(), picture);
    const early = follow();
    await settle();
    const late = follow();
    await save(account, speaker, { customName: 'Zun' });
    await settle();
    expect([early.seen, late.seen]).toEqual([[picture], [picture]]);
    const another = { customAvatarUrl: 'b.png', customAvatarThumbnailUrl: 'b-small.png' };
    await save(account, speaker, another);
    await settle();
    early.stop();
    await remove(account, speaker);
    await settle();
    expect(early.seen).toEqual([picture, another]);
    expect(late.seen).toEqual([picture, another, {}]);
    late.stop();
  });

  test('reaches nobody after the account is over', async () => {
    const last = follow();
    await settle();
    const place = path();
    account = await signInAnew();
    await put(place, picture);
    await settle();
    expect([last.seen, last.failures]).toEqual([[{}], []]);
  });

  test('that cannot be read is reported, and read anew by the next one who asks', async () => {
    const mine = account;
    account = { ...mine, userId: 'bob' };
    const { seen, failures } = follow();
    await until(() => failures.length);
    expect([seen, failures]).toEqual([[], [expect.objectContaining({ code: 'permission-denied' })]]);
    account = mine;
    await put(path(), picture);
    const next = follow();
    await settle();
    expect(next.seen).toEqual([picture]);
    next.stop();
  });
});
