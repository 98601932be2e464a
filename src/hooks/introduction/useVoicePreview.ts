import type { LanguageCode } from '@/constants/languages';
import { findVoicePreviews } from '@/domain/introduction/voicePreview';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useTranslation } from '@/i18n';

/** The characters whose voices the introduction lets hear. */
export function useVoicePreview() {
  const language = useTranslation().i18n.language as LanguageCode;
  return useAccountQuery(
    ['voicePreview', language],
    (account) => findVoicePreviews(account, language),
    // The introduction does without them.
    { retry: false },
  );
}
