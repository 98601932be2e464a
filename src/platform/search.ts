import type { Search, SearchAnswer } from '@/rules/search/searchIndex';

import { once } from './once';

const openClient = once(async () => {
  const { liteClient } = await import('algoliasearch/lite');
  return liteClient(
    process.env.EXPO_PUBLIC_ALGOLIA_APP_ID ?? '',
    process.env.EXPO_PUBLIC_ALGOLIA_SEARCH_KEY ?? '',
  );
});

/** The hosted search service. */
export const search: Search = async (requests) => {
  const client = await openClient();
  return (await client.search({ requests })) as unknown as { results: SearchAnswer[] };
};
