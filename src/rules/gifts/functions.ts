import type { GiftSendResult } from './gift';

export interface GiftSendRequest {
  wrapperId: string;
  /** The chat's character. */
  characterId: string;
  message?: string;
  /** Whoever asks again with the same id gets the same answer, and pays once. */
  requestId: string;
}

/** A refusal carries one of these in its details, as `code`, where its own doesn't say enough. */
export const GIFT_REFUSALS = {
  usedUp: 'WRAPPER_USAGE_LIMIT_EXCEEDED',
  outOfSeason: 'SEASONAL_UNAVAILABLE',
} as const;

export interface GiftFunctions {
  onCallGiftSendPoint(request: GiftSendRequest): GiftSendResult;
}
