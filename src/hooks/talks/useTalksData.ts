import { useMemo, useState } from 'react';

import { useAccount } from '@/hooks/account/useAccount';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useRealtimeSubscription } from '@/hooks/shared/useRealtimeSubscription';
import { useTranslation } from '@/i18n';
import type { LastChats } from '@/rules/home/lastChat';
import { emptyArray, emptyObject } from '@/rules/shared/lists';
import { buildTalks, type TalksFilter } from '@/rules/talks/talks';
import type { AccountScope } from '@/services/account/accountScope';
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

/** The chats that were used last. Those that are known stay while more are read. */
function useLastChats(attempt: number) {
  const account = useAccount();
  const [most, setMost] = useState(STEP);
  const { data, error, isLoading } = useRealtimeSubscription<Chats>(
    ['talks', 'last-chats', most, attempt],
    (scope, tell, fail) =>
      repository.followLastChats(scope, most, (chats, hasMore) => tell({ chats, hasMore }), fail),
  );
  const [kept, setKept] = useState<{ account: AccountScope | null; data: Chats }>();
  if (data && kept?.data !== data) setKept({ account, data });
  return {
    data: data ?? (kept?.account === account ? kept?.data : undefined),
    error,
    isLoading,
    readMore: () => setMost(most + STEP),
  };
}

/** All chats of the user as a list for `PageList`, which follows whatever changes in them. */
export function useTalksData(filter?: TalksFilter) {
  const nameless = useTranslation().t('common.freeChatDefaultName');
  const user = useAppSelector(selectPolicyUser);
  const [attempt, setAttempt] = useState(0);
  const lastChats = useLastChats(attempt);
  const mine = useRealtimeSubscription(['talks', 'mine', attempt], repository.sessionCharacters.follow);
  const custom = useRealtimeSubscription(['talks', 'custom', attempt], repository.customCharacters.follow);
  const speakers = useAccountQuery(['talks', 'speakers'], getAllSpeakers);

  const chats = lastChats.data?.chats;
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
  const isReady = community.data !== undefined || community.isError;
  const all = useMemo(() => {
    if (!chats || !mine.data || !isReady) return undefined;
    return buildTalks({
      chats,
      mine: mine.data,
      community: community.data ?? emptyArray(),
      speakers: speakers.data ?? emptyArray(),
      customCharacters: custom.data ?? emptyObject(),
      nameless,
      user,
    });
  }, [chats, mine.data, isReady, community.data, speakers.data, custom.data, nameless, user]);
  const data = useMemo(
    () => (filter ? all?.filter((item) => item.isPublicCharacter === (filter === 'community')) : all),
    [all, filter],
  );

  return {
    data,
    error: data ? null : (lastChats.error ?? mine.error),
    async refetch(): Promise<void> {
      if (lastChats.error || mine.error || custom.error) setAttempt(attempt + 1);
      forgetCommunityCharacters();
      await Promise.all([speakers.refetch(), others && community.refetch()]);
    },
    hasNextPage: lastChats.data?.hasMore ?? false,
    isFetchingNextPage: lastChats.isLoading || community.isFetching,
    isFetchNextPageError: community.isError || (!!lastChats.data && !!lastChats.error),
    fetchNextPage() {
      if (lastChats.error) setAttempt(attempt + 1);
      else if (community.isError) void community.refetch();
      else lastChats.readMore();
    },
  };
}
