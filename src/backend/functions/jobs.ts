import { randomId } from '@/platform/randomId';
import { cleanDataForFirebase } from '@/rules/shared/cleanData';

import type { Change, Fields } from '../engine/types';
import { refund } from './points';
import { FunctionError, type Job } from './types';

/** Work that outlives the page that asked for it, as it is stored under `jobs`. */
export interface StoredJob {
  name: string;
  data: Fields;
  /** Whose it is: it goes with their account. */
  userId?: string;
  /** What they paid for it; given back when it fails for good. */
  paymentId?: string;
  every?: number;
  /** When it is to be taken up. Whoever does so moves it on, and has until then. */
  dueAt: number;
  /** How far ahead that was. */
  wait: number;
  /** Since it last succeeded. */
  tries: number;
  holder?: string;
}

interface Plan extends Pick<StoredJob, 'userId' | 'paymentId' | 'every'> {
  /** In milliseconds, as is `every`; 0 for at once. */
  after?: number;
  /** A job of the same id is replaced. What is repeated goes by its name, so that there is one of it. */
  id?: string;
}

/** Whoever does a job says each third of this that they are still there. */
export const LEASE = 20_000;
export const MOST_TRIES = 5;
const FIRST_PAUSE = 5_000;

const placeOf = (id: string) => `jobs/${id}`;
const dueIn = (wait: number) => ({ dueAt: Date.now() + wait, wait });

/** How long a job still has to wait. A clock that was set back meanwhile doesn't put it off. */
export function timeUntil({ dueAt, wait }: StoredJob): number {
  const left = dueAt - Date.now();
  return left > wait ? 0 : left;
}

/** Has the job of this name done, from within the change that calls for it. */
export function schedule({ documents }: Change, name: string, data: Fields, plan: Plan = {}): void {
  const { after = 0, id = plan.every ? name : randomId(), ...rest } = plan;
  const job: StoredJob = { name, data, ...rest, ...dueIn(after), tries: 0 };
  documents.set(placeOf(id), { ...cleanDataForFirebase(job) });
}

const read = ({ documents }: Change, id: string) => documents.get(placeOf(id)) as StoredJob | undefined;

type Effect = Awaited<ReturnType<Job['work']>>;

/** Only one of those who ask gets the job; nobody does before it is due. */
export function take(change: Change, id: string, holder: string): StoredJob | undefined {
  const job = read(change, id);
  if (!job || timeUntil(job) > 0) return undefined;
  const taken = { ...job, ...dueIn(LEASE), tries: job.tries + 1, holder };
  change.documents.set(placeOf(id), taken);
  return taken;
}

const isHeld = (change: Change, id: string, { holder }: StoredJob) => read(change, id)?.holder === holder;

export function keep(change: Change, id: string, job: StoredJob): void {
  if (isHeld(change, id, job)) change.documents.merge(placeOf(id), dueIn(LEASE));
}

/** Whoever held it is gone: others may take it at once. */
export function free(change: Change, id: string, job: StoredJob): void {
  if (isHeld(change, id, job)) change.documents.merge(placeOf(id), dueIn(0));
}

function end({ documents }: Change, id: string, { holder: _holder, ...job }: StoredJob): void {
  if (job.every) documents.set(placeOf(id), { ...job, ...dueIn(job.every), tries: 0 });
  else documents.delete(placeOf(id));
}

/** The effect and the end are one change: whoever comes second, or too late, has none. */
export function succeed(change: Change, id: string, job: StoredJob, effect: Effect): void {
  if (!isHeld(change, id, job)) return;
  end(change, id, job);
  effect?.(change);
}

/** From within the change that makes a job pointless: whoever is at it has done it for nothing. */
export function callOff(change: Change, id: string): void {
  const job = read(change, id);
  if (!job) return;
  change.documents.delete(placeOf(id));
  giveBack(change, job);
}

function giveBack(change: Change, { userId, paymentId }: StoredJob): void {
  if (userId && paymentId) refund(change, userId, paymentId);
}

/** Tries again a little later; a refusal, or the last of many failures, is for good. */
export function fail(
  change: Change,
  id: string,
  job: StoredJob,
  failed: Job['failed'],
  error: unknown,
): void {
  if (!isHeld(change, id, job)) return;
  const isRefusal = error instanceof FunctionError && error.code !== 'unavailable';
  if (!isRefusal && job.tries < MOST_TRIES) {
    const { holder: _holder, ...left } = job;
    change.documents.set(placeOf(id), { ...left, ...dueIn(FIRST_PAUSE * 2 ** job.tries) });
    return;
  }
  end(change, id, job);
  giveBack(change, job);
  failed?.(change, job.data);
}
