import { useLayoutEffect, useState, useSyncExternalStore } from 'react';

import { useAccount } from '@/hooks/account/useAccount';
import { currentAccount, type AccountScope } from '@/services/account/accountScope';
import { createDraft, keptDraft, type Draft } from '@/services/shared/draft';

interface DraftOptions {
  /** The device keeps the changes under this name, for this account, until they are saved or reset. */
  keptAs?: string;
}

/**
 * What a form holds: what is stored, with what the user has changed over it. The form isn't drawn anew when something
 * is typed: each part follows what it shows (`DraftField`, `useDraftValue`). Nothing goes over to another account.
 */
export function useDraft<T extends object>(stored: T, { keptAs }: DraftOptions = {}): Draft<T> {
  // What is typed stays while the account is prepared anew.
  const account = useAccount() ?? currentAccount();
  const [open, setOpen] = useState(() => openDraft(stored, account, keptAs));
  let { draft } = open;
  if (open.account !== account || open.keptAs !== keptAs) {
    const next = openDraft(stored, account, keptAs);
    ({ draft } = next);
    setOpen(next);
  }
  useLayoutEffect(() => draft.follow(stored), [draft, stored]);
  return draft;
}

const openDraft = <T extends object>(stored: T, account: AccountScope | null, keptAs?: string) => ({
  account,
  keptAs,
  draft: account && keptAs ? keptDraft(account, keptAs, stored) : createDraft(stored),
});

/** Some fields of the draft: the same record as long as none of them has changed. */
export function useDraftFields<T extends object, Name extends keyof T>(
  draft: Draft<T>,
  ...names: Name[]
): Pick<T, Name> {
  const [keepSame] = useState(() => {
    let last: Pick<T, Name> | undefined;
    return (now: T) => {
      if (!last || names.some((name) => !Object.is(last![name], now[name]))) {
        last = Object.fromEntries(names.map((name) => [name, now[name]])) as Pick<T, Name>;
      }
      return last;
    };
  });
  return useDraftValue(draft, () => keepSame(draft.read()));
}

/** What the function finds in the draft, which has to be the same value as long as nothing has changed. */
export const useDraftValue = <T extends object, Value>(
  draft: Draft<T>,
  find: (draft: Draft<T>) => Value,
): Value => useSyncExternalStore(draft.subscribe, () => find(draft));
