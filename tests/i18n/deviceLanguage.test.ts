import { getLocales } from 'expo-localization';

import { resolveDeviceLanguage } from '@/i18n/deviceLanguage';

jest.mock('expo-localization', () => ({ getLocales: jest.fn() }));

const device = (languageCode: string | null, languageTag: string) =>
  jest
    .mocked(getLocales)
    .mockReturnValue([{ languageCode, languageTag }] as unknown as ReturnType<typeof getLocales>);

test.each([
  ['ja', 'ja-JP', 'ja'],
  ['pt', 'pt-BR', 'pt'],
  ['fr', 'fr-CA', 'fr'],
  ['ar', 'ar-EG', 'ar'],
  ['es', 'es-419', 'es'],
  ['id', 'id-ID', 'id'],
  ['in', 'in-ID', 'id'],
  ['vi', 'vi-VN', 'vi'],
  ['de', 'de-AT', 'de'],
  ['ko', 'ko-KR', 'ko'],
  ['zh', 'zh-Hans-CN', 'zh'],
  ['zh', 'zh', 'zh'],
  ['zh', 'zh-Hant-TW', 'zh-TW'],
  ['zh', 'zh-HK', 'zh-TW'],
  ['zh', 'zh-MO', 'zh-TW'],
  ['en', 'en-GB', 'en'],
  ['en', 'es-ES', 'en'],
  ['he', 'he-IL', 'en'],
  [null, '', 'en'],
])('a device with %s (%s) shows the app in %s', (code, tag, language) => {
  device(code, tag);
  expect(resolveDeviceLanguage()).toBe(language);
});

test('a device without a locale, or one that fails to tell, gets English', () => {
  jest.mocked(getLocales).mockReturnValue([] as unknown as ReturnType<typeof getLocales>);
  expect(resolveDeviceLanguage()).toBe('en');
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(getLocales).mockImplementation(() => {
    throw new Error('no locale service');
  });
  expect(resolveDeviceLanguage()).toBe('en');
  expect(warn).toHaveBeenCalledTimes(1);
});
