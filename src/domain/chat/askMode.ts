import { CHAT_MESSAGE_COST, getVoiceEngineCost } from '@/constants/economy';
import { teachJapanese } from '@/domain/learning/teachJapanese';
import { withPayment } from '@/domain/points/advancePayment';
import { playTurn } from '@/domain/rpg/playTurn';
import type { ConversationMode } from '@/rules/characters/sessionCharacter';
import type { ModeReply } from '@/rules/chat/conversationMode';
import { createConversationModeStrategy } from '@/rules/chat/modes';
import type { AccountScope } from '@/services/account/accountScope';
import { conversationOf } from '@/services/chat/conversation';
import { getMergedSettings } from '@/services/chat/mergedSettings';
import { timeForAnswer } from '@/services/launch/aiListeners';

import type { ChatReply, ChatTurn } from './chatTurn';
import { isInDanger } from './inDanger';

/** Longer than any mode's function may take. */
const REPLY_LIMIT = 180_000;

/** Speaks for a character that names no speaker. */
const DEFAULT_SPEAKER = 'default';

type OwnMode = Extract<ConversationMode, 'rpg' | 'japanese-learning'>;

/** They get words alone, and no pictures. */
export const hasOwnFunction = (mode: ConversationMode): mode is OwnMode =>
  mode === 'rpg' || mode === 'japanese-learning';

async function ask(
  account: AccountScope,
  mode: OwnMode,
  { character, message, history }: ChatTurn,
  paymentId?: string,
): Promise<ModeReply> {
  const said = history.filter(({ status }) => status === 'completed');
  const turn = { character, text: message.content, history: said, paymentId };
  if (mode === 'japanese-learning') {
    const { message: text, ...japaneseLearningData } = await teachJapanese(account, turn);
    return { text, metadata: { japaneseLearningData } };
  }
  const played = await playTurn(account, turn);
  const { narration, characterDialogue, gameState, choices, pendingCheck, status } = played;
  return {
    text: narration,
    metadata: {
      narration,
      characterDialogue,
      rpgGameState: gameState,
      rpgChoices: choices,
      rpgCheck: pendingCheck,
      rpgStatus: status,
    },
  };
}

/**
 * A turn of a mode with a function of its own, which the app pays for before it asks. The payment is kept with the
 * message: when its answer gets lost, it is had for the same payment.
 */
async function askPaid(account: AccountScope, mode: OwnMode, turn: ChatTurn): Promise<ModeReply> {
  const { id } = turn.message;
  const conversation = conversationOf(account, turn.character.sessionId);
  const price = createConversationModeStrategy(mode).getPointCost() + CHAT_MESSAGE_COST;
  const earlier = conversation.keptTurn(id)?.paymentId;
  return withPayment(account, { price, limit: timeForAnswer(REPLY_LIMIT), earlier }, async (paymentId) => {
    await conversation.keep({ id, paymentId });
    return ask(account, mode, turn, paymentId);
  });
}

export async function askMode(account: AccountScope, mode: OwnMode, turn: ChatTurn): Promise<ChatReply> {
  const { isTrial, enableVoiceSynthesis, history, message } = turn;
  const needsHelp = await isInDanger([...history, message], mode);
  const reply = await (isTrial || needsHelp ? ask(account, mode, turn) : askPaid(account, mode, turn));
  const strategy = createConversationModeStrategy(mode);
  const messages = strategy.toAssistantMessages(reply);
  const text = enableVoiceSynthesis && !needsHelp && strategy.getVoiceTargetText(reply);
  if (!text) return { messages, spoken: [] };

  const { speakerId, speakerStyleId, voiceEngine } = getMergedSettings(turn.character);
  return {
    messages,
    spoken: [
      {
        // What is told comes before what is said.
        index: messages.length - 1,
        text,
        speakerId: speakerId || DEFAULT_SPEAKER,
        speakerStyleId: turn.speakerStyleId ?? speakerStyleId,
        language: strategy.getVoiceLanguageOverride(),
      },
    ],
    ...(!isTrial && { voices: { amount: getVoiceEngineCost(voiceEngine) } }),
  };
}
