import { chunkLanguagesForQuery } from '@/constants/languages';
import { collection, documentId, getFirestore, query, where } from '@/platform/firebase/firestore';
import type { SessionCharacterDocument } from '@/rules/characters/sessionCharacter';
import { readHomeSession, type HomeSessionRecord } from '@/rules/home/homeSession';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';
import { isReadable } from '@/services/home/publicCharacters';
import { AsyncReadCache } from '@/services/shared/asyncReadCache';

/** Each by its session; null when it isn't public. */
const known = new AsyncReadCache<HomeSessionRecord | null>(300_000);

export const forgetCommunityCharacters = () => known.clear();

function readCharacter(id: string, stored: SessionCharacterDocument | undefined, { userId }: AccountScope) {
  return stored && isReadable(stored.settings) && !stored.isDeleted && stored.userId !== userId
    ? readHomeSession(id, stored)
    : null;
}

/** The public characters of others among these sessions. */
export async function readCommunityCharacters(
  account: AccountScope,
  sessionIds: readonly string[],
): Promise<HomeSessionRecord[]> {
  const keyOf = (id: string) => `${account.userId} ${id}`;
  const unknown = sessionIds.filter((id) => !known.hasFresh(keyOf(id)));
  // Those that are known now may no longer be so after the others have been read.
  const characters = await Promise.all(
    sessionIds.filter((id) => !unknown.includes(id)).map((id) => known.get(keyOf(id), () => null)),
  );
  for (const some of chunkLanguagesForQuery(unknown)) {
    const wanted = query(
      collection(getFirestore(), 'sessionCharacters'),
      where(documentId(), 'in', some),
      where('isPublic', '==', true),
    );
    // Without a connection the device's own copy may be empty, and nobody would seem to be there.
    const { docs } = await whileCurrent(account, () =>
      audited('TalksDataHelpers.communityCharacters').getDocsFromServer(wanted),
    );
    const found = new Map(docs.map((one) => [one.id, one.data() as SessionCharacterDocument]));
    for (const id of some) {
      const character = readCharacter(id, found.get(id), account);
      known.seed(keyOf(id), character);
      characters.push(character);
    }
  }
  return characters.filter((one) => one !== null);
}
