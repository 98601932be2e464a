import { browserStore } from './browserDatabase';
import { browserWorker, HOME } from './browserWorker';

const run = browserStore('kovani-files', 'files');

/** The folder that the addresses of kept files begin with. */
export const homeAddress = () => location.origin + HOME;

/**
 * The address under which the app can show or play a kept file. `public/worker.js` answers it; a page that
 * may not run such a worker (neither https nor localhost) gets the file itself as the address.
 */
export async function fileAddress(name: string): Promise<string> {
  const address = `${location.origin}${HOME}kept-files/${name}`;
  if (await browserWorker()) return address;
  const [file] = await run<[Blob | undefined]>('readonly', (store) => [store.get(name)]);
  return file ? dataAddress(file) : address;
}

export async function keepFile(name: string, bytes: Uint8Array, contentType: string): Promise<void> {
  const file = new Blob([bytes as Uint8Array<ArrayBuffer>], { type: contentType });
  await run('readwrite', (store) => [store.put(file, name)]);
}

export async function readFile(name: string): Promise<Uint8Array> {
  const [file] = await run<[Blob]>('readonly', (store) => [store.get(name)]);
  return new Uint8Array(await file.arrayBuffer());
}

export async function readFileAt(address: string): Promise<Uint8Array> {
  return new Uint8Array(await (await fetch(address)).arrayBuffer());
}

export async function forgetFile(name: string): Promise<void> {
  await run('readwrite', (store) => [store.delete(name)]);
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
