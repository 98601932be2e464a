import type * as Phone from './splash';

// The page itself holds the picture, so that it is there before the app is.
export const keepSplash: typeof Phone.keepSplash = () => {};
export const hideSplash: typeof Phone.hideSplash = () => {
  document.getElementById('launch')!.hidden = true;
};
