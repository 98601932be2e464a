import { fetchRelationships } from '@/domain/relationship/relationships';
import { randomId } from '@/platform/randomId';
import type { GiftSendResult, GiftWrapper } from '@/rules/gifts/gift';
import { findObstacle, getObstacleKey } from '@/rules/gifts/selection';
import { InsufficientPoints } from '@/rules/points/insufficientPoints';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { ApiError } from '@/services/api';
import { sendGift } from '@/services/gifts/giftService';
import { forgetGift, keepGift, readKeptGifts } from '@/services/gifts/keptGifts';
import { logger } from '@/services/shared/logger';
import { store } from '@/state/store';

/** The back end has said no, and has taken nothing. */
const FINAL = ['failed-precondition', 'not-found', 'invalid-argument'];

const statusOf = (error: unknown) =>
  error instanceof ApiError ? String(error.status).replace('functions/', '') : '';

export const isRefusal = (error: unknown): boolean => FINAL.includes(statusOf(error));

export class SendGiftUseCase {
  /**
   * Has the back end take the price and strengthen the bond. After a lost answer the second try finds the gift of the
   * first. A refusal fails with the text that tells why.
   */
  async execute(
    account: AccountScope,
    { wrapper, characterId }: { wrapper: GiftWrapper; characterId: string },
  ): Promise<GiftSendResult> {
    const kept = await whileCurrent(account, () => readKeptGifts(account, characterId));
    const gift = kept.find(({ wrapperId, result }) => wrapperId === wrapper.id && !result) ?? {
      requestId: randomId(),
      wrapperId: wrapper.id,
      characterId,
    };
    // On a full device nothing is paid for that couldn't be found again.
    await whileCurrent(account, () => keepGift(account, gift));
    let result: GiftSendResult;
    try {
      result = await whileCurrent(account, () => sendGift(account, gift));
    } catch (error) {
      if (!isRefusal(error)) throw error;
      await forgetGift(account, gift.requestId);
      const { code } = error as ApiError;
      const obstacle =
        findObstacle(code, wrapper) ??
        findObstacle(code === 'CLOUD_FUNCTION_ERROR' ? statusOf(error) : '', wrapper);
      if (obstacle === 'INSUFFICIENT_POINTS') throw new InsufficientPoints(wrapper.fixedPoints);
      throw obstacle ? new Error(getObstacleKey(obstacle)) : error;
    }
    await keepGift(account, { ...gift, result }).catch((error) =>
      logger.warn('GIFT_NOT_KEPT_ON_DEVICE', error),
    );
    // The character thanks as somebody who is as close as they are now.
    await store.dispatch(fetchRelationships(characterId));
    return result;
  }
}

let useCase: SendGiftUseCase | undefined;
export const getSendGiftUseCase = () => (useCase ??= new SendGiftUseCase());
