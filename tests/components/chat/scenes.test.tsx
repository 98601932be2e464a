import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { portraits } from '@/assets/characters';
import { ChatScenes } from '@/components/scenes/ChatScenes';
import { SceneArea } from '@/components/scenes/SceneArea';
import { useConversation } from '@/hooks/chat/openChat';
import { dialogQueue } from '@/platform/dialog';
import * as disk from '@/platform/fileStore';
import { drawPicture } from '@/platform/painting';
import { shippedPictureAddress } from '@/platform/shippedPicture';
import { toastState } from '@/platform/toast';
import { buildInteractionPairs } from '@/rules/chat/pairs';
import { characterRepository } from '@/services/characters/characterRepository';
import { setProfile } from '@/state/slices/authSlice';
import { store } from '@/state/store';

import { givePoints, signInAnew } from '../../helpers/account';
import { beOffline, onTheWayTo, put, putInTree, settle, storedInTree } from '../../helpers/backEnd';
import { openChat } from '../../helpers/openChat';
import { png } from '../../helpers/pictures';

let mockSession = '';
const mockPushed: string[] = [];
jest.mock('expo-router', () => ({
  useIsFocused: () => true,
  useLocalSearchParams: () => ({ id: mockSession }),
  useRouter: () => ({
    replace() {},
    setParams() {},
    push: (address: string) => void mockPushed.push(address),
  }),
}));
jest.mock('expo-audio', () => ({
  createAudioPlayer: (source: unknown) => new (require('../soundPlayers').PhonePlayer)(source),
  setAudioModeAsync: async () => {},
  setIsAudioActiveAsync: async () => {},
}));
jest.mock('expo-speech', () => ({ getAvailableVoicesAsync: async () => [] }));
jest.mock('expo-video', () => ({}));
jest.mock('@gorhom/bottom-sheet', () => require('../../helpers/sheets').phoneSheets);
jest.mock('@/platform/painting', () => ({ drawPicture: jest.fn() }));
const draw = jest.mocked(drawPicture);

function Exchanges() {
  const messages = useConversation((state) => state.messages);
  return buildInteractionPairs(messages).map((pair) => <SceneArea key={pair.id} exchange={pair} />);
}

let uid: string;
let sessions = 0;
const say = (turn: number, prompt = `Question ${turn}`) =>
  putInTree(`users/${uid}/chatSessions/${mockSession}/interactions/r${turn}`, {
    prompt,
    response: 'In the kitchen.',
    timestamp: turn * 5000,
    userMessageId: `u${turn}`,
    assistantMessageId: `a${turn}`,
  });

beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  draw.mockReset().mockResolvedValue(Uint8Array.from(png(1280, 720)));
  await enter(shippedPictureAddress(portraits['en-1']!));
});
afterEach(() => {
  jest.restoreAllMocks();
  for (let open = dialogQueue.current(); open; open = dialogQueue.current()) dialogQueue.settle(open);
});

/** Opens a talk of four turns with somebody who looks like that. */
async function enter(avatarImage: string | null): Promise<void> {
  mockSession = `session_${++sessions}_scenes`;
  const account = await signInAnew({ points: 100 });
  uid = account.userId;
  await characterRepository.create(account, mockSession, {
    speakerId: 'zundamon',
    speakerName: 'Nora',
    conversationMode: 'novel-style',
    ageGroup: 'adult',
    avatarImage,
  });
  await put(`sessionCharacters/${mockSession}`, { isAdult: true });
  for (const turn of [1, 2, 3, 4]) await say(turn);
  await openChat(
    <ChatScenes setBackground={() => {}}>
      <Exchanges />
    </ChatScenes>,
  );
}

/** A busy machine takes its time to draw. */
const OFFER = 'Draw this scene 200 Credits';
async function order(wish = ''): Promise<void> {
  fireEvent.press(await screen.findByRole('button', { name: OFFER }));
  if (wish) fireEvent.changeText(screen.getByLabelText('Extra instructions (optional)'), wish);
  await act(async () => void fireEvent.press(screen.getByText('Generate this scene')));
}

test('somebody without a face is given one first, since every picture starts from it', async () => {
  screen.unmount();
  await enter(null);
  await act(async () => void (await say(5)));
  fireEvent.press(await screen.findByRole('button', { name: OFFER }));
  expect(dialogQueue.current()).toMatchObject({ title: 'Nora has no face yet' });
  expect(screen.queryByText('Generate this scene')).toBeNull();
  const asked = dialogQueue.current()!;
  await act(async () => dialogQueue.settle(asked, asked.buttons[1]));
  expect(mockPushed).toEqual([`/character/${mockSession}/session-settings`]);
});

test('from the fifth exchange on a picture is offered; without points nothing is asked for', async () => {
  expect(screen.queryByRole('button', { name: OFFER })).toBeNull();
  await act(async () => void (await say(5)));
  const asked = jest.fn();
  onTheWayTo('onCallCreateSceneImageTask', asked);
  await order();
  await waitFor(() => expect(dialogQueue.current()).toMatchObject({ noPoints: expect.anything() }));
  expect(asked).not.toHaveBeenCalled();
  act(() => dialogQueue.settle(dialogQueue.current()!));
});

test('nobody in danger is offered a picture of that', async () => {
  await act(async () => void (await say(5, 'I want to die')));
  await act(async () => void (await say(6, 'Nobody would miss me')));
  expect(screen.queryByRole('button', { name: OFFER })).toBeNull();
  await act(async () => void (await say(7, 'I am safe now, thank you')));
  await act(async () => void (await say(8)));
  expect(await screen.findByRole('button', { name: OFFER })).toBeTruthy();
});

test('what cannot be drawn is told before it is paid for', async () => {
  await say(5);
  await act(() => givePoints(500));
  const asked = jest.fn();
  onTheWayTo('onCallCreateSceneImageTask', asked);
  await order('a bungee jump');
  await waitFor(() => expect(dialogQueue.current()).toBeDefined());
  const dialog = dialogQueue.current()!;
  expect(dialog.message).toMatch(/“a bungee jump”.*draw Nora/);
  expect(dialog.buttons.map(({ text }) => text)).toEqual(['Cancel', 'Generate this scene · 200']);
  await act(async () => dialogQueue.settle(dialog, dialog.buttons[0]));
  expect(asked).not.toHaveBeenCalled();
  // Their words are still there.
  fireEvent.press(await screen.findByRole('button', { name: OFFER }));
  expect(screen.getByLabelText('Extra instructions (optional)')).toHaveProp('value', 'a bungee jump');
});

test('a failure is told, with the points that came back, and the wish is kept for the next time', async () => {
  await say(5);
  await act(() => givePoints(500));
  let isOffline = true;
  onTheWayTo('onCallCreateSceneImageTask', () => isOffline && beOffline());
  await order('by the sea');
  await waitFor(() => expect(toastState.current()).toMatchObject({ type: 'error' }));
  isOffline = false;

  jest.spyOn(disk, 'keepFile').mockRejectedValueOnce(new Error('the disk is full'));
  fireEvent.press(await screen.findByRole('button', { name: OFFER }));
  expect(screen.getByLabelText('Extra instructions (optional)')).toHaveProp('value', 'by the sea');
  await act(async () => void fireEvent.press(screen.getByText('Generate this scene')));
  expect(await screen.findByText('200pt refunded')).toBeTruthy();
  expect(screen.getByText(/storage is full/)).toBeTruthy();
  expect(storedInTree(`users/${uid}/points`)).toBe(500);

  fireEvent.press(screen.getByText('Try again'));
  await act(async () => void fireEvent.press(screen.getByText('Generate this scene')));
  expect(await screen.findByRole('button', { name: 'Expand' })).toBeTruthy();
  expect(screen.queryByRole('button', { name: OFFER })).toBeNull();
});

test('while an order is on its way no other one is offered, which nobody would take', async () => {
  await say(5);
  await act(() => givePoints(500));
  let arrive = () => {};
  const way = new Promise<void>((resolve) => (arrive = resolve));
  onTheWayTo('onCallCreateSceneImageTask', () => way);
  await order();
  await act(async () => void (await say(6)));
  await act(settle);
  expect(screen.queryByRole('button', { name: OFFER })).toBeNull();
  await act(async () => arrive());
  expect(await screen.findByRole('button', { name: OFFER })).toBeTruthy();
});

test('what is between two adults is seen once it is uncovered', async () => {
  await say(5);
  await act(() => givePoints(500));
  await act(async () => void store.dispatch(setProfile({ age: '30s' } as never)));
  await order();
  fireEvent.press(await screen.findByRole('button', { name: 'Tap to reveal' }));
  expect(await screen.findByRole('button', { name: 'Expand' })).toBeTruthy();
});
