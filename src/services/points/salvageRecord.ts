import { deviceStorage } from '@/platform/deviceStorage';
import type { AccountScope } from '@/services/account/accountScope';
import { logger } from '@/services/shared/logger';

const keyOf = ({ userId }: AccountScope) => `salvage_last_granted_${userId}`;

/** When the user last had free points on this device, in milliseconds. */
export async function getLastSalvage(account: AccountScope): Promise<number | null> {
  return Number(await deviceStorage.getItem(keyOf(account))) || null;
}

/** Never fails: the back end remembers it too. */
export const recordSalvage = (account: AccountScope): Promise<void> =>
  deviceStorage
    .setItem(keyOf(account), String(Date.now()))
    .catch((error) => logger.warn('SALVAGE_NOT_RECORDED', error));
