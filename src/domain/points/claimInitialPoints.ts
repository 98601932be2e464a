import { getDeviceId } from '@/platform/deviceId';
import type { PointRepository } from '@/services/points/pointRepository';

const PATIENCE = 3000;
const PAUSE = 200;

/** Asks for a new account's first points, which every device is given once. */
export class ClaimInitialPointsUseCase {
  constructor(private readonly repository: PointRepository) {}

  async execute(userId: string): Promise<void> {
    if (!userId) throw new Error('error.auth.notAuthenticated');
    const deviceId = await waitForDeviceId();
    if (!deviceId) throw new Error('DEVICE_ID_REQUIRED');
    await this.repository.claimInitialPoints(deviceId);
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
