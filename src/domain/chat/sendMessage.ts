import { CHAT_MESSAGE_COST, getVoiceEngineCost } from '@/constants/economy';
import { notifyFirstChatDelivered } from '@/domain/analytics/reportFirstChat';
import { updateInteraction } from '@/domain/relationship/relationships';
import { posthog } from '@/platform/productAnalytics';
import { isStorageFailure } from '@/platform/storageFailure';
import type { ConversationMode } from '@/rules/characters/sessionCharacter';
import { CHAT_REFUSALS, LONGEST_MESSAGE } from '@/rules/chat/functions';
import type { ChatMessage } from '@/rules/chat/messages';
import { createConversationModeStrategy, generateMessageId } from '@/rules/chat/modes';
import { REPLY_DELAY_MS } from '@/rules/chat/records';
import { hasTrialExpired } from '@/rules/chat/trial';
import { InsufficientPoints, isInsufficientPoints } from '@/rules/points/insufficientPoints';
import { AgeRuleError } from '@/rules/safety/ageRule';
import { isOwnerChanged, whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { UserEngagementService } from '@/services/analytics/userEngagement';
import { ApiError } from '@/services/api';
import { conversationOf, type Conversation } from '@/services/chat/conversation';
import { getMergedSettings } from '@/services/chat/mergedSettings';
import { logger } from '@/services/shared/logger';
import { store } from '@/state/store';

import { askCharacter } from './askCharacter';
import { askMode, hasOwnFunction } from './askMode';
import type { ChatPlace, ChatReply } from './chatTurn';
import { isInDanger } from './inDanger';
import { getSpeakReplyUseCase, keepPaidVoices } from './speakReply';
import { finishTyping } from './typing';

export interface NewMessage {
  text: string;
  attachedImageUrl?: string;
  /** Gives the attached picture its lasting address, or none; the message is in the chat meanwhile. */
  upload?: () => Promise<string | undefined>;
}

/** The failure of a message that comes after the last one of a trial. */
export const TRIAL_ENDED = 'TRIAL_ENDED';

const MOST_PAUSE_MS = 2000;

/** As long as it takes to read a message before the next one comes. */
const pauseAfter = ({ content }: ChatMessage) =>
  new Promise((resolve) => setTimeout(resolve, Math.min(600 + 40 * content.length, MOST_PAUSE_MS)));

const modeOf = ({ character }: ChatPlace) => getMergedSettings(character).conversationMode;

/** What a message costs in this chat, with the voices of its reply. */
function priceOfMessage(chat: Pick<ChatPlace, 'character' | 'enableVoiceSynthesis'>): number {
  const { conversationMode, voiceEngine } = getMergedSettings(chat.character);
  const voice = chat.enableVoiceSynthesis ? getVoiceEngineCost(voiceEngine) : 0;
  return CHAT_MESSAGE_COST + createConversationModeStrategy(conversationMode).getPointCost() + voice;
}

/** Why the back end doesn't take the message; null for a failure that may pass. */
function findRefusal(error: unknown, chat: ChatPlace): Error | null {
  const { code, status, about } = error instanceof ApiError ? error : ({} as Partial<ApiError>);
  if (code === CHAT_REFUSALS.ageRule) return new AgeRuleError(about ?? '');
  if (code === CHAT_REFUSALS.trialEnded) return new Error(TRIAL_ENDED);
  // Another try would end the same, until there is room.
  if (isStorageFailure(error)) return error as Error;
  const isShort = isInsufficientPoints(error) || status === 'functions/failed-precondition';
  return isShort ? new InsufficientPoints(priceOfMessage(chat)) : null;
}

const isAwaiting = ({ status, role }: ChatMessage) => status === 'pending' && role === 'assistant';

const newBubble = (timestamp: number): ChatMessage => ({
  id: generateMessageId(),
  role: 'assistant',
  content: '',
  timestamp,
  status: 'pending',
});

/** Whether a reply is on its way, whoever has asked for it. */
export const isReplyAwaited = (messages: readonly ChatMessage[]): boolean => messages.some(isAwaiting);

/**
 * The road of one message, from the tap to the stored and spoken reply. It works on the conversation of the chat, so
 * that it comes to its end when the screen is left. Each way tells whether the reply has come; a message without one
 * stays in the chat as failed. A message that isn't taken at all throws: for lack of points or of room on the device, at
 * the end of a trial, for its words, or for their number.
 */
export class SendMessageUseCase {
  async execute(
    account: AccountScope,
    { text, attachedImageUrl, upload }: NewMessage,
    chat: ChatPlace,
  ): Promise<boolean> {
    const { isTrial } = chat;
    const mode = modeOf(chat);
    const conversation = conversationOf(account, chat.character.sessionId);
    const { messages } = conversation.snapshot();
    // The second of two quick taps.
    const last = messages.findLast(({ role }) => role === 'user');
    const isSaid = last?.content === text && last.metadata?.attachedImageUrl === attachedImageUrl;
    if (isSaid && isReplyAwaited(messages)) return true;
    const needsHelp = () => isInDanger([...messages, { role: 'user', content: text }], mode);
    if (isTrial && hasTrialExpired(messages) && !(await needsHelp())) throw new Error(TRIAL_ENDED);
    void posthog.capture('chat_message_sent', {
      conversation_mode: mode,
      message_length: text.length,
      is_trial: isTrial,
      has_image: !!attachedImageUrl,
    });
    const { points, initialized } = store.getState().points;
    // Of a balance that is still unknown the back end decides.
    const price = priceOfMessage(chat);
    const isShort = !isTrial && initialized && points < price;
    if (isShort && !(await needsHelp())) throw new InsufficientPoints(price);

    const message: ChatMessage = {
      id: generateMessageId(),
      role: 'user',
      content: text,
      timestamp: conversation.nextTime(),
      status: 'completed',
      ...(attachedImageUrl && !hasOwnFunction(mode) && { metadata: { attachedImageUrl } }),
    };
    conversation.add(message);
    try {
      return await this.answer(account, conversation, message, chat, message.metadata && upload);
    } catch (error) {
      if (!isOwnerChanged(error)) void conversation.remove(message.id);
      throw error;
    }
  }

  /**
   * Sends a failed message once more. What was paid for and got lost on the way comes without a second payment. When it
   * is refused it stays as it is.
   */
  async sendAgain(account: AccountScope, id: string, chat: ChatPlace): Promise<boolean> {
    const conversation = conversationOf(account, chat.character.sessionId);
    const failed = conversation.snapshot().messages.find((message) => message.id === id);
    if (failed?.status !== 'failed' || !conversation.keptTurn(id)) return false;
    return this.answerAgain(account, conversation, failed, chat);
  }

  private async answerAgain(
    account: AccountScope,
    conversation: Conversation,
    said: ChatMessage,
    chat: ChatPlace,
  ): Promise<boolean> {
    const { messages } = conversation.snapshot();
    const isOvertaken = messages.some(({ timestamp }) => timestamp > said.timestamp);
    // Else its replies would stand among what was said since.
    const timestamp = isOvertaken ? conversation.nextTime() : said.timestamp;
    const message: ChatMessage = { ...said, status: 'completed', timestamp };
    try {
      return await this.answer(account, conversation, message, chat);
    } catch (error) {
      if (!isOwnerChanged(error)) await keepFailed(conversation, message);
      throw error;
    }
  }

  /**
   * Finishes what a closed app, or a change of account, has left in the middle, one message at a time. Tells whether
   * nothing is left.
   */
  async finish(account: AccountScope, chat: ChatPlace): Promise<boolean> {
    const conversation = conversationOf(account, chat.character.sessionId);
    if (isReplyAwaited(conversation.snapshot().messages)) return false;
    const interrupted = conversation.interruptedTurn()?.messages.at(-1);
    if (!interrupted) return true;
    await this.answerAgain(account, conversation, interrupted, chat).catch((error) => {
      if (!isOwnerChanged(error)) logger.warn('CHAT_TURN_NOT_FINISHED', error);
    });
    return false;
  }

  private async answer(
    account: AccountScope,
    conversation: Conversation,
    said: ChatMessage,
    chat: ChatPlace,
    upload?: NewMessage['upload'],
  ): Promise<boolean> {
    if (said.content.length > LONGEST_MESSAGE) throw new Error('chat.errors.tooLong');
    let message = said;
    conversation.change(message.id, { status: 'completed', timestamp: message.timestamp });
    const { messages } = conversation.snapshot();
    const history = messages.slice(
      0,
      messages.findIndex(({ id }) => id === message.id),
    );
    const bubble = newBubble(message.timestamp + REPLY_DELAY_MS);
    conversation.add(bubble);
    const asked = performance.now();
    // The user has emptied the chat, or another tab was faster.
    const isSettled = () => !conversation.keptTurn(message.id);
    if (upload) {
      // The device needn't hold the picture for the words not to get lost.
      await conversation.keep({ id: message.id, messages: [{ ...message, metadata: undefined }] });
      const attachedImageUrl = await upload().catch((error) => {
        void conversation.remove(bubble.id);
        throw error;
      });
      const metadata = { attachedImageUrl };
      if (account.isCurrent() && isSettled()) {
        void conversation.remove(bubble.id);
        return true;
      }
      message = { ...message, metadata };
      conversation.change(message.id, { metadata });
    }
    await conversation.keep({ id: message.id, messages: [message] });

    const mode = modeOf(chat);
    let reply: ChatReply;
    try {
      reply = await whileCurrent(account, async () => {
        const turn = { ...chat, message, history: await hearAll(history, message, mode) };
        return hasOwnFunction(mode) ? askMode(account, mode, turn) : askCharacter(account, turn);
      });
    } catch (error) {
      // It stays on the device, for when they come back.
      if (isOwnerChanged(error)) throw error;
      void conversation.remove(bubble.id);
      const refusal = findRefusal(error, chat);
      if (refusal) throw refusal;
      logger.warn('CHAT_REPLY_FAILED', error);
      await keepFailed(conversation, message);
      return false;
    }

    // The same for whoever asks for the same reply, such as another tab.
    const replies = reply.messages.map((each, index) => ({
      ...each,
      id: `${message.id}_reply${index || ''}`,
      timestamp: message.timestamp + (index + 1) * REPLY_DELAY_MS,
    }));
    const answered = { id: message.id, messages: [message, ...replies] };
    if (isSettled()) {
      void conversation.remove(bubble.id);
      return true;
    }
    void conversation.keep(answered);
    const spoken = {
      replies: reply.spoken.map(({ index, ...line }) => ({ ...line, messageId: replies[index]!.id })),
      voices: reply.voices,
    };
    void keepPaidVoices(account, chat.character.sessionId, spoken);
    await finishTyping(replies[0]!.content, asked);
    await reveal(conversation, bubble, replies, hasOwnFunction(mode), isSettled);
    if (isSettled()) return true;
    const saving = conversation.saveTurn(answered);
    // Nobody waits for the voices.
    getSpeakReplyUseCase()
      .execute(account, spoken, chat)
      .catch((error) => logger.warn('CHAT_REPLY_NOT_SPOKEN', error));
    if (replies.length > 1 && !hasOwnFunction(mode)) {
      void posthog.capture('chat_multi_message_revealed', {
        conversation_mode: mode,
        ai_message_count: replies.length,
        is_trial: chat.isTrial,
      });
    }
    void store.dispatch(updateInteraction({ targetId: chat.character.sessionId, type: 'message' }));
    void UserEngagementService.getInstance().incrementFeatureUsage(account, 'chat_message');
    void notifyFirstChatDelivered();
    await saving;
    return true;
  }
}

/** What never got through is no part of the talk, unless it tells that somebody is in danger. */
async function hearAll(
  history: readonly ChatMessage[],
  message: ChatMessage,
  mode: ConversationMode,
): Promise<readonly ChatMessage[]> {
  const isLost = ({ status }: ChatMessage) => status === 'failed';
  if (!history.some(isLost) || !(await isInDanger([...history, message], mode))) return history;
  return history.map((each) => (isLost(each) ? { ...each, status: 'completed' } : each));
}

/** A message that waits to be sent again, also after a restart. */
async function keepFailed(conversation: Conversation, message: ChatMessage): Promise<void> {
  // Deleted meanwhile, it doesn't come back.
  if (!conversation.keptTurn(message.id)) return;
  const kept = conversation.keep({ id: message.id, messages: [{ ...message, status: 'failed' }] });
  conversation.change(message.id, { status: 'failed' });
  await kept;
}

/** Shows one message after another, with the typing dots between them; those of a mode belong together. */
async function reveal(
  conversation: Conversation,
  bubble: ChatMessage,
  replies: ChatMessage[],
  isAtOnce: boolean,
  isSettled: () => boolean,
): Promise<void> {
  if (isAtOnce) {
    void conversation.remove(bubble.id);
    conversation.add(...replies);
    return;
  }
  let dots = bubble;
  for (const [index, reply] of replies.entries()) {
    void conversation.remove(dots.id);
    if (isSettled()) return;
    conversation.add(reply);
    const next = replies[index + 1];
    if (!next) return;
    dots = newBubble(next.timestamp);
    conversation.add(dots);
    await pauseAfter(reply);
  }
}

let sendMessage: SendMessageUseCase | undefined;
export const getSendMessageUseCase = () => (sendMessage ??= new SendMessageUseCase());
