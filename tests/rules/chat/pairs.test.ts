import type { ChatMessage } from '@/rules/chat/messages';
import { buildInteractionPairs, findExchange } from '@/rules/chat/pairs';

/** "u" is the user's, anything else a reply. */
const message = (id: string, timestamp: number): ChatMessage => ({
  id,
  role: id.startsWith('u') ? 'user' : 'assistant',
  content: id,
  timestamp,
  status: 'completed',
});

const show = (messages: ChatMessage[]) =>
  buildInteractionPairs(messages).map(({ id, userMessage, assistantMessages }) =>
    [id, userMessage?.id ?? '-', ...assistantMessages.map((reply) => reply.id)].join(' '),
  );

test.each<[string, [string, number][], string[]]>([
  [
    'replies follow their message',
    [
      ['u1', 1],
      ['a', 2],
      ['b', 3],
      ['u2', 4],
    ],
    ['pair_u1 u1 a b', 'pair_u2 u2'],
  ],
  [
    'a greeting stands alone',
    [
      ['hi', 1],
      ['u1', 2],
      ['a', 3],
    ],
    ['pair_hi - hi', 'pair_u1 u1 a'],
  ],
  [
    'the order is that of time',
    [
      ['a', 2],
      ['u2', 3],
      ['u1', 1],
    ],
    ['pair_u1 u1 a', 'pair_u2 u2'],
  ],
  [
    'in the same moment it is that of the list',
    [
      ['u1', 1],
      ['a', 1],
    ],
    ['pair_u1 u1 a'],
  ],
  ['nothing', [], []],
])('%s', (_, given, expected) => {
  expect(show(given.map(([id, time]) => message(id, time)))).toEqual(expected);
});

test('only the exchange that has changed is a new object', () => {
  const messages = ['u1', 'a', 'u2', 'b', 'u3'].map(message);
  const before = buildInteractionPairs(messages);
  expect(buildInteractionPairs(messages)).toBe(before);

  // Another chat in between makes no difference.
  buildInteractionPairs([message('u9', 1)]);
  const changed = messages.map((each) => (each.id === 'b' ? { ...each, content: 'more' } : each));
  const after = buildInteractionPairs([message('older', -1), ...changed, message('c', 9)]);
  expect(after.map((pair) => before.includes(pair))).toEqual([false, true, false, false]);
});

test('a message is deleted with all replies to it, but not with what was said unasked', () => {
  const messages = ['hi', 'hello', 'u1', 'a', 'b', 'gift', 'u2'].map(message);
  messages[5]!.metadata = { isGift: true };
  expect(findExchange(messages, 'b')).toEqual(['u1', 'a', 'b']);
  expect(findExchange(messages, 'hello')).toEqual(['hello']);
});
