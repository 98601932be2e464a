import { useMemo, useSyncExternalStore } from 'react';

import { useAccount } from '@/hooks/account/useAccount';
import { failureText, tellFailure } from '@/hooks/shared/tellFailure';
import { findExchange } from '@/rules/chat/pairs';
import { conversationOf, NOTHING_READ } from '@/services/chat/conversation';

const followNothing = () => () => {};
const nothing = () => NOTHING_READ;

/** The messages of a chat as they are now. Whoever sends, speaks or gives works on `conversation`. */
export function useChatMessages(sessionId: string | undefined) {
  const account = useAccount();
  const conversation = useMemo(
    () => (account && sessionId ? conversationOf(account, sessionId) : null),
    [account, sessionId],
  );
  const { messages, revealed, isLoading, hasOlder, error } = useSyncExternalStore(
    conversation?.subscribe ?? followNothing,
    conversation?.snapshot ?? nothing,
  );
  return {
    conversation,
    messages,
    revealed,
    error: error && failureText(error, 'chat.errors.loadSession'),
    isHistoryLoaded: account !== null && (!sessionId || !isLoading),
    hasMoreMessages: hasOlder,
    loadMoreMessages: async () => conversation?.loadOlder(),
    /** A message goes together with the replies to it, as its record does. */
    deleteMessage: async (id: string) =>
      Promise.all(findExchange(messages, id).map((each) => conversation?.remove(each))).catch((failure) =>
        tellFailure(failure, 'chat.errors.deleteMessage'),
      ),
  };
}
