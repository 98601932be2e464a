const MOST_MS = 2000;

/** Does the work once the device has come to rest. Gives back how to call it off. */
export function whenIdle(work: () => void): () => void {
  // Some browsers don't say when that is.
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(work, 200);
    return () => clearTimeout(timer);
  }
  // The first pause may be one between two steps of the screen that is being drawn.
  let request = requestIdleCallback(
    () => {
      request = requestIdleCallback(work, { timeout: MOST_MS });
    },
    { timeout: MOST_MS },
  );
  return () => cancelIdleCallback(request);
}
