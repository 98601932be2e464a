import type * as Phone from './spokenLanguage';

export const setSpokenLanguage: typeof Phone.setSpokenLanguage = (language) => {
  document.documentElement.lang = language;
};
