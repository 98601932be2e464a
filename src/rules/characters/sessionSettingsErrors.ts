/** The character exists in some form, but it may not be used. */
export class SessionSettingsUnavailableError extends Error {
  constructor(
    readonly reason: 'invalid-document' | 'deleted' | 'access-denied',
    readonly originalError?: unknown,
  ) {
    super(`session-settings-${reason}`);
  }
}

export class SessionSettingsReadError extends Error {
  constructor(readonly originalError: unknown) {
    super('session-settings-read-failed');
  }
}

/** The character itself is saved, but its copies for the lists and the history of chats are not. */
export class SessionSettingsSyncError extends Error {
  readonly firestoreCommitted = true;

  constructor(readonly originalError: unknown) {
    super('session-settings-sync-failed');
  }
}
