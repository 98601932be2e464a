import { useMemo } from 'react';

import { useAccount } from '@/hooks/account/useAccount';
import { draftOf, type ChatDraft } from '@/services/chat/draft';

/** What is being written in a chat. Its composer alone is drawn anew at every key press. */
export function useChatDraft(sessionId: string | undefined): ChatDraft | null {
  const account = useAccount();
  return useMemo(() => (account && sessionId ? draftOf(account, sessionId) : null), [account, sessionId]);
}
