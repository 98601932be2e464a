import { once } from '@/platform/once';
import { randomId } from '@/platform/randomId';
import { isFitForLists } from '@/rules/home/adultTags';
import { mayConfirmAge } from '@/rules/safety/contentPolicy';
import { readPolicyUser } from '@/rules/safety/policyUser';
import type { Search, SearchAnswer, SearchRequest } from '@/rules/search/searchIndex';
import { timestampToMillis } from '@/rules/shared/timestamps';

import { getApp, type EmbeddedApp } from '../engine/app';
import { documentStore } from '../engine/documents/store';
import { isMap, pick } from '../engine/documents/values';
import { loading } from '../engine/notLoaded';
import { readyFor } from '../engine/server';
import type { Fields } from '../engine/types';
import { readFilters } from './filters';

const CHARACTERS = 'publicSessionCharacters';

/** The records of the index, each with the document that it was made of. */
let known = new Map<string, { document: Fields; record: Fields | null }>();

function toRecord(id: string, document: Fields): Fields | null {
  const isFit = isMap(document.settings) && isFitForLists(document as Parameters<typeof isFitForLists>[0]);
  return isFit ? { ...document, objectID: id, createdAt: timestampToMillis(document.createdAt, 0) } : null;
}

/** Everybody who can be found, as they are now. */
function readRecords(): Map<string, Fields> {
  const documents = documentStore.list(CHARACTERS);
  known = new Map(
    documents.map(({ id, data }) => {
      const last = known.get(id);
      return [id, last?.document === data ? last : { document: data, record: toRecord(id, data) }];
    }),
  );
  return new Map([...known].flatMap(([id, { record }]) => (record ? [[id, record] as const] : [])));
}

/** Without any word to look for, or for the same words, the most liked come first, and then the newest. */
const byPleasure = (a: Fields, b: Fields) =>
  Number(b.likeCount ?? 0) - Number(a.likeCount ?? 0) || Number(b.createdAt) - Number(a.createdAt);

/** No more than was asked for, as the app will get no more from the hosted service. */
const answerWith = (record: Fields, names: string[] | undefined): Fields =>
  names
    ? {
        objectID: record.objectID,
        ...pick(
          record,
          names.map((name) => name.split('.')),
        ),
      }
    : record;

/** Its script may be asked for without a connection, and is there at the next try. */
const openTextIndex = once(async () => {
  const { createTextIndex } = await import('./textIndex');
  return createTextIndex();
});

function isAdult(): boolean {
  const { caller } = getApp() as EmbeddedApp;
  return mayConfirmAge(readPolicyUser(caller && documentStore.get(`users/${caller.uid}`)?.data));
}

async function answer(request: SearchRequest): Promise<SearchAnswer> {
  const {
    query,
    filters = '',
    optionalFilters = [],
    page = 0,
    hitsPerPage = 20,
    clickAnalytics,
    attributesToRetrieve,
  } = request;
  if (request.indexName !== 'sessionCharacters') throw new Error(`Index ${request.indexName} does not exist`);
  const passes = readFilters(filters);
  const wishes = optionalFilters.map(readFilters);
  const countWishes = (record: Fields) => wishes.filter((fits) => fits(record)).length;
  const texts = query.trim() ? await openTextIndex() : null;

  const records = await loading(readRecords);
  texts?.hold(records);
  const fits = texts?.find(query, isAdult());
  const fitOf = ({ objectID }: Fields) => fits?.get(objectID as string) ?? { level: 0, worth: 0 };
  const found = [...records.values()]
    .filter((record) => (!fits || fits.has(record.objectID as string)) && passes(record))
    .sort((a, b) => {
      const [one, other] = [fitOf(a), fitOf(b)];
      return (
        one.level - other.level ||
        countWishes(b) - countWishes(a) ||
        other.worth - one.worth ||
        byPleasure(a, b)
      );
    });
  return {
    hits: found
      .slice(page * hitsPerPage, (page + 1) * hitsPerPage)
      .map((record) => answerWith(record, attributesToRetrieve)),
    nbHits: found.length,
    page,
    nbPages: Math.ceil(found.length / hitsPerPage),
    queryID: clickAnalytics ? randomId() : undefined,
  };
}

/** The search service over the public characters that this device knows. */
export const search: Search = async (requests) => {
  await readyFor(getApp() as EmbeddedApp, CHARACTERS);
  return { results: await Promise.all(requests.map(answer)) };
};
