import { Slot, useSegments } from 'expo-router';
import { useEffect } from 'react';

import RootLayout from '@/components/shell/RootLayout';
import { opensHome } from '@/platform/screens';
import { hideSplash } from '@/platform/splash';

/** The tabs lie under every screen that is opened from outside. Finding that out takes a browser a moment. */
export const unstable_settings = opensHome() ? {} : { anchor: '(tabs)' };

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
