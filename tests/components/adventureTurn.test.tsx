import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { functionAreas } from '@/backend/functions';
import { ImmersiveMessageCard } from '@/components/chat/ImmersiveMessageCard';
import { AdventurePanel } from '@/components/rpg/turn/AdventurePanel';
import { useConversation } from '@/hooks/chat/openChat';
import { toastState } from '@/platform/toast';
import { buildInteractionPairs } from '@/rules/chat/pairs';
import type { RPGGameState, RPGTurn } from '@/rules/rpg/gameState';
import { characterRepository } from '@/services/characters/characterRepository';
import { currentAccount } from '@/services/account/accountScope';
import { takeRoll } from '@/services/rpg/keptRolls';
import { setProfile } from '@/state/slices/authSlice';
import { store } from '@/state/store';

import { signInAnew } from '../helpers/account';
import { openChat } from '../helpers/openChat';

let mockSession = '';
jest.mock('expo-router', () => ({
  useIsFocused: () => true,
  useLocalSearchParams: () => ({ id: mockSession }),
  useRouter: () => ({ replace() {}, setParams() {}, push() {} }),
}));
jest.mock('expo-audio', () => ({
  createAudioPlayer: (source: unknown) => new (require('./soundPlayers').PhonePlayer)(source),
  setAudioModeAsync: async () => {},
  setIsAudioActiveAsync: async () => {},
}));
jest.mock('@gorhom/bottom-sheet', () => require('../helpers/sheets').phoneSheets);
jest.mock('expo-speech', () => ({ getAvailableVoicesAsync: async () => [] }));

const player = {
  hp: 100,
  maxHp: 100,
  level: 1,
  experience: 0,
  experienceToNext: 100,
  customStats: { attack: 14 },
};
const beginning: RPGGameState = { player, location: { name: 'Camp', description: '' } };

/** What the game master answers, in this order. */
let turns: Partial<RPGTurn>[] = [];
let heard: string[] = [];
let hold: Promise<void> | undefined;
let sessions = 0;

function Exchanges() {
  return buildInteractionPairs(useConversation(({ messages }) => messages)).map((exchange) => (
    <ImmersiveMessageCard key={exchange.id} interaction={exchange} />
  ));
}

let points = 1000;

async function play(...answers: Partial<RPGTurn>[]) {
  turns = answers;
  heard = [];
  hold = undefined;
  functionAreas.unshift({
    callable: {
      async onCallChatRPG({ message }: { message: string }) {
        heard.push(message);
        await hold;
        return { narration: 'Told.', characterDialogue: 'Said.', ...turns.shift() };
      },
    },
  } as never);
  mockSession = `session_${++sessions}_turn`;
  const account = await signInAnew({ points });
  await characterRepository.create(account, mockSession, {
    speakerId: 'zundamon',
    speakerName: 'Rhys',
    conversationMode: 'rpg',
    enableVoiceSynthesis: false,
    rpgInitialState: beginning as never,
  });
  return openChat(
    <>
      <Exchanges />
      <AdventurePanel />
    </>,
  );
}

const press = (name: string | RegExp) => userEvent.press(screen.getByRole('button', { name }));

afterEach(() => {
  points = 1000;
  functionAreas.shift();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a turn tells what it has changed, and what is chosen is said', async () => {
  const chat = await play(
    { gameState: beginning, choices: ['Go on', 'Wait'] },
    { gameState: { player: { ...player, hp: 85 }, location: { name: 'Old harbor', description: '' } } },
  );
  await chat.send('Hello');
  await waitFor(() => screen.getByRole('button', { name: 'Go on' }));

  // A slow model: its reply is dated from the question.
  const now = Date.now();
  let answer = () => {};
  hold = new Promise((resolve) => (answer = resolve));
  await press('Go on');
  expect(screen.queryByRole('button', { name: 'Wait' })).toBeNull();
  jest.spyOn(Date, 'now').mockReturnValue(now + 40_000);
  await act(async () => answer());
  await waitFor(() => screen.getByLabelText('New scene Old harbor'));
  expect(toastState.current()).toMatchObject({
    type: 'warning',
    text1: 'HP -15',
    text2: 'Moved to Old harbor',
  });
  expect(heard).toEqual(['Hello', 'Go on']);
});

test('the dice wait for the answer to what was typed meanwhile, and are told once', async () => {
  const check = { stat: 'attack', label: 'Force the door', difficulty: 12 };
  const chat = await play({ gameState: beginning, pendingCheck: check });
  await chat.send('Open it');
  await waitFor(() => screen.getByRole('button', { name: /Roll the dice/ }));
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
  // However slow the machine is, something is typed while one still looks at the result.
  jest.useFakeTimers({ doNotFake: ['Date', 'nextTick', 'queueMicrotask', 'setImmediate', 'clearImmediate'] });
  await press(/Roll the dice/);
  await waitFor(() => screen.getByText('11 + 2 = 13 / 12'));
  jest.restoreAllMocks();
  const { conversation } = chat.chat();
  // Nobody can write in this tab, but in another one.
  expect(conversation.snapshot().isHeld).toBe(true);

  let answer = () => {};
  hold = new Promise((resolve) => (answer = resolve));
  await act(async () => void chat.chat().sending.send({ text: 'Careful!', picture: null }));
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(heard).toEqual(['Open it', 'Careful!']);
  hold = undefined;
  await act(async () => answer());
  await waitFor(() => expect(heard).toHaveLength(3));
  expect(heard[2]).toBe('[Check] Force the door (Attack): d20 11+2 = 13 vs target 12 → Success');
  expect(conversation.snapshot().isHeld).toBe(false);
});

test('what there are no points for can be done later: the die falls the same, and nothing lies in the composer', async () => {
  // For the first turn alone.
  points = 6;
  const check = { stat: 'attack', label: 'Force the door', difficulty: 12, stake: 'It costs you 50 HP.' };
  const chat = await play({ pendingCheck: check });
  await chat.send('Open it');
  await waitFor(() => screen.getByText('It costs you 50 HP.'));
  for (const random of [0.5, 0.9]) {
    const rolling = jest.spyOn(Math, 'random').mockReturnValue(random);
    await press(/Roll the dice/);
    await waitFor(() => screen.getByText('11 + 2 = 13 / 12'));
    rolling.mockRestore();
    await waitFor(() => screen.getByRole('button', { name: /Roll the dice/ }));
  }
  expect(chat.chat().draft.snapshot().text).toBe('');
  expect(heard).toEqual(['Open it']);
});

test('a choice without points stays a choice', async () => {
  points = 6;
  const chat = await play({ choices: ['Go on', 'Wait'] });
  await chat.send('Hello');
  await waitFor(() => screen.getByRole('button', { name: 'Go on' }));
  await press('Go on');
  await waitFor(() => expect(chat.said()).not.toContain('Go on'));
  expect(screen.getByRole('button', { name: 'Go on' })).toBeOnTheScreen();
  expect(chat.chat().draft.snapshot().text).toBe('');
});

test('a die that fell before the page was closed shows the same, once', async () => {
  const chat = await play({ pendingCheck: { stat: 'attack', label: 'Force the door', difficulty: 12 } });
  await chat.send('Open it');
  const roll = async (random: number) => {
    const rolling = jest.spyOn(Math, 'random').mockReturnValue(random);
    const number = await takeRoll(currentAccount()!, mockSession);
    rolling.mockRestore();
    return number;
  };
  expect(await roll(0.1)).toBe(3);
  await press(/Roll the dice/);
  await waitFor(() => expect(heard.at(-1)).toContain('d20 3+2 = 5 '));
  await waitFor(async () => expect(await roll(0.9)).toBe(19));
});

test('an ending takes the place of the dice, and friends read of friends', async () => {
  const goal = { id: 'main', title: 'Kiss Mia', type: 'main', status: 'completed', progress: 100 } as const;
  const chat = await play({
    status: 'cleared',
    pendingCheck: { stat: 'attack', label: 'Jump', difficulty: 5 },
    gameState: { ...beginning, goals: { mainGoal: goal, subGoals: [] } },
    choices: ['Kiss her', 'Begin another story'],
  });
  act(() => void store.dispatch(setProfile({ age: 'teens' } as never)));
  await chat.send('Hello');
  await waitFor(() => screen.getByLabelText(/^Adventure cleared!/));
  expect(screen.queryByRole('button', { name: /Roll the dice/ })).toBeNull();
  expect(screen.getByRole('button', { name: 'Begin another story' })).toBeOnTheScreen();
  expect(screen.queryByText(/Kiss/)).toBeNull();
});
