import { forgetAllFiles, homeAddress } from '@/platform/fileStore';
import { once } from '@/platform/once';
import { clearRecords, loadRecords, saveRecords } from '@/platform/recordStore';

/** Comes before the first record is read, whichever service reads it. */
export const prepareDevice = once(async () => {
  let seen = await loadRecords('device');
  const reset = process.env.EXPO_PUBLIC_BACKEND_RESET;
  if (reset && reset !== seen.get('reset')) {
    await resetBackend();
    seen = new Map();
    await saveRecords([{ area: 'device', key: 'reset', value: reset }]);
  }
  const home = homeAddress();
  const oldHome = seen.get('home');
  if (home === oldHome) return;
  if (oldHome) await moveAddresses(oldHome, home);
  await saveRecords([{ area: 'device', key: 'home', value: home }]);
});

/** Empties the device. What is loaded already stays loaded. */
export async function resetBackend(): Promise<void> {
  await clearRecords();
  await forgetAllFiles();
}

/** Records name files by their full address, which changes when the system moves the app's folder. */
async function moveAddresses(from: string, to: string): Promise<void> {
  for (const area of ['documents', 'tree', 'messages', 'accounts', 'kept']) {
    const affected = [...(await loadRecords(area))].filter(([, text]) => text.includes(from));
    await saveRecords(affected.map(([key, text]) => ({ area, key, value: text.replaceAll(from, to) })));
  }
}
