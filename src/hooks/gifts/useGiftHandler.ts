import { useEffect, useEffectEvent, useState } from 'react';

import { getAnswerGiftUseCase, type GiftPlace } from '@/domain/gifts/answerGift';
import { useAccount } from '@/hooks/account/useAccount';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import type { GiftSendResult } from '@/rules/gifts/gift';
import { isOwnerChanged } from '@/services/account/accountScope';
import { logger } from '@/services/shared/logger';

interface GiftHandlerParams extends Omit<GiftPlace, 'character'> {
  /** Null while nobody can answer. */
  character: GiftPlace['character'] | null;
  isHistoryLoaded: boolean;
}

/** Has the character of a chat answer the gifts that it gets. */
export function useGiftHandler({ character, isHistoryLoaded, ...place }: GiftHandlerParams) {
  const account = useAccount();
  const { errorFeedback } = useHapticFeedback();
  const [underWay, setUnderWay] = useState(0);
  const isReady = account && character && isHistoryLoaded;

  async function follow(answering: Promise<void>): Promise<void> {
    setUnderWay((count) => count + 1);
    try {
      await answering;
    } catch (error) {
      if (isOwnerChanged(error)) return;
      logger.warn('GIFT_NOT_ANSWERED', error);
      void errorFeedback();
    } finally {
      setUnderWay((count) => count - 1);
    }
  }

  const finish = useEffectEvent(() => {
    if (!isReady) return;
    getAnswerGiftUseCase()
      .finish(account, { ...place, character })
      // It is tried again when the chat is next opened.
      .catch((error) => logger.warn('GIFT_NOT_ANSWERED', error));
  });
  useEffect(() => finish(), [isReady, account, character?.sessionId]);

  return {
    isProcessing: underWay > 0,
    async handleGiftSent(gift: GiftSendResult): Promise<void> {
      if (isReady) await follow(getAnswerGiftUseCase().execute(account, gift, { ...place, character }));
    },
  };
}
