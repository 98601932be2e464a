import type { LanguageCode } from '@/constants/languages';
import { unify } from '@/rules/safety/wording';

/** "Est" doesn't begin "está". */
const words = (list: string) => new RegExp(`(?<!\\p{L})(?:${list})(?!\\p{L})`, 'giu');

/** Small words that nearly every sentence has, and other languages with the same letters don't. */
const WORDS: Partial<Record<LanguageCode, RegExp>> = {
  en: words('the|and|with|of|who|is|her|his|has|for|you|an|to|i|my|we|it|are'),
  de: words(
    'der|die|das|und|es|ist|mit|ein|eine|einen|im|für|nicht|auf|sie|er|zu|den|dem|ich|du|wir|mir|dir|uns',
  ),
  fr: words('le|les|des|une|est|avec|dans|qui|pour|et|du|au|elle|il|sur|à|je|nous|vous|moi|ce|cette|suis'),
  es: words('el|los|las|una|es|con|que|y|su|del|por|para|en|muy|está|estoy|nos|mucho'),
  pt: words('o|os|uma|um|com|não|que|e|da|do|em|seu|sua|para|é|na|no|eu|você|está|muito'),
  id: words('yang|dan|di|dengan|untuk|ini|itu|dari|suka|adalah|tidak|selalu|seorang|aku|kamu|kita|ayo'),
  vi: /[ạảấầẩẫậắằẳẵặẹẻẽếềểễệỉịọỏốồổỗộớờởỡợụủứừửữựỳỵỷỹđ]/gi,
};

/**
 * The language in which a text is written; undefined where it can't be told. In a talk whose language is `usual`, one small
 * word alone doesn't make another of it.
 */
export function languageOf(text: string, usual?: LanguageCode): LanguageCode | undefined {
  if (/[가-힣]/.test(text)) return 'ko';
  if (/[\u3041-\u30ff]/.test(text)) return 'ja';
  if (/[\u3400-\u9fff]/.test(text)) return unify(text) === text ? 'zh' : 'zh-TW';
  if (/[\u0621-\u064a]/.test(text)) return 'ar';
  const counts = Object.entries(WORDS).map(([code, words]) => ({
    code: code as LanguageCode,
    count: text.match(words)?.length ?? 0,
  }));
  const [most, second] = counts.sort((one, other) => other.count - one.count);
  return most!.count > Math.max(second!.count, usual ? 1 : 0) ? most!.code : usual;
}
