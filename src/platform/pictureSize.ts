import { File, Paths } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import { cutOf, type PictureSize } from './pictureCut';
import { randomId } from './randomId';

/** The picture in this size, as a PNG. */
export async function fitPicture(bytes: Uint8Array, size: PictureSize): Promise<Uint8Array> {
  const file = new File(Paths.cache, `${randomId()}.picture`);
  file.write(bytes);
  try {
    const whole = await ImageManipulator.manipulate(file.uri).renderAsync();
    const cut = ImageManipulator.manipulate(whole).crop(cutOf(whole, size));
    const picture = await (await cut.resize(size).renderAsync()).saveAsync({ format: SaveFormat.PNG });
    const made = new File(picture.uri);
    try {
      return await made.bytes();
    } finally {
      made.delete();
    }
  } finally {
    file.delete();
  }
}
