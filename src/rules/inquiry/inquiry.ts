/** In the order in which they are offered. */
export const INQUIRY_CATEGORY_IDS = [
  'inquiry',
  'bug',
  'report',
  'featureRequest',
  'billing',
  'feedback',
  'other',
] as const;

export type InquiryCategoryId = (typeof INQUIRY_CATEGORY_IDS)[number];

export const isInquiryCategoryId = (id: unknown): id is InquiryCategoryId =>
  INQUIRY_CATEGORY_IDS.includes(id as InquiryCategoryId);

export const INQUIRY_MESSAGE_MAX_LENGTH = 2000;

/** What the user writes to the makers of the app. */
export interface InquirySubmission {
  categoryId: InquiryCategoryId;
  /** As the user reads it. */
  categoryLabel: string;
  message: string;
  /** Empty when no answer is wanted. */
  replyEmail: string;
}

/** Who writes, and with which app. */
export interface InquiryMetadata {
  userId: string;
  isAnonymous: boolean;
  locale: string;
  platform: string;
  osVersion: string;
  appVersion: string;
}

/** What the support answers at once. */
export interface InquiryReply {
  text: string | null;
  /** The answer settles it. */
  isResolved: boolean;
  /** Somebody will write. */
  needsHuman: boolean;
  ticketId: string | null;
}
