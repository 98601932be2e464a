import { deviceStorage } from '@/platform/deviceStorage';
import { getAuth, signInAnonymously, signOut } from '@/platform/firebase/auth';
import { evaluateEngagementRisk } from '@/rules/analytics/engagementRecord';
import { releaseSessionResources } from '@/services/account/sessionResources';
import { userEngagementStorageKey, UserEngagementService } from '@/services/analytics/userEngagement';

const DAY = 24 * 60 * 60 * 1000;
const NOON = new Date(2026, 2, 10, 12).getTime();
const engagement = UserEngagementService.getInstance();
let key: string;

const stored = async () => JSON.parse((await deviceStorage.getItem(key))!);
const failRead = () => jest.mocked(deviceStorage.getItem).mockRejectedValueOnce(new Error('storage'));

beforeEach(async () => {
  jest.useFakeTimers({ now: NOON, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  await signOut(getAuth());
  key = userEngagementStorageKey((await signInAnonymously(getAuth())).user.uid);
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('the first session also is the first open, in one write', async () => {
  await engagement.incrementSessionCount();
  expect(deviceStorage.setItem).toHaveBeenCalledTimes(1);
  expect(await stored()).toMatchObject({
    firstOpenDate: new Date(NOON).toISOString(),
    totalSessions: 1,
    activeDays: ['2026-03-10'],
    lastActiveDate: '2026-03-10',
  });
  await engagement.recordFirstOpen();
  expect(deviceStorage.setItem).toHaveBeenCalledTimes(1);
});

test('changes asked for together all count, and a read waits for them', async () => {
  void engagement.incrementFeatureUsage('gift_sent');
  void engagement.incrementFeatureUsage('gift_sent');
  void engagement.incrementFeatureUsage('image_generation');
  expect(await engagement.getEngagementData()).toMatchObject({
    totalGiftsSent: 2,
    totalImageGenerations: 1,
    lastFeatureUsed: 'image',
  });
  await engagement.incrementFeatureUsage('voice_cloning');
  expect(await stored()).toMatchObject({ totalVoiceGenerations: 0, lastFeatureUsed: 'voice_cloning' });
});

test('a record that could not be read is never written over', async () => {
  await engagement.incrementFeatureUsage('gift_sent');
  const scope = engagement.captureScope()!;

  failRead();
  await engagement.incrementFeatureUsage('gift_sent');
  failRead();
  await expect(engagement.incrementSessionCount(scope)).rejects.toThrow('ENGAGEMENT_WRITE_FAILED');
  failRead();
  expect(await engagement.getEngagementData()).toMatchObject({ totalGiftsSent: 0 });
  failRead();
  await expect(engagement.getEngagementData(scope)).rejects.toThrow('ENGAGEMENT_READ_FAILED');

  await engagement.incrementFeatureUsage('gift_sent');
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
  expect(await engagement.getEngagementData()).toMatchObject({
    totalSessions: 0,
    totalGiftsSent: 2,
    daysActive: 1,
    lastFeatureUsed: null,
  });

  await deviceStorage.setItem(key, '{"totalSess');
  const scope = engagement.captureScope()!;
  await expect(engagement.getEngagementData(scope)).rejects.toThrow('ENGAGEMENT_INVALID_STORED_DATA');
  await engagement.incrementFeatureUsage('gift_sent');
  expect(await engagement.getEngagementData(scope)).toMatchObject({ totalGiftsSent: 1 });
});

test('each new day on the device counts once, and is reported once', async () => {
  await engagement.recordFirstOpen();
  await engagement.markUninstallStateRecordedToday();
  await engagement.updateActiveDays();
  expect(await engagement.hasUninstallStateRecordedToday()).toBe(true);
  expect(await engagement.getEngagementData()).toMatchObject({ daysActive: 1, daysSinceFirstOpen: 0 });

  jest.setSystemTime(NOON + 3 * DAY);
  expect(await engagement.hasUninstallStateRecordedToday()).toBe(false);
  expect(await engagement.getEngagementData()).toMatchObject({ daysSinceFirstOpen: 3 });
  await engagement.updateActiveDays();
  expect(await stored()).toMatchObject({
    activeDays: ['2026-03-10', '2026-03-13'],
    lastActiveDate: '2026-03-13',
  });
});

test('a day without a time is over at midnight in UTC, wherever the device is', async () => {
  await deviceStorage.setItem(key, '{"lastActiveDate":"2026-03-10"}');
  const daysAt = async (...time: [number, number]) => {
    jest.setSystemTime(Date.UTC(2026, 2, ...time));
    return (await engagement.getEngagementData()).daysSinceLastActive;
  };
  expect([await daysAt(9, 23), await daysAt(10, 23), await daysAt(11, 0)]).toEqual([0, 0, 1]);
});

test('a change stops before it writes when the session ends, and is for nobody but its user', async () => {
  const scope = engagement.captureScope()!;
  const change = engagement.incrementSessionCount(scope);
  releaseSessionResources(scope.userId);
  await expect(change).rejects.toThrow('ENGAGEMENT_OWNER_CHANGED');
  await expect(engagement.incrementSessionCount(scope)).rejects.toThrow('ENGAGEMENT_OWNER_CHANGED');
  expect(() => engagement.captureScope('another')).toThrow('ENGAGEMENT_OWNER_CHANGED');

  await signOut(getAuth());
  expect(engagement.captureScope()).toBeNull();
  await engagement.incrementSessionCount();
  expect(await engagement.getEngagementData()).toMatchObject({ totalSessions: 0 });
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
