import { fail, keep, LEASE, MOST_TRIES, succeed, take, timeUntil, type StoredJob } from '../functions/jobs';
import { documentStore } from './documents/store';
import { findFunction, server } from './server';

/** Whoever works longer than this hangs, and loses the job. */
const LONGEST = 15 * 60_000;
const DAY = 24 * 60 * 60_000;

let timer: ReturnType<typeof setTimeout> | undefined;

/** Takes up what is due and waits for what comes next, if there is anything. */
export function followJobs(): void {
  clearTimeout(timer);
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
  const job = await server.change((change) => take(change, id));
  if (!job) return;
  const { work, failed } = findFunction('jobs', job.name)!;
  const change = (end: (...given: Parameters<typeof keep>) => void) =>
    server.change((made) => end(made, id, job));
  const lease = setInterval(() => change(keep).catch(() => {}), LEASE / 3);
  const limit = setTimeout(() => clearInterval(lease), LONGEST);
  try {
    // It has closed every page that took it up.
    if (job.tries > MOST_TRIES) throw new Error('JOB_ABANDONED');
    const effect = await work(job.data, { server });
    await change((...ours) => succeed(...ours, effect));
  } catch (error) {
    console.error(`${job.name} failed`, error);
    await change((...ours) => fail(...ours, failed, error));
  } finally {
    clearInterval(lease);
    clearTimeout(limit);
  }
}
