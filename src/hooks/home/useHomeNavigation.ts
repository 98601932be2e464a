import { useRouter } from 'expo-router';

import { getCreateChatSessionUseCase } from '@/domain/chat/createChatSession';
import { useAction } from '@/hooks/shared/useAction';
import { isSessionId } from '@/rules/characters/characterIdentity';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import { algoliaInsightsService } from '@/services/analytics/searchInsights';

/** Opens the chat, or the page, of a character or a built-in speaker. */
export function useHomeNavigation() {
  const router = useRouter();
  const [navigateToChat] = useAction(
    async (account, id: string, styleId?: number) =>
      isSessionId(id)
        ? id
        : getCreateChatSessionUseCase().executeForSpeaker(account, {
            speakerId: id,
            styleId,
          }),
    { done: (id) => router.push({ pathname: '/chat/[id]', params: { id } }) },
  );
  return {
    navigateToChat,
    navigateToCharacterInfo: (id: string) => router.push({ pathname: '/character/[id]', params: { id } }),
  };
}

/** The same from the deck, which tells the search service whom users choose. */
export function useFeedChat() {
  const { navigateToChat } = useHomeNavigation();
  return {
    openChat({ id, styleToUse }: Pick<HomeChatItem, 'id' | 'styleToUse'>): Promise<void> {
      void algoliaInsightsService.logConversion('Chat Started', id);
      return navigateToChat(id, styleToUse);
    },
  };
}
