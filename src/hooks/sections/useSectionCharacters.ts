import { useMemo } from 'react';

import { useAccountPages } from '@/hooks/shared/useAccountQuery';
import { resolveDeviceLanguage } from '@/i18n';
import type { FeedCursor, PublicSection } from '@/rules/characters/publicCharacter';
import { sortByLanguagePriority } from '@/rules/home/languageOrder';
import { publicCharacterReader } from '@/services/characters/publicCharacterReader';

import { useCharacterCards } from './useCharacterCards';

/** In every other section the user's own language comes first. */
const KEEP_THEIR_ORDER = ['my-characters', 'trending', 'veltris-ranking', 'voicevox-ranking'];

/** Everybody of one of Home's rows, for `PageList`. */
export function useSectionCharacters({ sectionType, tag }: { sectionType: string; tag?: string }) {
  const language = resolveDeviceLanguage();
  const found = useAccountPages(
    ['section', sectionType, tag, language],
    ({ userId }, cursor: FeedCursor | undefined) =>
      publicCharacterReader.fetchBySection({
        section: sectionType as PublicSection,
        tag,
        cursor,
        userId,
        aiResponseLanguage: language,
      }),
    // A ranking is over after a few minutes, and with it the places in it.
    { gcTime: 0 },
  );
  const ordered = useMemo(
    () =>
      found.data && !KEEP_THEIR_ORDER.includes(sectionType)
        ? sortByLanguagePriority(found.data, ({ settings }) => settings.aiResponseLanguage, language)
        : found.data,
    [found.data, sectionType, language],
  );

  const refetch = () => {
    publicCharacterReader.invalidateRankedCaches();
    return found.refetch();
  };
  const { error, fetchStatus, hasNextPage, isFetchingNextPage, isFetchNextPageError } = found;
  return {
    data: useCharacterCards(ordered),
    error,
    fetchStatus,
    refetch,
    hasNextPage,
    isFetchingNextPage,
    isFetchNextPageError,
    // Whatever ended the list, it goes on from a new beginning.
    fetchNextPage: isFetchNextPageError ? refetch : found.fetchNextPage,
  };
}
