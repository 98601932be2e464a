import { useEffect, useState } from 'react';

import { whenIdle } from '@/platform/idle';

import { HomeSkeleton } from './HomeSkeleton';
import { SpeakerListScreen } from './SpeakerListScreen';

/** A busy device fills Home all the same. */
const LONGEST_PAUSE_MS = 200;

/** The tabs are there for the finger before the device begins with all that fills Home. */
export function HomeScreen() {
  const [isBegun, setBegun] = useState(false);
  useEffect(() => whenIdle(() => setBegun(true), LONGEST_PAUSE_MS), []);
  return isBegun ? <SpeakerListScreen /> : <HomeSkeleton />;
}
