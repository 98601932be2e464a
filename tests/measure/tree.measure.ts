// Times the embedded realtime tree beside the genuine SDK without a network, and prints one line of JSON:
// { "tree": { "<load>": { "embedded": ms, "genuine": ms } } }
// Run it with: npx jest --testMatch '**/tree.measure.ts'
import { execFileSync } from 'node:child_process';

import { getApp, setCaller } from '@/backend/engine/app';
import * as database from '@/platform/firebase/database';

import { measure } from '../backend/tree/loads';

test('measures the realtime tree', async () => {
  const genuine = JSON.parse(execFileSync('node', [require.resolve('../backend/tree/loads')]).toString());
  setCaller(getApp() as never, { uid: 'ann', provider: 'anonymous', email: null, authTime: 0 });
  const tree = database.getDatabase();
  await database.get(database.ref(tree, 'users/ann'));
  const embedded: Record<string, number> = await measure(database, tree);
  const times = Object.entries(embedded).map(([load, time]) => [
    load,
    { embedded: time, genuine: genuine[load] },
  ]);
  process.stdout.write(`${JSON.stringify({ tree: Object.fromEntries(times) })}\n`);
}, 120_000);
