const MOST_MS = 2000;

/** Does the work once the device has come to rest, or doesn't for so long. Gives back how to call it off. */
export function whenIdle(work: () => void, timeout = MOST_MS): () => void {
  // Some browsers don't say when that is.
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(work, 200);
    return () => clearTimeout(timer);
  }
  let request = 0;
  // A phone's callbacks wait on, whatever the timeout.
  const late = setTimeout(() => {
    cancelIdleCallback(request);
    work();
  }, 2 * timeout);
  const atRest = () => {
    clearTimeout(late);
    work();
  };
  // The first pause may be one between two steps of the screen that is being drawn.
  request = requestIdleCallback(
    () => {
      request = requestIdleCallback(atRest, { timeout });
    },
    { timeout },
  );
  return () => {
    clearTimeout(late);
    cancelIdleCallback(request);
  };
}
