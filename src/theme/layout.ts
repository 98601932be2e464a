import type { ViewStyle } from 'react-native';

/** On a wider window the app stays a column of this width in the middle. */
export const PHONE_MAX_WIDTH = 480;

export const TABLET_MIN_WIDTH = 600;
export const LARGE_TABLET_MIN_WIDTH = 900;
export const READABLE_CONTENT_MAX_WIDTH = 720;
export const VISUAL_CARD_MAX_WIDTH = 640;
export const TAB_BAR_HEIGHT = 72;

export function isTabletWidth(width: number): boolean {
  return width >= TABLET_MIN_WIDTH;
}

export function getCharacterGridColumnCount(width: number): number {
  if (width >= LARGE_TABLET_MIN_WIDTH) return 4;
  return isTabletWidth(width) ? 3 : 2;
}

export function getGridCardWidth(
  width: number,
  padding: number,
  columnCount = getCharacterGridColumnCount(width),
  gap = padding,
): number {
  const columns = Math.max(1, columnCount);
  return Math.floor((width - 2 * padding - gap * (columns - 1)) / columns);
}

export function getHomeSectionDisplayCount(width: number): number {
  return 2 * getCharacterGridColumnCount(width);
}

export function getListColumnCount(width: number): number {
  return isTabletWidth(width) ? 2 : 1;
}

export function getFeedCardWidth(width: number, padding: number, maxWidth = VISUAL_CARD_MAX_WIDTH): number {
  return Math.min(width - 2 * padding, maxWidth);
}

export function readableContentStyle(maxWidth: number = READABLE_CONTENT_MAX_WIDTH): ViewStyle {
  return { width: '100%', maxWidth, alignSelf: 'center' };
}

/** The app's own column, in the window and in every modal. */
export const frameColumnStyle: ViewStyle = { flex: 1, ...readableContentStyle(PHONE_MAX_WIDTH) };
