import { useState } from 'react';

import { selectShouldShowNotificationModal } from '@/state/selectors';
import { useAppSelector } from '@/state/store';

import { usePrompt } from './usePrompt';

const NOTHING = {};

/** Asks whether notifications are wanted, at the launches at which it is time for that. Tells whether this is one. */
export function useNotificationPrompt(): boolean {
  const isDue = useAppSelector(selectShouldShowNotificationModal);
  usePrompt('notification_permission', isDue ? NOTHING : null);
  const [wasDue, setWasDue] = useState(isDue);
  if (isDue && !wasDue) setWasDue(true);
  return wasDue;
}
