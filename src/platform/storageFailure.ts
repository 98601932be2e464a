const SIGNS = {
  storage: /QuotaExceeded|SecurityError|localStorage|disk is full|SQLITE_FULL|ENOSPC|no space left/i,
  outdated: /VersionError/,
};

/** How a part that hides its faults still names this one. */
export const DISK_FULL = 'the disk is full';

export type StorageFailure = keyof typeof SIGNS;

/**
 * What the user can be told of a failure. "storage": the device has no room left for the app, or denies it its storage.
 * "outdated": a newer version of the app has written there.
 */
export function storageFailureOf(error: unknown): StorageFailure | undefined {
  const { name, message, cause } = (error ?? {}) as Error;
  const text = name ? `${name}: ${message}` : String(error);
  const kinds = Object.keys(SIGNS) as StorageFailure[];
  return kinds.find((kind) => SIGNS[kind].test(text)) ?? (cause ? storageFailureOf(cause) : undefined);
}

export const isStorageFailure = (error: unknown): boolean => storageFailureOf(error) === 'storage';
