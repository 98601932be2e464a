import * as door from '@/platform/firebase/analytics';
import { getAuth, signInAnonymously, signOut, type User } from '@/platform/firebase/auth';
import { OWNER_CHANGED } from '@/services/account/accountOwner';
import { AccountAnalyticsRepository } from '@/services/analytics/accountAnalytics';
import { FirebaseAnalyticsService } from '@/services/analytics/firebaseAnalytics';

const analytics = FirebaseAnalyticsService.getInstance();
const warning = jest.spyOn(console, 'warn').mockImplementation(() => {});
const sentEvent = jest.spyOn(door, 'logEvent');
const sentId = jest.spyOn(door, 'setUserId');
const sentProperties = jest.spyOn(door, 'setUserProperties');
const properties = () => Object.assign({}, ...sentProperties.mock.calls.map(([, sent]) => sent));

beforeEach(() => jest.clearAllMocks());

describe('a report', () => {
  const events = () => sentEvent.mock.calls.map(([, name, params]) => [name, params]);

  test('is sent with what belongs to it', async () => {
    await analytics.logEvent('inquiry_submitted');
    await analytics.logUninstallRisk('high', ['inactive_7days', 'no_chat_activity'], () => true);
    expect(events()).toEqual([
      ['inquiry_submitted', {}],
      ['uninstall_risk_detected', { risk_level: 'high', risk_factors: 'inactive_7days,no_chat_activity' }],
    ]);
  });

  test('is not sent for an account that is gone', async () => {
    await analytics.logEvent('late', {}, () => false);
    await analytics.setUserId('u1', () => false);
    expect(sentEvent).not.toHaveBeenCalled();
    expect(sentId).not.toHaveBeenCalled();
  });

  test('that fails warns once, and not at all when the account is gone by then', async () => {
    let current = true;
    sentEvent.mockRejectedValueOnce(new Error('blocked'));
    await analytics.logEvent('first', {}, () => current);
    expect(warning.mock.calls).toEqual([['ANALYTICS_EVENT_FAILED']]);

    sentEvent.mockImplementationOnce(async () => {
      current = false;
      throw new Error('blocked');
    });
    await analytics.logEvent('second', {}, () => current);
    expect(warning).toHaveBeenCalledTimes(1);
  });
});

describe('preparing an account', () => {
  const account = new AccountAnalyticsRepository();
  let user: User;

  beforeEach(async () => {
    await signOut(getAuth());
    ({ user } = await signInAnonymously(getAuth()));
    jest.clearAllMocks();
  });

  test('tells who is signed in and how they use the app', async () => {
    await account.setupUserProperties(user);
    expect(sentId.mock.calls.map(([, id]) => id)).toEqual([user.uid]);
    expect(properties()).toEqual({
      user_type: 'anonymous',
      registration_method: 'anonymous',
      days_since_first_open: '0',
      total_sessions: '0',
      days_active: '0',
      last_active_date: 'unknown',
      days_since_last_active: '0',
      has_completed_onboarding: 'false',
      total_chat_messages: '0',
      total_voice_generations: '0',
      total_image_generations: '0',
      total_gifts_sent: '0',
    });
  });

  test.each([
    [['apple.com', 'google.com'], 'google'],
    [['password', 'apple.com'], 'apple'],
    [['password'], 'email'],
  ])('tells of an account linked to %j that it came by %s', async (providers, method) => {
    const providerData = providers.map((providerId) => ({ providerId })) as User['providerData'];
    await account.setupUserProperties({ uid: user.uid, isAnonymous: false, providerData });
    expect(properties()).toMatchObject({ user_type: 'authenticated', registration_method: method });
  });

  test('stops when the user signs out meanwhile', async () => {
    sentId.mockImplementationOnce(() => signOut(getAuth()));
    await expect(account.setupUserProperties(user)).rejects.toThrow(OWNER_CHANGED);
    expect(sentProperties).not.toHaveBeenCalled();
  });
});
