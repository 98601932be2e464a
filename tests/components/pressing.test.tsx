import { fireEvent, screen } from '@testing-library/react-native';
import { impactAsync, performAndroidHapticsAsync, selectionAsync } from 'expo-haptics';
import { Platform } from 'react-native';

import { DialogBody } from '@/components/shared/DialogBody';
import { HapticSwitch } from '@/components/shared/HapticSwitch';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { PressableScale } from '@/components/shared/PressableScale';
import { setHapticsEnabled } from '@/state/slices/settingsSlice';
import { store } from '@/state/store';

import { renderInApp } from '../helpers/app';

jest.mock('expo-haptics', () => ({
  ...jest.requireActual('expo-haptics'),
  impactAsync: jest.fn(async () => {}),
  performAndroidHapticsAsync: jest.fn(async () => {}),
  selectionAsync: jest.fn(async () => {}),
}));

beforeEach(() => jest.clearAllMocks());

test('a press is felt while the user wants it, without being drawn again when that changes', () => {
  const onPress = jest.fn();
  renderInApp(<PressableScale accessibilityLabel="Like" onPress={onPress} />);
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Like' }));
  press();
  expect(impactAsync).toHaveBeenCalledTimes(1);
  store.dispatch(setHapticsEnabled(false));
  press();
  expect(impactAsync).toHaveBeenCalledTimes(1);
  expect(onPress).toHaveBeenCalledTimes(2);
  store.dispatch(setHapticsEnabled(true));
});

test("an Android phone gives its own taps, not the library's buzz", () => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  renderInApp(<PressableScale accessibilityLabel="Like" onPress={() => {}} />);
  fireEvent.press(screen.getByRole('button', { name: 'Like' }));
  system.restore();
  expect(performAndroidHapticsAsync).toHaveBeenCalledTimes(1);
  expect(impactAsync).not.toHaveBeenCalled();
});

test('a phone that refuses the feedback does not stop the press', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(selectionAsync).mockRejectedValueOnce(new Error('no motor'));
  const onValueChange = jest.fn();
  renderInApp(<HapticSwitch accessibilityLabel="Music" value={false} onValueChange={onValueChange} />);
  fireEvent(screen.getByRole('switch', { name: 'Music' }), 'valueChange', true);
  expect(onValueChange).toHaveBeenCalledWith(true);
  await Promise.resolve();
  expect(warn).toHaveBeenCalledWith('Haptic feedback error:', expect.any(Error));
});

test.each([
  [{ disabled: true }, { disabled: true, busy: false }],
  [{ loading: true }, { disabled: true, busy: true }],
])('a button that is %p says so and does nothing', (props, state) => {
  const onPress = jest.fn();
  renderInApp(<IconTextButton title="Send" onPress={onPress} {...props} />);
  const button = screen.getByRole('button', { name: 'Send' });
  fireEvent.press(button);
  expect(onPress).not.toHaveBeenCalled();
  expect(impactAsync).not.toHaveBeenCalled();
  expect(button.props.accessibilityState).toEqual(state);
});

test('what a button calls is not handed the press', () => {
  const onPress = jest.fn();
  renderInApp(
    <DialogBody onClose={onPress}>
      <IconTextButton title="Send" onPress={onPress} />
    </DialogBody>,
  );
  for (const name of ['Close', 'Send']) {
    fireEvent.press(screen.getByRole('button', { name }), { nativeEvent: {} });
  }
  expect(onPress.mock.calls).toEqual([[], []]);
});
