import type { GiftWrapper } from './gift';

type Named = Pick<GiftWrapper, 'name' | 'localization'>;

export const getLocalizedGiftName = ({ name, localization }: Named, language: string): string =>
  localization?.[language]?.name || name;

/** Those who speak them read the English name where theirs is missing. */
const ENGLISH_READERS = ['fr', 'pt', 'ar', 'es', 'id', 'vi'];

/** For what a character is told or says, in the language of its replies. */
export const getLocalizedGiftNameByLanguage = (gift: Named, language: string): string =>
  gift.localization?.[language]?.name ||
  getLocalizedGiftName(gift, ENGLISH_READERS.includes(language) ? 'en' : language);
