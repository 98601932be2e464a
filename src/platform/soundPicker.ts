import { File } from 'expo-file-system';

import { SAMPLE_TYPES } from '@/rules/voices/voiceClone';

export interface SoundFile {
  address: string;
  /** With its ending, which says what it is: an address may have none. */
  name: string;
  /** In bytes. */
  size: number;
}

/** Android hands on a name without an ending, but knows what the file is. */
const ENDINGS: Record<string, keyof typeof SAMPLE_TYPES> = {
  'audio/wav': 'wav',
  'audio/x-wav': 'wav',
  'audio/mpeg': 'mp3',
  'audio/mp4': 'm4a',
  'audio/x-m4a': 'm4a',
  'audio/m4a': 'm4a',
};

async function pick(): Promise<SoundFile | null> {
  const { result: file } = await File.pickFileAsync({ mimeTypes: ['audio/*'] });
  if (!file) return null;
  const { uri: address, name, size, type } = file;
  const ending = ENDINGS[type];
  const isNamed = !ending || /\.\w+$/.test(name);
  return { address, name: isNamed ? name : `${name}.${ending}`, size };
}

let picking: ReturnType<typeof pick> | undefined;

/** Lets the user choose one of the device's sound files; null when none was chosen. Of two quick taps an iPhone refuses the second. */
export const pickSound = (): Promise<SoundFile | null> =>
  (picking ??= pick().finally(() => (picking = undefined)));
