/**
 * One store in a database of the browser. The requests of one call are done together or not at all, and their answers
 * come in the same order.
 */
export function browserStore(database: string, name: string) {
  let opened: Promise<IDBDatabase> | undefined;

  function open(): Promise<IDBDatabase> {
    const forget = () => (opened = undefined);
    return new Promise<IDBDatabase>((resolve, reject) => {
      const opening = indexedDB.open(database, 1);
      opening.onupgradeneeded = () => opening.result.createObjectStore(name);
      opening.onsuccess = () => {
        // Some browsers cut the connection while the page sleeps.
        opening.result.onclose = forget;
        resolve(opening.result);
      };
      opening.onerror = () => reject(opening.error);
    }).catch((error) => {
      forget();
      throw error;
    });
  }

  return async <Answers extends unknown[]>(
    mode: IDBTransactionMode,
    work: (store: IDBObjectStore) => IDBRequest[],
  ): Promise<Answers> => {
    const transaction = (await (opened ??= open())).transaction(name, mode);
    const requests = work(transaction.objectStore(name));
    return new Promise((resolve, reject) => {
      transaction.oncomplete = () => resolve(requests.map(({ result }) => result) as Answers);
      transaction.onabort = () => reject(transaction.error);
    });
  };
}

/** A database that is opened when it is needed, and again when the browser has cut the connection. */
export function openDatabase(
  name: string,
  version: number,
  upgrade: (database: IDBDatabase, opening: IDBOpenDBRequest) => void,
) {
  let opened: Promise<IDBDatabase> | undefined;
  const open = () =>
    (opened ??= new Promise<IDBDatabase>((resolve, reject) => {
      const opening = indexedDB.open(name, version);
      opening.onupgradeneeded = () => upgrade(opening.result, opening);
      opening.onerror = () => reject(opening.error);
      opening.onsuccess = () => {
        const database = opening.result;
        database.onclose = () => (opened = undefined);
        // The next version of the app waits until nobody holds the old one.
        database.onversionchange = () => {
          database.close();
          opened = undefined;
        };
        resolve(database);
      };
    }).catch((error) => {
      opened = undefined;
      throw error;
    }));

  return async <T>(work: (database: IDBDatabase) => T): Promise<T> => {
    try {
      return work(await open());
    } catch (error) {
      if ((error as DOMException).name !== 'InvalidStateError') throw error;
      opened = undefined;
      return work(await open());
    }
  };
}
