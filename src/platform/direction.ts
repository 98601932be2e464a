import { I18nManager } from 'react-native';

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

/** Sets texts against the end of their line. The phone itself takes left for right where one writes from there. */
export const textEnd = (): 'left' | 'right' => 'right';
