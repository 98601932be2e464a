import { useEffect, useState } from 'react';

import { whenIdle } from '@/platform/idle';
import { selectIsClientDataReady } from '@/state/selectors';
import { useAppSelector } from '@/state/store';

/** Whether the first screen has been drawn and the device rests: the time for all that no screen waits for. */
export function useIsSettled(): boolean {
  const isReady = useAppSelector(selectIsClientDataReady);
  const [isSettled, setSettled] = useState(false);
  useEffect(
    () => (isReady && !isSettled ? whenIdle(() => setSettled(true)) : undefined),
    [isReady, isSettled],
  );
  return isSettled;
}
