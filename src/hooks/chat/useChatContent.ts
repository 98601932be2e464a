import { useMemo, useSyncExternalStore } from 'react';

import { useAccount } from '@/hooks/account/useAccount';
import { conversationOf, type Conversation } from '@/services/chat/conversation';
import { draftOf, type ChatDraft } from '@/services/chat/draft';

const followNothing = () => () => {};

/** What was said in a chat, and what is being written; null until there is an account and a chat. */
export function useChatContent(sessionId: string | undefined) {
  const account = useAccount();
  const content = useMemo(
    (): { conversation: Conversation; draft: ChatDraft } | null =>
      account && sessionId
        ? { conversation: conversationOf(account, sessionId), draft: draftOf(account, sessionId) }
        : null,
    [account, sessionId],
  );
  const conversation = content?.conversation;
  const isHistoryLoaded = useSyncExternalStore(
    conversation?.subscribe ?? followNothing,
    () => conversation?.snapshot().isLoading === false,
  );
  return { content, isHistoryLoaded };
}
