import { deviceStorage } from './deviceStorage';

/** A browser has no safer place than the site's own storage, where it also keeps who is signed in. */
export function secureText(service: string, key: string) {
  const address = `${service}/${key}`;
  return {
    read: (): Promise<string | null> => deviceStorage.getItem(address),
    write: (text: string): Promise<void> => deviceStorage.setItem(address, text),
  };
}
