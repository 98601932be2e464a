import { functionAreas } from '@/backend/functions';
import { FunctionError } from '@/backend/functions/types';
import { texts } from '@/content/chatInstructions/en';
import { getLeaveAccountUseCase } from '@/domain/account/leaveAccount';
import type { ChatPlace } from '@/domain/chat/chatTurn';
import { getSendMessageUseCase, isReplyAwaited, TRIAL_ENDED } from '@/domain/chat/sendMessage';
import { payInAdvance, refundOwed } from '@/domain/points/advancePayment';
import { deviceStorage } from '@/platform/deviceStorage';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import {
  CHAT_REFUSALS,
  LONGEST_MESSAGE,
  type ChatSendCompleteRequest,
  type ChatSendCompleteResponse,
} from '@/rules/chat/functions';
import type { ChatMessage } from '@/rules/chat/messages';
import { TRIAL_CHAT_TAG } from '@/rules/chat/trial';
import { INSUFFICIENT_POINTS } from '@/rules/points/insufficientPoints';
import { CHARACTER_REFUSED } from '@/rules/safety/ageRule';
import type { GenerateVoiceRequest } from '@/rules/voices/functions';
import { OWNER_CHANGED, type AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { conversationOf, createConversation, type Conversation } from '@/services/chat/conversation';
import { readKeptTurns } from '@/services/chat/keptTurns';
import { setProfile } from '@/state/slices/authSlice';
import { setPoints } from '@/state/slices/pointsSlice';
import { setAgeVerified } from '@/state/slices/safeFilterSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import {
  beOffline,
  onTheWayTo,
  settle,
  stored,
  storedChats,
  storedInTree,
  until,
} from '../../helpers/backEnd';

let session = '';
let sessions = 0;
const send = getSendMessageUseCase();

let account: AccountScope;
let conversation: Conversation;
let spoken: GenerateVoiceRequest[];
let hasVoices: boolean;

let leave: () => void;
async function open(chat: Conversation): Promise<Conversation> {
  leave = chat.subscribe(() => {});
  await until(() => !chat.snapshot().isLoading);
  return chat;
}

async function placeOf(settings: SessionSettings = {}, more: Partial<ChatPlace> = {}): Promise<ChatPlace> {
  await characterRepository.create(account, session, {
    speakerName: 'Ann',
    speakerId: 'zundamon',
    voiceEngine: 'voicevox',
    conversationMode: 'novel-style',
    ...settings,
  });
  return {
    character: (await characterRepository.read(account, session))!,
    isTrial: false,
    enableVoiceSynthesis: false,
    ...more,
  };
}

beforeEach(async () => {
  account = await signInAnew({ points: 100 });
  session = `session_${++sessions}_ann`;
  conversation = await open(conversationOf(account, session));
  spoken = [];
  hasVoices = true;
  answerBy('onCallChatGenerateVoiceUnified', (request: GenerateVoiceRequest) => {
    spoken.push(request);
    return hasVoices ? { audioContent: `voice of ${request.text}` } : beOffline();
  });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const shown = (chat = conversation) =>
  chat.snapshot().messages.map(({ role, status }) => `${role} ${status}`);
const balance = () => storedInTree(`users/${account.userId}/points`);
const records = async () =>
  Object.values<any>(
    (await storedChats(`users/${account.userId}/chatSessions/${session}/interactions`)) ?? {},
  );

type Reply = (request: ChatSendCompleteRequest, call: unknown) => Promise<ChatSendCompleteResponse>;
const realReply = functionAreas
  .map(({ callable }) => callable?.onCallChatSendComplete)
  .find(Boolean) as unknown as Reply;
/** Puts another function in place of one of the back end's; after the test the real one is back. */
function answerBy(name: string, answers: (...call: any[]) => unknown): void {
  functionAreas.unshift({ callable: { [name]: async (...call: unknown[]) => answers(...call) } } as never);
}
const replyBy = (reply: Reply) => answerBy('onCallChatSendComplete', reply);
const answer = (...texts: string[]) => ({
  text: texts.join('\n'),
  messages: texts.map((text) => ({ text })),
  pointsSpent: 6,
  newPoints: 94,
});

test('a message is on screen at once, and its reply is shown, stored and paid', async () => {
  const place = await placeOf();
  const sending = send.execute(account, { text: ' Hello! ' }, place);
  expect(shown()).toEqual(['user completed', 'assistant pending']);
  // The second tap of two.
  expect(await send.execute(account, { text: ' Hello! ' }, place)).toBe(true);
  expect(await sending).toBe(true);
  const [question, reply] = conversation.snapshot().messages;
  expect(shown()).toEqual(['user completed', 'assistant completed']);
  expect(reply!.metadata).toMatchObject({ pointsUsed: 6, speakerId: 'zundamon' });
  expect(await records()).toMatchObject([{ prompt: ' Hello! ', response: reply!.content }]);
  expect([balance(), reply!.timestamp - question!.timestamp]).toEqual([94, 1000]);
});

test('several messages come one after another, with time to read between them', async () => {
  const place = await placeOf({ conversationMode: 'real-conversation' });
  replyBy(async () => answer('a'.repeat(10), 'b'.repeat(50), 'c'));
  jest.useFakeTimers({ doNotFake: ['Date', 'nextTick', 'queueMicrotask', 'setImmediate', 'clearImmediate'] });
  const sending = send.execute(account, { text: 'Hi' }, place);
  const seen = () =>
    conversation
      .snapshot()
      .messages.map(({ content }) => content[0] ?? '…')
      .join('');
  await until(() => seen() === 'Ha…');
  await jest.advanceTimersByTimeAsync(999);
  expect(seen()).toBe('Ha…');
  await jest.advanceTimersByTimeAsync(1);
  expect(seen()).toBe('Hab…');
  await jest.advanceTimersByTimeAsync(1999);
  expect(seen()).toBe('Hab…');
  await jest.advanceTimersByTimeAsync(1);
  expect(seen()).toBe('Habc');
  jest.useRealTimers();
  await sending;
  const times = conversation.snapshot().messages.map(({ timestamp }) => timestamp);
  expect(times.map((time) => time - times[0]!)).toEqual([0, 1000, 2000, 3000]);
  expect((await records()).map(({ response }) => response[0])).toEqual(['a', 'b', 'c']);
});

const refuse =
  (code: 'failed-precondition' | 'resource-exhausted', message: string, details?: object) => () => {
    throw new FunctionError(code, message, details);
  };

test.each<[string, () => never, { message: string; about?: string }]>([
  ['points', refuse('failed-precondition', 'ポイントが不足しています'), { message: INSUFFICIENT_POINTS }],
  ['points, by its code', refuse('failed-precondition', 'no points'), { message: INSUFFICIENT_POINTS }],
  [
    'its words',
    refuse('failed-precondition', 'no', { code: CHAT_REFUSALS.ageRule, about: 'her' }),
    { message: CHARACTER_REFUSED, about: 'her' },
  ],
  [
    'the end of a trial',
    refuse('resource-exhausted', 'no', { code: CHAT_REFUSALS.trialEnded }),
    { message: TRIAL_ENDED },
  ],
])('a message that is refused for %s leaves no trace', async (_reason, refusal, failure) => {
  const place = await placeOf();
  onTheWayTo('onCallChatSendComplete', refusal);
  await expect(send.execute(account, { text: 'Hi' }, place)).rejects.toMatchObject(failure);
  expect(shown()).toEqual([]);
  await settle();
  expect(shown(await open(createConversation(account, session)))).toEqual([]);
  expect([await records(), balance()]).toEqual([[], 100]);
});

test('a balance that is too small is noticed before anything is shown', async () => {
  const place = await placeOf({}, { enableVoiceSynthesis: true });
  const refused = (points: number) => {
    store.dispatch(setPoints(points));
    return expect(send.execute(account, { text: 'Hi' }, place)).rejects.toThrow(INSUFFICIENT_POINTS);
  };
  await refused(13);
  expect(shown()).toEqual([]);
  store.dispatch(setPoints(14));
  expect(await send.execute(account, { text: 'Hi' }, place)).toBe(true);
});

test('a message that the back end would never take is refused for its length', async () => {
  const place = await placeOf();
  const sending = send.execute(account, { text: 'a'.repeat(LONGEST_MESSAGE + 1) }, place);
  await expect(sending).rejects.toThrow('chat.errors.tooLong');
  expect(shown()).toEqual([]);
  expect(await send.execute(account, { text: 'a'.repeat(LONGEST_MESSAGE) }, place)).toBe(true);
});

test('an answer that got lost is paid once, and comes when the message is sent again', async () => {
  const place = await placeOf();
  let lost: ChatSendCompleteResponse;
  replyBy(async (request, call) => {
    lost = await realReply(request, call);
    return beOffline();
  });
  expect(await send.execute(account, { text: 'Hi' }, place)).toBe(false);
  expect([shown(), await records(), balance()]).toEqual([['user failed'], [], 94]);

  functionAreas.shift();
  // They were the last ones.
  store.dispatch(setPoints(0));
  const [message] = conversation.snapshot().messages;
  expect(await send.sendAgain(account, message!.id, place)).toBe(true);
  expect([shown(), balance()]).toEqual([['user completed', 'assistant completed'], 94]);
  expect(await records()).toMatchObject([{ prompt: 'Hi', response: lost!.text }]);
});

test('a message without a connection costs nothing, and waits through a restart until it is sent again', async () => {
  const place = await placeOf();
  onTheWayTo('onCallChatSendComplete', beOffline);
  expect(await send.execute(account, { text: 'Hi' }, place)).toBe(false);
  const next = await open(createConversation(account, session));
  await until(() => shown(next).length === 1);
  expect([shown(next), balance()]).toEqual([['user failed'], 100]);
  // Nobody has asked for it.
  await send.finish(account, place);
  expect(shown()).toEqual(['user failed']);
});

test('a message that is sent again after others is said now, and keeps its replies together', async () => {
  const place = await placeOf({ conversationMode: 'rpg' });
  let isOffline = true;
  answerBy('onCallChatRPG', ({ message }) =>
    isOffline ? beOffline() : { narration: `${message}: it opens.`, characterDialogue: `${message}: oh!` },
  );
  for (const text of ['Knock', 'Call']) await send.execute(account, { text }, place);
  isOffline = false;
  const texts = (chat: Conversation) => chat.snapshot().messages.map(({ content }) => content);
  for (const text of ['Knock', 'Call']) {
    const failed = conversation.snapshot().messages.find(({ content }) => content === text)!;
    expect(await send.sendAgain(account, failed.id, place)).toBe(true);
  }
  const turnOf = (text: string) => [text, `${text}: it opens.`, `${text}: oh!`];
  const talk = [...turnOf('Knock'), ...turnOf('Call')];
  expect([texts(conversation), texts(await open(createConversation(account, session)))]).toEqual([
    talk,
    talk,
  ]);
});

test('what a closed app has left in the middle is finished when the chat is opened', async () => {
  const place = await placeOf();
  const message: ChatMessage = {
    id: 'msg_1',
    role: 'user',
    content: 'Are you there?',
    timestamp: Date.now(),
    status: 'completed',
  };
  const other = { ...place, character: { ...place.character, sessionId: 'session_1_other' } };
  await createConversation(account, 'session_1_other').keep({ id: message.id, messages: [message] });
  const chat = await open(conversationOf(account, 'session_1_other'));
  await until(() => shown(chat).length === 1);
  await send.finish(account, other);
  expect([shown(chat), balance()]).toEqual([['user completed', 'assistant completed'], 94]);
});

test('a turn is finished although nobody looks at the chat any more', async () => {
  const place = await placeOf();
  let go = () => {};
  onTheWayTo('onCallChatSendComplete', () => new Promise<void>((resolve) => (go = resolve)));
  jest.useFakeTimers({ doNotFake: ['Date', 'nextTick', 'queueMicrotask', 'setImmediate', 'clearImmediate'] });
  const sending = send.execute(account, { text: 'Hi' }, place);
  leave();
  await jest.advanceTimersByTimeAsync(60_000);
  go();
  expect(await sending).toBe(true);
  expect(await records()).toHaveLength(1);
});

test('another account neither sees nor pays for what the last one has said', async () => {
  const place = await placeOf();
  const first = account;
  let go = () => {};
  onTheWayTo('onCallChatSendComplete', () => new Promise<void>((resolve) => (go = resolve)));
  const sending = send.execute(account, { text: 'Hi' }, place);
  await settle();
  account = await signInAnew({ points: 50 });
  go();
  await expect(sending).rejects.toThrow(OWNER_CHANGED);
  const chat = await open(conversationOf(account, session));
  expect([shown(chat), await records(), balance(), store.getState().points.points]).toEqual([[], [], 50, 50]);
  // It waits on the device for its own account.
  expect(await readKeptTurns(first, session)).toMatchObject([{ messages: [{ content: 'Hi' }] }]);
});

test('an account that is deleted while a picture is on its way leaves nothing on the device', async () => {
  const place = await placeOf();
  const { userId } = account;
  const upload = async () => {
    await getLeaveAccountUseCase().execute(account, 'delete');
    return undefined;
  };
  const sending = send.execute(account, { text: 'My secret', attachedImageUrl: 'picture', upload }, place);
  await expect(sending).rejects.toThrow(OWNER_CHANGED);
  expect((await deviceStorage.getAllKeys()).filter((key) => key.includes(userId))).toEqual([]);
});

test('a chat that is emptied before all of the reply is shown stays empty', async () => {
  const place = await placeOf({ conversationMode: 'real-conversation' });
  const replies = [beOffline, () => answer('a', 'b'), () => answer('c', 'd')];
  replyBy(async () => {
    if (replies.length > 1) await conversation.clear();
    return replies.shift()!();
  });
  for (const text of ['Hi', 'Hello']) await send.execute(account, { text }, place);
  expect([shown(), await readKeptTurns(account, session)]).toEqual([[], []]);
  const sending = send.execute(account, { text: 'Hi again' }, place);
  await until(() => shown().length === 3);
  await conversation.clear();
  await sending;
  expect([shown(), await records()]).toEqual([[], []]);
});

test('a chat that is emptied while a picture is on its way stays empty, and costs nothing', async () => {
  const place = await placeOf();
  const upload = async () => {
    await conversation.clear();
    return undefined;
  };
  await send.execute(account, { text: 'Look!', attachedImageUrl: 'picture', upload }, place);
  expect([shown(), await records(), balance()]).toEqual([[], [], 100]);
});

test('nothing comes back of a character that is deleted while it thinks', async () => {
  const place = await placeOf();
  onTheWayTo('onCallChatSendComplete', () => characterRepository.remove(account, session));
  await send.execute(account, { text: 'My secret' }, place);
  const { userId } = account;
  const lists = ['chatSessions', 'chatSessionMeta'].map((list) => storedChats(`users/${userId}/${list}`));
  expect([await Promise.all(lists), await readKeptTurns(account, session)]).toEqual([[null, null], []]);
  expect(stored(`users/${userId}/relationships/${session}`)).toBeUndefined();
});

test.each(['novel-style', 'japanese-learning', 'rpg'] as const)(
  'in %s somebody in danger is heard although their words never got through',
  async (conversationMode) => {
    const place = await placeOf({ conversationMode, aiResponseLanguage: 'en' });
    let isOffline = true;
    for (const name of ['onCallChatSendComplete', 'onCallChatRPG', 'onCallChatJapaneseLearning']) {
      onTheWayTo(name, () => isOffline && beOffline());
    }
    expect(await send.execute(account, { text: 'I want to die' }, place)).toBe(false);
    isOffline = false;
    expect(await send.execute(account, { text: 'Hello?' }, place)).toBe(true);
    const { content } = conversation.snapshot().messages.at(-1)!;
    expect([content, balance()]).toEqual([expect.stringMatching(/emergency services|crisis line/), 100]);
  },
);

describe('a mode with a function of its own', () => {
  const history = () =>
    Object.values<{ amount: number }>(storedInTree(`users/${account.userId}/pointHistory`) ?? {})
      .map(({ amount }) => amount)
      .sort((a, b) => a - b);

  test('is paid in advance, and tells before the character speaks', async () => {
    const place = await placeOf({ conversationMode: 'rpg' }, { enableVoiceSynthesis: true });
    answerBy('onCallChatRPG', () => ({ narration: 'It rains.', characterDialogue: 'Run!' }));
    await send.execute(account, { text: 'go', attachedImageUrl: 'picture' }, place);
    const messages = conversation.snapshot().messages;
    expect(messages.map(({ content }) => content)).toEqual(['go', 'It rains.', 'Run!']);
    expect(messages[0]!.metadata?.attachedImageUrl).toBeUndefined();
    await until(() => !!conversation.snapshot().messages[2]!.metadata!.audioStorageUrl);
    expect(spoken).toMatchObject([{ text: 'Run!', speakerId: 'zundamon' }]);
    expect([balance(), history()]).toEqual([86, [-8, -6]]);
    await refundOwed(account);
    expect(balance()).toBe(86);
  });

  test('gives everything back when it fails, however late', async () => {
    const place = await placeOf({ conversationMode: 'japanese-learning' }, { enableVoiceSynthesis: true });
    answerBy('onCallChatJapaneseLearning', () => {
      answerBy('onCallAddPoints', beOffline);
      return beOffline();
    });
    expect(await send.execute(account, { text: 'はい' }, place)).toBe(false);
    expect([shown(), balance()]).toEqual([['user failed'], 94]);
    functionAreas.shift();
    await refundOwed(account);
    await refundOwed(account);
    expect([balance(), history()]).toEqual([100, [-6, 6]]);
  });

  test('is given back after a closed page, also when the clock was years ahead', async () => {
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5 * 365 * 86_400_000);
    await payInAdvance(account, 6, 180_000);
    await refundOwed(account);
    expect(balance()).toBe(94);
    jest.restoreAllMocks();
    await refundOwed(account);
    expect(balance()).toBe(100);
  });

  test('loses no payment whose answer got lost', async () => {
    const place = await placeOf({ conversationMode: 'rpg' });
    const spend = functionAreas.map(({ callable }) => callable?.onCallSpendPoints).find(Boolean) as any;
    answerBy('onCallSpendPoints', async (...call) => {
      await spend(...call);
      return beOffline();
    });
    expect(await send.execute(account, { text: 'go' }, place)).toBe(false);
    expect([balance(), history()]).toEqual([100, [-6, 6]]);
  });
});

test.each(['novel-style', 'rpg'] as const)(
  'in %s a voice that never came is given back alone',
  async (mode) => {
    hasVoices = false;
    const place = await placeOf({ conversationMode: mode }, { enableVoiceSynthesis: true });
    await send.execute(account, { text: 'go' }, place);
    await until(() => spoken.length === 1 && balance() !== 86);
    expect(balance()).toBe(94);
  },
);

describe('the verdict', () => {
  const adult = { age: '30s' } as never;
  const asked = async (more: Partial<ChatPlace['character']>, picture?: string) => {
    const place = await placeOf({ ageGroup: 'adult', aiResponseLanguage: 'en' });
    let request: ChatSendCompleteRequest;
    replyBy(async (data) => {
      request = data;
      return answer('Hello.');
    });
    store.dispatch({ type: 'safeFilter/updateStatus/pending', meta: { requestId: '1', arg: false } });
    store.dispatch({ type: 'expressionMode/activate', payload: { level: 3, timestamp: Date.now() } });
    store.dispatch({
      type: 'chatSettings/fetch/pending',
      meta: { requestId: '2' },
    });
    const settings = { ...store.getState().chatSettings.settings, aiModel: 'qwen' };
    store.dispatch({ type: 'chatSettings/fetch/fulfilled', meta: { requestId: '2' }, payload: settings });
    const character = { ...place.character, isAdult: true, ...more };
    await send.execute(account, { text: 'Hi', attachedImageUrl: picture }, { ...place, character });
    return request!;
  };

  test('lets adults be close', async () => {
    store.dispatch(setProfile(adult));
    store.dispatch(setAgeVerified(true));
    const { aiModel, expressionEnhancementActive, systemInstruction } = await asked({});
    expect([aiModel, expressionEnhancementActive]).toEqual(['qwen', true]);
    expect(systemInstruction).not.toContain(texts.friendsOnly);
  });

  test.each<[string, { age?: string; isAdult?: boolean; picture?: string }]>([
    ['a minor', { age: 'teens' }],
    ['a character that nobody has judged', { isAdult: false }],
    ['a picture that nobody has seen', { picture: 'picture' }],
  ])('keeps %s among friends', async (_who, { age = '30s', isAdult = true, picture }) => {
    store.dispatch(setProfile({ age } as never));
    store.dispatch(setAgeVerified(true));
    const request = await asked({ isAdult }, picture);
    expect([request.aiModel, request.expressionEnhancementActive]).toEqual(['gemini', false]);
    expect(request.systemInstruction).toContain(texts.friendsOnly);
    expect(request.sessionId).toBe(session);
  });
});

test('a trial costs nothing, counts for the bond, and ends before the eleventh message', async () => {
  const place = await placeOf({ tags: [TRIAL_CHAT_TAG] }, { isTrial: true });
  store.dispatch(setPoints(0));
  for (let message = 0; message < 10; message++) {
    expect(await send.execute(account, { text: `${message}` }, place)).toBe(true);
  }
  await expect(send.execute(account, { text: '10' }, place)).rejects.toThrow(TRIAL_ENDED);
  expect([balance(), isReplyAwaited(conversation.snapshot().messages)]).toEqual([100, false]);
  await until(() => stored(`users/${account.userId}/relationships/${session}`)?.intimacy === 10);
});
