import { Asset } from 'expo-asset';
import { File, Paths } from 'expo-file-system';
import { Image } from 'react-native';

import { operatingSystem } from './operatingSystem';

/**
 * The address of a picture that the app ships with, for records that outlast an update of the app. An update moves
 * the app's folder, and both systems look up an address without a folder in the app itself.
 */
export function shippedPictureAddress(picture: number): string {
  const { uri } = Image.resolveAssetSource(picture) as { uri?: string };
  // Tests bundle no pictures.
  return (uri ?? 'unbundled-picture').replace(/^file:.*?\.app\//, '');
}

/** Whether the address is such a one, which can be shown but not fetched. */
export const isShippedAddress = (address: string): boolean =>
  /^\w[\w./-]*$/.test(address) && !address.includes('..');

/** The picture as a file: iOS has it as one, Android as a resource of this name. */
export async function shippedPictureFile(address: string): Promise<File> {
  if (operatingSystem.platform === 'ios') return new File(Paths.bundle, address);
  const { localUri } = await Asset.fromURI(address).downloadAsync();
  return new File(localUri!);
}
