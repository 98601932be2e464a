import { cutOf, type PictureSize } from './pictureCut';

/** Drawn and packed beside the page, which would stand still for it. */
const WORK = `const pack = async (picture) => {
  const canvas = new OffscreenCanvas(picture.width, picture.height);
  canvas.getContext('2d').drawImage(picture, 0, 0);
  const file = await canvas.convertToBlob({ type: 'image/png' });
  const bytes = await file.arrayBuffer();
  postMessage(bytes, [bytes]);
};
// The page hears of no promise that fails here.
onmessage = ({ data }) => pack(data).catch((error) => setTimeout(() => { throw error; }));`;

async function packBeside(picture: ImageBitmap): Promise<ArrayBuffer> {
  const script = URL.createObjectURL(new Blob([WORK], { type: 'text/javascript' }));
  const worker = new Worker(script);
  try {
    return await new Promise((resolve, reject) => {
      worker.onmessage = ({ data }) => resolve(data);
      worker.onerror = () => reject(new Error('PICTURE_NOT_PACKED'));
      worker.postMessage(picture, [picture]);
    });
  } finally {
    worker.terminate();
    URL.revokeObjectURL(script);
  }
}

async function packHere(picture: ImageBitmap): Promise<ArrayBuffer> {
  const { width, height } = picture;
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  canvas.getContext('2d')!.drawImage(picture, 0, 0);
  picture.close();
  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/png'));
  if (!file) throw new Error('PICTURE_NOT_PACKED');
  return file.arrayBuffer();
}

export async function fitPicture(bytes: Uint8Array, size: PictureSize): Promise<Uint8Array> {
  const file = new Blob([bytes.slice()]);
  const whole = await createImageBitmap(file);
  const { originX, originY, ...cut } = cutOf(whole, size);
  const height = size.height ?? Math.round((size.width * cut.height) / cut.width);
  const fitted = await createImageBitmap(whole, originX, originY, cut.width, cut.height, {
    resizeWidth: size.width,
    resizeHeight: height,
    resizeQuality: 'high',
  });
  whole.close();
  const packed = typeof OffscreenCanvas === 'undefined' ? packHere(fitted) : packBeside(fitted);
  return new Uint8Array(await packed);
}
