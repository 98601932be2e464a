import { useMemo, useState } from 'react';

import { useAccount } from '@/hooks/account/useAccount';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useRealtimeSubscription } from '@/hooks/shared/useRealtimeSubscription';
import { useTranslation } from '@/i18n';
import { withUnstored, type LastChats } from '@/rules/home/lastChat';
import { emptyArray, emptyObject } from '@/rules/shared/lists';
import { buildTalks, withoutAdultContent, type TalksFilter } from '@/rules/talks/talks';
import type { AccountScope } from '@/services/account/accountScope';
import { followKeptTurns } from '@/services/chat/keptTurns';
import * as repository from '@/services/home/homeRepository';
import { getAllSpeakers } from '@/services/speakers/speakerNodes';
import { forgetCommunityCharacters, readCommunityCharacters } from '@/services/talks/communityCharacters';
import { selectPolicyUser } from '@/state/policyUser';
import { useAppSelector } from '@/state/store';

const STEP = 50;

interface Chats {
  chats: LastChats;
  hasMore: boolean;
}

/** What was there last for this account stays until the next is complete. */
function useKept<T>(data: T | undefined): T | undefined {
  const account = useAccount();
  const [kept, setKept] = useState<{ account: AccountScope | null; data: T }>();
  if (data !== undefined && kept?.data !== data) setKept({ account, data });
  return data ?? (kept?.account === account ? kept?.data : undefined);
}

/** All chats of the user as a list for `PageList`, which follows whatever changes in them. */
export function useTalksData(filter?: TalksFilter) {
  const nameless = useTranslation().t('common.freeChatDefaultName');
  const user = useAppSelector(selectPolicyUser);
  const [attempt, setAttempt] = useState(0);
  const [most, setMost] = useState(STEP);
  const lastChats = useRealtimeSubscription<Chats>(
    ['talks', 'last-chats', most, attempt],
    (account, tell, fail) =>
      repository.followLastChats(account, most, (chats, hasMore) => tell({ chats, hasMore }), fail),
  );
  const { chats: stored, hasMore = false } = useKept(lastChats.data) ?? {};
  const unstored = useRealtimeSubscription(['talks', 'unstored'], followKeptTurns);
  const chats = useMemo(
    () => (stored && !unstored.isLoading ? withUnstored(stored, unstored.data ?? emptyArray()) : undefined),
    [stored, unstored],
  );
  const mine = useRealtimeSubscription(['talks', 'mine', attempt], repository.sessionCharacters.follow);
  const custom = useRealtimeSubscription(['talks', 'custom', attempt], repository.customCharacters.follow);
  const speakers = useAccountQuery(['talks', 'speakers'], getAllSpeakers);

  const others = useMemo(() => {
    if (!chats || !mine.data) return null;
    const own = new Set(mine.data.map(({ sessionId }) => sessionId));
    return Object.keys(chats)
      .filter((id) => !own.has(id))
      .sort();
  }, [chats, mine.data]);
  const community = useAccountQuery(
    others && ['talks', 'community', others],
    (account) => readCommunityCharacters(account, others!),
    { staysWithin: 'talks' },
  );

  // A part that can't be read costs itself alone.
  const isReady = (community.data !== undefined && !community.isPlaceholderData) || community.isError;
  const built = useMemo(() => {
    if (!chats || !mine.data || !isReady) return undefined;
    return buildTalks({
      chats,
      mine: mine.data,
      community: community.data ?? emptyArray(),
      speakers: speakers.data ?? emptyArray(),
      customCharacters: custom.data ?? emptyObject(),
      nameless,
    });
  }, [chats, mine.data, isReady, community.data, speakers.data, custom.data, nameless]);
  const all = useKept(built);
  const data = useMemo(
    () =>
      all
        ?.filter((item) => !filter || item.isPublicCharacter === (filter === 'community'))
        .map((item) => withoutAdultContent(item, user)),
    [all, filter, user],
  );

  return {
    data,
    error: data ? null : (lastChats.error ?? mine.error),
    async refetch(): Promise<void> {
      if (lastChats.error || mine.error || custom.error) setAttempt(attempt + 1);
      forgetCommunityCharacters();
      await Promise.all([speakers.refetch(), others && community.refetch()]);
    },
    hasNextPage: hasMore,
    isFetchingNextPage: lastChats.isLoading || community.isFetching,
    isFetchNextPageError: community.isError || !!lastChats.error,
    fetchNextPage() {
      if (lastChats.error) setAttempt(attempt + 1);
      else if (community.isError) void community.refetch();
      else setMost(most + STEP);
    },
  };
}
