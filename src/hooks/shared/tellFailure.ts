import i18n, { isTextKey, type TextKey } from '@/i18n';
import { isStorageFailure } from '@/platform/storageFailure';
import { showError } from '@/platform/toast';
import { isOwnerChanged } from '@/services/account/accountScope';
import { logger } from '@/services/shared/logger';

/** The failure in the words of the text key that was thrown, else in the given ones. A full device is always named. */
export function failureText(error: unknown, otherwise: TextKey): string {
  const thrown = error instanceof Error ? error.message : error;
  const { about } = (error ?? {}) as { about?: unknown };
  // The words of the user's own that are the reason.
  if (isTextKey(thrown)) return about ? `${i18n.t(thrown)}\n“${about}”` : i18n.t(thrown);
  return i18n.t(isStorageFailure(error) ? 'common.error.storage' : otherwise);
}

/**
 * Tells the user that what they began has failed. After a change of account it concerns nobody.
 */
export function tellFailure(error: unknown, otherwise: TextKey): void {
  if (isOwnerChanged(error)) return;
  logger.error(otherwise, error);
  showError(failureText(error, otherwise));
}
