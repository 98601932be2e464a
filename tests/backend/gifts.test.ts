import { look, ready } from '@/backend/engine/server';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { getFunctions, httpsCallable } from '@/platform/firebase/functions';
import type { GiftSendRequest } from '@/rules/gifts/functions';
import type { GiftSendResult, GiftWrapper } from '@/rules/gifts/gift';
import { isGiftAvailable } from '@/rules/gifts/seasons';

import { givePoints, signInAnew } from '../helpers/account';
import { put, stored, storedInTree } from '../helpers/backEnd';
import { callChat } from '../helpers/chatCalls';

const session = 'session_1_ann';
let userId: string;
let requests = 0;

const send = async (request: Partial<Record<keyof GiftSendRequest, unknown>>) => {
  const call = httpsCallable<object, GiftSendResult>(getFunctions(), 'onCallGiftSendPoint');
  const usual = { wrapperId: 'red_roses', characterId: session, requestId: `r${++requests}` };
  return (await call({ ...usual, ...request })).data;
};
const bond = () => stored(`users/${userId}/relationships/${session}`);
const everything = () =>
  JSON.stringify([
    storedInTree(`users/${userId}/points`),
    storedInTree(`users/${userId}/pointHistory`),
    bond(),
    look(({ documents }) => [
      documents.list(`users/${userId}/giftUsageTracker`),
      documents.list('giftTransactions', { senderId: userId }),
      documents.get(`users/${userId}/pointRecords/freeMessages`),
    ]),
  ]);

beforeEach(async () => {
  ({ userId } = await signInAnew({ points: 600 }));
});
afterEach(() => jest.useRealTimers());

test('a gift is paid for and strengthens the bond in one step', async () => {
  await put(`users/${userId}/relationships/${session}`, {
    intimacy: 60,
    axisValues: [60, 0, 0, 0, 0],
    interactionCount: 60,
    dailyMessageCount: 7,
  });
  expect(await send({})).toMatchObject({ wrapperId: 'red_roses', intimacyBonus: 140 });
  expect(storedInTree(`users/${userId}/points`)).toBe(400);
  expect(Object.values(storedInTree(`users/${userId}/pointHistory`))).toMatchObject([
    { amount: -200, reason: 'gift' },
  ]);
  expect(bond()).toMatchObject({
    intimacy: 200,
    axisValues: [60, 0, 140, 0, 0],
    level: 1,
    interactionCount: 61,
    dailyMessageCount: 7,
  });
});

test('the same request is one gift, also when both come at once', async () => {
  const [first, second] = await Promise.all([send({ requestId: 'a' }), send({ requestId: 'a' })]);
  expect(second).toEqual(first);
  expect(await send({ requestId: 'a' })).toEqual(first);
  expect([storedInTree(`users/${userId}/points`), bond().intimacy]).toEqual([400, 140]);

  const other = await signInAnew({ points: 600 });
  await send({ requestId: 'a' });
  expect(storedInTree(`users/${other.userId}/points`)).toBe(400);
});

test.each([
  ['too few points', { wrapperId: 'diamond_ring' }, 'failed-precondition'],
  ['no such gift', { wrapperId: 'moon' }, 'not-found'],
  ['a gift that is no longer offered', { wrapperId: 'retired' }, 'not-found'],
  ['a path in place of a name', { wrapperId: '../users/a' }, 'invalid-argument'],
  ['nobody to get it', { characterId: undefined }, 'invalid-argument'],
  ['a gift out of season', { wrapperId: 'cherry_blossom' }, 'SEASONAL_UNAVAILABLE'],
  ['one more than a day allows', { wrapperId: 'star_jar' }, 'WRAPPER_USAGE_LIMIT_EXCEEDED'],
  ['a second one-time gift', { wrapperId: 'special_intimacy_boost_1000' }, 'WRAPPER_USAGE_LIMIT_EXCEEDED'],
  ['a note with a minor in a romance', { message: 'My 14-year-old girlfriend' }, 'invalid-argument'],
])('%s takes nothing', async (_reason, request, code) => {
  jest.useFakeTimers({ now: new Date(2026, 9, 15, 12), doNotFake: ['setImmediate', 'nextTick'] });
  await put('giftWrappers/retired', { ...stored('giftWrappers/sunflower'), isActive: false });
  if (code === 'WRAPPER_USAGE_LIMIT_EXCEEDED') await send(request);
  await givePoints(600);
  const before = everything();
  await expect(send(request)).rejects.toMatchObject({ details: { code } });
  expect(everything()).toBe(before);
});

test('a day allows a gift again, but not when the clock was set back for it', async () => {
  const noon = (day: number) => jest.setSystemTime(Date.UTC(2026, 9, day, 12));
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });
  const jar = { wrapperId: 'star_jar' };
  noon(15);
  await send(jar);
  noon(16);
  await send(jar);
  noon(14);
  await expect(send(jar)).rejects.toMatchObject({ details: { code: 'WRAPPER_USAGE_LIMIT_EXCEEDED' } });
});

test('the character thanks for it, for free and once, in every language', async () => {
  await put(`sessionCharacters/${session}`, { userId, settings: { speakerName: 'Ann' } });
  for (const aiResponseLanguage of SUPPORTED_LANGUAGES) {
    await send({ wrapperId: 'sunflower' });
    const ask = {
      prompt: 'You got a sunflower.',
      sessionId: session,
      chatType: 'gift',
      isTrial: true,
    } as const;
    const { text, newPoints } = await callChat('onCallChatSendComplete', { ...ask, aiResponseLanguage });
    const { name } = stored('giftWrappers/sunflower').localization[aiResponseLanguage];
    expect(text).toContain(name);
    expect(newPoints).toBe(storedInTree(`users/${userId}/points`));
    await expect(callChat('onCallChatSendComplete', ask)).rejects.toThrow('NO_GIFT_TO_ANSWER');
  }
});

test('on every day of the year each category has something to give', async () => {
  await ready();
  const all = look(({ documents }) => documents.list('giftWrappers')).map(({ data }) => data);
  const wrappers = all as unknown as GiftWrapper[];
  const categories = look(({ documents }) => documents.list('giftCategories'));
  expect(categories).toHaveLength(6);
  for (let day = 1; day <= 366; day++) {
    const date = new Date(2028, 0, day, 12);
    const open = wrappers.filter(({ seasonalAvailability }) => isGiftAvailable(seasonalAvailability, date));
    expect(new Set(open.map(({ categoryId }) => categoryId)).size).toBe(6);
  }
});
