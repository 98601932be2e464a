import { useEffect, useEffectEvent } from 'react';

import { getAnswerGiftUseCase } from '@/domain/gifts/answerGift';
import { useAccount } from '@/hooks/account/useAccount';
import { useOpenChat } from '@/hooks/chat/openChat';
import { useAccountToGoOn } from '@/hooks/launch/useConsentPrompt';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import type { GiftSendResult } from '@/rules/gifts/gift';
import { isOwnerChanged } from '@/services/account/accountScope';
import { logger } from '@/services/shared/logger';

/** Has the character of the open chat answer the gifts that it gets, also those of which a closed app knew. */
export function useGiftHandler() {
  const account = useAccount();
  const { place } = useOpenChat();
  const { errorFeedback } = useHapticFeedback();
  const isReady = useAccountToGoOn() !== null && place !== null;

  const finish = useEffectEvent(() => {
    if (!account || !place) return;
    getAnswerGiftUseCase()
      .finish(account, place)
      // It is tried again when the chat is next opened.
      .catch((error) => logger.warn('GIFT_NOT_ANSWERED', error));
  });
  useEffect(() => {
    if (isReady) finish();
  }, [isReady]);

  return {
    async handleGiftSent(gift: GiftSendResult): Promise<void> {
      if (!account || !place) return;
      try {
        await getAnswerGiftUseCase().execute(account, gift, place);
      } catch (error) {
        if (isOwnerChanged(error)) return;
        logger.warn('GIFT_NOT_ANSWERED', error);
        void errorFeedback();
      }
    },
  };
}
