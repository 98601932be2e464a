import i18n, { isTextKey, type TextKey } from '@/i18n';
import { showNoPoints } from '@/platform/dialog';
import { isStorageFailure } from '@/platform/storageFailure';
import { showError } from '@/platform/toast';
import { isInsufficientPoints, priceOf } from '@/rules/points/insufficientPoints';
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

/** Offers another way than more points, as the chat does without voice. Tells whether there is one. */
export type InsteadOfPoints = (price: number | undefined) => boolean;

/**
 * Tells the user that what they began has failed; a lack of points leads to where there are more. After a change of
 * account it concerns nobody.
 */
export function tellFailure(error: unknown, otherwise: TextKey, insteadOfPoints?: InsteadOfPoints): void {
  if (isOwnerChanged(error)) return;
  logger.error(otherwise, error);
  if (!isInsufficientPoints(error)) return showError(failureText(error, otherwise));
  const price = priceOf(error);
  if (!insteadOfPoints?.(price)) showNoPoints(price);
}
