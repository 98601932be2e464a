import { act, waitFor } from '@testing-library/react-native';

import { useLaunchAnnouncement } from '@/hooks/launch/useLaunchAnnouncement';
import { deviceStorage } from '@/platform/deviceStorage';
import { getRemoteConfig } from '@/platform/firebase/remoteConfig';
import { RemoteConfigService } from '@/services/api/remoteConfig';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';

const STORED = 'shown_speaker_announcements';

/** The tests' launch is the second one. */
const plan = (id: string, more = {}) =>
  JSON.stringify({ id, title: `About ${id}`, message: 'Text', enabled: true, ...more });

function announce(...texts: string[]) {
  RemoteConfigService.getInstance();
  const config = getRemoteConfig();
  const places = [1, 2, 3, 4].map((place) => [`speaker_list_announcement_${place}`, texts[place - 1] ?? '']);
  config.defaultConfig = { ...config.defaultConfig, ...Object.fromEntries(places) };
}

beforeEach(async () => {
  await deviceStorage.clear();
  await signInAnew();
});

const render = () => renderHookInApp(useLaunchAnnouncement);
const open = () => render().result;
const storedIds = async () => JSON.parse((await deviceStorage.getItem(STORED)) ?? '[]');

test('each launch tells one piece of news, once', async () => {
  announce('', plan('first'), plan('second'));
  const { result: home, unmount } = render();
  await waitFor(() => expect(home.current.showAnnouncement).toBe(true));
  expect(home.current.announcement).toEqual({ id: 'first', title: 'About first', message: 'Text' });
  act(() => home.current.hideAnnouncement());
  expect(home.current.showAnnouncement).toBe(false);

  // Home drawn anew is no new launch.
  unmount();
  const again = render();
  await act(async () => {});
  expect(again.result.current.announcement).toBeNull();
  again.unmount();

  await signInAnew();
  const next = open();
  await waitFor(() => expect(next.current.announcement?.id).toBe('second'));
});

test('it leaves with the account to which it was shown', async () => {
  announce(plan('news'));
  const home = open();
  await waitFor(() => expect(home.current.showAnnouncement).toBe(true));
  await act(async () => void (await signInAnew()));
  expect(home.current.showAnnouncement).toBe(false);
});

test.each<[string, string[], string[], string | undefined]>([
  ['off', [plan('a', { enabled: false }), plan('b')], [], 'b'],
  ['for later launches', [plan('a', { minLaunchCount: 3 }), plan('b', { minLaunchCount: 2 })], [], 'b'],
  ['already told', [plan('a')], ['a'], undefined],
  ['told ten news ago', [plan('a')], ['a', ...'bcdefghijk'], 'a'],
  ['broken', ['{"id":', plan('b')], [], undefined],
])('news that are %s', async (_, texts, told, expected) => {
  jest.spyOn(console, 'error').mockImplementation();
  announce(...texts);
  await deviceStorage.setItem(STORED, JSON.stringify(told));
  const home = open();
  await waitFor(async () => expect((await storedIds()).at(-1)).toBe(expected ?? told.at(-1)));
  await act(async () => {});
  expect(home.current.announcement?.id).toBe(expected);
  expect((await storedIds()).length).toBeLessThanOrEqual(10);
});
