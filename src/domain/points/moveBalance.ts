import { TaskQueue } from '@/rules/shared/taskQueue';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { getPointRepository } from '@/services/points/pointRepository';
import { setPoints, type PointsState } from '@/state/slices/pointsSlice';
import { store } from '@/state/store';

interface Move<T> {
  change: number;
  ask: () => Promise<T>;
  /** Throws when the balance forbids the move. */
  check?: (state: PointsState) => void;
}

const moves = new TaskQueue();
const shown = () => store.getState().points;

/**
 * Shows the expected balance at once, and the old one again when the back end refuses. The moves of an account wait
 * for each other, so each begins with the outcome of the last.
 */
export function moveBalance<T>(account: AccountScope, { change, ask, check }: Move<T>): Promise<T> {
  const repository = getPointRepository();
  return moves.run(account.userId, () =>
    whileCurrent(account, async () => {
      const before = shown();
      check?.(before);
      const expected = before.points + change;
      const { reports } = repository;
      // An amount added to a balance that is still unknown would pass for the whole balance.
      if (before.initialized) store.dispatch(setPoints(expected));
      try {
        return await ask();
      } catch (error) {
        // What the back end has reported meanwhile stays: it may have moved the points and failed to say so.
        const isOurs = repository.reports === reports && shown().points === expected;
        if (isOurs && before.initialized && account.isCurrent()) store.dispatch(setPoints(before.points));
        throw error;
      }
    }),
  );
}
