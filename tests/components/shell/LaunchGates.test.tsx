import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { LaunchGates } from '@/components/shell/LaunchGates';
import { FirstLaunchService } from '@/services/shell/firstLaunch';
import {
  setInitializationPhase,
  setInitializing,
  setLaunchInfo,
  setNeedsUpdate,
} from '@/state/slices/appSlice';
import { store } from '@/state/store';

import { renderInApp } from '../../helpers/app';

jest.mock('expo-application', () => ({ applicationId: 'app.kovani' }));

const launch = { isFirstLaunch: true, launchCount: 1, hasCompletedOnboarding: false };
const tell = (...actions: Parameters<typeof store.dispatch>[0][]) =>
  act(() => actions.forEach((action) => store.dispatch(action)));

beforeEach(() => {
  renderInApp(<LaunchGates />);
});

test('a new user goes straight home, and counts as introduced at the next start', async () => {
  tell(setLaunchInfo(launch), setInitializing(false), setInitializationPhase('complete'));
  expect(store.getState().app.launchInfo).toEqual({ ...launch, hasCompletedOnboarding: true });
  const launches = FirstLaunchService.getInstance();
  await waitFor(async () => expect(await launches.hasCompletedOnboarding()).toBe(true));
});

test('a version that is too old leads to the store and nowhere else', () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  tell(setLaunchInfo(launch), setInitializing(false), setNeedsUpdate(true));
  expect(screen.getByText('Update Required')).toBeTruthy();
  fireEvent.press(screen.getByText('Update'));
  expect(opened).toHaveBeenCalledWith('market://details?id=app.kovani');
});
