import { resolveDeviceLanguage } from '@/i18n/deviceLanguage';

import type { Server } from '../functions/types';

/** Writes what an area starts with. `from` is the version that the device has already, 0 at first. */
export type Seed = (server: Server, from: number) => void | Promise<void>;

export interface SeedFile {
  /** Raise it to run the seed again on devices that have an older one. */
  version: number;
  load: () => { seed: Seed };
}

/**
 * Every area's first data. An area adds its file here, which is loaded on a first start only:
 * `characters: { version: 1, load: () => require('./characters') }`.
 */
export const seeds: Record<string, SeedFile> = {
  characters: { version: 6, load: () => require('./characters') },
  // A device that changes its language gets the stories of the new one beside the others.
  [`dramas ${resolveDeviceLanguage()}`]: { version: 1, load: () => require('./dramas') },
  gifts: { version: 1, load: () => require('./gifts') },
  speakers: { version: 2, load: () => require('./speakers') },
};
