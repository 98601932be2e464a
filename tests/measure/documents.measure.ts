// Times the embedded document database beside the genuine SDK's memory cache, and prints one line of JSON:
// { "documents": { "<load>": { "embedded": ms, "genuine": ms } } }
// Run it with: npx jest --testMatch '**/documents.measure.ts'
import { execFileSync } from 'node:child_process';

import { getApp, setCaller } from '@/backend/engine/app';
import * as firestore from '@/platform/firebase/firestore';

import { measure } from '../backend/documents/loads';
import { put, settle } from '../helpers/backEnd';

test('measures the document database', async () => {
  const genuine = JSON.parse(
    execFileSync('node', [require.resolve('../backend/documents/loads')]).toString(),
  );
  setCaller(getApp() as never, { uid: 'ann', provider: 'anonymous', email: null, authTime: 0 });
  const embedded: Record<string, number> = await measure(firestore, firestore.getFirestore());
  const times = Object.entries(embedded).map(([load, time]) => [
    load,
    { embedded: time, genuine: genuine[load] },
  ]);
  // The loads don't wait until all is on the disk, and the back end's own functions follow then.
  await put('measured/last', {});
  await settle();
  process.stdout.write(`${JSON.stringify({ documents: Object.fromEntries(times) })}\n`);
}, 120_000);
