import { useEffect, useState } from 'react';

import { calculateRemainingTime, formatClock, type ExpressionPeriod } from '@/rules/chat/expressionMode';

const SOON_SECONDS = 60;

/** What is left of the mode, second by second. */
export function useExpressionModeCountdown(state: ExpressionPeriod) {
  const { isActive, activatedAt, expiresAt } = state;
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (!isActive) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [isActive, expiresAt]);

  const length = Math.round((expiresAt - activatedAt) / 1000);
  // The last look at the clock may be older than the mode.
  const remainingSeconds = Math.min(calculateRemainingTime(state, now), length);
  return {
    progress: length ? remainingSeconds / length : 0,
    clock: formatClock(remainingSeconds),
    isEndingSoon: remainingSeconds > 0 && remainingSeconds <= SOON_SECONDS,
  };
}
