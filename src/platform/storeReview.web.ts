import type * as Phone from './storeReview';

// A page is in no store.
export const canAskForReview: typeof Phone.canAskForReview = async () => false;
export const askForReview: typeof Phone.askForReview = async () => {};
