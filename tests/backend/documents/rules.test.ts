import { loadSigns } from '@/backend/access/ageRule';
import { allowsDocument } from '@/backend/access/documents';
import type { DocumentRequest, Fields } from '@/backend/engine/types';

type Case = [DocumentRequest['operation'], string, Fields | undefined, Fields?];

beforeAll(loadSigns);

const ann = { uid: 'ann', provider: 'anonymous', email: null, authTime: 0 };
const ask = ([operation, path, before, after]: Case, caller: typeof ann | null = ann) =>
  allowsDocument({ caller, operation, path, before, after, read: () => undefined });

const profile = { name: 'Ann', hasReceivedInitialPoints: true, dailyLoginBonusState: { day: 2 } };
const mine = { userId: 'ann', isPublic: false };
const others = { userId: 'bob', isPublic: false };
const open = { userId: 'bob', isPublic: true };
/** Whoever answers there learns who looks. */
const heard = { userId: 'ann', settings: { avatarImage: 'http://ann.example/pixel.png' } };

const allowed: Case[] = [
  ['get', 'users/ann', profile],
  ['create', 'users/ann', undefined, { name: 'Ann' }],
  ['update', 'users/ann', profile, { ...profile, dailyLoginBonusState: { day: 2 }, name: 'Anna' }],
  ['list', 'users/ann/relationships', {}],
  ['delete', 'users/ann/blockedUsers/b', {}],
  [
    'update',
    'users/ann/voiceDramaProgress/d',
    { unlockedSceneKeys: ['a'] },
    { unlockedSceneKeys: ['a'], seen: 1 },
  ],
  ['get', 'admins/ann', undefined],
  ['get', 'sessionCharacters/s', undefined],
  ['get', 'sessionCharacters/s', { ...mine, isDeleted: true }],
  ['get', 'sessionCharacters/s', { ...open, isDeleted: true }],
  ['list', 'sessionCharacters', { isPublic: true }],
  ['list', 'sessionCharacters', { userId: 'ann' }],
  ['create', 'sessionCharacters/s', undefined, mine],
  ['update', 'sessionCharacters/s', { ...mine, likeCount: 3 }, { ...mine, likeCount: 3, isPublic: true }],
  ['create', 'sessionCharacters/s', undefined, { ...heard, isPublic: false }],
  ['update', 'sessionCharacters/s', { ...heard, isPublic: true }, { ...heard, isPublic: true, updatedAt: 2 }],
  ['delete', 'sessionCharacters/s', { ...mine, likeCount: 3 }],
  ['list', 'homeCandidateGenerations/g/entries', {}],
  ['list', 'giftTransactions', { senderId: 'ann' }],
  ['update', 'userVoiceClones/v', { ...mine, status: 'OK' }, { ...mine, status: 'OK', isPublic: true }],
  ['create', 'reports/r', undefined, { userId: 'ann' }],
  ['create', 'publicCharacterReports/r', undefined, { reporterId: 'ann' }],
];

const refused: Case[] = [
  ['get', 'users/bob', undefined],
  ['create', 'users/ann', undefined, { hasReceivedInitialPoints: false }],
  ['update', 'users/ann', profile, { ...profile, dailyLoginBonusState: { day: 3 } }],
  ['update', 'users/ann', profile, { name: 'Ann' }],
  ['delete', 'users/ann', profile],
  ['list', 'users', {}],
  ['list', 'users/bob/relationships', {}],
  ['list', 'sessionCharacters', {}],
  ['list', 'sessionCharacters', { userId: 'bob' }],
  ['list', 'giftTransactions', { userId: 'ann' }],
  ['create', 'users/ann/giftUsageTracker/g', undefined, { count: 0 }],
  ['update', 'users/ann/voiceDramaProgress/d', {}, { unlockedSceneKeys: ['a'] }],
  ['create', 'users/ann/inventions/i', undefined, {}],
  ['create', 'admins/ann', undefined, { role: 'admin' }],
  ['get', 'sessionCharacters/s', others],
  ['create', 'sessionCharacters/s', undefined, others],
  ['create', 'sessionCharacters/s', undefined, { ...mine, isOfficial: true }],
  ['create', 'sessionCharacters/s', undefined, { ...heard, isPublic: true }],
  ['update', 'sessionCharacters/s', { ...heard, isPublic: false }, { ...heard, isPublic: true }],
  ['update', 'sessionCharacters/s', mine, { ...mine, userId: 'bob' }],
  ['update', 'sessionCharacters/s', open, { ...open, userId: 'ann' }],
  ['update', 'sessionCharacters/s', { ...mine, isDeleted: true }, mine],
  ['delete', 'sessionCharacters/s', open],
  ['delete', 'sessionCharacters/s', { ...mine, isDeleted: true }],
  ['update', 'publicSessionCharacters/s', open, open],
  ['get', 'giftTransactions/t', { senderId: 'bob' }],
  ['update', 'userVoiceClones/v', mine, { ...mine, expiresAt: 9 }],
  ['get', 'reports/r', { userId: 'ann' }],
  ['create', 'sessionCharacterReports/r', undefined, { reporterId: 'bob' }],
  ['create', 'imageGenerations/unpaid', undefined, mine],
  ['create', 'jobs/j', undefined, mine],
  ['get', 'jobs/j', mine],
  ['get', 'unknown/u', {}],
];

test.each(allowed)('the app may %s %s: %j', (...request) => expect(ask(request)).toBe(true));
test.each(refused)('the app may not %s %s: %j', (...request) => expect(ask(request)).toBe(false));

test('nobody may do anything without being signed in', () => {
  expect(allowed.filter((request) => ask(request, null))).toEqual([]);
});
