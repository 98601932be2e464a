import { getSaveSceneAvatarsUseCase, getSubscribeSceneAvatarsUseCase } from '@/domain/characters';
import { releaseSessionResources } from '@/services/account/sessionResources';
import { captureFirebaseAuditWindow } from '@/services/api/callAudit';

import { put, settle, signInAnew, stored } from './device';

const image = { generationId: 'g1', imageUrl: 'scene.png', addedAt: 5 };

let uid: string;
const follow = (seen: object[]) =>
  getSubscribeSceneAvatarsUseCase().execute(uid, (avatars) => seen.push(avatars));

beforeEach(async () => {
  uid = await signInAnew();
});

test('two screens share one listener, and see each save until the session ends', async () => {
  const listeners = () => captureFirebaseAuditWindow().activeSubscriptions;
  const before = listeners();
  const [one, two]: object[][] = [[], []];
  const stop = follow(one!);
  await settle();
  follow(two!);
  expect([one, two]).toEqual([[{}], [{}]]);
  expect(listeners()).toBe(before + 1);

  const images = [{ ...image, prompt: undefined }];
  await getSaveSceneAvatarsUseCase().execute({ userId: uid, characterId: 'zundamon', images });
  await settle();
  expect(stored(`users/${uid}/characterSceneAvatars/zundamon`)).toEqual({
    userId: uid,
    characterId: 'zundamon',
    images: [image],
    updatedAt: expect.any(Number),
  });
  expect([one!.at(-1), two!.at(-1)]).toEqual([{ zundamon: [image] }, { zundamon: [image] }]);
  stop();
  releaseSessionResources(uid);
  expect(listeners()).toBe(before);
});

test('what is no picture is left out, and so is a character without any', async () => {
  const noPictures = [{ ...image, generationId: undefined }, { ...image, imageUrl: '' }, 'a.png', null];
  const images = noPictures.map((each) => JSON.parse(JSON.stringify(each)));
  put(`users/${uid}/characterSceneAvatars/session_a`, { images });
  put(`users/${uid}/characterSceneAvatars/session_b`, {
    images: [...images, { ...image, addedAt: '5', prompt: 'at sea', note: 1 }],
  });
  const seen: object[] = [];
  follow(seen);
  await settle();
  expect(seen).toEqual([{ session_b: [{ ...image, addedAt: 0, prompt: 'at sea' }] }]);
  releaseSessionResources(uid);
});

test('without a user there is nothing to follow', () => {
  uid = '';
  const seen: object[] = [];
  follow(seen)();
  expect(seen).toEqual([]);
});
