const MOST_MS = 2000;

/** Does the work once the device has come to rest, or doesn't for so long. Gives back how to call it off. */
export function whenIdle(work: () => void, timeout = MOST_MS): () => void {
  // Some browsers don't say when that is.
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(work, 200);
    return () => clearTimeout(timer);
  }
  // The first pause may be one between two steps of the screen that is being drawn.
  let request = requestIdleCallback(
    () => {
      request = requestIdleCallback(work, { timeout });
    },
    { timeout },
  );
  return () => cancelIdleCallback(request);
}
