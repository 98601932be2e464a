const MESSAGE = /^users\/[^/]+\/chatSessions\/[^/]+\/interactions\/[^/]+$/;

/** The area of a record that was kept by an older version of the app, where messages lay among all the rest. */
export const areaNow = (area: string, key: string): string =>
  area === 'tree' && MESSAGE.test(key) ? 'messages' : area;
