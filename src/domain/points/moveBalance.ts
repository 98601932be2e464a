import type { Dispatch } from '@reduxjs/toolkit';

import { whileCurrent } from '@/services/account/accountOwner';
import type { PointRepository } from '@/services/points/pointRepository';
import { TaskQueue } from '@/services/shared/taskQueue';
import { setPoints, type PointsState } from '@/state/slices/pointsSlice';

import { captureAccount } from './accountClaim';

/** Where the balance is shown. */
export interface PointsStore {
  dispatch: Dispatch;
  getState: () => PointsState;
}

interface Move<T> {
  userId: string;
  change: number;
  ask: () => Promise<T>;
  /** Throws when the balance forbids the move. */
  check?: (state: PointsState) => void;
}

const moves = new TaskQueue();

/**
 * Shows the expected balance at once, and the old one again when the back end refuses. The moves of an account wait
 * for each other, so each begins with the outcome of the last.
 */
export function moveBalance<T>(
  repository: PointRepository,
  { dispatch, getState }: PointsStore,
  { userId, change, ask, check }: Move<T>,
): Promise<T> {
  const isCurrent = captureAccount(userId);
  return moves.run(userId, () =>
    whileCurrent(isCurrent, async () => {
      const before = getState();
      check?.(before);
      const expected = before.points + change;
      const { reports } = repository;
      // An amount added to a balance that is still unknown would pass for the whole balance.
      if (before.initialized) dispatch(setPoints(expected));
      try {
        return await ask();
      } catch (error) {
        // What the back end has reported meanwhile stays: it may have moved the points and failed to say so.
        const isOurs = repository.reports === reports && getState().points === expected;
        if (isOurs && before.initialized && isCurrent()) dispatch(setPoints(before.points));
        throw error;
      }
    }),
  );
}
