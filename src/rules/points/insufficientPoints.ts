export const INSUFFICIENT_POINTS = 'INSUFFICIENT_POINTS';
/** The payment that a request names never came, was given back, or has served already. */
export const NOT_PAID = 'NOT_PAID';

/** The back end has no code for this refusal; its message holds these words. */
export const POINTS_RUN_SHORT = 'ポイントが不足';

/** Thrown by the app itself, where it knows that the balance doesn't cover something. */
export class InsufficientPoints extends Error {
  constructor(
    /** What it costs. */
    readonly price: number,
  ) {
    super(INSUFFICIENT_POINTS);
  }
}

export function isInsufficientPoints(error: unknown): boolean {
  return (
    error instanceof Error &&
    (error.message === INSUFFICIENT_POINTS || error.message.includes(POINTS_RUN_SHORT))
  );
}

/** What costs more than there is, when the failure says it. */
export function priceOf(error: unknown): number | undefined {
  const { price } = (error ?? {}) as { price?: unknown };
  return typeof price === 'number' ? price : undefined;
}
