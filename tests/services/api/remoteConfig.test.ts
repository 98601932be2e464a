import * as door from '@/platform/firebase/remoteConfig';
import { RemoteConfigService } from '@/services/api/remoteConfig';

const HOUR = 3_600_000;
const service = RemoteConfigService.getInstance();

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('the defaults hold before anything was fetched', () => {
  expect(service.getVoiceClonePointsCost()).toBe(50);
  expect(service.getMinSupportedVersionAndroid()).toBe('1.0.0');
  expect(service.getPrivacyPolicyUpdateInfo()).toEqual({ enabled: true, version: '2026-09-consent' });
});

test.each([
  ['480p', 5, 800],
  ['720p', 5, 1200],
  ['480p', 8, 1600],
  ['720p', 8, 2000],
  ['1080P', 10, 800],
])('a video of %s and %i s costs %i points', (resolution, duration, cost) => {
  expect(service.getSceneVideoCost(resolution, duration)).toBe(cost);
});

test('a price of 0 is free, except for videos', () => {
  const config = door.getRemoteConfig();
  const defaults = config.defaultConfig;
  config.defaultConfig = { voice_clone_points_cost: 0, chat_scene_video_base_cost: 0 };
  expect([service.getVoiceClonePointsCost(), service.getSceneVideoCost('480p', 5)]).toEqual([0, 800]);
  config.defaultConfig = defaults;
});

test('returning to the app fetches once an hour, and again soon after a failure', async () => {
  jest.useFakeTimers({ now: 10 * HOUR });
  const fetched = jest.spyOn(door, 'fetchConfig');
  const returnAfter = async (time: number) => {
    jest.setSystemTime(10 * HOUR + time);
    await service.refreshOnForeground();
    return fetched.mock.calls.length;
  };
  await service.initialize();
  expect(await returnAfter(HOUR - 1)).toBe(0);
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  fetched.mockRejectedValueOnce(new Error('offline'));
  expect(await returnAfter(HOUR)).toBe(1);
  expect(await returnAfter(HOUR + 1)).toBe(2);
  expect(await returnAfter(2 * HOUR)).toBe(2);
  // Otherwise the client would answer the hourly question from its cache.
  expect(door.getRemoteConfig().settings.minimumFetchIntervalMillis).toBeLessThan(HOUR);
});
