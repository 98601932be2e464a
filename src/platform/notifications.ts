/** Not at the start of the app, which needs neither. */
const library = () => require('expo-notifications') as typeof import('expo-notifications');
const device = () => require('expo-device') as typeof import('expo-device');

/** Where a push reaches this installation. */
export interface PushAddress {
  token: string;
  deviceInfo: string;
}

/** Whether anybody can send pushes here: the embedded back end can't. */
export const canNotify = (): boolean => process.env.EXPO_PUBLIC_BACKEND === 'firebase';

export async function mayNotify(): Promise<boolean> {
  return (await library().getPermissionsAsync()).status === 'granted';
}

/** Asks the user, or answers at once when the system will not ask again. */
export async function askToNotify(): Promise<boolean> {
  return (await library().requestPermissionsAsync()).status === 'granted';
}

/** Null where nobody sends pushes. */
export async function getPushAddress(): Promise<PushAddress | null> {
  if (!canNotify()) return null;
  // The system's own token is the one that the attribution service knows too.
  const { data: token } = await library().getDevicePushTokenAsync();
  const { osName, osVersion } = device();
  return { token, deviceInfo: `${osName ?? 'Unknown'} ${osVersion ?? 'Unknown'}` };
}

export async function setBadge(count: number): Promise<void> {
  await library().setBadgeCountAsync(count);
}
