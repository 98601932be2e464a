import { once } from './once';

/** Loaded anew more often, a page that loses its databases at every start could not even say so. */
const SHORTEST_VISIT_MS = 5000;

let isLost = false;

/**
 * A database that was closed from outside may be empty by now, and some browsers open none again for the same page.
 * Loaded anew, the page finds what there is.
 */
function beginAnew(): void {
  if (isLost) return;
  isLost = true;
  setTimeout(() => location.reload(), Math.max(0, SHORTEST_VISIT_MS - performance.now()));
}

/** A database of the browser, opened when it is first needed. */
export function openDatabase(
  name: string,
  version: number,
  upgrade: (database: IDBDatabase, opening: IDBOpenDBRequest) => void,
) {
  const open = once(
    () =>
      new Promise<IDBDatabase>((resolve, reject) => {
        const opening = indexedDB.open(name, version);
        opening.onupgradeneeded = () => upgrade(opening.result, opening);
        opening.onerror = () => reject(opening.error);
        opening.onsuccess = () => {
          const database = opening.result;
          database.onclose = beginAnew;
          // The next version of the app waits until nobody holds the old one, and so does who deletes it.
          database.onversionchange = () => {
            database.close();
            beginAnew();
          };
          resolve(database);
        };
      }),
  );

  return async <T>(work: (database: IDBDatabase) => T): Promise<T> => {
    const database = await open();
    try {
      return work(database);
    } catch (error) {
      // Not every browser tells of it before.
      if ((error as DOMException).name === 'InvalidStateError') beginAnew();
      throw error;
    }
  };
}

/** There while the page is going away, until it comes back after all. */
let leaving: Promise<void> | undefined;
addEventListener('pagehide', () => {
  leaving = new Promise((resolve) => addEventListener('pageshow', () => resolve(), { once: true }));
  void leaving.then(() => (leaving = undefined));
});

/** All of it is on the disk, or nothing. What a page breaks off by going away is no failure. */
export function finished(transaction: IDBTransaction): Promise<void> {
  return new Promise((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onabort = async () => {
      await leaving;
      reject(transaction.error ?? new Error('The transaction was broken off'));
    };
  });
}

/** One store of a database. The requests of one call are done together, and their answers come in the same order. */
export function browserStore(name: string, storeName: string) {
  const open = openDatabase(name, 1, (database) => database.createObjectStore(storeName));
  return async <Answers extends unknown[]>(
    mode: IDBTransactionMode,
    work: (store: IDBObjectStore) => IDBRequest[],
  ): Promise<Answers> => {
    const transaction = await open((database) => database.transaction(storeName, mode));
    const requests = work(transaction.objectStore(storeName));
    await finished(transaction);
    return requests.map(({ result }) => result) as Answers;
  };
}
