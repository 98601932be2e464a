import { chooseFile } from './chooseFile';
import type * as Phone from './soundPicker';

export type { SoundFile } from './soundPicker';

export const pickSound: typeof Phone.pickSound = async () => {
  // Not every browser counts the last one among sounds.
  const file = await chooseFile('audio/*,.m4a');
  return file && { address: URL.createObjectURL(file), name: file.name, size: file.size };
};
