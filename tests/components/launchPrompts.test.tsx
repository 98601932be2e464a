import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { functionAreas } from '@/backend/functions';
import { LaunchPrompts } from '@/components/launch/LaunchPrompts';
import { initializeNotifications } from '@/domain/notifications/requests';
import { CONSENT_KEY } from '@/hooks/launch/useConsentPrompt';
import { deviceStorage } from '@/platform/deviceStorage';
import { getRemoteConfig } from '@/platform/firebase/remoteConfig';
import type { AiListeners } from '@/rules/launch/functions';
import { RemoteConfigService } from '@/services/api/remoteConfig';
import { queryClient } from '@/state/queryClient';
import { setLaunchInfo, setServiceStatus } from '@/state/slices/appSlice';
import { updateProfileField } from '@/state/slices/authSlice';
import { enqueueModal } from '@/state/slices/modalQueueSlice';
import { store } from '@/state/store';

import { phone } from '../domain/notifications/phone';
import { signInAnew } from '../helpers/account';
import { renderInApp } from '../helpers/app';
import { beOffline, onTheWayTo, settle, stored, until } from '../helpers/backEnd';

let mockPath = '/';
jest.mock('expo-router', () => ({ usePathname: () => mockPath, useRouter: () => ({}), router: {} }));
jest.mock('@/platform/notifications', () => require('../domain/notifications/phone').notifications);

const KNOWN = { isFirstLaunch: false, hasCompletedOnboarding: true };
const COMPANION: AiListeners = { isHosted: false };
let listeners: AiListeners;
/** Under a policy of its own, as agreed to by nobody yet. */
let policy = 0;

beforeEach(async () => {
  mockPath = '/';
  listeners = COMPANION;
  functionAreas.unshift({ callable: { onCallReadAiListeners: () => listeners } });
  RemoteConfigService.getInstance();
  const config = getRemoteConfig();
  config.defaultConfig = { ...config.defaultConfig, privacy_policy_update_version: `policy ${++policy}` };
  await signInAnew();
});

const agreement = () => screen.findByText('About AI Features');
const button = (name: string) => screen.getByRole('button', { name });
const tick = () => fireEvent.press(screen.getByRole('checkbox', { name: 'I am 18 years or older' }));

/** Drawn anew in the same moment. */
const untilClosed = () =>
  act(async () => {
    while (store.getState().modalQueue.currentModal?.type === 'privacy_policy_update') await settle();
  });

async function agree() {
  await agreement();
  tick();
  fireEvent.press(button('Agree and Start'));
  await untilClosed();
}
const announceNews = () =>
  act(() => {
    const announcement = { id: 'a', title: 'News', message: '' };
    store.dispatch(enqueueModal({ type: 'announcement', data: { announcement } }));
  });
const consentOf = (userId: string) => stored(`users/${userId}`)?.consent?.aiDataSharing.version;

test('before the first word one agrees, wherever one enters; all else waits for Home', async () => {
  mockPath = '/chat/somebody';
  const { userId } = await signInAnew();
  const app = renderInApp(<LaunchPrompts />);
  await agreement();
  announceNews();
  expect(button('Agree and Start')).toBeDisabled();
  await agree();
  expect(consentOf(userId)).toBe(`policy ${policy} {}`);
  expect(screen.queryByText('News')).toBeNull();

  mockPath = '/';
  app.rerender(<LaunchPrompts />);
  fireEvent.press(await screen.findByText('Got it'));
  expect(screen.queryByText('News')).toBeNull();
  // Nobody can reach it any more, but it is seen until it has faded.
  const fading = () => screen.queryByText('News', { includeHiddenElements: true });
  expect(fading()).toBeTruthy();
  await waitFor(() => expect(fading()).toBeNull());
  app.unmount();

  // Neither the next start nor another account is asked again.
  await signInAnew();
  renderInApp(<LaunchPrompts />);
  expect(queryClient.isFetching({ queryKey: CONSENT_KEY })).toBe(1);
  await waitFor(() => expect(queryClient.isFetching({ queryKey: CONSENT_KEY })).toBe(0));
  // Of several, the consent comes first.
  announceNews();
  fireEvent.press(await screen.findByText('Got it'));
});

test('when somebody else gets the words, one agrees anew to whom it is', async () => {
  const first = renderInApp(<LaunchPrompts />);
  await agree();
  first.unmount();

  listeners = {
    isHosted: false,
    chat: { model: 'tiny-talker' },
    speech: { model: 'tts', host: 'example.com' },
  };
  await signInAnew();
  renderInApp(<LaunchPrompts />);
  await agreement();
  expect(screen.getByText('tiny-talker (on this computer): your messages and your profile')).toBeTruthy();
  expect(screen.getByText('tts (example.com): what the characters say aloud')).toBeTruthy();
  await agree();
});

test('who could not be asked without a connection is asked with the next one', async () => {
  let isOffline = true;
  onTheWayTo('onCallReadAiListeners', () => isOffline && beOffline());
  queryClient.setQueryDefaults(CONSENT_KEY, { retryDelay: 0 });
  renderInApp(<LaunchPrompts />);
  const asked = () => queryClient.getQueryCache().findAll({ queryKey: CONSENT_KEY });
  const hasFailed = () => asked().some(({ state }) => state.status === 'error');
  await act(() => until(hasFailed));
  expect(screen.queryByText('About AI Features')).toBeNull();
  isOffline = false;
  await agree();
});

test('who has said that they are under 18 is not asked to state the opposite', async () => {
  act(() => void store.dispatch(updateProfileField({ field: 'age', value: 'Teens' })));
  renderInApp(<LaunchPrompts />);
  await agreement();
  expect(screen.queryByRole('checkbox')).toBeNull();
  fireEvent.press(button('Decline'));
  expect(await screen.findByText('To use this app, you must agree to this.')).toBeTruthy();
  fireEvent.press(button('OK'));
  fireEvent.press(button('Agree and Start'));
  await untilClosed();
});

test('who has said that they are an adult is not asked again', async () => {
  act(() => void store.dispatch(updateProfileField({ field: 'age', value: '30s' })));
  renderInApp(<LaunchPrompts />);
  await agreement();
  expect(screen.queryByRole('checkbox')).toBeNull();
  fireEvent.press(button('Agree and Start'));
  await untilClosed();
});

test('an agreement that can not be recorded is kept for the next start of the account', async () => {
  const { userId } = await signInAnew();
  renderInApp(<LaunchPrompts />);
  await agreement();
  const { UserRepository } = require('@/services/account/userRepository');
  jest.spyOn(UserRepository.getInstance(), 'recordAiConsent').mockRejectedValueOnce(new Error('offline'));
  await agree();
  expect(await deviceStorage.getItem('privacy_consent_pending_version')).toBe(`policy ${policy} {}`);
  expect(consentOf(userId)).toBeUndefined();
});

const setStatus = (service: string, status: 'pending' | 'done') =>
  act(() => void store.dispatch(setServiceStatus({ service, status })));

test('one thing comes up at a launch, after the consent; the rest stays due', async () => {
  const launchAt = async (launchCount: number) => {
    await signInAnew();
    act(() => void store.dispatch(setLaunchInfo({ ...KNOWN, launchCount })));
    return renderInApp(<LaunchPrompts />);
  };
  process.env.EXPO_PUBLIC_SUPPORT_HUB = 'support.example';
  setStatus('notifications', 'done');
  setStatus('remoteConfig', 'done');
  const config = getRemoteConfig();
  const news = JSON.stringify({ id: 'due', title: 'Due news', message: '', enabled: true });
  config.defaultConfig = { ...config.defaultConfig, speaker_list_announcement_1: news };
  await deviceStorage.multiRemove(['shown_speaker_announcements', 'reviewRequestCount']);

  const first = await launchAt(5);
  await agreement();
  expect(screen.queryByText('Due news')).toBeNull();
  await agree();
  fireEvent.press(await screen.findByText('Got it'));
  await act(settle);
  expect(store.getState().modalQueue.currentModal).toBeNull();
  first.unmount();

  await launchAt(6);
  const current = () => store.getState().modalQueue.currentModal;
  await waitFor(() => expect(current()?.type).toBe('satisfaction_survey'));
  delete process.env.EXPO_PUBLIC_SUPPORT_HUB;
});

test('news that the configuration brings late are told at the same launch', async () => {
  setStatus('notifications', 'done');
  setStatus('remoteConfig', 'pending');
  renderInApp(<LaunchPrompts />);
  await agree();
  const config = getRemoteConfig();
  const news = JSON.stringify({ id: 'late', title: 'Late news', message: '', enabled: true });
  config.defaultConfig = { ...config.defaultConfig, speaker_list_announcement_1: news };
  setStatus('remoteConfig', 'done');
  expect(await screen.findByText('Late news')).toBeTruthy();
});

test('of two answers about notifications the first one closes the question, and nothing else', async () => {
  renderInApp(<LaunchPrompts />);
  await agree();
  await deviceStorage.setItem('app_launch_count', '1');
  await act(() => store.dispatch(initializeNotifications()));
  announceNews();
  expect(await screen.findByText('Enable Notifications')).toBeTruthy();
  let answer = () => {};
  phone.meanwhile = () => new Promise((resolve) => (answer = resolve));
  await act(async () => {
    fireEvent.press(button('Enable'));
    await settle();
  });
  fireEvent.press(button('Remind Me Later'));
  expect(await screen.findByText('News')).toBeTruthy();
  await act(async () => {
    answer();
    await settle();
  });
  expect(screen.getByText('News')).toBeTruthy();
});
