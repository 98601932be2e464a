import i18n, { isTextKey, type TextKey } from '@/i18n';
import { findStyleNameKey } from '@/rules/voices/styleNames';

/** A screen gives its own, so that it is drawn anew in another language. */
type Translate = (key: TextKey) => string;

const translate: Translate = (key) => i18n.t(key);

/** The text, where there is one for what the back end has named. */
export const translateKnown = (key: string, t = translate): string | undefined =>
  isTextKey(key) ? t(key) : undefined;

/** A name that has been translated already stays as it is. */
export function translateStyleName(name: string, type: string, t = translate): string {
  if (type === 'veltris') {
    return name === 'カスタム音声' || name === 'ノーマル' ? t('chat.veltris.defaultStyle') : name;
  }
  const key = findStyleNameKey(name);
  return key ? t(key) : name;
}
