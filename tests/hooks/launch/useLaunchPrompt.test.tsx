import { act, waitFor } from '@testing-library/react-native';

import { useLaunchPrompt } from '@/hooks/launch/useLaunchPrompt';
import { deviceStorage } from '@/platform/deviceStorage';
import { getRemoteConfig } from '@/platform/firebase/remoteConfig';
import { RemoteConfigService } from '@/services/api/remoteConfig';
import { getAnnouncementToShow } from '@/services/launch/announcements';
import { removeModal } from '@/state/slices/modalQueueSlice';
import { store } from '@/state/store';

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

const decide = async (launchCount: number) => {
  const news = await getAnnouncementToShow(launchCount);
  return news && { type: 'announcement', data: { ...news } };
};
const open = () => renderHookInApp(() => useLaunchPrompt(decide));
const shown = () => store.getState().modalQueue.currentModal?.data;
const storedIds = async () => JSON.parse((await deviceStorage.getItem(STORED)) ?? '[]');

test('each launch tells one piece of news, once', async () => {
  announce('', plan('first'), plan('second'));
  const home = open();
  await waitFor(() => expect(shown()).toEqual({ id: 'first', title: 'About first', message: 'Text' }));
  act(() => void store.dispatch(removeModal('announcement')));

  // The app's root drawn anew is no new launch.
  home.unmount();
  const again = open();
  await act(async () => {});
  expect(shown()).toBeUndefined();
  again.unmount();

  await signInAnew();
  open();
  await waitFor(() => expect(shown()).toMatchObject({ id: 'second' }));
});

test('it leaves with the account to which it was shown', async () => {
  announce(plan('news'));
  open();
  await waitFor(() => expect(shown()).toBeTruthy());
  await act(async () => void (await signInAnew()));
  expect(shown()).toBeUndefined();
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
  open();
  await waitFor(async () => expect((await storedIds()).at(-1)).toBe(expected ?? told.at(-1)));
  await act(async () => {});
  expect(shown()?.id).toBe(expected);
  expect((await storedIds()).length).toBeLessThanOrEqual(10);
});
