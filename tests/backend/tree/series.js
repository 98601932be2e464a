/** Values that the database must refuse; they have no form in JSON. */
const UNFIT = [
  undefined,
  NaN,
  Infinity,
  { a: { b: undefined } },
  { 'a.b': 1 },
  { $a: 1 },
  { 'a/b': 1 },
  { '': 1 },
];

const CHILD_EVENTS = ['onChildAdded', 'onChildChanged', 'onChildMoved', 'onChildRemoved'];

/** Performs the same operations with any side's functions, and gives what reads, listeners and refusals showed. */
function perform(sdk, database, operations) {
  const seen = {};
  const stops = [];
  const note = (name, ...what) => (seen[name] ??= []).push(what);
  const describe = (snapshot) => {
    const keys = [];
    snapshot.forEach((child) => void keys.push(child.key));
    const value = snapshot.val();
    return [snapshot.key, snapshot.exists(), snapshot.size, keys, value, Object.keys(value ?? {})];
  };
  const ask = ({ path, parts }) =>
    sdk.query(sdk.ref(database, path), ...parts.map(([name, ...rest]) => sdk[name](...rest)));

  const run = {
    set: ({ path, value }) => void sdk.set(sdk.ref(database, path), value),
    setUnfit: ({ path, index }) => void sdk.set(sdk.ref(database, path), UNFIT[index % UNFIT.length]),
    update: ({ path, value }) => void sdk.update(sdk.ref(database, path), value),
    transaction: ({ path, by }) =>
      void sdk.runTransaction(sdk.ref(database, path), (value) => {
        note('transaction', value);
        return by === 0 ? undefined : { was: value, by };
      }),
    read: (operation, name) => {
      sdk.onValue(ask(operation), (snapshot) => note(name, ...describe(snapshot)))();
    },
    listen: (operation, name) => {
      const query = ask(operation);
      stops.push(sdk.onValue(query, (snapshot) => note(name, ...describe(snapshot))));
      for (const type of CHILD_EVENTS) {
        const hear = (child, previousKey) => note(name, type, previousKey ?? null, child.key, child.val());
        stops.push(sdk[type](query, hear));
      }
    },
  };
  operations.forEach((operation, index) => {
    try {
      run[operation.do](operation, `${index} ${operation.do}`);
    } catch {
      note('refused', index);
    }
  });
  stops.forEach((stop) => stop());
  // As text: gaps in lists are the same on both sides then.
  return JSON.parse(JSON.stringify(seen));
}

module.exports = { perform };

// Run by itself, this file answers with the genuine SDK, cut off from the network.
if (require.main === module) {
  const { initializeApp } = require('firebase/app');
  const sdk = require('firebase/database');
  const app = initializeApp({
    projectId: 'demo',
    apiKey: 'demo',
    databaseURL: 'http://127.0.0.1:9/?ns=demo',
  });
  const database = sdk.getDatabase(app);
  sdk.goOffline(database);
  // What the SDK has written itself it knows without a server.
  void sdk.set(sdk.ref(database), { known: true });
  const operations = JSON.parse(require('node:fs').readFileSync(0, 'utf8'));
  process.stdout.write(JSON.stringify(perform(sdk, database, operations)), () => process.exit());
}
