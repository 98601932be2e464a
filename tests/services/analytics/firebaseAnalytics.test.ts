import * as door from '@/platform/firebase/analytics';
import { FirebaseAnalyticsService } from '@/services/analytics/firebaseAnalytics';

const analytics = FirebaseAnalyticsService.getInstance();
const warning = jest.spyOn(console, 'warn').mockImplementation(() => {});
const sentEvent = jest.spyOn(door, 'logEvent');
const sentId = jest.spyOn(door, 'setUserId');

beforeEach(() => jest.clearAllMocks());

describe('a report', () => {
  const events = () => sentEvent.mock.calls.map(([, name, params]) => [name, params]);

  test('is sent with what belongs to it', async () => {
    await analytics.logEvent('inquiry_submitted');
    await analytics.logUninstallRisk('high', ['inactive_7days', 'no_chat_activity'], {
      isCurrent: () => true,
    });
    expect(events()).toEqual([
      ['inquiry_submitted', {}],
      ['uninstall_risk_detected', { risk_level: 'high', risk_factors: 'inactive_7days,no_chat_activity' }],
    ]);
  });

  test('is not sent for an account that is gone', async () => {
    await analytics.logEvent('late', {}, { isCurrent: () => false });
    await analytics.setUserId('u1', { isCurrent: () => false });
    expect(sentEvent).not.toHaveBeenCalled();
    expect(sentId).not.toHaveBeenCalled();
  });

  test('that fails warns once, and not at all when the account is gone by then', async () => {
    let current = true;
    sentEvent.mockRejectedValueOnce(new Error('blocked'));
    await analytics.logEvent('first', {}, { isCurrent: () => current });
    expect(warning.mock.calls).toEqual([['ANALYTICS_EVENT_FAILED']]);

    sentEvent.mockImplementationOnce(async () => {
      current = false;
      throw new Error('blocked');
    });
    await analytics.logEvent('second', {}, { isCurrent: () => current });
    expect(warning).toHaveBeenCalledTimes(1);
  });
});
