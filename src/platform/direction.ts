import { I18nManager, type ViewProps } from 'react-native';

export function isRightToLeft(): boolean {
  return I18nManager.isRTL;
}

/** The phone lays out the app anew when it next starts. */
export function setRightToLeft(rightToLeft: boolean): void {
  if (rightToLeft === I18nManager.isRTL) return;
  I18nManager.allowRTL(rightToLeft);
  I18nManager.forceRTL(rightToLeft);
}

/** For the app's outermost view. */
export const directionProps = () => ({});

/** For a view whose content runs from left to right on every screen. */
export const leftToRight: ViewProps = { style: { direction: 'ltr' } };

/** Sets texts against the end of their line. The phone itself takes left for right where one writes from there. */
export const textEnd = (): 'left' | 'right' => 'right';

/** The same for its start, where a text in another script would begin on the other side. */
export const textStart = (): 'left' | 'right' => 'left';
