import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { logger } from '@/services/shared/logger';

import { createChatSession, newSessionId } from './chatSessionNodes';

/** Stores a character with its chat, and gives their id. The character goes first, as it may be refused. */
export async function storeNewSession(
  account: AccountScope,
  settings: SessionSettings,
  origin?: Parameters<typeof characterRepository.create>[3],
): Promise<string> {
  const sessionId = newSessionId();
  const own = { ...settings, characterId: sessionId };
  await characterRepository.create(account, sessionId, own, origin);
  try {
    await createChatSession(account, sessionId, own);
  } catch (error) {
    await characterRepository
      .remove(account, sessionId)
      .catch((failure) => logger.warn('CHARACTER_WITHOUT_SESSION', failure));
    throw error;
  }
  return sessionId;
}
