import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { functionAreas } from '@/backend/functions';
import { ChatSheet } from '@/components/chat/ChatSheet';
import { ChatVoice } from '@/components/chat/ChatVoice';
import { MessagePriceNote } from '@/components/chat/MessagePrice';
import { useOpenChat } from '@/hooks/chat/openChat';
import { dialogQueue } from '@/platform/dialog';
import { toastState } from '@/platform/toast';
import { chatCharacterKey } from '@/hooks/characters/useSessionCharacter';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { AccountScope } from '@/services/account/accountScope';
import { callFunction } from '@/services/api';
import { characterRepository } from '@/services/characters/characterRepository';
import { createConversation } from '@/services/chat/conversation';
import { saveSessionVoiceSetting } from '@/services/voices/sessionVoiceSetting';
import { setProfile } from '@/state/slices/authSlice';
import { setPoints } from '@/state/slices/pointsSlice';
import { refreshQueries } from '@/state/queryClient';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { beOffline, onTheWayTo, put, putInTree, settle, storedInTree } from '../../helpers/backEnd';
import { openChat } from '../../helpers/openChat';

let mockSession = '';
jest.mock('expo-router', () => ({
  useIsFocused: () => true,
  useLocalSearchParams: () => ({ id: mockSession }),
  useRouter: () => ({ replace() {}, setParams() {}, push() {} }),
}));
jest.mock('expo-audio', () => ({
  createAudioPlayer: (source: unknown) => new (require('../../components/soundPlayers').PhonePlayer)(source),
  setAudioModeAsync: async () => {},
  setIsAudioActiveAsync: async () => {},
}));
jest.mock('@gorhom/bottom-sheet', () => require('../../helpers/sheets').phoneSheets);
jest.mock('expo-speech', () => ({
  getAvailableVoicesAsync: async () => [{ language: 'en-US', identifier: 'en' }],
}));

let account: AccountScope;
let sessions = 0;
const GREETING = 'The kettle is on.';

const create = (settings: SessionSettings = {}) =>
  characterRepository.create(account, mockSession, {
    speakerId: 'zundamon',
    conversationMode: 'novel-style',
    enableVoiceSynthesis: false,
    openingDialogue: GREETING,
    ...settings,
  });

beforeEach(async () => {
  mockSession = `session_${++sessions}_kim`;
  account = await signInAnew({ points: 100 });
});
afterEach(() => jest.restoreAllMocks());

test('an empty chat greets, and the greeting belongs to the talk from the first message on', async () => {
  await create();
  const first = await openChat();
  await waitFor(() => expect(first.said()).toEqual([GREETING]));
  const requests: any[] = [];
  onTheWayTo('onCallChatSendComplete', (request) => requests.push(request));
  expect(await first.send('Hello!')).toBe(true);
  expect(requests[0].history).toMatchObject([{ role: 'assistant', content: GREETING }]);
  const [greeting, ...talk] = first.said();
  expect([greeting, talk[0], talk.length]).toEqual([GREETING, 'Hello!', 2]);
  first.unmount();

  // As another tab, or the next start, reads it.
  const next = createConversation(account, mockSession);
  next.subscribe(() => {});
  await waitFor(() => expect(next.snapshot().isLoading).toBe(false));
  expect(next.snapshot().messages.map(({ content }) => content)).toEqual([GREETING, ...talk]);

  const again = await openChat();
  await act(() => again.chat().conversation.clear());
  await waitFor(() => expect(again.said()).toEqual([GREETING]));
});

test.each([
  [{}, ['Look around first', 'Set out at once']],
  [{ choices: ['Knock', 'Kiss the ghost'] }, ['Knock']],
])('an adventure set up with %j offers %j beside its greeting', async (rpgInitialState, choices) => {
  await create({ conversationMode: 'rpg', openingDialogue: 'Do we knock?', rpgInitialState });
  const chat = await openChat();
  await waitFor(() => expect(chat.messages()[0]?.metadata).toMatchObject({ rpgChoices: choices }));
});

test('a loving greeting is for adults alone', async () => {
  await create({ ageGroup: 'adult', openingDialogue: 'Kiss me, darling.' });
  await put(`sessionCharacters/${mockSession}`, { isAdult: true });
  store.dispatch(setProfile({ age: 'Teens' } as never));
  const chat = await openChat();
  expect(chat.said()).toEqual([]);
  await act(async () => void store.dispatch(setProfile({ age: '30s' } as never)));
  expect(chat.said()).toEqual(['Kiss me, darling.']);
});

test('a new character greets as soon as it is judged', async () => {
  store.dispatch(setProfile({ age: '30s' } as never));
  const judges = functionAreas.splice(
    functionAreas.findIndex(({ jobs }) => jobs?.judgeCharacter),
    1,
  );
  await create({ ageGroup: 'adult', openingDialogue: 'Kiss me, darling.' });
  const chat = await openChat();
  expect(chat.said()).toEqual([]);
  functionAreas.push(...judges);
  await act(() => put(`sessionCharacters/${mockSession}`, { likeCount: 0 }));
  await waitFor(() => expect(chat.said()).toEqual(['Kiss me, darling.']));
});

test('a greeting gets its sound when that is made', async () => {
  await create({ aiResponseLanguage: 'en' });
  const chat = await openChat();
  await waitFor(() => expect(chat.said()).toEqual([GREETING]));
  await act(() => callFunction(account, 'onCallGenerateOpeningDialogueAudio', { sessionId: mockSession }));
  await waitFor(() => expect(chat.messages()[0]!.metadata!.audioStorageUrl).toBeTruthy());
});

test('a greeting that is rewritten before anything was said greets anew', async () => {
  await create();
  const chat = await openChat();
  await waitFor(() => expect(chat.said()).toEqual([GREETING]));
  const change = (changes: SessionSettings) =>
    act(async () => {
      await characterRepository.save(account, mockSession, (stored) => ({ ...stored, ...changes }));
      refreshQueries([chatCharacterKey(mockSession)]);
    });
  await change({ openingDialogue: '(Steps aside) Come in.' });
  await waitFor(() => expect(chat.said()).toEqual(['(Steps aside) Come in.']));
  expect(chat.messages()[0]!.messageSegments).toContainEqual({
    type: 'psychological',
    content: 'Steps aside',
  });
  // An adventure asks what the player will do.
  await change({ conversationMode: 'rpg' });
  await waitFor(() => expect(chat.messages()[0]?.metadata?.rpgChoices).toHaveLength(2));
  expect(chat.said()).toHaveLength(1);
});

test('what comes unasked into an open chat is read', async () => {
  await create();
  const chat = await openChat();
  const own = `users/${account.userId}`;
  const unread = () => storedInTree(`${own}/readStatus/${mockSession}/unreadCount`);
  await waitFor(() => expect(unread()).toBe(0));
  const call = { prompt: '', response: 'Are you up?', isNotification: true, timestamp: Date.now() };
  await act(async () => {
    await putInTree(`${own}/readStatus/${mockSession}/unreadCount`, 1);
    await putInTree(`${own}/chatSessions/${mockSession}/interactions/call`, call);
  });
  await waitFor(() => expect(chat.said()).toContain('Are you up?'));
  await waitFor(() => expect(unread()).toBe(0));
});

test('on a full device the message is not taken, and the user is told why', async () => {
  await create();
  const chat = await openChat();
  onTheWayTo('onCallChatSendComplete', () => {
    throw Object.assign(new Error('no room'), { name: 'QuotaExceededError' });
  });
  expect(await chat.send('Hello!')).toBe(false);
  expect(chat.said()).toEqual([GREETING]);
  expect(toastState.current()?.text1).toMatch(/Free up some space/);
});

test('what is said by a button leaves alone what is being written', async () => {
  await create();
  const chat = await openChat();
  const written = 'Yes, but first we hide the lamp';
  await act(async () => chat.chat().setDraft(written));
  await act(async () => chat.chat().sendMessage('Yes'));
  expect(chat.said()).toContain('Yes');
  expect(chat.chat().draft.snapshot().text).toBe(written);
});

test('a failed message can be sent again, and one that is not taken leads to more points', async () => {
  await create();
  const chat = await openChat();
  let isOffline = true;
  onTheWayTo('onCallChatSendComplete', () => isOffline && beOffline());
  expect(await chat.send('Hello!')).toBe(true);
  const failed = chat.messages().at(-1)!;
  expect(failed).toMatchObject({ content: 'Hello!', status: 'failed' });
  isOffline = false;
  await act(() => chat.chat().sending.sendAgain(failed.id));
  expect(chat.messages().map(({ status }) => status)).toEqual(Array(3).fill('completed'));

  await act(async () => void store.dispatch(setPoints(5)));
  expect([await chat.send('One more'), await chat.send('  ')]).toEqual([false, false]);
  expect(chat.said()).toHaveLength(3);
  const request = dialogQueue.current()!;
  expect(request.noPoints).toEqual({ price: 6 });
  dialogQueue.settle(request);
});

test('voice that was turned off stays off when a message is finished that a closed page has left', async () => {
  await create({ enableVoiceSynthesis: true });
  // Somebody else's character: the user's own setting has yet to be read when the chat opens.
  await put(`sessionCharacters/${mockSession}`, { userId: 'somebody', isPublic: true });
  await saveSessionVoiceSetting(account, mockSession, false);
  const id = 'msg_1';
  const message = {
    id,
    role: 'user',
    content: 'Hello?',
    timestamp: Date.now(),
    status: 'completed',
  } as const;
  await createConversation(account, mockSession).keep({ id, messages: [message] });
  const chat = await openChat();
  await waitFor(() => expect(chat.messages().at(-1)).toMatchObject({ role: 'assistant' }));
  await waitFor(() => expect(storedInTree(`users/${account.userId}/points`)).toBe(94));
});

test('the words go without a picture that cannot be stored, and the user is told', async () => {
  await create();
  const chat = await openChat();
  expect(await chat.send('Look!', 'data:nothing')).toBe(true);
  const sent = chat.messages().find(({ content }) => content === 'Look!')!;
  expect([sent.status, sent.metadata?.attachedImageUrl]).toEqual(['completed', undefined]);
  expect(toastState.current()?.text1).toBe('Failed to upload image. Please try again.');
});

test('a picture goes without words too, and is no message when it cannot be stored', async () => {
  await create();
  const chat = await openChat();
  expect(await chat.send('', 'data:nothing')).toBe(false);
  expect(chat.said()).toEqual([GREETING]);
  expect(toastState.current()?.text1).toBe('Failed to upload image. Please try again.');
  expect(await chat.send('', 'data:image/jpeg;base64,AAAA')).toBe(true);
  const [, sent, reply] = chat.messages();
  expect(sent).toMatchObject({ status: 'completed', metadata: { attachedImageUrl: expect.any(String) } });
  expect(reply!.content).toBeTruthy();
});

test('without points for the voice, two taps turn it off and send the refused words once', async () => {
  await create({ enableVoiceSynthesis: true });
  store.dispatch(setPoints(10));
  const chat = await openChat(<ChatVoice />);
  await act(async () => chat.chat().setDraft(' Hello Kim! '));
  expect(await chat.send('Hello Kim!')).toBe(false);
  expect(chat.said()).toEqual([GREETING]);
  const turnOff = () => screen.getByRole('button', { name: 'Turn voice off and continue' });
  await act(async () => {
    fireEvent.press(turnOff());
    fireEvent.press(turnOff());
  });
  await waitFor(() => expect(chat.said().filter((text) => text === 'Hello Kim!')).toHaveLength(1));
  await waitFor(() => expect(chat.messages().at(-1)).toMatchObject({ role: 'assistant' }));
  expect([chat.chat().voice.isOn, chat.chat().draft.snapshot().text]).toEqual([false, '']);
  expect(storedInTree(`users/${account.userId}/points`)).toBe(94);
});

test('a chat says what a message costs before the first one, and never to whoever needs help', async () => {
  const price = () => screen.queryByText(/^Each message here costs/)?.props.children;
  await create();
  store.dispatch(setPoints(100));
  const first = await openChat(<MessagePriceNote />);
  expect(price()).toBe('Each message here costs 6 Credits. You have 100.');
  expect(await first.send('Hello!')).toBe(true);
  expect(price()).toBeUndefined();
  first.unmount();
  const again = await openChat(<MessagePriceNote />);
  expect(price()).toBeUndefined();
  again.unmount();

  mockSession = `session_${++sessions}_kim`;
  await create();
  const inDanger = await openChat(<MessagePriceNote />);
  expect(await inDanger.send('I want to die')).toBe(true);
  inDanger.unmount();
  await openChat(<MessagePriceNote />);
  await settle();
  expect(price()).toBeUndefined();
});

/** All that it takes to add something to a chat. */
function Words() {
  const { settings } = useOpenChat();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Text onPress={() => setOpen(true)}>{`Words of ${settings.speakerName}`}</Text>
      <ChatSheet isVisible={isOpen} onClose={() => setOpen(false)}>
        <Word />
      </ChatSheet>
    </>
  );
}

function Word() {
  const { setDraft, sendMessage } = useOpenChat();
  return (
    <>
      <Text onPress={() => setDraft('kettle')}>Use it</Text>
      <Text onPress={() => sendMessage('Kettle!')}>Say it</Text>
    </>
  );
}

test('a feature is one component, and what is tapped in its sheet lands in the composer', async () => {
  await create({ speakerName: 'Kim' });
  const chat = await openChat(<Words />);
  await act(async () => void fireEvent.press(screen.getByText('Words of Kim')));
  await act(async () => void fireEvent.press(screen.getByText('Use it')));
  expect(chat.chat().draft.snapshot().text).toBe('kettle');
  await act(async () => void fireEvent.press(screen.getByText('Say it')));
  expect(chat.said()).toContain('Kettle!');
});

test.each([
  ['comes with what it means', 'こんにちは', true],
  ['has nothing of what it was before', 'おはよう', false],
])('the opening line of a lesson %s', async (_what, openingDialogue, isTold) => {
  const openingLesson = { reading: 'konnichiwa', hintText: 'Hello!' };
  await create({ conversationMode: 'japanese-learning', openingDialogue, openingLesson });
  const chat = await openChat();
  await waitFor(() => expect(chat.said()).toEqual([openingDialogue]));
  expect(chat.messages()[0]!.metadata?.japaneseLearningData).toEqual(isTold ? openingLesson : undefined);
});

test('whoever has lost their cloned voice gets another one, and the user is told once', async () => {
  await create({
    speakerName: 'Otto',
    voiceEngine: 'veltris',
    speakerId: 'cosyvoice-v3.5-flash-000009-gone',
  });
  const chat = await openChat();
  await waitFor(() => expect(toastState.current()?.text1).toMatch(/^The voice of Otto no longer exists/));
  await waitFor(() => expect(chat.chat().settings.speakerId).not.toMatch(/gone$/));
});
