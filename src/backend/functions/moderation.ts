import type { ModerationFunctions } from '@/rules/characters/functions';

import { FunctionError, requireCaller, type FunctionArea } from './types';

/** What an administrator does to somebody's character; the owner can't undo it. */
const ACTIONS = {
  delete: { isDeleted: true },
  unpublish: { isPublic: false, hiddenFromHome: true },
};

export const moderation: FunctionArea<ModerationFunctions> = {
  callable: {
    onCallAdminModerateSessionCharacter({ sessionId, action }, call) {
      const { uid } = requireCaller(call);
      return call.server.change(({ documents }) => {
        if (documents.get(`admins/${uid}`)?.role !== 'admin') {
          throw new FunctionError('permission-denied', 'NOT_AN_ADMINISTRATOR');
        }
        if (
          typeof sessionId !== 'string' ||
          !/^[^/]+$/.test(sessionId) ||
          !Object.hasOwn(ACTIONS, String(action))
        ) {
          throw new FunctionError('invalid-argument', 'BAD_MODERATION');
        }
        const place = `sessionCharacters/${sessionId}`;
        if (!documents.get(place)) throw new FunctionError('not-found', 'NO_SUCH_CHARACTER');
        documents.merge(place, { ...ACTIONS[action as keyof typeof ACTIONS], updatedAt: call.server.now() });
        return null;
      });
    },
  },
};
