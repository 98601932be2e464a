import { enableFreeze } from 'react-native-screens';

/** Screens that are out of sight aren't drawn anew until they are shown again. */
export const restHiddenScreens = (): void => enableFreeze();

/** Whether the app surely starts at its first screen. */
export const opensHome = (): boolean => false;
