import { TaskQueue } from '@/rules/shared/taskQueue';

/* What one tab of a browser is doing, for the others to know. A phone runs the app once. */

/** Gives back how to say that it is done; a closed tab is done with everything. */
export const beginWork =
  (_name: string): (() => void) =>
  () => {};

/** For what only one tab may do: null when another one is at it. Gives back how to let it go. */
export const claimWork =
  async (_name: string): Promise<(() => void) | null> =>
  () => {};

const queue = new TaskQueue();

/** For what has to be done one after another, in whatever tab it was begun. */
export const workInTurn = <Result>(name: string, work: () => Promise<Result>): Promise<Result> =>
  queue.run(name, work);

/** The names of all that is being done. */
export const listWork = async (): Promise<Set<string>> => new Set();

/** Comes back when nobody does it any more. */
export const untilWorkDone = async (_name: string): Promise<void> => {};
