import { deviceStorage } from '@/platform/deviceStorage';
import type { AccountScope } from '@/services/account/accountScope';

const keyOf = ({ userId }: AccountScope) => `salvage_last_granted_${userId}`;

/** When the user last had free points on this device, in milliseconds. */
export async function getLastSalvage(account: AccountScope): Promise<number | null> {
  return Number(await deviceStorage.getItem(keyOf(account))) || null;
}

export async function recordSalvage(account: AccountScope): Promise<void> {
  await deviceStorage.setItem(keyOf(account), String(Date.now()));
}
