import { readFileAt } from './fileStore';

interface NamedFile {
  address: string;
  name: string;
  type: string;
}

/** A file of the device as a form sends it. */
export const formFile = async ({ address, name, type }: NamedFile): Promise<Blob> =>
  // A phone reads the file itself while it sends it.
  ({ name, type, bytes: () => readFileAt(address) }) as unknown as Blob;
