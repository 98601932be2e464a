import { ready } from '@/backend/engine/server';
import { getFunctions, httpsCallable } from '@/platform/firebase/functions';
import { getLikeStatus, getSpeakerLikeCounts, toggleLike } from '@/services/voices/likes';

import { signInAnew } from '../../helpers/account';
import { onTheWayTo, put, settle, stored } from '../../helpers/backEnd';

const ann = { type: 'session', id: 'session_ann' } as const;

beforeEach(async () => {
  await ready();
  const settings = { speakerName: 'Ann' };
  await put('sessionCharacters/session_ann', { userId: 'maker', isPublic: true, isDeleted: false, settings });
  await settle();
});

test('two accounts like a character at once, and each takes back its own like', async () => {
  const first = await signInAnew();
  let open = () => {};
  const gate = new Promise<void>((resolve) => (open = resolve));
  onTheWayTo('onCallToggleLike', () => gate);
  const early = toggleLike(first, ann, true).catch(() => null);
  const second = await signInAnew();
  const late = toggleLike(second, ann, true);
  open();
  await early;
  expect(await late).toEqual({ liked: true, likeCount: 2 });
  expect(stored('sessionCharacters/session_ann').likeCount).toBe(2);
  expect(stored('publicSessionCharacters/session_ann').likeCount).toBe(2);

  expect(await getLikeStatus(second, ann)).toEqual({ isLiked: true, likeCount: 2 });
  // Another tab has shown the like already, and its button is to lead there too.
  expect(await toggleLike(second, ann, true)).toEqual({ liked: true, likeCount: 2 });
  expect(await toggleLike(second, ann, false)).toEqual({ liked: false, likeCount: 1 });
  const third = await signInAnew();
  expect(await getLikeStatus(third, ann)).toEqual({ isLiked: false, likeCount: 1 });
});

test('nobody likes for another account, nor whom they cannot meet', async () => {
  const account = await signInAnew();
  const forged = httpsCallable(getFunctions(), 'onCallToggleLike')({ ...ann, expectedOwnerUid: 'somebody' });
  await expect(forged).rejects.toMatchObject({ message: 'LIKE_OWNER_MISMATCH' });
  for (const hidden of [{ isPublic: false }, { isPublic: true, isDeleted: true }]) {
    await put('sessionCharacters/session_ann', hidden);
    await expect(toggleLike(account, ann, true)).rejects.toMatchObject({ message: 'NOBODY_TO_LIKE' });
  }
  const unknown = toggleLike(account, { type: 'speaker', id: 'nobody' }, true);
  await expect(unknown).rejects.toMatchObject({ message: 'NOBODY_TO_LIKE' });
});

test('the likes of many speakers come together, each id once', async () => {
  const account = await signInAnew();
  await toggleLike(account, { type: 'speaker', id: 'zundamon' }, true);
  const counts = await getSpeakerLikeCounts(account, ['no7', 'zundamon', 'no7']);
  expect([...counts]).toEqual([
    ['no7', 0],
    ['zundamon', 1],
  ]);
  const tooMany = Array.from({ length: 201 }, (_none, index) => `speaker ${index}`);
  for (const ids of [tooMany, ['a/b'], ['']]) {
    await expect(getSpeakerLikeCounts(account, ids)).rejects.toThrow('INVALID_SPEAKER_LIKE_COUNTS_REQUEST');
  }
  expect((await getSpeakerLikeCounts(account, [])).size).toBe(0);
});

test('an answer meant for the last account reaches nobody', async () => {
  const account = await signInAnew();
  onTheWayTo('onCallGetLikeStatus', () => signInAnew());
  await expect(getLikeStatus(account, ann)).rejects.toThrow('ACCOUNT_INITIALIZATION_OWNER_CHANGED');
});
