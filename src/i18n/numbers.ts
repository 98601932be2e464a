import i18n from 'i18next';

import { LOCALES, type LanguageCode } from '@/constants/languages';

/** Making one takes a phone longer than all the rest of a text. */
const formats = new Map<string, Intl.NumberFormat>();

function formatOf(language: string, signed: boolean): Intl.NumberFormat {
  const key = `${language}${signed}`;
  const format =
    formats.get(key) ??
    new Intl.NumberFormat(LOCALES[language as LanguageCode] ?? 'en-US', {
      numberingSystem: 'latn',
      signDisplay: signed ? 'exceptZero' : 'auto',
    });
  formats.set(key, format);
  return format;
}

/**
 * A number as the language of the app writes it, in the same digits in every language; `signed` puts a plus before a
 * gain. Numbers that a text is filled with are written so by themselves.
 */
export const formatNumber = (
  value: number,
  { signed = false, language = i18n.language }: { signed?: boolean; language?: string } = {},
): string =>
  // Most are small, and every language writes those alike.
  !signed && value >= 0 && value < 1000 && Number.isInteger(value)
    ? String(value)
    : formatOf(language, signed).format(value);

/** Where one reads from right to left, a plus would stand behind its number. */
export const keepSigns = (text: string): string => text.replace(/\u200E?\+(?=\d)/g, '\u200E+');

/** An Arabic text that begins with a Latin name or a sign would be laid out from left to right. */
export const keepDirection = (text: string): string =>
  /^[^\u0600-\u06FF]*[A-Za-z\u200E][^]*[\u0600-\u06FF]/.test(text) ? `\u200F${text}` : text;
