const RETRY_MS = 2000;

/** Loads a part of the app, in a browser a script of its own, however often the connection breaks off meanwhile. */
export async function loadPart<Part>(load: () => Promise<Part>): Promise<Part> {
  try {
    return await load();
  } catch (error) {
    // A fault in the part itself would only come again.
    if ((error as Error).name !== 'AsyncRequireError') throw error;
    console.warn('A part of the app could not be loaded:', error);
    await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
    return loadPart(load);
  }
}
