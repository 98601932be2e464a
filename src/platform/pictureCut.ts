export interface PictureSize {
  width: number;
  /** What is too much is cut off at the edges. Without it the height follows the width. */
  height?: number;
}

/** The part of a picture that has the wanted shape, out of its middle. */
export function cutOf(picture: { width: number; height: number }, { width, height }: PictureSize) {
  const shape = height ? width / height : picture.width / picture.height;
  const cut = {
    width: Math.min(picture.width, Math.round(picture.height * shape)),
    height: Math.min(picture.height, Math.round(picture.width / shape)),
  };
  return {
    ...cut,
    originX: Math.floor((picture.width - cut.width) / 2),
    originY: Math.floor((picture.height - cut.height) / 2),
  };
}
