import { formatChatHistory } from '@/rules/chat/history';
import type { ChatMessage } from '@/rules/chat/messages';

const say = (content: string, role: ChatMessage['role'], status: ChatMessage['status'] = 'completed') => ({
  id: content,
  role,
  content,
  status,
  timestamp: Number(content) || 0,
});

test('the two sides take turns, and what never arrived was not said', () => {
  const turns = formatChatHistory([
    say('1', 'user'),
    say('lost', 'user', 'failed'),
    say('2', 'user'),
    say('3', 'assistant'),
    say('', 'assistant', 'pending'),
  ]);
  expect(turns).toEqual([
    { role: 'user', content: '1\n2', timestamp: 1 },
    { role: 'assistant', content: '3', timestamp: 3 },
  ]);
});

test('of a long chat the last thirty messages count', () => {
  const messages = Array.from({ length: 40 }, (_, index) =>
    say(`${index}`, index % 2 ? 'assistant' : 'user'),
  );
  expect(formatChatHistory(messages).map(({ content }) => content)).toEqual(
    Array.from({ length: 30 }, (_, index) => `${index + 10}`),
  );
});
