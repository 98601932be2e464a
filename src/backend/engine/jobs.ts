import { once } from '@/platform/once';
import { randomId } from '@/platform/randomId';
import { beginWork, listWork } from '@/platform/sharedWork';

import { untilAgreedTo } from '../ai/model';
import {
  fail,
  free,
  keep,
  LEASE,
  MOST_TRIES,
  succeed,
  take,
  timeUntil,
  type StoredJob,
} from '../functions/jobs';
import { documentStore } from './documents/store';
import { findFunction, server } from './server';
import { serverFor } from './serverFor';

/** Whoever works longer than this hangs, and loses the job. */
const LONGEST = 15 * 60_000;
const DAY = 24 * 60 * 60_000;

let timer: ReturnType<typeof setTimeout> | undefined;

const workOf = (holder: string) => `job:${holder}`;

/** What a page was at when it was closed or killed doesn't wait until that page's time is up. */
const freeAbandoned = once(async () => {
  const held = documentStore.list('jobs').filter(({ data }) => data.holder);
  if (!held.length) return;
  const atWork = await listWork();
  const left = held.filter(({ data }) => !atWork.has(workOf(String(data.holder))));
  await server.change((change) =>
    left.forEach(({ id, data }) => free(change, id, data as unknown as StoredJob)),
  );
});

/** Takes up what is due and waits for what comes next, if there is anything. */
export async function followJobs(): Promise<void> {
  await untilAgreedTo();
  clearTimeout(timer);
  freeAbandoned().catch(console.warn);
  const jobs = documentStore
    .list('jobs')
    .map(({ id, data }) => ({ id, job: data as unknown as StoredJob }))
    // What a newer version has scheduled is left to its tabs.
    .filter(({ job }) => findFunction('jobs', job.name));
  const isDue = ({ job }: (typeof jobs)[number]) => timeUntil(job) <= 0;
  jobs.filter(isDue).forEach(({ id }) => perform(id).catch(() => setTimeout(followJobs, LEASE)));
  const waits = jobs.filter((job) => !isDue(job)).map(({ job }) => timeUntil(job));
  if (waits.length) timer = setTimeout(followJobs, Math.min(...waits, DAY));
}

async function perform(id: string): Promise<void> {
  const holder = randomId();
  const finish = beginWork(workOf(holder));
  try {
    const job = await server.change((change) => take(change, id, holder));
    if (job) await work(id, job);
  } finally {
    finish();
  }
}

async function work(id: string, job: StoredJob): Promise<void> {
  const { work, failed } = findFunction('jobs', job.name)!;
  const change = (end: (...given: Parameters<typeof keep>) => void) =>
    server.change((made) => end(made, id, job));
  const lease = setInterval(() => change(keep).catch(() => {}), LEASE / 3);
  const limit = setTimeout(() => clearInterval(lease), LONGEST);
  try {
    // It has closed every page that took it up.
    if (job.tries > MOST_TRIES) throw new Error('JOB_ABANDONED');
    const effect = await work(job.data, { server: serverFor(job.userId ? { uid: job.userId } : null) });
    await change((...ours) => succeed(...ours, effect));
  } catch (error) {
    console.error(`${job.name} failed`, error);
    await change((...ours) => fail(...ours, failed, error));
  } finally {
    clearInterval(lease);
    clearTimeout(limit);
  }
}
