import { useMemo, useRef, useState } from 'react';

import { resolveDeviceLanguage } from '@/i18n';
import { buildImmersiveFeedItems, type ShownCards } from '@/rules/home/feedOrder';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import type { SessionCharacterRecommendation } from '@/rules/home/recommendation';
import type { SpeakerStats } from '@/rules/home/speakerStats';
import { emptyArray } from '@/rules/shared/lists';
import { logger } from '@/services/shared/logger';
import { serverNow } from '@/services/shared/serverTime';
import { store } from '@/state/store';

const FEED_PAGE_SIZE = 30;

interface Options {
  /** Empty until they are complete. */
  items: HomeChatItem[];
  speakerStats: SpeakerStats[];
  recommendation?: SessionCharacterRecommendation | null;
  currentUserId?: string | null;
  /** Another one begins anew. */
  scopeKey: string;
  today: number;
  isSourceLoading: boolean;
  hasMorePublic: boolean;
  loadMorePublic: () => Promise<void>;
  isLoadingMorePublic: boolean;
}

interface Deck {
  scope: string;
  begunAt: number;
  /** As it was then: turning a card changes no order. */
  shownCards: ShownCards | null;
  /** How many cards may be dealt. */
  size: number;
  /** Who was dealt, in that order. */
  dealt: string[];
}

const begin = (scope: string): Deck => ({
  scope,
  begunAt: serverNow(),
  shownCards: store.getState().deck.shownCards,
  size: FEED_PAGE_SIZE,
  dealt: emptyArray(),
});

/**
 * The cards of the deck, in growing parts. A card that was dealt keeps its place, whatever becomes known of the others,
 * and stays when the user has talked with that character; only who can't be shown any more leaves.
 */
export function useImmersiveFeed(options: Options) {
  const { items, speakerStats, recommendation, currentUserId, scopeKey, today } = options;
  const [userLanguage] = useState(resolveDeviceLanguage);
  const [deck, setDeck] = useState(() => begin(scopeKey));
  if (deck.scope !== scopeKey) setDeck(begin(scopeKey));
  const { begunAt, shownCards, dealt, size } = deck;

  const ranked = useMemo(
    () =>
      buildImmersiveFeedItems(items, {
        userLanguage,
        speakerStats,
        recommendation,
        currentUserId,
        now: begunAt,
        today,
        shownCards,
      }),
    [items, userLanguage, speakerStats, recommendation, currentUserId, begunAt, today, shownCards],
  );
  const feedItems = useMemo(() => {
    const left = new Map(ranked.map((item) => [item.id, item]));
    const shown = dealt.flatMap((id) => left.get(id) ?? []);
    shown.forEach(({ id }) => left.delete(id));
    return [...shown, ...[...left.values()].slice(0, Math.max(0, size - shown.length))];
  }, [ranked, dealt, size]);
  const known = new Set(dealt);
  const added = feedItems.filter(({ id }) => !known.has(id));
  if (added.length && deck.scope === scopeKey) {
    setDeck({ ...deck, dealt: [...dealt, ...added.map(({ id }) => id)] });
  }

  const [growing, setGrowing] = useState<string | null>(null);
  // The state is a drawing behind the second of two quick calls.
  const underWay = useRef<string | null>(null);
  const hasNextPage = size < ranked.length || options.hasMorePublic;

  async function fetchNextPage(): Promise<void> {
    if (!hasNextPage || underWay.current === scopeKey || options.isLoadingMorePublic) return;
    underWay.current = scopeKey;
    setGrowing(scopeKey);
    try {
      if (size + FEED_PAGE_SIZE > ranked.length && options.hasMorePublic) await options.loadMorePublic();
      setDeck((now) => (now.scope === scopeKey ? { ...now, size: now.size + FEED_PAGE_SIZE } : now));
    } catch (error) {
      logger.warn('MORE_CARDS_NOT_READ', error);
    } finally {
      if (underWay.current === scopeKey) underWay.current = null;
      setGrowing((now) => (now === scopeKey ? null : now));
    }
  }

  return {
    feedItems,
    isLoading: options.isSourceLoading,
    fetchNextPage,
    hasNextPage,
    isFetchingNextPage: growing === scopeKey || options.isLoadingMorePublic,
  };
}
