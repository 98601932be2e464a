import { mergeRPGInitialState } from '@/rules/rpg/savedGame';
import type { AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { initializeGameState } from '@/services/rpg/savedGames';

/**
 * Begins the adventure of a chat that has none yet, as its character is set up now: the user may have just changed the
 * set-up, or the mode, over the open chat.
 */
export async function beginAdventure(account: AccountScope, sessionId: string): Promise<void> {
  const character = await characterRepository.read(account, sessionId);
  if (character?.settings.conversationMode !== 'rpg') return;
  await initializeGameState(
    account,
    sessionId,
    mergeRPGInitialState(character.settings.rpgInitialState ?? {}),
  );
}
