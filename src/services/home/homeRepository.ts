import { getDatabase, limitToLast, orderByChild, query, ref } from '@/platform/firebase/database';
import {
  collection,
  getFirestore,
  orderBy,
  query as ask,
  where,
  type DocumentData,
  type Query,
  type QueryDocumentSnapshot,
} from '@/platform/firebase/firestore';
import { mapCustomCharacterDocument, type CustomCharacter } from '@/rules/characters/customCharacter';
import type { SessionCharacterDocument } from '@/rules/characters/sessionCharacter';
import type { Speaker } from '@/rules/characters/speaker';
import { readHomeSession, type HomeSessionRecord } from '@/rules/home/homeSession';
import { summarizeChat, type LastChats } from '@/rules/home/lastChat';
import { readRelationship, type Relationships } from '@/rules/relationship/relationshipRecord';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';
import { logger } from '@/services/shared/logger';
import { SharedSubscriptions } from '@/services/shared/sharedSubscriptions';
import { withTimeout } from '@/services/shared/withTimeout';
import { getAllSpeakers } from '@/services/speakers/speakerNodes';

/* What the lists of characters know of the user. Home and the list of talks share one live source of each kind. */

/** By speaker. */
export type CustomCharacters = Record<string, CustomCharacter>;

type Open<T> = (account: AccountScope, emit: (value: T) => void, fail: (error: Error) => void) => () => void;

const MOST_CHATS = 50;
const PATIENCE_MS = 8000;

const at = (operation: string) => audited(`services/repositories/HomeRepository:${operation}`);
const ownList = ({ userId }: AccountScope, name: string) => collection(getFirestore(), 'users', userId, name);

/** One live source for everybody who follows or asks. */
function share<T>(open: Open<T>) {
  const subscriptions = new SharedSubscriptions<T>();
  const follow: Open<T> = (account, next, fail) =>
    subscriptions.subscribe(account.userId, (...told) => open(account, ...told), next, fail);

  async function read(account: AccountScope): Promise<T> {
    let stop = () => {};
    const first = new Promise<T>((resolve, reject) => {
      stop = follow(account, resolve, reject);
    });
    try {
      return await whileCurrent(account, () => withTimeout(first, PATIENCE_MS, 'home snapshot'));
    } finally {
      stop();
    }
  }
  return { follow, read };
}

const shareDocuments = <T>(
  operation: string,
  wanted: (account: AccountScope) => Query,
  toValue: (documents: QueryDocumentSnapshot<DocumentData>[]) => T,
) =>
  share<T>((account, emit, fail) =>
    at(operation).onSnapshot(
      wanted(account),
      ({ docs }) => {
        let value: T;
        try {
          value = toValue(docs);
        } catch (error) {
          // Else whoever waits for the first value waits for ever.
          return fail(error as Error);
        }
        emit(value);
      },
      fail,
    ),
  );

export const customCharacters = shareDocuments<CustomCharacters>(
  'customCharacters',
  (account) => ownList(account, 'customCharacters'),
  (found) => Object.fromEntries(found.map((one) => [one.id, mapCustomCharacterDocument(one.id, one.data())])),
);

export const relationships = shareDocuments<Relationships>(
  'relationships',
  (account) => ownList(account, 'relationships'),
  (found) => Object.fromEntries(found.map((one) => [one.id, readRelationship(one.data())])),
);

/** The user's own, the latest change first. */
export const sessionCharacters = shareDocuments<HomeSessionRecord[]>(
  'sessionCharacters',
  ({ userId }) =>
    ask(
      collection(getFirestore(), 'sessionCharacters'),
      where('userId', '==', userId),
      orderBy('updatedAt', 'desc'),
    ),
  (found) =>
    found
      .map((one) => ({ id: one.id, stored: one.data() as SessionCharacterDocument }))
      .filter(({ stored }) => !stored.isDeleted)
      .map(({ id, stored }) => readHomeSession(id, stored)),
);

/** The chats that were used last, at most so many, and whether there may be more. */
export function followLastChats(
  { userId }: AccountScope,
  most: number,
  emit: (chats: LastChats, hasMore: boolean) => void,
  fail: (error: Error) => void,
): () => void {
  const entries = ref(getDatabase(), `users/${userId}/chatSessionMeta`);
  const latest = query(entries, orderByChild('lastUpdated'), limitToLast(most));
  return at('speakerLastChats').onValue(
    latest,
    (found) => {
      const chats: LastChats = {};
      found.forEach((entry) => {
        const summary = summarizeChat(entry.val());
        if (summary) chats[entry.key!] = summary;
      });
      emit(chats, found.size === most);
    },
    fail,
  );
}

export const speakerLastChats = share<LastChats>((account, emit, fail) =>
  followLastChats(account, MOST_CHATS, emit, fail),
);

/** The voices that have rows of their own on Home, which does without them when they can't be read. */
export async function readHomeSpeakers(): Promise<Speaker[]> {
  try {
    return (await getAllSpeakers()).filter(({ engine }) => engine === 'voicevox');
  } catch (error) {
    logger.warn('HOME_SPEAKERS_NOT_READ', error);
    return [];
  }
}
