import { useMemo, useState } from 'react';

import { useCharacterCards } from '@/hooks/sections/useCharacterCards';
import { useAccountPages } from '@/hooks/shared/useAccountQuery';
import { resolveDeviceLanguage } from '@/i18n';
import type { CharacterSearchFilters, SearchFilterValue } from '@/rules/search/searchFilters';
import { getSearchFilterLanguages } from '@/rules/search/searchLanguages';
import { searchCharacters } from '@/services/search/characterSearch';

import { useDebouncedValue } from './useDebouncedValue';
import { useSpeakersFound } from './useSpeakersFound';

/** One request for a word, not one for each letter. */
const QUIET_MS = 300;

interface Wanted {
  query: string;
  language: CharacterSearchFilters['language'];
  filters: SearchFilterValue;
}

const EVERYBODY: Wanted = { query: '', language: 'all', filters: {} };

/** What the search service finds. Until it has answered, the results of the search before stay. */
function useHits(wanted: Wanted | null, realmLanguages: CharacterSearchFilters['realmLanguages']) {
  const { query, language, filters } = wanted ?? EVERYBODY;
  const { gender, conversationMode, tags = [] } = filters;
  const found = useAccountPages(
    wanted && ['characterSearch', query.trim(), language, gender, conversationMode, [...tags].sort()],
    (_account, page: number | undefined) =>
      searchCharacters(query, { language, realmLanguages, ...filters }, page),
    { retry: false, staysWithin: 'search' },
  );
  return { found, cards: useCharacterCards(found.data) };
}

/**
 * Everybody who can be found, by what the user types and chooses. Where that is nobody, those who are found without the
 * words, or else without the choice.
 */
export function useCharacterSearch() {
  const [realmLanguages] = useState(() => getSearchFilterLanguages(resolveDeviceLanguage()));
  const [typed, setTyped] = useState(EVERYBODY);
  const wanted = useDebouncedValue(typed, QUIET_MS);
  const { found, cards } = useHits(wanted, realmLanguages);

  const [shown, setShown] = useState(wanted);
  if (shown !== wanted && found.data && !found.isPlaceholderData) setShown(wanted);
  const { named, others } = useSpeakersFound(shown);
  const data = useMemo(
    () => cards && [...named, ...cards, ...(found.hasNextPage ? [] : others)],
    [cards, named, others, found.hasNextPage],
  );

  const isNobody = (cards: unknown[] | undefined, { hasNextPage }: typeof found) =>
    cards?.length === 0 && !hasNextPage;
  const hasNobody = isNobody(data, found);
  const chosen = useHits(hasNobody ? { ...shown, query: '' } : null, realmLanguages);
  const hasNoChoice = hasNobody && isNobody(chosen.cards, chosen.found);
  const everybody = useHits(hasNoChoice ? EVERYBODY : null, realmLanguages);
  const suggested = hasNoChoice ? everybody : chosen;
  const isSuggestion = hasNobody && !!suggested.cards?.length;
  const source = isSuggestion ? suggested.found : found;
  const { error, fetchStatus, isFetchingNextPage, isFetchNextPageError, hasNextPage } = source;
  const canRetry = error?.message !== 'common.errors.serviceUnavailable';
  return {
    ...typed,
    realmLanguages,
    setQuery: (query: string) => setTyped((last) => ({ ...last, query })),
    setLanguage: (language: Wanted['language']) => setTyped((last) => ({ ...last, language })),
    applyFilters: (filters: SearchFilterValue) => setTyped((last) => ({ ...last, filters })),
    /** Whose results these are. */
    shown,
    /** They are none: the search has found nobody. */
    isSuggestion,
    /** For `PageList`. */
    results: {
      data: isSuggestion ? suggested.cards : data,
      error,
      fetchStatus,
      refetch: canRetry ? source.refetch : undefined,
      hasNextPage,
      isFetchingNextPage,
      isFetchNextPageError,
      fetchNextPage: source.fetchNextPage,
    },
    /** Names the search in the reports of what was chosen. */
    queryID: source.data?.[0]?.queryID,
  };
}
