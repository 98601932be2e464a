const DEFAULT_TIMEOUT_MS = 10_000;

export class TimeoutError extends Error {
  override readonly name = 'TimeoutError';
}

/** Waits only so long for the work. It goes on all the same, but its late result reaches nobody. */
export async function withTimeout<T>(
  work: Promise<T>,
  ms: number = DEFAULT_TIMEOUT_MS,
  label = 'operation',
): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new TimeoutError(`${label} timed out after ${ms}ms`)), ms);
  });
  try {
    return await Promise.race([work, limit]);
  } finally {
    clearTimeout(timer);
  }
}
