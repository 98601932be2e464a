import { File, Paths } from 'expo-file-system';

/** The beginning of a PNG of this width, which is all that the app reads of it. */
export function png(width: number, height = width, mark = 0): Uint8Array {
  const bytes = new Uint8Array(32);
  bytes.set([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
  const view = new DataView(bytes.buffer);
  view.setUint32(16, width);
  view.setUint32(20, height);
  bytes[31] = mark;
  return bytes;
}

interface Drawn {
  width: number;
  height: number;
  mark: number;
}

let saved = 0;

function edit(from: Drawn) {
  let now = from;
  const editing = {
    crop({ width, height }: Drawn) {
      now = { ...now, width, height };
      return editing;
    },
    resize({
      width,
      height = Math.round((now.height * width) / now.width),
    }: Partial<Drawn> & { width: number }) {
      now = { ...now, width, height };
      return editing;
    },
    renderAsync: async () => ({
      ...now,
      async saveAsync() {
        const file = new File(Paths.cache, `drawn-${saved++}.png`);
        file.write(png(now.width, now.height, now.mark));
        return { uri: file.uri };
      },
    }),
  };
  return editing;
}

/** In place of the phone's own, for pictures that `png` has made. */
export const manipulator = {
  SaveFormat: { PNG: 'png', JPEG: 'jpeg' },
  ImageManipulator: {
    manipulate(picture: string | Drawn) {
      if (typeof picture !== 'string') return edit(picture);
      const bytes = new File(picture).bytesSync();
      const view = new DataView(bytes.buffer, bytes.byteOffset);
      return edit({ width: view.getUint32(16), height: view.getUint32(20), mark: bytes[31]! });
    },
  },
};
