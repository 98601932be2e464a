import { isStorageFailure } from '@/platform/storageFailure';

import type { Change } from '../engine/types';
import { FunctionError, type Server } from './types';

interface Made {
  bytes: Uint8Array;
  contentType: string;
}

/**
 * Keeps a picture or film that was ordered, and gives its address. Only the user can make room, so nobody has them wait for
 * another try: the document of the order, where there is one, says what the matter is.
 */
export async function keepMade(
  server: Server,
  path: string,
  { bytes, contentType }: Made,
  order?: string,
): Promise<string> {
  try {
    return await server.saveFile(path, bytes, contentType);
  } catch (error) {
    if (!isStorageFailure(error)) throw error;
    const explain = ({ documents }: Change) => {
      if (order && documents.get(order)) documents.merge(order, { failure: 'common.error.storage' });
    };
    await server.change(explain).catch(() => {});
    throw new FunctionError('resource-exhausted', 'NO_ROOM');
  }
}
