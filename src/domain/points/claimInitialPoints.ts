import { getDeviceId } from '@/platform/deviceId';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { callFunction } from '@/services/api';

const PATIENCE = 3000;
const PAUSE = 200;

/** Asks for a new account's first points, which every device is given once. */
export class ClaimInitialPointsUseCase {
  async execute(account: AccountScope): Promise<void> {
    const deviceId = await whileCurrent(account, waitForDeviceId);
    if (!deviceId) throw new Error('DEVICE_ID_REQUIRED');
    await callFunction(account, 'onCallClaimInitialPoints', { deviceId });
  }
}

async function waitForDeviceId(): Promise<string | null> {
  const deadline = Date.now() + PATIENCE;
  while (Date.now() < deadline) {
    const deviceId = await getDeviceId().catch(() => null);
    if (deviceId) return deviceId;
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
  }
  return null;
}

let claimInitialPoints: ClaimInitialPointsUseCase | undefined;
export const getClaimInitialPointsUseCase = () => (claimInitialPoints ??= new ClaimInitialPointsUseCase());
