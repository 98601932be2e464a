import type { RefCallback } from 'react';
import type { View } from 'react-native';

/** For the content of a dialog, which gets the name of its title. Phones read the title first anyway. */
export const nameDialog: RefCallback<View> | undefined = undefined;
