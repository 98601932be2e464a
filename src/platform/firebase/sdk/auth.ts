import { AppleAuthProvider, OAuthProvider as Provider } from '@react-native-firebase/auth';
import type { OAuthCredentialOptions } from 'firebase/auth';

export {
  deleteUser,
  getAuth,
  getIdToken,
  getIdTokenResult,
  GoogleAuthProvider,
  linkWithCredential,
  onAuthStateChanged,
  onIdTokenChanged,
  reauthenticateWithCredential,
  reload,
  signInAnonymously,
  signInWithCredential,
  signOut,
  updateProfile,
} from '@react-native-firebase/auth';

/** Phones make the credential with a class of its own for Apple. */
export class OAuthProvider {
  constructor(readonly providerId: string) {}

  credential({ idToken, accessToken, rawNonce }: OAuthCredentialOptions) {
    return this.providerId === 'apple.com'
      ? AppleAuthProvider.credential(idToken!, rawNonce)
      : Provider.credential(idToken!, accessToken);
  }
}
