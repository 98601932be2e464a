import { loadWishWords } from '@/content/wishes';
import { readWish } from '@/content/wishes/readWish';
import { resolveDeviceLanguage } from '@/i18n';
import type { NewCharacter } from '@/rules/creation/newCharacter';
import type { Draft } from '@/services/shared/draft';
import { logger } from '@/services/shared/logger';

import { changeGender } from './beginCharacter';

const loadReaders = async () => {
  const language = resolveDeviceLanguage();
  const [words, { understand }] = await Promise.all([
    loadWishWords(language),
    import('@/assets/painter/understand.mjs'),
  ]);
  return {
    readPerson: (text: string) => readWish(words, text),
    readLooks: (text: string, isLife: boolean) => understand(text, language, { isLife }),
  };
};

/** While the user still writes, so that nobody waits for it afterwards. */
export const prepareWish = (): void => void loadReaders().catch(() => {});

/** Whoever was given no gender or age has those that the words tell: "an old sailor with a white beard". */
export async function suitWish(draft: Draft<NewCharacter>): Promise<void> {
  try {
    const { readPerson, readLooks } = await loadReaders();
    const { appearance, personality, relationship, hasOwnGender, ageGroup, toldAgeGroup } = draft.read();
    if (!ageGroup || ageGroup === toldAgeGroup) {
      const told = [appearance, personality].some((text) => readPerson(text).isSenior) ? 'senior' : undefined;
      draft.write({ ageGroup: told, toldAgeGroup: told });
    }
    if (hasOwnGender) return;
    for (const text of [appearance, personality, relationship]) {
      const { gender } = readPerson(text);
      const looks = gender ? {} : await readLooks(text, text !== appearance);
      const seen = looks.gender ?? looks.seems;
      if (!gender && !seen) continue;
      draft.write(changeGender(gender ?? (seen === 'woman' ? 'female' : 'male')));
      return;
    }
  } catch (error) {
    // The offered ones stay.
    logger.warn('WISH_NOT_READ', error);
  }
}
