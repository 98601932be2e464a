import { Slot, useSegments } from 'expo-router';
import { useEffect } from 'react';

import RootLayout from '@/components/shell/RootLayout';
import { hideSplash } from '@/platform/splash';

/** The tabs lie under every screen that is opened from outside. */
export const unstable_settings = { anchor: '(tabs)' };

export default function Root() {
  return useSegments()[0] === 'gallery' ? <Gallery /> : <RootLayout />;
}

/** Developers' own: it has its frame, theme and language to itself. */
function Gallery() {
  useEffect(hideSplash, []);
  return <Slot />;
}
