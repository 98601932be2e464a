import { UserDocumentCache } from '@/services/account/userDocumentCache';

/** The answer in the user's profile. One that can't be read stops nobody: each talk asks again. */
export const readProfileAge = (userId: string): Promise<unknown> =>
  UserDocumentCache.getInstance()
    .getField(userId, 'age')
    .catch(() => undefined);
