// Performs a series of operations on a document database and notes every answer. The test does this with the embedded
// engine; started by itself, this file does it with the genuine SDK: operations in, answers out, as JSON.

/** What JSON can't say stands as { $: name, with: arguments }. */
function revive(api, value) {
  if (Array.isArray(value)) return value.map((one) => revive(api, one));
  if (typeof value !== 'object' || value === null) return value;
  const given = value.with?.map((one) => revive(api, one));
  if (value.$ === 'number') return Number(given[0]);
  if (value.$ === 'undefined') return undefined;
  if (value.$ === 'function') return () => {};
  if (value.$ === 'Timestamp' || value.$ === 'FieldPath') return new api[value.$](...given);
  if (value.$) return api[value.$](...given);
  return Object.fromEntries(Object.entries(value).map(([name, one]) => [name, revive(api, one)]));
}

function plain(api, value) {
  if (typeof value === 'number' && (!Number.isFinite(value) || Object.is(value, -0))) {
    return { $: 'number', with: [Object.is(value, -0) ? '-0' : String(value)] };
  }
  if (value instanceof api.Timestamp) return { $: 'Timestamp', with: [value.seconds, value.nanoseconds] };
  if (Array.isArray(value)) return value.map((one) => plain(api, one));
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, one]) => [name, plain(api, one)]));
}

const pause = (milliseconds) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** `settled` gets the promise of every write. */
async function perform(api, database, operations, settled) {
  const contents = (snapshot) => plain(api, snapshot.data({ serverTimestamps: 'estimate' }) ?? null);
  const change = (target, [kind, path, ...given]) =>
    target[kind](api.doc(database, path), ...given.map((one) => revive(api, one)));
  const single = { set: api.setDoc, update: api.updateDoc, delete: api.deleteDoc };
  const queryOf = async ({ collection, parts, cursor }) => {
    const constraints = parts.map(([name, ...given]) => api[name](...given.map((one) => revive(api, one))));
    const at = cursor && (await api.getDoc(api.doc(database, cursor[1])));
    if (at?.data()) constraints.push(api[cursor[0]](at));
    return api.query(api.collection(database, collection), ...constraints);
  };

  const heard = [];
  const stops = [];
  const actions = {
    write: ({ write }) => void settled(change(single, write)),
    batch({ writes }) {
      const batch = api.writeBatch(database);
      writes.forEach((write) => change(batch, write));
      void settled(batch.commit());
    },
    get: async ({ path }) => contents(await api.getDoc(api.doc(database, path))),
    async query(operation) {
      const found = await api.getDocs(await queryOf(operation));
      return found.docs.map((document) => [document.id, contents(document)]);
    },
    async listen(operation) {
      const events = [];
      const followed = [];
      const next = (snapshot) => {
        const changes = snapshot.docChanges();
        for (const { doc, oldIndex, newIndex } of changes) {
          if (oldIndex >= 0) followed.splice(oldIndex, 1);
          if (newIndex >= 0) followed.splice(newIndex, 0, doc.id);
        }
        events.push({
          changes: changes.map(({ type, doc }) => `${type} ${doc.id}`).sort(),
          followed: [...followed],
          documents: snapshot.docs.map((document) => [document.id, contents(document)]),
        });
      };
      stops.push(api.onSnapshot(await queryOf(operation), next));
      heard.push(events);
    },
  };

  // The clock goes on by a second with every operation, so that everybody stores the same server times.
  const realNow = Date.now;
  let now = 1_700_000_000_000;
  Date.now = () => now;
  const answers = [];
  for (const operation of operations) {
    now += 1000;
    try {
      answers.push((await actions[operation.do](operation)) ?? null);
    } catch (error) {
      answers.push({ refused: error.code });
    }
    // Writes and live queries come to their end a moment later.
    if (operation.do !== 'get' && operation.do !== 'query') await pause(1);
  }
  await pause(50);
  stops.forEach((stop) => stop());
  Date.now = realNow;
  return { answers, heard };
}

async function performOnSdk(operations) {
  const sdk = require('firebase/firestore');
  const app = require('firebase/app').initializeApp({ projectId: 'demo', apiKey: 'demo' });
  const database = sdk.initializeFirestore(app, { localCache: sdk.memoryLocalCache() });
  sdk.setLogLevel('silent');
  await sdk.disableNetwork(database);
  const api = {
    ...sdk,
    // The cache can't tell a missing document from one that it has not seen.
    getDoc: (reference) => sdk.getDocFromCache(reference).catch(() => ({ data: () => undefined })),
    getDocs: sdk.getDocsFromCache,
  };
  // Without a server no write ever settles.
  return perform(api, database, operations, () => {});
}

if (require.main === module) {
  const operations = JSON.parse(require('node:fs').readFileSync(0, 'utf8'));
  void performOnSdk(operations).then((answers) =>
    process.stdout.write(JSON.stringify(answers), () => process.exit(0)),
  );
}

module.exports = { perform };
