import { ready, server } from '@/backend/engine/server';
import { eraseRecords } from '@/backend/engine/erasure';
import { invitations } from '@/backend/functions/invitations';

import { putInTree, removeAll, stored, storedInTree } from '../helpers/backEnd';

const { onCallFetchInviteStats, onCallGenerateInviteCode, onCallClaimInviteReward } = invitations.callable!;

const by = (uid: string, provider = 'google.com') => ({
  caller: { uid, provider, email: null, authTime: 0 },
  server,
});
const codeOf = async (uid: string, deviceId: unknown = null) =>
  (await onCallGenerateInviteCode({ deviceId }, by(uid))).inviteCode;

/** What both are given, or the code of the refusal. */
const claim = (uid: string, inviteCode: unknown, deviceId: unknown = null, provider?: string) =>
  Promise.resolve()
    .then(() => onCallClaimInviteReward({ inviteCode, deviceId }, by(uid, provider)))
    .catch(({ code, message }) => `${code} ${message}`);

const balance = (uid: string) => storedInTree(`users/${uid}/points`);

beforeAll(ready);
beforeEach(async () => {
  await removeAll('inviteCodes');
  await putInTree('users', null);
  for (const uid of ['ann', 'ben', 'cat', 'b1', 'b2', 'b3', 'b4', 'b5', 'b6']) {
    await server.change((change) => eraseRecords(change, uid));
  }
});

test('a linked account has one code for good, and anybody can ask for it', async () => {
  const empty = { totalInvites: 0, invitedUserIds: [], pointsEarned: 0 };
  const nothing = { inviteCode: null, inviteStats: empty, referredBy: null, hasClaimedInviteBonus: false };
  expect(await onCallFetchInviteStats({}, by('ann', 'anonymous'))).toEqual(nothing);
  await expect(async () => onCallGenerateInviteCode({}, by('ann', 'anonymous'))).rejects.toThrow(
    'ACCOUNT_NOT_LINKED',
  );

  const code = await codeOf('ann');
  expect(code).toMatch(/^[A-Z0-9]{8}$/);
  expect(await codeOf('ann')).toBe(code);
  expect(await codeOf('ben')).not.toBe(code);
  expect(await onCallFetchInviteStats({}, by('ann'))).toEqual({ ...nothing, inviteCode: code });
});

test('a code pays both, once for each who enters one, and goes with its account', async () => {
  const code = await codeOf('ann');
  const both = await Promise.all([claim('ben', code), claim('ben', code)]);
  expect(both).toEqual([{ inviterPoints: 1000, inviteePoints: 1000 }, 'already-exists ALREADY_CLAIMED']);
  expect([balance('ann'), balance('ben')]).toEqual([1000, 1000]);
  for (const uid of ['ann', 'ben']) {
    expect(Object.values(storedInTree(`users/${uid}/pointHistory`))).toMatchObject([
      { amount: 1000, reason: 'invite' },
    ]);
  }
  expect(await onCallFetchInviteStats({}, by('ann'))).toMatchObject({
    inviteStats: { totalInvites: 1, invitedUserIds: ['ben'], pointsEarned: 1000 },
  });
  expect(await onCallFetchInviteStats({}, by('ben'))).toMatchObject({
    referredBy: 'ann',
    hasClaimedInviteBonus: true,
  });

  await server.change((change) => eraseRecords(change, 'ann'));
  expect(stored(`inviteCodes/${code}`)).toBeUndefined();
  expect(await claim('cat', code)).toContain('not-found');
});

test('forged claims bring nothing', async () => {
  const code = await codeOf('ann', 'phone-1');
  expect(await claim('ann', code)).toContain('自分の招待コード');
  expect(await claim('ben', code, 'phone-1')).toContain('自分の招待コード');
  expect(await claim('ben', code, null, 'anonymous')).toContain('permission-denied');
  for (const forged of ['', 'AAAAAAAA', '../users', null, {}, `${code}/x`]) {
    expect(await claim('ben', forged)).toContain('not-found');
  }
  expect(balance('ben')).toBeNull();

  for (const uid of ['b1', 'b2', 'b3', 'b4', 'b5']) expect(await claim(uid, code)).toBeInstanceOf(Object);
  expect(await claim('b6', code)).toBe('failed-precondition LIMIT_REACHED');
  expect([balance('ann'), balance('b6')]).toEqual([5000, null]);
});
