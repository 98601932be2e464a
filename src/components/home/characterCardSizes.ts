import { getGridCardWidth } from '@/theme';

/** Between the cards of a grid, and from its sides. */
export const CHARACTER_CARD_SPACING = 16;
/** Width by height. */
export const CHARACTER_CARD_ASPECT_RATIO = 0.75;
export const CHARACTER_CARD_BORDER_RADIUS = 18;

export const getHorizontalCardWidth = (width: number): number =>
  getGridCardWidth(width, CHARACTER_CARD_SPACING);
