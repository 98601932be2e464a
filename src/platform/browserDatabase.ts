/**
 * A database of the browser, opened when it is first needed. Some browsers cut the connection while the page sleeps;
 * then it is opened again.
 */
export function openDatabase(
  name: string,
  version: number,
  upgrade: (database: IDBDatabase, opening: IDBOpenDBRequest) => void,
) {
  let opened: Promise<IDBDatabase> | undefined;
  const forget = () => (opened = undefined);
  const open = () =>
    (opened ??= new Promise<IDBDatabase>((resolve, reject) => {
      const opening = indexedDB.open(name, version);
      opening.onupgradeneeded = () => upgrade(opening.result, opening);
      opening.onerror = () => reject(opening.error);
      opening.onsuccess = () => {
        const database = opening.result;
        database.onclose = forget;
        // The next version of the app waits until nobody holds the old one.
        database.onversionchange = ({ newVersion }) => {
          database.close();
          forget();
          // This page can no longer write; the next version can. Without one, somebody is only tidying up.
          if (newVersion) location.reload();
        };
        resolve(database);
      };
    }).catch((error) => {
      forget();
      throw error;
    }));

  return async <T>(work: (database: IDBDatabase) => T): Promise<T> => {
    try {
      return work(await open());
    } catch (error) {
      if ((error as DOMException).name !== 'InvalidStateError') throw error;
      forget();
      return work(await open());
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
