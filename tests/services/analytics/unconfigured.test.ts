import {
  getInitializeAlgoliaInsightsUseCase,
  getSetupAnalyticsPropertiesUseCase,
} from '@/domain/account/accountAnalytics';
import { getAuth, signInAnonymously } from '@/platform/firebase/auth';
import { observability } from '@/platform/observability';
import { posthog } from '@/platform/productAnalytics';
import { currentAccount } from '@/services/account/accountScope';
import { AppsFlyerService } from '@/services/analytics/appsFlyer';
import { algoliaInsightsService } from '@/services/analytics/searchInsights';

// A "var", because the libraries would be loaded before this line.
var mockLoaded: string[] | undefined;
function mockLibrary(name: string) {
  mockLoaded = [...(mockLoaded ?? []), name];
  return {};
}
jest.mock('expo-observe', () => mockLibrary('expo-observe'));
jest.mock('posthog-react-native', () => mockLibrary('posthog-react-native'));
jest.mock('react-native-appsflyer', () => mockLibrary('react-native-appsflyer'));
jest.mock('search-insights', () => mockLibrary('search-insights'));

test('without settings every call answers at once, and no library is loaded', async () => {
  await signInAnonymously(getAuth());
  const account = currentAccount()!;
  const attribution = AppsFlyerService.getInstance();

  // From here on no timer runs, so nothing can be waited for.
  jest.useFakeTimers();
  await getSetupAnalyticsPropertiesUseCase().execute(account);
  await getInitializeAlgoliaInsightsUseCase().execute(account);
  await algoliaInsightsService.logConversion('Chat Started', 'c1');
  await posthog.register({ app_version: '1' });
  await posthog.capture('gift_sent');
  await observability.logEvent('app_shell_ready', {});
  await attribution.initialize();
  await attribution.logEvent('first_chat', {});

  expect(mockLoaded).toBeUndefined();
  expect(attribution.isInitialized()).toBe(false);
  expect(await attribution.getAppsFlyerId()).toBeNull();
});
