import { getAuth, linkWithCredential, signInWithCredential, type User } from '@/platform/firebase/auth';
import { posthog } from '@/platform/productAnalytics';
import { serializeUser } from '@/rules/account/user';
import { accountOf, assertCurrent, whileCurrent, type AccountScope } from '@/services/account/accountScope';
import {
  cancelled,
  forgetProviderAccounts,
  isCancelled,
  proveProviderAccount,
  renewProof,
  takeOverProviderProfile,
  type AuthProvider,
  type ProviderProof,
} from '@/services/account/providerAuthentication';
import { demand } from '@/services/account/transfer/failure';
import { assertSameMigrationAuthorization } from '@/services/account/transfer/records';
import { AuthMigrationTargetAuthenticationRepository } from '@/services/account/transfer/targetAuthentication';
import { setUser } from '@/state/slices/authSlice';
import { store } from '@/state/store';

import { getPrepareSignInBonusUseCase } from './signInBonus';
import { getAuthorizePreparedAuthMigrationUseCase } from './transfer/authorize';
import { getReconcileAuthMigrationUseCase } from './transfer/reconcile';
import { getTransferServices } from './transfer/step';

export interface Authentication {
  provider: AuthProvider;
  /** "link" is for anonymous users alone; "migration-resume" takes up an interrupted transfer. */
  intent: 'sign-in' | 'link' | 'migration-resume';
}

interface Entry {
  user: User;
  /** What the anonymous account held has come along. */
  isTransferred?: boolean;
}

interface Questions {
  /** The provider account opens another account already: asks whether to leave the anonymous one for it. */
  confirmSwitch: () => Promise<boolean>;
}

/** Links an anonymous account to Google or Apple, or signs in to the account that they open. */
export class AuthenticateWithProviderUseCase {
  private readonly protocol = getTransferServices().protocol;

  /** Nothing when the user cancels. */
  async execute(
    account: AccountScope,
    authentication: Authentication,
    questions: Questions,
  ): Promise<User | undefined> {
    const { intent, provider } = authentication;
    assertCurrent(account);
    const start = getAuth().currentUser;
    const isAnonymous = start?.isAnonymous === true;
    if (intent === 'link' && start && !isAnonymous) throw new Error('AUTH_ANONYMOUS_OWNER_REQUIRED');
    if (intent === 'migration-resume') demand(isAnonymous, 'NOT_READY');
    try {
      const entry = isAnonymous
        ? await this.enterFromAnonymous(account, authentication, questions)
        : await enter(await proveProviderAccount(account, provider, intent === 'link'));
      return await this.settleIn(entry, authentication, isAnonymous ? account.userId : undefined);
    } catch (error) {
      if (isCancelled(error)) return undefined;
      throw error;
    }
  }

  /** The door is open now. What belongs to it is done even when whoever asked for it is gone. */
  private async settleIn(
    entry: Entry,
    { provider, intent }: Authentication,
    anonymousId: string | undefined,
  ): Promise<User> {
    const user = await takeOverProviderProfile(entry.user);
    const account = accountOf(user.uid);
    const isLinked = user.uid === anonymousId;
    if (intent === 'sign-in') {
      void posthog.capture('user_signed_in', { auth_provider: provider, is_new_user: isLinked });
    }
    if (entry.isTransferred)
      await whileCurrent(account, () => getReconcileAuthMigrationUseCase().execute(account));
    store.dispatch(setUser(serializeUser(user)));
    if (entry.isTransferred || (isLinked && intent === 'link')) {
      await getPrepareSignInBonusUseCase().execute(account);
    }
    return user;
  }

  private async enterFromAnonymous(
    account: AccountScope,
    { provider, intent }: Authentication,
    { confirmSwitch }: Questions,
  ): Promise<Entry> {
    const early = await this.protocol.readSourceAdmission(account);
    const proof = await proveProviderAccount(account, provider, intent === 'link');
    const hint = await this.protocol.readSourceAdmission(account);
    if (early) {
      demand(hint, 'CORRUPT');
      assertSameMigrationAuthorization(early.authorization, hint.authorization);
      demand(early.providerId === hint.providerId, 'IDENTITY_INVALID');
    }
    if (hint || intent === 'migration-resume') return this.transfer(account, provider, proof, true);

    if (intent === 'link') await getPrepareSignInBonusUseCase().execute(account);
    try {
      return await linkWithCredential(getAuth().currentUser!, proof.credential);
    } catch (error) {
      assertCurrent(account);
      if ((error as { code?: unknown }).code !== 'auth/credential-already-in-use') throw error;
    }
    if (this.protocol.enabled()) {
      return this.transfer(account, provider, await proveProviderAccount(account, provider), false);
    }
    if (await whileCurrent(account, confirmSwitch)) return enter(await renewProof(account, provider, proof));
    // The next try may be meant for another provider account.
    await forgetProviderAccounts();
    throw cancelled();
  }

  /** Goes over to the account that the provider account opens, and takes along what the anonymous one holds. */
  private async transfer(
    account: AccountScope,
    provider: AuthProvider,
    proof: ProviderProof,
    resumeOnly: boolean,
  ): Promise<Entry> {
    const { credential, principal } = proof;
    const targets = new AuthMigrationTargetAuthenticationRepository(this.protocol);
    const { sourceUid, targetUid, targetAuthCreatedAt } = await whileCurrent(account, () =>
      getAuthorizePreparedAuthMigrationUseCase().execute(
        account,
        { principal, resumeOnly },
        { authorizeTarget: (ticket) => targets.authorize(account, credential, principal, ticket) },
      ),
    );
    demand(sourceUid === account.userId && targetUid !== sourceUid, 'IDENTITY_INVALID');
    await getPrepareSignInBonusUseCase().execute({ ...account, userId: targetUid });

    const { user } = await enter(await renewProof(account, provider, proof));
    demand(user.uid === targetUid, 'IDENTITY_INVALID');
    demand(Date.parse(user.metadata.creationTime ?? '') === targetAuthCreatedAt, 'IDENTITY_INVALID');
    return { user, isTransferred: true };
  }
}

const enter = ({ credential }: ProviderProof): Promise<Entry> => signInWithCredential(getAuth(), credential);

let authenticate: AuthenticateWithProviderUseCase | undefined;
export const getAuthenticateWithProviderUseCase = () =>
  (authenticate ??= new AuthenticateWithProviderUseCase());
