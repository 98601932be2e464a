/** A phone's screen reader finds a new screen by itself. */
export function focusScreen(): void {}
