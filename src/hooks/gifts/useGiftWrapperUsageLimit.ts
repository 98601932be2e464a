import { SPECIAL_INTIMACY_BOOST_WRAPPER_ID } from '@/constants/intimacyAxes';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import type { GiftWrapper } from '@/rules/gifts/gift';
import { readUsageStatus } from '@/rules/gifts/usage';
import { checkGiftWrapperUsageLimit } from '@/services/gifts/giftService';

/** Under it the counters of all gifts are read. */
export const USAGE_KEY = 'giftWrapperUsageLimit';

const FRESH_FOR = 300_000;
const UNLIMITED = readUsageStatus(undefined, null, 0);

/** Whether the user may give it once more; undefined while nobody knows. Only gifts with a limit are asked about. */
export function useGiftWrapperUsageLimit(wrapper: Pick<GiftWrapper, 'id' | 'usageLimit'> | null) {
  const limited = wrapper?.usageLimit ? wrapper.id : null;
  const { data, error, isLoading } = useAccountQuery(
    limited ? [USAGE_KEY, limited] : null,
    (account) => checkGiftWrapperUsageLimit(account, limited!),
    { staleTime: FRESH_FOR },
  );
  return { usageStatus: !limited ? UNLIMITED : error ? undefined : data, isLoading };
}

/** Draws attention to the gift button while the user can still give the special gift. */
export function useShouldShowGiftAnimation(): boolean {
  const { data, error } = useAccountQuery(
    [USAGE_KEY, SPECIAL_INTIMACY_BOOST_WRAPPER_ID],
    (account) => checkGiftWrapperUsageLimit(account, SPECIAL_INTIMACY_BOOST_WRAPPER_ID),
    { staleTime: FRESH_FOR },
  );
  return !error && data?.canUse === true;
}
