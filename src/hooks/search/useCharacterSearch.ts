import { useState } from 'react';

import { useCharacterCards } from '@/hooks/sections/useCharacterCards';
import { useAccountPages } from '@/hooks/shared/useAccountQuery';
import { resolveDeviceLanguage } from '@/i18n';
import type { CharacterSearchFilters, SearchFilterValue } from '@/rules/search/searchFilters';
import { getSearchFilterLanguages } from '@/rules/search/searchLanguages';
import { searchCharacters } from '@/services/search/characterSearch';

import { useDebouncedValue } from './useDebouncedValue';

/** One request for a word, not one for each letter. */
const QUIET_MS = 300;

interface Wanted {
  query: string;
  language: CharacterSearchFilters['language'];
  filters: SearchFilterValue;
}

/** Everybody who can be found, by what the user types and chooses. */
export function useCharacterSearch() {
  const [realmLanguages] = useState(() => getSearchFilterLanguages(resolveDeviceLanguage()));
  const [wanted, setWanted] = useState<Wanted>({ query: '', language: 'all', filters: {} });
  const { query, language, filters } = useDebouncedValue(wanted, QUIET_MS);
  const { gender, conversationMode, tags = [] } = filters;

  const found = useAccountPages(
    ['characterSearch', query.trim(), language, gender, conversationMode, [...tags].sort()],
    (_account, page: number | undefined) =>
      searchCharacters(query, { language, realmLanguages, ...filters }, page),
    { retry: false, staysWithin: 'search' },
  );
  const { error, isFetchingNextPage, isFetchNextPageError, hasNextPage } = found;
  const canRetry = error?.message !== 'common.errors.serviceUnavailable';
  return {
    ...wanted,
    realmLanguages,
    setQuery: (next: string) => setWanted((last) => ({ ...last, query: next })),
    setLanguage: (next: Wanted['language']) => setWanted((last) => ({ ...last, language: next })),
    applyFilters: (next: SearchFilterValue) => setWanted((last) => ({ ...last, filters: next })),
    /** For `PageList`. */
    results: {
      data: useCharacterCards(found.data),
      error,
      fetchStatus: found.fetchStatus,
      refetch: canRetry ? found.refetch : undefined,
      hasNextPage,
      isFetchingNextPage,
      isFetchNextPageError,
      fetchNextPage: found.fetchNextPage,
    },
    /** Names the search in the reports of what was chosen. */
    queryID: found.data?.[0]?.queryID,
  };
}
