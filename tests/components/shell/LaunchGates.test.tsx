import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { LaunchGates } from '@/components/shell/LaunchGates';
import { setInitializing, setLaunchInfo, setNeedsUpdate } from '@/state/slices/appSlice';
import { store } from '@/state/store';

import { renderInApp } from '../../helpers/app';

jest.mock('expo-application', () => ({ applicationId: 'app.kovani' }));

const launch = { isFirstLaunch: true, launchCount: 1, hasCompletedOnboarding: false };
const tell = (...actions: Parameters<typeof store.dispatch>[0][]) =>
  act(() => actions.forEach((action) => store.dispatch(action)));

beforeEach(() => {
  renderInApp(<LaunchGates />);
});

test('a version that is too old leads to the store and nowhere else', () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  tell(setLaunchInfo(launch), setInitializing(false), setNeedsUpdate(true));
  expect(screen.getByText('Update Required')).toBeTruthy();
  fireEvent.press(screen.getByText('Update'));
  expect(opened).toHaveBeenCalledWith('itms-apps://apps.apple.com');
});
