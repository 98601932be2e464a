import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { OnboardingStepsScreen } from '@/components/introduction/OnboardingStepsScreen';
import { TrialCharacterSelection } from '@/components/introduction/TrialCharacterSelection';
import { TutorialSlides } from '@/components/introduction/TutorialSlides';
import { ProfileOptionChips } from '@/components/profile/ProfileOptionChips';
import { countLeftAge } from '@/domain/introduction/countLeftAge';
import { changeLanguage } from '@/i18n';
import { currentAccount } from '@/services/account/accountScope';
import * as profiles from '@/services/account/profile';
import { publicCharacterReader } from '@/services/characters/publicCharacterReader';
import { store } from '@/state/store';

import { signInAnew } from '../helpers/account';
import { renderInApp } from '../helpers/app';
import { settle, stored, until } from '../helpers/backEnd';

jest.mock('expo-audio', () => ({
  createAudioPlayer: (source: unknown) => new (require('./soundPlayers').PhonePlayer)(source),
  setAudioModeAsync: async () => {},
  setIsAudioActiveAsync: async () => {},
}));
jest.mock('expo-speech', () => ({
  getAvailableVoicesAsync: async () => [{ language: 'en-US', identifier: 'en' }],
}));

beforeEach(async () => {
  await signInAnew();
});
afterEach(() => jest.restoreAllMocks());

const press = (role: 'button' | 'radio', name: string | RegExp) =>
  act(async () => {
    fireEvent.press(screen.getByRole(role, { name }));
    await settle();
  });

test('the slides end with their last page, and can be skipped on each', async () => {
  const [onComplete, onSkip] = [jest.fn(), jest.fn()];
  renderInApp(<TutorialSlides onComplete={onComplete} onSkip={onSkip} />);
  for (let page = 1; page < 5; page++) await press('button', 'Next');
  await press('button', 'Skip');
  expect([onSkip.mock.calls.length, onComplete.mock.calls.length]).toEqual([1, 0]);
  await press('button', 'Get Started');
  expect([onSkip.mock.calls.length, onComplete.mock.calls.length]).toEqual([1, 1]);
});

test('where nobody can be heard, no page promises voices', async () => {
  const slides = (isSilent: boolean) => (
    <TutorialSlides isSilent={isSilent} onComplete={jest.fn()} onSkip={jest.fn()} />
  );
  const { rerender } = renderInApp(slides(false));
  const promise = () => screen.queryByText('Feel closer through voice', { includeHiddenElements: true });
  await press('button', 'Next');
  // Nothing moves under the eyes of whoever reads it already.
  rerender(slides(true));
  expect(promise()).not.toBeNull();
  screen.getByText(/^This device has no voice/);
  screen.unmount();
  renderInApp(slides(true));
  expect(promise()).toBeNull();
  for (let page = 1; page < 4; page++) await press('button', 'Next');
  screen.getByRole('button', { name: 'Get Started' });
});

const isReached = (element: ReactTestInstance | null): boolean =>
  !element ||
  (StyleSheet.flatten(element.props.style)?.pointerEvents !== 'none' && isReached(element.parent));
/** A step can be pressed once it has come. */
const arrive = () =>
  waitFor(() => expect(isReached(screen.getByRole('button', { name: /^Skip/ }))).toBe(true));

test('a profile that can not be saved is told at the end, and by Skip passed over with the age', async () => {
  const onComplete = jest.fn();
  renderInApp(<OnboardingStepsScreen onBack={jest.fn()} onComplete={onComplete} />);
  for (let step = 1; step < 3; step++) {
    await press('button', 'Next');
    await arrive();
  }
  await press('radio', 'Under 18');
  for (let step = 3; step < 5; step++) {
    await press('button', 'Next');
    await arrive();
  }
  // Whoever leaves now and begins anew has said it all the same.
  await waitFor(() => expect(store.getState().auth.profile).toMatchObject({ age: 'Under 18' }));
  jest.spyOn(profiles, 'saveProfile').mockRejectedValue(new Error('offline'));
  await press('button', 'Complete');
  expect(onComplete).not.toHaveBeenCalled();
  await press('button', 'Skip');
  expect(onComplete.mock.calls).toEqual([['Under 18']]);

  jest.restoreAllMocks();
  await press('button', 'Complete');
  expect(onComplete).toHaveBeenCalledTimes(2);
});

test('Back leads one step back, and at last to what comes before the steps', async () => {
  const onBack = jest.fn();
  renderInApp(<OnboardingStepsScreen onBack={onBack} onComplete={jest.fn()} />);
  fireEvent.changeText(screen.getByLabelText('Nickname'), 'Adda');
  await act(async () => void fireEvent(screen.getByLabelText('Nickname'), 'submitEditing'));
  await arrive();
  expect(screen.getByText('Gender')).toBeTruthy();
  await press('button', 'Back');
  await arrive();
  expect(screen.getByLabelText('Nickname').props.value).toBe('Adda');
  expect(onBack).not.toHaveBeenCalled();
  await press('button', 'Back');
  expect(onBack).toHaveBeenCalledTimes(1);
});

test('nobody is asked to choose between fonts that look the same', async () => {
  await changeLanguage('ko');
  renderInApp(<OnboardingStepsScreen isLastFirst onBack={jest.fn()} onComplete={jest.fn()} />);
  expect(screen.getByText('4 / 4')).toBeTruthy();
  await act(() => changeLanguage('en'));
});

test('an answer of earlier versions is still shown to whoever gave it, and offered to nobody else', () => {
  const { rerender } = renderInApp(<ProfileOptionChips field="age" value="Teens" onChange={jest.fn()} />);
  expect(screen.getByRole('radio', { name: 'Teens' })).toBeChecked();
  rerender(<ProfileOptionChips field="age" value="30s" onChange={jest.fn()} />);
  expect(screen.queryByRole('radio', { name: 'Teens' })).toBeNull();
});

test('whoever closes the app at the question for their age has answered it', async () => {
  renderInApp(<OnboardingStepsScreen onBack={jest.fn()} onComplete={jest.fn()} />);
  for (let step = 1; step < 3; step++) {
    await press('button', 'Next');
    await arrive();
  }
  await press('radio', 'Under 18');
  const account = currentAccount()!;
  expect(stored(`users/${account.userId}`)?.age).toBeUndefined();
  expect(await countLeftAge(account)).toBe('Under 18');
  await until(() => stored(`users/${account.userId}`).minorAnswer === 'Under 18');
});

test('the first chat is with whom one has chosen, by tap or swipe', async () => {
  const onComplete = jest.fn();
  const { rerender } = renderInApp(<TrialCharacterSelection isStarting={false} onComplete={onComplete} />);
  await waitFor(() => expect(screen.getAllByRole('radio')).toHaveLength(3));
  const names = screen.getAllByRole('radio').map((thumb) => thumb.props.accessibilityLabel as string);
  const isOffered = (name: string) => !!screen.queryByRole('button', { name: `Chat with ${name}` });
  expect(isOffered(names[0]!)).toBe(true);
  await press('radio', names[2]!);
  expect(isOffered(names[2]!)).toBe(true);

  const swipe = (x: number) => {
    const view = screen.getByTestId('trial-characters');
    const touch = (pageX: number) => ({
      nativeEvent: { changedTouches: [{ pageX, pageY: 0 }], touches: [] },
    });
    fireEvent(view, 'touchStart', touch(200));
    fireEvent(view, 'touchEnd', touch(200 + x));
  };
  act(() => swipe(-120));
  expect(isOffered(names[0]!)).toBe(true);
  act(() => swipe(120));
  expect(isOffered(names[2]!)).toBe(true);
  act(() => swipe(20));
  rerender(<TrialCharacterSelection isStarting onComplete={onComplete} />);
  act(() => swipe(-120));
  rerender(<TrialCharacterSelection isStarting={false} onComplete={onComplete} />);
  await press('button', `Chat with ${names[2]}`);
  expect(onComplete).toHaveBeenCalledTimes(1);
  expect(onComplete.mock.calls[0]![0]).toMatch(/^session_official_en/);
});

test('where there is nobody to choose, it goes on without a choice', async () => {
  jest.spyOn(publicCharacterReader, 'fetchOfficialCharacters').mockResolvedValue([]);
  const onComplete = jest.fn();
  renderInApp(<TrialCharacterSelection isStarting={false} onComplete={onComplete} />);
  await waitFor(() => expect(onComplete.mock.calls).toEqual([[]]));
});
