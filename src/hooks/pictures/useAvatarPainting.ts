import type { QueryKey } from '@tanstack/react-query';
import { useEffect } from 'react';

import { getImageGenerationModelCost } from '@/constants/economy';
import { getGenerateImageUseCase } from '@/domain/pictures/generateImage';
import { useAccountToGoOn } from '@/hooks/launch/useConsentPrompt';
import { useAction } from '@/hooks/shared/useAction';
import { untilDone } from '@/hooks/shared/workUnderWay';
import { useSteady } from '@/hooks/ui/useSteady';
import i18n, { type TextKey } from '@/i18n';
import type { PictureOrder } from '@/rules/pictures/avatarWish';
import type { StoredPicture } from '@/rules/pictures/record';
import { currentAccount } from '@/services/account/accountScope';
import { findLeftOrder, type KeptOrder } from '@/services/pictures/keptOrders';
import { logger } from '@/services/shared/logger';

import { agreeToUndrawn } from './agreeToUndrawn';
import { PICTURE_HISTORY } from './usePictureHistory';

export interface AvatarPainting {
  /** Also while the screen that began it was left. */
  isPainting: boolean;
  /** `described`: what the user says of the looks. Where not all of it can be drawn, they are asked first. */
  paint: (order: PictureOrder, described?: string) => Promise<void>;
  /** Settles when nothing is being painted any more, and `onPainted` has had the picture. */
  untilPainted: () => Promise<void>;
}

interface AvatarPaintingOptions {
  /**
   * Tells whose picture it is, another one for each new character: whoever names the same finds it under way, or done
   * meanwhile, also after the app was closed.
   */
  name: QueryKey;
  onPainted: (picture: StoredPicture) => void;
  /** What the user is told then. */
  succeeded?: TextKey;
  /** Whether they see it come. */
  isSeen?: () => boolean;
}

/**
 * A picture that is made for points. It belongs to the screen that holds the draft, so that no step needs to stay for it;
 * `useAvatarGenerator` is what a step shows of it.
 */
export function useAvatarPainting({
  name,
  onPainted,
  succeeded,
  isSeen,
}: AvatarPaintingOptions): AvatarPainting {
  const account = useAccountToGoOn();
  const key = ['avatarPicture', ...name];
  const keptAs = JSON.stringify(key);
  const [paint, isPainting] = useAction(
    (scope, order: PictureOrder | KeptOrder) =>
      'paymentId' in order
        ? getGenerateImageUseCase().finish(scope, order)
        : getGenerateImageUseCase().execute(scope, order, keptAs),
    {
      name: key,
      refresh: [PICTURE_HISTORY],
      failed: 'imageGeneration.error.generationFailed.message',
      succeeded,
      isSeen,
      done: onPainted,
    },
  );

  const asked = [...key, 'asked'];
  const [order, isAsking] = useAction(
    async ({ signal }, wanted: PictureOrder, described?: string) => {
      const isAgreed = await agreeToUndrawn({
        text: described ?? '',
        confirm: i18n.t('character.avatar.generate'),
        price: getImageGenerationModelCost(wanted.model),
        until: signal,
      });
      if (isAgreed) await paint(wanted);
    },
    { name: asked },
  );

  const { finish } = useSteady({ finish: (left: KeptOrder) => paint(left) });
  useEffect(() => {
    if (!account) return;
    findLeftOrder(account, keptAs).then(
      (left) => {
        if (left && account.isCurrent()) void finish(left);
      },
      (error) => logger.warn('PICTURE_ORDERS_NOT_READ', error),
    );
  }, [account, keptAs, finish]);

  return {
    isPainting: isPainting || isAsking,
    paint: order,
    async untilPainted() {
      for (const work of [JSON.stringify(asked), keptAs]) await untilDone(currentAccount(), work);
    },
  };
}
