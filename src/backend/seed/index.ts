import { resolveDeviceLanguage } from '@/i18n/deviceLanguage';

import type { Server } from '../functions/types';
import versions from './versions.json';

/** Writes what an area starts with, also over an older version of it. */
export type Seed = (server: Server) => void | Promise<void>;

export interface SeedFile {
  /** It follows from what the seed writes: a device that has another one gets the seed again. */
  version: string;
  load: () => { seed: Seed };
}

// A device that changes its language gets the stories of the new one beside the others.
const dramas = `dramas ${resolveDeviceLanguage()}` as const;

/** Every area's first data, loaded where it is missing only. `npm test -- unit seeds --write` writes the versions. */
export const seeds: Record<string, SeedFile> = {
  characters: { version: versions.characters, load: () => require('./characters') },
  [dramas]: { version: versions[dramas], load: () => require('./dramas') },
  gifts: { version: versions.gifts, load: () => require('./gifts') },
  speakers: { version: versions.speakers, load: () => require('./speakers') },
};
