/** Phones name their own back button in the user's language. */
export const backLink = {};
