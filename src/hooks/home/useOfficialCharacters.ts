import type { LanguageCode } from '@/constants/languages';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useTranslation } from '@/i18n';
import { publicCharacterReader } from '@/services/characters/publicCharacterReader';

/** The makers' own characters who speak the language of the app, newest first. */
export function useOfficialCharacters() {
  const { language } = useTranslation().i18n;
  return useAccountQuery(['officialCharacters', language], () =>
    publicCharacterReader.fetchOfficialCharacters(language as LanguageCode),
  );
}
