/** Loads the library of a service that the app also does without; null where the device lacks what it needs. */
export function loadService<T>(load: () => T): T | null {
  try {
    return load();
  } catch {
    return null;
  }
}

/** A report that fails stops nobody's work. */
export const quietly =
  <Values extends unknown[]>(report: (...values: Values) => unknown) =>
  async (...values: Values): Promise<void> => {
    try {
      await report(...values);
    } catch {
      // Nobody can do anything about it.
    }
  };
