import { FunctionError, type Server } from '../functions/types';
import { findAccount } from './accounts';
import type { Caller } from './app';
import { server } from './server';

/** What a function works with. It writes nothing more for a caller who has deleted their account meanwhile. */
export function serverFor(caller: Pick<Caller, 'uid'> | null): Server {
  const isGone = () => !!caller && !findAccount(caller.uid);
  const assertThere = () => {
    if (isGone()) throw new FunctionError('unauthenticated', 'ACCOUNT_GONE');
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
      const address = await server.saveFile(...file);
      if (isGone()) await server.deleteFile(file[0]);
      assertThere();
      return address;
    },
  };
}
