import { useMemo, useState } from 'react';

import { useAccount } from '@/hooks/account/useAccount';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useRealtimeSubscription } from '@/hooks/shared/useRealtimeSubscription';
import { resolveDeviceLanguage } from '@/i18n';
import type { PublicCharacter } from '@/rules/characters/publicCharacter';
import { filterNsfwTaggedItems, filterRomanticItems } from '@/rules/home/adultTags';
import type { HomeSessionRecord } from '@/rules/home/homeSession';
import type { LastChats } from '@/rules/home/lastChat';
import type { Relationships } from '@/rules/relationship/relationshipRecord';
import { emptyArray, emptyObject, filterStable, mergeUniqueBy } from '@/rules/shared/lists';
import { readRanked } from '@/services/home/homeRanking';
import * as repository from '@/services/home/homeRepository';
import { selectMayBeMinor } from '@/state/policyUser';
import { selectAccountPreparation } from '@/state/selectors';
import { selectSafeFilterEnabled } from '@/state/slices/safeFilterSlice';
import { useAppSelector } from '@/state/store';

import { useFeedRecommendation } from './useFeedRecommendation';
import { useHomePublicFeed } from './useHomePublicFeed';
import { useHomeStats } from './useHomeStats';

const idOf = ({ sessionId }: PublicCharacter) => sessionId;

/** The chats of the user, the latest first. */
const findChatted = (lastChats: LastChats): string[] =>
  Object.entries(lastChats)
    .filter(([, { lastTimestamp }]) => lastTimestamp > 0)
    .sort(([, a], [, b]) => b.lastTimestamp - a.lastTimestamp)
    .map(([id]) => id);

/**
 * Whoever was once found stays for as long as the feed is the same: nobody is to vanish from the screen because
 * somebody else is recommended by now.
 */
function useStaying(found: PublicCharacter[], scope: string): PublicCharacter[] {
  const [kept, setKept] = useState({ scope, characters: found });
  const all = useMemo(
    () => (kept.scope === scope ? mergeUniqueBy(idOf, found, kept.characters) : found),
    [found, kept, scope],
  );
  const known = new Set(kept.characters.map(idOf));
  if (kept.scope !== scope || all.some((character) => !known.has(idOf(character)))) {
    setKept({ scope, characters: all });
  }
  return all;
}

/** All that Home shows. It reads only while the tab is in front, and follows the user's own data all the time. */
export function useHomeData(isFocused = true) {
  const account = useAccount();
  const userId = account?.userId;
  const language = resolveDeviceLanguage();
  const preparation = useAppSelector(selectAccountPreparation).revision;
  const isFiltered = useAppSelector(selectSafeFilterEnabled);
  const mayBeMinor = useAppSelector(selectMayBeMinor);

  const catalog = useAccountQuery(['home', 'catalog', language], repository.readHomeSpeakers, {
    enabled: isFocused,
  });
  const feed = useHomePublicFeed({ language, enabled: isFocused });
  const feedScopeKey = [userId, language, preparation, feed.revision].join(':');

  // After five minutes, the life of a ranking, it is read anew as soon as the tab comes to the front.
  const candidates = useAccountQuery(
    ['home', 'ranking-candidates', language, feed.revision],
    () => readRanked(language),
    { enabled: isFocused, retry: false },
  );
  const ranked = candidates.data ?? emptyArray<never>();

  const [attempt, setAttempt] = useState(0);
  const sessions = useRealtimeSubscription(
    ['home', 'sessions', attempt],
    repository.sessionCharacters.follow,
  );
  const bonds = useRealtimeSubscription(['home', 'relationships', attempt], repository.relationships.follow);
  const lastChats = useRealtimeSubscription(
    ['home', 'last-chats', attempt],
    repository.speakerLastChats.follow,
  );
  const custom = useRealtimeSubscription(['home', 'custom', attempt], repository.customCharacters.follow);
  const streams = [sessions, bonds, lastChats, custom];
  const speakers = catalog.data ?? emptyArray<never>();
  const mergedSessions = sessions.data ?? emptyArray<HomeSessionRecord>();
  const speakerLastChats = lastChats.data ?? emptyObject<LastChats>();
  const customCharacters = custom.data ?? emptyObject<repository.CustomCharacters>();

  const chattedSessionIds = useMemo(() => findChatted(speakerLastChats), [speakerLastChats]);
  const originalCreatorIdMap = useMemo(
    () => Object.fromEntries(mergedSessions.map((one) => [one.sessionId, one.originalCreatorId])),
    [mergedSessions],
  );
  const recommended = useFeedRecommendation({
    chattedSessionIds,
    originalCreatorIdMap,
    scopeKey: feedScopeKey,
    enabled: isFocused,
  });

  // Whether this feed was ever complete. What is read anew later doesn't take it away.
  const [readyScope, setReadyScope] = useState('');
  const { recommendedCharacters } = recommended;
  const found = useMemo(
    () =>
      mergeUniqueBy(
        idOf,
        recommendedCharacters,
        ranked.map(({ character }) => character),
      ),
    [recommendedCharacters, ranked],
  );
  const extras = useStaying(found, `${userId} ${readyScope}`);
  const publicCharacters = useMemo(() => {
    const inFeed = new Set(feed.items.map(idOf));
    const others = extras.filter((character) => !inFeed.has(idOf(character)));
    const all = others.length ? [...others, ...feed.items] : feed.items;
    // The user's own come with their chats, and go with them.
    const ofOthers = filterStable(all, (character) => character.userId !== userId);
    const friendly = mayBeMinor ? filterRomanticItems(ofOthers, userId) : ofOthers;
    return isFiltered ? filterNsfwTaggedItems(friendly, userId) : friendly;
  }, [feed.items, extras, isFiltered, mayBeMinor, userId]);

  const { speakerStats, ...stats } = useHomeStats(
    {
      language,
      ranked,
      publicIds: publicCharacters.map(idOf),
      otherIds: [
        ...speakers.map(({ id }) => id),
        ...mergedSessions.map(({ sessionId }) => sessionId),
        ...Object.keys(customCharacters),
      ],
    },
    { scopeKey: feedScopeKey, enabled: isFocused && candidates.isFetched },
  );

  // Behind another tab nothing is read, and nothing tells what is still missing.
  const isComplete =
    isFocused &&
    account !== null &&
    catalog.isSuccess &&
    feed.isSuccess &&
    candidates.isFetched &&
    ![...streams, recommended, stats].some(({ isLoading }) => isLoading);
  if (isComplete && readyScope !== feedScopeKey) setReadyScope(feedScopeKey);

  /** Those that still run are up to date by themselves. */
  const followAgain = () => {
    if (streams.some(({ error }) => error)) setAttempt(attempt + 1);
  };
  return {
    speakers,
    customCharacters,
    mergedSessions,
    relationships: bonds.data ?? emptyObject<Relationships>(),
    speakerLastChats,
    publicCharacters,
    speakerStats,
    recommendation: recommended.recommendation,
    feedScopeKey,
    /** Until then the deck waits. */
    isFeedReady: account !== null && readyScope === feedScopeKey,
    /** Until then there is nothing to show. */
    loading: account === null || catalog.isLoading || feed.isLoading,
    refreshing: feed.isRefreshing,
    publicFeedError: feed.error ?? custom.error,
    hasNextPublicPage: account !== null && feed.hasNextPage,
    isFetchingNextPublicPage: feed.isFetchingNextPage,

    refresh(): void {
      if (!account || !isFocused) return;
      feed.refresh();
      void catalog.refetch();
      followAgain();
    },
    async retryPublicPage(): Promise<void> {
      if (!account || !isFocused) return;
      followAgain();
      if (feed.error) await feed.retry();
    },
    async fetchNextPublicPage(): Promise<void> {
      if (!account || !isFocused) return;
      if (feed.hasNextPage) await feed.fetchNextPage();
    },
  };
}

export type HomeData = ReturnType<typeof useHomeData>;
