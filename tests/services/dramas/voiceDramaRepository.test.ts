/*
 * Checks how dramas are listed, read in detail and marked as watched. The list is read in two
 * walks, first by date and then for those that have none, with a cursor leading from page to page
 * and from one walk to the next. The other tests put incomplete or existing documents in place and
 * compare what the repository makes of them.
 */
import {
  getDramaDetail,
  getPublishedDramas,
  markSceneCompleted,
  type DramaPageCursor,
} from '@/services/dramas/voiceDramaRepository';
import type { AccountScope } from '@/services/account/accountScope';

import { signInAnew } from '../../helpers/account';
import { put, removeAll, stored } from '../../helpers/backEnd';

const publish = (id: string, data: object) => put(`voiceDramas/${id}`, { status: 'published', ...data });

let account: AccountScope;
beforeEach(async () => {
  account = await signInAnew();
});

/**
 * Goes on until next is empty and keeps blank pages in the result, because a page without dramas
 * does not mean the end.
 */
async function readAll(pageSize: number) {
  const pages: string[] = [];
  let after: DramaPageCursor | null | undefined;
  do {
    const { items, next } = await getPublishedDramas(account, after ?? undefined, pageSize);
    pages.push(items.map(({ dramaId }) => dramaId).join(' '));
    after = next;
  } while (after);
  return pages;
}

describe('the published dramas', () => {
  beforeEach(() => removeAll('voiceDramas'));

  test('come newest first, then those without a date, each of them once', async () => {
    await publish('b', { publishedAt: new Date(1000) });
    await publish('a', { publishedAt: new Date(1000) });
    await publish('new', { publishedAt: new Date(2000.5) });
    await publish('null', { publishedAt: null });
    await publish('undated', {});
    await put('voiceDramas/draft', { status: 'draft', publishedAt: new Date(3000) });
    // The second walk looks at all of them again.
    expect(await readAll(2)).toEqual(['new a', 'b null', '', '', 'undated']);
    expect(await readAll(20)).toEqual(['new a b null', 'undated']);
  });

  test('that none are there takes two looks', async () => {
    expect(await readAll(20)).toEqual(['', '']);
  });
});

test('what is stored of a drama is read with its gaps filled, and a missing drama is none', async () => {
  expect(await getDramaDetail(account, 'none')).toBeNull();
  await put('voiceDramas/old', { title: 'Old', status: 'hidden', createdAt: new Date(1500) });
  await put('voiceDramas/old/scenes/2', {
    sceneKey: '2',
    sceneNumber: 2,
    lines: [{ text: 'Hm.', type: 'song' }],
  });
  await put('voiceDramas/old/scenes/1', { sceneKey: '1', sceneNumber: 1 });
  // A status or line type that is not known becomes 'draft' or 'dialogue', dates become
  // milliseconds, and a missing time becomes 0. Scenes follow their number although the second was
  // stored first, and a user without progress gets an empty one.
  expect(await getDramaDetail(account, 'old')).toEqual({
    drama: { dramaId: 'old', title: 'Old', status: 'draft', characters: [], createdAt: 1500, updatedAt: 0 },
    scenes: [
      { sceneKey: '1', sceneNumber: 1, lines: [] },
      { sceneKey: '2', sceneNumber: 2, lines: [{ text: 'Hm.', type: 'dialogue' }] },
    ],
    progress: {
      dramaId: 'old',
      unlockedSceneKeys: [],
      completedSceneKeys: [],
      totalSpentPoints: 0,
      updatedAt: 0,
    },
  });
});

test('a watched scene is added to those that another device has noted meanwhile', async () => {
  const progress = `users/${account.userId}/voiceDramaProgress/d`;
  await put(progress, { completedSceneKeys: ['1'], unlockedSceneKeys: ['2'] });
  await markSceneCompleted(account, 'd', '2');
  // Scene 1 was noted elsewhere and is not in the call, so a plain overwrite would lose it; the
  // unlocked scenes must stay as well.
  expect(stored(progress)).toMatchObject({
    dramaId: 'd',
    completedSceneKeys: ['1', '2'],
    unlockedSceneKeys: ['2'],
    lastWatchedSceneKey: '2',
  });
});
