/** Does the work at the first call, and anew only after it has failed. */
export function once<T>(work: () => Promise<T>): () => Promise<T> {
  let running: Promise<T> | undefined;
  return () =>
    (running ??= work().catch((error) => {
      running = undefined;
      throw error;
    }));
}
