import { Redirect } from 'expo-router';
import { lazy } from 'react';

// Left out of the released app, together with all that only it uses.
const Gallery =
  process.env.NODE_ENV !== 'production' || process.env.EXPO_PUBLIC_GALLERY === '1'
    ? lazy(() => import('@/components/gallery/GalleryScreen'))
    : null;

export default function GalleryRoute() {
  return Gallery ? <Gallery /> : <Redirect href="/" />;
}
