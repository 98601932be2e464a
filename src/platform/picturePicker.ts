import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';

/**
 * Lets the user choose one of the device's pictures and cut a square out of it. It comes as the data address of a
 * JPEG that is as wide as wanted; null when none was chosen.
 */
export async function pickSquarePicture(width = 1024): Promise<string | null> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsEditing: true,
    aspect: [1, 1],
    quality: 0.8,
  });
  const picked = assets?.[0];
  if (!picked) return null;
  const picture = await ImageManipulator.manipulate(picked.uri).resize({ width }).renderAsync();
  const { base64 } = await picture.saveAsync({ base64: true, format: SaveFormat.JPEG, compress: 0.8 });
  if (!base64) throw new Error('PICTURE_WITHOUT_DATA');
  return `data:image/jpeg;base64,${base64}`;
}
