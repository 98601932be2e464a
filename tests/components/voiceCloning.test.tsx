import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { File } from 'expo-file-system';

import { VoiceCloneScreen } from '@/components/voice-cloning/VoiceCloneScreen';
import { useVoicePlayer, VoicePreview } from '@/components/voice-cloning/VoicePreview';
import { ScreenSeenContext } from '@/hooks/ui/screenSeen';
import { BUILDING_PAUSE_MS, useUserVoiceClones } from '@/hooks/voice-cloning/useUserVoiceClones';
import { hideToast, toastState } from '@/platform/toast';
import type { UserVoiceClone } from '@/rules/voices/voiceClone';
import type { AccountScope } from '@/services/account/accountScope';
import { deleteUserVoiceClone, getUserVoiceClone } from '@/services/voice-cloning/userVoiceClones';
import { setProfile } from '@/state/slices/authSlice';
import { store } from '@/state/store';

import { signInAnew } from '../helpers/account';
import { renderHookInApp, renderInApp } from '../helpers/app';
import { put, storedInTree } from '../helpers/backEnd';
import { record } from '../helpers/recording';

const mockRouter = { push: jest.fn() };
jest.mock('expo-router', () => ({
  Stack: { Screen: () => null },
  useIsFocused: () => true,
  useRouter: () => mockRouter,
}));
jest.mock('expo-audio', () => ({
  createAudioPlayer: (source: unknown) => new (require('./soundPlayers').PhonePlayer)(source),
  setAudioModeAsync: async () => {},
  setIsAudioActiveAsync: async () => {},
}));
let mockLanguages = ['en-US'];
jest.mock('expo-speech', () => ({
  getAvailableVoicesAsync: async () => mockLanguages.map((language) => ({ language, identifier: language })),
}));
jest.mock('@/platform/formFile', () => ({
  formFile: async ({ name, type }: { name: string; type: string }) =>
    new (globalThis as any).File([mockRecording], name, { type }),
}));
const mockRecording = record(120);

let account: AccountScope;
const show = (age: string) => store.dispatch(setProfile({ age } as never));
const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => fireEvent.press(button(name));

beforeEach(async () => {
  mockLanguages = ['en-US'];
  hideToast();
  account = await signInAnew({ points: 60 });
});

/** What the phone's own dialog gives. */
async function choose(uri: string, size = 1000, type = '') {
  const result = { uri, name: uri.split('/').at(-1)!, size, type } as File;
  const picker = jest.spyOn(File, 'pickFileAsync').mockClear();
  picker.mockResolvedValue({ canceled: false, result } as never);
  await act(async () => {
    press('Select File');
    // An iPhone refuses to open a second dialog.
    press('Select File');
  });
  expect(picker).toHaveBeenCalledTimes(1);
}

test('an adult’s recording becomes a voice, once they say that it is theirs', async () => {
  show('');
  renderInApp(<VoiceCloneScreen />);
  await choose('file:///me.aac');
  expect(toastState.current()?.text1).toMatch(/^Unsupported file format/);
  await choose('file:///me.wav', 10 * 1024 * 1024 + 1);
  expect(toastState.current()?.text1).toBe('File size exceeds 10MB');
  expect(screen.queryByText('Audio file selected')).toBeNull();
  // Android names the file by a number.
  await choose('content://media/audio:17', 1000, 'audio/x-wav');
  screen.getByText('audio:17.wav');

  fireEvent.changeText(screen.getByLabelText('Voice Name'), ' My voice ');
  const create = () => button('Create Voice Clone (50 credits)');
  expect(create()).toBeDisabled();
  const statement = () => screen.getByRole('checkbox');
  // Nobody shares their own voice unasked.
  expect(screen.getByRole('switch', { name: /^Share with others/ })).not.toBeChecked();
  fireEvent.press(statement());
  expect(create()).toBeEnabled();
  // Then others may use it, which the user has not agreed to.
  fireEvent.press(screen.getByRole('switch', { name: /^Share with others/ }));
  expect(create()).toBeDisabled();
  fireEvent.press(statement());
  await act(async () => {
    fireEvent.press(create());
    fireEvent.press(create());
  });
  await waitFor(() => expect(mockRouter.push).toHaveBeenCalledTimes(1));
  const { voiceId } = mockRouter.push.mock.calls[0][0].params;
  expect(await getUserVoiceClone(account, voiceId)).toMatchObject({ name: 'My voice', isPublic: true });
  expect(storedInTree(`users/${account.userId}/points`)).toBe(10);
  await waitFor(() => screen.getByText('Storage 1/30'));

  // It isn't ready yet.
  await act(() => deleteUserVoiceClone(account, voiceId));
  expect(storedInTree(`users/${account.userId}/points`)).toBe(60);
});

test('whoever has gone on to something else meanwhile stays there, and hears that the voice is being made', async () => {
  show('');
  mockRouter.push.mockClear();
  renderInApp(
    <ScreenSeenContext value={false}>
      <VoiceCloneScreen />
    </ScreenSeenContext>,
  );
  await choose('file:///me.wav');
  fireEvent.changeText(screen.getByLabelText('Voice Name'), 'My voice');
  fireEvent.press(screen.getByRole('checkbox'));
  await act(async () => press('Create Voice Clone (50 credits)'));
  await waitFor(() => expect(toastState.current()?.text1).toBe('My voice'));
  expect(mockRouter.push).not.toHaveBeenCalled();
});

test('the list looks again while a voice is being made', async () => {
  const voice = { userId: account.userId, name: 'Ann', cosyVoiceId: 'x', status: 'DEPLOYING' };
  const times = { createdAt: new Date(), expiresAt: new Date(Date.now() + 1e9) };
  await put('userVoiceClones/ann', { ...voice, ...times });
  const clock = jest.spyOn(globalThis, 'setInterval');
  const { result } = renderHookInApp(useUserVoiceClones);
  const status = () => result.current.data?.[0]?.status;
  await waitFor(() => expect(status()).toBe('DEPLOYING'));
  await put('userVoiceClones/ann', { status: 'OK' });
  const [look] = clock.mock.calls.findLast(([, pause]) => pause === BUILDING_PAUSE_MS)!;
  clock.mockRestore();
  act(look);
  await waitFor(() => expect(status()).toBe('OK'));
});

test('a minor finds no form, and nobody is told that before their profile is read', () => {
  renderInApp(<VoiceCloneScreen />);
  const find = (text: string) => !!screen.queryByText(text);
  const told = 'Only adults can create a voice of their own.';
  expect([find('Select File'), find(told)]).toEqual([false, false]);
  act(() => void show('Teens'));
  expect([find('Select File'), find(told)]).toEqual([false, true]);
});

test('only who asks for a sample hears that there is none, also after it was tried by itself', async () => {
  mockLanguages = [];
  const voice = { userId: account.userId, name: 'Ann', cosyVoiceId: 'x', status: 'OK', gender: 'other' };
  await put('userVoiceClones/ann', {
    ...voice,
    expiresAt: new Date(Date.now() + 1e9),
    createdAt: new Date(),
  });
  const Preview = () => (
    <VoicePreview voice={{ ...voice, id: 'ann' } as unknown as UserVoiceClone} player={useVoicePlayer()} />
  );
  renderInApp(<Preview />);
  await waitFor(() => expect(button('Ann: Generate Preview Audio')).toBeEnabled());
  expect(toastState.current()).toBeNull();
  await act(async () => press('Ann: Generate Preview Audio'));
  await waitFor(() => expect(toastState.current()?.text1).toMatch(/^This device has no voice/));
});
