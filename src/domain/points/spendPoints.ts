import { INSUFFICIENT_POINTS } from '@/rules/points/insufficientPoints';
import type { NewBalance, PointRepository } from '@/services/points/pointRepository';

import { moveBalance, type PointsStore } from './moveBalance';

export class SpendPointsUseCase {
  constructor(private readonly repository: PointRepository) {}

  async execute(store: PointsStore, userId: string, amount: number): Promise<NewBalance> {
    return moveBalance(this.repository, store, {
      userId,
      change: -amount,
      ask: () => this.repository.spendOnServer(amount),
      check({ points, initialized }) {
        if (!initialized) throw new Error('error.points.notInitialized');
        if (points < amount) throw new Error(INSUFFICIENT_POINTS);
      },
    });
  }
}
