import type { ModeFunctions } from '@/domain/chat/chatTurn';
import { playTurn } from '@/domain/rpg/playTurn';
import { useAccount } from '@/hooks/account/useAccount';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';

import { useRPGGameState } from './useRPGGameState';

/** The adventure of a chat: where it stands, and how a turn is played. In other modes nothing is followed. */
export function useRPGMode(character: SessionCharacter | null) {
  const account = useAccount();
  const isActive = character?.settings.conversationMode === 'rpg';
  const game = useRPGGameState({
    sessionId: isActive ? character.sessionId : undefined,
    autoInitialize: true,
  });
  const sendMessage: ModeFunctions['rpg'] = async (text, history, paymentId) => {
    if (!account || !character) throw new Error('CHAT_NOT_READY');
    const gameState = game.gameState ?? undefined;
    return playTurn(account, { character, text, history, gameState, paymentId });
  };
  return { ...game, sendMessage };
}
