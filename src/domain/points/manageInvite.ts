import type { TextKey } from '@/i18n';
import type { InviteFunctions } from '@/rules/points/functions';
import { INVITE_REFUSALS, OWN_INVITE_CODE } from '@/rules/points/functions';
import { findInviteCode } from '@/rules/points/inviteCode';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { AppsFlyerService } from '@/services/analytics/appsFlyer';
import { ApiError, callFunction } from '@/services/api';

export type Invitations = ReturnType<InviteFunctions['onCallFetchInviteStats']>;

/** Of this installation. The app's own id would be the same for all accounts of a browser. */
const getDeviceId = () => AppsFlyerService.getInstance().getAppsFlyerId();

function explain(error: unknown): TextKey | undefined {
  if (!(error instanceof ApiError)) return undefined;
  const codes = [error.code, String(error.status).replace('functions/', '')];
  if (codes.includes(INVITE_REFUSALS.claimed)) return 'points.invite.errors.alreadyClaimed';
  if (codes.includes(INVITE_REFUSALS.unknown)) return 'points.invite.errors.invalidCode';
  if (!codes.includes(INVITE_REFUSALS.notAllowed)) return undefined;
  return error.message.includes(OWN_INVITE_CODE)
    ? 'points.invite.errors.selfInvite'
    : 'points.invite.errors.limitReached';
}

export class ManageInviteUseCase {
  /** Whoever may invite others gets a code with it. */
  async fetchStats(account: AccountScope, { mayInvite }: { mayInvite: boolean }): Promise<Invitations> {
    const invitations = await callFunction(account, 'onCallFetchInviteStats');
    if (invitations.inviteCode || !mayInvite) return invitations;
    const deviceId = await whileCurrent(account, getDeviceId);
    return { ...invitations, ...(await callFunction(account, 'onCallGenerateInviteCode', { deviceId })) };
  }

  /** Of a friend's code, or the message that it came in. */
  async claimReward(account: AccountScope, typed: string): Promise<void> {
    const deviceId = await whileCurrent(account, getDeviceId);
    try {
      await callFunction(account, 'onCallClaimInviteReward', { inviteCode: findInviteCode(typed), deviceId });
    } catch (error) {
      const text = explain(error);
      throw text ? new Error(text) : error;
    }
  }
}

let manageInvite: ManageInviteUseCase | undefined;
export const getManageInviteUseCase = () => (manageInvite ??= new ManageInviteUseCase());
