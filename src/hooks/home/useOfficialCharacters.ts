import { useQuery } from '@tanstack/react-query';

import { useAccountDataAccess } from '@/hooks/account/useAccountDataAccess';
import { useTranslation } from '@/i18n';
import { collection, getDocs, getFirestore, query, where } from '@/platform/firebase/firestore';
import type { PublicSessionCharacterProjection } from '@/rules/characters/sessionCharacter';
import { selectAccountPreparation, selectAuthUser } from '@/state/selectors';
import { useAppSelector } from '@/state/store';

async function fetchOfficialCharacters(language: string): Promise<PublicSessionCharacterProjection[]> {
  const found = await getDocs(
    query(
      collection(getFirestore(), 'publicSessionCharacters'),
      where('isOfficial', '==', true),
      where('settings.aiResponseLanguage', '==', language),
    ),
  );
  return found.docs
    .map((character) => character.data() as PublicSessionCharacterProjection)
    .sort((a, b) => b.createdAt - a.createdAt);
}

/** The makers' own characters who speak the language of the app, newest first. */
export function useOfficialCharacters() {
  const { language } = useTranslation().i18n;
  const userId = useAppSelector(selectAuthUser)?.uid;
  const { revision } = useAppSelector(selectAccountPreparation);
  const { canAccess } = useAccountDataAccess(userId);
  return useQuery({
    queryKey: ['officialCharacters', userId, revision, language],
    queryFn: () => fetchOfficialCharacters(language),
    enabled: canAccess,
  });
}
