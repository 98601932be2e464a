import { TaskQueue } from '@/rules/shared/taskQueue';

import type * as Phone from './sharedWork';

// A page from an address without encryption has none.
const locks = (): LockManager | undefined => navigator.locks;

export const beginWork: typeof Phone.beginWork = (name) => {
  let finish!: () => void;
  const finished = new Promise<void>((resolve) => (finish = resolve));
  void locks()?.request(name, { mode: 'shared' }, () => finished);
  return finish;
};

export const claimWork: typeof Phone.claimWork = (name) =>
  new Promise((claim) => {
    const free = () => claim(() => {});
    const hold = (lock: Lock | null) => (lock ? new Promise<void>(claim) : claim(null));
    // Where nobody can tell, it is better done twice than never.
    if (locks()) locks()!.request(name, { ifAvailable: true }, hold).catch(free);
    else free();
  });

const queue = new TaskQueue();

export const workInTurn: typeof Phone.workInTurn = (name, work) =>
  locks()?.request(name, work) ?? queue.run(name, work);

export const listWork: typeof Phone.listWork = async () => {
  const { held = [] } = (await locks()?.query()) ?? {};
  return new Set(held.map(({ name }) => name!));
};

export const untilWorkDone: typeof Phone.untilWorkDone = async (name) => {
  await locks()?.request(name, () => {});
};
