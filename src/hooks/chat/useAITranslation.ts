import type { LanguageCode } from '@/constants/languages';
import { getTranslateTextUseCase } from '@/domain/chat/translateText';
import { useAccount } from '@/hooks/account/useAccount';
import { useAiListeners } from '@/hooks/launch/useAiListeners';
import { tellFailure } from '@/hooks/shared/tellFailure';
import { useTranslation } from '@/i18n';

/**
 * Translates a character's text into the language of the app; an empty text means that there is no translation, which
 * the user has been told. Undefined where none is offered: Japanese is what the characters come from, and without a
 * language model nobody can translate.
 */
export function useAITranslation(): ((text: string) => Promise<string>) | undefined {
  const account = useAccount();
  const targetLanguage = useTranslation().i18n.language as LanguageCode;
  const { data: models } = useAiListeners();
  const isOffered = models && (models.isHosted || models.chat !== undefined);
  if (!account || !isOffered || targetLanguage === 'ja') return undefined;
  return async (text) => {
    try {
      const translation = await getTranslateTextUseCase().execute(account, { text, targetLanguage });
      if (!translation) throw new Error('TRANSLATION_EMPTY');
      return translation;
    } catch (error) {
      tellFailure(error, 'common.translation.error');
      return '';
    }
  };
}
