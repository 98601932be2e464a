import type { ComponentType } from 'react';

/** Stands once in the app's root. A hosted back end needs none: Google and Apple show dialogs of their own. */
export const ProviderAccountChooser: ComponentType =
  process.env.EXPO_PUBLIC_BACKEND === 'firebase'
    ? () => null
    : require('./AccountChooserDialog').AccountChooserDialog;
