import type { ChatMessage } from '@/rules/chat/messages';
import type { ConversationMode } from '@/rules/characters/sessionCharacter';
import { store } from '@/state/store';

/** Whether somebody in danger gets the next reply. Neither a price nor the end of a trial stands in its way. */
export async function isInDanger(
  said: readonly Pick<ChatMessage, 'role' | 'content'>[],
  mode: ConversationMode,
): Promise<boolean> {
  const { findDanger } = await import('@/rules/safety/danger');
  const words = said.filter(({ role }) => role === 'user').map(({ content }) => content);
  const { aiResponseLanguage } = store.getState().chatSettings.settings;
  return !!(await findDanger(words, aiResponseLanguage, mode === 'rpg'));
}
