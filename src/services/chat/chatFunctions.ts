import type {
  ChatFunctions,
  ChatSendCompleteRequest,
  ChatSendCompleteResponse,
  JapaneseLearningChatRequest,
  JapaneseLearningChatResponse,
  RPGChatRequest,
} from '@/rules/chat/functions';
import type { RPGTurn } from '@/rules/rpg/gameState';
import { assertCurrent, type AccountScope } from '@/services/account/accountScope';
import { ApiError, createCloudFunctionsClient } from '@/services/api';

/** Characters may think for long. */
const REPLY_LIMIT = 120_000;
const MODE_LIMIT = 60_000;

const functions = createCloudFunctionsClient<ChatFunctions>();

/** Asks for a character's reply. Asked again with the same message id, it is the same reply, paid once. */
export async function sendComplete(
  account: AccountScope,
  request: ChatSendCompleteRequest,
): Promise<ChatSendCompleteResponse> {
  const reply = await functions.call('onCallChatSendComplete', request, {
    timeout: REPLY_LIMIT,
    assertCurrent: () => assertCurrent(account),
  });
  if (typeof reply?.text === 'string') return reply;
  throw new ApiError('Chat error: CHAT_INVALID_SERVER_RESPONSE', 0, 'CHAT_INVALID_SERVER_RESPONSE');
}

const incomplete = () => new ApiError('Chat error: CHAT_INTERNAL', 0, 'CHAT_INTERNAL');

/** Plays a turn of an adventure. */
export async function sendRPGChat(account: AccountScope, request: RPGChatRequest): Promise<RPGTurn> {
  const turn = await functions.call('onCallChatRPG', request, {
    timeout: MODE_LIMIT,
    assertCurrent: () => assertCurrent(account),
  });
  if (turn?.narration && turn.characterDialogue) return turn;
  throw incomplete();
}

/** Asks for the next turn of a Japanese lesson. */
export async function sendJapaneseLearningChat(
  account: AccountScope,
  request: JapaneseLearningChatRequest,
): Promise<JapaneseLearningChatResponse> {
  const lesson = await functions.call('onCallChatJapaneseLearning', request, {
    timeout: MODE_LIMIT,
    assertCurrent: () => assertCurrent(account),
  });
  if (lesson?.message) return lesson;
  throw incomplete();
}
