import { getLoadSessionCharacterUseCase } from '@/domain/characters/loadCharacter';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { SessionSettingsUnavailableError } from '@/rules/characters/sessionSettingsErrors';
import type { AccountScope } from '@/services/account/accountScope';
import { withTimeout } from '@/services/shared/withTimeout';

/** Under it the characters of chats are read, by the open chat as by their pages. */
export const chatCharacterKey = (sessionId: string) => ['chatCharacter', sessionId];

/** A character that nobody can have any more is none, whatever was known of it. */
const readCharacter = (account: AccountScope, sessionId: string) =>
  getLoadSessionCharacterUseCase()
    .execute(account, { sessionId })
    .catch((error) => {
      if (error instanceof SessionSettingsUnavailableError) return null;
      throw error;
    });

/** The character of a chat as the user knows them; null when there is none. */
export const useSessionCharacter = (
  sessionId: string | null | undefined,
  options: { staleTime?: number } = {},
) =>
  useAccountQuery(
    sessionId ? chatCharacterKey(sessionId) : null,
    (account) => withTimeout(readCharacter(account, sessionId!), undefined, 'session settings load'),
    options,
  );
