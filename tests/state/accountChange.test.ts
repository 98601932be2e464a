import { createAsyncThunk } from '@reduxjs/toolkit';

import type { SerializedUser } from '@/rules/account/user';
import type { RelationshipRecord } from '@/rules/relationship/relationshipRecord';
import { queryClient } from '@/state/queryClient';
import {
  invalidateAccountPreparation,
  retryAccountPreparation,
  setAccountPreparationStatus,
} from '@/state/slices/accountPreparationSlice';
import { clearUser, setProfile, setUser } from '@/state/slices/authSlice';
import { activate, markInitialModalShown } from '@/state/slices/expressionModeSlice';
import { setPoints } from '@/state/slices/pointsSlice';
import { updateReadStatus } from '@/state/slices/readStatusSlice';
import { relationshipActions } from '@/state/slices/relationshipSlice';
import { addPending } from '@/state/slices/sceneMediaGenerationSlice';
import { saveWord } from '@/state/slices/vocabularySlice';
import { store } from '@/state/store';

const person = (uid: string, isAnonymous = true) => ({ uid, isAnonymous }) as SerializedUser;
const record = { intimacy: 5 } as RelationshipRecord;
const { dispatch, getState } = store;
const preparation = () => getState().accountPreparation;

/** Something of the signed-in user in every place that keeps it. */
function leaveTraces() {
  dispatch(setProfile({ name: 'Ann', gender: '', age: '', job: '', hobbies: '', description: '' }));
  dispatch({ type: 'block/fetchBlockedUsers/fulfilled', payload: [{ blockedUserId: 'b' }] });
  dispatch(relationshipActions.applyLoginBonus({ session_1: record }));
  dispatch(activate({ level: 2, timestamp: 1000 }));
  dispatch(setPoints(500));
  dispatch(addPending({ mediaType: 'image', chatKey: 'session:1', messageId: 'm1' }));
  dispatch(updateReadStatus({ totalUnreadCount: 2, unreadCounts: { session_1: 2 } }));
  queryClient.setQueryData(['home', 'u1'], ['secret']);
  queryClient.setQueryData(['modeBannerImages'], ['banner']);
}

const traces = () => ({
  profile: getState().auth.profile?.name,
  blocked: getState().block.blockedUserIds,
  relationships: Object.keys(getState().relationship.relationships),
  expression: getState().expressionMode.current.isActive,
  picture: getState().sceneMediaGeneration.pending.image['session:1'],
  unread: getState().readStatus.totalUnreadCount,
  balance: getState().points.initialized && getState().points.points,
  home: queryClient.getQueryData(['home', 'u1']),
  banners: queryClient.getQueryData(['modeBannerImages']),
});

const nothing = {
  profile: undefined,
  blocked: [],
  relationships: [],
  expression: false,
  picture: undefined,
  unread: 0,
  balance: false,
  home: undefined,
  banners: ['banner'],
};

beforeEach(() => {
  dispatch(clearUser());
  dispatch(setUser(person('u1')));
  leaveTraces();
});
afterAll(() => queryClient.clear());

test.each([
  ['another user signs in', () => setUser(person('u2')), 'u2'],
  ['the user signs out', () => clearUser(), null],
  ['nobody is signed in any more', () => setUser(null), null],
])('nothing of the last account is left when %s', (_case, action, userId) => {
  const { revision } = preparation();
  dispatch(action());
  expect(traces()).toEqual(nothing);
  expect(preparation()).toEqual({ userId, revision: revision + 1, status: 'pending' });
});

test('hearing of the same user again only begins a new preparation', () => {
  const before = traces();
  const { revision } = preparation();
  dispatch(setUser(person('u1')));
  expect(traces()).toEqual(before);
  expect(preparation().revision).toBe(revision + 1);
});

test('a user who links a provider stays the same account', () => {
  dispatch(setUser(person('u1', false)));
  expect(traces()).toEqual({
    ...nothing,
    profile: 'Ann',
    blocked: ['b'],
    relationships: ['session_1'],
    expression: true,
    picture: 'm1',
    balance: 500,
  });
});

test('what belongs to the device stays', () => {
  dispatch(saveWord({ word: { word: '猫' }, now: 1000 }));
  dispatch(markInitialModalShown());
  dispatch(setUser(person('u2')));
  expect(getState().vocabulary.entries).toHaveLength(1);
  expect(getState().expressionMode.hasShownInitialModal).toBe(true);
});

test('what the last account asked for does not arrive in the next one', async () => {
  let answer: (value: unknown) => void = () => {};
  const fetch = createAsyncThunk(
    'relationship/fetch',
    () =>
      new Promise<unknown>((resolve) => {
        answer = resolve;
      }),
  );
  const late = dispatch(fetch());
  dispatch(setUser(person('u2')));
  answer({ speakerId: 'session_1', data: record });
  await late;
  expect(getState().relationship).toEqual({ relationships: {}, error: null });

  const own = dispatch(fetch());
  answer({ speakerId: 'session_2', data: record });
  await own;
  expect(getState().relationship).toEqual({
    relationships: { session_2: record },
    error: null,
  });
});

test('a result counts only for the preparation that it belongs to', () => {
  const run = { userId: 'u1', revision: preparation().revision };
  dispatch(setAccountPreparationStatus({ ...run, revision: run.revision - 1, status: 'ready' }));
  expect(preparation().status).toBe('pending');
  dispatch(setAccountPreparationStatus({ ...run, status: 'ready', failure: 'migration' }));
  expect(preparation()).toEqual({ ...run, status: 'ready' });

  dispatch(retryAccountPreparation(run));
  expect(traces().home).toEqual(['secret']);

  dispatch(setAccountPreparationStatus({ ...run, status: 'error', failure: 'migration' }));
  expect(preparation().failure).toBe('migration');
  dispatch(retryAccountPreparation(run));
  expect(preparation()).toEqual({ userId: 'u1', revision: run.revision + 1, status: 'pending' });
  expect(traces()).toMatchObject({ home: undefined, unread: 0, blocked: ['b'], banners: ['banner'] });
});

test('an invalidated preparation begins anew for the same user, without cached data', () => {
  const { revision } = preparation();
  dispatch(invalidateAccountPreparation());
  expect(preparation()).toEqual({ userId: 'u1', revision: revision + 1, status: 'pending' });
  expect(traces()).toMatchObject({ home: undefined, unread: 0 });
});
