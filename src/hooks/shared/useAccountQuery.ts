import {
  skipToken,
  useInfiniteQuery,
  useQuery,
  type InfiniteData,
  type QueryKey,
  type QueryMeta,
  type UseQueryOptions,
} from '@tanstack/react-query';

import { useAccount } from '@/hooks/account/useAccount';
import { until, whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { selectAccountPreparation } from '@/state/selectors';
import { useAppSelector } from '@/state/store';

/** One more page, and where the next one begins; nothing there: it was the last. */
export interface Page<Item, Cursor> {
  items: Item[];
  next?: Cursor | null;
}

/** The account stands at the key's end, so that whoever changed something can name the beginning alone. */
function useAccountKey(key: QueryKey | null, account: AccountScope | null): QueryKey {
  const { revision } = useAppSelector(selectAccountPreparation);
  return [...(key ?? []), account?.userId ?? null, revision];
}

/** Reads until the account is over, or nobody looks any more. */
function readUntil<T>(
  signal: AbortSignal,
  account: AccountScope,
  read: (account: AccountScope) => Promise<T>,
): Promise<T> {
  const scope = until(signal, account);
  return whileCurrent(scope, () => read(scope));
}

interface StayingOptions {
  /** Data stays on screen while that of another key is read, as long as this text and the account are the same. */
  staysWithin?: string;
}

function stay(key: QueryKey | null, account: AccountScope | null, staysWithin: string | undefined) {
  const canStay = (of: QueryMeta | undefined) =>
    !!key && staysWithin !== undefined && of?.staysWithin === staysWithin && of.account === account;
  return {
    meta: { staysWithin, account },
    placeholderData: (last: any, query?: { meta?: QueryMeta }) => (canStay(query?.meta) ? last : undefined),
  };
}

type AccountQueryOptions<T> = StayingOptions &
  Pick<
    UseQueryOptions<T>,
    'enabled' | 'staleTime' | 'retry' | 'refetchInterval' | 'refetchIntervalInBackground'
  >;

/**
 * What a screen reads from the back end for the account. The key names everything that decides what is read; without
 * one there is nothing to read yet.
 */
export function useAccountQuery<T>(
  key: QueryKey | null,
  read: (account: AccountScope) => Promise<T>,
  { staysWithin, ...options }: AccountQueryOptions<T> = {},
) {
  const account = useAccount();
  return useQuery<T>({
    ...options,
    ...stay(key, account, staysWithin),
    queryKey: useAccountKey(key, account),
    queryFn: key && account ? ({ signal }) => readUntil(signal, account, read) : skipToken,
  });
}

const itemsOf = <Item, Cursor>({ pages }: InfiniteData<Page<Item, Cursor>>): Item[] =>
  pages.flatMap(({ items }) => items);

/** The same for a list that is read page by page. `data` holds the items of all pages; see `PageList`. */
export function useAccountPages<Item, Cursor>(
  key: QueryKey | null,
  readPage: (account: AccountScope, after: Cursor | undefined) => Promise<Page<Item, Cursor>>,
  {
    staysWithin,
    ...options
  }: StayingOptions & { enabled?: boolean; staleTime?: number; gcTime?: number; retry?: false } = {},
) {
  const account = useAccount();
  return useInfiniteQuery<Page<Item, Cursor>, Error, Item[], QueryKey, Cursor | undefined>({
    ...options,
    ...stay(key, account, staysWithin),
    queryKey: useAccountKey(key, account),
    queryFn:
      key && account
        ? ({ signal, pageParam }) =>
            readUntil(signal, account, (scope) => readPage(scope, pageParam as Cursor | undefined))
        : skipToken,
    initialPageParam: undefined,
    getNextPageParam: ({ next }) => next ?? undefined,
    select: itemsOf,
  });
}
