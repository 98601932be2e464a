import type { AxisTarget } from '@/constants/intimacyAxes';

/** `giftCategories/{id}` */
export interface GiftCategory {
  id: string;
  sortOrder: number;
}

/** The days of each year on which a gift can be given, as MM-DD. One that ends before it starts runs over New Year. */
export interface SeasonalAvailability {
  startDate?: string;
  endDate?: string;
  /** Multiplies what the gift brings within its season. */
  specialMultiplier?: number;
}

export interface GiftUsageLimit {
  /** 0 sets no limit. */
  maxUsesPerDay: number;
  cooldownHours: number;
  /** It counts for good, and not by the day. */
  isPermanentLimit: boolean;
  maxUsesTotal?: number;
}

export type GiftRarity = 'common' | 'rare' | 'epic' | 'legendary';
export type EmotionalImpact = 'neutral' | 'joy' | 'surprise' | 'gratitude' | 'love' | 'excitement';

/** `giftWrappers/{id}`: something that can be given. */
export interface GiftWrapper {
  id: string;
  name: string;
  /** Names by language. */
  localization?: Record<string, { name?: string } | undefined>;
  categoryId: string;
  isActive: boolean;
  rarity: GiftRarity;
  /** The price. */
  fixedPoints: number;
  intimacyMultiplier: number;
  /** Multipliers for characters who like it more, or less, than others do. */
  characterPreferences?: Record<string, number>;
  seasonalAvailability?: SeasonalAvailability;
  usageLimit?: GiftUsageLimit;
  intimacyAxisSlot?: AxisTarget;
  /** The address of a picture, for gifts that the app has none of. */
  image?: string;
  memoryContext?: { emotionalImpact?: EmotionalImpact };
}

/** What the back end says of a gift that was given. */
export interface GiftSendResult {
  transactionId: string;
  /** What it has added to the intimacy. */
  intimacyBonus: number;
  wrapperId: string;
}

/** `giftTransactions/{id}` */
export interface GiftTransaction {
  id: string;
  senderId: string;
  /** The character's. */
  receiverId: string;
  wrapperId: string;
  fixedPoints: number;
  intimacyBonus: number;
  status: 'pending' | 'completed' | 'failed' | 'refunded';
  /** What the app has called it, so that it can find a gift whose answer was lost. */
  requestId: string;
  message?: string;
}
