import { enableScreens } from 'react-native-screens';

import type * as Phone from './screens';

/** Without it hidden tabs would lie under the shown one, where the keyboard and screen readers still find them. */
export const restHiddenScreens: typeof Phone.restHiddenScreens = () => enableScreens();

export const opensHome: typeof Phone.opensHome = () =>
  location.pathname === `${process.env.EXPO_BASE_URL ?? ''}/`;
