import { CHAT_MESSAGE_COST, getVoiceEngineCost } from '@/constants/economy';
import { payInAdvance } from '@/domain/points/advancePayment';
import type { ModeReply } from '@/rules/chat/conversationMode';
import { createConversationModeStrategy } from '@/rules/chat/modes';
import type { AccountScope } from '@/services/account/accountScope';
import { getMergedSettings } from '@/services/chat/mergedSettings';

import { VOICE_LIMIT, type ChatReply, type ChatTurn, type ModeFunctions } from './chatTurn';

/** Longer than any mode's function may take. */
const REPLY_LIMIT = 180_000;

/** Speaks for a character that names no speaker. */
const DEFAULT_SPEAKER = 'default';

async function ask(
  mode: keyof ModeFunctions,
  { message, history, modes }: ChatTurn,
  paymentId: string | undefined,
): Promise<ModeReply> {
  const said = history.filter(({ status }) => status === 'completed');
  if (mode === 'rpg') {
    const turn = await modes.rpg(message.content, said, paymentId);
    const { narration, characterDialogue, gameState, choices, pendingCheck, status } = turn;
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
  const { message: text, ...japaneseLearningData } = await modes[mode](message.content, said, paymentId);
  return { text, metadata: { japaneseLearningData } };
}

/** A turn of a mode with a function of its own, which the app pays for before it asks. */
export async function askMode(
  account: AccountScope,
  mode: keyof ModeFunctions,
  turn: ChatTurn,
): Promise<ChatReply> {
  const strategy = createConversationModeStrategy(mode);
  const { speakerId, speakerStyleId, voiceEngine } = getMergedSettings(turn.character);
  const payments = [];
  try {
    if (!turn.isTrial) {
      const price = strategy.getPointCost() + CHAT_MESSAGE_COST;
      payments.push(await payInAdvance(account, price, REPLY_LIMIT));
      if (turn.enableVoiceSynthesis) {
        payments.push(await payInAdvance(account, getVoiceEngineCost(voiceEngine), VOICE_LIMIT));
      }
    }
    const reply = await ask(mode, turn, payments[0]?.id);
    const messages = strategy.toAssistantMessages(reply);
    const text = turn.enableVoiceSynthesis && strategy.getVoiceTargetText(reply);
    const [forReply, voicePayment] = payments;
    await forReply?.settle();
    return {
      messages,
      spoken: text
        ? [
            {
              // What is told comes before what is said.
              index: messages.length - 1,
              text,
              speakerId: speakerId || DEFAULT_SPEAKER,
              speakerStyleId: turn.speakerStyleId ?? speakerStyleId,
              language: strategy.getVoiceLanguageOverride(),
            },
          ]
        : [],
      voicePayment,
    };
  } catch (error) {
    await Promise.all(payments.map((payment) => payment.giveBack()));
    throw error;
  }
}
