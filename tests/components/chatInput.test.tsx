import { fireEvent, screen } from '@testing-library/react-native';
import { act } from 'react';

import { ChatInput } from '@/components/chat/ChatInput';
import { deviceStorage } from '@/platform/deviceStorage';
import { pickSquarePicture } from '@/platform/picturePicker';
import { createDraft, type ChatDraft } from '@/services/chat/draft';

import { renderInApp } from '../helpers/app';
import { settle } from '../helpers/backEnd';

jest.mock('@/platform/picturePicker', () => ({ pickSquarePicture: jest.fn() }));

const onSendMessage = jest.fn();
const dictation = {
  isRecognizing: false,
  remainingTime: 0,
  start: jest.fn(),
  stop: jest.fn(),
  cancel: jest.fn(),
};
let draft: ChatDraft;

beforeEach(async () => {
  jest.clearAllMocks();
  await deviceStorage.clear();
  draft = createDraft({ userId: 'ann' }, 'chat');
  await settle();
});

const open = (more: Partial<React.ComponentProps<typeof ChatInput>> = {}) =>
  renderInApp(
    <ChatInput
      enableImageSelection
      draft={draft}
      isLoading={false}
      onSendMessage={onSendMessage}
      dictation={dictation}
      {...more}
    />,
  );
const field = () => screen.getByLabelText('Type a message...');
const sendButton = () => screen.getByLabelText('Send message');
const press = (element: ReturnType<typeof field>) => act(async () => void fireEvent.press(element));

/** The chat's side of one message: when it is listed, and whether it is taken. */
function answerByHand() {
  let settleMessage: (isTaken: boolean) => void = () => {};
  let list = () => {};
  onSendMessage.mockImplementation((_message, listed) => {
    list = listed;
    return new Promise((resolve) => {
      settleMessage = resolve;
    });
  });
  return {
    list: () => act(async () => list()),
    settle: (isTaken: boolean) => act(async () => settleMessage(isTaken)),
  };
}

test('a message goes once, leaves the field when it is in the chat, and comes back when it is refused', async () => {
  const chat = answerByHand();
  jest.mocked(pickSquarePicture).mockResolvedValue('data:image/jpeg;base64,AA');
  await open();
  expect(screen.queryByLabelText('Send message')).toBeNull();
  await press(screen.getByLabelText('Photos'));
  await act(async () => void fireEvent.changeText(field(), ' Hello\n'));
  await act(async () => {
    fireEvent.press(sendButton());
    fireEvent.press(sendButton());
  });
  expect(onSendMessage.mock.calls.map(([message]) => message)).toEqual([
    { text: 'Hello', picture: 'data:image/jpeg;base64,AA' },
  ]);
  expect(field().props.value).toBe(' Hello\n');

  await chat.list();
  expect(draft.snapshot()).toEqual({ text: '', picture: null });
  await act(async () => void fireEvent.changeText(field(), 'And'));
  await chat.settle(false);
  expect(draft.snapshot()).toEqual({ text: ' Hello\n\nAnd', picture: 'data:image/jpeg;base64,AA' });
});

test('while a reply comes one can write and not send', async () => {
  await open({ isLoading: true });
  await act(async () => void fireEvent.changeText(field(), 'Next'));
  expect(field().props.value).toBe('Next');
  await press(sendButton());
  expect(onSendMessage).not.toHaveBeenCalled();
});

test('a second tap on Send does not open the microphone that takes its place', async () => {
  const chat = answerByHand();
  draft.write('Hello');
  await open();
  await press(sendButton());
  await chat.list();
  const microphone = () => screen.getByLabelText('Voice Recognition');
  await press(microphone());
  expect(dictation.start).not.toHaveBeenCalled();
  jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 1000);
  await press(microphone());
  expect(dictation.start).toHaveBeenCalledTimes(1);
  jest.restoreAllMocks();
});

test('a narration mark comes where the caret is, or at the end', async () => {
  draft.write('abcdefgh');
  await open();
  const mark = () => press(screen.getByLabelText('Narration'));
  const select = (start: number, end: number) =>
    act(
      async () => void fireEvent(field(), 'selectionChange', { nativeEvent: { selection: { start, end } } }),
    );
  await mark();
  expect(draft.snapshot().text).toBe('abcdefgh*');
  await select(2, 2);
  await mark();
  expect(draft.snapshot().text).toBe('ab*cdefgh*');
  await select(3, 99);
  await mark();
  expect(draft.snapshot().text).toBe('ab**');
});
