const read = (site?: string) => {
  process.env.EXPO_PUBLIC_LEGAL_SITE = site ?? '';
  jest.resetModules();
  return require('@/services/launch/legalPages') as typeof import('@/services/launch/legalPages');
};
afterAll(() => delete process.env.EXPO_PUBLIC_LEGAL_SITE);

test('terms and privacy are pages in Japanese and in English', () => {
  const { getPrivacyPolicyUrl, getTermsOfServiceUrl } = read('https://example.com/');
  expect(['ja', 'ko', 'zh-TW', undefined].map(getPrivacyPolicyUrl)).toEqual(
    ['ja', 'en', 'en', 'ja'].map((group) => `https://example.com/${group}/privacy`),
  );
  // Only the app's own codes are known.
  expect(getTermsOfServiceUrl('en-US')).toBe('https://example.com/ja/terms');
});

test('there are none without a site', () => {
  const { getPrivacyPolicyUrl, getTermsOfServiceUrl } = read();
  expect([getPrivacyPolicyUrl('en'), getTermsOfServiceUrl('en')]).toEqual([null, null]);
});
