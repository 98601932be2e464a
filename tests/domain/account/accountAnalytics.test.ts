import { getSetupAnalyticsPropertiesUseCase } from '@/domain/account/accountAnalytics';
import * as door from '@/platform/firebase/analytics';
import { getAuth, signInAnonymously, signOut, type User } from '@/platform/firebase/auth';
import { currentAccount, OWNER_CHANGED } from '@/services/account/accountScope';

const sentId = jest.spyOn(door, 'setUserId');
const sentProperties = jest.spyOn(door, 'setUserProperties');
const properties = () => Object.assign({}, ...sentProperties.mock.calls.map(([, sent]) => sent));

describe('preparing an account', () => {
  const tell = () => getSetupAnalyticsPropertiesUseCase().execute(currentAccount()!);
  let user: User;

  beforeEach(async () => {
    await signOut(getAuth());
    ({ user } = await signInAnonymously(getAuth()));
    jest.clearAllMocks();
  });

  test('tells who is signed in and how they use the app', async () => {
    await tell();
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
    Object.defineProperties(user, { isAnonymous: { value: false }, providerData: { value: providerData } });
    await tell();
    expect(properties()).toMatchObject({ user_type: 'authenticated', registration_method: method });
  });

  test('stops when the user signs out meanwhile', async () => {
    sentId.mockImplementationOnce(() => signOut(getAuth()));
    await expect(tell()).rejects.toThrow(OWNER_CHANGED);
    expect(sentProperties).not.toHaveBeenCalled();
  });
});
