import { deviceStorage } from '@/platform/deviceStorage';
import { currentAccount, type AccountScope } from '@/services/account/accountScope';
import { logger } from '@/services/shared/logger';

/** A message that is still being written. */
export interface DraftContent {
  text: string;
  /** An attached picture, as a data address. */
  picture: string | null;
}

/**
 * What is written in one chat and not sent. It outlives the screen, and its text the app; a picture can be chosen once
 * more, and is too large to be kept at every key press.
 */
export interface ChatDraft {
  subscribe: (listener: () => void) => () => void;
  snapshot: () => DraftContent;
  /** In place of what is written. */
  write: (text: string) => void;
  /** Behind what is written. */
  add: (text: string) => void;
  /** Unless something is written already. */
  suggest: (text: string) => void;
  attach: (picture: string | null) => void;
  /** It is in the chat now. What was written meanwhile stays. */
  release: (sent: DraftContent) => void;
  /** It was refused, and comes before what was written meanwhile. */
  putBack: (refused: DraftContent) => void;
}

const EMPTY: DraftContent = { text: '', picture: null };

const nameOf = ({ userId }: Pick<AccountScope, 'userId'>, sessionId: string) =>
  `kovani:chat-draft:v1:${[userId, sessionId].map(encodeURIComponent).join(':')}`;

const join = (first: string, second: string, between: string) =>
  first.trim() && second.trim() ? first + between + second : first.trim() ? first : second;

export function createDraft(account: Pick<AccountScope, 'userId'>, sessionId: string): ChatDraft {
  const name = nameOf(account, sessionId);
  const listeners = new Set<() => void>();
  let content = EMPTY;
  let kept = '';
  let keeping: Promise<void> | undefined;

  /** While one write is under way, only the last of the next ones matters. */
  async function keepAll(): Promise<void> {
    while (kept !== content.text) {
      const { text } = content;
      kept = text;
      await (text ? deviceStorage.setItem(name, text) : deviceStorage.removeItem(name));
    }
  }

  function keep(): void {
    // On a full disk it is still on the screen.
    keeping ??= keepAll()
      .catch((error) => logger.warn('CHAT_DRAFT_NOT_KEPT', error))
      .finally(() => {
        keeping = undefined;
        if (kept !== content.text) keep();
      });
  }

  function set(changes: Partial<DraftContent>): void {
    content = { ...content, ...changes };
    listeners.forEach((listener) => listener());
    keep();
  }

  const putBack = ({ text, picture }: DraftContent) =>
    set({ text: join(text, content.text, '\n'), picture: content.picture ?? picture });

  const restored = deviceStorage
    .getItem(name)
    .then((text) => {
      kept = text ?? '';
    })
    .catch((error) => logger.warn('CHAT_DRAFT_NOT_RESTORED', error))
    .then(() => {
      keeping = undefined;
      putBack({ text: kept, picture: null });
    });
  keeping = restored;

  return {
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    snapshot: () => content,
    write: (text) => set({ text }),
    add: (text) => set({ text: join(content.text, text, ' ') }),
    suggest: (text) => void restored.then(() => content.text.trim() || set({ text })),
    attach: (picture) => set({ picture }),
    release({ text, picture }) {
      // What is sent has no spaces around it.
      const [written, said] = [content.text.trimStart(), text.trim()];
      const rest = written.startsWith(said) ? written.slice(said.length).trimStart() : content.text;
      set({ text: rest, picture: content.picture === picture ? null : content.picture });
    },
    putBack,
  };
}

const drafts = new WeakMap<AccountScope, Map<string, ChatDraft>>();

/** The one draft of a chat. */
export function draftOf(scope: AccountScope, sessionId: string): ChatDraft {
  // A screen's own scope is over long before the account's.
  const signedIn = currentAccount();
  const account = signedIn?.userId === scope.userId ? signedIn : scope;
  const open = drafts.get(account) ?? new Map<string, ChatDraft>();
  drafts.set(account, open);
  const draft = open.get(sessionId) ?? createDraft(account, sessionId);
  open.set(sessionId, draft);
  return draft;
}

/** For a chat that is deleted. */
export const forgetDraft = (owner: Pick<AccountScope, 'userId'>, sessionId: string): Promise<void> =>
  deviceStorage.removeItem(nameOf(owner, sessionId));
