import { deviceStorage } from '@/platform/deviceStorage';
import { FirstLaunchService } from '@/services/shell/firstLaunch';

const launches = FirstLaunchService.getInstance();
const broken = async () => {
  throw new Error('storage');
};

beforeEach(() => deviceStorage.clear());

test('every launch is a first one until the onboarding is completed; then they are counted', async () => {
  const first = { isFirstLaunch: true, launchCount: 1, hasCompletedOnboarding: false };
  expect(await launches.checkFirstLaunch()).toEqual(first);
  await launches.setLaunchCount(7);
  expect(await launches.checkFirstLaunch()).toEqual(first);
  expect(await launches.hasCompletedOnboarding()).toBe(false);

  await launches.markOnboardingCompleted();
  expect(await launches.incrementLaunchCount()).toBe(2);
  expect(await launches.checkFirstLaunch()).toEqual({
    isFirstLaunch: false,
    launchCount: 2,
    hasCompletedOnboarding: true,
  });

  await launches.resetToFirstLaunch();
  expect(await launches.getLaunchCount()).toBe(0);
  expect(await launches.checkFirstLaunch()).toEqual(first);
});

test('when the device cannot read, nobody goes through the onboarding as new, and the count stays', async () => {
  await launches.setLaunchCount(7);
  jest.mocked(deviceStorage.multiGet).mockImplementationOnce(broken);
  expect(await launches.checkFirstLaunch()).toEqual({
    isFirstLaunch: false,
    launchCount: 1,
    hasCompletedOnboarding: false,
  });
  jest.mocked(deviceStorage.getItem).mockImplementationOnce(broken);
  expect(await launches.hasCompletedOnboarding()).toBe(true);
  jest.mocked(deviceStorage.getItem).mockImplementationOnce(broken);
  expect(await launches.incrementLaunchCount()).toBe(1);
  expect(await launches.getLaunchCount()).toBe(7);
});
