import { deviceStorage } from '@/platform/deviceStorage';

const keyOf = (userId: string) => `salvage_last_granted_${userId}`;

/** When the user last had free points on this device, in milliseconds. */
export async function getLastSalvage(userId: string): Promise<number | null> {
  return Number(await deviceStorage.getItem(keyOf(userId))) || null;
}

export async function recordSalvage(userId: string): Promise<void> {
  await deviceStorage.setItem(keyOf(userId), String(Date.now()));
}
