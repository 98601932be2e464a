import { deviceStorage } from '@/platform/deviceStorage';
import { getAuth, signInAnonymously, signOut } from '@/platform/firebase/auth';
import { evaluateEngagementRisk } from '@/rules/analytics/engagementRecord';
import { currentAccount, OWNER_CHANGED, type AccountScope } from '@/services/account/accountScope';
import { userEngagementStorageKey, UserEngagementService } from '@/services/analytics/userEngagement';

const DAY = 24 * 60 * 60 * 1000;
const NOON = new Date(2026, 2, 10, 12).getTime();
const engagement = UserEngagementService.getInstance();
let account: AccountScope;
let key: string;

const stored = async () => JSON.parse((await deviceStorage.getItem(key))!);
const failRead = () => jest.mocked(deviceStorage.getItem).mockRejectedValueOnce(new Error('storage'));

beforeEach(async () => {
  jest.useFakeTimers({ now: NOON, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  await signOut(getAuth());
  await signInAnonymously(getAuth());
  account = currentAccount()!;
  key = userEngagementStorageKey(account.userId);
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('the first session also is the first open, in one write', async () => {
  await engagement.incrementSessionCount(account);
  expect(deviceStorage.setItem).toHaveBeenCalledTimes(1);
  expect(await stored()).toMatchObject({
    firstOpenDate: new Date(NOON).toISOString(),
    totalSessions: 1,
    activeDays: ['2026-03-10'],
    lastActiveDate: '2026-03-10',
  });
  await engagement.recordFirstOpen(account);
  expect(deviceStorage.setItem).toHaveBeenCalledTimes(1);
});

test('changes asked for together all count, and a read waits for them', async () => {
  void engagement.incrementFeatureUsage(account, 'gift_sent');
  void engagement.incrementFeatureUsage(account, 'gift_sent');
  void engagement.incrementFeatureUsage(account, 'image_generation');
  expect(await engagement.getEngagementData(account)).toMatchObject({
    totalGiftsSent: 2,
    totalImageGenerations: 1,
    lastFeatureUsed: 'image',
  });
  await engagement.incrementFeatureUsage(account, 'voice_cloning');
  expect(await stored()).toMatchObject({ totalVoiceGenerations: 0, lastFeatureUsed: 'voice_cloning' });
});

test('a record that could not be read is never written over', async () => {
  await engagement.incrementFeatureUsage(account, 'gift_sent');

  failRead();
  await engagement.incrementFeatureUsage(account, 'gift_sent');
  failRead();
  await expect(engagement.incrementSessionCount(account)).rejects.toThrow('storage');
  failRead();
  await expect(engagement.getEngagementData(account)).rejects.toThrow('storage');

  await engagement.incrementFeatureUsage(account, 'gift_sent');
  expect(await stored()).toMatchObject({ totalGiftsSent: 2, totalSessions: 0 });
});

test('of a damaged record the sound part is kept; a text that is no record gives way to the next change', async () => {
  const damaged = {
    totalSessions: -3,
    totalGiftsSent: 2.9,
    activeDays: ['2026-03-01', 5],
    lastFeatureUsed: 7,
  };
  await deviceStorage.setItem(key, JSON.stringify(damaged));
  expect(await engagement.getEngagementData(account)).toMatchObject({
    totalSessions: 0,
    totalGiftsSent: 2,
    daysActive: 1,
    lastFeatureUsed: null,
  });

  await deviceStorage.setItem(key, '{"totalSess');
  await engagement.incrementFeatureUsage(account, 'gift_sent');
  expect(await engagement.getEngagementData(account)).toMatchObject({ totalGiftsSent: 1 });
});

test('each new day on the device counts once, and is reported once', async () => {
  await engagement.recordFirstOpen(account);
  await engagement.markUninstallStateRecordedToday(account);
  await engagement.updateActiveDays(account);
  expect(await engagement.hasUninstallStateRecordedToday(account)).toBe(true);
  expect(await engagement.getEngagementData(account)).toMatchObject({ daysActive: 1, daysSinceFirstOpen: 0 });

  jest.setSystemTime(NOON + 3 * DAY);
  expect(await engagement.hasUninstallStateRecordedToday(account)).toBe(false);
  expect(await engagement.getEngagementData(account)).toMatchObject({ daysSinceFirstOpen: 3 });
  await engagement.updateActiveDays(account);
  expect(await stored()).toMatchObject({
    activeDays: ['2026-03-10', '2026-03-13'],
    lastActiveDate: '2026-03-13',
  });
});

test('a day without a time is over at midnight in UTC, wherever the device is', async () => {
  await deviceStorage.setItem(key, '{"lastActiveDate":"2026-03-10"}');
  const daysAt = async (...time: [number, number]) => {
    jest.setSystemTime(Date.UTC(2026, 2, ...time));
    return (await engagement.getEngagementData(account)).daysSinceLastActive;
  };
  expect([await daysAt(9, 23), await daysAt(10, 23), await daysAt(11, 0)]).toEqual([0, 0, 1]);
});

test('a change stops before it writes when the user signs out', async () => {
  jest.mocked(deviceStorage.getItem).mockImplementationOnce(async () => {
    await signOut(getAuth());
    return null;
  });
  await expect(engagement.incrementSessionCount(account)).rejects.toThrow(OWNER_CHANGED);
  await expect(engagement.getEngagementData(account)).rejects.toThrow(OWNER_CHANGED);
  await engagement.incrementFeatureUsage(account, 'gift_sent');
  expect(deviceStorage.setItem).not.toHaveBeenCalledWith(key, expect.anything());
});

test.each([
  ['nobody yet', [0, 0, 0, 0], 'medium', ['low_engagement']],
  [
    'a new user who came once and never chatted',
    [2, 1, 0, 0],
    'high',
    ['low_engagement', 'no_chat_activity'],
  ],
  ['a regular user', [30, 20, 1, 50], 'low', []],
  ['a regular user who never chats', [30, 20, 6, 0], 'medium', ['no_chat_activity']],
  ['somebody away for a week', [30, 20, 7, 50], 'medium', ['inactive_7days']],
  ['somebody away for two weeks', [30, 20, 14, 50], 'high', ['inactive_7days']],
] as const)(
  'the risk of losing %s',
  (_user, [firstOpen, totalSessions, lastActive, totalChatMessages], level, factors) => {
    expect(
      evaluateEngagementRisk({
        daysSinceFirstOpen: firstOpen,
        totalSessions,
        daysSinceLastActive: lastActive,
        totalChatMessages,
      }),
    ).toEqual({ riskLevel: level, riskFactors: factors });
  },
);
