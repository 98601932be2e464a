import { getAuth, signOut } from '@/platform/firebase/auth';
import type { AccountScope } from '@/services/account/accountScope';
import { captureFirebaseAuditWindow } from '@/services/api/callAudit';
import { sceneAvatarRepository } from '@/services/characters/sceneAvatarRepository';

import { signInAnew } from '../../helpers/account';
import { put, settle, stored } from '../../helpers/backEnd';

const image = { generationId: 'g1', imageUrl: 'scene.png', addedAt: 5 };

let account: AccountScope;
const follow = (seen: object[]) => sceneAvatarRepository.follow(account, (avatars) => seen.push(avatars));

beforeEach(async () => {
  account = await signInAnew();
});
// Its end closes what is still followed.
afterAll(() => signOut(getAuth()));

test('two screens share one listener, and see each save until the account is over', async () => {
  const listeners = () => captureFirebaseAuditWindow().activeSubscriptions;
  const before = listeners();
  const [one, two]: object[][] = [[], []];
  const stop = follow(one!);
  await settle();
  follow(two!);
  expect([one, two]).toEqual([[{}], [{}]]);
  expect(listeners()).toBe(before + 1);

  await sceneAvatarRepository.change(account, 'zundamon', () => [{ ...image, prompt: undefined }]);
  await settle();
  expect(stored(`users/${account.userId}/characterSceneAvatars/zundamon`)).toEqual({
    userId: account.userId,
    characterId: 'zundamon',
    images: [image],
    updatedAt: expect.any(Number),
  });
  expect([one!.at(-1), two!.at(-1)]).toEqual([{ zundamon: [image] }, { zundamon: [image] }]);
  stop();
  await signInAnew();
  expect(listeners()).toBe(before);
});

test('what is no picture is left out, and so is a character without any', async () => {
  const noPictures = [{ ...image, generationId: undefined }, { ...image, imageUrl: '' }, 'a.png', null];
  const images = noPictures.map((each) => JSON.parse(JSON.stringify(each)));
  await put(`users/${account.userId}/characterSceneAvatars/session_a`, { images });
  await put(`users/${account.userId}/characterSceneAvatars/session_b`, {
    images: [...images, { ...image, addedAt: '5', prompt: 'at sea', note: 1 }],
  });
  const seen: object[] = [];
  follow(seen);
  await settle();
  expect(seen).toEqual([{ session_b: [{ ...image, addedAt: 0, prompt: 'at sea' }] }]);
});

test('of two pictures that are chosen at once both are there', async () => {
  const add = (generationId: string) =>
    sceneAvatarRepository.change(account, 'zundamon', (images) => [...images, { ...image, generationId }]);
  await add('g1');
  await Promise.all([add('g2'), add('g3')]);
  const { images } = stored(`users/${account.userId}/characterSceneAvatars/zundamon`);
  expect(images.map(({ generationId }: typeof image) => generationId).sort()).toEqual(['g1', 'g2', 'g3']);
});
