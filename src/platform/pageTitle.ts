/** Only a browser shows one. */
export function setPageTitle(_title: string): void {}
