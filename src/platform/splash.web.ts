import { useLayoutEffect } from 'react';

import type * as Phone from './splash';

// The page itself holds the picture, so that it is there before the app is.
export const keepSplash: typeof Phone.keepSplash = () => {};
export const hideSplash: typeof Phone.hideSplash = () => {
  document.getElementById('launch')!.hidden = true;
};
export const isSplashHidden: typeof Phone.isSplashHidden = () => !!document.getElementById('launch')!.hidden;

const FADE_MS = 450;

/** Before the page is drawn, which otherwise happens once more for it. */
export const useFadingSplash: typeof Phone.useFadingSplash = () =>
  useLayoutEffect(() => {
    document.getElementById('launch')!.className = 'leaving';
    setTimeout(hideSplash, FADE_MS);
  }, []);
