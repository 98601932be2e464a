import { server } from '@/backend/engine/server';
import { fetchRelationships, updateInteraction } from '@/domain/relationship/relationships';
import { signInAnonymously, signOut, getAuth } from '@/platform/firebase/auth';
import { serializeUser } from '@/rules/account/user';
import { applyInteraction } from '@/rules/relationship/gains';
import { readRelationship } from '@/rules/relationship/relationshipRecord';
import type { AccountScope } from '@/services/account/accountScope';
import { changeAllRelationships } from '@/services/relationship/relationshipService';
import { setUser } from '@/state/slices/authSlice';
import { relationshipActions } from '@/state/slices/relationshipSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { put, stored } from '../../helpers/backEnd';

const targetId = 'session_1';
const { dispatch, getState } = store;
const shown = () => getState().relationship.relationships[targetId];
const placeOf = ({ userId }: AccountScope) => `users/${userId}/relationships/${targetId}`;

/** As the back end adds the bonus of a gift. */
const giveGift = (account: AccountScope) =>
  server.change(({ documents }) => {
    const record = readRelationship(documents.get(placeOf(account)));
    const after = applyInteraction(record, 'gift', { intimacyBonus: 50 });
    documents.merge(placeOf(account), { ...after });
  });

test('of ten replies, a gift and the daily bonus at once nothing is lost', async () => {
  const account = await signInAnew();
  await put(placeOf(account), { intimacy: 40 });
  await dispatch(fetchRelationships(targetId));
  expect(shown()).toMatchObject({ intimacy: 40, level: 0 });

  const talk = () => dispatch(updateInteraction({ targetId, type: 'message' }));
  await Promise.all([
    ...Array.from({ length: 5 }, talk),
    giveGift(account),
    changeAllRelationships(account, (record) => applyInteraction(record, 'daily_login')),
    ...Array.from({ length: 5 }, talk),
  ]);
  await dispatch(fetchRelationships(targetId));
  const record = { intimacy: 40 + 10 + 50 + 3, level: 1, interactionCount: 12, dailyMessageCount: 10 };
  expect(stored(placeOf(account))).toMatchObject(record);
  expect(shown()).toEqual(stored(placeOf(account)));
});

test('what one account gains neither reaches the next one nor is shown to it', async () => {
  const first = await signInAnew();
  await dispatch(updateInteraction({ targetId, type: 'message' }));
  const late = dispatch(updateInteraction({ targetId, type: 'message' }));
  await signOut(getAuth());
  const { user } = await signInAnonymously(getAuth());
  dispatch(setUser(serializeUser(user)));
  await late;
  expect(getState().relationship.relationships).toEqual({});
  expect(stored(`users/${user.uid}/relationships/${targetId}`)).toBeUndefined();
  expect(stored(placeOf(first)).intimacy).toBeGreaterThanOrEqual(1);
});

test('an answer that was overtaken brings no older record back', async () => {
  await signInAnew();
  const answer = (interactionCount: number) => {
    const record = { ...readRelationship({ intimacy: interactionCount }), interactionCount };
    dispatch(relationshipActions.applyLoginBonus({ [targetId]: record }));
    return shown()!.intimacy;
  };
  expect([3, 2, 4].map(answer)).toEqual([3, 3, 4]);
});
