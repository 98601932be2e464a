import type * as Phone from './storePage';

/** In a browser the newest version comes with the page. */
export const openStorePage: typeof Phone.openStorePage = () => window.location.reload();
