import type { TextKey } from '@/i18n';
import { isRecord } from '@/rules/shared/values';
import { ApiError } from '@/services/api';

/** What the back end refuses with, by its message or its code. */
const REFUSALS: Record<string, TextKey> = {
  NOT_OWN_ADULT_VOICE: 'voiceCloning.create.notConfirmed',
  VOICE_OF_MINOR: 'voiceCloning.create.adultVoicesOnly',
  MINORS_CLONE_NO_VOICE: 'voiceCloning.create.adultsOnly',
  NO_VOICE: 'voiceCloning.create.cannotSpeak',
  noFile: 'voiceCloning.upload.errors.noFile',
  noFileSelected: 'voiceCloning.upload.errors.noFileSelected',
  fileTooLarge: 'voiceCloning.upload.errors.fileTooLarge',
  unsupportedFormat: 'voiceCloning.upload.errors.unsupportedFormat',
  audioUrlNotAccessible: 'voiceCloning.upload.errors.audioUrlNotAccessible',
  validationError: 'voiceCloning.upload.errors.validationError',
};

/** The failure under the key of the text that explains it, where there is one. */
export function inWords(error: unknown): unknown {
  if (!(error instanceof ApiError)) return error;
  const told = [error.message, error.code ?? ''].find((name) => Object.hasOwn(REFUSALS, name));
  return told === undefined ? error : new Error(REFUSALS[told]);
}

/** The same for a new name, which the rules refuse without a word. */
export const nameInWords = (error: unknown): unknown =>
  isRecord(error) && error.code === 'permission-denied'
    ? new Error('voiceCloning.create.adultVoicesOnly' satisfies TextKey)
    : error;
