import { getManageInviteUseCase } from '@/domain/points/manageInvite';
import { useAuthState } from '@/hooks/account/useAuthState';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useAction } from '@/hooks/shared/useAction';

const INVITATIONS = ['invitations'];

/** The user's own code, and what has come of it. */
export function useInvitations() {
  const { isLoggedIn } = useAuthState();
  return useAccountQuery(
    [...INVITATIONS, isLoggedIn],
    (account) => getManageInviteUseCase().fetchStats(account, { mayInvite: isLoggedIn }),
    // Friends may have come meanwhile.
    { staleTime: 0, enabled: isLoggedIn },
  );
}

/** Claims the bonus for a friend's code. */
export const useInviteCode = (claimed: () => void) =>
  useAction((account, typed: string) => getManageInviteUseCase().claimReward(account, typed), {
    name: ['invite-code'],
    refresh: [INVITATIONS],
    succeeded: ['points.invite.success.title', 'points.invite.success.message'],
    done: claimed,
  });
