const SIGNS = /QuotaExceeded|SecurityError|localStorage|disk is full|SQLITE_FULL|ENOSPC|no space left/i;

/** Whether the device has no room left for the app, or denies it its storage. */
export function isStorageFailure(error: unknown): boolean {
  if (!(error instanceof Error) && !(error as Error | undefined)?.name) return SIGNS.test(String(error));
  const { name, message, cause } = error as Error;
  return SIGNS.test(`${name}: ${message}`) || (cause !== undefined && isStorageFailure(cause));
}
