import type * as Phone from './painting';
import { PAINTING_SCRIPT, PHOTO_WIDTH } from './paintingScript';

/** On the page itself this work would hold up everything else for a tenth of a second, and on a slow phone for more. */
const WORKER = `${PAINTING_SCRIPT}
onmessage = function (event) {
  var bitmap = event.data.bitmap;
  var canvas = new OffscreenCanvas(bitmap.width, bitmap.height);
  var pen = canvas.getContext('2d');
  pen.drawImage(bitmap, 0, 0);
  if (event.data.isPhoto) paintOver(pen, bitmap.width, bitmap.height);
  canvas.convertToBlob(event.data.isPhoto ? { type: 'image/jpeg', quality: 0.94 } : { type: 'image/png' })
    // The page hears of no promise that fails here.
    .then(postMessage, function (error) { setTimeout(function () { throw error; }); });
};`;

function inWorker(bitmap: ImageBitmap, isPhoto: boolean): Promise<Blob> {
  const address = URL.createObjectURL(new Blob([WORKER], { type: 'text/javascript' }));
  const worker = new Worker(address);
  return new Promise<Blob>((resolve, reject) => {
    worker.onmessage = ({ data }) => resolve(data);
    worker.onerror = () => reject(new Error('The picture could not be packed'));
    worker.postMessage({ bitmap, isPhoto }, [bitmap]);
  }).finally(() => {
    worker.terminate();
    URL.revokeObjectURL(address);
  });
}

export const drawPicture: typeof Phone.drawPicture = async (drawing, [width, height]) => {
  const address = URL.createObjectURL(new Blob([drawing], { type: 'image/svg+xml' }));
  try {
    const image = new Image();
    image.src = address;
    await image.decode();
    const bitmap = await createImageBitmap(image, { resizeWidth: width, resizeHeight: height });
    return new Uint8Array(await (await inWorker(bitmap, false)).arrayBuffer());
  } finally {
    URL.revokeObjectURL(address);
  }
};

export const paintOver: typeof Phone.paintOver = async (photo) => {
  const bitmap = await createImageBitmap(new Blob([photo as BlobPart]), {
    resizeWidth: PHOTO_WIDTH,
    resizeQuality: 'high',
  });
  const painted = await inWorker(bitmap, true);
  return new Promise((resolve) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.readAsDataURL(painted);
  });
};
