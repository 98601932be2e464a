import { beginWork, listWork, untilWorkDone } from '@/platform/sharedWork';
import type { ChatMessage, ChatMessageMetadata, StoredReplyMetadata } from '@/rules/chat/messages';
import { REPLY_DELAY_MS } from '@/rules/chat/records';
import { TaskQueue } from '@/rules/shared/taskQueue';
import { isOwnerChanged, until, type AccountScope } from '@/services/account/accountScope';
import { perAccount } from '@/services/account/perAccount';
import { UserEngagementService } from '@/services/analytics/userEngagement';
import { logger } from '@/services/shared/logger';
import { withTimeout } from '@/services/shared/withTimeout';

import { chatMessageRepository, type RecordPlace } from './chatMessageRepository';
import { isChatDeleted } from './chatSessionNodes';
import { forgetTurn, forgetTurns, keepTurn, readKeptTurns, type KeptTurn } from './keptTurns';
import { forgetAllVoices } from './keptVoices';

/** A new object at each change, in which what didn't change is the same as before. */
export interface ConversationSnapshot {
  /** Oldest first: the stored ones, those on their way and those that failed, so that no reader has to merge them. */
  messages: readonly ChatMessage[];
  /**
   * The reply that is being shown word by word, as far as it has come. It stands apart, because a long list can't be
   * drawn again for every word.
   */
  revealed: { id: string; text: string } | null;
  /** Empty may mean that nothing has been read yet. */
  isLoading: boolean;
  /** Whether scrolling up can bring more. */
  hasOlder: boolean;
  /** Something is about to be said by itself, as what the dice show: until then nobody writes. */
  isHeld: boolean;
  /** The replies whose voices are being made. */
  awaitedVoices: readonly string[];
  /** Why the records can't be read or followed; what was read before stays. */
  error: Error | null;
}

/**
 * One open chat, and all there is to know about its messages. It follows the stored records, and everything that sends,
 * speaks or gives works on it, so that a late answer finds its message whatever has happened since. It closes when
 * nobody listens and nothing is under way: a turn is finished although its screen is gone.
 */
export interface Conversation {
  /** For React's external-store hook, together with `snapshot`. Gives back how to stop listening. */
  subscribe: (listener: () => void) => () => void;
  snapshot: () => ConversationSnapshot;
  /** The time for a new message: after all others, wherever the phone's clock stands. */
  nextTime: () => number;
  /** Shows messages before they are stored: what the user has just sent must not wait for the back end. */
  add: (...messages: ChatMessage[]) => void;
  /**
   * Changes the message of the moment, never one that the caller has kept. One that is gone stays gone. Metadata is laid
   * over what is there.
   */
  change: (id: string, changes: Partial<ChatMessage>) => void;
  /** Gives back how to let others say something again. */
  hold: () => () => void;
  /** Shows how far a reply has come; null when all of it stands in `messages`. */
  reveal: (revealed: ConversationSnapshot['revealed']) => void;
  /**
   * Keeps a turn on the device, so that neither a closed page nor a lost connection loses it: from the tap with the
   * user's message, and again with the replies as soon as they are there; what isn't said stays as it was. It shows
   * nothing by itself; other tabs see that a reply is awaited.
   */
  keep: (turn: Pick<KeptTurn, 'id'> & Partial<KeptTurn>) => Promise<void>;
  /**
   * Stores a turn. It never fails: what can't be stored now stays on the screen and on the device, and is tried again
   * whole until it is stored, also after a restart.
   */
  saveTurn: (turn: KeptTurn) => Promise<void>;
  /** A turn that isn't stored yet, for sending its message again. */
  keptTurn: (id: string) => KeptTurn | undefined;
  /** One that a closed page, or a change of account, has left without its reply. */
  interruptedTurn: () => KeptTurn | undefined;
  /** Shows that these replies get their voices. Gives back how to say that it is over, whether they have come or not. */
  awaitVoices: (ids: readonly string[]) => () => void;
  /** Adds to a reply what came later, on the screen and in its record, whether that is stored yet or not. */
  addToReply: (id: string, metadata: StoredReplyMetadata) => Promise<void>;
  /**
   * Takes a message away at once, whether it was stored or not; a stored one goes together with the rest of its record.
   * When it can't be deleted it comes back.
   */
  remove: (id: string) => Promise<void>;
  /** Empties the chat for good. */
  clear: () => Promise<void>;
  /** Asked for again while it runs, it reads only once: scrolling asks many times. After a failure it tries again. */
  loadOlder: () => Promise<void>;
}

const NOTHING_READ: ConversationSnapshot = {
  messages: [],
  revealed: null,
  isLoading: true,
  hasOlder: true,
  isHeld: false,
  awaitedVoices: [],
  error: null,
};

/** Another screen of the same chat often follows. */
const GRACE_MS = 10_000;
const FIRST_RETRY_MS = 5_000;
const LONGEST_RETRY_MS = 60_000;

const isReply = ({ role }: ChatMessage) => role === 'assistant';

/** Gifts are thanked for apart. */
function isAnswered({ messages }: KeptTurn): boolean {
  const last = messages.at(-1)!;
  return isReply(last) || !!last.metadata?.isGift;
}

/** Neither answered nor failed. */
const isWaiting = (turn: KeptTurn) => !isAnswered(turn) && turn.messages.at(-1)!.status === 'completed';

/** A reply that this tab waits for. */
const workOf = (id: string) => `kovani:chat-reply:${id}`;

const lookOf = (sessionId: string) => `kovani:chat:${sessionId}`;

/** Whether somebody looks at the chat, in whichever tab. */
export const isChatOpen = async (sessionId: string): Promise<boolean> =>
  (await listWork()).has(lookOf(sessionId));

/** Where a message belongs; a new one is nearly always the newest. */
function insert(messages: readonly ChatMessage[], message: ChatMessage): ChatMessage[] {
  let index = messages.length;
  while (index > 0 && messages[index - 1]!.timestamp > message.timestamp) index--;
  return [...messages.slice(0, index), message, ...messages.slice(index)];
}

const withMetadata = (message: ChatMessage, metadata: ChatMessageMetadata | undefined): ChatMessage =>
  metadata ? { ...message, metadata: { ...message.metadata, ...metadata } } : message;

/** A listed message with what its record says. It keeps its place, and its identity when the record says nothing new. */
function update(listed: ChatMessage, stored: ChatMessage): ChatMessage {
  const { metadata, ...rest } = stored;
  const updated = withMetadata({ ...listed, ...rest, timestamp: listed.timestamp }, metadata);
  return JSON.stringify(updated) === JSON.stringify(listed) ? listed : updated;
}

/** Chats are opened by `conversationOf`; a second one of the same chat stands for another tab, or for the next start. */
export function createConversation(account: AccountScope, sessionId: string): Conversation {
  let state = NOTHING_READ;
  const listeners = new Set<() => void>();
  /** What isn't stored yet, by the id of its first message. */
  const turns = new Map<string, KeptTurn>();
  /** Those of them that are complete and wait to be stored. */
  const due = new Set<string>();
  /** How to tell other tabs that the reply to a message is no longer awaited. */
  const awaited = new Map<string, () => void>();
  /** The records of all messages that were seen: a voice may be ready long after its message has left the list. */
  const keys = new Map<string, string>();
  const removed = new Set<string>();
  const writes = new TaskQueue();
  /** What is read and followed while somebody looks. */
  let look: {
    scope: AccountScope;
    end: AbortController;
    stops: (() => void)[];
    restored: Promise<void>;
    start?: RecordPlace | null;
    reading?: Promise<void>;
  } | null = null;
  let closing: ReturnType<typeof setTimeout> | undefined;
  let retry: ReturnType<typeof setTimeout> | undefined;
  let retryDelay = FIRST_RETRY_MS;

  function set(changes: Partial<ConversationSnapshot>): void {
    const isNew = Object.entries(changes).some(
      ([name, value]) => state[name as keyof typeof state] !== value,
    );
    if (!isNew) return;
    state = { ...state, ...changes };
    [...listeners].forEach((listener) => listener());
  }

  /** Whoever has left finds what was kept till then; a deleted account or chat leaves nothing. */
  const isOver = () => !account.isCurrent() || isChatDeleted(account, sessionId);

  /** One after another, as a message may be deleted while it is being stored. */
  const write = <T>(work: () => Promise<T>) => writes.run('', work);

  function add(...messages: ChatMessage[]): void {
    let all = state.messages;
    for (const message of messages) {
      const isListed = all.some(({ id }) => id === message.id);
      if (!isListed && !removed.has(message.id)) all = insert(all, message);
    }
    set({ messages: all });
  }

  function replace(id: string, renew: (message: ChatMessage) => ChatMessage): void {
    const index = state.messages.findLastIndex((message) => message.id === id);
    if (index < 0) return;
    const message = state.messages[index]!;
    const renewed = renew(message);
    if (renewed === message) return;
    const hasMoved = renewed.timestamp !== message.timestamp;
    set({
      messages: hasMoved
        ? insert(
            state.messages.filter((each) => each !== message),
            renewed,
          )
        : state.messages.map((each) => (each === message ? renewed : each)),
    });
  }

  const change = (id: string, { metadata, ...changes }: Partial<ChatMessage>) =>
    replace(id, (message) => withMetadata({ ...message, ...changes }, metadata));

  function endWait(id: string): void {
    awaited.get(id)?.();
    awaited.delete(id);
  }

  function forget(id: string): Promise<void> {
    turns.delete(id);
    due.delete(id);
    closeSoon();
    return forgetTurn(account, sessionId, id).then(() => endWait(id));
  }

  /** What the character has said first is stored with the first turn. */
  const openingOf = (turn: KeptTurn | undefined) =>
    (turn?.messages ?? state.messages).filter(
      ({ metadata, interactionKey }) => metadata?.isOpeningDialogue && !interactionKey,
    );

  async function keep({ messages: given, ...rest }: Parameters<Conversation['keep']>[0]): Promise<void> {
    if (isOver()) return;
    const before = turns.get(rest.id);
    const known = new Map(before?.messages.map(({ id, metadata }) => [id, metadata]));
    const opening = openingOf(before).filter(({ id }) => !given?.some((message) => message.id === id));
    const messages = (given ? [...opening, ...given] : (before?.messages ?? []))
      // What the user has deleted meanwhile must not come back with the reply to it.
      .filter(({ id }) => !removed.has(id))
      // The sender may not know yet what others have added.
      .map((message) => withMetadata(message, { ...known.get(message.id), ...message.metadata }));
    if (messages.every(({ metadata }) => metadata?.isOpeningDialogue)) return forget(rest.id);
    const turn = { ...before, ...rest, messages };
    turns.set(turn.id, turn);
    if (isWaiting(turn) && !awaited.has(turn.id)) awaited.set(turn.id, beginWork(workOf(turn.id)));
    await keepTurn(account, sessionId, turn);
    if (!isWaiting(turn)) endWait(turn.id);
  }

  async function store(id: string): Promise<void> {
    const turn = turns.get(id);
    if (!turn || isOver()) return;
    try {
      const stored = await chatMessageRepository.saveMessagesWithKeys(account, sessionId, turn.messages);
      Object.entries(stored).forEach(([message, key]) => keys.set(message, key));
      set({
        messages: state.messages.flatMap((message) => {
          if (!turn.messages.some((one) => one.id === message.id)) return message;
          // Without a record it has been deleted on another device.
          const interactionKey = stored[message.id];
          return interactionKey ? { ...message, interactionKey } : [];
        }),
      });
      retryDelay = FIRST_RETRY_MS;
      // More of it may have come meanwhile, which is stored next.
      if (turns.get(id) === turn) await forget(id);
    } catch (error) {
      if (isOwnerChanged(error)) return;
      logger.warn('CHAT_TURN_NOT_STORED', error);
      storeLater();
    }
  }

  function storeLater(): void {
    clearTimeout(retry);
    retry = setTimeout(() => due.forEach((id) => void write(() => store(id))), retryDelay);
    retryDelay = Math.min(retryDelay * 2, LONGEST_RETRY_MS);
  }

  function storeTurn(id: string): Promise<void> {
    due.add(id);
    return write(() => store(id));
  }

  /** What the last run of the app, or another tab, has left unfinished, in place of what was shown of it. */
  async function restore(scope: AccountScope, shown: string[] = []): Promise<void> {
    const work = await listWork();
    const left = await readKeptTurns(account, sessionId).catch((error) => {
      logger.warn('CHAT_TURNS_NOT_RESTORED', error);
      return [];
    });
    if (!scope.isCurrent()) return;
    const isOver = ({ id, interactionKey }: ChatMessage) => !interactionKey && shown.includes(id);
    if (shown.length) set({ messages: state.messages.filter((message) => !isOver(message)) });
    for (const turn of left.filter(({ id }) => !turns.has(id))) {
      const message = turn.messages.find(({ id }) => id === turn.id) ?? turn.messages[0]!;
      if (message.interactionKey || keys.has(message.id)) {
        void forgetTurn(account, sessionId, turn.id);
        continue;
      }
      if (!isAnswered(turn) && work.has(workOf(turn.id))) {
        void waitElsewhere(scope, turn.messages);
        continue;
      }
      turns.set(turn.id, turn);
      add(...turn.messages);
      if (isAnswered(turn)) void storeTurn(turn.id);
    }
  }

  /** Shows a message whose reply another tab waits for, and then what has become of it there. */
  async function waitElsewhere(scope: AccountScope, messages: readonly ChatMessage[]): Promise<void> {
    const message = messages.at(-1)!;
    const dots: ChatMessage = {
      id: `${message.id}_awaited`,
      role: 'assistant',
      content: '',
      timestamp: message.timestamp + REPLY_DELAY_MS,
      status: 'pending',
    };
    if (state.messages.some(({ id }) => id === dots.id)) return;
    add(...messages, dots);
    await untilWorkDone(workOf(message.id));
    const shown = [...messages, dots].map(({ id }) => id);
    if (scope.isCurrent()) await restore(scope, shown);
  }

  /** Takes over what a record holds now. */
  function follow(key: string, stored: ChatMessage[]): void {
    const ids = stored.map(({ id }) => id);
    const isGone = ({ id, interactionKey }: ChatMessage) => interactionKey === key && !ids.includes(id);
    if (state.messages.some(isGone)) set({ messages: state.messages.filter((message) => !isGone(message)) });
    for (const message of stored) {
      keys.set(message.id, key);
      replace(message.id, (listed) => {
        const isPictured = message.metadata?.sceneImageUrl && !listed.metadata?.sceneImageUrl;
        if (isPictured && listed.interactionKey) {
          void UserEngagementService.getInstance().incrementFeatureUsage(account, 'image_generation');
        }
        return update(listed, message);
      });
    }
    add(...stored);
    // Another tab has sent what looked unfinished here.
    const turn = turns.get(ids[0] ?? '');
    if (turn && !due.has(turn.id) && stored.length > turn.messages.length) void forget(turn.id);
  }

  async function readPage(view: NonNullable<typeof look>): Promise<void> {
    const { scope, start: end = null } = view;
    const tell = (error: Error) => {
      const known = state.error?.message === error.message ? state.error : error;
      if (scope.isCurrent()) set({ isLoading: false, error: known });
    };
    try {
      const reading = end
        ? chatMessageRepository.fetchOlderMessages(scope, sessionId, end)
        : chatMessageRepository.fetchInitialMessages(scope, sessionId);
      // Nobody waits for ever; what comes late is welcome.
      if (!end) withTimeout(reading, undefined, 'chat session load').catch(tell);
      const { messages, start, hasMore } = await reading;
      // A chat in which something waits isn't an empty one.
      await view.restored;
      if (!scope.isCurrent()) return;
      const all = new Map(state.messages.map((message) => [message.id, message]));
      for (const message of messages) {
        keys.set(message.id, message.interactionKey!);
        const listed = all.get(message.id);
        if (!removed.has(message.id)) all.set(message.id, listed ? update(listed, message) : message);
      }
      view.start = start;
      set({
        messages: [...all.values()].sort((a, b) => a.timestamp - b.timestamp),
        isLoading: false,
        hasOlder: hasMore,
        error: null,
      });
      view.stops.push(
        chatMessageRepository.subscribeToNewMessages(scope, sessionId, { start, end }, follow, tell),
      );
    } catch (error) {
      tell(error as Error);
      // Older pages are asked for again by scrolling.
      if (end || !scope.isCurrent()) return;
      const again = setTimeout(() => view.start === undefined && void loadOlder(), FIRST_RETRY_MS);
      view.stops.push(() => clearTimeout(again));
    }
  }

  async function loadOlder(): Promise<void> {
    const view = look;
    if (!view || !state.hasOlder) return;
    view.reading ??= readPage(view).finally(() => (view.reading = undefined));
    await view.reading;
  }

  function open(): void {
    clearTimeout(closing);
    if (look || !account.isCurrent()) return;
    const end = new AbortController();
    const scope = until(end.signal, account);
    look = { scope, end, stops: [beginWork(lookOf(sessionId))], restored: restore(scope) };
    void loadOlder();
  }

  function close(): void {
    look?.end.abort();
    look?.stops.forEach((stop) => stop());
    look = null;
    set(NOTHING_READ);
  }

  function closeSoon(): void {
    clearTimeout(closing);
    const isIdle = () => !listeners.size && !turns.size && !state.awaitedVoices.length;
    if (isIdle()) closing = setTimeout(() => isIdle() && close(), GRACE_MS);
  }

  account.signal.addEventListener('abort', () => {
    clearTimeout(closing);
    clearTimeout(retry);
    turns.clear();
    due.clear();
    [...awaited.keys()].forEach(endWait);
    close();
  });

  const turnWith = (id: string) =>
    [...turns.values()].find(({ messages }) => messages.some((message) => message.id === id));

  return {
    subscribe(listener) {
      // The same function may come twice, and leave once.
      const own = () => listener();
      listeners.add(own);
      open();
      return () => {
        listeners.delete(own);
        closeSoon();
      };
    },
    snapshot: () => state,
    nextTime: () => Math.max(Date.now(), (state.messages.at(-1)?.timestamp ?? 0) + REPLY_DELAY_MS + 1),
    add,
    change,
    hold() {
      set({ isHeld: true });
      return () => set({ isHeld: false });
    },
    reveal: (revealed) => set({ revealed }),

    keep,

    async saveTurn(turn) {
      await keep(turn);
      await storeTurn(turn.id);
    },

    keptTurn: (id) => (isOver() ? undefined : turns.get(id)),
    interruptedTurn: () => [...turns.values()].find((turn) => isWaiting(turn) && !awaited.has(turn.id)),

    awaitVoices(ids) {
      set({ awaitedVoices: [...state.awaitedVoices, ...ids] });
      return () => {
        const left = [...state.awaitedVoices];
        ids.forEach((id) => left.includes(id) && left.splice(left.indexOf(id), 1));
        set({ awaitedVoices: left });
        closeSoon();
      };
    },

    async addToReply(id, metadata) {
      change(id, { metadata });
      await write(async () => {
        const turn = turnWith(id);
        const key = keys.get(id);
        if (turn) {
          const messages = turn.messages.map((message) =>
            message.id === id ? withMetadata(message, metadata) : message,
          );
          await keep({ ...turn, messages });
        } else if (key) await chatMessageRepository.updateInteractionLeaf(account, sessionId, key, metadata);
      });
    },

    async remove(id) {
      const before = state.messages;
      removed.add(id);
      set({ messages: before.filter((message) => message.id !== id) });
      try {
        await write(async () => {
          const turn = turnWith(id);
          const key = keys.get(id);
          if (turn) await keep(turn);
          else if (key) await chatMessageRepository.deleteMessage(account, sessionId, key, state.messages);
        });
      } catch (error) {
        removed.delete(id);
        add(...before.filter((message) => message.id === id));
        throw error;
      }
    },

    async clear() {
      await write(async () => {
        await chatMessageRepository.deleteConversation(account, sessionId);
        turns.clear();
        due.clear();
        await Promise.all([forgetTurns(account, sessionId), forgetAllVoices(account, sessionId)]);
        [...awaited.keys()].forEach(endWait);
        if (look) set({ messages: [], revealed: null, hasOlder: false });
      });
    },

    loadOlder,
  };
}

const conversationPerAccount = perAccount<Conversation>();

/** The one conversation of a chat, the same for everybody who works on it. */
export const conversationOf = (scope: AccountScope, sessionId: string): Conversation =>
  conversationPerAccount(scope, sessionId, (account) => createConversation(account, sessionId));
