import { changedFields, isSame, layChanges } from '@/rules/shared/changes';
import { isRecord } from '@/rules/shared/values';
import type { AccountScope } from '@/services/account/accountScope';
import { perAccount } from '@/services/account/perAccount';

import { keepText, type KeptText } from './keptText';
import { logger } from './logger';

/** What a form holds at the moment in which it is saved. */
export interface FormContent<T> {
  value: T;
  /** The changed fields alone; undefined for what was taken away. */
  changes: Partial<T>;
  /** The changes over what is stored by now. */
  over: (stored: T) => T;
}

/** What a form holds: what is stored, with the user's changes over it. */
export interface Draft<T extends object> {
  subscribe: (listener: () => void) => () => void;
  read: () => T;
  /** Some fields, or what a function makes of the newest ones. */
  write: (changes: Partial<T> | ((now: T) => Partial<T>)) => void;
  hasChanges: () => boolean;
  /** Back to what is stored. The device forgets the changes too. */
  reset: () => void;
  /** What is changed while the work goes on stays a change, as everything does when it fails. */
  save: <Result>(work: (content: FormContent<T>) => Promise<Result>) => Promise<Result>;
  /** Another version of what is stored shows wherever the user has changed nothing. */
  follow: (stored: T) => void;
  /** When what the device has kept is there too. */
  ready: Promise<void>;
}

export function createDraft<T extends object>(stored: T, device?: KeptText): Draft<T> {
  const listeners = new Set<() => void>();
  /** What counts as stored, and what is shown. */
  let [base, value] = [stored, stored];
  /** What was last said to be stored. After a save that is behind for a while. */
  let told = stored;
  let saves = 0;

  const hasChanges = () => !isSame(base, value);

  function set(next: { base?: T; value: T }): void {
    ({ base = base, value } = next);
    device?.keep(hasChanges() ? JSON.stringify({ base, value }) : '');
    listeners.forEach((listener) => listener());
  }

  const follow = (next: T) => set({ base: next, value: layChanges(base, value, next) });

  /** What the device has kept, over what is stored by now. */
  function restore(text: string): T {
    if (!text) return base;
    const kept = JSON.parse(text);
    if (!isRecord(kept.base) || !isRecord(kept.value)) throw new Error('damaged');
    return layChanges<T>(kept.base as T, kept.value as T, base);
  }

  device?.follow((text) => {
    try {
      value = restore(text);
      // That tab keeps it: each would answer the other without end.
      listeners.forEach((listener) => listener());
    } catch (error) {
      logger.warn('DRAFT_UNREADABLE', error);
    }
  });

  return {
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    read: () => value,
    write: (changes) =>
      set({ value: { ...value, ...(typeof changes === 'function' ? changes(value) : changes) } }),
    hasChanges,
    reset: () => set({ value: base }),
    async save(work) {
      const [before, saved, known] = [base, value, told];
      saves++;
      try {
        const result = await work({
          value: saved,
          changes: changedFields(before, saved),
          over: (other) => layChanges(before, saved, other),
        });
        // What has come meanwhile may say in the back end's words what was saved.
        const now = told === known ? saved : layChanges(before, told, saved);
        set({ base: now, value: layChanges(saved, value, now) });
        return result;
      } catch (error) {
        if (told !== known) follow(told);
        throw error;
      } finally {
        saves--;
      }
    },
    follow(next) {
      if (isSame(next, told)) return;
      told = next;
      // Else what is being typed back to the old value would pass for untouched.
      if (!saves) follow(next);
    },
    ready: (device?.restored ?? Promise.resolve('')).then((text) => {
      if (!text) return;
      try {
        set({ value: layChanges(base, value, restore(text)) });
      } catch (error) {
        logger.warn('DRAFT_UNREADABLE', error);
      }
    }),
  };
}

const draftPerAccount = perAccount<Draft<any>>();

/** The one draft of this name that the device keeps for an account. It outlives its screens. */
export const keptDraft = <T extends object>(account: AccountScope, name: string, stored: T): Draft<T> =>
  draftPerAccount(account, name, () => {
    const place = [account.userId, name].map(encodeURIComponent).join(':');
    return createDraft(stored, keepText(`kovani:draft:v1:${place}`));
  });
