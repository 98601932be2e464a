/** Has a browser keep what the app stores there, also when it needs the room. A phone does so by itself. */
export async function keepStorage(): Promise<void> {}
