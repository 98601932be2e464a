import type { ChatHistoryTurn } from './functions';
import type { ChatMessage } from './messages';

export const MAX_CHAT_HISTORY_FOR_QWEN = 30;

type Turn = Extract<ChatHistoryTurn, { content: string }>;

/** What was said last, as the models want it: the two sides take turns. */
export function formatChatHistory(messages: readonly ChatMessage[]): Turn[] {
  const turns: Turn[] = [];
  const said = messages.filter(({ status }) => status === 'completed').slice(-MAX_CHAT_HISTORY_FOR_QWEN);
  for (const { role, content, timestamp } of said) {
    const last = turns.at(-1);
    if (last?.role === role) last.content += `\n${content}`;
    else turns.push({ role, content, timestamp });
  }
  return turns;
}

/** The form in which the modes with functions of their own take what was said. */
export const toModeHistory = (messages: readonly ChatMessage[]): ChatHistoryTurn[] =>
  messages.map(({ role, content }) => ({
    role: role === 'assistant' ? 'model' : 'user',
    parts: [{ text: content }],
  }));
