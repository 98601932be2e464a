/** What the search service is asked, and what it answers. */
export interface SearchRequest {
  indexName: string;
  query: string;
  /** Such as `isPublic:true AND NOT isDeleted:true AND (settings.tags:anime OR settings.tags:bl)`. */
  filters?: string;
  /** Whoever fits these comes first among those who fit as well. */
  optionalFilters?: string[];
  /** From 0. */
  page?: number;
  hitsPerPage?: number;
  /** Whether the answer is to name its search, for the reports of what was chosen. */
  clickAnalytics?: boolean;
  /** Names inside of others with a point between them; without a list, everything. */
  attributesToRetrieve?: string[];
}

export interface SearchAnswer {
  hits: Record<string, unknown>[];
  nbHits?: number;
  page?: number;
  nbPages?: number;
  queryID?: string;
}

/** One answer for each of the requests. */
export type Search = (requests: SearchRequest[]) => Promise<{ results: SearchAnswer[] }>;
