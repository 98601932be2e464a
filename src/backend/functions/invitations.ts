import { INVITE_REWARD_AMOUNT, MAX_INVITE_COUNT } from '@/constants/economy';
import { randomId } from '@/platform/randomId';
import { INVITE_REFUSALS, OWN_INVITE_CODE, type InviteFunctions } from '@/rules/points/functions';
import { isInviteCode } from '@/rules/points/inviteCode';

import type { Change } from '../engine/types';
import { changeBalance } from './points';
import { FunctionError, requireCaller, type Call, type FunctionArea } from './types';

/** Behind a code, which is the document's id. */
interface Invitations {
  userId: string;
  /** The installation that had it made, where the attribution service knows it. */
  deviceId: string | null;
  invitedUserIds: string[];
}

const codeAt = (code: string) => `inviteCodes/${code}`;
/** What an account has got for somebody else's code. */
const claimAt = (uid: string) => `users/${uid}/pointRecords/inviteBonus`;

/** Without those that look alike: O and 0, I and 1. */
const CODE_SIGNS = '23456789ABCDEFGHJKLMNPQRSTUVWXYZ';

const newCode = () =>
  BigInt(`0x${randomId(8)}`)
    .toString(32)
    .padStart(8, '0')
    .slice(-8)
    .replace(/./g, (sign) => CODE_SIGNS[parseInt(sign, 32)]!);

const idOf = (value: unknown) => (typeof value === 'string' && value) || null;

function requireLinked(call: Call): string {
  const { uid, provider } = requireCaller(call);
  if (provider === 'anonymous') throw new FunctionError('permission-denied', 'ACCOUNT_NOT_LINKED');
  return uid;
}

function findOwn({ documents }: Change, uid: string) {
  const own = documents.list('inviteCodes', { userId: uid })[0];
  const { invitedUserIds = [] } = (own?.data ?? {}) as Partial<Invitations>;
  return {
    inviteCode: own?.id ?? null,
    inviteStats: {
      totalInvites: invitedUserIds.length,
      invitedUserIds,
      pointsEarned: invitedUserIds.length * INVITE_REWARD_AMOUNT,
    },
  };
}

const refuse = (code: (typeof INVITE_REFUSALS)[keyof typeof INVITE_REFUSALS], message: string) =>
  new FunctionError(code, message, { code });

export const invitations: FunctionArea<InviteFunctions> = {
  callable: {
    onCallFetchInviteStats(_data, call) {
      const { uid } = requireCaller(call);
      return call.server.read((change) => {
        const claim = change.documents.get(claimAt(uid));
        return {
          ...findOwn(change, uid),
          referredBy: (claim?.invitedBy as string | undefined) ?? null,
          hasClaimedInviteBonus: !!claim,
        };
      });
    },

    /** One for good, however often it is asked for. */
    onCallGenerateInviteCode({ deviceId }, call) {
      const uid = requireLinked(call);
      return call.server.change((change) => {
        const { inviteCode, inviteStats } = findOwn(change, uid);
        if (inviteCode) return { inviteCode, inviteStats };
        let code = newCode();
        while (change.documents.get(codeAt(code))) code = newCode();
        const invitations: Invitations = { userId: uid, deviceId: idOf(deviceId), invitedUserIds: [] };
        change.documents.set(codeAt(code), { ...invitations });
        return { inviteCode: code, inviteStats };
      });
    },

    onCallClaimInviteReward({ inviteCode, deviceId }, call) {
      const uid = requireLinked(call);
      return call.server.change((change) => {
        const { documents } = change;
        if (documents.get(claimAt(uid))) throw refuse(INVITE_REFUSALS.claimed, 'ALREADY_CLAIMED');
        const found = isInviteCode(inviteCode) ? documents.get(codeAt(inviteCode)) : undefined;
        if (!found) throw refuse(INVITE_REFUSALS.unknown, 'NO_SUCH_CODE');
        const { userId: inviter, deviceId: device, invitedUserIds } = found as unknown as Invitations;
        if (inviter === uid || (device && device === idOf(deviceId))) {
          throw refuse(INVITE_REFUSALS.notAllowed, `${OWN_INVITE_CODE}は使用できません`);
        }
        if (invitedUserIds.length >= MAX_INVITE_COUNT) {
          throw refuse(INVITE_REFUSALS.notAllowed, 'LIMIT_REACHED');
        }
        documents.merge(codeAt(inviteCode as string), { invitedUserIds: [...invitedUserIds, uid] });
        documents.set(claimAt(uid), { invitedBy: inviter, claimedAt: call.server.now() });
        for (const rewarded of [inviter, uid])
          changeBalance(change, rewarded, INVITE_REWARD_AMOUNT, 'invite');
        return { inviterPoints: INVITE_REWARD_AMOUNT, inviteePoints: INVITE_REWARD_AMOUNT };
      });
    },
  },
};
