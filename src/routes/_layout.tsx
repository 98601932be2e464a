import { Slot, useSegments } from 'expo-router';
import { useEffect } from 'react';

import RootLayout from '@/components/shell/RootLayout';
import { hideSplash } from '@/platform/splash';

/** The tabs lie under every screen that is opened from outside. */
export const unstable_settings = { anchor: '(tabs)' };

const hasGallery = process.env.NODE_ENV !== 'production' || process.env.EXPO_PUBLIC_GALLERY === '1';

export default function Root() {
  const isGallery = useSegments()[0] === 'gallery';
  // Without the gallery its address leads home, which needs the app around it.
  return isGallery && hasGallery ? <Gallery /> : <RootLayout />;
}

/** Developers' own: it has its frame, theme and language to itself. */
function Gallery() {
  useEffect(hideSplash, []);
  return <Slot />;
}
