/* What one tab of a browser is doing, for the others to know. A phone runs the app once. */

/** Gives back how to say that it is done; a closed tab is done with everything. */
export const beginWork =
  (_name: string): (() => void) =>
  () => {};

/** For what only one tab may do: null when another one is at it. Gives back how to let it go. */
export const claimWork =
  async (_name: string): Promise<(() => void) | null> =>
  () => {};

/** The names of all that is being done. */
export const listWork = async (): Promise<Set<string>> => new Set();

/** Comes back when nobody does it any more. */
export const untilWorkDone = async (_name: string): Promise<void> => {};
