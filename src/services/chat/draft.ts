import { deviceStorage } from '@/platform/deviceStorage';
import { randomId } from '@/platform/randomId';
import { beginWork, listWork } from '@/platform/sharedWork';
import type { AccountScope } from '@/services/account/accountScope';
import { perAccount } from '@/services/account/perAccount';
import { keepText } from '@/services/shared/keptText';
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

type Owner = Pick<AccountScope, 'userId'>;

/** Older versions kept it under this name alone. Now each tab of a browser adds its own. */
const nameOf = ({ userId }: Owner, sessionId: string) =>
  `kovani:chat-draft:v1:${[userId, sessionId].map(encodeURIComponent).join(':')}`;

const workOf = (tab: string) => `kovani:tab:${tab}`;

let openedTab: string | undefined;
function ownTab(): string {
  if (!openedTab) {
    openedTab = randomId();
    beginWork(workOf(openedTab));
  }
  return openedTab;
}

async function findNames(owner: Owner, sessionId: string): Promise<string[]> {
  const name = nameOf(owner, sessionId);
  return (await deviceStorage.getAllKeys()).filter((key) => key === name || key.startsWith(`${name}:`));
}

/** What was left in tabs that are closed, or in the last run of the app, and where it stands. */
async function findLeft(owner: Owner, sessionId: string): Promise<{ text: string; names: string[] }> {
  const open = await listWork();
  const names = (await findNames(owner, sessionId)).filter((name) => {
    const tab = name.slice(name.lastIndexOf(':') + 1);
    return tab !== ownTab() && !open.has(workOf(tab));
  });
  const texts = await deviceStorage.multiGet(names);
  return { text: texts.reduce((all, [, text]) => join(all, text ?? '', '\n'), ''), names };
}

const join = (first: string, second: string, between: string) =>
  first.trim() && second.trim() ? first + between + second : first.trim() ? first : second;

export function createDraft(account: Owner, sessionId: string): ChatDraft {
  const device = keepText(`${nameOf(account, sessionId)}:${ownTab()}`);
  const listeners = new Set<() => void>();
  let content = EMPTY;

  function set(changes: Partial<DraftContent>): void {
    content = { ...content, ...changes };
    listeners.forEach((listener) => listener());
    device.keep(content.text);
  }

  const putBack = ({ text, picture }: DraftContent) =>
    set({ text: join(text, content.text, '\n'), picture: content.picture ?? picture });

  const restored = device.restored.then(async (own) => {
    const left = await findLeft(account, sessionId).catch((error) => {
      logger.warn('CHAT_DRAFTS_NOT_FOUND', error);
      return { text: '', names: [] };
    });
    putBack({ text: join(left.text, own, '\n'), picture: null });
    await deviceStorage.multiRemove(left.names).catch((error) => logger.warn('CHAT_DRAFT_NOT_MOVED', error));
  });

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

const draftPerAccount = perAccount<ChatDraft>();

/** The one draft of a chat. */
export const draftOf = (account: AccountScope, sessionId: string): ChatDraft =>
  draftPerAccount(account, sessionId, () => createDraft(account, sessionId));

/** For a chat that is deleted. */
export const forgetDraft = async (owner: Owner, sessionId: string): Promise<void> =>
  deviceStorage.multiRemove(await findNames(owner, sessionId));
