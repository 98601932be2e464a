import { useEffect } from 'react';

import { calculateRemainingTime, canUseLevel, isExpressionModeExpired } from '@/rules/chat/expressionMode';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { activate, deactivate, EXPRESSION_MODE_OFF, updateLevel } from '@/state/slices/expressionModeSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** The timed mode as it is in the chat with one character. It ends by itself while a chat is open. */
export function useExpressionMode({ mature }: ContentVerdict) {
  const dispatch = useAppDispatch();
  const { current, settings } = useAppSelector((state) => state.expressionMode);

  useEffect(() => {
    if (!current.isActive) return;
    const endInTime = () => {
      if (isExpressionModeExpired(current) || !calculateRemainingTime(current)) dispatch(deactivate());
    };
    endInTime();
    const timer = setInterval(endInTime, 1000);
    return () => clearInterval(timer);
  }, [current, dispatch]);

  return {
    state: mature ? current : EXPRESSION_MODE_OFF,
    durationMinutes: settings.modeDuration,
    /** Begins the mode at this level, or changes the level of a mode that is on. Tells whether it may. */
    changeLevel(level: number): boolean {
      if (!mature || !canUseLevel(level, settings.maxLevel)) return false;
      dispatch(current.isActive ? updateLevel({ level }) : activate({ level, timestamp: Date.now() }));
      return true;
    },
    deactivateMode: () => void dispatch(deactivate()),
  };
}
