import { FunctionError, type Server } from '../functions/types';
import { findAccount } from './accounts';
import type { Caller } from './app';
import { server } from './server';

/** What a function works with. It writes nothing more for a caller who has deleted their account meanwhile. */
export function serverFor(caller: Caller | null): Server {
  const assertThere = () => {
    if (caller && !findAccount(caller.uid)) throw new FunctionError('unauthenticated', 'ACCOUNT_GONE');
  };
  return {
    ...server,
    change: (work) =>
      server.change((change) => {
        assertThere();
        return work(change);
      }),
    async saveFile(...file) {
      assertThere();
      return server.saveFile(...file);
    },
  };
}
