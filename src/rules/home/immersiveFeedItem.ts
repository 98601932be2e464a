import type { HomeChatItem } from './homeChatItem';

/** What speaks most for showing a character. */
export type FeedOrigin = 'language' | 'recommended' | 'fresh' | 'trend';

/** A card of the deck. */
export interface ImmersiveFeedItem extends HomeChatItem {
  kind: 'character';
  blendedScore: number;
  feedScore: number;
  primaryOrigin: FeedOrigin;
  /** From 0 to 1; missing when nothing recommends it. */
  recommendationScore?: number;
}
