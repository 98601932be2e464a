import { Linking } from 'react-native';

/** Where the user is led instead. */
let chosen: string | undefined;

/** What the app was opened with, as in "/chat/id?name=value"; "/" when it was nothing. */
export async function firstAddress(): Promise<string> {
  const link = await Linking.getInitialURL().catch(() => null);
  return `/${link?.replace(/^[\w.+-]+:\/*/, '') ?? ''}`;
}

/** Has the router begin there. Call it before that is drawn. */
export function beginAt(address: string): void {
  chosen = address;
}

/** The router's question, once for each start of its. */
export function takeChosenAddress(): string | undefined {
  const address = chosen;
  chosen = undefined;
  return address;
}
