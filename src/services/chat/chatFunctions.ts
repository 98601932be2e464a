import type {
  ChatSendCompleteRequest,
  ChatSendCompleteResponse,
  JapaneseLearningChatRequest,
  JapaneseLearningChatResponse,
  RPGChatRequest,
} from '@/rules/chat/functions';
import type { RPGTurn } from '@/rules/rpg/gameState';
import type { AccountScope } from '@/services/account/accountScope';
import { ApiError, callFunction } from '@/services/api';
import { timeForAnswer } from '@/services/launch/aiListeners';

/** Characters may think for long. */
const REPLY_LIMIT = 120_000;
const MODE_LIMIT = 60_000;

/** Asks for a character's reply. Asked again with the same message id, it is the same reply, paid once. */
export async function sendComplete(
  account: AccountScope,
  request: ChatSendCompleteRequest,
): Promise<ChatSendCompleteResponse> {
  const reply = await callFunction(account, 'onCallChatSendComplete', request, {
    timeout: timeForAnswer(REPLY_LIMIT),
  });
  if (typeof reply?.text === 'string') return reply;
  throw new ApiError('Chat error: CHAT_INVALID_SERVER_RESPONSE', 0, 'CHAT_INVALID_SERVER_RESPONSE');
}

const incomplete = () => new ApiError('Chat error: CHAT_INTERNAL', 0, 'CHAT_INTERNAL');

/** Plays a turn of an adventure. */
export async function sendRPGChat(account: AccountScope, request: RPGChatRequest): Promise<RPGTurn> {
  const turn = await callFunction(account, 'onCallChatRPG', request, { timeout: timeForAnswer(MODE_LIMIT) });
  if (turn?.narration && turn.characterDialogue) return turn;
  throw incomplete();
}

/** Asks for the next turn of a Japanese lesson. */
export async function sendJapaneseLearningChat(
  account: AccountScope,
  request: JapaneseLearningChatRequest,
): Promise<JapaneseLearningChatResponse> {
  const lesson = await callFunction(account, 'onCallChatJapaneseLearning', request, {
    timeout: timeForAnswer(MODE_LIMIT),
  });
  if (lesson?.message) return lesson;
  throw incomplete();
}

/** Has the built-in game master or teacher answer the turn that is awaited in this chat. */
export async function goOnWithoutModel(account: AccountScope, sessionId: string): Promise<void> {
  await callFunction(account, 'onCallChatGoOnWithoutModel', { sessionId });
}
