import { selectShouldShowNotificationModal } from '@/state/selectors';
import { useAppSelector } from '@/state/store';

import { usePrompt } from './usePrompt';

const NOTHING = {};

/** Asks whether notifications are wanted, at the launches at which it is time for that. */
export function useNotificationPrompt(): void {
  usePrompt('notification_permission', useAppSelector(selectShouldShowNotificationModal) ? NOTHING : null);
}
