import { loadService } from './outsideService';

export interface SearchInsightsEvent {
  index: string;
  eventName: string;
  objectIDs: string[];
  userToken: string;
  /** Of a click: the search it belongs to, and the places of the objects in its results, from 1. */
  queryID?: string;
  positions?: number[];
}

const client =
  process.env.EXPO_PUBLIC_ALGOLIA_APP_ID && process.env.EXPO_PUBLIC_ALGOLIA_SEARCH_KEY
    ? loadService(() => {
        const library = require('search-insights') as typeof import('search-insights');
        // The library's own client is exported in one way for browsers and in another for phones.
        return library.createInsightsClient(library.getRequesterForBrowser());
      })
    : null;

/** Tells the search service what people make of its results; null without its keys. */
export const searchInsights = client && {
  start(userToken: string): void {
    client('init', {
      appId: process.env.EXPO_PUBLIC_ALGOLIA_APP_ID,
      apiKey: process.env.EXPO_PUBLIC_ALGOLIA_SEARCH_KEY,
    });
    client('setUserToken', userToken);
  },

  async send(
    kind: 'viewedObjectIDs' | 'convertedObjectIDs' | 'clickedObjectIDsAfterSearch',
    event: SearchInsightsEvent,
  ): Promise<void> {
    const isAccepted = await client(kind as 'viewedObjectIDs', event);
    if (!isAccepted) throw new Error('The search service refused the event');
  },
};
