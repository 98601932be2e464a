import { loadInstructionTexts } from '@/content/chatInstructions';
import { buildRequest } from '@/domain/chat/askCharacter';
import type { ChatPlace } from '@/domain/chat/chatTurn';
import i18n from '@/i18n';
import { posthog } from '@/platform/productAnalytics';
import type { ChatHistoryTurn, ChatSendCompleteRequest } from '@/rules/chat/functions';
import { MAX_CHAT_HISTORY_FOR_QWEN } from '@/rules/chat/history';
import type { ChatMessage } from '@/rules/chat/messages';
import { generateMessageId } from '@/rules/chat/modes';
import { REPLY_DELAY_MS } from '@/rules/chat/records';
import { toMessageSegments } from '@/rules/chat/replySegments';
import type { GiftSendResult, GiftWrapper } from '@/rules/gifts/gift';
import { getLocalizedGiftNameByLanguage } from '@/rules/gifts/names';
import { receiverOf } from '@/rules/gifts/receiver';
import { generateGiftResponsePrompt } from '@/rules/gifts/replyPrompt';
import { cleanDataForFirebase } from '@/rules/shared/cleanData';
import type { AccountScope } from '@/services/account/accountScope';
import { algoliaInsightsService } from '@/services/analytics/searchInsights';
import { UserEngagementService } from '@/services/analytics/userEngagement';
import { sendComplete } from '@/services/chat/chatFunctions';
import { conversationOf, type Conversation } from '@/services/chat/conversation';
import { findSentGift, getGiftWrapper } from '@/services/gifts/giftService';
import { forgetGift, keepGift, readKeptGifts } from '@/services/gifts/keptGifts';
import { store } from '@/state/store';

import { isRefusal } from './sendGift';

/** The chat in which a gift was given. */
export type GiftPlace = Pick<ChatPlace, 'character' | 'speakerStyleId'>;

/** Between the tries to have a gift answered. After the last one the character thanks when the chat is next opened. */
const PAUSES_MS = [2000, 8000];

const historyOf = (messages: readonly ChatMessage[]): ChatHistoryTurn[] =>
  messages
    .filter(({ status }) => status === 'completed')
    .slice(-MAX_CHAT_HISTORY_FOR_QWEN)
    .map(({ role, content }) => ({
      role: role === 'assistant' ? 'model' : 'user',
      parts: [{ text: content }],
    }));

export class AnswerGiftUseCase {
  private readonly underWay = new Map<string, Promise<void>>();

  /** Has the character answer a gift that was paid for, and adds both to the chat. It goes on when the screen is left. */
  execute(account: AccountScope, gift: GiftSendResult, chat: GiftPlace): Promise<void> {
    const { transactionId } = gift;
    const running = this.underWay.get(transactionId);
    if (running) return running;
    const answering = this.answer(account, gift, chat).finally(() => this.underWay.delete(transactionId));
    this.underWay.set(transactionId, answering);
    return answering;
  }

  /** For gifts whose answer a closed app has lost. What the back end has never got stays unpaid. */
  async finish(account: AccountScope, chat: GiftPlace): Promise<void> {
    for (const kept of await readKeptGifts(account, receiverOf(chat.character))) {
      const result = kept.result ?? (await findSentGift(account, kept.requestId));
      if (!result) continue;
      await keepGift(account, { ...kept, result });
      await this.execute(account, result, chat);
    }
  }

  private async answer(account: AccountScope, gift: GiftSendResult, chat: GiftPlace): Promise<void> {
    const conversation = conversationOf(account, chat.character.sessionId);
    const { messages } = conversation.snapshot();
    const thanksId = `gift_assistant_${gift.transactionId}`;
    if (!messages.some(({ id }) => id === thanksId)) {
      const wrapper = await getGiftWrapper(account, gift.wrapperId);
      if (!wrapper) throw new Error('common.error.giftSystem.wrapperNotFound');
      const given = this.show(conversation, gift, wrapper);
      const dots: ChatMessage = {
        id: generateMessageId(),
        role: 'assistant',
        content: '',
        timestamp: conversation.nextTime(),
        status: 'pending',
      };
      conversation.add(dots);
      try {
        const history = messages.filter(({ id }) => id !== given.id);
        const details = { id: given.id, wrapper, messages: history };
        const request = await this.buildRequest(account, details, chat);
        const text = await this.ask(account, request);
        void conversation.remove(dots.id);
        await this.thank(conversation, given, { id: thanksId, text, request });
        void UserEngagementService.getInstance().incrementFeatureUsage(account, 'gift_sent');
        void posthog.capture('gift_sent', {
          wrapper_id: gift.wrapperId,
          speaker_id: request.speakerId,
          intimacy_level: request.intimacyLevel,
        });
        void algoliaInsightsService.logConversion('Gift Sent', chat.character.sessionId);
      } catch (error) {
        void conversation.remove(dots.id);
        if (isRefusal(error)) await this.forget(account, gift, chat);
        throw error;
      }
    }
    await this.forget(account, gift, chat);
  }

  /** It stands in the chat at once, and stays there: it is paid for, whatever becomes of the thanks. */
  private show(conversation: Conversation, gift: GiftSendResult, wrapper: GiftWrapper): ChatMessage {
    const id = `gift_user_${gift.transactionId}`;
    const known = conversation.snapshot().messages.find((message) => message.id === id);
    if (known) return known;
    const { aiResponseLanguage } = store.getState().chatSettings.settings;
    const giftName = getLocalizedGiftNameByLanguage(wrapper, aiResponseLanguage);
    const given: ChatMessage = {
      id,
      role: 'user',
      content: i18n.t('gift.sentMessage', { giftName }),
      timestamp: conversation.nextTime(),
      status: 'completed',
      metadata: { isGift: true, gift: cleanDataForFirebase({ id: wrapper.id, image: wrapper.image }) },
    };
    conversation.add(given);
    void conversation.saveTurn({ id, messages: [given] });
    return given;
  }

  private async ask(
    account: AccountScope,
    request: ChatSendCompleteRequest,
    [pause, ...later] = PAUSES_MS,
  ): Promise<string> {
    try {
      return (await sendComplete(account, request)).text;
    } catch (error) {
      if (pause === undefined || isRefusal(error) || !account.isCurrent()) throw error;
      await new Promise((resolve) => setTimeout(resolve, pause));
      return this.ask(account, request, later);
    }
  }

  private async thank(
    conversation: Conversation,
    given: ChatMessage,
    { id, text, request }: { id: string; text: string; request: ChatSendCompleteRequest },
  ): Promise<void> {
    const { speakerId, speakerStyleId } = request;
    // Whoever has gone on talking finds late thanks at the end.
    const isLate = conversation.snapshot().messages.some(({ timestamp }) => timestamp > given.timestamp);
    const thanks: ChatMessage = {
      id,
      role: 'assistant',
      content: text,
      timestamp: isLate ? conversation.nextTime() : given.timestamp + REPLY_DELAY_MS,
      status: 'completed',
      messageSegments: toMessageSegments(text),
      metadata: { speakerId, speakerStyleId, pointsUsed: 0, isGift: true },
    };
    conversation.add(thanks);
    await conversation.saveTurn(
      isLate ? { id, messages: [thanks] } : { id: given.id, messages: [given, thanks] },
    );
  }

  /** What an ordinary message would ask, with the gift in its place. */
  private async buildRequest(
    account: AccountScope,
    { id, wrapper, messages }: { id: string; wrapper: GiftWrapper; messages: readonly ChatMessage[] },
    chat: GiftPlace,
  ): Promise<ChatSendCompleteRequest> {
    const message: ChatMessage = { id, role: 'user', content: '', timestamp: 0, status: 'completed' };
    const isFree = { isTrial: true, enableVoiceSynthesis: false };
    const request = await buildRequest(account, { ...chat, ...isFree, message, history: [] });
    const { aiResponseLanguage } = request;
    const texts = await loadInstructionTexts(aiResponseLanguage);
    return {
      ...request,
      prompt: generateGiftResponsePrompt(texts, wrapper, aiResponseLanguage),
      history: historyOf(messages),
      chatType: 'gift',
      enableMultiMessage: false,
    };
  }

  private async forget(account: AccountScope, { transactionId }: GiftSendResult, chat: GiftPlace) {
    const kept = await readKeptGifts(account, receiverOf(chat.character));
    const answered = kept.find(({ result }) => result?.transactionId === transactionId);
    if (answered) await forgetGift(account, answered.requestId);
  }
}

let useCase: AnswerGiftUseCase | undefined;
export const getAnswerGiftUseCase = () => (useCase ??= new AnswerGiftUseCase());
