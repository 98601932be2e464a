import { Directory, File, Paths } from 'expo-file-system';

/** The folder that the addresses of kept files begin with. An update of the app may move it. */
export const homeAddress = () => Paths.document.uri;

const folder = () => new Directory(Paths.document, 'files');

/** The address under which the app can show or play a kept file. */
export async function fileAddress(name: string): Promise<string> {
  return new File(folder(), name).uri;
}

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

export async function forgetAllFiles(): Promise<void> {
  if (folder().exists) folder().delete();
}
