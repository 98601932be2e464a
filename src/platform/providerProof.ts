/** What tells the back end who somebody is at Google or Apple. */
export interface ProviderProof {
  /** The provider's own id of the account. */
  accountId: string;
  idToken: string;
  /** The secret behind the nonce in the token, when it has one. */
  rawNonce?: string;
}

/** Signing in to a provider on this device. Null when the user leaves the dialog. */
export interface ProviderSignIn {
  /** Has the user pick an account. */
  pick(): Promise<ProviderProof | null>;
  /** The account that was picked last, without a dialog where the provider allows it. */
  proveAgain(): Promise<ProviderProof | null>;
  /** The next one on this device has to pick an account. */
  forget(): Promise<void>;
}
