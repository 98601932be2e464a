import { registerSessionResource } from '@/services/account/sessionResources';
import { PointRepository } from '@/services/points/pointRepository';

import { AddPointRewardUseCase } from './addPointReward';
import { AddPointsUseCase } from './addPoints';
import { ClaimDailyGachaUseCase } from './claimDailyGacha';
import { ClaimDailyLoginBonusUseCase } from './claimDailyLoginBonus';
import { ClaimInitialPointsUseCase } from './claimInitialPoints';
import { ClaimPointRewardNotificationUseCase } from './claimPointRewardNotification';
import { ClaimSalvageFreePointsUseCase } from './claimSalvageFreePoints';
import { ClaimVipDailyBonusUseCase } from './claimVipDailyBonus';
import { ExecuteAppShareUseCase } from './executeAppShare';
import { InitializePointsUseCase } from './initializePoints';
import { ProcessAdRewardUseCase } from './processAdReward';
import { SpendPointsUseCase } from './spendPoints';

/** Made at the first call; the same one for everybody. */
function shared<T>(make: () => T): () => T {
  let made: T | undefined;
  return () => (made ??= make());
}

export const getPointRepository = shared(() => new PointRepository());

export const getInitializePointsUseCase = shared(() => {
  const repository = getPointRepository();
  const useCase = new InitializePointsUseCase(repository, new ClaimInitialPointsUseCase(repository));
  registerSessionResource(() => useCase.dispose());
  return useCase;
});
/** What the preparation of an account calls it. */
export const getRefreshPointsAfterAuthChangeUseCase = getInitializePointsUseCase;

export const getSpendPointsUseCase = shared(() => new SpendPointsUseCase(getPointRepository()));
export const getAddPointsUseCase = shared(() => new AddPointsUseCase(getPointRepository()));

export const getAddPointRewardUseCase = shared(() => new AddPointRewardUseCase());
export const getClaimDailyGachaUseCase = shared(() => new ClaimDailyGachaUseCase());
export const getProcessAdRewardUseCase = shared(() => new ProcessAdRewardUseCase());
export const getExecuteAppShareUseCase = shared(() => new ExecuteAppShareUseCase());
export const getClaimVipDailyBonusUseCase = shared(() => new ClaimVipDailyBonusUseCase(getPointRepository()));
export const getClaimPointRewardNotificationUseCase = shared(
  () => new ClaimPointRewardNotificationUseCase(getPointRepository()),
);
export const getClaimDailyLoginBonusUseCase = shared(
  () => new ClaimDailyLoginBonusUseCase(getPointRepository()),
);
export const getClaimSalvageFreePointsUseCase = shared(
  () => new ClaimSalvageFreePointsUseCase(getPointRepository()),
);
/** What the offer of free points calls it. */
export const getPointSalvageService = getClaimSalvageFreePointsUseCase;
