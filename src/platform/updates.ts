import { reloadAppAsync } from 'expo';
import { fetchUpdateAsync, reloadAsync, useUpdates } from 'expo-updates';

/** What the update service tells of new versions of the app's scripts. */
export { useUpdates };

export async function fetchUpdate(): Promise<void> {
  await fetchUpdateAsync();
}

/** Restarts the app into what was fetched. */
export const restart = (): Promise<void> => reloadAsync();

/** Begins again with the same version. */
export const startAnew = (): Promise<void> => reloadAppAsync();

/** Makes the next start of this version quicker. A phone has it at hand already. */
export const keepVersion = (): void => {};
