import { functionAreas } from '@/backend/functions';
import { getSpeakReplyUseCase } from '@/domain/chat/speakReply';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import type { GenerateVoiceRequest } from '@/rules/voices/functions';
import type { AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { conversationOf, type Conversation } from '@/services/chat/conversation';
import type { SpokenReply } from '@/services/chat/keptVoices';

import { signInAnew } from '../../helpers/account';
import { onTheWayTo, settle, storedChats } from '../../helpers/backEnd';

const speak = getSpeakReplyUseCase();
let sessions = 0;
let account: AccountScope;
let character: SessionCharacter;
let conversation: Conversation;
let close: () => void;
let asked: GenerateVoiceRequest[];
let answer: () => Promise<unknown>;

beforeEach(async () => {
  account = await signInAnew();
  const id = `session_${++sessions}_eve`;
  await characterRepository.create(account, id, { speakerId: 'zundamon' });
  character = (await characterRepository.read(account, id))!;
  conversation = conversationOf(account, id);
  close = conversation.subscribe(() => {});
  asked = [];
  answer = async () => ({ audioContent: 'temporary', audioStorageUrl: 'kept' });
  onTheWayTo('onCallChatGenerateVoiceUnified', () => {});
  functionAreas.unshift({
    callable: {
      onCallChatGenerateVoiceUnified: (data: GenerateVoiceRequest) => {
        asked.push(data);
        return answer();
      },
    },
  } as never);
});
afterEach(() => close());

const replyOf = (text: string): SpokenReply => ({
  messageId: 'reply',
  text,
  speakerId: 'zundamon',
  speakerStyleId: 3,
});

const chat = () => ({ character, isTrial: false });
const say = (text = 'Hello.') => speak.execute(account, { replies: [replyOf(text)] }, chat());

const turn = {
  id: 'question',
  messages: [
    { id: 'question', role: 'user' as const, content: 'Hi', timestamp: 1000, status: 'completed' as const },
    {
      id: 'reply',
      role: 'assistant' as const,
      content: 'Hello.',
      timestamp: 2000,
      status: 'completed' as const,
    },
  ],
};
const addressInList = () =>
  conversation.snapshot().messages.find(({ id }) => id === 'reply')?.metadata?.audioStorageUrl;

test('a reply is voiced once, though its list is replaced meanwhile and its screen is left', async () => {
  conversation.add(...turn.messages);
  let finish!: () => void;
  const wait = new Promise<void>((resolve) => (finish = resolve));
  const made = answer;
  answer = () => wait.then(made);
  const voices = [say(), say()];
  // What the back end has stored takes the place of what was shown.
  await conversation.saveTurn(turn);
  close();
  voices.push(say());
  finish();
  expect(await Promise.all(voices)).toEqual([true, true, true]);
  expect(await say()).toBe(true);
  expect(asked).toEqual([
    expect.objectContaining({ text: 'Hello.', speakerStyleId: 3, voiceEngine: 'voicevox' }),
  ]);
  await settle();
  expect(addressInList()).toBe('kept');
  const path = `users/${account.userId}/chatSessions/${character.sessionId}/interactions`;
  expect(Object.values(await storedChats(path))).toEqual([
    expect.objectContaining({ audioStorageUrl: 'kept' }),
  ]);
});

test('a failure leaves the reply silent, and the next try is a new one', async () => {
  conversation.add(...turn.messages);
  const made = answer;
  answer = async () => ({});
  expect(await say()).toBe(false);
  expect(addressInList()).toBeUndefined();
  answer = made;
  expect(await say()).toBe(true);
  expect(asked).toHaveLength(2);
});

test.each([
  ['*She smiles.* Good morning!', 'Good morning!'],
  ['*She smiles.*', 'She smiles.'],
  ['a'.repeat(1500), 'a'.repeat(1000)],
])('of %.40s only the words are spoken', async (text, spoken) => {
  expect(await say(text)).toBe(true);
  expect(asked[0]!.text).toBe(spoken);
});

test('what can not be spoken is not asked for, nor a cloned voice that is gone', async () => {
  expect(await say('https://kovani.example')).toBe(false);
  const gone = { ...replyOf('Hello.'), speakerId: 'cosyvoice-v3-plus-gone' };
  expect(await speak.execute(account, { replies: [gone] }, chat())).toBe(false);
  expect(asked).toEqual([]);
});
