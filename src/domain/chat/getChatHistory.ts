import type { StoredInteraction } from '@/rules/chat/records';
import { normalizeTimestamp } from '@/rules/shared/timestamps';
import type { AccountScope } from '@/services/account/accountScope';
import { readChatSession } from '@/services/chat/chatSessionNodes';

export interface ChatHistoryEntry {
  id: string;
  /** Oldest first. */
  interactions: StoredInteraction[];
  isReported: boolean;
  reportedAt?: number;
  createdAt?: number;
  updatedAt?: number;
}

/** Older versions of the app began every chat with it. */
const START_MARK = 'システム起動';

/** All that was ever said in one session; null when there is none. */
export class GetChatHistoryUseCase {
  async execute(
    account: AccountScope,
    { sessionId }: { sessionId: string },
  ): Promise<ChatHistoryEntry | null> {
    const session = await readChatSession(account, sessionId);
    if (!session || session.isDeleted) return null;
    const records = Object.entries(session.interactions ?? {})
      .map(([interactionKey, record]) => ({ ...record, interactionKey }))
      .filter(({ prompt, isDeleted }) => prompt !== START_MARK && !isDeleted);
    return {
      id: sessionId,
      interactions: records.sort((a, b) => normalizeTimestamp(a.timestamp) - normalizeTimestamp(b.timestamp)),
      isReported: session.isReported ?? false,
      reportedAt: session.reportedAt,
      createdAt: session.createdAt,
      updatedAt: session.lastUpdated,
    };
  }
}

let useCase: GetChatHistoryUseCase | undefined;

export const getGetChatHistoryUseCase = () => (useCase ??= new GetChatHistoryUseCase());
