import type { ChatMessage } from '@/rules/chat/messages';

/** The longest stretch of one message that says what it is about. */
const MOST_LETTERS = 1000;
const MOST_TURNS = 3;
/** Where nobody has answered yet. */
const MOST_LINES = 6;

/** The reply of an exchange that its picture belongs to: what the character said rather than what was told. */
export function findSceneMessage(replies: readonly ChatMessage[]): ChatMessage | undefined {
  const complete = replies.filter(({ status, content }) => status === 'completed' && content);
  return complete.find(({ metadata }) => !metadata?.isRPGNarration) ?? complete[0];
}

interface Line {
  isUser: boolean;
  text: string;
}

const toLine = ({ role, content }: ChatMessage): Line => ({
  isUser: role === 'user',
  text: content.slice(0, MOST_LETTERS).trim(),
});

/**
 * The latest turns up to the last of these messages: what the user said, each with the reply that ended it. What a game
 * tells before a character speaks belongs to the turn, as it holds the place.
 */
export function extractLastTurns(messages: readonly ChatMessage[], most = MOST_TURNS): Line[] {
  const said = messages.filter(({ status, content }) => status === 'completed' && content.trim());
  const lines: Line[] = [];
  let turns = 0;
  let isReplyWanted = true;
  for (let at = said.length - 1; at >= 0 && turns < most; at--) {
    const message = said[at]!;
    const isUser = message.role === 'user';
    if (isUser === isReplyWanted) continue;
    const line = toLine(message);
    const told = said[at - 1];
    if (!isUser && told?.metadata?.isRPGNarration && !message.metadata?.isRPGNarration) {
      line.text = `${toLine(told).text}\n${line.text}`;
    }
    lines.unshift(line);
    if (isUser) turns++;
    isReplyWanted = isUser;
  }
  const first = lines.findIndex(({ isUser }) => isUser);
  return first < 0 ? said.slice(-MOST_LINES).map(toLine) : lines.slice(first);
}
