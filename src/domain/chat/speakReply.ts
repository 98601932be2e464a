import { holdPayment, payInAdvance, type AdvancePayment } from '@/domain/points/advancePayment';
import { isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import { trackVoiceGenerated, trackVoiceGenerationFailed } from '@/services/analytics/voiceEvents';
import { conversationOf, type Conversation } from '@/services/chat/conversation';
import { forgetVoices, keepVoices, readKeptVoices, type SpokenReply } from '@/services/chat/keptVoices';
import { getMergedSettings } from '@/services/chat/mergedSettings';
import { logger } from '@/services/shared/logger';
import { generateVoice } from '@/services/voices/generateVoice';
import { store } from '@/state/store';

import { VOICE_LIMIT, type ChatPlace, type VoicePrice } from './chatTurn';

export interface SpokenTurn {
  replies: SpokenReply[];
  voices?: VoicePrice;
}

type Place = Pick<ChatPlace, 'character' | 'isTrial'>;

/** Has the voices of a turn fetched at the account's next visit, should the page close before they have come. */
export async function keepPaidVoices(
  account: AccountScope,
  sessionId: string,
  { replies, voices }: SpokenTurn,
): Promise<void> {
  if (!voices?.paymentId) return;
  const { amount, paymentId } = voices;
  await keepVoices(account, sessionId, { replies, voices: { amount, paymentId } });
}

/**
 * Gives the replies of a turn their voices, and tells whether there is one; else what was paid for them is given back.
 * It works on the conversation of the chat, so that a voice finds its message whatever has happened to the list
 * meanwhile, and also when the screen is gone.
 */
export class SpeakReplyUseCase {
  /** Those that are being made, or were: a reply is voiced once. */
  private made = new WeakMap<Conversation, Map<string, Promise<boolean>>>();

  async execute(account: AccountScope, { replies, voices }: SpokenTurn, chat: Place): Promise<boolean> {
    const { sessionId } = chat.character;
    const endWait = conversationOf(account, sessionId).awaitVoices(replies.map(({ messageId }) => messageId));
    try {
      const payment = voices && (await this.pay(account, sessionId, { replies, voices }));
      const outcomes = await Promise.all(
        replies.map((reply) => this.speak(account, reply, payment?.id, chat)),
      );
      const isSpoken = outcomes.includes(true);
      // What has been made for another account waits for its next visit.
      if (!account.isCurrent() || !payment) return isSpoken;
      await (isSpoken ? payment.settle() : payment.giveBack());
      await forgetVoices(account, sessionId, payment.id);
      return isSpoken;
    } finally {
      endWait();
    }
  }

  /** Fetches the voices that were paid for, and were lost with a closed page or a change of account. */
  async finish(account: AccountScope, chat: Place): Promise<void> {
    const { sessionId } = chat.character;
    const kept = await readKeptVoices(account, sessionId);
    const { messages } = conversationOf(account, sessionId).snapshot();
    const isThere = ({ messageId }: SpokenReply) => messages.some(({ id }) => id === messageId);
    await Promise.all(
      kept.map(({ replies, voices }) =>
        this.execute(account, { replies: replies.filter(isThere), voices }, chat),
      ),
    );
  }

  private async pay(
    account: AccountScope,
    sessionId: string,
    { replies, voices }: Required<SpokenTurn>,
  ): Promise<AdvancePayment> {
    const { amount, paymentId } = voices;
    if (paymentId) return holdPayment(account, { amount, paymentId }, VOICE_LIMIT);
    const payment = await payInAdvance(account, amount, VOICE_LIMIT);
    await keepPaidVoices(account, sessionId, { replies, voices: { amount, paymentId: payment.id } });
    return payment;
  }

  private speak(
    account: AccountScope,
    reply: SpokenReply,
    paymentId: string | undefined,
    chat: Place,
  ): Promise<boolean> {
    const conversation = conversationOf(account, chat.character.sessionId);
    const made = this.made.get(conversation) ?? new Map<string, Promise<boolean>>();
    this.made.set(conversation, made);
    const known = made.get(reply.messageId);
    if (known) return known;
    const { messages } = conversation.snapshot();
    const message = messages.find(({ id }) => id === reply.messageId);
    if (message?.metadata?.audioStorageUrl) return Promise.resolve(true);

    const making = this.make(account, conversation, reply, paymentId, chat);
    made.set(reply.messageId, making);
    void making.then((isMade) => isMade || made.delete(reply.messageId));
    return making;
  }

  private async make(
    account: AccountScope,
    conversation: Conversation,
    reply: SpokenReply,
    paymentId: string | undefined,
    { character, isTrial }: Place,
  ): Promise<boolean> {
    const { messageId, text, speakerId, speakerStyleId } = reply;
    const { conversationMode } = getMergedSettings(character);
    const event = { speakerId, speakerStyleId, conversationMode, isTrial };
    const language = reply.language ?? store.getState().chatSettings.settings.aiResponseLanguage;
    let audioStorageUrl: string;
    try {
      const { sessionId } = character;
      const spoken = { sessionId, text, speakerId, speakerStyleId, language, paymentId };
      audioStorageUrl = await generateVoice(account, spoken);
    } catch (error) {
      if (!isOwnerChanged(error) && account.isCurrent()) {
        logger.warn('CHAT_VOICE_NOT_MADE', error);
        trackVoiceGenerationFailed('client', { ...event, error });
      }
      return false;
    }
    trackVoiceGenerated(account, 'client', event);
    // It can be heard now, even if it is gone after a restart.
    conversation
      .addToReply(messageId, { audioStorageUrl })
      .catch((error) => logger.warn('CHAT_VOICE_NOT_STORED', error));
    return true;
  }
}

let speakReply: SpeakReplyUseCase | undefined;
export const getSpeakReplyUseCase = () => (speakReply ??= new SpeakReplyUseCase());
