/** The work needs something that is still on the device. */
export class NotLoaded extends Error {
  constructor(
    what: string,
    readonly load: () => Promise<void>,
  ) {
    super(`Load "${what}" before it is read`);
  }
}

/** Does the work at once, and anew each time it has met something that was still on the device. */
export async function loading<T>(work: () => T | Promise<T>): Promise<T> {
  for (;;) {
    try {
      return await work();
    } catch (error) {
      if (!(error instanceof NotLoaded)) throw error;
      await error.load();
    }
  }
}
