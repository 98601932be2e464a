import { useMemo, useState } from 'react';

import type { LanguageCode } from '@/constants/languages';
import { useAccount } from '@/hooks/account/useAccount';
import { useAccountPages } from '@/hooks/shared/useAccountQuery';
import type { FeedCursor, PublicCharacter } from '@/rules/characters/publicCharacter';
import { emptyArray, mergeUniqueBy } from '@/rules/shared/lists';
import type { AccountScope } from '@/services/account/accountScope';
import { publicCharacterReader } from '@/services/characters/publicCharacterReader';

/** What a reading of the feed has shown, and to whom. */
interface Shown {
  account: AccountScope | null;
  revision: number;
  items: PublicCharacter[];
}

/** The query waits for a connection, and goes on by itself as soon as there is one. */
const OFFLINE = new Error('offline');

/**
 * Everybody's characters, newest first and the official ones in front, as far as they have been read. While they are
 * read anew, and when that fails, those of the last time stay.
 */
export function useHomePublicFeed({ language, enabled }: { language: LanguageCode; enabled: boolean }) {
  const account = useAccount();
  const [revision, setRevision] = useState(0);
  const [before, setBefore] = useState<Shown | null>(null);
  const query = useAccountPages(
    ['home', 'public-feed', language, revision],
    (_account, cursor: FeedCursor | undefined) =>
      publicCharacterReader.fetchFeedWindow({
        aiResponseLanguage: language,
        pageSize: 30,
        prefetchSize: 10,
        includeOfficialSeed: true,
        cursor,
      }),
    // Its order is the user's until they ask for another one.
    { enabled, staleTime: Infinity, gcTime: 0 },
  );
  const { data, isLoading, hasNextPage, isFetching, isFetchingNextPage } = query;
  const error = query.error ?? (query.fetchStatus === 'paused' ? OFFLINE : null);
  const shown = useMemo((): Shown => {
    if (data) return { account, revision, items: mergeUniqueBy(({ sessionId }) => sessionId, data) };
    return account && before?.account === account ? before : { account, revision, items: emptyArray() };
  }, [data, account, revision, before]);
  const isSuccess = data !== undefined || shown === before;

  const fetchNextPage = () => query.fetchNextPage({ cancelRefetch: false });
  return {
    items: shown.items,
    /** Another one is another order. */
    revision: shown.revision,
    isSuccess,
    isLoading: isLoading && !isSuccess,
    isRefreshing: isFetching && !isFetchingNextPage,
    isFetchingNextPage,
    hasNextPage,
    error,
    fetchNextPage,
    refresh() {
      setBefore(isSuccess ? shown : null);
      setRevision(revision + 1);
    },
    retry: () => (query.isFetchNextPageError ? fetchNextPage() : query.refetch({ cancelRefetch: false })),
  };
}
