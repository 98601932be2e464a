import type { NewBalance, PointRepository } from '@/services/points/pointRepository';

import { moveBalance, type PointsStore } from './moveBalance';

/** The back end grants only what the reason allows. */
export class AddPointsUseCase {
  constructor(private readonly repository: PointRepository) {}

  async execute(store: PointsStore, userId: string, amount: number, reason: string): Promise<NewBalance> {
    return moveBalance(this.repository, store, {
      userId,
      change: amount,
      ask: () => this.repository.addOnServer(amount, reason),
    });
  }
}
