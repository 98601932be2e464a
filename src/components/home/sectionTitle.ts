import i18n, { isTextKey } from '@/i18n';
import type { HomeSection } from '@/rules/home/homeSection';

/** In the language of the app; a tag of somebody's own as it was written, with a capital. */
export const getSectionTitle = ({ titleKey }: HomeSection): string =>
  isTextKey(titleKey) ? i18n.t(titleKey) : titleKey.replace(/^\p{Ll}/u, (letter) => letter.toUpperCase());
