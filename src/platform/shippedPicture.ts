import { Image } from 'react-native';

/**
 * The address of a picture that the app ships with, for records that outlast an update of the app. An update moves
 * the app's folder, and both systems look up an address without a folder in the app itself.
 */
export function shippedPictureAddress(picture: number): string {
  const { uri } = Image.resolveAssetSource(picture) as { uri?: string };
  // Tests bundle no pictures.
  return (uri ?? 'unbundled-picture').replace(/^file:.*?\.app\//, '');
}
