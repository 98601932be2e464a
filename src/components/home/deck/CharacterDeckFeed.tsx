import { memo, useEffect, useMemo, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Notice } from '@/components/shared/Notice';
import { PressableScale } from '@/components/shared/PressableScale';
import { useFeedAudioPreview } from '@/hooks/home/useFeedAudioPreview';
import { failureText } from '@/hooks/shared/tellFailure';
import { useSteady } from '@/hooks/ui/useSteady';
import { useTranslation } from '@/i18n';
import { Pager, type PagerRef } from '@/platform/pager';
import type { ImmersiveFeedItem } from '@/rules/home/immersiveFeedItem';
import { getOpeningSound } from '@/rules/home/openingSound';
import { contentPolicy } from '@/rules/safety/contentPolicy';
import { selectPolicyUser } from '@/state/policyUser';
import { useAppSelector } from '@/state/store';
import { MIN_TOUCH_SIZE, useTheme } from '@/theme';

import { EmptyHome } from '../EmptyHome';
import { CharacterDeckDetailsSheet } from './CharacterDeckDetailsSheet';
import { CharacterDeckItemComponent } from './CharacterDeckItem';
import { CharacterDeckSkeleton } from './CharacterDeckSkeleton';
import { DeckArrows } from './DeckArrows';
import { DECK_GAP, DeckFrame, useDeckCardWidth } from './DeckFrame';

/** So many cards before the last one, more are asked for. */
const ASKED_AHEAD = 3;

export interface CharacterDeckFeedProps {
  /** In the order of the deck. */
  items: readonly ImmersiveFeedItem[];
  /** The first load is under way. */
  isLoading: boolean;
  hasMore: boolean;
  isFetchingNextPage: boolean;
  /** Why the last load failed. */
  error?: unknown;
  onEndReached?: () => void;
  onRetry: () => void;
  /** Told of each card that one sees. */
  onShown?: (id: string) => void;
  onOpenChat: (item: ImmersiveFeedItem) => void;
  onOpenPage: (item: ImmersiveFeedItem) => void;
  onMoreOptions?: (item: ImmersiveFeedItem) => void;
  /** One sees the deck, and nothing lies over it. */
  isPageActive?: boolean;
}

const keyOf = ({ id }: ImmersiveFeedItem) => id;

/** The people one may meet, a card each. Another deck is given another `key`. */
export const CharacterDeckFeed = memo(function CharacterDeckFeed({
  items,
  isLoading,
  hasMore,
  isFetchingNextPage,
  error,
  onEndReached,
  onRetry,
  onShown,
  onOpenChat,
  onOpenPage,
  onMoreOptions,
  isPageActive = true,
}: CharacterDeckFeedProps) {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  const width = useDeckCardWidth();
  const pager = useRef<PagerRef>(null);
  const [height, setHeight] = useState(0);

  // The card that one sees is known by whom it shows: it stays when others come or go before it.
  const [seen, setSeen] = useState<{ id?: string; index: number }>({ index: 0 });
  const found = items.findIndex(({ id }) => id === seen.id);
  const index = Math.max(0, found < 0 ? Math.min(seen.index, items.length - 1) : found);
  const current = items[index];
  if (current && (current.id !== seen.id || index !== seen.index)) setSeen({ id: current.id, index });

  const [detailsId, setDetailsId] = useState<string | null>(null);
  const details = items.find(({ id }) => id === detailsId) ?? null;
  const isLocked = !isPageActive || !!details;
  const openDetails = ({ id }: ImmersiveFeedItem) => setDetailsId(id);
  const leaveDetails = (open: (item: ImmersiveFeedItem) => void) => (item: ImmersiveFeedItem) => {
    setDetailsId(null);
    open(item);
  };

  const user = useAppSelector(selectPolicyUser);
  const openingDialogueAudioUrl = useMemo(
    () => current && getOpeningSound(current, contentPolicy(current, user)),
    [current, user],
  );
  const audio = useFeedAudioPreview({
    speakerId: current?.baseSpeakerId ?? current?.id,
    openingDialogueAudioUrl,
    isActive: !!current && !isLocked && !isLoading,
  });

  const shownId = isPageActive && !isLoading ? current?.id : undefined;
  useEffect(() => {
    if (shownId) onShown?.(shownId);
  }, [shownId, onShown]);

  const canLoadMore = hasMore && !error;
  // An effect event would keep to the first drawing of a memoised component.
  const { loadMore } = useSteady({
    loadMore() {
      if (canLoadMore && isPageActive && !isLoading && !isFetchingNextPage) onEndReached?.();
    },
  });
  // Also when more have come: there may be nobody among them whom the user is to see.
  useEffect(() => {
    if (index >= items.length - ASKED_AHEAD) loadMore();
  }, [index, items.length, isLoading, isFetchingNextPage, isPageActive, loadMore]);

  /** Whoever is the last card, while one waits for what comes after. */
  const [awaitedAfter, setAwaitedAfter] = useState<string | null>(null);
  const isLast = index === items.length - 1;
  const wantsNext = awaitedAfter !== null;
  if (wantsNext && (awaitedAfter !== current?.id || (isLast && !canLoadMore))) setAwaitedAfter(null);
  useEffect(() => {
    if (wantsNext && !isLast) pager.current?.turn(1);
  }, [wantsNext, isLast]);
  const isWaiting = wantsNext && isLast;

  const next = () => {
    if (!isLast) return pager.current?.turn(1);
    setAwaitedAfter(current!.id);
    if (!isFetchingNextPage) onEndReached?.();
  };

  if (isLoading) return <CharacterDeckSkeleton />;

  if (!current) {
    return (
      <DeckFrame>
        {error ? (
          <Notice
            message={failureText(error, 'common.errors.fetchFailed')}
            action={t('common.retry')}
            onAction={onRetry}
            isBusy={isFetchingNextPage}
          />
        ) : hasMore || isFetchingNextPage ? (
          <ActivityIndicator color={palette.primary.main} style={styles.empty} />
        ) : (
          <EmptyHome />
        )}
      </DeckFrame>
    );
  }

  return (
    <DeckFrame>
      <View
        testID="deck-paging-viewport"
        style={styles.viewport}
        // While another screen lies over it, it has none.
        onLayout={({ nativeEvent }) => setHeight((before) => nativeEvent.layout.height || before)}
      >
        {height ? (
          <Pager
            ref={pager}
            items={items}
            keyOf={keyOf}
            height={height}
            page={index}
            onPage={(page) => setSeen({ id: items[page]?.id, index: page })}
            isLocked={isLocked}
            renderPage={(item, page) => (
              <View style={[styles.page, { width }]}>
                <CharacterDeckItemComponent
                  item={item}
                  isActive={isPageActive && page === index}
                  height={height - DECK_GAP}
                  audio={page === index && !isLocked ? audio : undefined}
                  onOpenChat={onOpenChat}
                  onMoreOptions={onMoreOptions}
                  onOpenDetails={openDetails}
                />
              </View>
            )}
          />
        ) : null}
        {isPageActive ? (
          <View style={[styles.overCard, { width }]}>
            <DeckArrows
              canGoBack={index > 0}
              canGoOn={!isWaiting && (!isLast || canLoadMore)}
              isWaiting={isWaiting}
              isLocked={isLocked}
              onBack={() => pager.current?.turn(-1)}
              onNext={next}
            />
          </View>
        ) : null}
        {error && isPageActive ? (
          <View style={styles.retry}>
            <RetryButton onPress={onRetry} />
          </View>
        ) : null}
      </View>
      <CharacterDeckDetailsSheet
        item={details}
        onClose={() => setDetailsId(null)}
        onOpenChat={leaveDetails(onOpenChat)}
        onOpenPage={leaveDetails(onOpenPage)}
      />
    </DeckFrame>
  );
});

function RetryButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  return (
    <PressableScale onPress={onPress} style={[styles.pill, { backgroundColor: ui.background.card }]}>
      <AppText preset="bodyMediumBold" style={{ color: palette.primary.text }}>
        {t('common.retry')}
      </AppText>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  viewport: { flex: 1 },
  page: { flex: 1, alignSelf: 'center' },
  // They stay where they are while the cards move under them, and keep the keyboard's focus.
  overCard: { position: 'absolute', alignSelf: 'center', pointerEvents: 'box-none' },
  empty: { flex: 1 },
  retry: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 24,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  pill: {
    justifyContent: 'center',
    minHeight: MIN_TOUCH_SIZE,
    paddingHorizontal: 20,
    borderRadius: MIN_TOUCH_SIZE / 2,
  },
});
