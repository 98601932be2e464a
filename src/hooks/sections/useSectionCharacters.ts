import { useAccountPages } from '@/hooks/shared/useAccountQuery';
import { resolveDeviceLanguage } from '@/i18n';
import type { FeedCursor, PublicCharacter, PublicSection } from '@/rules/characters/publicCharacter';
import { sortByLanguagePriority } from '@/rules/home/languageOrder';
import { publicCharacterReader } from '@/services/characters/publicCharacterReader';

import { useCharacterCards } from './useCharacterCards';

/** In every other section the user's own language comes first. */
const KEEP_THEIR_ORDER = ['my-characters', 'trending', 'veltris-ranking'];

/** Everybody of one of Home's rows, for `PageList`. Each page is ordered by itself, so that none moves those above it. */
export function useSectionCharacters({ sectionType, tag }: { sectionType: string; tag?: string }) {
  const language = resolveDeviceLanguage();
  const found = useAccountPages(
    ['section', sectionType, tag, language],
    async ({ userId }, cursor: FeedCursor | undefined) => {
      const page = await publicCharacterReader.fetchBySection({
        section: sectionType as PublicSection,
        tag,
        cursor,
        userId,
        aiResponseLanguage: language,
      });
      if (KEEP_THEIR_ORDER.includes(sectionType)) return page;
      const languageOf = ({ settings }: PublicCharacter) => settings.aiResponseLanguage;
      return { ...page, items: sortByLanguagePriority(page.items, languageOf, language) };
    },
    // A ranking is over after a few minutes, and with it the places in it.
    { gcTime: 0 },
  );
  const refetch = () => {
    publicCharacterReader.invalidateRankedCaches();
    return found.refetch();
  };
  const { error, fetchStatus, hasNextPage, isFetchingNextPage, isFetchNextPageError } = found;
  return {
    data: useCharacterCards(found.data),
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
