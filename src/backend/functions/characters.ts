import { isMap } from '../engine/documents/values';
import { isAdultNow } from './judgement';
import { copyForAll } from './publicCopy';
import type { FunctionArea } from './types';

export const characters: FunctionArea = {
  onDocument: {
    'sessionCharacters/{id}': ({ path }, server) =>
      server.change((change) => {
        const { documents } = change;
        const sessionId = path.split('/')[1]!;
        const shown = `publicSessionCharacters/${sessionId}`;
        const character = documents.get(path);
        if (character?.isPublic === true && !character.isDeleted && isMap(character.settings)) {
          documents.set(shown, copyForAll(sessionId, character, isAdultNow(change, sessionId)));
        } else documents.delete(shown);
      }),
  },
};
