import type { TextKey } from '@/i18n';
import { USED_UP } from '@/rules/points/functions';
import { ApiError } from '@/services/api';

/** The back end has nothing more of it to give for now. */
export const isUsedUp = (error: unknown): boolean =>
  error instanceof ApiError && Object.values(USED_UP).some((refusal) => error.message.includes(refusal));

/**
 * Asks for something that comes by the day or the week. What is refused as used up is noted, so that it isn't offered
 * again, and told in these words.
 */
export async function claimLimited<T>(
  ask: () => Promise<T>,
  note: () => Promise<unknown>,
  text: TextKey,
): Promise<T> {
  try {
    return await ask();
  } catch (error) {
    if (!isUsedUp(error)) throw error;
    await note();
    throw new Error(text);
  }
}
