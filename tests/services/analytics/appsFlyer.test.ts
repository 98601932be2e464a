import './settings';

import appsFlyer from 'react-native-appsflyer';

import { deepLinkTarget } from '@/rules/shell/deepLink';
import type { DeepLink } from '@/rules/shell/deepLink';
import { AppsFlyerService } from '@/services/analytics/appsFlyer';

jest.mock('react-native-appsflyer', () => ({
  __esModule: true,
  default: {
    initSdk: jest.fn(async () => 'started'),
    onDeepLink: jest.fn(),
    onInstallConversionData: jest.fn(),
    getAppsFlyerUID: jest.fn((answer) => answer(null, 'id-1')),
  },
}));

const sdk = jest.mocked(appsFlyer);
const service = AppsFlyerService.getInstance();
const opened: DeepLink[] = [];
const deliver = (registration: jest.Mock, result: object) => registration.mock.lastCall![0](result);
const install = (data: object) => deliver(sdk.onInstallConversionData, { status: 'success', data });

test('the service starts once, after its listeners are in place; only a failed start is repeated', async () => {
  const complaint = jest.spyOn(console, 'error').mockImplementation(() => {});
  sdk.initSdk.mockImplementationOnce(async () => {
    expect(sdk.onDeepLink).toHaveBeenCalledTimes(1);
    throw new Error('offline');
  });
  await expect(service.initialize()).rejects.toThrow('offline');
  expect(service.isInitialized()).toBe(false);
  expect(complaint).toHaveBeenCalledTimes(1);

  expect(await Promise.all([service.initialize(), service.initialize()])).toEqual(['started', 'started']);
  await service.initialize();
  expect(service.isInitialized()).toBe(true);
  expect(sdk.initSdk).toHaveBeenCalledTimes(2);
  expect(sdk.onDeepLink).toHaveBeenCalledTimes(1);
  expect(sdk.onInstallConversionData).toHaveBeenCalledTimes(1);
});

test('links reach the latest handler; one that comes before any handler waits for it, once', async () => {
  const link = { deepLinkStatus: 'FOUND', data: { content_type: 'points' } };
  deliver(sdk.onDeepLink, link);
  deliver(sdk.onDeepLink, { deepLinkStatus: 'NOT_FOUND', data: null });
  expect(service.hasWaitingLink()).toBe(true);
  const earlier = jest.fn();
  service.setDeepLinkHandler(earlier);
  service.setDeepLinkHandler((received) => opened.push(received));
  await new Promise((next) => setTimeout(next));
  expect(opened.splice(0)).toEqual([link]);
  expect(service.hasWaitingLink()).toBe(false);

  deliver(sdk.onDeepLink, link);
  expect(earlier).not.toHaveBeenCalled();
  expect(opened.splice(0)).toEqual([link]);
});

test.each([
  ['an Android phone', 'true'],
  ['an iPhone', true],
])('the link that led to the installation opens its screen on %s', (_device, isFirst) => {
  const data = { deep_link_value: 'chat', content_type: 'chat', content_id: 'c1' };
  install({ ...data, is_first_launch: isFirst });
  expect(opened.splice(0).map(deepLinkTarget)).toEqual([{ pathname: '/chat/[id]', params: { id: 'c1' } }]);

  install({ ...data, is_first_launch: 'false' });
  install({ ...data, is_first_launch: isFirst, deep_link_value: '' });
  install({ af_status: 'Organic', is_first_launch: isFirst });
  expect(opened).toEqual([]);
});

test('the id of the installation is null when the service has none', async () => {
  expect(await service.getAppsFlyerId()).toBe('id-1');
  sdk.getAppsFlyerUID.mockImplementationOnce((answer) => answer(new Error('not started'), ''));
  expect(await service.getAppsFlyerId()).toBeNull();
  sdk.getAppsFlyerUID.mockImplementationOnce((answer) => answer(null as never, ''));
  expect(await service.getAppsFlyerId()).toBeNull();
});

test('shared links carry their parameters as a form does, in order', () => {
  expect(service.generateOneLink({ content_type: 'app_share', source: 'a b&c=é*' })).toBe(
    'https://kovani.example/get?content_type=app_share&source=a+b%26c%3D%C3%A9*',
  );
  expect(service.generateChatShareLink('c1')).toMatch(/\?content_type=chat&content_id=c1$/);
  expect(service.generateVoiceCreateShareLink()).toMatch(/\?content_type=voice_create$/);
  expect(service.generateFallbackLink('chat', 'c1')).toBe('kovani://chat/c1');
  expect(service.generateFallbackLink('points')).toBe('kovani://points');
});

test('a long prompt is cut to 100 places in a link, but never through a character', () => {
  const shared = (prompt: string, image?: string) =>
    new URL(service.generateImageGenerationShareLink(prompt, image)).searchParams;
  expect(shared('x'.repeat(150)).get('prompt')).toBe('x'.repeat(100));
  expect(shared(`${'x'.repeat(99)}🌸`).get('prompt')).toBe('x'.repeat(99));
  expect(shared(`${'x'.repeat(98)}🌸y`).get('prompt')).toBe(`${'x'.repeat(98)}🌸`);
  expect(shared('x').has('image_url')).toBe(false);
  expect(shared('x', 'https://a/b.png').get('image_url')).toBe('https://a/b.png');
});
