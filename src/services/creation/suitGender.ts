import { resolveDeviceLanguage } from '@/i18n';
import type { NewCharacter } from '@/rules/creation/newCharacter';
import type { Draft } from '@/services/shared/draft';
import { logger } from '@/services/shared/logger';

import { changeGender } from './beginCharacter';

const loadReader = () => import('@/assets/painter/understand.mjs');

/** While the user still writes, so that nobody waits for it afterwards. */
export const prepareGender = (): void => void loadReader().catch(() => {});

/** Whoever was given no gender has the one that the words tell: "an old sailor with a white beard". */
export async function suitGender(draft: Draft<NewCharacter>): Promise<void> {
  const { appearance, personality, relationship, hasOwnGender } = draft.read();
  if (hasOwnGender) return;
  try {
    const { understand } = await loadReader();
    for (const text of [appearance, personality, relationship]) {
      const { gender, beard } = await understand(text, resolveDeviceLanguage());
      if (!gender && !beard) continue;
      draft.write(changeGender(gender === 'woman' ? 'female' : 'male'));
      return;
    }
  } catch (error) {
    // The offered one stays.
    logger.warn('GENDER_NOT_READ', error);
  }
}
