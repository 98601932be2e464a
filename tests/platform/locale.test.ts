import { firstLocale } from '@/platform/locale.web';

test.each([
  ['en-GB', 'en', 'ltr'],
  ['ar', 'ar', 'rtl'],
  ['ar-EG', 'ar', 'rtl'],
  ['he-IL', 'he', 'rtl'],
  ['az-Arab', 'az', 'rtl'],
  ['az', 'az', 'ltr'],
  ['zh_TW.UTF-8', 'zh', 'ltr'],
  ['en-US@posix', 'en', 'ltr'],
  ['!', 'en', 'ltr'],
])('a browser that speaks %s has the language %s, written %s', (tag, languageCode, textDirection) => {
  Object.defineProperty(globalThis, 'navigator', { value: { languages: [tag] }, configurable: true });
  expect(firstLocale()).toMatchObject({ languageCode, textDirection });
});
