import { tidyRecords } from '@/platform/recordStore';

import { forgetStrays } from './files';

/** Nothing is under way for so long. */
const DAY = 24 * 60 * 60_000;

/** Clears what is left of work that was cut off, and the lists of what was removed. */
export async function tidyUp(): Promise<void> {
  await forgetStrays(DAY);
  await tidyRecords(DAY);
}
