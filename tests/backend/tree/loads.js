// A load for a realtime tree, timed in milliseconds. The measurement does this with the embedded engine; started by
// itself, this file does it with the genuine SDK, cut off from the network.

const HOME = 'users/ann/chatSessionMeta';
const CHILDREN = 1_000;
const UPDATES = 1_000;
const RUNS = 9;

const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

async function measure(sdk, database) {
  const { limitToLast, onValue, orderByChild, query, ref, set } = sdk;
  const children = Array.from({ length: CHILDREN }, (_, number) => [
    `session_${number}`,
    {
      lastUpdated: number,
      summary: `Chat ${number}`,
      metadata: { settings: { name: `Friend ${number}`, tags: ['kind'] } },
    },
  ]);
  void set(ref(database, HOME), Object.fromEntries(children));

  let updates = 0;
  onValue(query(ref(database, HOME), orderByChild('lastUpdated'), limitToLast(50)), (snapshot) => {
    updates += Object.keys(snapshot.val()).length / 50;
  });
  const times = [];
  for (let run = 1; run <= RUNS; run++) {
    updates = 0;
    const start = performance.now();
    for (let number = 1; number <= UPDATES; number++) {
      const place = ref(database, `${HOME}/session_${(number * 7919) % CHILDREN}/lastUpdated`);
      void set(place, run * CHILDREN + number);
    }
    times.push(performance.now() - start);
    if (updates !== UPDATES) throw new Error(`${updates} of ${UPDATES} updates were heard`);
    // What else the writes have set going is not to disturb the next run.
    await new Promise((done) => setTimeout(done, 50));
  }
  return { '1,000 live updates of 1,000 children': median(times) };
}

async function measureSdk() {
  const sdk = require('firebase/database');
  const settings = { projectId: 'demo', apiKey: 'demo', databaseURL: 'http://127.0.0.1:9/?ns=demo' };
  const database = sdk.getDatabase(require('firebase/app').initializeApp(settings));
  sdk.goOffline(database);
  return measure(sdk, database);
}

if (require.main === module) {
  void measureSdk().then((times) => process.stdout.write(JSON.stringify(times), () => process.exit(0)));
}

module.exports = { measure };
