import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { functionAreas } from '@/backend/functions';
import { FunctionError } from '@/backend/functions/types';
import { CharacterCreationScreen } from '@/components/creation/CharacterCreationScreen';
import { toastState } from '@/platform/toast';
import type { NewCharacter } from '@/rules/creation/newCharacter';
import type { AccountScope } from '@/services/account/accountScope';
import { beginCharacter } from '@/services/creation/beginCharacter';
import { keptDraft, type Draft } from '@/services/shared/draft';

import { signInAnew } from '../helpers/account';
import { renderInApp } from '../helpers/app';
import { storedInTree } from '../helpers/backEnd';
import { agreeToListeners } from '../helpers/consent';
import { openAt, startLanguageModel } from '../helpers/languageModel';
import { png } from '../helpers/pictures';

jest.mock('expo-audio', () => ({
  createAudioPlayer: (source: unknown) => new (require('./soundPlayers').PhonePlayer)(source),
  setAudioModeAsync: async () => {},
  setIsAudioActiveAsync: async () => {},
}));
jest.mock('expo-speech', () => ({
  getAvailableVoicesAsync: async () => [{ language: 'en-US', identifier: 'en' }],
}));
jest.mock('expo-image-manipulator', () => require('../helpers/pictures').manipulator);
jest.mock('@gorhom/bottom-sheet', () => require('../helpers/sheets').phoneSheets);
const mockRouter = { navigate: jest.fn(), push: jest.fn(), setParams: jest.fn() };
let mockParams = {};
jest.mock('expo-router', () => ({
  useIsFocused: () => true,
  useLocalSearchParams: () => mockParams,
  useRouter: () => mockRouter,
}));

let painter: Awaited<ReturnType<typeof startLanguageModel>>;
beforeAll(async () => {
  painter = await startLanguageModel({ AI_IMAGE_MODEL: 'tiny-talker' });
  openAt(painter.address);
  await agreeToListeners();
  const data = [{ b64_json: Buffer.from(png(1024)).toString('base64') }];
  painter.answers = [(response) => response.end(JSON.stringify({ data }))];
});
afterAll(() => painter.stop());

let account: AccountScope;
let draft: Draft<NewCharacter>;

/** The screen, with what its user has said so far. */
async function open(said: Partial<NewCharacter>, points = 200): Promise<void> {
  account = await signInAnew({ points });
  draft = keptDraft(account, 'newCharacter', beginCharacter());
  await draft.ready;
  draft.write({ id: 'vera', appearance: 'Short grey hair', ...said });
  renderInApp(<CharacterCreationScreen />);
}
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const points = () => storedInTree(`users/${account.userId}/points`);
const toast = () => [toastState.current()?.text1, toastState.current()?.text2].join(' ');

const CREATE = 'Create Character: 20 Credits';
/** Nobody presses the next step's button at once. */
const look = () => act(() => new Promise((later) => setTimeout(later, 350)));

/** Lets the app go on until it is so. */
const until = (isSo: () => boolean) => waitFor(() => expect(isSo()).toBe(true));

beforeEach(() => {
  mockParams = {};
});

test('the last step waits for the picture, and two taps write one character', async () => {
  await open({ step: 4 });
  await until(() => screen.queryByRole('button', { name: /^Generate Avatar/ }) !== null);
  press(/^Generate Avatar/);
  press('Next');
  await until(() => !!draft.read().speakerId);
  await look();
  press(CREATE);
  press(CREATE);
  await until(() => screen.queryByRole('button', { name: 'Start Chat' }) !== null);
  expect(points()).toBe(120);
  expect(screen.getByText(draft.read().speakerName!)).toBeTruthy();
});

test('without a picture nothing is written, and the user is told why', async () => {
  let refuse = () => {};
  const held = new Promise<void>((resolve) => (refuse = resolve));
  const refusal = async () => {
    await held;
    throw new FunctionError('unavailable', 'offline');
  };
  functionAreas.unshift({ http: { wan_image_generate: refusal } });
  await open({ step: 4 });
  await until(() => screen.queryByRole('button', { name: /^Generate Avatar/ }) !== null);
  press(/^Generate Avatar/);
  press('Next');
  await until(() => !!draft.read().speakerId);
  await look();
  press(CREATE);
  refuse();
  await until(() => toast().startsWith('Failed to generate'));
  press(CREATE);
  await until(() => toast() === 'Error Please set avatar');
  expect([draft.read().view, points()]).toEqual(['questions', 200]);
});

test('a character that was being written when the app was closed is written by its next run', async () => {
  await open({ view: 'generating', avatarImage: 'https://pictures.example/vera.webp' });
  await until(() => screen.queryByRole('button', { name: 'Start Chat' }) !== null);
  expect(points()).toBe(180);
  // Nobody else sees anything of it.
  await act(async () => void (await signInAnew()));
  await until(() => screen.queryByText('Conversation Mode') !== null);
});

test('an engine counts that somebody comes with, also later', async () => {
  mockParams = { voiceEngine: 'veltris' };
  await open({ step: 5 });
  await until(() => draft.read().voiceEngine === 'veltris');
  expect(mockRouter.setParams).toHaveBeenCalledWith({ voiceEngine: undefined });
});
