import type * as Sdk from 'firebase/auth';

import { once } from '@/platform/once';
import { inTurn, type RecordChange } from '@/platform/recordStore';

import { accounts, findAccountOf, issueToken, newAccount, type Account, type Token } from './accounts';
import { getApp, onAppDeleted, serviceError, setCaller, type Caller, type EmbeddedApp } from './app';
import { eraseFiles, eraseRecords } from './erasure';
import { forgetProviderAccount, providerAccountsReady, readProviderToken } from './providerAccounts';
import { change, openDatabases } from './server';
import { Table } from './table';

const MINUTE = 60_000;

/** How and when a user last proved who they are. */
type Session = Pick<Caller, 'uid' | 'provider' | 'authTime'>;
type Listener = (user: Sdk.User | null) => void;

class EmbeddedUser implements Sdk.User {
  readonly providerId = 'firebase';
  readonly phoneNumber = null;
  readonly tenantId = null;
  readonly refreshToken = '';
  private token: Token | undefined;

  constructor(
    readonly auth: EmbeddedAuth,
    public account: Account,
    public session: Session,
  ) {}

  get uid() {
    return this.account.uid;
  }
  get isAnonymous() {
    return !this.account.providers.length;
  }
  get displayName() {
    return this.account.displayName;
  }
  get photoURL() {
    return this.account.photoURL;
  }
  get email() {
    return this.account.email;
  }
  get emailVerified() {
    return this.account.email !== null;
  }
  get metadata(): Sdk.UserMetadata {
    return {
      creationTime: new Date(this.account.createdAt).toISOString(),
      lastSignInTime: new Date(this.account.lastSignInAt).toISOString(),
    };
  }
  get providerData(): Sdk.UserInfo[] {
    return this.account.providers.map(({ id, name, ...provider }) => ({
      ...provider,
      uid: id,
      displayName: name,
      phoneNumber: null,
    }));
  }

  get caller(): Caller {
    return { ...this.session, email: this.account.email };
  }

  /** The object stays the same while its user does; only what it shows changes. */
  show(account: Account, session: Session): void {
    if (account === this.account && session === this.session) return;
    this.account = account;
    this.session = session;
    this.token = undefined;
  }

  /** Changes the account as it stands in that moment. A provider is named when the user has just been proven by it. */
  async change(work: (account: Account) => Account, provider?: string): Promise<void> {
    const { auth, uid } = this;
    let account = this.account;
    let session = this.session;
    await inTurn(() => {
      account = work(this.findAccount());
      const current = auth.sessionOf(uid);
      session = provider ? sessionOf(account, provider) : (current ?? session);
      // Other tabs look at the account anew when its session is written.
      return [accounts.put(uid, account), ...(current ? [auth.putSession(session)] : [])];
    });
    this.show(account, session);
    if (auth.currentUser === this) auth.follow();
  }

  async reload(): Promise<void> {
    this.show(this.findAccount(), this.session);
    if (this.auth.currentUser === this) this.auth.report();
  }

  async issueToken(fresh = false): Promise<Token> {
    const old = this.token;
    if (old && !fresh && old.expiresAt - Date.now() > 5 * MINUTE) return old;
    this.findAccount();
    this.token = issueToken(this.caller);
    if (old && this.auth.currentUser === this) this.auth.report();
    return this.token;
  }

  async getIdToken(fresh?: boolean): Promise<string> {
    return (await this.issueToken(fresh)).text;
  }

  async getIdTokenResult(fresh?: boolean): Promise<Sdk.IdTokenResult> {
    const { text, caller, issuedAt, expiresAt } = await this.issueToken(fresh);
    return {
      token: text,
      claims: { sub: caller.uid, firebase: { sign_in_provider: caller.provider } },
      signInProvider: caller.provider,
      signInSecondFactor: null,
      authTime: new Date(caller.authTime).toUTCString(),
      issuedAtTime: new Date(issuedAt).toUTCString(),
      expirationTime: new Date(expiresAt).toUTCString(),
    };
  }

  async delete(): Promise<void> {
    // An anonymous user has no way to sign in again, so the rule can't ask for it.
    if (!this.isAnonymous && Date.now() - this.session.authTime > 5 * MINUTE) {
      throw serviceError('auth/requires-recent-login', 'Sign in again to delete the account');
    }
    const { auth, uid } = this;
    await Promise.all([eraseFiles(uid), providerAccountsReady()]);
    // In one step, so that no half of an account is ever left.
    await change(
      (both) => eraseRecords(both, uid),
      () => [
        ...this.account.providers.map(forgetProviderAccount),
        accounts.put(uid, null),
        ...(auth.sessionOf(uid) ? [auth.putSession(null)] : []),
      ],
    );
    auth.follow();
    // What was on its way meanwhile.
    await eraseFiles(uid).catch(console.warn);
  }

  toJSON(): object {
    const { uid, isAnonymous, displayName, photoURL, email, emailVerified, metadata, providerData } = this;
    return { uid, isAnonymous, displayName, photoURL, email, emailVerified, metadata, providerData };
  }

  findAccount(): Account {
    const account = accounts.get(this.uid);
    if (account) return account;
    this.auth.signOut(this.uid).catch(console.error);
    throw serviceError('auth/user-token-expired', 'The account is gone');
  }
}

/** Who is signed in, by the name of the app's instance. */
const sessions = new Table<Session>('sessions', {
  isRow: ({ uid, provider, authTime }) => typeof uid === 'string' && !!provider && Number.isFinite(authTime),
  onTakenOver: () => instances.forEach((auth) => auth.follow()),
});

class EmbeddedAuth {
  currentUser: EmbeddedUser | null = null;
  readonly tokenListeners = new Set<Listener>();
  readonly userListeners = new Set<Listener>();
  private reportedUid: string | undefined;

  /** Looks for the saved user; everything else waits for it. */
  readonly restore = once(async () => {
    await Promise.all([accounts.ready(), sessions.ready()]);
    this.readSession();
    this.reportedUid = this.currentUser?.uid;
    this.app.restoring = undefined;
    // Whoever is here by now heard of a failure before.
    for (const listener of [...this.tokenListeners, ...this.userListeners]) listener(this.currentUser);
  });

  constructor(readonly app: EmbeddedApp) {
    app.restoring = this.restore;
    // The databases are what the app asks for next. Whoever waits for either hears of a failure.
    for (const work of [this.restore, openDatabases]) work().catch(() => undefined);
  }

  /** There when this user is signed in here, as far as the device knows. */
  sessionOf(uid: string): Session | undefined {
    const session = sessions.get(this.app.name);
    return session?.uid === uid ? session : undefined;
  }

  putSession(session: Session | null): RecordChange {
    return sessions.put(this.app.name, session);
  }

  /** Signs in with the account that `find` makes out, which is kept in the same step. */
  async signIn(provider: string, find: () => Account): Promise<Sdk.UserCredential> {
    let account!: Account;
    let session!: Session;
    await inTurn(() => {
      account = find();
      session = sessionOf(account, provider);
      return [accounts.put(account.uid, account), this.putSession(session)];
    });
    this.follow();
    const { currentUser } = this;
    const user = currentUser?.uid === account.uid ? currentUser : new EmbeddedUser(this, account, session);
    return answer(user, 'signIn');
  }

  /** Signs out whoever is signed in, or only this user. */
  async signOut(uid?: string): Promise<void> {
    await inTurn(() => (uid === undefined || this.sessionOf(uid) ? [this.putSession(null)] : []));
    this.follow();
  }

  report(): void {
    const user = this.currentUser;
    this.tokenListeners.forEach((listener) => listener(user));
    if (this.reportedUid === user?.uid) return;
    this.reportedUid = user?.uid;
    this.userListeners.forEach((listener) => listener(user));
  }

  /** The first report comes when the saved user is known, also when there is none. */
  listen(
    listeners: Set<Listener>,
    observer: Sdk.NextOrObserver<Sdk.User>,
    onError?: (error: Error) => void,
  ): Sdk.Unsubscribe {
    const report = typeof observer === 'function' ? observer : observer.next.bind(observer);
    // A listener's failure is not that of the sign-in it hears of.
    const listener: Listener = (user) => {
      try {
        report(user);
      } catch (error) {
        console.error(error);
      }
    };
    let ended = false;
    const begin = (tell: () => void) => {
      if (ended) return;
      listeners.add(listener);
      tell();
    };
    this.restore().then(
      () => begin(() => listener(this.currentUser)),
      (error) => begin(() => onError?.(error)),
    );
    return () => {
      ended = true;
      listeners.delete(listener);
    };
  }

  /** Shows who is signed in now, whichever tab of the browser has done it. */
  follow(): void {
    this.readSession();
    this.report();
  }

  /** The anonymous account that is signed in here, as far as the device knows. */
  findAnonymous(): Account | undefined {
    const account = accounts.get(sessions.get(this.app.name)?.uid ?? '');
    return account?.providers.length ? undefined : account;
  }

  private readSession(): void {
    const session = sessions.get(this.app.name);
    const account = session && accounts.get(session.uid);
    if (!account) this.currentUser = null;
    else if (this.currentUser?.uid === account.uid) this.currentUser.show(account, session);
    else this.currentUser = new EmbeddedUser(this, account, session);
    setCaller(this.app, this.currentUser && this.currentUser.caller);
  }
}

const instances = new Map<EmbeddedApp, EmbeddedAuth>();
onAppDeleted((app) => instances.delete(app));

// What the SDK's types name and what this engine makes are the same objects.
const own = (auth: Sdk.Auth) => auth as unknown as EmbeddedAuth;
const ownUser = (user: Sdk.User) => user as EmbeddedUser;

export const getAuth: typeof Sdk.getAuth = (app = getApp()) => {
  const key = app as EmbeddedApp;
  const auth = instances.get(key) ?? new EmbeddedAuth(key);
  instances.set(key, auth);
  return auth as unknown as Sdk.Auth;
};

export const onAuthStateChanged: typeof Sdk.onAuthStateChanged = (auth, observer, onError) =>
  own(auth).listen(own(auth).userListeners, observer, onError);

export const onIdTokenChanged: typeof Sdk.onIdTokenChanged = (auth, observer, onError) =>
  own(auth).listen(own(auth).tokenListeners, observer, onError);

const credential = (providerId: string, idToken: string | null | undefined) =>
  ({ providerId, signInMethod: providerId, idToken }) as Sdk.OAuthCredential;

export const GoogleAuthProvider = {
  PROVIDER_ID: 'google.com',
  credential: (idToken?: string | null) => credential('google.com', idToken),
};

export class OAuthProvider {
  constructor(readonly providerId: string) {}

  credential({ idToken }: Sdk.OAuthCredentialOptions): Sdk.OAuthCredential {
    return credential(this.providerId, idToken);
  }
}

const provenBy = ({ providerId, idToken }: Sdk.OAuthCredential) => readProviderToken(providerId, idToken);

const sessionOf = ({ uid }: Account, provider: string): Session => ({ uid, provider, authTime: Date.now() });

const answer = (user: EmbeddedUser, operationType: Sdk.UserCredential['operationType']) => ({
  user,
  operationType,
  providerId: user.isAnonymous ? null : user.session.provider,
});

export const signInAnonymously: typeof Sdk.signInAnonymously = async (auth) => {
  await own(auth).restore();
  const { currentUser } = own(auth);
  if (currentUser?.isAnonymous) return answer(currentUser, 'signIn');
  // Another tab may have made an account in this moment.
  return own(auth).signIn('anonymous', () => own(auth).findAnonymous() ?? newAccount());
};

export const signInWithCredential: typeof Sdk.signInWithCredential = async (auth, given) => {
  const provider = provenBy(given as Sdk.OAuthCredential);
  await own(auth).restore();
  return own(auth).signIn(provider.providerId, () => {
    const known = findAccountOf(provider);
    return known ? { ...known, lastSignInAt: Date.now() } : newAccount(provider);
  });
};

export const linkWithCredential: typeof Sdk.linkWithCredential = async (user, given) => {
  const provider = provenBy(given as Sdk.OAuthCredential);
  await ownUser(user).change((account) => {
    if (account.providers.some(({ providerId }) => providerId === provider.providerId)) {
      throw serviceError(
        'auth/provider-already-linked',
        'The account has an account of this provider already',
      );
    }
    if (findAccountOf(provider)) {
      throw serviceError('auth/credential-already-in-use', 'The provider account belongs to another account');
    }
    return {
      ...account,
      email: account.email ?? provider.email,
      providers: [...account.providers, provider],
    };
  }, provider.providerId);
  return answer(ownUser(user), 'link');
};

export const reauthenticateWithCredential: typeof Sdk.reauthenticateWithCredential = async (user, given) => {
  const provider = provenBy(given as Sdk.OAuthCredential);
  await ownUser(user).change((account) => {
    if (findAccountOf(provider) !== account) {
      throw serviceError('auth/user-mismatch', 'The provider account does not belong to this user');
    }
    return { ...account, lastSignInAt: Date.now() };
  }, provider.providerId);
  return answer(ownUser(user), 'reauthenticate');
};

export const updateProfile: typeof Sdk.updateProfile = async (user, { displayName, photoURL }) => {
  if (displayName === undefined && photoURL === undefined) return;
  await ownUser(user).change((account) => ({
    ...account,
    displayName: displayName === undefined ? account.displayName : displayName,
    photoURL: photoURL === undefined ? account.photoURL : photoURL,
  }));
};

export const signOut: typeof Sdk.signOut = async (auth) => {
  await own(auth).restore();
  await own(auth).signOut();
};

export const deleteUser: typeof Sdk.deleteUser = (user) => user.delete();
export const reload: typeof Sdk.reload = (user) => user.reload();
export const getIdToken: typeof Sdk.getIdToken = (user, fresh) => user.getIdToken(fresh);
export const getIdTokenResult: typeof Sdk.getIdTokenResult = (user, fresh) => user.getIdTokenResult(fresh);
