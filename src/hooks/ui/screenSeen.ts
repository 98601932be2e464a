import { createContext, use } from 'react';

/** Given by each screen; what stands outside of all screens is always seen. */
export const ScreenSeenContext = createContext(true);

/**
 * Whether the screen that this stands in is the one that is seen. Sheets and modals lie over all screens, and so rest
 * while their own is covered: whoever goes to earn points finds them again as they were.
 */
export const useIsScreenSeen = (): boolean => use(ScreenSeenContext);
