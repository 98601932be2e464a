import { useMemo } from 'react';

import { useAccount } from '@/hooks/account/useAccount';
import { useTranslation } from '@/i18n';
import type { PublicCharacter } from '@/rules/characters/publicCharacter';
import { filterNsfwTaggedItems, filterRomanticItems } from '@/rules/home/adultTags';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import { buildPublicItem } from '@/rules/home/homeChatItems';
import { emptyObject, filterStable, mergeUniqueBy } from '@/rules/shared/lists';
import { selectMayBeMinor } from '@/state/policyUser';
import { selectBlockedUserIds } from '@/state/slices/blockSlice';
import { selectSafeFilterEnabled } from '@/state/slices/safeFilterSlice';
import { useAppSelector } from '@/state/store';

/** The cards of those characters whom this user wants to see, and may. */
export function useCharacterCards(characters: PublicCharacter[] | undefined): HomeChatItem[] | undefined {
  const nameless = useTranslation().t('character.avatar.defaultName');
  const blocked = useAppSelector(selectBlockedUserIds);
  const isFiltered = useAppSelector(selectSafeFilterEnabled);
  const mayBeMinor = useAppSelector(selectMayBeMinor);
  const userId = useAccount()?.userId;
  return useMemo(() => {
    if (!characters) return undefined;
    const wanted = filterStable(characters, ({ userId }) => !blocked.includes(userId));
    const friendly = mayBeMinor ? filterRomanticItems(wanted, userId) : wanted;
    const shown = isFiltered ? filterNsfwTaggedItems(friendly, userId) : friendly;
    const around = {
      nameless,
      relationships: emptyObject<never>(),
      speakerLastChats: emptyObject<never>(),
      currentUserId: userId,
    };
    return mergeUniqueBy(({ sessionId }) => sessionId, shown).map((one) => buildPublicItem(one, around));
  }, [characters, blocked, isFiltered, mayBeMinor, userId, nameless]);
}
