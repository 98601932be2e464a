import { getSendGiftUseCase } from '@/domain/gifts/sendGift';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useAction } from '@/hooks/shared/useAction';
import type { GiftSendResult, GiftWrapper } from '@/rules/gifts/gift';
import { isGiftAvailable } from '@/rules/gifts/seasons';
import type { AccountScope } from '@/services/account/accountScope';
import { getAllGiftWrappers, getGiftCategories } from '@/services/gifts/giftService';
import { store } from '@/state/store';

import { USAGE_KEY } from './useGiftWrapperUsageLimit';

async function readCatalogue(account: AccountScope) {
  const [categories, wrappers] = await Promise.all([getGiftCategories(account), getAllGiftWrappers(account)]);
  return { categories, wrappers };
}

const closedOf = ({ seasonalAvailability }: GiftWrapper) => (isGiftAvailable(seasonalAvailability) ? 0 : 1);

/** All gifts, by category, and how to give one. What can't be given tells the user why. */
export function useGiftSystem(
  characterId: string,
  onSent: (result: GiftSendResult, wrapper: GiftWrapper) => void,
) {
  const catalogue = useAccountQuery(['gift'], readCatalogue);
  const [sendGift, isSending] = useAction(
    async (account, wrapper: GiftWrapper) => ({
      wrapper,
      result: await getSendGiftUseCase().execute(account, { wrapper, characterId }),
    }),
    {
      name: ['gift', characterId],
      refresh: [[USAGE_KEY]],
      failed: 'gift.error.send_failed',
      done: ({ result, wrapper }) => onSent(result, wrapper),
    },
  );
  const { categories = [], wrappers = [] } = catalogue.data ?? {};
  return {
    catalogue,
    categories,
    canAffordGift: (price: number) => store.getState().points.points >= price,
    /** What is out of season comes last. */
    getWrappersByCategory: (categoryId: string) =>
      wrappers
        .filter((wrapper) => wrapper.categoryId === categoryId)
        .sort((a, b) => closedOf(a) - closedOf(b)),
    sendGift,
    isSending,
  };
}
