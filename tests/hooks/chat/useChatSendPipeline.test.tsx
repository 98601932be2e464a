import { act, waitFor } from '@testing-library/react-native';

import { useChatEffects } from '@/hooks/chat/useChatEffects';
import { useChatMessages } from '@/hooks/chat/useChatMessages';
import { useChatSendPipeline } from '@/hooks/chat/useChatSendPipeline';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import type { AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { getMergedSettings } from '@/services/chat/mergedSettings';
import { setProfile } from '@/state/slices/authSlice';
import { setPoints } from '@/state/slices/pointsSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { beOffline, onTheWayTo } from '../../helpers/backEnd';

let account: AccountScope;
let character: SessionCharacter;
let sessions = 0;
const onPointsInsufficient = jest.fn();
const markAsRead = jest.fn(async () => {});
const setShowLongWaitMessage = jest.fn();

beforeEach(async () => {
  jest.clearAllMocks();
  account = await signInAnew({ points: 100 });
  const id = `session_${++sessions}_ann`;
  await characterRepository.create(account, id, {
    speakerId: 'zundamon',
    conversationMode: 'novel-style',
    openingDialogue: 'The kettle is on.',
  });
  character = (await characterRepository.read(account, id))!;
});

async function open(answers = true, greeting = ['The kettle is on.']) {
  const { sessionId } = character;
  const { result } = await renderHookInApp(() => {
    const chat = useChatMessages(sessionId);
    const pipeline = useChatSendPipeline({
      chat,
      character: answers ? character : null,
      speakers: { getSpeakerById: async () => null },
      isTrial: false,
      enableVoiceSynthesis: false,
      modes: {} as never,
      speak: async () => false,
      onPointsInsufficient,
    });
    useChatEffects({
      sessionId,
      settings: getMergedSettings(character),
      chat,
      isSending: pipeline.isSending,
      isVoiceGenerating: false,
      setShowLongWaitMessage,
      markAsRead,
    });
    return { ...pipeline, said: chat.messages.map(({ content }) => content), chat };
  });
  await waitFor(() => expect(result.current.chat.isHistoryLoaded).toBe(true));
  await waitFor(() => expect(result.current.said).toEqual(greeting));
  return result;
}

test('an empty chat greets, takes a message, and counts as read', async () => {
  const result = await open();
  let sending!: Promise<boolean>;
  await act(async () => void (sending = result.current.sendMessage('Hello!')));
  await act(async () => expect(await sending).toBe(true));
  expect([result.current.said.length, result.current.isSending]).toEqual([3, false]);
  expect(result.current.said.slice(0, 2)).toEqual(['The kettle is on.', 'Hello!']);
  await waitFor(() => expect(markAsRead).toHaveBeenCalledWith(account, character.sessionId));

  // It is never stored, and said again when nothing else is left.
  await act(() => result.current.chat.conversation!.clear());
  await waitFor(() => expect(result.current.said).toEqual(['The kettle is on.']));
});

test('a loving greeting is for adults alone', async () => {
  const settings = { ...character.settings, ageGroup: 'adult', openingDialogue: 'Kiss me, darling.' };
  character = { ...character, isAdult: true, settings: settings as typeof character.settings };
  store.dispatch(setProfile({ age: 'Teens' } as never));
  const result = await open(true, []);
  await act(async () => void store.dispatch(setProfile({ age: '30s' } as never)));
  expect(result.current.said).toEqual(['Kiss me, darling.']);
});

test('what is not taken goes back to the composer', async () => {
  const result = await open();
  await act(async () => void store.dispatch(setPoints(5)));
  await act(async () => expect(await result.current.sendMessage('Hello!')).toBe(false));
  expect(onPointsInsufficient).toHaveBeenCalledTimes(1);
  await act(async () => expect(await result.current.sendMessage('  ')).toBe(false));
  expect(result.current.said).toHaveLength(1);
});

test('a failed message can be sent again', async () => {
  const result = await open();
  let isOffline = true;
  onTheWayTo('onCallChatSendComplete', () => isOffline && beOffline());
  await act(async () => expect(await result.current.sendMessage('Hello!')).toBe(true));
  const failed = result.current.chat.messages.at(-1)!;
  expect(failed).toMatchObject({ content: 'Hello!', status: 'failed' });
  isOffline = false;
  await act(() => result.current.sendAgain(failed.id));
  expect(result.current.chat.messages.map(({ status }) => status)).toEqual(Array(3).fill('completed'));
});

test('without its character nobody answers', async () => {
  const result = await open(false);
  await act(async () => expect(await result.current.sendMessage('Hello!')).toBe(false));
  expect(result.current.said).toHaveLength(1);
});
