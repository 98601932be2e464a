import i18n, { isTextKey, type TextKey } from '@/i18n';
import { showError } from '@/platform/toast';
import { isOwnerChanged } from '@/services/account/accountScope';
import { logger } from '@/services/shared/logger';

/** The failure in the words of the text key that was thrown, else in the given ones. */
export function failureText(error: unknown, otherwise: TextKey): string {
  const thrown = error instanceof Error ? error.message : error;
  return i18n.t(isTextKey(thrown) ? thrown : otherwise);
}

/**
 * Tells the user that what they began has failed. After a change of account it concerns nobody.
 */
export function tellFailure(error: unknown, otherwise: TextKey): void {
  if (isOwnerChanged(error)) return;
  logger.error(otherwise, error);
  showError(failureText(error, otherwise));
}
