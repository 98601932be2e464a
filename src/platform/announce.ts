import { AccessibilityInfo } from 'react-native';

/** Says something to users of a screen reader that others see by themselves. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);
