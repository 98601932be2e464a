import { isSessionId } from '@/rules/characters/characterIdentity';
import type { AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { conversationOf } from '@/services/chat/conversation';

/** Deletes the whole conversation with a character or a built-in speaker, who stays. */
export class DeleteAllChatMessagesUseCase {
  async execute(account: AccountScope, { sessionId }: { sessionId: string }): Promise<void> {
    const session = isSessionId(sessionId)
      ? sessionId
      : (await characterRepository.findSpeakerDefault(account, sessionId))?.sessionId;
    if (session) await conversationOf(account, session).clear();
  }
}

let useCase: DeleteAllChatMessagesUseCase | undefined;

export const getDeleteAllChatMessagesUseCase = () => (useCase ??= new DeleteAllChatMessagesUseCase());
