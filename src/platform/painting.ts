import { PHOTO_WIDTH } from './paintingScript';
import { randomId } from './randomId';

/* A phone has no canvas of its own: a hidden page draws, and is there only as long as somebody waits for it. */

export interface Work {
  id: string;
  /** Of the drawing or the photo. */
  address: string;
  width: number;
  /** That of a photo follows from its width. */
  height?: number;
  settle: (picture: string | undefined) => void;
}

let waiting: readonly Work[] = [];
const listeners = new Set<() => void>();

function change(next: readonly Work[]) {
  waiting = next;
  listeners.forEach((listener) => listener());
}

const LONGEST = 30_000;

/** The picture as base64. */
function ask(work: Pick<Work, 'address' | 'width' | 'height'>): Promise<string> {
  const id = randomId();
  let timer: ReturnType<typeof setTimeout>;
  return new Promise<string>((resolve, reject) => {
    const settle = (picture?: string) =>
      picture ? resolve(picture) : reject(new Error('The page has drawn nothing'));
    timer = setTimeout(settle, LONGEST);
    change([...waiting, { ...work, id, settle }]);
  }).finally(() => {
    clearTimeout(timer);
    change(waiting.filter((one) => one.id !== id));
  });
}

/** For the page alone. */
export const paintingWork = {
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  current: () => waiting,
};

/** The drawing, an SVG, as a PNG of this width and height. */
export async function drawPicture(drawing: string, [width, height]: readonly [number, number]) {
  const address = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(drawing)}`;
  const picture = atob(await ask({ address, width, height }));
  return Uint8Array.from(picture, (sign) => sign.charCodeAt(0));
}

/** A photo turned into a painting, as an address that holds it: inside a drawing no other one is shown. */
export async function paintOver(photo: Uint8Array): Promise<string> {
  let text = '';
  for (let at = 0; at < photo.length; at += 0x8000) {
    text += String.fromCharCode(...photo.subarray(at, at + 0x8000));
  }
  // Whatever type it really has, the page finds out.
  const address = `data:image/jpeg;base64,${btoa(text)}`;
  return `data:image/jpeg;base64,${await ask({ address, width: PHOTO_WIDTH })}`;
}
