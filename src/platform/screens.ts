import { enableFreeze } from 'react-native-screens';

/** Screens that are out of sight aren't drawn anew until they are shown again. */
export const restHiddenScreens = (): void => enableFreeze();
