/** Not at the start of the app, which doesn't need it. */
const library = () => require('expo-store-review') as typeof import('expo-store-review');

/** Whether the phone can ask its user to rate the app in the store. */
export const canAskForReview = (): Promise<boolean> => library().isAvailableAsync();

/** The phone decides whether it really asks, and tells nobody what comes of it. */
export const askForReview = (): Promise<void> => library().requestReview();
