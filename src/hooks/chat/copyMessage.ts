import i18n from '@/i18n';
import { copyText } from '@/platform/clipboard';
import { successFeedback } from '@/platform/haptics';
import { showSuccess } from '@/platform/toast';
import { logger } from '@/services/shared/logger';
import { store } from '@/state/store';

/** Copies the text of a message, and says so. */
export async function copyMessage(text: string): Promise<void> {
  if (!text) return;
  try {
    await copyText(text);
  } catch (error) {
    logger.warn('MESSAGE_NOT_COPIED', error);
    return;
  }
  void successFeedback(store.getState().settings.hapticsEnabled ?? true);
  showSuccess(i18n.t('chat.messageCopied'));
}
