import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { SatisfactionSurveyModal } from '@/components/launch/SatisfactionSurveyModal';
import { SettingsTab } from '@/components/settings/SettingsTab';
import { DialogHost } from '@/components/shared/DialogHost';
import { getAuth, onAuthStateChanged } from '@/platform/firebase/auth';
import { hideToast, toastState } from '@/platform/toast';
import { serializeUser } from '@/rules/account/user';
import { setUser } from '@/state/slices/authSlice';
import { store } from '@/state/store';

import { phone, resetPhone } from '../domain/notifications/phone';
import { showPreparation, signInAnew } from '../helpers/account';
import { renderInApp } from '../helpers/app';
import { settle } from '../helpers/backEnd';

const mockPush = jest.fn();
jest.mock('expo-router', () => ({ useRouter: () => ({ push: mockPush }) }));
jest.mock('@/platform/notifications', () => require('../domain/notifications/phone').notifications);

beforeEach(async () => {
  resetPhone();
  hideToast();
  mockPush.mockClear();
  await signInAnew();
});

const press = (name: string | RegExp) =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', { name }));
    await settle();
  });

const SECTIONS = ['Appearance', 'Experience', 'Notifications', 'App Information', 'Account'];

test.each([
  { canNotify: false, isLinked: false, missing: ['Notifications', 'Account'] },
  { canNotify: true, isLinked: false, missing: ['Account'] },
  { canNotify: false, isLinked: true, missing: ['Notifications'] },
  { canNotify: true, isLinked: true, missing: [] },
])('no section is without use: %p', ({ canNotify, isLinked, missing }) => {
  phone.canNotify = canNotify;
  const { user } = store.getState().auth;
  act(() => void store.dispatch(setUser({ ...user!, isAnonymous: !isLinked })));
  renderInApp(<SettingsTab />);
  const shown = screen.getAllByRole('header').map((heading) => heading.props.children);
  expect(shown).toEqual(SECTIONS.filter((section) => !missing.includes(section)));
  // Nobody has named a site for them.
  expect(screen.queryByText('Terms of Service')).toBeNull();
});

test.each([
  ['a yes', () => {}, 'Notifications enabled.', 'On'],
  ['a no', () => (phone.answer = false), '', 'Off'],
  ['a device that can not be registered', () => (phone.token = null), 'Action failed', 'On'],
])('notifications after %s', async (_case, prepare, told, value) => {
  prepare();
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  renderInApp(
    <>
      <SettingsTab />
      <DialogHost />
    </>,
  );
  await press(/^Push Notifications/);
  const { text1 = '', text2 = '' } = toastState.current() ?? {};
  expect(text2 || text1).toBe(told);
  if (!told) await press('Open Settings');
  expect(openSettings).toHaveBeenCalledTimes(told ? 0 : 1);
  expect(screen.getByRole('button', { name: /^Push Notifications/ })).toHaveTextContent(value, {
    exact: false,
  });
  openSettings.mockRestore();
});

test('who has signed out is told so, though the button is gone by then', async () => {
  const { user } = store.getState().auth;
  act(() => {
    store.dispatch(setUser({ ...user!, isAnonymous: false }));
    showPreparation('ready');
  });
  renderInApp(
    <>
      <SettingsTab />
      <DialogHost />
    </>,
  );
  // What the app's root does.
  const stop = onAuthStateChanged(getAuth(), (next) => {
    if (next?.uid !== user!.uid) act(() => void store.dispatch(setUser(next && serializeUser(next))));
  });
  await press('Sign Out');
  fireEvent.press(screen.getAllByRole('button', { name: 'Sign Out' }).at(-1)!);
  await waitFor(() => expect(toastState.current()).toMatchObject({ type: 'success' }));
  expect(screen.queryByRole('button', { name: 'Sign Out' })).toBeNull();
  stop();
});

describe('the survey', () => {
  const calls: string[] = [];
  const render = () =>
    renderInApp(
      <SatisfactionSurveyModal
        isVisible
        onSatisfied={() => calls.push('satisfied')}
        onDismiss={() => calls.push('dismissed')}
      />,
    );
  afterEach(() => {
    calls.length = 0;
    delete process.env.EXPO_PUBLIC_SUPPORT_HUB;
  });

  test.each([
    { hub: 'https://support.example', taps: ['Yes'], told: ['satisfied'], leads: false },
    { hub: 'https://support.example', taps: ['No'], told: [], leads: false },
    { hub: 'https://support.example', taps: ['No', 'Report Issues'], told: ['dismissed'], leads: true },
    // Nobody would read what is amiss.
    { hub: '', taps: ['No'], told: ['dismissed'], leads: false },
  ])('%p', async ({ hub, taps, told, leads }) => {
    process.env.EXPO_PUBLIC_SUPPORT_HUB = hub;
    render();
    for (const tap of taps) await press(tap);
    expect(calls).toEqual(told);
    expect(mockPush.mock.calls).toEqual(leads ? [['/inquiry?category=feedback']] : []);
  });
});
