/** There is no character to be used, or not by this user. */
export class SessionSettingsUnavailableError extends Error {
  constructor(
    readonly reason: 'missing' | 'invalid-document' | 'deleted' | 'access-denied',
    readonly originalError?: unknown,
  ) {
    super(`session-settings-${reason}`);
  }
}

/** The character itself is saved, but its copies for the lists and the history of chats are not. */
export class SessionSettingsSyncError extends Error {
  readonly firestoreCommitted = true;

  constructor(readonly originalError: unknown) {
    super('session-settings-sync-failed');
  }
}
