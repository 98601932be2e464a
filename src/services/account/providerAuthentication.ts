import {
  getAuth,
  GoogleAuthProvider,
  linkWithCredential,
  OAuthProvider,
  reauthenticateWithCredential,
  signInWithCredential,
  updateProfile,
  type AuthCredential,
  type User,
} from '@/platform/firebase/auth';
import { posthog } from '@/platform/productAnalytics';
import { providerSignIn } from '@/platform/providerSignIn';
import { logger } from '@/services/shared/logger';

import {
  assertCurrent,
  whileCurrent,
  type AccountInitializationOwnerRepository,
  type AccountScope,
  type Check,
} from './accountOwner';
import { demand } from './transfer/failure';
import type { AuthMigrationProtocolRepository } from './transfer/protocol';
import {
  assertSameMigrationAuthorization,
  isSamePrincipal,
  parseMigrationPrincipal,
  type AuthMigrationAuthorization,
  type AuthMigrationCapability,
  type AuthMigrationPrincipal,
  type AuthMigrationRecoveryHint,
} from './transfer/records';
import { AuthMigrationTargetAuthenticationRepository } from './transfer/targetAuthentication';

export type AuthProvider = keyof typeof providerSignIn;

/** "link" is for anonymous users alone; "migration-resume" takes up an interrupted transfer. */
export type AuthIntent = 'sign-in' | 'link' | 'migration-resume';

export interface ProviderCredential {
  credential: AuthCredential;
  principal: AuthMigrationPrincipal;
}

/** How an anonymous user gets to the account that the provider account opens already. */
export interface AccountChange {
  /** Gets the back end's leave to carry the anonymous account over. */
  prepareMigration: (
    principal: AuthMigrationPrincipal,
    source: AccountScope,
    authorizeTarget: (ticket: AuthMigrationCapability | AuthMigrationRecoveryHint) => Promise<unknown>,
    resumeOnly: boolean,
  ) => Promise<AuthMigrationAuthorization>;
  /** While nothing can be carried over: whether the user would leave the anonymous account behind. */
  confirm: () => Promise<boolean>;
}

export interface ProviderAuthenticationResult {
  user: User;
  scope: AccountScope;
  /** The anonymous account that a transfer has left. */
  sourceAnonymousUid?: string;
  requestBonus: boolean;
}

interface Entry {
  user: User;
  /** What the anonymous account held has come along. */
  isTransferred?: boolean;
}

const always = () => true;

const codeOf = (error: unknown) => (error as { code?: unknown } | null)?.code;

/** As Apple's own dialog tells it. */
const CANCELLED = 'ERR_REQUEST_CANCELED';
const cancelled = () => Object.assign(new Error('AUTH_PROVIDER_CANCELLED'), { code: CANCELLED });

/** Makes a user of somebody's Google or Apple account. */
export class ProviderAuthenticationRepository {
  constructor(
    private readonly owners: AccountInitializationOwnerRepository,
    private readonly protocol: AuthMigrationProtocolRepository,
  ) {}

  /**
   * Holds while this user, or nobody, is signed in. A capture of the owner would end with the session, and signing
   * in begins a new one even for the same user.
   */
  captureReceipt(user: User | null, check: Check = always): AccountScope {
    const uid = user?.uid;
    const isCurrent = () => this.owners.currentUser()?.uid === uid && check();
    assertCurrent(isCurrent);
    return { userId: uid ?? '', isCurrent };
  }

  /** Nothing when the user leaves the provider's dialog. */
  async authenticate(
    provider: AuthProvider,
    intent: AuthIntent,
    check: Check,
    change: AccountChange,
  ): Promise<ProviderAuthenticationResult | undefined> {
    const start = this.owners.currentUser();
    const isAnonymous = start !== null && start.isAnonymous;
    if (intent === 'link' && start && !isAnonymous) throw new Error('AUTH_ANONYMOUS_OWNER_REQUIRED');
    if (intent === 'migration-resume') demand(isAnonymous, 'NOT_READY');
    const source = this.captureReceipt(start, check);
    try {
      const entry = isAnonymous
        ? await this.enterFromAnonymous(source, provider, intent, change)
        : await this.enter(source, provider, intent);

      // The door is open now. What belongs to it is done even when whoever asked for it is gone.
      const user = await this.enrich(entry.user);
      const isLinked = isAnonymous && user.uid === source.userId;
      if (intent === 'sign-in') {
        void posthog.capture('user_signed_in', { auth_provider: provider, is_new_user: isLinked });
      }
      return {
        user,
        scope: this.captureReceipt(user),
        sourceAnonymousUid: entry.isTransferred ? source.userId : undefined,
        requestBonus: entry.isTransferred || (isLinked && intent === 'link'),
      };
    } catch (error) {
      assertCurrent(check);
      if (codeOf(error) === CANCELLED) return undefined;
      throw error;
    }
  }

  /** Has the user prove once more who they are. */
  async reauthenticate(provider: AuthProvider, user: User, check: Check): Promise<User> {
    const { isCurrent } = this.captureReceipt(user, check);
    const { credential } = await this.credential(provider, isCurrent);
    const answer = await whileCurrent(isCurrent, () =>
      reauthenticateWithCredential(this.owners.currentUser()!, credential),
    );
    return answer.user;
  }

  /** The next person on this device has to pick an account of their own. */
  async forgetProviderAccounts(): Promise<void> {
    for (const device of Object.values(providerSignIn)) {
      await device.forget().catch((error) => logger.warn('AUTH_PROVIDER_SESSION_END_FAILED', error));
    }
  }

  private async credential(provider: AuthProvider, check: Check, again = false): Promise<ProviderCredential> {
    const device = providerSignIn[provider];
    const proof = await whileCurrent(check, () => (again ? device.proveAgain() : device.pick()));
    if (!proof) throw cancelled();
    const { accountId, idToken, rawNonce } = proof;
    const principal = parseMigrationPrincipal({ providerId: `${provider}.com`, uid: accountId });
    const credential =
      provider === 'google'
        ? GoogleAuthProvider.credential(idToken)
        : new OAuthProvider(principal.providerId).credential({ idToken, rawNonce });
    return { credential, principal };
  }

  private async enter(source: AccountScope, provider: AuthProvider, intent: AuthIntent): Promise<Entry> {
    const { credential } = await this.credential(provider, source.isCurrent, intent === 'link');
    return signInWithCredential(getAuth(), credential);
  }

  private async enterFromAnonymous(
    source: AccountScope,
    provider: AuthProvider,
    intent: AuthIntent,
    change: AccountChange,
  ): Promise<Entry> {
    const { isCurrent } = source;
    const early = await this.protocol.readSourceAdmission(source);
    const proof = await this.credential(provider, isCurrent, intent === 'link');
    const hint = await this.protocol.readSourceAdmission(source);
    if (early) {
      demand(hint, 'CORRUPT');
      assertSameMigrationAuthorization(early.authorization, hint.authorization);
      demand(early.providerId === hint.providerId, 'IDENTITY_INVALID');
    }
    if (hint || intent === 'migration-resume') return this.transfer(source, provider, proof, change, true);

    try {
      return await linkWithCredential(this.owners.currentUser()!, proof.credential);
    } catch (error) {
      assertCurrent(isCurrent);
      if (codeOf(error) !== 'auth/credential-already-in-use') throw error;
    }
    return this.protocol.enabled()
      ? this.transfer(source, provider, await this.credential(provider, isCurrent), change, false)
      : this.returnToAccount(source, provider, proof, change);
  }

  /** Goes over to the account that the provider account opens, and leaves the anonymous one behind. */
  private async returnToAccount(
    source: AccountScope,
    provider: AuthProvider,
    proof: ProviderCredential,
    { confirm }: AccountChange,
  ): Promise<Entry> {
    const { isCurrent } = source;
    if (!(await whileCurrent(isCurrent, confirm))) {
      // The next try may be meant for another provider account.
      await this.forgetProviderAccounts();
      throw cancelled();
    }
    const { credential } = await this.proveAgain(provider, proof, isCurrent);
    return signInWithCredential(getAuth(), credential);
  }

  /** Goes over to the account that the provider account opens, and takes along what the anonymous one holds. */
  private async transfer(
    source: AccountScope,
    provider: AuthProvider,
    proof: ProviderCredential,
    { prepareMigration }: AccountChange,
    resumeOnly: boolean,
  ): Promise<Entry> {
    const { credential, principal } = proof;
    const targets = new AuthMigrationTargetAuthenticationRepository(this.protocol);
    const authorization = await whileCurrent(source.isCurrent, () =>
      prepareMigration(
        principal,
        source,
        (ticket) => targets.authorize(credential, principal, ticket, source),
        resumeOnly,
      ),
    );
    const { sourceUid, targetUid, targetAuthCreatedAt } = authorization;
    demand(sourceUid === source.userId && targetUid !== sourceUid, 'IDENTITY_INVALID');

    const fresh = await this.proveAgain(provider, proof, source.isCurrent);
    const { user } = await signInWithCredential(getAuth(), fresh.credential);
    demand(user.uid === targetUid, 'IDENTITY_INVALID');
    demand(Date.parse(user.metadata.creationTime ?? '') === targetAuthCreatedAt, 'IDENTITY_INVALID');
    return { user, isTransferred: true };
  }

  /** Apple's credentials serve only once. */
  private async proveAgain(provider: AuthProvider, known: ProviderCredential, check: Check) {
    const fresh = await this.credential(provider, check, true);
    demand(isSamePrincipal(fresh.principal, known.principal), 'IDENTITY_INVALID');
    return fresh;
  }

  /** Takes over the provider's name and Google's picture, where the user has none. */
  private async enrich(user: User): Promise<User> {
    const account = user.providerData.find(({ providerId }) => /^(google|apple)\.com$/.test(providerId));
    const displayName = user.displayName || account?.displayName || null;
    const picture = account?.providerId === 'google.com' ? account.photoURL : null;
    const photoURL = user.photoURL || picture;
    if (displayName === user.displayName && photoURL === user.photoURL) return user;

    const { isCurrent } = this.captureReceipt(user);
    try {
      await whileCurrent(isCurrent, () => updateProfile(user, { displayName, photoURL }));
    } catch (error) {
      assertCurrent(isCurrent);
      logger.warn('AUTH_PROFILE_ENRICHMENT_FAILED', error);
    }
    return this.owners.currentUser()!;
  }
}
