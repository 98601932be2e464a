import './app';

import type * as Sdk from 'firebase/auth';

const side: Pick<
  typeof Sdk,
  | 'deleteUser'
  | 'getAuth'
  | 'getIdToken'
  | 'getIdTokenResult'
  | 'linkWithCredential'
  | 'onAuthStateChanged'
  | 'onIdTokenChanged'
  | 'reauthenticateWithCredential'
  | 'reload'
  | 'signInAnonymously'
  | 'signInWithCredential'
  | 'signOut'
  | 'updateProfile'
> & {
  GoogleAuthProvider: Pick<typeof Sdk.GoogleAuthProvider, 'credential' | 'PROVIDER_ID'>;
  OAuthProvider: new (providerId: string) => Pick<Sdk.OAuthProvider, 'credential' | 'providerId'>;
} = process.env.EXPO_PUBLIC_BACKEND === 'firebase' ? require('./sdk/auth') : require('@/backend/engine/auth');

export const {
  deleteUser,
  getAuth,
  getIdToken,
  getIdTokenResult,
  GoogleAuthProvider,
  linkWithCredential,
  OAuthProvider,
  onAuthStateChanged,
  onIdTokenChanged,
  reauthenticateWithCredential,
  reload,
  signInAnonymously,
  signInWithCredential,
  signOut,
  updateProfile,
} = side;
export type { Auth, AuthCredential, IdTokenResult, User, UserCredential, UserInfo } from 'firebase/auth';
