import { useAccount } from '@/hooks/account/useAccount';
import { useHomeChatItemsLite } from '@/hooks/home/useHomeChatItemsLite';
import { useHomeData } from '@/hooks/home/useHomeData';
import { useHomeSections } from '@/hooks/home/useHomeSections';
import { useToday } from '@/hooks/home/useToday';
import { emptyArray } from '@/rules/shared/lists';

/** The whole of a row that only Home can fill, for `PageList`. It grows as Home's own does. */
export function useRowOfHome(sectionType: string) {
  const home = useHomeData();
  const today = useToday();
  const { sections } = useHomeSections({
    items: useHomeChatItemsLite(home),
    currentUserId: useAccount()?.userId,
    speakerStats: home.speakerStats,
    scopeKey: home.isFeedReady ? `${home.feedScopeKey} ${today}` : '',
    today,
  });
  const row = sections.find((section) => section.sectionType === sectionType);
  return {
    data: home.isFeedReady ? (row?.items ?? emptyArray<never>()) : undefined,
    error: home.publicFeedError ?? null,
    refetch: home.refresh,
    hasNextPage: home.hasNextPublicPage,
    isFetchingNextPage: home.isFetchingNextPublicPage,
    isFetchNextPageError: !!home.publicFeedError,
    fetchNextPage: home.publicFeedError ? home.retryPublicPage : home.fetchNextPublicPage,
  };
}
