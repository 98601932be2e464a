import type { Undrawn } from '@/assets/painter/undrawn.mjs';
import { resolveDeviceLanguage } from '@/i18n';
import { isPaintedHere } from '@/rules/launch/listeners';
import { languageOf } from '@/rules/shared/languageOf';
import { readAiListeners } from '@/services/launch/aiListeners';
import { logger } from '@/services/shared/logger';

/**
 * What of a description won't be in the picture as it was written, where the app's own painter makes it. An image model may
 * draw anything.
 */
export async function findUndrawn(
  text: string,
  options?: { isScene?: boolean },
): Promise<Undrawn | undefined> {
  if (!text.trim()) return undefined;
  try {
    if (!isPaintedHere(await readAiListeners())) return undefined;
    const [painter, { findLanguage }] = await Promise.all([
      import('@/assets/painter/undrawn.mjs'),
      import('@/assets/painter/understand.mjs'),
    ]);
    const language = languageOf(text) ?? (await findLanguage(text, resolveDeviceLanguage()));
    return await painter.findUndrawn(text, language, options);
  } catch (error) {
    // Whoever can't be warned gets the picture all the same.
    logger.warn('DESCRIPTION_NOT_READ', error);
    return undefined;
  }
}
