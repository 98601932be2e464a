import { Directory, File, Paths } from 'expo-file-system';

import { isOlder } from './age';

/** The folder that the addresses of kept files begin with. An update of the app may move it. */
export const homeAddress = () => Paths.document.uri;

const folder = () => new Directory(Paths.document, 'files');

/** The address under which the app can show or play a kept file. */
export async function fileAddress(name: string): Promise<string> {
  return new File(folder(), name).uri;
}

/** Whether it is the address of a kept file. */
export const isKeptAddress = (address: string): boolean =>
  address === new File(folder(), /[^/]*$/.exec(address)![0] || '-').uri;

export async function keepFile(name: string, bytes: Uint8Array, _contentType: string): Promise<void> {
  folder().create({ intermediates: true, idempotent: true });
  new File(folder(), name).write(bytes);
}

export async function readFile(name: string): Promise<Uint8Array> {
  return new File(folder(), name).bytes();
}

/** Also reads what the phone itself keeps, such as a new recording. */
export const readFileAt = (address: string): Promise<Uint8Array> => new File(address).bytes();

export async function forgetFile(name: string): Promise<void> {
  const file = new File(folder(), name);
  if (file.exists) file.delete();
}

/** Forgets what was kept longer ago than that and is none of the known files. */
export async function forgetStrayFiles(known: Set<string>, age: number): Promise<void> {
  if (!folder().exists) return;
  for (const file of folder().list()) {
    const isStray = file instanceof File && !known.has(file.name);
    if (isStray && isOlder(file.modificationTime ?? 0, age)) file.delete();
  }
}

export async function forgetAllFiles(): Promise<void> {
  if (folder().exists) folder().delete();
}
