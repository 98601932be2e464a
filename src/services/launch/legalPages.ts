import { Linking } from 'react-native';

import { SUPPORTED_LANGUAGES, type LanguageCode } from '@/constants/languages';
import { logger } from '@/services/shared/logger';

type Pages = Readonly<Record<LanguageCode, string>>;

/** The makers' own site; without one there is nothing to read. */
const site = process.env.EXPO_PUBLIC_LEGAL_SITE?.trim().replace(/^\w+:\/\/|\/+$/g, '');

const pagesOf = (name: string): Pages | null =>
  site
    ? (Object.fromEntries(
        SUPPORTED_LANGUAGES.map((code) => [code, `https://${site}/${code === 'ja' ? 'ja' : 'en'}/${name}`]),
      ) as Pages)
    : null;

const PRIVACY_POLICY_URLS = pagesOf('privacy');
const TERMS_OF_SERVICE_URLS = pagesOf('terms');

const choose = (pages: Pages | null, language: string): string | null =>
  pages && (Object.hasOwn(pages, language) ? pages[language as LanguageCode] : pages.ja);

/** Null while the app has no address for it: then nothing leads there, and nobody is asked to agree to it. */
export const getPrivacyPolicyUrl = (language = 'ja') => choose(PRIVACY_POLICY_URLS, language);
export const getTermsOfServiceUrl = (language = 'ja') => choose(TERMS_OF_SERVICE_URLS, language);

/** In the system's browser, where everybody can check whose page it is. */
function open(url: string | null): void {
  if (url) Linking.openURL(url).catch((error) => logger.warn('LEGAL_PAGE_NOT_OPENED', error));
}

export const openPrivacyPolicy = (language?: string) => open(getPrivacyPolicyUrl(language));
export const openTermsOfService = (language?: string) => open(getTermsOfServiceUrl(language));
