import { releaseSessionResources } from '@/services/account/sessionResources';
import { CharacterAvatarRepository } from '@/services/characters/characterAvatarRepository';
import { CustomAvatarCache } from '@/services/characters/customAvatarCache';
import { CustomCharacterService } from '@/services/characters/customCharacterService';

import { put, settle, signInAnew, stored } from './device';

const service = CustomCharacterService.getInstance();
const avatars = new CharacterAvatarRepository();
const picture = { customAvatarUrl: 'a.png', customAvatarThumbnailUrl: 'a-small.png' };
/** Speakers may have dots in their ids. */
const speaker = 'cosyvoice-v3.5-flash-1';

let uid: string;
const path = () => `users/${uid}/customCharacters/${speaker}`;
const follow = () => {
  const seen: object[] = [];
  const failures: Error[] = [];
  const stop = avatars.subscribe(
    uid,
    speaker,
    (avatar) => seen.push(avatar),
    (error) => failures.push(error),
  );
  return { seen, failures, stop };
};

beforeEach(async () => {
  uid = await signInAnew();
});

test('a customisation keeps what a later one leaves out, and an empty address removes the picture', async () => {
  expect(await service.getCustomCharacter(uid, speaker)).toBeNull();
  await service.saveCustomCharacter(uid, speaker, { customName: 'Zun', ...picture });
  const first = await service.getCustomCharacter(uid, speaker);
  expect(first).toEqual({
    speakerId: speaker,
    customName: 'Zun',
    ...picture,
    createdAt: expect.any(Number),
    updatedAt: first!.createdAt,
  });

  await service.saveCustomCharacter(uid, speaker, {
    customName: undefined,
    customAvatarUrl: '',
    intimacyAxes: [{ label: 'Trust' }],
  });
  expect(await service.getCustomCharacter(uid, speaker)).toEqual({
    speakerId: speaker,
    customName: 'Zun',
    customAvatarThumbnailUrl: 'a-small.png',
    intimacyAxes: [{ label: 'Trust' }],
    createdAt: first!.createdAt,
    updatedAt: expect.any(Number),
  });
  expect(await service.getAllCustomCharacters(uid)).toHaveLength(1);
  await service.resetCustomCharacter(uid, speaker);
  expect(stored(path())).toBeUndefined();
  expect(await service.getAllCustomCharacters(uid)).toEqual([]);
});

test('behaviours are replaced as a whole', async () => {
  const texts = (text: string) => ({ ja: [], en: [text], fr: [], pt: [text] });
  await service.saveCustomCharacter(uid, speaker, {
    customIntimacyBehaviors: { 0: texts('a'), 1: texts('b') },
  });
  await service.saveCustomCharacter(uid, speaker, { customIntimacyBehaviors: { 1: texts('c') } });
  expect((await service.getCustomCharacter(uid, speaker))!.customIntimacyBehaviors).toEqual({
    1: texts('c'),
  });
});

test('a document without times was made at no time', async () => {
  put(path(), { customName: 'Zun' });
  expect(await service.getCustomCharacter(uid, speaker)).toMatchObject({ createdAt: 0, updatedAt: 0 });
});

describe('the picture of a speaker', () => {
  test('reaches everybody who follows it, now and after every change', async () => {
    put(path(), picture);
    const early = follow();
    await settle();
    const late = follow();
    expect([early.seen, late.seen]).toEqual([[picture], [picture]]);
    await service.saveCustomCharacter(uid, speaker, { customName: 'Zun' });
    await service.saveCustomAvatar(uid, speaker, 'b.png', 'b-small.png');
    early.stop();
    await service.removeCustomAvatar(uid, speaker);
    expect(early.seen.at(-1)).toEqual({ customAvatarUrl: 'b.png', customAvatarThumbnailUrl: 'b-small.png' });
    expect(late.seen.at(-1)).toEqual({});
    late.stop();
  });

  test('is gone with the session of its user, also when it was just being saved or loaded', async () => {
    const saving = service.saveCustomAvatar(uid, speaker, 'b.png', 'b-small.png');
    const loading = follow();
    releaseSessionResources(uid);
    await saving;
    await settle();
    expect(stored(path())).toMatchObject({ customAvatarUrl: 'b.png' });
    expect(loading.seen).toEqual([{}]);
    loading.stop();
  });

  test('that was saved while the old one was being loaded stays', async () => {
    const cache = CustomAvatarCache.getInstance();
    let finish = (_avatar: object) => {};
    const loading = cache.load(uid, speaker, () => new Promise((resolve) => (finish = resolve)));
    await settle();
    cache.set(uid, speaker, { customAvatarUrl: 'b.png' });
    finish(picture);
    await loading;
    expect(cache.get(uid, speaker)).toEqual({ customAvatarUrl: 'b.png' });
  });

  test('that cannot be read is reported, and read anew by the next one who asks', async () => {
    const owner = uid;
    put(path(), picture);
    uid = await signInAnew();
    const other = uid;
    uid = owner;
    const { seen, failures, stop } = follow();
    await settle();
    expect([seen, failures]).toEqual([[], [expect.objectContaining({ code: 'permission-denied' })]]);
    stop();
    uid = other;
    put(path(), picture);
    const next = follow();
    await settle();
    expect(next.seen).toEqual([picture]);
    next.stop();
  });
});
