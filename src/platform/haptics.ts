import {
  AndroidHaptics,
  ImpactFeedbackStyle,
  impactAsync,
  notificationAsync,
  NotificationFeedbackType,
  performAndroidHapticsAsync,
  selectionAsync,
} from 'expo-haptics';
import { Platform } from 'react-native';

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

/** What others feel as a tap is a long buzz on many Android phones, whose system has taps of its own. */
const tap = (onAndroid: AndroidHaptics, elsewhere: () => Promise<void>) => () =>
  Platform.OS === 'android' ? performAndroidHapticsAsync(onAndroid) : elsewhere();

const requests: Record<HapticFeedbackType, () => Promise<void>> = {
  light: tap(AndroidHaptics.Context_Click, () => impactAsync(ImpactFeedbackStyle.Light)),
  medium: tap(AndroidHaptics.Virtual_Key, () => impactAsync(ImpactFeedbackStyle.Medium)),
  heavy: tap(AndroidHaptics.Long_Press, () => impactAsync(ImpactFeedbackStyle.Heavy)),
  success: () => notificationAsync(NotificationFeedbackType.Success),
  warning: () => notificationAsync(NotificationFeedbackType.Warning),
  error: () => notificationAsync(NotificationFeedbackType.Error),
  selection: tap(AndroidHaptics.Clock_Tick, selectionAsync),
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
