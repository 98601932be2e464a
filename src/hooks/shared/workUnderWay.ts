import type { AccountScope } from '@/services/account/accountScope';

/* What actions have under way, by account and name, whichever screens are there. */

interface Work {
  underWay: Set<string>;
  /** Those that came while nobody was there for them. */
  results: Map<string, unknown>;
}

type Take = (result: any) => void;

const works = new WeakMap<AccountScope, Work>();
const listeners = new Set<() => void>();
const takers = new Map<string, Set<Take>>();

function workOf(account: AccountScope): Work {
  const work = works.get(account) ?? { underWay: new Set(), results: new Map() };
  works.set(account, work);
  return work;
}

const tell = () => listeners.forEach((listener) => listener());

export const isUnderWay = (account: AccountScope | null, name: string): boolean =>
  account !== null && workOf(account).underWay.has(name);

export function followWork(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Settles when nothing of this name is under way any more, and whoever is there has its result. */
export const untilDone = (account: AccountScope | null, name: string): Promise<void> =>
  new Promise((resolve) => {
    const look = () => {
      if (isUnderWay(account, name)) return;
      stop();
      resolve();
    };
    const stop = followWork(look);
    look();
  });

/** Gives back how to end it. */
export function beginWork(account: AccountScope, name: string): () => void {
  const { underWay } = workOf(account);
  underWay.add(name);
  tell();
  return () => {
    underWay.delete(name);
    tell();
  };
}

/** To all who are there for it; with nobody there, what is to be kept waits for the next one. */
export function handOver(account: AccountScope, name: string, result: unknown, isKept: boolean): void {
  const there = takers.get(name);
  if (there) [...there].forEach((take) => take(result));
  else if (isKept) workOf(account).results.set(name, result);
}

export function takeResults(account: AccountScope | null, name: string, take: Take): () => void {
  const there = takers.get(name) ?? new Set();
  takers.set(name, there.add(take));
  const results = account && workOf(account).results;
  if (results?.has(name)) {
    const result = results.get(name);
    results.delete(name);
    take(result);
  }
  return () => {
    there.delete(take);
    if (!there.size && takers.get(name) === there) takers.delete(name);
  };
}
