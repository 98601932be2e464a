import {
  child,
  endBefore,
  getDatabase,
  limitToLast,
  orderByChild,
  query,
  ref,
  serverTimestamp,
  startAt,
  type DataSnapshot,
} from '@/platform/firebase/database';
import type { ChatInteraction, ChatMessage } from '@/rules/chat/messages';
import {
  toDataInteractions,
  toDomainMessage,
  validateInteractionKey,
  type StoredInteraction,
} from '@/rules/chat/records';
import { toDatabaseValue } from '@/rules/shared/databaseValues';
import { timestampToMillis } from '@/rules/shared/timestamps';
import { isRecord } from '@/rules/shared/values';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';
import { logger } from '@/services/shared/logger';

import { resolveChatPath, resolveSessionMetaPath } from './chatSessionNodes';

const PAGE_SIZE = 20;
const LAST_MESSAGE_LENGTH = 200;
const SUMMARY_LENGTH = 50;

/** Where a record stands in the database's order: by its time, and all numbers before the texts of older records. */
export interface RecordPlace {
  time: number | string | null;
  key: string;
}

export interface ChatMessagePage {
  /** Oldest first. */
  messages: ChatMessage[];
  /** Where the page begins, and the next older one ends; null in a chat without records. */
  start: RecordPlace | null;
  hasMore: boolean;
}

const at = (operation: string) => audited(`services/repositories/ChatMessageRepository:${operation}`);

const recordsOf = ({ userId }: AccountScope, sessionId: string) =>
  ref(getDatabase(), `${resolveChatPath(userId, sessionId)}/interactions`);

const toRecord = ({ key, val }: { key: string; val: unknown }): StoredInteraction | null =>
  isRecord(val) ? { ...(val as unknown as ChatInteraction), interactionKey: key } : null;

const messagesOf = (snapshot: DataSnapshot): ChatMessage[] =>
  toDomainMessage(toRecord({ key: snapshot.key!, val: snapshot.val() }));

const placeOf = (snapshot: DataSnapshot): RecordPlace => ({
  time: snapshot.child('timestamp').val(),
  key: snapshot.key!,
});

async function readPage(
  operation: string,
  account: AccountScope,
  sessionId: string,
  before: RecordPlace | null,
): Promise<ChatMessagePage> {
  const messages: ChatMessage[] = [];
  let start = before;
  let hasMore = true;
  // A page of deleted records shows nothing, and what is new can only be followed from a number on.
  while (hasMore && (!messages.length || typeof start?.time === 'string')) {
    const end = start ? [endBefore(start.time, start.key)] : [];
    // One more than the page tells whether there are others.
    const last = [orderByChild('timestamp'), ...end, limitToLast(PAGE_SIZE + 1)];
    const found = await whileCurrent(account, () =>
      at(operation).get(query(recordsOf(account, sessionId), ...last)),
    );
    const records: DataSnapshot[] = [];
    found.forEach((record) => void records.push(record));
    hasMore = records.length > PAGE_SIZE;
    if (hasMore) records.shift();
    if (records[0]) start = placeOf(records[0]);
    messages.unshift(...records.flatMap(messagesOf));
  }
  return { messages: messages.sort((a, b) => a.timestamp - b.timestamp), start, hasMore };
}

/** Never half of a sign that takes two units. */
const cut = (text: string, length: number) => text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '');

/** What the lists of chats show after these messages. */
function summarize(messages: readonly ChatMessage[], keys: Record<string, string> = {}) {
  const written = messages.filter(({ content }) => content.trim());
  const shown = written.findLast(({ role }) => role === 'assistant') ?? written.at(-1);
  const question = written.find(({ role }) => role === 'user');
  return {
    ...(shown && {
      lastMessage: cut(shown.content, LAST_MESSAGE_LENGTH),
      lastInteractionKey: keys[shown.id] ?? shown.interactionKey,
    }),
    ...(question && { summary: cut(question.content, SUMMARY_LENGTH) }),
  };
}

/** The messages of the chats as they are stored: one record for a message and the reply to it. */
export const chatMessageRepository = {
  fetchInitialMessages: (account: AccountScope, sessionId: string): Promise<ChatMessagePage> =>
    readPage('fetchInitialMessages', account, sessionId, null),

  /** The page that ends where another one begins. */
  fetchOlderMessages: (
    account: AccountScope,
    sessionId: string,
    before: RecordPlace,
  ): Promise<ChatMessagePage> => readPage('fetchOlderMessages', account, sessionId, before),

  /**
   * Tells what the records of a stretch hold, first as they are and then whenever one comes, changes or goes. One that
   * was deleted holds nothing.
   */
  subscribeToNewMessages(
    account: AccountScope,
    sessionId: string,
    { start, end }: { start: RecordPlace | null; end: RecordPlace | null },
    tell: (key: string, messages: ChatMessage[]) => void,
    fail: (error: Error) => void,
  ): () => void {
    const bounds = [
      ...(start ? [startAt(start.time, start.key)] : []),
      ...(end ? [endBefore(end.time, end.key)] : []),
    ];
    const stretch = query(recordsOf(account, sessionId), orderByChild('timestamp'), ...bounds);
    const call = at('subscribeToNewMessages');
    const read = (record: DataSnapshot) => tell(record.key!, messagesOf(record));
    const stops = [
      call.onChildAdded(stretch, read, fail),
      call.onChildChanged(stretch, read),
      call.onChildRemoved(stretch, (record) => tell(record.key!, [])),
    ];
    return () => stops.forEach((stop) => stop());
  },

  /**
   * Stores messages, all or none, and gives the key of the record that holds each. A record is named after its first
   * message: saved again, from wherever, it is found there and stays as it is. Messages that were deleted meanwhile
   * stay so, and have no key.
   */
  async saveMessagesWithKeys(
    account: AccountScope,
    sessionId: string,
    messages: readonly ChatMessage[],
  ): Promise<Record<string, string>> {
    const known = new Map(messages.map(({ id, interactionKey }) => [id, interactionKey]));
    const records = toDataInteractions(messages).map((record) => {
      const ids = [record.userMessageId, record.assistantMessageId].filter((id) => id !== undefined);
      const key = ids.map((id) => known.get(id)).find(Boolean) ?? ids[0];
      return { key: validateInteractionKey(key)!, ids, record };
    });
    if (!records.length) return {};

    const interactions = recordsOf(account, sessionId);
    const newest = query(interactions, orderByChild('timestamp'), limitToLast(1));
    const [last, ...found] = await whileCurrent(account, () =>
      Promise.all(
        [newest, ...records.map(({ key }) => child(interactions, key))].map((place) =>
          at('saveMessages').get(place),
        ),
      ),
    );

    const keys: Record<string, string> = {};
    const changes: Record<string, unknown> = {};
    const session = resolveChatPath(account.userId, sessionId);
    records.forEach(({ key, ids, record }, index) => {
      const stored: ChatInteraction | null = found[index]!.val();
      if (stored?.isDeleted) return;
      ids.forEach((id) => (keys[id] = key));
      // A message may have been stored alone, before there was a reply.
      const isComplete = stored && (stored.assistantMessageId || !record.assistantMessageId);
      if (!isComplete) changes[`${session}/interactions/${key}`] = toDatabaseValue({ ...stored, ...record });
    });

    // What was put off for long doesn't push itself before what was said since.
    let newestTime = 0;
    last!.forEach((record) => void (newestTime = timestampToMillis(placeOf(record).time, 0)));
    const isNewest = records.some(({ record }) => timestampToMillis(record.timestamp) >= newestTime);
    const shown = isNewest ? messages.filter(({ id }) => keys[id]) : [];
    const summary = { lastUpdated: serverTimestamp(), ...summarize(shown, keys) };
    const list = resolveSessionMetaPath(account.userId, sessionId);
    for (const [field, value] of Object.entries(summary)) {
      changes[`${session}/${field}`] = changes[`${list}/${field}`] = value;
    }
    changes[`${session}/updatedAt`] = serverTimestamp();
    await whileCurrent(account, () => at('saveMessages').update(ref(getDatabase()), changes));
    return keys;
  },

  /** Changes single fields of the record that holds the message, and nothing that others write there meanwhile. */
  async updateInteractionLeaf(
    account: AccountScope,
    sessionId: string,
    key: string,
    changes: Partial<ChatInteraction>,
  ): Promise<void> {
    const record = child(recordsOf(account, sessionId), validateInteractionKey(key));
    const { committed, snapshot } = await whileCurrent(account, () =>
      at('updateInteractionLeaf').runTransaction(
        record,
        (stored: ChatInteraction | null) => {
          // What the phone doesn't hold yet looks like nothing; the back end then asks once more.
          if (!stored) return stored;
          return stored.isDeleted && !changes.isDeleted ? undefined : { ...stored, ...changes };
        },
        { applyLocally: false },
      ),
    );
    if (!committed || !snapshot.exists())
      throw new Error('Interaction missing, deleted or identity mismatch');
  },

  /** The record stays, marked as deleted. The lists then show what is `left` of the chat. */
  async deleteMessage(
    account: AccountScope,
    sessionId: string,
    key: string,
    left: readonly ChatMessage[],
  ): Promise<void> {
    await chatMessageRepository.updateInteractionLeaf(account, sessionId, key, { isDeleted: true });
    const session = resolveChatPath(account.userId, sessionId);
    const list = resolveSessionMetaPath(account.userId, sessionId);
    const changes: Record<string, unknown> = { [`${session}/updatedAt`]: serverTimestamp() };
    try {
      const shown = await at('deleteMessage').get(ref(getDatabase(), `${session}/lastInteractionKey`));
      if (shown.val() === key) {
        const last = left.findLast(({ interactionKey }) => interactionKey && interactionKey !== key);
        const exchange = left.filter(({ interactionKey }) => last && interactionKey === last.interactionKey);
        const texts = { summary: null, lastMessage: null, lastInteractionKey: null, ...summarize(exchange) };
        for (const [field, text] of Object.entries(texts)) {
          changes[`${session}/${field}`] = changes[`${list}/${field}`] = text;
        }
      }
      await whileCurrent(account, () => at('deleteMessage').update(ref(getDatabase()), changes));
    } catch (error) {
      // The message itself is deleted.
      logger.warn('CHAT_LISTS_NOT_RENEWED', error);
    }
  },

  /** Empties the chat. Its character, and the session itself, stay. */
  async deleteConversation(account: AccountScope, sessionId: string): Promise<void> {
    const session = resolveChatPath(account.userId, sessionId);
    const list = resolveSessionMetaPath(account.userId, sessionId);
    const texts = ['summary', 'lastMessage', 'lastInteractionKey'];
    const emptied = [
      ...[...texts, 'interactions', 'gameState'].map((field) => `${session}/${field}`),
      ...texts.map((field) => `${list}/${field}`),
    ];
    await whileCurrent(account, () =>
      at('deleteSession').update(ref(getDatabase()), Object.fromEntries(emptied.map((path) => [path, null]))),
    );
  },
};
