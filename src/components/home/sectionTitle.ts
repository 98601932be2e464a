import i18n, { isTextKey } from '@/i18n';
import type { HomeSection } from '@/rules/home/homeSection';

/** In the language of the app; a tag of somebody's own stays as it was written. */
export const getSectionTitle = ({ titleKey }: HomeSection): string =>
  isTextKey(titleKey) ? i18n.t(titleKey) : titleKey;
