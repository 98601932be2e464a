import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useTranslation } from '@/i18n';
import { copyText } from '@/platform/clipboard';
import { showSuccess } from '@/platform/toast';
import { logger } from '@/services/shared/logger';

/** Copies the text of a message, and says so. */
export function useCopyMessage() {
  const { t } = useTranslation();
  const { successFeedback } = useHapticFeedback();
  return async (text: string): Promise<void> => {
    if (!text) return;
    try {
      await copyText(text);
    } catch (error) {
      logger.warn('MESSAGE_NOT_COPIED', error);
      return;
    }
    void successFeedback();
    showSuccess(t('chat.messageCopied'));
  };
}
