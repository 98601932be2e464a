import { isMap } from '../engine/documents/values';
import { isAdultNow } from './judgement';
import { copyForAll } from './publicCopy';
import type { FunctionArea } from './types';

export const characters: FunctionArea = {
  onDocument: {
    async 'sessionCharacters/{id}'({ path, after }, server) {
      const sessionId = path.split('/')[1]!;
      const shown = `publicSessionCharacters/${sessionId}`;
      const copy = await server.read(({ documents }) => documents.get(shown));
      // The makers' own come with their copies, over a hundred of them at a first start.
      if (after?.isOfficial && !after.isDeleted && copy?.updatedAt === after.updatedAt) return;
      await server.change((change) => {
        const { documents } = change;
        const character = documents.get(path);
        if (character?.isPublic === true && !character.isDeleted && isMap(character.settings)) {
          documents.set(shown, copyForAll(sessionId, character, isAdultNow(change, sessionId)));
        } else documents.delete(shown);
      });
    },
  },
};
