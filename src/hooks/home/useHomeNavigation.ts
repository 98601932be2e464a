import { useRouter } from 'expo-router';

import { getCreateChatSessionUseCase } from '@/domain/chat/createChatSession';
import { keepFirstPicture } from '@/hooks/chat/firstPicture';
import { useAction } from '@/hooks/shared/useAction';
import { isSessionId } from '@/rules/characters/characterIdentity';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import { algoliaInsightsService } from '@/services/analytics/searchInsights';

type Chosen = Pick<HomeChatItem, 'id' | 'talkId' | 'styleToUse' | 'avatarUrl'>;

/** Opens the chat, or the page, of a character or a built-in speaker. */
export function useHomeNavigation() {
  const router = useRouter();
  const [navigateToChat] = useAction(
    async (account, { id: own, talkId: id = own, styleToUse, avatarUrl }: Chosen) => {
      const sessionId = isSessionId(id)
        ? id
        : await getCreateChatSessionUseCase().executeForSpeaker(account, {
            speakerId: id,
            styleId: styleToUse,
          });
      keepFirstPicture(sessionId, avatarUrl);
      return sessionId;
    },
    { done: (id) => router.push({ pathname: '/chat/[id]', params: { id } }) },
  );
  return {
    navigateToChat,
    navigateToCharacterInfo: (id: string) => router.push({ pathname: '/character/[id]', params: { id } }),
  };
}

/** The same from the deck, which tells the search service whom users choose. */
export function useFeedChat() {
  const { navigateToChat, navigateToCharacterInfo } = useHomeNavigation();
  return {
    navigateToCharacterInfo,
    openChat(item: Chosen): Promise<void> {
      void algoliaInsightsService.logConversion('Chat Started', item.id);
      return navigateToChat(item);
    },
  };
}
