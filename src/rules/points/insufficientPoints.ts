export const INSUFFICIENT_POINTS = 'INSUFFICIENT_POINTS';

/** The back end has no code for this refusal; its message holds these words. */
export const POINTS_RUN_SHORT = 'ポイントが不足';

export function isInsufficientPoints(error: unknown): boolean {
  return (
    error instanceof Error &&
    (error.message === INSUFFICIENT_POINTS || error.message.includes(POINTS_RUN_SHORT))
  );
}
