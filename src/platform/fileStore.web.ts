import { isOlder } from './age';
import { browserStore } from './browserDatabase';
import { browserWorker, HOME } from './browserWorker';

/** Private tabs of Safari keep no `Blob`. */
interface KeptFile {
  bytes: Uint8Array<ArrayBuffer>;
  type: string;
  keptAt: number;
}

const run = browserStore('kovani-files', 'files');

/** Older versions of the app kept files as they are. */
async function find(name: string): Promise<Blob | undefined> {
  const [file] = await run<[KeptFile | Blob | undefined]>('readonly', (store) => [store.get(name)]);
  return !file || file instanceof Blob ? file : new Blob([file.bytes], { type: file.type });
}

/** The folder that the addresses of kept files begin with. */
export const homeAddress = () => location.origin + HOME;

/**
 * The address under which the app can show or play a kept file. `public/worker.js` answers it; a page that
 * may not run such a worker (neither https nor localhost) gets the file itself as the address.
 */
export async function fileAddress(name: string): Promise<string> {
  const address = `${location.origin}${HOME}kept-files/${name}`;
  if (await browserWorker()) return address;
  const file = await find(name);
  return file ? dataAddress(file) : address;
}

/** Whether it is the address of a kept file. */
export const isKeptAddress = (address: string): boolean =>
  address.startsWith('data:') || address.startsWith(`${location.origin}${HOME}kept-files/`);

export async function keepFile(name: string, bytes: Uint8Array, contentType: string): Promise<void> {
  // A view would take all that lies around it along.
  const file: KeptFile = { bytes: bytes.slice(), type: contentType, keptAt: Date.now() };
  await run('readwrite', (store) => [store.put(file, name)]);
}

export async function readFile(name: string): Promise<Uint8Array> {
  const file = await find(name);
  if (!file) throw new Error('The file is gone');
  return new Uint8Array(await file.arrayBuffer());
}

export async function readFileAt(address: string): Promise<Uint8Array> {
  return new Uint8Array(await (await fetch(address)).arrayBuffer());
}

export async function forgetFile(name: string): Promise<void> {
  await run('readwrite', (store) => [store.delete(name)]);
}

/** Forgets what was kept longer ago than that and is none of the known files. */
export async function forgetStrayFiles(known: Set<string>, age: number): Promise<void> {
  const [names] = await run<[string[]]>('readonly', (store) => [store.getAllKeys()]);
  for (const name of names.filter((one) => !known.has(one))) {
    const [file] = await run<[Partial<KeptFile> | undefined]>('readonly', (store) => [store.get(name)]);
    if (isOlder(file?.keptAt ?? 0, age)) await forgetFile(name);
  }
}

export async function forgetAllFiles(): Promise<void> {
  await run('readwrite', (store) => [store.clear()]);
}

function dataAddress(file: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}
