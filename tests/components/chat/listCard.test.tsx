import { act, fireEvent, screen } from '@testing-library/react-native';

import { ImmersiveMessageCard } from '@/components/chat/ImmersiveMessageCard';
import {
  MessageActionsContext,
  ReplyAudioContext,
  RevealedContext,
  type MessageActions,
  type ReplyAudio,
} from '@/components/chat/messageContext';
import { DialogHost } from '@/components/shared/DialogHost';
import type { ChatMessage } from '@/rules/chat/messages';
import { buildInteractionPairs } from '@/rules/chat/pairs';

import { renderInApp } from '../../helpers/app';

jest.mock('expo-audio', () => ({ setAudioModeAsync: async () => {}, setIsAudioActiveAsync: async () => {} }));

const question: ChatMessage = {
  id: 'u',
  role: 'user',
  content: 'How are you?',
  timestamp: 1,
  status: 'completed',
};
const reply = (changes: Partial<ChatMessage> = {}): ChatMessage => ({
  ...question,
  id: 'a',
  role: 'assistant',
  content: 'Fine!',
  timestamp: 2,
  ...changes,
});

const silence: ReplyAudio = {
  address: null,
  isPlaying: false,
  isLoading: false,
  awaited: [],
  toggle: () => {},
};

interface Shown {
  actions?: Partial<MessageActions>;
  audio?: Partial<ReplyAudio>;
  revealed?: { id: string; text: string };
}

function show(messages: ChatMessage[], { actions, audio, revealed }: Shown = {}) {
  const [interaction] = buildInteractionPairs(messages);
  renderInApp(
    <MessageActionsContext value={{ translations: new Map(), ...actions }}>
      <ReplyAudioContext value={{ ...silence, ...audio }}>
        <RevealedContext value={revealed ?? null}>
          <ImmersiveMessageCard interaction={interaction!} />
          <DialogHost />
        </RevealedContext>
      </ReplyAudioContext>
    </MessageActionsContext>,
  );
}

const everything = {
  translate: async () => 'Gut!',
  deleteMessage: jest.fn(),
  reportMessage: jest.fn(),
  sendAgain: jest.fn(),
};

const menuOf = (text: string) => {
  fireEvent(screen.getByText(text), 'longPress');
  const entries = ['Copy', 'Show translation', 'Delete', 'Report Chat', 'Cancel'];
  return entries.filter((entry) => screen.queryByText(entry));
};

test.each<[string, Partial<ChatMessage>, string[]]>([
  ['a reply', {}, ['Copy', 'Show translation', 'Delete', 'Report Chat', 'Cancel']],
  ['a thank-you for a gift', { metadata: { isGift: true } }, ['Copy', 'Cancel']],
  ['what came unasked', { metadata: { isNotification: true } }, ['Copy', 'Cancel']],
])('the menu of %s offers what can be done with it', (_, changes, expected) => {
  show([question, reply(changes)], { actions: everything });
  expect(menuOf('Fine!')).toEqual(expected);
  fireEvent.press(screen.getByText('Cancel'));
});

test('a reply is deleted once the user agrees', async () => {
  show([question, reply()], { actions: everything });
  menuOf('Fine!');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Delete' })));
  expect(everything.deleteMessage).not.toHaveBeenCalled();
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Delete' })));
  expect(everything.deleteMessage).toHaveBeenCalledWith('a');
});

test('a translation stands beside the reply, and none changes nothing', async () => {
  const translate = jest.fn(async () => '');
  show([question, reply()], { actions: { translate } });
  const button = () => screen.getByRole('button', { name: 'Show translation' });
  await act(async () => fireEvent.press(button()));
  expect(translate).toHaveBeenCalledWith('Fine!');
  translate.mockResolvedValueOnce('Gut!');
  await act(async () => fireEvent.press(button()));
  screen.getByText('Gut!');
  fireEvent.press(screen.getByRole('button', { name: 'Show original' }));
  expect(screen.queryByText('Gut!')).toBeNull();
});

test('an awaited reply shows dots, then as much as has come', () => {
  const pending = reply({ status: 'pending', content: '' });
  show([question, pending]);
  screen.getByLabelText('Typing');
  screen.unmount();
  show([question, pending], { revealed: { id: 'a', text: 'Fi' } });
  expect(screen.queryByLabelText('Typing')).toBeNull();
  screen.getByText('Fi', { includeHiddenElements: true });
});

test('the voice of a reply: on its way, there, speaking', () => {
  const second = reply({ id: 'b', content: 'And you?', timestamp: 3 });
  show([question, reply(), second], { audio: { awaited: ['a', 'b'] } });
  expect(screen.getAllByLabelText('Generating audio...')).toHaveLength(2);
  screen.unmount();

  const toggle = jest.fn();
  const spoken = reply({ metadata: { audioStorageUrl: 'voice' } });
  show([question, spoken, second], { audio: { awaited: ['b'], toggle } });
  expect(screen.getAllByLabelText('Generating audio...')).toHaveLength(1);
  fireEvent.press(screen.getByRole('button', { name: 'Play voice' }));
  expect(toggle).toHaveBeenCalledWith('voice');
  screen.unmount();

  show([question, spoken], { audio: { address: 'voice', isPlaying: true } });
  screen.getByRole('button', { name: 'Stop voice' });
});

test('a message that was not sent says so, and can be sent again', () => {
  show([{ ...question, status: 'failed' }], { actions: everything });
  screen.getByText('Failed to send message');
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(everything.sendAgain).toHaveBeenCalledWith('u');
});
