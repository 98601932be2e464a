import {
  ImpactFeedbackStyle,
  impactAsync,
  notificationAsync,
  NotificationFeedbackType,
  selectionAsync,
} from 'expo-haptics';

import { maySound } from './firstTouch';

export enum HapticFeedbackType {
  LIGHT = 'light',
  MEDIUM = 'medium',
  HEAVY = 'heavy',
  SUCCESS = 'success',
  WARNING = 'warning',
  ERROR = 'error',
  SELECTION = 'selection',
}

const requests: Record<HapticFeedbackType, () => Promise<void>> = {
  light: () => impactAsync(ImpactFeedbackStyle.Light),
  medium: () => impactAsync(ImpactFeedbackStyle.Medium),
  heavy: () => impactAsync(ImpactFeedbackStyle.Heavy),
  success: () => notificationAsync(NotificationFeedbackType.Success),
  warning: () => notificationAsync(NotificationFeedbackType.Warning),
  error: () => notificationAsync(NotificationFeedbackType.Error),
  selection: selectionAsync,
};

/** Does nothing unless `enabled`, the user's setting; never fails. */
const feedback = (type: HapticFeedbackType) => async (enabled?: boolean) => {
  // Before the first touch browsers refuse this as they refuse sound.
  if (!enabled || !maySound()) return;
  try {
    await requests[type]();
  } catch (error) {
    console.warn('Haptic feedback error:', error);
  }
};

export const lightTap = feedback(HapticFeedbackType.LIGHT);
export const mediumTap = feedback(HapticFeedbackType.MEDIUM);
export const heavyTap = feedback(HapticFeedbackType.HEAVY);
export const successFeedback = feedback(HapticFeedbackType.SUCCESS);
export const warningFeedback = feedback(HapticFeedbackType.WARNING);
export const errorFeedback = feedback(HapticFeedbackType.ERROR);
export const selectionFeedback = feedback(HapticFeedbackType.SELECTION);
