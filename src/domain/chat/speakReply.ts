import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import { isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import { trackVoiceGenerated, trackVoiceGenerationFailed } from '@/services/analytics/voiceEvents';
import { conversationOf, type Conversation } from '@/services/chat/conversation';
import { getMergedSettings } from '@/services/chat/mergedSettings';
import { logger } from '@/services/shared/logger';
import { generateVoice } from '@/services/voices/generateVoice';
import { store } from '@/state/store';

import type { SpokenReply } from './chatTurn';

interface SpokenChat {
  character: SessionCharacter;
  isTrial: boolean;
}

/**
 * Gives a reply its voice, and tells whether it has one. It works on the conversation of the chat, so that the voice
 * finds its message whatever has happened to the list meanwhile, and also when the screen is gone.
 */
export class SpeakReplyUseCase {
  /** Those that are being made, or were: a reply is voiced once. */
  private voices = new WeakMap<Conversation, Map<string, Promise<boolean>>>();

  execute(account: AccountScope, reply: SpokenReply, chat: SpokenChat): Promise<boolean> {
    const conversation = conversationOf(account, chat.character.sessionId);
    const voices = this.voices.get(conversation) ?? new Map<string, Promise<boolean>>();
    this.voices.set(conversation, voices);
    const known = voices.get(reply.messageId);
    if (known) return known;
    const { messages } = conversation.snapshot();
    const message = messages.find(({ id }) => id === reply.messageId);
    if (message?.metadata?.audioStorageUrl) return Promise.resolve(true);

    const making = this.make(account, conversation, reply, chat);
    voices.set(reply.messageId, making);
    void making.then((isMade) => isMade || voices.delete(reply.messageId));
    return making;
  }

  private async make(
    account: AccountScope,
    conversation: Conversation,
    reply: SpokenReply,
    { character, isTrial }: SpokenChat,
  ): Promise<boolean> {
    const { messageId, text, speakerId, speakerStyleId, paymentId } = reply;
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
