import type { ModeFunctions } from '@/domain/chat/chatTurn';
import { teachJapanese } from '@/domain/learning/teachJapanese';
import { useAccount } from '@/hooks/account/useAccount';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';

/** How a turn of a chat's Japanese lesson is taken. */
export function useJapaneseLearningMode(character: SessionCharacter | null) {
  const account = useAccount();
  const sendMessage: ModeFunctions['japanese-learning'] = async (text, history, paymentId) => {
    if (!account || !character) throw new Error('CHAT_NOT_READY');
    return teachJapanese(account, { character, text, history, paymentId });
  };
  return { sendMessage };
}
