import { router, useIsFocused } from 'expo-router';
import { useDeferredValue, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { WebViewModal } from '@/components/launch/WebViewModal';
import { Coverable } from '@/components/shared/Coverable';
import { useAccount } from '@/hooks/account/useAccount';
import { useFeedItemActions } from '@/hooks/home/useFeedItemActions';
import { useHomeChatItemsLite } from '@/hooks/home/useHomeChatItemsLite';
import { useHomeData } from '@/hooks/home/useHomeData';
import { useFeedChat } from '@/hooks/home/useHomeNavigation';
import { useHomeSections } from '@/hooks/home/useHomeSections';
import { useImmersiveFeed } from '@/hooks/home/useImmersiveFeed';
import { useToday } from '@/hooks/home/useToday';
import { useInitialLandingInteractive } from '@/hooks/launch/useInitialLandingInteractive';
import { useLocalScreenFlow } from '@/hooks/shared/useLocalScreenFlow';
import { useLocalTabFlow } from '@/hooks/shared/useLocalTabFlow';
import { useIsSettled } from '@/hooks/shell/useIsSettled';
import { useSteady } from '@/hooks/ui/useSteady';
import { useTranslation } from '@/i18n';
import { useReducedMotion } from '@/platform/motion';
import { SidePager } from '@/platform/sidePager';
import { isSessionId } from '@/rules/characters/characterIdentity';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import type { ImmersiveFeedItem } from '@/rules/home/immersiveFeedItem';
import { emptyArray } from '@/rules/shared/lists';
import { getBannerLink, type BannerKey } from '@/services/home/guideLinks';
import { noteShownCard } from '@/state/slices/deckSlice';
import { selectShownModal } from '@/state/slices/modalQueueSlice';
import { setHomeViewMode } from '@/state/slices/settingsSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';

import { CharacterDeckFeed } from './deck/CharacterDeckFeed';
import { FeedItemActionsBottomSheet } from './FeedItemActionsBottomSheet';
import { HomeClassicView } from './HomeClassicView';
import { HomeSkeleton } from './HomeSkeleton';

/** Home: a deck of people one may want to meet, and beside it everybody in rows. */
export function SpeakerListScreen() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const userId = useAccount()?.userId;
  const viewMode = useAppSelector((state) => state.settings.homeViewMode);
  const isDeckShown = viewMode === 'feed';
  const reducedMotion = useReducedMotion();

  const home = useHomeData(isFocused);
  const { isFeedReady, loading, publicFeedError, speakerStats } = home;
  const today = useToday();
  const feedScopeKey = `${home.feedScopeKey} ${today}`;
  const items = useHomeChatItemsLite(home);
  const { sections } = useHomeSections({
    items,
    currentUserId: userId,
    speakerStats,
    scopeKey: isFeedReady ? feedScopeKey : '',
    today,
  });
  const feed = useImmersiveFeed({
    items: isFeedReady ? items : emptyArray(),
    speakerStats,
    recommendation: home.recommendation,
    currentUserId: userId,
    scopeKey: feedScopeKey,
    today,
    isSourceLoading: !isFeedReady && !publicFeedError,
    hasMorePublic: home.hasNextPublicPage,
    loadMorePublic: home.fetchNextPublicPage,
    isLoadingMorePublic: home.isFetchingNextPublicPage,
  });
  const deck = useLastGoodDeck(feed, userId);

  const { openChat, navigateToCharacterInfo } = useFeedChat();
  const [target, setTarget] = useState<HomeChatItem | null>(null);
  const isPrompted = useAppSelector((state) => selectShownModal(state, true) !== undefined);
  const { banners, page, closePage } = useGuide();

  const isReady = userId !== undefined && isFeedReady && !loading;
  useInitialLandingInteractive('home', isFocused && isReady);
  useLocalTabFlow(isFeedReady && !loading);
  const onScreenLaidOut = useLocalScreenFlow('home_return', isFocused, isReady, userId);
  const onDeckLaidOut = useLocalScreenFlow(
    'feed',
    isFocused && isDeckShown,
    isReady && !feed.isLoading,
    userId,
  );

  const steady = useSteady({
    openChat: (item: ImmersiveFeedItem) => void openChat(item),
    openPage: ({ id }: ImmersiveFeedItem) => navigateToCharacterInfo(id),
    shown: (id: string) => void dispatch(noteShownCard({ id, today })),
    readOn: () => void feed.fetchNextPage(),
    retry: () => void home.retryPublicPage(),
    turn: (next: number) => void dispatch(setHomeViewMode(next === 0 ? 'feed' : 'classic')),
  });

  // The page that nobody has seen yet is drawn once the other one has come to rest, a little at a time.
  const isSettled = useDeferredValue(useIsSettled(), false);
  const [seen, setSeen] = useState({ feed: isDeckShown, classic: !isDeckShown });
  if (!seen[viewMode]) setSeen({ ...seen, [viewMode]: true });

  if (loading) return <HomeSkeleton />;
  return (
    <View style={styles.fill} onLayout={onScreenLaidOut}>
      <SidePager page={isDeckShown ? 0 : 1} onTurn={steady.turn} animated={!reducedMotion}>
        <View key="feed" style={styles.fill} onLayout={onDeckLaidOut}>
          <Coverable isCovered={!isDeckShown}>
            {seen.feed || isSettled ? (
              <CharacterDeckFeed
                key={feedScopeKey}
                items={deck.items}
                isLoading={deck.isLoading}
                hasMore={feed.hasNextPage}
                isFetchingNextPage={feed.isFetchingNextPage}
                error={publicFeedError}
                onEndReached={steady.readOn}
                onRetry={steady.retry}
                onOpenChat={steady.openChat}
                onOpenPage={steady.openPage}
                onShown={steady.shown}
                onMoreOptions={setTarget}
                isPageActive={isDeckShown && isFocused && !target && !page.isVisible && !isPrompted}
              />
            ) : null}
          </Coverable>
        </View>
        <View key="classic" style={styles.fill}>
          <Coverable isCovered={isDeckShown}>
            {seen.classic || isSettled ? (
              <HomeClassicView
                home={home}
                sections={sections}
                isActive={!isDeckShown && isFocused}
                banners={banners}
              />
            ) : null}
          </Coverable>
        </View>
      </SidePager>
      <WebViewModal isVisible={page.isVisible} onClose={closePage} url={page.url} />
      <Actions target={target} userId={userId} onClose={() => setTarget(null)} />
    </View>
  );
}

/** While the deck is read anew, the user keeps the cards that they had. */
function useLastGoodDeck(
  { feedItems, isLoading }: Pick<ReturnType<typeof useImmersiveFeed>, 'feedItems' | 'isLoading'>,
  owner: string | undefined,
) {
  const [last, setLast] = useState({ items: feedItems, owner });
  if (!isLoading && feedItems.length && (last.items !== feedItems || last.owner !== owner)) {
    setLast({ items: feedItems, owner });
  }
  return isLoading && last.owner === owner && last.items.length
    ? { items: last.items, isLoading: false }
    : { items: feedItems, isLoading };
}

/** The pages of the guide, as far as the app knows their addresses, and the voice dramas. */
function useGuide() {
  const { i18n } = useTranslation();
  const { language } = i18n;
  const [page, setPage] = useState({ url: '', isVisible: false });
  const banners = useMemo(() => {
    const open = (key: BannerKey) => {
      const url = getBannerLink(key, language);
      return url ? () => setPage({ url, isVisible: true }) : undefined;
    };
    return {
      onAppDescriptionPress: open('appDescription'),
      onHowToUseChatPress: open('howToUseChat'),
      onTextChatPress: open('textChat'),
      onNoticePress: open('notice'),
      onVoiceDramaPress: () => router.push('/voice-drama'),
    };
  }, [language]);
  return { banners, page, closePage: () => setPage({ ...page, isVisible: false }) };
}

interface ActionsProps {
  target: HomeChatItem | null;
  userId: string | undefined;
  onClose: () => void;
}

function Actions({ target, userId, onClose }: ActionsProps) {
  const { handleBlockCreator, handleReport, handleDeleteChatHistory } = useFeedItemActions();
  const isPublic = target?.isPublicCharacter === true;
  const hasSession = target !== null && isSessionId(target.id);
  const isMine = hasSession && !!userId && target.creatorUserId === userId;
  const withTarget = (act: (item: HomeChatItem) => Promise<void>) => () => {
    if (target) void act(target);
  };
  return (
    <FeedItemActionsBottomSheet
      isVisible={target !== null}
      onClose={onClose}
      isPublicCharacter={isPublic}
      // Nobody blocks themselves, nor the makers of nearly everybody.
      showBlockCreator={isPublic && !target.isOfficial && !!target.creatorUserId && !isMine}
      creatorNickname={target?.creatorNickname}
      onBlockCreator={withTarget(handleBlockCreator)}
      onEdit={isMine ? () => router.push(`/character/${target.id}/session-settings`) : undefined}
      showReport={!isMine && (isPublic || hasSession)}
      onReport={withTarget(handleReport)}
      showDeleteChatHistory={hasSession && !isPublic}
      onDeleteChatHistory={withTarget(handleDeleteChatHistory)}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
