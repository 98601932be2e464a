import { deviceStorage } from '@/platform/deviceStorage';
import { secureText } from '@/platform/secureStore';

import { assertCurrent, type AccountScope } from '../accountScope';
import { demand, orUnavailable } from './failure';
import { parseMigrationJournal, type AuthMigrationJournal } from './records';

const AUTH_MIGRATION_SECURE_KEY = 'kovani.auth-migration.v1.pending';
export const AUTH_MIGRATION_MARKER = 'kovani:auth-migration:v1:present';

/** The device's one transfer. A mark beside it spares every start the look into the secure store. */
export class AuthMigrationSecureJournalRepository {
  constructor(
    private readonly secure = secureText('kovani.auth-migration.v1', AUTH_MIGRATION_SECURE_KEY),
    private readonly marks: Pick<typeof deviceStorage, 'getItem' | 'setItem'> = deviceStorage,
  ) {}

  async read(account: AccountScope): Promise<AuthMigrationJournal | undefined> {
    return orUnavailable(account, async () => {
      const mark = await this.marks.getItem(AUTH_MIGRATION_MARKER);
      assertCurrent(account);
      if (mark === null) return undefined;
      demand(mark === '1', 'CORRUPT');
      const text = await this.secure.read();
      return parseMigrationJournal(parseJson(text));
    });
  }

  async save(account: AccountScope, journal: AuthMigrationJournal): Promise<void> {
    const text = JSON.stringify(parseMigrationJournal(journal));
    await orUnavailable(account, async () => {
      await this.secure.write(text);
      assertCurrent(account);
      // Last, so that there is a journal wherever there is a mark.
      await this.marks.setItem(AUTH_MIGRATION_MARKER, '1');
    });
  }
}

function parseJson(text: string | null): unknown {
  try {
    return JSON.parse(text ?? '');
  } catch {
    return undefined;
  }
}
