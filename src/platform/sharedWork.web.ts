import type * as Phone from './sharedWork';

// A page from an address without encryption has none.
const locks = (): LockManager | undefined => navigator.locks;

export const beginWork: typeof Phone.beginWork = (name) => {
  let finish!: () => void;
  const finished = new Promise<void>((resolve) => (finish = resolve));
  void locks()?.request(name, { mode: 'shared' }, () => finished);
  return finish;
};

export const listWork: typeof Phone.listWork = async () => {
  const { held = [] } = (await locks()?.query()) ?? {};
  return new Set(held.map(({ name }) => name!));
};

export const untilWorkDone: typeof Phone.untilWorkDone = async (name) => {
  await locks()?.request(name, () => {});
};
