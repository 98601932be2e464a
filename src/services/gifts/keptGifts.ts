import { deviceStorage } from '@/platform/deviceStorage';
import type { GiftSendResult } from '@/rules/gifts/gift';
import { isRecord } from '@/rules/shared/values';
import type { AccountScope } from '@/services/account/accountScope';
import { logger } from '@/services/shared/logger';

/* Keeps each gift on the device from the tap until its character has answered, so that a lost answer or a closed app
 * neither has it paid twice nor leaves it without thanks. */

export interface KeptGift {
  requestId: string;
  wrapperId: string;
  characterId: string;
  /** Missing while nobody knows whether the back end has got it. */
  result?: GiftSendResult;
}

type Owner = Pick<AccountScope, 'userId'>;

const prefixOf = ({ userId }: Owner) => `kovani:gift:v1:${encodeURIComponent(userId)}:`;

function readGift(text: string | null): KeptGift | null {
  try {
    const gift: unknown = JSON.parse(text!);
    const fields = isRecord(gift) ? [gift.requestId, gift.wrapperId, gift.characterId] : [null];
    return fields.every((field) => typeof field === 'string') ? (gift as unknown as KeptGift) : null;
  } catch {
    return null;
  }
}

export async function readKeptGifts(owner: Owner, characterId: string): Promise<KeptGift[]> {
  const names = (await deviceStorage.getAllKeys()).filter((name) => name.startsWith(prefixOf(owner)));
  const gifts = (await Promise.all(names.map((name) => deviceStorage.getItem(name)))).map(readGift);
  return gifts.filter((gift): gift is KeptGift => gift?.characterId === characterId);
}

export const keepGift = (owner: Owner, gift: KeptGift): Promise<void> =>
  deviceStorage.setItem(prefixOf(owner) + gift.requestId, JSON.stringify(gift));

export const forgetGift = (owner: Owner, requestId: string): Promise<void> =>
  deviceStorage
    .removeItem(prefixOf(owner) + requestId)
    // Nothing is paid or answered twice for it.
    .catch((error) => logger.warn('GIFT_NOT_FORGOTTEN_ON_DEVICE', error));
