import { chooseFile } from './chooseFile';
import type * as Phone from './picturePicker';

/** A browser has no editor for pictures: the square is cut out of the middle. */
export const pickSquarePicture: typeof Phone.pickSquarePicture = async (width = 1024) => {
  const file = await chooseFile('image/*');
  if (!file) return null;
  const picture = await createImageBitmap(file);
  const side = Math.min(picture.width, picture.height);
  const canvas = Object.assign(document.createElement('canvas'), { width, height: width });
  const pen = canvas.getContext('2d')!;
  // What is see-through would turn black.
  pen.fillStyle = 'white';
  pen.fillRect(0, 0, width, width);
  const [left, top] = [(picture.width - side) / 2, (picture.height - side) / 2];
  pen.drawImage(picture, left, top, side, side, 0, 0, width, width);
  picture.close();
  return canvas.toDataURL('image/jpeg', 0.8);
};
