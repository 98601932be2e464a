import { SIGN_IN_BONUS_POINTS } from '@/constants/economy';
import type { AccountFunctions } from '@/rules/account/functions';

import { changeBalance } from './points';
import { FunctionError, requireCaller, type Callable, type FunctionArea } from './types';

/** Once for every account that is linked to Google or Apple. */
const claimSignInBonus: Callable<AccountFunctions['onCallClaimSignInBonusV2']> = ({ expectedUid }, call) => {
  const { uid, provider } = requireCaller(call);
  if (typeof expectedUid !== 'string') throw new FunctionError('invalid-argument', 'EXPECTED_UID_MISSING');
  if (expectedUid !== uid) throw new FunctionError('permission-denied', 'ANOTHER_USER');
  if (provider === 'anonymous') throw new FunctionError('failed-precondition', 'ACCOUNT_NOT_LINKED');
  return call.server.change((change) => {
    const record = `users/${uid}/pointRecords/signInBonus`;
    const isDue = !change.documents.get(record);
    if (isDue) change.documents.set(record, { grantedAt: call.server.now() });
    const amount = isDue ? SIGN_IN_BONUS_POINTS : 0;
    return { claimed: isDue, amount, newPoints: changeBalance(change, uid, amount, 'signInBonus') };
  });
};

/** No account is being carried over to another one. */
const none: Callable = () => null;

const switchedOff: Callable = () => {
  throw new FunctionError('failed-precondition', 'AUTH_MIGRATION_OFF');
};

export const account: FunctionArea<AccountFunctions> = {
  callable: {
    onCallClaimSignInBonusV2: claimSignInBonus,
    onCallReadAnonymousAuthenticationAdmissionV2: none,
    onCallReadAuthMigrationV2: none,
    onCallReadAuthMigrationRecoveryHintV2: none,
    onCallBindAuthMigrationV2: switchedOff,
    onCallPrepareAuthMigrationV2: switchedOff,
    onCallAuthorizeAuthMigrationTargetV2: switchedOff,
    onCallCheckAuthMigrationRecoveryTargetV2: switchedOff,
    onCallRecoverAuthMigrationBindingV2: switchedOff,
  },
};
