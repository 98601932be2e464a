/** Tells screen readers how to pronounce the app. Phones know from the system. */
export function setSpokenLanguage(_language: string): void {}
