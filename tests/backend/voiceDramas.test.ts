import { getFunctions, httpsCallable } from '@/platform/firebase/functions';

import { signInAnew } from '../helpers/account';
import { put, stored, storedInTree } from '../helpers/backEnd';

const drama = 'lastFerry-en';
let userId: string;

const unlock = async (request: object) => {
  const call = httpsCallable<object, unknown>(getFunctions(), 'onCallVoiceDramaUnlockScene');
  return (await call({ dramaId: drama, ...request })).data;
};
const balance = () => storedInTree(`users/${userId}/points`);

beforeEach(async () => {
  ({ userId } = await signInAnew({ points: 50 }));
});

test('a scene is paid for once, at its own price, however often and for whatever the app asks', async () => {
  const answers = await Promise.all([unlock({ sceneKey: '2', cost: 1 }), unlock({ sceneKey: '2', cost: 0 })]);
  expect(answers).toEqual([
    { unlockedSceneKeys: ['2'], pointsCost: 30 },
    { unlockedSceneKeys: ['2'], pointsCost: 0 },
  ]);
  expect(balance()).toBe(20);
  expect(Object.values(storedInTree(`users/${userId}/pointHistory`))).toMatchObject([
    { amount: -30, reason: 'voice_drama' },
  ]);

  // Too few points for another one change nothing; the free one needs none.
  await expect(unlock({ sceneKey: '3' })).rejects.toThrow('ポイントが不足');
  expect(await unlock({ sceneKey: '1' })).toEqual({ unlockedSceneKeys: ['2'], pointsCost: 0 });
  expect(balance()).toBe(20);
  expect(stored(`users/${userId}/voiceDramaProgress/${drama}`)).toMatchObject({
    unlockedSceneKeys: ['2'],
    totalSpentPoints: 30,
  });
});

test.each([
  ['no such scene', { sceneKey: '9' }, 'functions/not-found'],
  ['no such drama', { dramaId: 'none', sceneKey: '2' }, 'functions/not-found'],
  ['one that isn’t published', { dramaId: 'draft', sceneKey: '2' }, 'functions/not-found'],
  [
    'a path in place of a name',
    { dramaId: `${drama}/scenes/scene-2`, sceneKey: '2' },
    'functions/invalid-argument',
  ],
  ['a condition in place of a key', { sceneKey: { not: '' } }, 'functions/invalid-argument'],
])('%s is refused, and nothing is paid', async (_what, request, code) => {
  await put('voiceDramas/draft', { status: 'draft' });
  await put('voiceDramas/draft/scenes/a', { sceneKey: '2', cost: 10 });
  await expect(unlock(request)).rejects.toMatchObject({ code });
  expect(balance()).toBe(50);
});
