import { loadAhead } from './browserScripts';
import { whenIdle } from './idle';
import type * as Phone from './loadPart';

const RETRY_MS = 2000;
const FIRST_PAGE_MS = 500;

/** In a browser a part is a script of its own. It is asked for however often the connection breaks off meanwhile. */
export const loadPart: typeof Phone.loadPart = <Part>(load: () => Promise<Part>) => {
  const loading: Phone.Loading<Part> = load();
  const isThere = loading._result && !(loading._result instanceof Promise);
  return isThere ? loading : loading.catch((error) => loadAgain(load, error));
};

async function loadAgain<Part>(load: () => Promise<Part>, error: Error): Promise<Part> {
  // A fault in the part itself would only come again.
  if (error.name !== 'AsyncRequireError') throw error;
  console.warn('A part of the app could not be loaded:', error);
  await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
  return loadPart(load);
}

export const prepareParts: typeof Phone.prepareParts = (parts, afterMs = 0) => {
  const timer = setTimeout(async () => {
    for (const load of parts()) await loadAhead(load);
  }, afterMs);
  return () => clearTimeout(timer);
};

export const afterFirstPage: typeof Phone.afterFirstPage = () =>
  new Promise((rested) => whenIdle(rested, FIRST_PAGE_MS));
