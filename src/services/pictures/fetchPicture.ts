import { isKeptAddress, readFileAt } from '@/platform/fileStore';
import { kindOfPicture } from '@/rules/pictures/kind';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';

async function download(address: string, signal: AbortSignal): Promise<Uint8Array> {
  if (isKeptAddress(address)) return readFileAt(address);
  const answer = await fetch(address, { signal });
  if (!answer.ok) throw new Error('common.error.imageGeneration.imageNotFound', { cause: answer.status });
  return new Uint8Array(await answer.arrayBuffer());
}

/** The picture at this address. An error page isn't taken for one, whatever its sender calls it. */
export async function fetchPicture(account: AccountScope, address: string): Promise<Uint8Array> {
  const bytes = await whileCurrent(account, () => download(address, account.signal));
  if (!kindOfPicture(bytes)) throw new Error('common.error.imageGeneration.imageNotFound');
  return bytes;
}
