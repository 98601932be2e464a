// Two loads for a document database, timed in milliseconds. The measurement does this with the embedded engine; started
// by itself, this file does it with the genuine SDK's memory cache.

const HOME = 'users/ann/customCharacters';
const DOCUMENTS = 10_000;
const UPDATES = 1_000;
const RUNS = 5;

const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

async function timed(work) {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

async function measure(api, database) {
  const { collection, doc, limit, onSnapshot, orderBy, query, updateDoc, where, writeBatch } = api;
  for (let first = 0; first < DOCUMENTS; first += 500) {
    const batch = writeBatch(database);
    for (let number = first; number < first + 500; number++) {
      batch.set(doc(database, HOME, `d${number}`), {
        name: `Character ${number}`,
        isPublic: number % 3 > 0,
        rank: (number * 7919) % DOCUMENTS,
        settings: { voice: `v${number % 5}`, tags: ['kind', `t${number % 4}`] },
      });
    }
    void batch.commit();
  }
  const best = query(
    collection(database, HOME),
    where('isPublic', '==', true),
    orderBy('rank', 'desc'),
    limit(50),
  );
  const read = async () => (await api.getDocs(best)).docs.map((document) => document.data());
  await read();

  const queries = [];
  const updates = [];
  for (let run = 1; run <= RUNS; run++) {
    queries.push(await timed(read));
    let heard;
    const last = DOCUMENTS * run + UPDATES;
    const done = new Promise((resolve) => (heard = resolve));
    let stop;
    await new Promise((ready) => {
      stop = onSnapshot(best, (snapshot) => {
        ready();
        if (snapshot.docs[0].get('rank') === last) heard();
      });
    });
    updates.push(
      await timed(() => {
        for (let number = 1; number <= UPDATES; number++) {
          void updateDoc(doc(database, HOME, `d${number * 3 + 1}`), { rank: DOCUMENTS * run + number });
        }
        return done;
      }),
    );
    stop();
  }
  return { 'query over 10,000 documents': median(queries), '1,000 live updates': median(updates) };
}

async function measureSdk() {
  const sdk = require('firebase/firestore');
  const app = require('firebase/app').initializeApp({ projectId: 'demo', apiKey: 'demo' });
  const database = sdk.initializeFirestore(app, { localCache: sdk.memoryLocalCache() });
  sdk.setLogLevel('silent');
  await sdk.disableNetwork(database);
  return measure({ ...sdk, getDocs: sdk.getDocsFromCache }, database);
}

if (require.main === module) {
  void measureSdk().then((times) => process.stdout.write(JSON.stringify(times), () => process.exit(0)));
}

module.exports = { measure };
