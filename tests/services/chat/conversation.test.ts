/*
 * Takes conversations through storing, deleting, failures and restarts, against a back end whose
 * data can be read directly. A turn is first shown with add, can be kept on the device with keep,
 * and reaches the chat's interactions with saveTurn. Opening the same chat once more reads what
 * was really stored, so a second conversation often serves as the check on the first. The account
 * is renewed before each test, and pathOf follows whichever account is current.
 */
import { deviceStorage } from '@/platform/deviceStorage';
import type { ChatMessage } from '@/rules/chat/messages';
import type { AccountScope } from '@/services/account/accountScope';
import { chatMessageRepository } from '@/services/chat/chatMessageRepository';
import { conversationOf, createConversation, type Conversation } from '@/services/chat/conversation';

import { signInAnew } from '../../helpers/account';
import { putInTree, storedChats, storedInTree, until } from '../../helpers/backEnd';

const SESSION = 'session_1_chat';
let account: AccountScope;
const pathOf = (part = '') => `users/${account.userId}/chatSessions/${SESSION}${part}`;

beforeEach(async () => {
  account = await signInAnew();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** Each one stands for another tab, or for the next start of the app. */
async function open(): Promise<Conversation> {
  const conversation = createConversation(account, SESSION);
  // This subscription is not given up, which keeps the conversation open; one without subscribers
  // closes after a while and shows nothing.
  conversation.subscribe(() => {});
  await until(() => !conversation.snapshot().isLoading);
  return conversation;
}

const messagesOf = (conversation: Conversation) => conversation.snapshot().messages;
const said = (conversation: Conversation) => messagesOf(conversation).map(({ content }) => content);

const newMessage = (
  conversation: Conversation,
  id: string,
  role: ChatMessage['role'] = 'user',
  later = 0,
): ChatMessage => ({
  id,
  role,
  content: `${id}.`,
  timestamp: conversation.nextTime() + later,
  status: 'completed',
});

/** A question and its answers, shown and not stored yet. */
function say(conversation: Conversation, name: string, answers = 1) {
  const messages = [newMessage(conversation, `${name}-question`)];
  for (let answer = 1; answer <= answers; answer++) {
    // The extra 1000 ms for each answer give the messages of a turn times in their reading order,
    // although they are made at the same moment.
    messages.push(newMessage(conversation, `${name}-answer${answer}`, 'assistant', 1000 * answer));
  }
  conversation.add(...messages);
  // A turn goes by the id of its question; keptTurn and interruptedTurn are asked and compared by
  // it later.
  return { id: messages[0]!.id, messages };
}
const talk = (conversation: Conversation, name: string, answers?: number) =>
  conversation.saveTurn(say(conversation, name, answers));

test('a long chat with deletions, a gift and a clock set back is read again with nothing missing or twice', async () => {
  const conversation = await open();
  const clock = jest.spyOn(Date, 'now');
  for (let turn = 0; turn < 60; turn++) {
    // After half of the chat it is last year.
    clock.mockReturnValue(1_800_000_000_000 + turn * 60_000 - (turn < 30 ? 0 : 3e10));
    // Each tenth turn has three answers. As each answer is stored in a record of its own, the 6
    // long turns and 54 short ones make 72 records, enough for several pages.
    await talk(conversation, `turn${turn}`, turn % 10 ? 1 : 3);
  }
  clock.mockRestore();
  // More than a page in a row, and some of the newest.
  const deleted = [57, 59, ...Array.from({ length: 25 }, (_, index) => 20 + index)];
  // Removing a question takes its whole record along, first answer included. The further answers
  // of turns 20, 30 and 40 lie in other records and stay, so a later page can begin with answers
  // whose question is gone.
  for (const turn of deleted) await conversation.remove(`turn${turn}-question`);
  // From an older version of the app, which kept the times of gifts as text.
  const gift = { prompt: 'a flower', response: 'for me?', isGift: true };
  await putInTree(pathOf('/interactions/-gift'), { ...gift, timestamp: '2027-02-01T00:00:00.000Z' });
  await talk(conversation, 'last');

  const again = await open();
  let pages = 1;
  // Two calls at once must not bring the same page twice; a repeated message would make the set
  // below smaller than the list. The count starts at 1 for the page that opening has read.
  for (; again.snapshot().hasOlder; pages++) await Promise.all([again.loadOlder(), again.loadOlder()]);
  expect(pages).toBeGreaterThan(2);
  expect(said(again)).toEqual(said(conversation));
  expect(new Set(said(again)).size).toBe(said(again).length);
  const left = Array.from({ length: 60 }, (_, turn) => turn).filter((turn) => !deleted.includes(turn));
  expect(said(again).filter((text) => text.endsWith('question.'))).toEqual([
    ...left.map((turn) => `turn${turn}-question.`),
    'last-question.',
  ]);
  expect(said(again).slice(-4)).toEqual(['a flower', 'for me?', 'last-question.', 'last-answer1.']);
});

test('two tabs show the same chat, whichever of them speaks, adds a voice or deletes', async () => {
  const [first, second] = [await open(), await open()];
  // Turn a has two messages and b has three, hence the 5 awaited in the other tab. Removing
  // b-answer1 later takes b-question with it and leaves 3.
  await Promise.all([talk(first, 'a'), talk(first, 'b', 2)]);
  await until(() => messagesOf(second).length === 5);
  expect(said(second)).toEqual(said(first));

  await second.addToReply('a-answer1', { audioStorageUrl: 'voice' });
  await until(() => messagesOf(first)[1]!.metadata?.audioStorageUrl === 'voice');
  await first.remove('b-answer1');
  // The record holds the question as well.
  await until(() => messagesOf(second).length === 3);
  expect(said(first)).toEqual(['a-question.', 'a-answer1.', 'b-answer2.']);

  await second.clear();
  await until(() => !messagesOf(first).length);
});

test('a turn that cannot be stored stays on the screen, and is stored once by whoever comes next', async () => {
  const conversation = await open();
  const turn = say(conversation, 'paid', 2);
  const save = jest.spyOn(chatMessageRepository, 'saveMessagesWithKeys');
  // Rejects on every call, so that repeated attempts fail as well until mockRestore.
  save.mockRejectedValue(new Error('offline'));
  await conversation.saveTurn(turn);
  // Its voice comes all the same.
  await conversation.addToReply('paid-answer2', { audioStorageUrl: 'voice' });
  expect(said(conversation)).toHaveLength(3);
  expect(await storedChats(pathOf('/interactions'))).toBeNull();

  save.mockRestore();
  // Both tabs find the kept turn on the device and may set about storing it together; the records
  // below must still hold it once.
  const tabs = [await open(), await open()];
  for (const tab of tabs) await until(() => !tab.keptTurn(turn.id) && messagesOf(tab).length === 3);
  const records = Object.values<any>(await storedChats(pathOf('/interactions')));
  // Two answers make two records: the question goes with the first answer, and the second has an
  // empty prompt. The voice that was added while nothing could be stored must have come along with
  // the second.
  expect(records.map(({ prompt, response }) => [prompt, response])).toEqual([
    ['', 'paid-answer2.'],
    ['paid-question.', 'paid-answer1.'],
  ]);
  expect(records[0].audioStorageUrl).toBe('voice');
  // Once the turn is stored, nothing of this account may stay on the device, or the next start
  // would take it up again.
  expect((await deviceStorage.getAllKeys()).filter((key) => key.includes(account.userId))).toEqual([]);
});

test('a message whose answer never came waits after a restart, until it is answered or deleted', async () => {
  const conversation = await open();
  const turns = ['a', 'b'].map((name) => say(conversation, name, 0));
  for (const turn of turns) await conversation.keep({ ...turn, paymentId: 'paid' });

  const next = await open();
  await until(() => messagesOf(next).length === 2);
  // Of two unanswered questions the earlier one is offered first, and what was kept with it, such
  // as the payment id, comes back too.
  expect(next.interruptedTurn()!.id).toBe('a-question');
  expect(next.keptTurn('a-question')!.paymentId).toBe('paid');

  const answer = newMessage(next, 'a-answer', 'assistant');
  next.add(answer);
  // The answer is saved under the id of the kept question, which settles that turn. With b removed
  // as well, the last start finds nothing waiting and shows both messages as completed.
  await next.saveTurn({ ...turns[0]!, messages: [...turns[0]!.messages, answer] });
  await next.remove('b-question');
  const last = await open();
  expect(messagesOf(last).map(({ content, status }) => [content, status])).toEqual([
    ['a-question.', 'completed'],
    ['a-answer.', 'completed'],
  ]);
});

test('nothing is lost of a turn that grows or gets its voice while it is being stored', async () => {
  const conversation = await open();
  const early = say(conversation, 'a');
  await conversation.keep(early);
  await conversation.addToReply('a-answer1', { audioStorageUrl: 'early' });
  // The object early was made before the voice came and knows nothing of it. Saving it must not
  // overwrite the voice that was added to the kept turn.
  await conversation.saveTurn(early);

  const growing = say(conversation, 'b', 2);
  // The three saves carry the question alone, then one answer, then both, and none waits for the
  // one before. The voice for b-answer2 may come before that answer has a record, and must neither
  // get lost nor land on another answer.
  await Promise.all([
    ...[1, 2, 3].map((count) =>
      conversation.saveTurn({ ...growing, messages: growing.messages.slice(0, count) }),
    ),
    conversation.addToReply('b-answer2', { audioStorageUrl: 'late' }),
  ]);
  const voices = messagesOf(await open()).map(({ id, metadata }) => [id, metadata?.audioStorageUrl]);
  expect(voices).toEqual([
    ['a-question', undefined],
    ['a-answer1', 'early'],
    ['b-question', undefined],
    ['b-answer1', undefined],
    ['b-answer2', 'late'],
  ]);
});

test('a full disk keeps nobody from talking', async () => {
  // Keeping a turn on the device fails here, but that is only the precaution; the save to the back
  // end has to go on without it.
  jest.spyOn(deviceStorage, 'setItem').mockRejectedValue(new Error('full'));
  const conversation = await open();
  await talk(conversation, 'a');
  expect(said(await open())).toEqual(['a-question.', 'a-answer1.']);
});

test('a message that was deleted while its answer was on the way does not come back with it', async () => {
  const conversation = await open();
  const question = say(conversation, 'a', 0);
  await conversation.keep(question);
  await conversation.remove('a-question');
  const answer = newMessage(conversation, 'answer', 'assistant');
  conversation.add(answer);
  // The turn handed in still contains the deleted question. The conversation has to remember the
  // removal and store the answer alone.
  await conversation.saveTurn({ ...question, messages: [...question.messages, answer] });
  expect(said(conversation)).toEqual(['answer.']);
  expect(said(await open())).toEqual(['answer.']);
});

test('a message that cannot be deleted comes back, and the failure is told', async () => {
  const conversation = await open();
  await talk(conversation, 'a');
  jest.spyOn(chatMessageRepository, 'deleteMessage').mockRejectedValue(new Error('offline'));
  await expect(conversation.remove('a-question')).rejects.toThrow('offline');
  // Question and answer share a record, so both have to return when its deletion is refused.
  expect(said(conversation)).toEqual(['a-question.', 'a-answer1.']);
});

test('the lists show what is left of a chat, and nothing of one that was emptied', async () => {
  const list = `users/${account.userId}/chatSessionMeta/${SESSION}`;
  await putInTree(pathOf(), {
    sessionId: SESSION,
    createdAt: 1,
    gameState: { hp: 1 },
    metadata: { settings: { speakerName: 'Ann' } },
  });
  const conversation = await open();
  for (const name of ['a', 'b']) await talk(conversation, name);
  expect(storedInTree(list)).toMatchObject({ summary: 'b-question.', lastMessage: 'b-answer1.' });
  // This removes the record of turn b with its question, so the list entry has to fall back to
  // turn a instead of showing text that is gone.
  await conversation.remove('b-answer1');
  expect(storedInTree(list)).toMatchObject({ summary: 'a-question.', lastMessage: 'a-answer1.' });
  // A turn that is merely kept has no record to delete. Clearing must drop it from the device too,
  // or the next opening would show it.
  await conversation.keep(say(conversation, 'unsent', 0));
  await conversation.clear();
  expect(messagesOf(await open())).toEqual([]);
  expect(Object.keys(storedInTree(list))).toEqual(['lastUpdated']);
  // Emptying takes away the messages and the game, whereas the settings under metadata and the
  // time of creation stay.
  expect(Object.keys(await storedChats(pathOf()))).toEqual([
    'createdAt',
    'lastUpdated',
    'metadata',
    'sessionId',
    'updatedAt',
  ]);
});

test('a chat that nobody looks at closes, but not before its turn is stored', async () => {
  // Timeouts are faked so that a minute can pass at once. Ticks, microtasks and immediates stay
  // real, as does Date, so that promises and the times of messages go on as usual.
  jest.useFakeTimers({ doNotFake: ['Date', 'nextTick', 'queueMicrotask', 'setImmediate', 'clearImmediate'] });
  const conversation = createConversation(account, SESSION);
  const leave = conversation.subscribe(() => {});
  await until(() => !conversation.snapshot().isLoading);
  const turn = say(conversation, 'a');
  await conversation.keep(turn);
  leave();
  jest.advanceTimersByTime(60_000);
  // A minute without subscribers would close the chat, but the kept turn is not stored yet and
  // holds it open.
  expect(said(conversation)).toHaveLength(2);

  await conversation.saveTurn(turn);
  jest.advanceTimersByTime(60_000);
  // With the turn stored, the same minute closes the chat and its messages are let go. The voice
  // that follows has to find its record without them.
  expect(said(conversation)).toEqual([]);
  // A voice that took long finds its message all the same.
  await conversation.addToReply('a-answer1', { audioStorageUrl: 'voice' });
  jest.useRealTimers();
  expect(messagesOf(await open())[1]!.metadata!.audioStorageUrl).toBe('voice');
});

test('a chat that cannot be read is read as soon as that is possible', async () => {
  await talk(await open(), 'a');
  jest.useFakeTimers({ doNotFake: ['Date', 'nextTick', 'queueMicrotask', 'setImmediate', 'clearImmediate'] });
  const read = jest.spyOn(chatMessageRepository, 'fetchInitialMessages');
  read.mockRejectedValue(new Error('offline'));
  // This returns although reading fails, because isLoading ends with an error as well.
  const conversation = await open();
  const { error } = conversation.snapshot();
  expect(error).toEqual(new Error('offline'));
  await jest.advanceTimersByTimeAsync(60_000);
  // It is told once.
  expect(conversation.snapshot().error).toBe(error);

  read.mockRestore();
  await jest.advanceTimersByTimeAsync(60_000);
  await until(() => messagesOf(conversation).length === 2);
  expect(conversation.snapshot().error).toBeNull();
});

test('a chat that takes its time is told of, and shown when it comes', async () => {
  await talk(await open(), 'a');
  jest.useFakeTimers({ doNotFake: ['Date', 'nextTick', 'queueMicrotask', 'setImmediate', 'clearImmediate'] });
  // The real page is fetched before the method is replaced, so that come can deliver it later.
  // Until then the read stays pending, neither failing nor finishing.
  const page = await chatMessageRepository.fetchInitialMessages(account, SESSION);
  let come = () => {};
  jest
    .spyOn(chatMessageRepository, 'fetchInitialMessages')
    .mockReturnValue(new Promise((resolve) => (come = () => resolve(page))));
  const conversation = createConversation(account, SESSION);
  conversation.subscribe(() => {});
  await jest.advanceTimersByTimeAsync(10_000);
  // Giving up the wait after these ten seconds does not drop the read itself: its late result is
  // still taken and clears the error.
  expect(conversation.snapshot()).toMatchObject({ isLoading: false, error: { name: 'TimeoutError' } });
  come();
  await until(() => messagesOf(conversation).length === 2);
  expect(conversation.snapshot().error).toBeNull();
});

test('with another account nothing of the last one is shown or written any more', async () => {
  const conversation = conversationOf(account, SESSION);
  conversation.subscribe(() => {});
  await until(() => !conversation.snapshot().isLoading);
  const turn = say(conversation, 'a');
  const saving = conversation.saveTurn(turn);
  account = await signInAnew();
  // The save begun for the old account resolves instead of rejecting, though the account has
  // changed under it.
  await saving;
  expect(messagesOf(conversation)).toEqual([]);
  expect(conversationOf(account, SESSION)).not.toBe(conversation);
  // By now pathOf points to the new account, where the old turn must not have been written.
  expect(await storedChats(pathOf())).toBeNull();
});

test('an arriving message leaves a chat of ten thousand as it was', async () => {
  // The padded keys sort in the order of the numbers. Each record gives two messages, so the 40
  // shown at first are the newest 20 records.
  const records = Object.fromEntries(
    Array.from({ length: 10_000 }, (_, index) => [
      `-${String(index).padStart(5, '0')}`,
      { prompt: `q${index}`, response: `a${index}`, timestamp: 1_700_000_000_000 + index * 10_000 },
    ]),
  );
  await putInTree(pathOf('/interactions'), records);
  const conversation = await open();
  const before = messagesOf(conversation);
  expect(before).toHaveLength(40);
  await talk(conversation, 'new');
  expect(messagesOf(conversation).slice(0, 40)).toEqual(before);
  // Being the same object, not merely an equal one, shows that an arriving message does not
  // rebuild those already there.
  expect(messagesOf(conversation)[0]).toBe(before[0]);
});
