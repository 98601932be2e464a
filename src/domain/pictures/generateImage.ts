import { getImageGenerationModelCost } from '@/constants/economy';
import { holdPayment, withPayment } from '@/domain/points/advancePayment';
import { resolveDeviceLanguage } from '@/i18n';
import { beginWork } from '@/platform/sharedWork';
import { assertAdultsOnly } from '@/rules/pictures/adultsOnly';
import type { PictureOrder } from '@/rules/pictures/avatarWish';
import type { StoredPicture } from '@/rules/pictures/record';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { UserEngagementService } from '@/services/analytics/userEngagement';
import { fetchPicture } from '@/services/pictures/fetchPicture';
import { forgetOrder, keepOrder, workOn, type KeptOrder } from '@/services/pictures/keptOrders';
import { requestPicture } from '@/services/pictures/requestPicture';
import { storePicture } from '@/services/pictures/storePicture';
import { readStoredPolicyUser } from '@/services/safety/storedPolicyUser';

/** Longer than a task, its download and its uploads may take. */
const PICTURE_LIMIT = 7 * 60_000;

async function make(account: AccountScope, kept: KeptOrder): Promise<StoredPicture> {
  const { paymentId, order } = kept;
  const { model, praxel, photoUrl, ...wish } = order;
  const end = beginWork(workOn(paymentId));
  try {
    await keepOrder(account, kept);
    const address = await requestPicture(account, {
      ...wish,
      language: resolveDeviceLanguage(),
      paymentId,
      photoUrl,
      praxel: model === 'praxel-image' ? praxel : undefined,
    });
    const picture = await fetchPicture(account, address);
    const isFromPhoto = !!photoUrl;
    const about = { address, paymentId, prompt: wish.wish.trim(), model, isFromPhoto };
    return await storePicture(account, picture, about);
  } finally {
    end();
    // Whoever comes back to the account still gets it.
    if (account.isCurrent()) await forgetOrder(account, paymentId);
  }
}

export class GenerateImageUseCase {
  /**
   * Has a picture made, and keeps it in the user's history. What goes wrong on the way costs nothing. By its name the
   * next run of the app finds what this one hasn't finished.
   */
  async execute(account: AccountScope, order: PictureOrder, name = ''): Promise<StoredPicture> {
    if (!order.wish.trim()) throw new Error('character.avatar.emptyPrompt');
    const user = await whileCurrent(account, () => readStoredPolicyUser(account.userId));
    assertAdultsOnly({ wish: order.wish, answers: order.answers }, user.profileAge);

    const price = getImageGenerationModelCost(order.model);
    const made = await withPayment(account, { price, limit: PICTURE_LIMIT }, (paymentId) =>
      make(account, { name, paymentId, order }),
    );
    void UserEngagementService.getInstance().incrementFeatureUsage(account, 'image_generation');
    return made;
  }

  /** Goes on with what was paid for before the app was closed. */
  async finish(account: AccountScope, left: KeptOrder): Promise<StoredPicture> {
    const amount = getImageGenerationModelCost(left.order.model);
    const payment = await holdPayment(account, { paymentId: left.paymentId, amount }, PICTURE_LIMIT);
    try {
      const made = await make(account, left);
      await payment.settle();
      return made;
    } catch (error) {
      if (account.isCurrent()) await payment.giveBack();
      throw error;
    }
  }
}

let useCase: GenerateImageUseCase | undefined;
export const getGenerateImageUseCase = () => (useCase ??= new GenerateImageUseCase());
