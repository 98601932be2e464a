import { getLocales } from 'expo-localization';

export interface DeviceLocale {
  languageCode: string | null;
  languageTag: string;
  textDirection: 'ltr' | 'rtl' | null;
}

/** The device's first preferred locale, read anew at each call. */
export function firstLocale(): DeviceLocale | undefined {
  return getLocales()[0];
}
