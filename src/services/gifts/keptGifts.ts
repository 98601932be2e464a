import type { GiftSendResult } from '@/rules/gifts/gift';
import { isRecord } from '@/rules/shared/values';
import type { AccountScope } from '@/services/account/accountScope';
import { createKeeper } from '@/services/shared/keeper';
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

const gifts = createKeeper<KeptGift>(
  'gift',
  (value) =>
    isRecord(value) &&
    [value.requestId, value.wrapperId, value.characterId].every((field) => typeof field === 'string'),
);

export const readKeptGifts = async (owner: Owner, characterId: string): Promise<KeptGift[]> =>
  (await gifts.list(owner)).filter((gift) => gift.characterId === characterId);

export const keepGift = (owner: Owner, gift: KeptGift): Promise<void> =>
  gifts.keep(owner, [gift.requestId], gift);

export const forgetGift = (owner: Owner, requestId: string): Promise<void> =>
  gifts
    .forget(owner, requestId)
    // Nothing is paid or answered twice for it.
    .catch((error) => logger.warn('GIFT_NOT_FORGOTTEN_ON_DEVICE', error));
