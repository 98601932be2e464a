// Imported first: the services of outside companies are on in these tests.
Object.assign(process.env, {
  EXPO_PUBLIC_POSTHOG_KEY: 'phc_test',
  EXPO_PUBLIC_APPSFLYER_KEY: 'attribution-key',
  EXPO_PUBLIC_APPSFLYER_LINK: 'https://kovani.example/get',
  EXPO_PUBLIC_ALGOLIA_APP_ID: 'APPLICATION',
  EXPO_PUBLIC_ALGOLIA_SEARCH_KEY: 'search-key',
  EXPO_PUBLIC_OBSERVE_ENVIRONMENT: 'production',
});
